/*
 * Plays a late save in a headless game and checks, on both streets and at several window heights,
 * that a finger can reach what it should. One test drags the map through its range and looks for
 * things that stay behind the main screen's buttons; the other follows the coin task's hint and
 * taps where the hand points. A single game serves every case, so map position, window height and
 * shop level carry over, and each case sets what it depends on.
 */
import { beforeAll, describe, expect, it } from 'vitest';
import { shown, startGame } from '../../../test/playGame';
import { CoinInfo } from '../../account/save/restaurant';
import { smc } from '../../account/smc';
import { lateGame } from '../../account/testing/lateGame';
import { GameEvent } from '../../core/GameEvent';
import { fingertip } from '../../core/looks/PointingHand';
import { services } from '../../core/services';
import type { Headless } from '../../engine/headless/Headless';
import { Node, type Point } from '../../engine/scene/Node';
import { designWidth, tree } from '../../engine/scene/SceneTree';
import { mainScreen } from '../../hud/main/mainScreen';
import { TaskKind, TaskType } from '../../tables/TaskKind';
import { TaskMgr } from '../../tasks/TaskMgr';
import { GameMgr } from '../game/GameMgr';
import { GuestType } from '../guests/GuestModelComp';
import { sendGuest } from '../testing/openStreet';
import { Hint } from './Hint';

/** "Collect copper coins". */
const coinTask = 2;

let game: Headless;
beforeAll(async () => {
  game = await startGame({}, () => {
    const map = lateGame();
    Object.assign(map.user, { guideStep: 520, isAdventGuideFinish: true });
    return map;
  });
  // A stall is listed before its prefab has loaded, so the wait is for the view of the last one
  // and not for the list's length.
  await game.until(() => GameMgr.Instance.shop?.ShopModel.stalls.at(-1)?.StallView, 'the stalls');
});

/** What the finger can touch, from here down. */
function touchable(node: Node): Node[] {
  if (!node.activeInHierarchy) return [];
  const below = node.children.flatMap(touchable);
  // A node that takes no touch or has no width is left out itself, but its children still count.
  return node.isTouchable && node.width ? [node, ...below] : below;
}

const across = [-0.45, 0, 0.45];
/** The carpet's lower edge may pass below the navigation. */
const up = [0, 0.45];

const hands = (node: Node = tree.root): Node[] =>
  node.activeInHierarchy
    ? [...(node.name === 'finger' ? [node] : []), ...node.children.flatMap((child) => hands(child))]
    : [];

/** Places all over a node, those that lie on the screen's width. */
function placesOn(node: Node): Point[] {
  // Turns fractions counted from the centre into the node's own coordinates. For a width of 100,
  // -0.45 becomes -45 with the anchor at 0.5 and 5 with the anchor at 0.
  const places = across.flatMap((x) =>
    up.map((y) =>
      node.toWorld((x + 0.5 - node.anchorX) * node.width, (y + 0.5 - node.anchorY) * node.height),
    ),
  );
  return places.filter(({ x }) => Math.abs(x) < designWidth / 2);
}

/** The things on the street that lie behind the main screen's buttons wherever the player drags it. */
function hidden(): string[] {
  // `maxY` is counted from `minY`: the loop below goes down in steps of 20 until it has passed
  // their sum.
  const { node: map, minY, maxY } = GameMgr.Instance.mapMgr;
  const buttons = touchable(mainScreen.running!.node);
  const isFree = ({ x, y }: Point) =>
    Math.abs(y) < tree.root.height / 2 && !buttons.some((button) => button.contains(x, y));
  const left = new Set(touchable(map));
  for (let y = minY; y >= minY + maxY; y -= 20) {
    map.y = y;
    // All places of a thing must be free at the same map position; being free one by one at
    // different positions is not enough. Deleting from a Set during its own loop is fine in
    // JavaScript.
    for (const thing of left) if (placesOn(thing).every(isFree)) left.delete(thing);
  }
  return [...left].map(({ name, parent }) => `${parent?.name}/${name}`);
}

/** Puts somebody as large as a guest on each place of each queue. */
function standInQueues(): void {
  const { ShopModel: model, ShopView: view } = GameMgr.Instance.shop;
  for (const { stallId, pos } of model.shopPathMgr.queuePath) {
    const guest = view.getGuestParent(0).addChild(new Node(`at stall ${stallId}`));
    // Half the height of 120 is added, so the figure stands on its queue place instead of being
    // centred on it.
    guest.setPosition(pos.x, pos.y + 60);
    guest.setSize(76, 120);
    guest.on('touch-start', () => {});
  }
}

/** Heights of windows, in the design's points. */
const heights = [1334, 1500, 1665];

describe.each([
  [6, 7],
  [4, 4],
])('the street of %i stalls', (stalls, level) => {
  const account = () => smc.account.AccountModel;
  beforeAll(async () => {
    const { usr } = account();
    if (usr.shopLevel !== level) {
      // The level is set first because the size of the street is read from it: 4 is the last level
      // with the small street.
      usr.shopLevel = level;
      await GameMgr.Instance.upgradeShowNode();
    }
    // Stopping comes before the guests are dismissed; a pending call of createGuest then returns
    // without sending another.
    GameMgr.Instance.shop.stopCreateGueset(true);
    services.message.dispatchEvent(GameEvent.GusetDestroy);
  });

  it('leaves all that is on it to be tapped', async () => {
    const boy = await sendGuest([], { type: GuestType.GoldBoy, skinId: 1000 });
    await game.until(() => boy.view.btnChoose.active, 'the gold boy');
    standInQueues();
    for (const height of heights) {
      tree.resize(height);
      await game.run(0.1);
      expect(hidden(), `${height} high`).toEqual([]);
    }
  });

  it.each([1, stalls])('leads the task for coins to the table that has some, at stall %i', async (id) => {
    const { usr, map } = account();
    for (const height of heights)
      for (const { x, y } of [fingertip, { x: 0, y: 0 }]) {
        // Each stall goes through six rounds, three heights with two points of the hand, and each
        // round has to undo what the one before left.
        tree.resize(height);
        GameMgr.Instance.mapMgr.moveScreenToTop();
        // Only the wanted table gets coins, so a hint that leads to any other table fails the
        // check below.
        for (const facility of map.facilites)
          facility.coinSaveList = facility.id === id ? [new CoinInfo(1, 5)] : [];
        usr.mainTaskId = coinTask;
        TaskMgr.Instance.clearCounter(TaskType.Main, TaskKind.CollectCoins);
        services.message.dispatchEvent(GameEvent.RefrshTask);
        // An older hint.
        services.message.dispatchEvent(GameEvent.ShowFinger, [Hint.Upgrade, 2]);
        await game.tap(shown('taskNode')!);
        await game.run(0.3);
        // One hand, although an older hint was shown just before: the task's hint has to replace
        // it, not join it.
        expect(hands()).toHaveLength(1);
        const place = hands()[0].toWorld(x, y);
        await game.tapAt(place.x, place.y);
        expect(map.facilites[id - 1].coinSaveList, `${height} high`).toEqual([]);
        expect(hands()).toEqual([]);
      }
  });
});
