/*
 * Plays a late saved game for 3600 game seconds in rounds of ten and checks after each round that
 * plates, bowls, queues and guests are still in order. Along the way it answers special guests,
 * taps the tables and counts each payment through a wrapped Stall method. At the end the copper of
 * the account must match that count, and the node pools must have stopped growing. The totals work
 * only because the prepared game starts with no copper and with empty tables.
 */
import { expect, it, vi } from 'vitest';
import { smc } from '../src/account/smc';
import { lateGame } from '../src/account/testing/lateGame';
import { ObjectPoolMgr } from '../src/core/ObjectPoolMgr';
import { services } from '../src/core/services';
import type { ComponentClass } from '../src/engine/scene/Component';
import type { Node } from '../src/engine/scene/Node';
import { GameMgr } from '../src/restaurant/game/GameMgr';
import { GuestChooseView } from '../src/restaurant/guests/choice/GuestChooseView';
import { GuestType } from '../src/restaurant/guests/GuestModelComp';
import { GuestViewComp } from '../src/restaurant/guests/GuestViewComp';
import { DirtyBowl } from '../src/restaurant/kitchen/DirtyBowl';
import { PreparFood } from '../src/restaurant/kitchen/PreparFood';
import { Stall } from '../src/restaurant/stalls/Stall';
import { shown, startGame } from './playGame';

/** Seconds that a visit may last: three waits in a queue, at each of several stalls. */
const longestVisit = 900;

const idle = (pool: string): number => ObjectPoolMgr.getInstance().getPoolSize(pool);
/**
 * Counts the nodes under foodRoot that carry this component, which are in use and so missing from
 * the pool's own size.
 */
const riding = (kind: ComponentClass): number =>
  street().ShopView.foodRoot.children.filter((node) => node.getComponent(kind)).length;
const street = () => GameMgr.Instance.shop;
const guests = (): GuestViewComp[] =>
  street().ShopView.guestRootArray.flatMap(({ children }) => children.map(guestOf));
const guestOf = (node: Node): GuestViewComp => node.getComponent(GuestViewComp)!;

it('keeps a busy street in order for an hour', async () => {
  const game = await startGame({ seed: 7 }, () => {
    const map = lateGame();
    const start = { copper: 0, guideStep: 520, isAdventGuideFinish: true, unlimitFoodTime: 1e9 };
    Object.assign(map.user, start, { beggarFinishNum: 0, goldBoyFinishNum: 0 });
    for (const facility of map.facilites) facility.coinSaveList = [];
    return map;
  });
  const account = smc.account.AccountModel;
  let paid = 0;
  const pay = Stall.prototype.getTempCoins;
  // Counts a payment before the real method runs, since that may change the list whose length is
  // tested. With 30 entries already there nothing is counted, so the final sum holds only if the
  // stall drops such a payment too. A price of 20 at a multiplier of 2 counts as 40.
  vi.spyOn(Stall.prototype, 'getTempCoins').mockImplementation(function (this: Stall, price) {
    if (this.record!.coinSaveList.length < 30) paid += price * GameMgr.Instance.shopBenefitMult;
    pay.call(this, price);
  });
  // The second at which each guest was first seen, by eid. Entries stay after a guest has left, so
  // the size at the end is the number of different guests.
  const seen = new Map<number, number>();
  const asked = new Set<GuestType>();
  /** All nodes of the pools, those in use included, at the half hour and at the end. */
  const made: number[] = [];

  for (let second = 10; second <= 3600; second += 10) {
    await game.run(10, 1 / 30);
    const { stalls, needMaterialStallIdList, saveFoodLsit, dirtyBowl } = street().ShopModel;
    const plates = idle('preparFood') + saveFoodLsit.length + riding(PreparFood);
    const bowls = idle('dirtyBowl') + riding(DirtyBowl);
    const shownBowls = street().ShopView.washNode.find('bowlRoot')!.children.length;
    expect(shownBowls, 'bowls to be seen at the washing place').toBe(dirtyBowl);

    for (const { StallModel: stall } of stalls) {
      const { id, hasMaterialChance, isMaterialTransfer, queueTfList } = stall;
      // A stall that has no plate, gets none and is not on the waiting list would be forgotten,
      // and could stand still for good.
      const hasPlate = hasMaterialChance || isMaterialTransfer || needMaterialStallIdList.includes(id);
      expect(hasPlate, `stall ${id} has a plate or gets one`).toBe(true);
      expect(queueTfList.every(({ isValid }) => isValid)).toBe(true);
    }
    for (const { roleData } of guests()) {
      // A guest first seen at second 200 and still there at 1100 has stayed 900, which already
      // fails; at 1090 it still passes.
      const since = seen.get(roleData!.eid) ?? second;
      seen.set(roleData!.eid, since);
      expect(second - since, `guest ${roleData!.GuestModel.id} is on its way`).toBeLessThan(longestVisit);
    }

    const special = street().specialGuest?.GuestView;
    // An unanswered question is dealt with in the round that finds it: GuestType.Special gets a
    // yes, any other type a no.
    if (special?.btnChoose.active) {
      special.onBtnChooseClick();
      await game.until(() => shown('GuestChooseView'), 'the question');
      const question = shown('GuestChooseView')!.getComponent(GuestChooseView)!;
      asked.add(special.roleData!.GuestModel.type);
      if (special.roleData!.GuestModel.type === GuestType.Special) question.btn_beggarYesClick();
      else question.btn_boyNoClick();
    }
    if (second % 60 === 0) for (const { StallView } of stalls) StallView!.btn_tableClick();
    // Runs at 1800 and 3600 only, so `made` ends with two totals. Nodes that were not given back
    // to their pools would make the second one grow.
    if (second % 1800 === 0) made.push(plates + bowls + idle('guest') + guests().length);
  }

  await game.run(10);
  expect(paid).toBeGreaterThan(0);
  // If 1000 was paid and 200 still lies on the tables, the account must hold exactly 800.
  expect(account.copper, 'copper credited').toBe(paid - left());
  expect(asked).toContain(GuestType.Special);
  expect(seen.size).toBeGreaterThan(400);
  expect(made[1] - made[0], 'nodes made in the second half hour').toBeLessThan(12);

  // A street that is rebuilt takes everything of the old one along.
  const listeners = services.message.count();
  await GameMgr.Instance.upgradeShowNode();
  await game.run(2);
  expect(guests()).toEqual([]);
  // A view of the old street that kept its listeners would raise this count above the one taken
  // before the rebuilding.
  expect(services.message.count()).toBeLessThanOrEqual(listeners);
}, 300_000);

/** What still lies on the tables. */
function left(): number {
  const piles = smc.account.AccountModel.map.facilites.flatMap(({ coinSaveList }) => coinSaveList);
  // Piles of 30 at a multiplier of 2 and of 10 at 1 give 70; empty tables give 0.
  return piles.reduce((sum, { num, mult }) => sum + num * mult, 0);
}
