/*
 * Uses up one daily allowance after another, opens its screen, moves the clock to midnight and
 * expects the allowance to reappear without the screen being reopened. The table holds what
 * differs: the screen, how to exhaust the allowance and how a player would notice it. The single
 * test body does the rest. All cases share one game, so each begins by clearing the screens, and
 * each leaves the clock a day further on.
 */
import { beforeAll, expect, it } from 'vitest';
import { SaveAd } from '../src/account/save/offers';
import { account } from '../src/account/smc';
import { midGame } from '../src/account/testing/midGame';
import { AdventureServantView } from '../src/adventure/territory/AdventureServantView';
import { RewardType } from '../src/core/enums/CommonEnum';
import { DropType } from '../src/core/enums/DropType';
import { services } from '../src/core/services';
import { UIID } from '../src/core/UIID';
import type { Headless } from '../src/engine/headless/Headless';
import { Button } from '../src/engine/scene/ui/Button';
import { HeartBoxView } from '../src/manage/hearts/HeartBoxView';
import { UnlimitedFood } from '../src/manage/stock/UnlimitedFood';
import { Activity } from '../src/tasks/activities/activities';
import { DayNavCtr } from '../src/tasks/activities/sevenDays/DayNavCtr';
import { shown, startGame } from './playGame';

let game: Headless;
beforeAll(async () => {
  game = await startGame({}, midGame);
  // Guests who are due present themselves now rather than in between.
  account().refrshUnlockStateByLimit();
}, 30_000);

interface Case {
  screen: UIID;
  argument?: unknown;
  /** Uses up what there is once a day. */
  useUp(): void;
  /** Whether the player sees that it is there. */
  see(): boolean;
}

/**
 * Returns a function, because the table is built before the game starts; the lookup has to happen
 * when the test asks.
 */
const isShown = (name: string) => () => !!shown(name);

const cases: Record<string, Case> = {
  'the quick earnings of the heart box': {
    screen: UIID.HeartBoxView,
    useUp: () => Object.assign(account().usr, { fastBenefitGotNum: 4 }),
    see: () => shown('HeartBoxView')!.getComponent(HeartBoxView)!.freeNode.active,
  },
  'the free time of the lucky cat': {
    screen: UIID.DoubleBenefitView,
    useUp: () => Object.assign(account().usr, { isDoubleFree: false, catUseNum: 3 }),
    // The button shows a video sign when the cat costs an advert, so the free turn is seen by the
    // sign's absence.
    see: () => !shown('video', shown('btnGet')!),
  },
  'the adverts for copper': {
    screen: UIID.AddMoneyView,
    argument: RewardType.Copper,
    useUp: () => Object.assign(account().usr, { todayCopperAdNum: 5 }),
    see: isShown('btnGet'),
  },
  'the adverts for what runs short': {
    screen: UIID.AddItemTipsView,
    argument: [DropType.pan, 0],
    // Replaces the whole list by one entry for pans with its count at 3, so that the button of
    // this item goes dead.
    useUp: () => Object.assign(account().map, { saveAd: [new SaveAd(DropType.pan, 3)] }),
    see: () => shown('item-002')!.find('btnJump')!.getComponent(Button)!.interactable,
  },
  'the hours without materials': {
    screen: UIID.RestockView,
    useUp: () => Object.assign(account().usr, { unlimitUseNum: 10 }),
    // The label counts what is left: after ten uses it reads otherwise, and the full '(10/10)'
    // only returns with the new day.
    see: () => shown('btnUnlimited')!.getComponent(UnlimitedFood)!.labelUnlimitNum.text === '(10/10)',
  },
  'the free start of the automatic collecting': {
    screen: UIID.AdventureAutoCollectView,
    useUp: () => Object.assign(account().map.adventureInfo, { autoCollectTimes: 9 }),
    see: isShown('btnOpen'),
  },
  "the servants' strength": {
    screen: UIID.AdventureServantView,
    useUp: () => Object.assign(account().map.adventureInfo, { territoryPower: 20 }),
    see: () => shown('AdventureServantView')!.getComponent(AdventureServantView)!.proSp.fillRange === 1,
  },
  'the next tasks of the seven days': {
    screen: UIID.ActivityView,
    argument: Activity.SevenDays,
    // On day 1 the second day's tab is locked. Midnight has to open it, with days of the event
    // still remaining.
    useUp: () => Object.assign(account().map.sevenDayTask, { unlockDayIndex: 1, remainTime: 5 * 86_400 }),
    see: () => !shown('dayNav2')!.getComponent(DayNavCtr)!.lockedNode.active,
  },
};

it.each(Object.entries(cases))('midnight brings back %s, also on the open screen', async (_, one) => {
  services.gui.clearWithOutView(UIID.Main);
  // Pop-ups have their own store and must go too, or one left by the previous case could cover
  // this screen.
  services.gui.popup.clear(true);
  await game.run(1);
  one.useUp();
  // open() is typed by screen, which a table of mixed screens can't satisfy; the casts only quiet
  // the type checker and change nothing at run time.
  services.gui.open(one.screen as UIID.AddMoneyView, one.argument as RewardType);
  await game.run(0.7);
  const before = one.see();
  // Hour 24 rolls over to 0:00 of the next day in local time: 15:30 on the 3rd becomes midnight at
  // the start of the 4th. setHours returns milliseconds, which is what the game's clock holds.
  game.now = new Date(game.now).setHours(24, 0, 0, 0);
  await game.run(1.2);
  // The first value matters as much as the second: if the allowance were visible before midnight,
  // the case would prove nothing.
  expect([before, one.see()]).toEqual([false, true]);
});
