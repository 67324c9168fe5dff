import { lateGame } from '../src/account/testing/lateGame';
import { services } from '../src/core/services';
import { UIConfigData } from '../src/core/UIConfigData';
import { UIID } from '../src/core/UIID';
import type { Screen } from '../src/engine/render/Screen';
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

let display: Screen;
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

/** Starts the game of someone who owns everything; answers how many screens there are to open. */
export async function prepare(): Promise<number> {
  display = await openScreen();
  await startGame(() => {
    const map = lateGame();
    Object.assign(map.user, { guideStep: 520 });
    return map;
  });
  await services.res.loadLatePages();
  await play(120);
  return screens.length;
}

/** Leaves nothing but the street. */
export async function clear(): Promise<void> {
  services.gui.clearWithOutView(UIID.Main);
  await play(30);
}

/** Opens a screen up to its first picture; answers its name. */
export async function open(index: number): Promise<string> {
  const [id, argument] = screens[index];
  const name = nameOf(id);
  (services.gui.open as (id: UIID, argument: unknown) => void)(id, argument);
  while (!tree.root.find(name)) await new Promise((resolve) => setTimeout(resolve));
  frame();
  return `${name} ${argument ?? ''}`;
}

/** Milliseconds of the longest frame while the screen's longest list moves from end to end. */
export async function scroll(index: number): Promise<number> {
  await play(90);
  return leaf(tree.root.find(nameOf(screens[index][0]))!);
}

const nameOf = (id: UIID) => UIConfigData[id].prefab.slice('prefab/'.length);

function leaf(screen: Node): number {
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
