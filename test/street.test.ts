/*
 * Tests the street as something touched: dragging, tapping, the pointing hand, time in the
 * background, the hurried belt and the change to a larger street. One game serves all tests, so
 * they clean up the windows they open, and their order counts: the last one raises the shop level
 * and replaces the street the others use. Positions are compared with the map's own limits minY
 * and maxY, where maxY is measured from minY.
 */
import { beforeAll, expect, it } from 'vitest';
import { newGame } from '../src/account/save/newGame';
import { StateEnum } from '../src/account/save/restaurant';
import { smc } from '../src/account/smc';
import { GameEvent } from '../src/core/GameEvent';
import { fingertip } from '../src/core/looks/PointingHand';
import { services } from '../src/core/services';
import { UIID } from '../src/core/UIID';
import type { Headless } from '../src/engine/headless/Headless';
import { tree } from '../src/engine/scene/SceneTree';
import { appLife } from '../src/engine/services/appLife';
import { GameMgr } from '../src/restaurant/game/GameMgr';
import { shown, startGame } from './playGame';

let game: Headless;
/**
 * A function, not a constant, since the street is replaced in the last test and an old reference
 * would point to a destroyed one.
 */
const street = () => GameMgr.Instance.shop.ShopView;
const map = () => GameMgr.Instance.mapMgr;

beforeAll(async () => {
  // The lessons are marked as finished so that no guide gets in the way of the taps. Stalls 1 to 3
  // are open and the fourth is locked, which the tests on locks and fingers need.
  game = await startGame({}, () => {
    const saved = newGame();
    Object.assign(saved.user, {
      guideStep: 12,
      shopLevel: 4,
      isCutGuideFinish: true,
      isWashGuideFinish: true,
      isAdventGuideFinish: true,
    });
    for (const facility of saved.facilites) if (facility.id < 4) facility.state = StateEnum.Unlock;
    return saved;
  });
});

/** A finger that goes down at a point and moves so many times by so many points. */
async function swipe({ x, y }: { x: number; y: number }, moves: number, step: number): Promise<void> {
  tree.touches.down(1, x, y);
  // Each move gives the whole distance from the start, not the last step: 8 moves of 40 end 320
  // points away.
  for (let move = 1; move <= moves; move++) tree.touches.move(1, x, y + move * step);
  tree.touches.up(1, x, y + moves * step);
  await game.run(0.1);
}

it('is dragged between its ends, and takes a drag that begins on a stall or a lock for no tap', async () => {
  const { node, minY, maxY } = map();
  // Asked anew for each swipe, because the lock travels with the street.
  const lock = () => street().lockedNode4.toWorld(0, 0);
  // At the bottom already, so a drag upwards changes nothing. The next one, 8 times -40, moves it
  // by exactly 320, and the third goes for -1200 and is held at the other end.
  await swipe(lock(), 8, 40);
  expect(node.y).toBe(minY);
  await swipe(lock(), 8, -40);
  expect(node.y).toBe(minY - 320);
  await swipe(street().getStallParent(2).toWorld(0, 30), 20, -60);
  expect(node.y).toBe(minY + maxY);
  expect([services.gui.has(UIID.CommonConfirmView), services.gui.has(UIID.StallUpgradeView)]).toEqual([
    false,
    false,
  ]);

  map().moveScreenToBottom();
  await game.run(0.2);
  // Three moves of one point each: a finger that trembles a little must still count as a tap.
  await swipe(lock(), 3, 1);
  expect(services.gui.has(UIID.CommonConfirmView), 'three moves are still a tap').toBe(true);
  services.gui.remove(UIID.CommonConfirmView);
});

it('keeps the kitchen in sight when the browser changes the height of its window', async () => {
  map().moveScreenToBottom();
  await game.run(0.2);
  for (const height of [1500, 1200, 1334]) {
    tree.resize(height);
    // No game time passes after the resize, so the street has to be put right within it.
    expect(map().node.y).toBe(map().minY);
  }
});

it('scrolls to what a task points at, and takes the finger away with the next tap', async () => {
  const { finger, lockedNode4, posWash } = street();
  services.message.dispatchEvent(GameEvent.ShowFinger, [4, 1]);
  expect(finger.active, 'an open stall points at itself').toBe(false);
  // Stall 4 is still locked, so the finger goes to its sign; for stall 1 above, which is open, it
  // stays away.
  services.message.dispatchEvent(GameEvent.ShowFinger, [4, 4]);
  expect(finger.worldPosition).toEqual(lockedNode4.parent!.worldPosition);
  services.message.dispatchEvent(GameEvent.ShowFinger, [4, 7]);
  await game.run(0.2);
  expect(map().node.y).toBe(map().minY + map().maxY);
  services.message.dispatchEvent(GameEvent.ShowFinger, [4, 9]);
  await game.run(0.2);
  expect(finger.worldPosition).toEqual(posWash.worldPosition);
  // The tap also opens the question about the stall, which is removed below so that the next test
  // finds a clear street.
  await game.tap(lockedNode4);
  expect(finger.active).toBe(false);
  services.gui.remove(UIID.CommonConfirmView);
});

/** What a tap on the pointing hand opens, at its tip and on its palm. */
async function followHand(task: number): Promise<unknown[]> {
  const { usr } = smc.account.AccountModel;
  const opened: unknown[] = [];
  for (const { x, y } of [fingertip, { x: 0, y: 0 }]) {
    usr.mainTaskId = task;
    services.message.dispatchEvent(GameEvent.RefrshTask);
    await game.tap(shown('taskNode')!);
    await game.run(0.3);
    // Read only after the wait, when the street has finished scrolling and the finger has its
    // final place.
    const place = street().finger.toWorld(x, y);
    await game.tapAt(place.x, place.y);
    // If a tap opens nothing, nothing is added. The result is then shorter than the expected pair
    // and the test fails.
    opened.push(...services.gui.paramsOf(UIID.StallUpgradeView).map((sent) => (sent as unknown[])[1]));
    services.gui.remove(UIID.StallUpgradeView);
    await game.run(0.5);
  }
  return opened;
}

/** Main tasks that lead to the parts of the street, by the part. */
const partTasks = [
  [7, 73],
  [8, 78],
  [9, 39],
  [10, 30],
  [11, 67],
];

it.each(partTasks)('points a task at part %i, so that a tap there opens it', async (part, task) => {
  // The part appears twice, once for the tip and once for the palm.
  expect(await followHand(task)).toEqual([part, part]);
});

it('gives the hours in the background what they would have brought with the game closed', async () => {
  const { adventureInfo, payRecord } = smc.account.AccountModel.map;
  Object.assign(adventureInfo, { upTime: 5 * 3600, boxLevel: 1, freeDrawCd: 9 * 3600 });
  const days = payRecord.firstChargeRewardNum;
  await game.run(1);
  appLife.hide();
  // Only the clock moves on, without any game time running: eight hours finish the upgrade that
  // needed five, and leave one of the nine hours, 3600 seconds, of the other wait. The few seconds
  // of tolerance cover what ran around it.
  game.now += 8 * 3_600_000;
  appLife.show();
  await game.run(0.1);
  expect(adventureInfo).toMatchObject({ upTime: 0, boxLevel: 2 });
  expect(Math.abs(adventureInfo.freeDrawCd - 3600)).toBeLessThan(3);
  expect(payRecord.firstChargeRewardNum).toBe(days);
});

it('hurries the belt for a second after the first tap, however many follow', async () => {
  const { speedMult } = GameMgr.Instance;
  expect(speedMult).toBe(1);
  // Taps fall at 0, 0.3 and 0.6 seconds, and the last check comes at 1.1. A second counted from
  // the first tap is over by then; if each tap began it anew, the belt would hurry until 1.6.
  for (let tap = 0; tap < 3; tap++) {
    street().btn_addSpeed();
    await game.run(0.3);
    expect(GameMgr.Instance.speedMult).toBe(3);
  }
  await game.run(0.2);
  expect(GameMgr.Instance.speedMult).toBe(1);
});

it('gives way to the larger street, which begins at once, and leaves no listener behind', async () => {
  await game.run(30);
  const small = street();
  smc.account.AccountModel.usr.shopLevel = 5;
  const listeners: number[] = [];
  // Leaves the old belt hurrying during the change, to show that its pace doesn't carry over to
  // the new street.
  small.btn_addSpeed();
  // The counts after two rebuilds are compared with each other, as the larger street may listen to
  // more than the small one did. Equal counts mean that the replaced street took its listeners
  // along.
  for (let rebuilt = 0; rebuilt < 2; rebuilt++) {
    await GameMgr.Instance.upgradeShowNode();
    await game.run(0.1);
    listeners.push(services.message.count());
  }
  expect(small.isValid).toBe(false);
  expect(listeners[1]).toBe(listeners[0]);
  expect(street().stallLockedNode.children.map(({ active }) => active)).toEqual([
    false,
    false,
    false,
    true,
    true,
    true,
  ]);
  await game.run(1);
  expect(GameMgr.Instance.speedMult, 'the pace of the new belt').toBe(1);
  await game.until(() => street().guestRootArray.some(({ children }) => children.length), 'a guest', 20);
  // The hand is tried again on all five parts, because their places differ on the larger street.
  for (const [part, task] of partTasks) expect(await followHand(task)).toEqual([part, part]);
});
