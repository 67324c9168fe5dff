/*
 * Plays the shopkeeper screen in a headless game: each case opens it on a prepared crew, taps
 * nodes by name, and checks the saved crew along with what is on screen. One game serves all the
 * cases, so the hook before each of them closes leftover screens and resets the work state, while
 * `open` puts a new crew record into the account. Other account values, such as gold and the guide
 * step, are set by the cases that depend on them.
 */
import { beforeAll, beforeEach, expect, it } from 'vitest';
import { shown, textOf } from '../../../test/playGame';
import { KeeperData, SaveShopKeeper } from '../../account/save/restaurant';
import { account } from '../../account/smc';
import { guide } from '../../core/guide/guide';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Headless } from '../../engine/headless/Headless';
import type { Node } from '../../engine/scene/Node';
import { tree } from '../../engine/scene/SceneTree';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { openStreet } from '../../restaurant/testing/openStreet';
import { KeeperPicker } from './KeeperPicker';

const waiter = 7;
const bookkeeper = 2;

let game: Headless;
beforeAll(async () => {
  game = await openStreet([1]);
});
// The work flags and the skill list live on the shared `GameMgr` instance, not in the crew record,
// so a shift started by one case would otherwise still be running in the next.
beforeEach(async () => {
  services.gui.clearWithOutView(UIID.Main);
  Object.assign(GameMgr.Instance, { isKeeperWorking: false, isKeeperResting: false, skillList: [] });
  await game.run(0.5);
});

/**
 * A function, because `open` replaces the whole `saveKeeper` object; a reference kept from before
 * would point at the old crew.
 */
const crew = () => account().map.saveKeeper;
/**
 * Later sources win: `state` overrides `fresh`, which overrides the class defaults. `open({ level:
 * 3 })` therefore still has the waiter hired and standing in place 1. The record is swapped before
 * the screen opens, so the screen starts from it.
 */
async function open(state: Partial<SaveShopKeeper> = {}, tab = 1): Promise<void> {
  const fresh = { workingKeeper: [new KeeperData(1, waiter)], unlockKeeper: [waiter] };
  Object.assign(account().map, { saveKeeper: Object.assign(new SaveShopKeeper(), fresh, state) });
  services.gui.open(UIID.ShopKeeperView, tab);
  await game.until(() => shown('ShopKeeperView'), 'the shopkeepers');
  await game.run(0.5);
}
/**
 * The cards stand in order of id, so the card of keeper 2 is at index 1.
 */
const cards = (): Node[] => shown('memberList')!.find('content')!.children;

// The first tap spends one abacus: 99 + 1 completes level 1, experience returns to 0 and 204
// remain. The second spends the 200 that level 2 asks for and leaves 4. That is too few for level
// 3, so the third tap spends nothing and opens the tips instead.
it('trains the crew for abacuses: one, or all that the level still needs', async () => {
  await open({ exp: 99, gold: 205 });
  await game.tap(shown('btnOne')!);
  expect([crew().level, crew().exp, crew().gold]).toEqual([2, 0, 204]);
  expect([textOf('labelLevel'), textOf('labelExp')]).toEqual(['掌柜2级', '0/200']);
  await game.tap(shown('btnMult')!);
  expect([crew().level, crew().gold]).toEqual([3, 4]);
  await game.tap(shown('btnMult')!);
  await game.until(() => shown('AddItemTipsView'), 'the ways to more abacuses');
  expect([crew().level, crew().exp, crew().gold]).toEqual([3, 0, 4]);
});

it('shows a hand over its figures only while a lesson points there', async () => {
  await open();
  const figures = shown('attNode')!;
  // Asks about the spot in the middle of the figures, so the answer can change with the lesson
  // while the node itself stays where it is.
  const invites = () => tree.touches.invites(figures.worldPosition.x, figures.worldPosition.y);
  expect(invites()).toBe(false);
  guide.point(figures);
  await game.until(() => shown('GuideView'), 'the lesson');
  await game.run(0.5);
  expect(invites()).toBe(true);
});

it('opens a second place with the fourth level, for someone who works nowhere yet', async () => {
  await open({ level: 3, exp: 299, gold: 1, unlockKeeper: [waiter, bookkeeper] });
  const second = shown('keeper2')!;
  expect(shown('plus', second)).toBeNull();
  // At level 3 the place is still shut, and a tap on it must not bring up the picker. One abacus
  // then takes 299 to 300 and the crew to level 4.
  await game.tap(second);
  expect(shown('switchNode')).toBeNull();
  await game.tap(shown('btnOne')!);
  expect(shown('plus', second)).not.toBeNull();
  await game.tap(second);
  // The picker starts on keeper 2, the one who is hired and has no place yet; keeper 1 is not
  // hired and keeper 7 already works.
  const picker = shown('switchNode')!.getComponentInChildren(KeeperPicker)!;
  expect([picker.chosen.id, !!shown('btnSwitch')], 'who could come').toEqual([bookkeeper, true]);
  for (const [id, isFree] of [
    [waiter, false],
    [1, false],
    [bookkeeper, true],
  ] as const) {
    await game.tap(cards()[id - 1]);
    expect(shown('btnSwitch') !== null).toBe(isFree);
  }
  await game.tap(shown('btnSwitch')!);
  expect(crew().workingKeeper).toEqual([new KeeperData(1, waiter), new KeeperData(2, bookkeeper)]);
  expect(shown('unlockNode', second)).not.toBeNull();
});

it('works, rests, and comes back from its rest with all skills when a new level lengthens the work', async () => {
  await open({ exp: 99, gold: 1 });
  await game.tap(shown('btnStart')!);
  expect([GameMgr.Instance.isKeeperWorking, GameMgr.Instance.skillList]).toEqual([true, [7]]);
  expect(shown('btnWorking')).not.toBeNull();
  // Moves the start of the shift 610 seconds back, which is past the working time of level 1 but
  // still within that of level 2. The new level alone therefore turns the rest back into work,
  // without another tap on the start button.
  crew().time = game.now - 610_000;
  await game.run(2.1);
  expect([GameMgr.Instance.isKeeperResting, GameMgr.Instance.skillList]).toEqual([true, []]);
  expect(shown('btnRest')).not.toBeNull();
  await game.tap(shown('btnOne')!);
  await game.run(2.1);
  expect([GameMgr.Instance.isKeeperWorking, GameMgr.Instance.skillList]).toEqual([true, [7]]);
});

it('hires a shopkeeper for gold, once', async () => {
  account().gold = 3687;
  await open({}, 2);
  await game.tap(cards()[bookkeeper - 1]);
  await game.tap(shown('btnUnlock')!);
  // One gold short of the price of 3688, the tap opens the tips and must leave both the gold and
  // the list of hired keepers as they were.
  await game.until(() => shown('AddItemTipsView'), 'the ways to more gold');
  expect([account().gold, crew().unlockKeeper]).toEqual([3687, [waiter]]);
  services.gui.remove(UIID.AddItemTipsView);
  await game.run(0.5);
  account().gold = 3688;
  // Read straight after the gold is set, with no game time run between, so the label has to follow
  // the account at once.
  expect(textOf('btnUnlock')).toBe('3688/3688');
  await game.tap(shown('btnUnlock')!);
  expect([account().gold, crew().unlockKeeper, shown('btnUnlock')]).toEqual([0, [waiter, bookkeeper], null]);
  // Index 7 is keeper 8, whose card offers the gift button.
  await game.tap(cards()[7]);
  expect(shown('giftBtn')).not.toBeNull();
});

// Level 1 has the second place shut and level 4 has it open; the lesson points at `keeper2` in
// both cases and must get past it either way.
it.each([1, 4])(
  'leads through the screen to the first day of work, with a crew of level %i',
  async (level) => {
    account().guideStep = 904;
    await open({ level });
    for (const [step, name] of [
      [905, 'btnChange'],
      [906, 'attNode'],
      [907, 'keeper2'],
      [908, 'btnStart'],
      [909, 'btn_close'],
    ] as const) {
      await game.until(() => shown('GuideView'), `the hole over ${name}`);
      await game.run(0.5);
      expect(account().guideStep).toBe(step);
      // Looks for the name inside the shopkeeper screen only, so that a node of the same name on
      // another screen is not tapped by mistake.
      await game.tap(shown(name, shown('ShopKeeperView')!)!);
    }
    expect([GameMgr.Instance.isKeeperWorking, shown('ShopKeeperView')]).toEqual([true, null]);
    // The last tap, made at step 909, closes the screen and leaves the guide at 911.
    expect(account().guideStep).toBe(911);
  },
);
