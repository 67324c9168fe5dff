/*
 * Starts games whose save stands in the middle of a lesson and checks that the lesson is taken up
 * and brought to its end. leave prepares such a save, follow then does only what the lesson asks
 * for, and each case names the step at which it must end and what the player must have by then.
 * The last test covers lessons that go back to their first step when their cause comes up again.
 */
import { expect, it } from 'vitest';
import { SaveChefSkin, StateEnum } from '../src/account/save/restaurant';
import type { SaveUserData } from '../src/account/save/SaveUserData';
import { byId } from '../src/tables/lists';
import { besideBoard, type Run, start } from './newPlayer';

const [friedRice, greensRice] = [1003, 1002];
const [secondStall, cuttingStation] = [2, 10];
const heirloom = 1301;
const newSkin = 101;

/** A game with two stalls, in which no lesson but this one is left to be given. */
function leave(map: SaveUserData, guideStep: number, mainTaskId: number): void {
  // Marks the other lessons as done, so that none of them cuts in. Copper, inspiration and hearts
  // are set high enough for what a lesson asks the player to pay.
  const done = { isHeartGuideFinish: true, isCutGuideFinish: true, isWashGuideFinish: true };
  Object.assign(map.user, {
    ...done,
    guideStep,
    mainTaskId,
    shopLevel: 2,
    copper: 10_000,
    inspiration: 1,
    heartNum: 50,
  });
  for (const id of [1, secondStall]) {
    byId(map.facilites, id)!.state = StateEnum.Unlock;
    byId(map.chefs, id)!.isUnlock = true;
  }
  // Opens the guests up to number 4 and leaves those open that already were.
  for (const guest of map.guests) guest.isUnlock ||= guest.id <= 4;
  byId(map.menus, greensRice)!.isUnlock = true;
}

/** Reads on, takes what is won, taps what is pointed at, and nothing else. */
async function follow({ game, shown, account }: Run, lastStep: number): Promise<void> {
  // Reaching the last step is not enough: the guide must also have left the screen. A round in
  // which nothing can be tapped just waits, but counts as well.
  for (let taps = 0; account.guideStep !== lastStep || shown('GuideView'); taps++) {
    // Keeps a stuck lesson from looping forever and names the step at which it hangs.
    expect(taps, `taps, now at step ${account.guideStep}`).toBeLessThan(60);
    const next = shown('talkNode') ?? shown('ring');
    // A reward window goes first, before any speech or ring that may be on show with it.
    if (shown('CommonRewardGetView')) await besideBoard(game);
    else if (next) await game.tap(next);
    await game.run(0.7);
  }
}

interface Lesson {
  left: [step: number, mainTask: number];
  /**
   * Runs after leave and may undo part of it, as the first case does when it locks greensRice
   * again.
   */
  change?: (map: SaveUserData) => void;
  lastStep: number;
  given: (map: SaveUserData) => unknown;
}

/**
 * The brush must be used up as well as the treasure won, so a lesson that skips the cleaning does
 * not pass.
 */
const treasure = ({ saveTreasure, user }: SaveUserData) =>
  byId(saveTreasure, heirloom)!.isUnlock && user.treasureTool === 0;
const openTreasures = ({ facilites }: SaveUserData) => {
  byId(facilites, cuttingStation)!.level = 50;
};

it.each<[string, Lesson]>([
  [
    'the page of the guest who loves a new dish',
    {
      left: [12, 11],
      change: ({ menus }) => {
        byId(menus, greensRice)!.isUnlock = false;
      },
      lastStep: 201,
      given: ({ menus }) => byId(menus, greensRice)!.isUnlock,
    },
  ],
  [
    'the heart box',
    { left: [204, 16], lastStep: 210, given: ({ menus }) => byId(menus, friedRice)!.level === 2 },
  ],
  [
    'the cutting station',
    {
      left: [303, 28],
      lastStep: 306,
      given: ({ facilites }) => byId(facilites, cuttingStation)!.level === 2,
    },
  ],
  [
    'the gold that opens the treasures',
    { left: [12, 37], change: openTreasures, lastStep: 610, given: treasure },
  ],
  [
    'the treasures, with the free brush in hand',
    {
      left: [603, 37],
      change: (map) => {
        openTreasures(map);
        map.user.treasureTool = 1;
      },
      lastStep: 610,
      given: treasure,
    },
  ],
  ['the shopkeepers', { left: [907, 54], lastStep: 911, given: ({ saveKeeper }) => saveKeeper.time > 0 }],
  [
    'the chefs',
    {
      left: [8803, 57],
      change: ({ chefs }) => void chefs[0].skins.push(new SaveChefSkin(newSkin)),
      lastStep: 8807,
      given: ({ chefs }) => chefs[0].curSkin === newSkin,
    },
  ],
])(
  'takes up the lesson again that was left at %s',
  async (_, { left, change, lastStep, given }) => {
    const run = await start(undefined, (map) => {
      leave(map, ...left);
      change?.(map);
    });
    await follow(run, lastStep);
    expect(given(run.account.map)).toBe(true);
    const { GameMgr } = await import('../src/restaurant/game/GameMgr');
    // A lesson that reached its last step but still counted as running would leave the game in
    // guiding mode.
    expect(GameMgr.Instance.isGuiding).toBe(false);
  },
  60_000,
);

it('begins anew with the next cause for it: a full washing place, a challenge', async () => {
  // The save says 802, yet 801 is expected below: once the washing place is full, the lesson
  // starts from its beginning. The challenge does the same, from 1004 back to 1001.
  const washing = await start(undefined, (map) => leave(map, 802, 28));
  const { Wash } = await import('../src/restaurant/kitchen/Wash');
  const wash = washing.street.washNode.getComponent(Wash)!;
  for (let bowl = 0; bowl < 5; bowl++) wash.addBowl();
  await washing.game.until(() => washing.account.guideStep === 801, 'the stopped belt');

  const market = await start(undefined, (map) => {
    leave(map, 1004, 28);
    // leave does not set this mark, and the lesson about merging could otherwise come between.
    map.user.isMergeGuideFinish = true;
  });
  for (const name of ['foodDesk', 'btnUp', 'btnChallenge']) {
    // Gives each screen time to open before the next button is looked up on it.
    await market.game.run(0.7);
    await market.game.tap(market.shown(name)!);
  }
  await market.game.until(() => market.account.guideStep === 1001, 'the challenge');
}, 60_000);
