/*
 * Runs a browser page that lists the contents of the bundles as cards and filters them by a
 * search. The top level opens the screen, loads the bundles one after another, builds the sorted
 * list of exhibits, and only then creates the list view and shows the first search. After that,
 * typing, the view buttons and the address all lead through show(), which replaces the shared
 * array that the list's callbacks read by index.
 */
import { webAssets } from '../../src/engine/browser/webAssets';
import { webAudio } from '../../src/engine/browser/webAudio';
import { Screen } from '../../src/engine/render/Screen';
import { listenForTouches } from '../../src/engine/render/touches';
import { Node } from '../../src/engine/scene/Node';
import { tree } from '../../src/engine/scene/SceneTree';
import { Align } from '../../src/engine/scene/ui/Align';
import { ListView } from '../../src/engine/scene/ui/ListView';
import { audioOutput, setAudioOutput } from '../../src/engine/services/audio/audioOutput';
import type { BundleIndex } from '../../src/engine/services/BundleIndex';
import { ResourceLoader } from '../../src/engine/services/ResourceLoader';
import { Card, CardPrefab } from './Card';
import { type Exhibit, exhibitsOf, search, views } from './exhibits';

const element = <T extends HTMLElement>(selector: string) => document.querySelector<T>(selector)!;
const words = element<HTMLInputElement>('input');
const source = webAssets('/', {});
const loader = new ResourceLoader(source);
setAudioOutput(webAudio());
/**
 * Cell indexes of the list point into this array, so it must change together with the list's item
 * count.
 */
let shown: Exhibit[] = [];

const screen = await Screen.open(element('main'));
listenForTouches(screen.canvas.parentElement!, screen.canvas);
const exhibits: Exhibit[] = [];
for (const bundle of ['home', 'resources', 'game', 'maps', 'animations', 'audio']) {
  await loader.loadBundle(bundle);
  // The bundle is loaded before this call because exhibitsOf() looks up skeletons to learn their
  // animations; a skeleton that is not found adds no figures.
  exhibits.push(...exhibitsOf(bundle, (await source.json(`/bundles/${bundle}/index.json`)) as BundleIndex));
}
// Numeric order puts 'a2' before 'a10'. The sort is stable, so the animations of one figure keep
// their order.
exhibits.sort((a, b) => a.path.localeCompare(b.path, 'en', { numeric: true }));
const list = openList();
words.addEventListener('input', () => show(words.value));
for (const [name, search] of Object.entries(views)) {
  const button = element('nav').appendChild(document.createElement('button'));
  button.textContent = name;
  button.onclick = () => show(search);
}
// An address ending in '#spine%2F' starts with the search 'spine/'; with no hash the figures are
// shown.
show(decodeURIComponent(location.hash.slice(1)) || views.Figures);

function openList(): ListView {
  const node = new Node('list');
  node.addComponent(Align).edges = { left: 0, right: 0, top: 0, bottom: 0 };
  const list = node.addComponent(ListView);
  list.content = node.addChild(new Node('content'));
  Object.assign(list, { template: CardPrefab, columns: 3, cellWidth: 246, cellHeight: 230, gap: 4 });
  list.onRender = (cell, index) => cell.getComponent(Card)!.show(shown[index]);
  list.onSelect = (index, cell) => {
    if (shown[index].kind === 'sound') void hear(shown[index]);
    else cell.getComponent(Card)!.dress();
  };
  tree.root.addChild(node);
  screen.canvas.addEventListener('wheel', ({ deltaY }) => {
    // The wheel moves the content directly, so the list has to be told afterwards.
    list.content.y += deltaY;
    list.onScroll();
  });
  return list;
}

/** The address keeps the search, so that a reload after a change shows the same again. */
function show(text: string): void {
  // Setting the value from code fires no input event, so this does not call show() again.
  words.value = text;
  history.replaceState(null, '', `#${encodeURIComponent(text)}`);
  shown = search(exhibits, text);
  element('output').textContent =
    `${shown.length} of ${exhibits.length}. A tap on a figure changes its clothes.`;
  // This comes after the new result is stored, since rendering a cell reads it.
  list.numItems = shown.length;
  list.toStart();
}

async function hear({ bundle, path }: Exhibit): Promise<void> {
  audioOutput().play(await loader.load(bundle, path, 'audio'), 1, false);
}
