/*
 * Checks the lessons a new player meets, and mostly what happens when the player strays from them:
 * tapping elsewhere, refusing, leaving the page or reading slowly. Each test starts its own game
 * through start(), which loads fresh modules, so no state passes between them except the device
 * items handed on deliberately. Progress is followed by guideStep, while playUntil makes the moves
 * of an obedient player.
 */
import { expect, it } from 'vitest';
import { GameEvent } from '../src/core/GameEvent';
import { playUntil, start } from './newPlayer';

it('teaches to cut and to wash, each when the kitchen first falls behind', async () => {
  const run = await start();
  const { game, account, services, shown, street } = run;
  await playUntil(run, () => account.guideStep === 12);
  // The level is written straight into the saved data, so the two events that announce it are sent
  // by hand.
  account.usr.shopLevel = 2;
  account.copper = 100_000;
  services.message.dispatchEvent(GameEvent.RefreshNave);
  services.message.dispatchEvent(GameEvent.ShopLevelUp, 2);
  await game.tap(street.lockedNode2);
  await playUntil(run, () => account.guideStep === 306 && !shown('GuideView'));
  expect(account.map.facilites[9].level, 'the cutting station was raised').toBe(2);

  const { Wash } = await import('../src/restaurant/kitchen/Wash');
  const { GameMgr } = await import('../src/restaurant/game/GameMgr');
  const wash = street.washNode.getComponent(Wash)!;
  // Five bowls at once put the washing behind, which is what calls up its lesson.
  for (let bowl = 0; bowl < 5; bowl++) wash.addBowl();
  await playUntil(run, () => account.guideStep === 801 && !!shown('ring'));
  // Ten taps away from the ring make the guide give up. The belt must then run again, or the
  // kitchen would stand still without a lesson to restart it.
  for (let tap = 0; tap < 10; tap++) await game.tapAt(-300, -500);
  expect(shown('GuideView'), 'lets go of a player who taps elsewhere').toBeNull();
  await game.until(() => !GameMgr.Instance.shop.ShopModel.pauseLine, 'the belt that runs again');

  await game.tap(street.btnStopTips);
  await playUntil(run, () => account.guideStep === 803 && !shown('GuideView'));
  expect(shown('guideMask')).toBeNull();
  await game.until(() => !street.btnStopTips.active, 'the running belt');
}, 60_000);

it('asks again for the first stall after a no, and lets guests come in one row', async () => {
  const opening = await start();
  await playUntil(opening, () => opening.account.guideStep === 5);
  // The second start gets the items of this game, so it goes on at step 5 instead of from the
  // beginning.
  opening.services.message.dispatchEvent('app-left');
  // Here guests are on their way already when the stall opens.
  const run = await start(opening.game.items);
  const { game, account, shown, street } = run;
  await game.tap(street.lockedNode1);
  await game.run(1);
  await game.tap(shown('btnCancle')!);
  await game.run(1);
  expect([account.guideStep, !!shown('ring'), shown('guideMask')]).toEqual([5, true, null]);

  await playUntil(run, () => account.guideStep > 6);
  const { GameMgr } = await import('../src/restaurant/game/GameMgr');
  const { shop } = GameMgr.Instance;
  const before = shop.guestCurrent;
  await game.run(account.guesetInterval * 10, 0.1);
  // Ten intervals bring ten guests, plus one who may already have been due when counting began.
  // Two rows of guests side by side would bring about twenty.
  expect(shop.guestCurrent - before).toBeLessThanOrEqual(11);
});

it('lets guests come also to a player who breaks off the opening for another lesson', async () => {
  const run = await start();
  const { game, account, services, shown, street } = run;
  await playUntil(run, () => account.guideStep === 5 && !!shown('ring'));
  for (let tap = 0; tap < 10; tap++) await game.tapAt(-300, -600);
  for (const name of ['foodDesk', 'btnUp', 'btnChallenge']) {
    await game.run(0.5);
    await game.tap(shown(name)!);
  }
  await game.until(() => account.guideStep === 1001, 'the lesson of the market');
  const { UIID } = await import('../src/core/UIID');
  // Closes the screens of the other lesson but keeps the main one, so that the stall's sign can be
  // tapped again.
  services.gui.clearWithOutView(UIID.Main);

  await game.tap(street.lockedNode1);
  // Copper can only come from a guest who was served, so this shows that guests arrive.
  await playUntil(run, () => account.copper > 0);
});

it('teaches a new player, who may leave the page at any step and plays on all the same', async () => {
  const first = await start();
  const left = new Map<number, Map<string, string>>();
  await playUntil(first, () => {
    const step = first.account.guideStep;
    // Keeps the first moment of each step only. The items are copied because the first game goes
    // on writing to the same map.
    if (!left.has(step)) {
      first.services.message.dispatchEvent('app-left');
      left.set(step, new Map(first.game.items));
    }
    return step === 12;
  });
  // Further steps may turn up in between; these must be among them, or the loop below would test
  // too few departures.
  expect([...left.keys()]).toEqual(expect.arrayContaining([1, 3, 5, 6, 8, 10, 11, 12]));

  for (const items of left.values()) {
    const run = await start(items);
    // The same registration time shows that the stored game was taken up and not silently replaced
    // by a new one.
    expect(run.account.map.registTime, 'the same game').toBe(first.account.map.registTime);
    await playUntil(run, () => run.account.usr.mainTaskId > 1 && run.account.copper > 0);
  }
}, 120_000);

it('lets a slow reader finish: neither the dish nor the first guest is gone before', async () => {
  const run = await start();
  await playUntil(run, () => run.account.guideStep === 8 && !!run.shown('ring'));
  await run.game.run(20, 0.1);
  expect(run.shown('GuideView')).not.toBeNull();
  await run.game.until(() => run.account.guideStep > 9, 'the guest that has eaten');
});
