/*
 * Claims rewards in the open calendar while the clock is moved from day to day, and checks what is
 * paid and what the save keeps. The tests share one game but each begins with a fresh SaveSign and
 * no screen left open. Whoever sets dayNum to 8 has claimed all seven days, so the next midnight
 * starts a new round.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { shown, startGame } from '../../../test/playGame';
import { SdkMgr } from '../../account/SdkMgr';
import { SaveSign } from '../../account/save/tasks';
import { account } from '../../account/smc';
import { midGame } from '../../account/testing/midGame';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Headless } from '../../engine/headless/Headless';
import type { Node } from '../../engine/scene/Node';
import { tree } from '../../engine/scene/SceneTree';
import { Label } from '../../engine/scene/ui/Label';
import { SignView } from './SignView';

const oneDay = 86_400_000;
let game: Headless;

beforeAll(async () => {
  game = await startGame({}, midGame);
  // Guests who are due present themselves now rather than in between.
  account().refrshUnlockStateByLimit();
}, 30_000);

beforeEach(async () => {
  services.gui.clearWithOutView(UIID.Main);
  account().map.saveSign = new SaveSign();
});
afterEach(() => vi.restoreAllMocks());

const open = async () => {
  services.gui.open(UIID.SignView);
  await game.run(0.5);
};
/**
 * Days count from 1 here as on screen, while signContent counts from 0.
 */
const side = (day: number, name: 'normal' | 'super'): Node =>
  shown('SignView')!.getComponent(SignView)!.signContent[day - 1].node.find(name)!;
const count = (day: number, name: 'normal' | 'super') =>
  side(day, name).find('numLabel')!.getComponent(Label)!.text;

/** Taps, and answers whether a reward came of it. */
async function claim(day: number, name: 'normal' | 'super'): Promise<boolean> {
  await game.tap(side(day, name));
  await game.run(1);
  // Must be read before the loop, which taps away each reward window until none is left.
  const isPaid = !!shown('CommonRewardGetView');
  while (shown('CommonRewardGetView')) {
    await game.tapAt(0, 40 - tree.root.height / 2);
    await game.run(1);
  }
  return isPaid;
}

test('each day gives its two rewards once, and the next day waits for tomorrow', async () => {
  await open();
  const { copper } = account();
  expect([await claim(1, 'super'), await claim(1, 'normal')]).toEqual([true, true]);
  expect(account().copper).toBeGreaterThanOrEqual(copper + 3100);
  const again = [await claim(1, 'super'), await claim(1, 'normal')];
  // Claiming day 1 raised dayNum to 2, but signTime lies within today, so neither side of day 2 is
  // open yet.
  expect([...again, await claim(2, 'normal'), await claim(2, 'super')]).toEqual([false, false, false, false]);
  // Missed days skip nothing.
  game.now += 3 * oneDay;
  await game.run(2);
  // After three days away dayNum is still 2: day 3 is refused, and day 2 is the one that pays.
  expect([await claim(3, 'normal'), await claim(2, 'normal')]).toEqual([false, true]);
});

test('a new round that begins over the open calendar shows its own rewards and pays them', async () => {
  // The 0 in adGetDayList stands for day 1, whose advert has been used in the old round.
  Object.assign(account().map.saveSign, { dayNum: 8, signTime: game.now, adGetDayList: [0] });
  await open();
  expect(count(1, 'super')).toBe('3000');
  game.now += oneDay;
  await game.run(2);
  expect([count(1, 'super'), count(2, 'super')]).toEqual(['8', '12800']);
  const { inspiration } = account();
  // Day 3 is closed again because the count of days started over, and day 1 pays although its
  // advert was taken in the round before.
  expect([await claim(3, 'super'), await claim(1, 'super')]).toEqual([false, true]);
  expect(account().inspiration).toBe(inspiration + 8);
});

test('an advert that ends after the round pays what it promised, and takes no day of the new one', async () => {
  Object.assign(account().map.saveSign, { dayNum: 8, signTime: game.now });
  let end = () => {};
  vi.spyOn(SdkMgr, 'playRewardVideo').mockImplementation((_, grant) => {
    // Keeps the callback instead of calling it, so that the test can end the advert after
    // midnight.
    end = grant;
  });
  await open();
  await claim(2, 'super');
  game.now += oneDay;
  await game.run(2);
  const { gold } = account();
  end();
  // The second call finds the day in the old round's list and pays nothing, hence 10 gold and not
  // 20. The new round has a list of its own, which stays empty.
  end();
  await game.run(1);
  await game.tapAt(0, 40 - tree.root.height / 2);
  expect([account().gold, account().map.saveSign.adGetDayList]).toEqual([gold + 10, []]);
});
