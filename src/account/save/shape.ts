/*
 * Describes what may stand at each place of a saved game, for Repair to check a parsed document
 * against. A shape starts as a blank record, whose defaults show the plain fields, and then
 * overrides those that need more: a Limited for numbers with bounds or a table row behind them, a
 * Maybe for what can be null, and a one-element list as the sample for a list's entries. Small
 * shapes are built first and nested into larger ones up to saveShape, so their order in the module
 * matters. A new list or nullable field in a save class needs its entry here too.
 */
import { CommonRewardData } from '../../core/CommonRewardData';
import { DropType } from '../../core/enums/DropType';
import { AdventureBoxConfigData } from '../../tables/AdventureBoxConfigData';
import { AdventureDrawConfigData } from '../../tables/AdventureDrawConfigData';
import { AdventureEquipConfigData } from '../../tables/AdventureEquipConfigData';
import { AdventureEquipRankConfigData } from '../../tables/AdventureEquipRankConfigData';
import { AdventureIdleUpConfigData } from '../../tables/AdventureIdleUpConfigData';
import { AdventureLevelConfigData } from '../../tables/AdventureLevelConfigData';
import { AdventureMasterConfigData } from '../../tables/AdventureMasterConfigData';
import { AdventurePointConfigData } from '../../tables/AdventurePointConfigData';
import { AttractLevelConfigData } from '../../tables/AttractLevelConfigData';
import { CatSummaryConfigData } from '../../tables/CatSummaryConfigData';
import { ChefConfigData } from '../../tables/ChefConfigData';
import { EventConfigData } from '../../tables/EventConfigData';
import { FacilitiesConfigData } from '../../tables/FacilitiesConfigData';
import { GuestConfigData } from '../../tables/GuestConfigData';
import { keyValue } from '../../tables/lists';
import { MarketConfigData } from '../../tables/MarketConfigData';
import { ShopKeeperConfigData } from '../../tables/ShopKeeperConfigData';
import { ShopKeeperLevelConfigData } from '../../tables/ShopKeeperLevelConfigData';
import { ShopLevelConfigData } from '../../tables/ShopLevelConfigData';
import { TerritoryRewardConfigData } from '../../tables/TerritoryRewardConfigData';
import { AdventureInfo, AutoOpenBoxSetting, EquipInfo, parts } from './AdventureInfo';
import { FreeGift, PayRecord, SaveAd, SaveHeishiData, SaveOrder, SaveSuperGift } from './offers';
import { Limited, Maybe, type ShapeOf } from './Repair';
import {
  CoinInfo,
  KeeperData,
  RestockFoodInfo,
  SaveChef,
  SaveChefSkin,
  SaveDecorate,
  SaveEvaluateInfo,
  SaveFacilites,
  SaveFood,
  SaveGuest,
  SaveGuestEvent,
  SaveGuestStoryData,
  SaveLanke,
  SaveMarkets,
  SaveMenu,
  SaveShopKeeper,
  SaveTreasure,
} from './restaurant';
import { SaveUser } from './SaveUser';
import { SaveUserData, SetBack } from './SaveUserData';
import {
  CumulativeRechargeSave,
  SaveAchievementTask,
  SaveSign,
  SaveTask,
  SevenDaySave,
  TaskData,
} from './tasks';
import { RobotBaseInfo, ServantInfo, TerritoryInfo, TerritoryRecordInfo, TerritoryRobot } from './territory';

/**
 * The part of a design table that the limits need: the number of rows and the lookup by id.
 */
interface Table {
  getAllData(): readonly unknown[];
  getDataById(id: number): unknown;
}

/**
 * Rounds down, lifts to the least and caps at the most, in that order. With bounds 1 and 20, 2.5
 * becomes 2, -9e15 becomes 1 and 9e15 becomes 20. The upper bound is a function, so that it is
 * worked out when a value is checked and not when the shape is built.
 */
const within = (least: number, most: () => number): Limited =>
  new Limited((value) => Math.min(most(), Math.max(least, Math.floor(value))), least);

/** Each level has a row. */
const levelIn = (table: Table): Limited => within(1, () => table.getAllData().length);

/**
 * An id cannot be moved to a near one as a level can, since the neighbour is a different thing. An
 * id without a row therefore gives undefined, which marks it as unreadable.
 */
const rowOf = (table: Table): Limited =>
  new Limited((value) => (table.getDataById(value) ? value : undefined));

/**
 * The highest value among all facilities. It bounds each of them alike, so it keeps numbers
 * countable but does not enforce a single facility's own maximum.
 */
const mostOfAny = (read: (row: FacilitiesConfigData) => number): number =>
  Math.max(...FacilitiesConfigData.getAllData().map(read));
/**
 * The last entry of _rankValue is taken as the highest level of a row, so that list must not be
 * empty. Stars may be 0, levels may not.
 */
const facilityLevel = within(1, () => mostOfAny(({ _rankValue }) => _rankValue.at(-1)!));
const facilityStar = within(0, () => mostOfAny(({ _maxlv }) => _maxlv));

/**
 * One bound for all guests, taken from the guest with the highest maxLevel.
 */
const guestLevel = within(1, () => Math.max(...GuestConfigData.getAllData().map(({ maxLevel }) => maxLevel)));

/** More pots than anybody opens before taking the hammers for them. */
const mostPots = 1e6;
/** More looters than ever come for one reward. */
const mostLooters = 10;

/**
 * Samples for lists. A new record's own list is empty and cannot show what its entries look like,
 * so a single entry stands for however many the document holds.
 */
const numbers: [number] = [0];
const pairs: [keyValue] = [new keyValue()];
const ads: [SaveAd] = [new SaveAd()];
const black: [SaveHeishiData] = [new SaveHeishiData()];
/**
 * Only a sample of the fields of a reward; its kind and its zeros are not handed to the player.
 */
const reward = new CommonRewardData(DropType.copper, 0, 0);

/**
 * The overrides must follow the spread, or the plain defaults would win. If the id or the rank has
 * no row, the whole piece is given up: a worn part becomes null and an entry of tempEquips is left
 * out.
 */
const equip: ShapeOf<EquipInfo> = {
  ...new EquipInfo(),
  id: rowOf(AdventureEquipConfigData),
  rank: rowOf(AdventureEquipRankConfigData),
  secondAttList: pairs,
};
/**
 * The blank TerritoryInfo shows the types of the plain fields, needTime with its -1 among them.
 * The two role counts are capped at 10 each, and robotInfo needs a Maybe because its default null
 * does not show what an opponent looks like.
 */
const slot: ShapeOf<TerritoryInfo> = {
  ...new TerritoryInfo(),
  id: rowOf(TerritoryRewardConfigData),
  roleNum1: within(0, () => mostLooters),
  roleNum2: within(0, () => mostLooters),
  looter: numbers,
  owner: numbers,
  robotInfo: new Maybe(new RobotBaseInfo()),
};
/**
 * Opponents hold slots of the same shape as the player's, so the same limits apply to both.
 */
const robot: ShapeOf<TerritoryRobot> = { ...new TerritoryRobot(), territoryInfos: [slot] };

/**
 * The two levels are cut to the rows of their tables, while the other plain fields keep the
 * defaults of SaveUser as their shape.
 */
const user: ShapeOf<SaveUser> = {
  ...new SaveUser(),
  shopLevel: levelIn(ShopLevelConfigData),
  energyLevel: levelIn(CatSummaryConfigData),
  userHeadData: pairs,
  userHeadFrame: pairs,
  shoplevelTaskList: numbers,
  dailyTaskRewardId: numbers,
};

/**
 * Levels are cut to the nearest valid one, but pointId and curUseSkin must name an existing row. A
 * lower bound of 0 for idleAddNum and miniRank allows for none at all. Entries of hasUnlockPartId
 * are checked one by one against the known parts, so [1, 9e15, 2] is read as [1, 2] and the good
 * entries survive.
 */
const adventure: ShapeOf<AdventureInfo> = {
  ...new AdventureInfo(),
  level: levelIn(AdventureLevelConfigData),
  boxLevel: levelIn(AdventureBoxConfigData),
  openBoxTimes: within(0, () => mostPots),
  drawId: levelIn(AdventureDrawConfigData),
  idleAddNum: within(0, () => AdventureIdleUpConfigData.getAllData().length),
  pointId: rowOf(AdventurePointConfigData),
  curUseSkin: rowOf(AdventureMasterConfigData),
  autoOpenBoxSetting: {
    ...new AutoOpenBoxSetting(),
    miniRank: within(0, () => AdventureEquipRankConfigData.getAllData().length),
    attTypeArray: numbers,
  },
  hasUnlockPartId: [new Limited((part) => parts.find((known) => known === part))],
  part1_equip: new Maybe(equip),
  part2_equip: new Maybe(equip),
  part3_equip: new Maybe(equip),
  part4_equip: new Maybe(equip),
  part5_equip: new Maybe(equip),
  part6_equip: new Maybe(equip),
  tempEquips: [equip],
  skins: numbers,
  idleBaseReward: [reward],
  idleReward: [reward],
  selfTerritory: [slot],
  servants: [new ServantInfo()],
  robots: [robot],
  beLootRobots: [robot],
  recordInfos: [{ ...new TerritoryRecordInfo(), robot: new Maybe(robot), reward: new Maybe(reward) }],
};

/** What stands where in a saved game. */
export const saveShape: ShapeOf<SaveUserData> = {
  ...new SaveUserData(),
  user,
  setBacks: [new SetBack()],
  menus: [new SaveMenu()],
  foods: [new SaveFood()],
  facilites: [
    {
      ...new SaveFacilites(),
      level: facilityLevel,
      starLv: facilityStar,
      nowShowStar: facilityStar,
      menuList: numbers,
      coinSaveList: [new CoinInfo()],
    },
  ],
  markets: [{ ...new SaveMarkets(), id: rowOf(MarketConfigData) }],
  restockFoodList: [new RestockFoodInfo()],
  chefs: [{ ...new SaveChef(), curSkin: rowOf(ChefConfigData), skins: [new SaveChefSkin()] }],
  guests: [{ ...new SaveGuest(), id: rowOf(GuestConfigData), level: guestLevel }],
  guestEvent: [{ ...new SaveGuestEvent(), id: rowOf(EventConfigData), finishList: numbers }],
  saveStory: [{ ...new SaveGuestStoryData(), rewardGetId: numbers }],
  evaluateInfo: [new SaveEvaluateInfo()],
  saveKeeper: {
    ...new SaveShopKeeper(),
    level: levelIn(ShopKeeperLevelConfigData),
    workingKeeper: [{ ...new KeeperData(), kepperId: rowOf(ShopKeeperConfigData) }],
    unlockKeeper: numbers,
    collectItem: pairs,
  },
  saveTreasure: [new SaveTreasure()],
  saveLanke: { ...new SaveLanke(), level: levelIn(AttractLevelConfigData) },
  saveDecorate: { ...new SaveDecorate(), unlockList: numbers },
  adventureInfo: adventure,
  saveTask: [{ ...new SaveTask(), taskData: [new TaskData()] }],
  saveAchievementTask: { ...new SaveAchievementTask(), finishTask: numbers, taskSaveData: numbers },
  sevenDayTask: { ...new SevenDaySave(), rewardGetList: numbers, targetRewardGetList: numbers },
  saveSign: { ...new SaveSign(), adGetDayList: numbers },
  saveAd: ads,
  cumulativeRechargeSave: { ...new CumulativeRechargeSave(), hasGetIds: numbers },
  payRecord: { ...new PayRecord(), firstChargeRewardGetList: numbers },
  freeGift: { ...new FreeGift(), adSave: ads, giftBuyRecored: ads },
  saveSuperGift: [new SaveSuperGift()],
  saveHeishiDay: black,
  saveHeishiWeek: black,
  untakenRewards: [reward],
  openOrders: [{ ...new SaveOrder(), rewards: [reward] }],
  deliveredOrders: [''],
};
