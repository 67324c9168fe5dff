import { lateGame } from '../src/account/testing/lateGame';
import { services } from '../src/core/services';
import { UIConfigData } from '../src/core/UIConfigData';
import { UIID } from '../src/core/UIID';
import type { Node } from '../src/engine/scene/Node';
import { tree } from '../src/engine/scene/SceneTree';
import { ScrollView } from '../src/engine/scene/ui/ScrollView';
import { startGame } from '../test/browser/gamePage';
import { openScreen } from './screens';

/** The screens with long lists, and what each is opened with. */
const screens: [UIID, unknown][] = [
  [UIID.MenuView, 1],
  [UIID.ChefView, 1],
  [UIID.GuestView, 0],
  [UIID.TreasureView, null],
  [UIID.WarehouseView, undefined],
  [UIID.GiftView, 2],
  [UIID.DailyTaskView, 2],
  [UIID.SignView, null],
  [UIID.ActivityView, 1],
  [UIID.ActivityView, 3],
  [UIID.AdventureTerritoryView, null],
];
const stepsAlong = 60;

export interface Opened {
  name: string;
  /** Milliseconds from the call to the first picture. */
  opening: number;
  /** Milliseconds of the longest frame while the list moves from end to end. */
  scrolling: number;
}

/** Opens each screen over the game of someone who owns everything, and leafs through it. */
export async function measure(): Promise<Opened[]> {
  const display = await openScreen();
  await startGame(() => {
    const map = lateGame();
    Object.assign(map.user, { guideStep: 520 });
    return map;
  });
  const frame = () => {
    const start = performance.now();
    tree.step(1 / 60);
    display.draw();
    return performance.now() - start;
  };
  const play = async (frames: number) => {
    for (let i = 0; i < frames; i++) {
      frame();
      await new Promise((resolve) => setTimeout(resolve));
    }
  };
  await play(120);

  const results: Opened[] = [];
  for (const [id, argument] of screens) {
    if (!services.gui.canOpen(id)) continue;
    services.gui.clearWithOutView(UIID.Main);
    await play(30);
    const name = UIConfigData[id].prefab.slice('prefab/'.length);
    const start = performance.now();
    (services.gui.open as (id: UIID, argument: unknown) => void)(id, argument);
    while (!tree.root.find(name)) await new Promise((resolve) => setTimeout(resolve));
    frame();
    const opening = performance.now() - start;
    await play(90);
    results.push({
      name: `${name} ${argument ?? ''}`,
      opening,
      scrolling: leaf(tree.root.find(name)!, frame),
    });
  }
  return results;
}

function leaf(screen: Node, frame: () => number): number {
  const list = listsOf(screen).sort((one, other) => lengthOf(other) - lengthOf(one))[0];
  if (!list) return 0;
  let longest = 0;
  for (let step = 0; step <= stepsAlong; step++) {
    const way = (step / stepsAlong) * lengthOf(list);
    list.scrollTo(way, way);
    longest = Math.max(longest, frame());
  }
  return longest;
}

const lengthOf = ({ content, horizontal }: ScrollView) => (horizontal ? content.width : content.height);

function listsOf(node: Node): ScrollView[] {
  if (!node.active) return [];
  const own = node.getComponent(ScrollView);
  return [...(own ? [own] : []), ...node.children.flatMap(listsOf)];
}
