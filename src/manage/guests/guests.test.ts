/*
 * Plays the guest book on a headless game: friendship boxes, the list and page of a guest, what
 * guests said, and the stories with their rewards. The tests share one street and one account, so
 * beforeEach closes the screens and puts back the values that an earlier test has changed. The
 * helpers open the book, take a reward and start a story, and wait until each is on screen.
 */
import { beforeAll, beforeEach, expect, it } from 'vitest';
import { shown, textOf } from '../../../test/playGame';
import type { SaveGuest } from '../../account/save/restaurant';
import { account } from '../../account/smc';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Headless } from '../../engine/headless/Headless';
import { openStreet } from '../../restaurant/testing/openStreet';
import { GuestConfigData } from '../../tables/GuestConfigData';

let game: Headless;
/**
 * Filled anew before each test from places 0 and 2 of the saved guests; the second guest is
 * skipped.
 */
let [sunny, , patron]: SaveGuest[] = [];
beforeAll(async () => {
  game = await openStreet([1]);
});
beforeEach(async () => {
  services.gui.popup.clear(true);
  for (const screen of [UIID.GuestView, UIID.GuestStoryView, UIID.MenuStudyView, UIID.GuideView]) {
    services.gui.remove(screen);
  }
  await game.run(1);
  const { map, usr } = account();
  // Inspiration and gold start at 0, so the tests can expect plain totals. Step 12 with the event
  // guide finished keeps the patron's talk out of the tests that do not ask for it.
  Object.assign(usr, { inspiration: 0, gold: 0, isEventGuideFinish: true, guideStep: 12 });
  map.evaluateInfo = [];
  map.saveStory = [];
  [sunny, , patron] = map.guests;
  for (const guest of [sunny, patron]) Object.assign(guest, { level: 1, exp: 0 });
});

/**
 * Without a guest the book opens at the list; with an id it opens at that guest's page, and
 * closing the page then closes the book.
 */
const openBook = async (guest = 0) => {
  services.gui.open(UIID.GuestView, guest);
  await game.run(0.6);
};
const takeReward = async () => {
  await game.until(() => shown('CommonRewardGetView'), 'the reward');
  // Lets the reward settle for a second before the tap beside it.
  await game.run(1);
  await game.tap(shown('CommonRewardGetView')!.find('beside')!);
};

it('opens the box of a friendship once, and the next story with it', async () => {
  // Level 2 asks for 40 dishes, so 47 is more than enough: the label stops at 40/40, and the 7
  // left over are not carried into level 3.
  Object.assign(sunny, { level: 2, exp: 47 });
  await openBook();
  await game.tap(shown('guestItem')!);
  expect(textOf('labelExp')).toBe('40/40');
  await game.tap(shown('btnBox')!);
  await takeReward();
  expect([sunny.level, sunny.exp, account().inspiration]).toEqual([3, 0, 2]);
  expect(textOf('labelExp')).toBe('0/100');
  // At 0 of 100 the box is not full, so this tap must change nothing.
  await game.tap(shown('btnBox')!);
  expect(sunny.level).toBe(3);
  await game.tap(shown('story')!);
  await game.until(() => shown('GuestStoryView'), 'the story');
  expect(shown('GuestView')).toBeNull();
});

it('shows a guest in the list who came while another page was open', async () => {
  const newcomer = account().map.guests[1];
  newcomer.isUnlock = false;
  await openBook();
  // Looks the row up again at each call, so the answer holds even if the list has been built anew.
  const isLocked = () => shown('memberList')!.find('content')!.children[1].find('lockedNode')!.active;
  expect(isLocked()).toBe(true);
  await game.tap(shown('guestItem')!);
  newcomer.isUnlock = true;
  // Going back from the page has to refresh the list, since the newcomer was unlocked without any
  // message.
  await game.tap(shown('GuestView')!.find('infoNode')!.find('btn_close')!);
  expect(isLocked()).toBe(false);
});

// Task 10 is the first at which the button opens the research screen; task 9 checks the step just
// before it.
it.each([
  [9, false],
  [10, true],
])('leads from a dish to its research at main task %i: %s', async (mainTaskId, isOpen) => {
  sunny.level = 2;
  account().usr.mainTaskId = mainTaskId;
  // The dish must still be locked, for the button leads to its research.
  account().getSaveMenuInfoById(1005)!.isUnlock = false;
  await openBook(1);
  await game.tap(shown('btnStudy')!);
  await game.run(0.5);
  expect(!!shown('MenuStudyView')).toBe(isOpen);
});

// The expected text is taken from the guest's own limit in the table, so a change of the table
// does not break the test.
it('says on the page of a guest who has yet to come what brings him', async () => {
  const { guests } = account().map;
  const stranger = guests.find(({ id }) => id === 5)!;
  stranger.isUnlock = false;
  await openBook(stranger.id);
  expect(textOf('labelLevelDesc')).toBe(
    account().GetDescByLimitType(GuestConfigData.getDataById(stranger.id)!.limit),
  );
});

it('shows what the last guests said, also of a review that comes while the book is open', async () => {
  await openBook();
  // With no reviews the book counts everyone as satisfied, which gives the highest value seen
  // here, +25%.
  expect([textOf('satisfValue'), textOf('priceBuff'), shown('evalueItem1')]).toEqual([
    '满意度100%',
    '+25%',
    null,
  ]);
  // One true and one false review make 1 of 2, so 50%, and the price turns from a bonus into a
  // loss of 10% while the book stays open.
  account().addEvaluate(1, 210001, true, 1003);
  account().addEvaluate(2, 220001, false, 1003);
  expect([textOf('satisfValue'), textOf('priceBuff')]).toEqual(['满意度50%', '-10%']);
  expect(shown('evalueItem2')).toBeTruthy();
});

// Needs both the unfinished event guide and the patron at level 2.
it('closes with the page for which it was opened, and lets the patron speak once', async () => {
  account().usr.isEventGuideFinish = false;
  patron.level = 2;
  await openBook(3);
  await game.tap(shown('GuestView')!.find('infoNode')!.find('btn_close')!);
  await game.until(() => shown('talkNode'), 'the patron');
  expect([shown('GuestView'), account().guideStep]).toEqual([null, 701]);
  services.gui.remove(UIID.GuideView);
  // Puts the step back by hand, so that a second talk would show as a change to 701.
  account().guideStep = 12;
  await openBook(3);
  await game.tap(shown('GuestView')!.find('infoNode')!.find('btn_close')!);
  expect(account().guideStep).toBe(12);
});

const tellStory = async (id: number, index: number) => {
  services.gui.open(UIID.GuestStoryView, [id, 1, index]);
  await game.until(() => shown('GuestStoryView'), 'the story');
};

// Index 0 has a single ending, so claimEnding refuses as soon as the story has a record, whichever
// way the reader leaves it.
it('pays for a story once, whether it is read or skipped', async () => {
  await tellStory(2011010, 0);
  for (let taps = 0; shown('GuestStoryView'); taps++) {
    // Bounds the loop, so a story that never closes fails the test instead of hanging it.
    expect(taps).toBeLessThan(30);
    await game.tap(shown('btn_next')!);
  }
  await game.until(() => shown('CommonRewardGetView'), 'the reward');
  services.gui.popup.clear(true);
  await tellStory(2011010, 0);
  await game.tap(shown('btn_jump')!);
  await game.run(0.5);
  expect([shown('GuestStoryView'), shown('CommonRewardGetView')]).toEqual([null, null]);
});

// The story at index 2 has three answers. The first pays 5, the same answer again pays nothing,
// and another one pays 2 more, so the totals are 5, 5 and 7.
it('stops at the choice, and pays for each ending', async () => {
  const golds: number[] = [];
  for (const answer of ['btn1', 'btn1', 'btn3']) {
    await tellStory(2013010, 2);
    await game.tap(shown('btn_jump')!);
    // A second tap on the skip button must not carry the reader past the choice.
    await game.tap(shown('btn_jump')!);
    await game.tap(shown(answer)!);
    await game.tap(shown('btn_next')!);
    await game.tap(shown('btn_next')!);
    await game.run(1);
    const reward = shown('CommonRewardGetView');
    // The repeated ending brings no reward screen, so there is nothing to tap in that round.
    if (reward) await game.tap(reward.find('beside')!);
    golds.push(account().gold);
    await game.run(0.5);
  }
  expect(golds).toEqual([5, 5, 7]);
  expect(account().map.saveStory).toEqual([{ storyId: 2013010, rewardGetId: [2013080, 2013100] }]);
});
