/*
 * Plays one long game from an empty device to the larger street, mixing real taps with shortcuts
 * for copper, food and shop levels. After each stage the stored game is read back and compared, so
 * both the play and the saving are covered. The stages build on each other: prices are checked
 * against the copper left by the stage before, and the final restart uses the same device items.
 * The run object is passed around whole because its street changes on the way.
 */
import { expect, it, vi } from 'vitest';
import type { SaveUserData } from '../src/account/save/SaveUserData';
import { GameEvent } from '../src/core/GameEvent';
import { UIID } from '../src/core/UIID';
import type { Node } from '../src/engine/scene/Node';
import { besideBoard, playAdventure, playOn, playUntil, type Run, start } from './newPlayer';

/** What the device holds now. */
async function saved({ game, services }: Run): Promise<SaveUserData> {
  // Lets game time pass first, so that the read sees what the game has written after the last
  // action.
  await game.run(1.1);
  return JSON.parse(services.storage.get('login')!);
}

/** The levels of the six stalls; 0 for a closed one. */
const stalls = ({ facilites }: SaveUserData) =>
  facilites.slice(0, 6).map(({ state, level }) => (state > 0 ? level : 0));

/** The kitchen never runs out of anything: the screen to buy more is no part of this journey. */
function stockUp({ account, services }: Run): void {
  account.usr.unlimitFoodTime = 1e9;
  services.message.dispatchEvent(GameEvent.RefreshStallPoorFood);
}

/** Closes what has opened by itself. */
async function closeBoards(run: Run): Promise<void> {
  // One step of play may open the next board, so the condition is asked anew each round. After 21
  // rounds with something still open it throws rather than loop forever.
  for (let board = 0; run.shown('beside') || run.shown('talkNode'); board++) {
    if (board > 20) throw new Error('The boards have no end');
    await playOn(run);
    await run.game.run(0.5);
  }
}

async function reachLevel(run: Run, level: number): Promise<void> {
  // The level is set rather than earned by tasks. The three seconds give the game time to react
  // and open its boards, which are then closed.
  run.account.shopLevel = level;
  await run.game.run(3);
  await closeBoards(run);
}

/** The third level opens the adventure, with a lesson. */
async function visitAdventure(run: Run): Promise<void> {
  await playAdventure(run, () => run.account.guideStep === 520);
  await run.game.tap(run.shown('btnBack')!);
  await run.game.run(1);
}

async function buyStall(run: Run, sign: Node): Promise<void> {
  const { game, shown } = run;
  // Imported here and not at the top: start() resets the modules, so a static import would yield a
  // GameMgr of another module copy than the running game's. Label in the test below needs the
  // same, as components are looked up by their class.
  const { GameMgr } = await import('../src/restaurant/game/GameMgr');
  // A sign outside the visible part of the street could not be hit by a tap, so the street is
  // scrolled to it first.
  GameMgr.Instance.mapMgr.moveScreenToNode(sign);
  await game.run(0.2);
  await game.tap(sign);
  await game.until(() => shown('btnVideo'), 'the question');
  await game.run(0.7);
  await game.tap(shown('btnVideo')!);
  await game.until(() => shown('StallUnlockView'), 'the opened stall');
  await closeBoards(run);
}

it('leads a new player by taps from the dirty street to the second, larger one', async () => {
  const run = await start();
  const { game, account, services, shown } = run;
  const { Label } = await import('../src/engine/scene/ui/Label');
  // Kept before the spy replaces the method; calling services.gui.open inside the mock would call
  // the mock again.
  const open = services.gui.open.bind(services.gui);
  vi.spyOn(services.gui, 'open').mockImplementation((...opening) => {
    // The board that celebrates a level is closed at once.
    if (opening[0] === UIID.ShopUpgradeView) (opening[1] as () => void)();
    else (open as (...all: unknown[]) => void)(...opening);
  });

  await playUntil(run, () => account.guideStep === 12);
  let save = await saved(run);
  expect(save.user).toMatchObject({ guideStep: 12, mainTaskId: 1, copper: 0, shopLevel: 1 });
  expect(stalls(save)).toEqual([1, 0, 0, 0, 0, 0]);

  // Two tasks pay 25 each; the rest lies on the first stall's table until it is collected.
  await playUntil(run, () => account.usr.mainTaskId === 3 && account.copper >= 300, 300);
  save = await saved(run);
  expect(save.user.shoplevelTaskList).toEqual([1, 2]);
  expect(save.menus.find(({ id }) => id === 1003)!.sellNum).toBeGreaterThan(5);
  stockUp(run);

  await reachLevel(run, 2);
  const earned = account.copper;
  await buyStall(run, run.street.lockedNode2);
  save = await saved(run);
  // Exact, because new coins lie on the tables until collected: only the price of 300 leaves the
  // purse.
  expect(save.user).toMatchObject({ shopLevel: 2, gold: 5, copper: earned - 300 });
  expect(stalls(save)).toEqual([1, 1, 0, 0, 0, 0]);

  // Two cooks need more plates than one cutter makes: the player learns to raise the cutting station.
  account.copper = 5000;
  await playUntil(run, () => account.guideStep === 306 && !shown('GuideView'), 300);
  save = await saved(run);
  expect(save.user.isCutGuideFinish).toBe(true);
  expect(save.facilites[9].level, 'the cutting station').toBe(2);

  await besideBoard(game);
  account.copper = 80_000;
  await game.tap(run.street.getStallParent(1).find('counter')!);
  await game.until(() => shown('btnLevel'), 'the upgrades');
  let asked = 0;
  // Two taps raise the first stall from 1 to 3. The price is read before each tap, since the label
  // shows the cost of the next step only.
  for (let level = 1; level < 3; level++) {
    asked += Number(shown('textConsume')!.getComponent(Label)!.text);
    await game.tap(shown('btnLevel')!);
  }
  save = await saved(run);
  expect(stalls(save)).toEqual([3, 1, 0, 0, 0, 0]);
  expect(asked).toBeGreaterThan(0);
  expect(save.user.copper).toBe(80_000 - asked);
  await besideBoard(game);

  for (const [level, price] of [
    [3, 1800],
    [4, 10_400],
  ]) {
    await reachLevel(run, level);
    if (level === 3) await visitAdventure(run);
    // Read after the level's boards and the adventure are done, so that only the purchase lies
    // between the two values.
    const { copper } = account;
    await buyStall(run, run.street[level === 3 ? 'lockedNode3' : 'lockedNode4']);
    expect(account.copper).toBe(copper - price);
  }
  save = await saved(run);
  expect(stalls(save)).toEqual([3, 1, 1, 1, 0, 0]);

  const small = run.street;
  await reachLevel(run, 5);
  // The getter gives the street of the moment, so comparing it with the kept one shows when the
  // replacement has happened.
  await game.until(() => run.street !== small && !shown('Loading2'), 'the larger street');
  expect(small.isValid).toBe(false);
  await closeBoards(run);
  await buyStall(run, run.street.lockedNode5!);
  const served = () => account.map.menus.reduce((sum, { sellNum }) => sum + sellNum, 0);
  const before = served();
  await playUntil(run, () => served() === before + 40, 600);
  save = await saved(run);
  expect(stalls(save)).toEqual([3, 1, 1, 1, 1, 0]);
  expect(save.user.isWashGuideFinish, 'five cooks leave more bowls than one can wash').toBe(true);
  expect(save.facilites[4].coinSaveList.length, 'coins at the newest stall').toBeGreaterThan(0);

  // A second start on the same items must resume this game: same level, copper and task, and five
  // stalls standing on the street.
  const next = await start(game.items);
  expect((await saved(next)).user).toMatchObject({ shopLevel: 5, copper: save.user.copper, mainTaskId: 3 });
  expect(next.street.stallEnableRoot.filter(({ children }) => children.length)).toHaveLength(5);
}, 120_000);
