/*
 * Plays the heart box through its screen: the tests put hearts and levels into the account, tap
 * the buttons by name and compare the account and the labels afterwards. One game, started once,
 * serves all the tests, so `beforeEach` has to undo what the test before has left in the windows
 * and in the account. At the first level the box holds 50 hearts, and many of the expected numbers
 * follow from that.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { shown, startGame, textOf } from '../../../test/playGame';
import { account } from '../../account/smc';
import { midGame } from '../../account/testing/midGame';
import { CommonRewardData } from '../../core/CommonRewardData';
import { DropType } from '../../core/enums/DropType';
import { ShopkeeperSkill } from '../../core/enums/ShopkeeperSkill';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Headless } from '../../engine/headless/Headless';
import { Label } from '../../engine/scene/ui/Label';
import { Sprite } from '../../engine/scene/ui/Sprite';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { HeartBar } from '../../restaurant/scene/HeartBar';

/**
 * Shared by the tests, so a window or a number that one of them leaves behind reaches the next
 * unless `beforeEach` resets it.
 */
let game: Headless;

beforeAll(async () => {
  game = await startGame({}, midGame);
}, 30_000);

beforeEach(async () => {
  services.gui.popup.clear(true);
  services.gui.clearWithOutView(UIID.Main);
  await game.run(1);
  // `energy` reads `totalHeart`, which starts from zero through the `totalHeartNum` set here.
  // Without this the sums of the tests would add up.
  const fresh = { energyLevel: 1, nowEnergyExp: 0, heartNum: 0, totalHeartNum: 0, fastBenefitGotNum: 0 };
  // A guide step beyond the lesson of the last test, which sets it back to 201 for itself.
  Object.assign(account().usr, fresh, { guideStep: 520 });
  // The treasure bonus lies on the account and not in `usr`, so the assignment above doesn't reach
  // it.
  account().heartAdd = 0;
  GameMgr.Instance.skillList = [];
});

async function open(): Promise<void> {
  services.gui.open(UIID.HeartBoxView);
  await game.run(0.6);
}
/**
 * Energy to spend, experience of the box, and hearts still in it, in this order.
 */
const energy = () => [account().totalHeart, account().usr.nowEnergyExp, account().heartNum];
/**
 * The reward window stands for a full box: `collectHearts` asks for the reward only from
 * `maxHeart` hearts on.
 */
const isPaidBesides = () => services.gui.has(UIID.CommonRewardGetView);

// Rounding is downwards: 37 hearts with a bonus of 1000 make 37 × 1.1 = 40.7, so 40. The last row
// adds both bonuses before it multiplies: 50 × (1 + 1 + 0.05) = 102.5, so 102. With 49 hearts the
// box just misses the reward.
test.each([
  { hearts: 50, skill: false, bonus: 0, gain: 50, isFull: true },
  { hearts: 49, skill: false, bonus: 0, gain: 49, isFull: false },
  { hearts: 37, skill: false, bonus: 1000, gain: 40, isFull: false },
  { hearts: 50, skill: true, bonus: 500, gain: 102, isFull: true },
])('$hearts hearts become $gain energy (keeper $skill, treasure $bonus)', async (given) => {
  account().usr.heartNum = given.hearts;
  account().heartAdd = given.bonus;
  if (given.skill) GameMgr.Instance.skillList = [ShopkeeperSkill.HeartBonus];
  await open();
  await game.tap(shown('btnGet')!);
  await game.run(0.6);
  // In the full rows the total is still without the reward, because its window is open and nobody
  // has tapped it away.
  expect([energy(), isPaidBesides()]).toEqual([[given.gain, given.gain, 0], given.isFull]);
});

test('the energy on the screen includes what a full box has paid', async () => {
  account().usr.heartNum = 50;
  await open();
  await game.tap(shown('btnGet')!);
  await game.run(1);
  // Dismisses the reward window, and with that the reward reaches the account: 50 from the box and
  // 10 from the reward make 60.
  await game.tapAt(0, -640);
  const label = shown('HeartBoxView')!.find('heartNum')!.getComponent(Label)!;
  expect([account().totalHeart, label.text]).toEqual([60, '60']);
});

test('the open box follows the hearts that guests leave', async () => {
  await open();
  account().heartNum += 7;
  expect(textOf('labelHeartNum')).toBe('7/50');
});

test('who taps twice and leaves at once gets the energy, once', async () => {
  account().usr.heartNum = 50;
  await open();
  await game.tap(shown('btnGet')!);
  // The box is empty after the first tap, so the second must neither add energy nor queue another
  // reward.
  await game.tap(shown('btnGet')!);
  await game.tap(shown('btnClose')!);
  expect(services.gui.has(UIID.HeartBoxView)).toBe(false);
  await game.run(1);
  expect(energy()).toEqual([50, 50, 0]);
  expect(services.gui.paramsOf(UIID.CommonRewardGetView)).toHaveLength(1);
});

test('four quick earnings a day, the first of them free, leave the hearts in the box', async () => {
  account().usr.heartNum = 7;
  await open();
  // Each round pays a full box of 50, whatever lies in it: 4 × 50 = 200, and the 7 hearts stay.
  for (const button of ['btnFree', 'btnAdvert', 'btnAdvert', 'btnAdvert']) {
    await game.tap(shown('btnFast')!);
    await game.tap(shown(button)!);
  }
  // A fifth tap finds no earning left, so the choice between free and advert must not open.
  await game.tap(shown('btnFast')!);
  expect(shown('fastNode')).toBeNull();
  expect(shown('btnFast')!.getComponent(Sprite)!.grayscale).toBe(true);
  expect([energy(), textOf('labelFastNum')]).toEqual([[200, 200, 7], '0/3']);
});

test('the box grows when the player has read what it will hold', async () => {
  // Enough experience for the first level; growing sets it to 0 and carries nothing over.
  account().usr.nowEnergyExp = 60;
  account().heartNum = 50;
  const { catRedpoint } = GameMgr.Instance.shop.ShopView.node.getComponentInChildren(HeartBar)!;
  expect(catRedpoint.active).toBe(true);
  await open();
  await game.tap(shown('btnUpgrade')!);
  const texts = ['levelNow', 'levelNext', 'saveNow', 'saveNext'].map(
    (name) => shown(name)!.getComponent(Label)!.text,
  );
  // The level is still 1 while the comparison is on the screen; the box grows when the next tap
  // dismisses it.
  expect([texts, account().usr.energyLevel]).toEqual([['1', '2', '50', '70'], 1]);
  await game.tapAt(0, -600);
  expect(account().usr).toMatchObject({ energyLevel: 2, nowEnergyExp: 0, heartNum: 50 });
  expect([shown('btnUpgrade'), catRedpoint.active]).toEqual([null, false]);
});

test('the lesson leads from the cushion through the full box to the recipes', async () => {
  Object.assign(account().usr, { heartNum: 50, guideStep: 201, mainTaskId: 16, isHeartGuideFinish: false });
  // A reward is already open when the lesson becomes due, to show that the guide waits for it.
  const reward = [new CommonRewardData(DropType.copper, 0, 25)];
  services.gui.open(UIID.CommonRewardGetView, { reward, callback: null });
  services.message.dispatchEvent(GameEvent.RefrshTask);
  await game.run(1);
  expect(shown('talkNode'), 'who speaks while a reward is shown').toBeNull();
  const steps = new Set<number>();
  for (let taps = 0; account().guideStep < 206; taps++) {
    // Ends the loop with a message if the lesson hangs, instead of tapping for ever.
    expect(taps, `taps, now at step ${account().guideStep}`).toBeLessThan(40);
    steps.add(account().guideStep);
    // Order matters: speech comes before the ring that points at something, and the plain button
    // is the last resort.
    const next = ['talkNode', 'ring', 'btnGet'].find((name) => shown(name));
    if (isPaidBesides()) await game.tapAt(0, -640);
    else if (next) await game.tap(shown(next)!);
    await game.run(0.8);
  }
  // 201 is missing because the step has already moved on when the loop first looks.
  expect([...steps]).toEqual([202, 203, 204, 205]);
  // The reward's 10 count towards the total of 60 but not towards the box's experience, which
  // stays at 50.
  expect(energy()).toEqual([60, 50, 0]);
  services.gui.remove(UIID.GuideView);
});
