/*
 * Plays the touting screen in one headless game and checks the saved state along with what is
 * shown. Before each test the windows are cleared and the state goes back to level 1 with one use.
 * Tests that need other values set them before opening, because the view writes level and
 * experience when it starts.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { shown, startGame, textOf } from '../../../test/playGame';
import { smc } from '../../account/smc';
import { midGame } from '../../account/testing/midGame';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Headless } from '../../engine/headless/Headless';
import { Button } from '../../engine/scene/ui/Button';
import { GameMgr } from '../../restaurant/game/GameMgr';

let game: Headless;

beforeAll(async () => {
  game = await startGame({}, midGame);
}, 30_000);

const touting = () => smc.account.AccountModel.map.saveLanke;
/** The main screen has a button of this name too. */
const start = () => shown('LankeView')!.find('btnLanke')!;

beforeEach(() => {
  services.gui.clearWithOutView(UIID.Main);
  const fresh = { level: 1, exp: 0, resumeTime: 0, lankeColdTime: 0, canUseNum: 1, totalWorkNum: 0 };
  Object.assign(touting(), fresh);
});

async function open(): Promise<void> {
  services.gui.open(UIID.LankeView);
  await game.run(0.5);
}

test('a start spends a use, brings five more guests within the minute, and can not be repeated meanwhile', async () => {
  let guests = 0;
  const { shop } = GameMgr.Instance;
  const { createOneGuest } = shop;
  // Guests are counted here instead of being created. The real method is put back before the count
  // is checked.
  shop.createOneGuest = () => void guests++;
  await open();
  await game.tap(start());
  expect(services.gui.has(UIID.LankeView)).toBe(false);
  await game.run(0.3);
  expect(touting()).toMatchObject({ canUseNum: 0, totalWorkNum: 1 });

  await open();
  // Long enough for the refresh that runs every second, so the button is seen disabled while the
  // criers are out.
  await game.run(1.1);
  expect(start().getComponent(Button)!.interactable).toBe(false);
  await game.tap(start());
  expect(touting().totalWorkNum).toBe(1);

  // A burst lasts 60 seconds, so by now it has ended and the button has been enabled again.
  await game.run(62, 0.1);
  shop.createOneGuest = createOneGuest;
  expect(guests).toBe(5);
  // The screen has followed: it can be tapped again, but no use is left.
  await game.tap(start());
  expect([touting().totalWorkNum, !!shown('LankeView')]).toEqual([1, true]);
});

test('a use that is on its way back keeps its time when another one is spent', async () => {
  // callGuests sets a new resume time just when none is running. The 500 therefore goes on
  // counting down and is not replaced by the full time of level 5.
  Object.assign(touting(), { level: 5, canUseNum: 2, resumeTime: 500 });
  await open();
  await game.tap(start());
  expect(touting().canUseNum).toBe(1);
  expect(touting().resumeTime).toBeGreaterThan(490);
  expect(touting().resumeTime).toBeLessThanOrEqual(500);
});

test('a new level fills the uses and starts from no experience', async () => {
  // 45 is enough experience to leave level 2. The empty uses and the 900 seconds are there to be
  // overwritten: level 3 starts with 2 uses and no waiting time.
  Object.assign(touting(), { level: 2, exp: 45, canUseNum: 0, resumeTime: 900 });
  await open();
  await game.tap(shown('btnUpgrade')!);
  expect(touting()).toMatchObject({ level: 3, exp: 0, canUseNum: 2, resumeTime: 0 });
  expect([textOf('levelPre'), textOf('levelNow')]).toEqual(['2', '3']);
  // A tap beside the panel leaves the panel, not the screen.
  await game.tapAt(0, -600);
  expect([!!shown('mainNode'), !!shown('upgradeNode'), !!shown('btnUpgrade')]).toEqual([true, false, false]);
});

test('the last level has nothing to compare with, and no button to rise', async () => {
  // Level 20 is the last row. Experience is set very high so that the missing next level is what
  // keeps the button away.
  Object.assign(touting(), { level: 20, exp: 99_999 });
  await open();
  expect([textOf('labelLevelNow'), textOf('labelLevelNext'), shown('btnUpgrade')]).toEqual([
    '20',
    undefined,
    null,
  ]);
});
