import { beforeAll, expect, it } from 'vitest';
import { startGame } from '../../../test/playGame';
import { smc } from '../../account/smc';
import { lateGame } from '../../account/testing/lateGame';
import type { Headless } from '../../engine/headless/Headless';
import type { Node, Point } from '../../engine/scene/Node';
import { designWidth, tree } from '../../engine/scene/SceneTree';
import { mainScreen } from '../../hud/main/mainScreen';
import { GameMgr } from '../game/GameMgr';
import { GuestType } from '../guests/GuestModelComp';
import { sendGuest } from '../testing/openStreet';

let game: Headless;
beforeAll(async () => {
  game = await startGame({}, () => {
    const map = lateGame();
    Object.assign(map.user, { guideStep: 520, isAdventGuideFinish: true });
    return map;
  });
  await game.until(() => GameMgr.Instance.shop?.ShopModel.stalls.at(-1)?.StallView, 'the stalls');
});

/** What the finger can touch, from here down. */
function touchable(node: Node): Node[] {
  if (!node.activeInHierarchy) return [];
  const below = node.children.flatMap(touchable);
  return node.isTouchable && node.width ? [node, ...below] : below;
}

const across = [-0.45, 0, 0.45];
/** The carpet's lower edge may pass below the navigation. */
const up = [0, 0.45];

/** Places all over a node, those that lie on the screen's width. */
function placesOn(node: Node): Point[] {
  const places = across.flatMap((x) =>
    up.map((y) =>
      node.toWorld((x + 0.5 - node.anchorX) * node.width, (y + 0.5 - node.anchorY) * node.height),
    ),
  );
  return places.filter(({ x }) => Math.abs(x) < designWidth / 2);
}

/** The things on the street that lie behind the main screen's buttons wherever the player drags it. */
function hidden(): string[] {
  const { node: map, minY, maxY } = GameMgr.Instance.mapMgr;
  const buttons = touchable(mainScreen.running!.node);
  const isFree = ({ x, y }: Point) =>
    Math.abs(y) < tree.root.height / 2 && !buttons.some((button) => button.contains(x, y));
  const left = new Set(touchable(map));
  for (let y = minY; y >= minY + maxY; y -= 20) {
    map.y = y;
    for (const thing of left) if (placesOn(thing).every(isFree)) left.delete(thing);
  }
  return [...left].map(({ name, parent }) => `${parent?.name}/${name}`);
}

it.each([
  [6, 7],
  [4, 4],
])('leaves all of the street of %i stalls to be tapped, at every height of the window', async (_, level) => {
  const { usr } = smc.account.AccountModel;
  if (usr.shopLevel !== level) {
    usr.shopLevel = level;
    await GameMgr.Instance.upgradeShowNode();
  }
  const boy = await sendGuest([], { type: GuestType.GoldBoy, skinId: 1000 });
  await game.until(() => boy.view.btnChoose.active, 'the gold boy');
  for (const height of [1334, 1500, 1665]) {
    tree.resize(height);
    await game.run(0.1);
    expect(hidden(), `${height} high`).toEqual([]);
  }
});
