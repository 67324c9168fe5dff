/*
 * Supplies what screens need in order to be shown on their own: additions to a saved game, and for
 * each screen the arguments to open it with. usualOf looks a screen up and returns a list with one
 * entry for every time it is to be shown, falling back to a single null. The entries are built by
 * functions at the time of the call, so they can use the loaded tables, texts and the current
 * save. Call fillLists on the save first where screens show lists from it.
 */
import { EquipInfo } from '../../src/account/save/AdventureInfo';
import { SaveSuperGift } from '../../src/account/save/offers';
import { StateEnum } from '../../src/account/save/restaurant';
import type { SaveUserData } from '../../src/account/save/SaveUserData';
import { RobotBaseInfo, TerritoryInfo, TerritoryRobot } from '../../src/account/save/territory';
import { GiftType } from '../../src/account/superGifts';
import { holdTerritory } from '../../src/account/testing/lateGame';
import { FightKind } from '../../src/adventure/screens/results/endFight';
import { RewardType } from '../../src/core/enums/CommonEnum';
import { DropType } from '../../src/core/enums/DropType';
import { AvatarFaceType, AvatarSpineType, talkData } from '../../src/core/guide/talkData';
import type { RewardItem } from '../../src/core/RewardItem';
import type { ScreenArguments } from '../../src/core/screens/ScreenArguments';
import { services } from '../../src/core/services';
import { UIID } from '../../src/core/UIID';
import { now } from '../../src/engine/services/wallClock';
import { savedFacility } from '../../src/restaurant/facilities/saved';
import { GuestType } from '../../src/restaurant/guests/GuestModelComp';
import { GiftPage } from '../../src/store/page/GiftPage';
import { GiftConfigData } from '../../src/tables/GiftConfigData';
import { keyValue } from '../../src/tables/lists';
import { Activity } from '../../src/tasks/activities/activities';
import { TaskList } from '../../src/tasks/screens/taskLists';

const place = { x: 0, y: 0 };
/**
 * Stands in for the callbacks that some screens expect to be handed.
 */
const done = () => {};
const prize = (type: DropType, rewardNum: number, rewardId = 0): RewardItem => ({
  type,
  rewardId,
  rewardNum,
  isDeal: true,
});
/**
 * Makes a new object on each call, so no two slots or screens share one piece.
 */
const gear = (id = 101) =>
  new EquipInfo(id, 24, 5, 180, 1200, [new keyValue(11, 120), new keyValue(13, 80)], 1);
/**
 * Six territories with ids spread from 1 to 15, again new on each call.
 */
const opponent = () =>
  new TerritoryRobot(
    new RobotBaseInfo(7, 2),
    [1, 4, 7, 9, 12, 15].map((id) => new TerritoryInfo(id)),
  );

/** Gives the saved game of a week what lists would be empty without. */
export function fillLists(map: SaveUserData): void {
  const { adventureInfo } = map;
  Object.assign(adventureInfo, { part1_equip: gear(), part2_equip: gear(201), part3_equip: gear(301) });
  holdTerritory(adventureInfo);
  // Comes after holdTerritory, as it changes the slots found there. Every other slot is made busy:
  // slot 1 gets a needTime of 900, slot 3 gets 2700, and the even ones stay as they were, so both
  // kinds appear.
  for (const [i, slot] of adventureInfo.selfTerritory.entries())
    if (i % 2) Object.assign(slot, { needTime: 900 * i, owner: [i] });
  // slice copies the list but not the events, so this changes the events of the save itself.
  for (const event of map.guestEvent.slice(0, 2)) Object.assign(event, { isUnlock: true, openTime: now() });
  // Replaces the whole list with one entry for each gift of the two kinds, whatever the save had
  // before.
  map.saveSuperGift = GiftConfigData.getAllData()
    .filter(({ giftType }) => giftType === GiftType.OfShopLevel || giftType === GiftType.OfAdventureLevel)
    .map(({ id, giftType, limitTImes }) => new SaveSuperGift(id, giftType, limitTImes));
}

/** What each screen is shown with, once for every entry; screens not listed are opened with nothing. */
const usual: { [S in keyof ScreenArguments]?: () => ScreenArguments[S][] } = {
  [UIID.Window]: () => [
    {
      title: 'common.common_prompt_title_sys',
      content: 'common.update_tips_force',
      okWord: 'common.common_prompt_ok',
      needCancel: true,
    },
  ],
  // The outer list holds the times the screen is shown, the next one is the argument itself: here
  // one showing with a conversation of a single line.
  [UIID.GuideView]: () => [[[new talkData(AvatarSpineType.pet, 810202, AvatarFaceType.idle)]]],
  // Shown twice: with a single prize, then with nine whose amounts run from 12 to 108.
  [UIID.CommonRewardGetView]: () => [
    { reward: [prize(DropType.gold, 120)] },
    { reward: Array.from({ length: 9 }, (_, i) => prize(DropType.shicai, 12 * (i + 1), i + 1)) },
  ],
  [UIID.ItemInfoView]: () => [prize(DropType.chefSkin, 1, 1), prize(DropType.denglong, 1)],
  [UIID.AddItemTipsView]: () => [[DropType.refershCard, 0]],
  [UIID.AddMoneyView]: () => [RewardType.Copper, RewardType.Gold],
  // The text is looked up when the function is called, so it is in the language set by then.
  [UIID.BaseConfirmVIew]: () => [{ tips: services.language.getLangByID('adventure.stopAutoTips') }],
  [UIID.CommonConfirmView]: () => [5],
  [UIID.GuestChooseView]: () => [GuestType.Special, GuestType.GoldBoy],
  [UIID.StallUnlockView]: () => [2],
  // Two showings, each with a pair as its one argument.
  [UIID.StallUpgradeView]: () => [
    [place, 1],
    [place, 7],
  ],
  [UIID.StallUpgradeStarView]: () => {
    // It never opens for a facility that has all its stars, as those of a late game do.
    Object.assign(savedFacility(1)!, { state: StateEnum.Unlock, level: 100, starLv: 1, nowShowStar: 1 });
    // Asking for these arguments has already changed the save: facility 1 is now at level 100 with
    // one star.
    return [1];
  },
  [UIID.ShopUpgradeView]: () => [done],
  // The argument is either the callback alone or a pair with a number, so all three showings
  // differ in form or value.
  [UIID.ShopLevelView]: () => [done, [done, 2], [done, 3]],
  [UIID.ShopKeeperView]: () => [1],
  [UIID.MenuView]: () => [1],
  [UIID.MenuInfoView]: () => [1001],
  [UIID.MenuStudyView]: () => [1006, 0],
  [UIID.ChefView]: () => [1],
  [UIID.GuestView]: () => [0, 1],
  [UIID.GuestUnlockView]: () => [2],
  [UIID.GuestStoryView]: () => [[2011010, 1, 0]],
  [UIID.MarketView]: () => [0],
  [UIID.CompoundView]: () => [1],
  [UIID.TreasureInfoView]: () => [1101],
  [UIID.TreasureHuntView]: () => [false],
  // One showing for each tab, since every tab has a list of its own.
  [UIID.DailyTaskView]: () => [TaskList.Daily, TaskList.Main, TaskList.Achievement],
  [UIID.ActivityView]: () => [Activity.GamePass, Activity.TopUp, Activity.SevenDays],
  [UIID.GiftView]: () => [GiftPage.adCard, GiftPage.gold, GiftPage.artifact, GiftPage.heishi],
  // One showing with a pair: the first territory of an opponent, and null in the second place.
  [UIID.AdventureTerritoryRewardPopView]: () => [[opponent().territoryInfos[0], null]],
  [UIID.AdventureSuperRefreshView]: () => [done],
  [UIID.AdventureTerritoryOtherView]: () => [opponent()],
  [UIID.AdventureSuccessView]: () => [FightKind.point],
  [UIID.AdventureFailView]: () => [FightKind.point],
  [UIID.EquipGetView]: () => [gear()],
  // A single showing whose argument is a triple, hence the double brackets.
  [UIID.AdventureEquipInfoView]: () => [[place, gear(), 1]],
};

/** All that a screen is usually opened with. */
export const usualOf = (id: UIID): unknown[] => (usual as Record<number, () => unknown[]>)[id]?.() ?? [null];

/** Opens over the adventure's field, not over the street. */
export const opensInAdventure = (id: UIID): boolean => /^(Adventure|EquipGet|Pvp)/.test(UIID[id]);
