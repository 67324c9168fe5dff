/*
 * Builds a saved game with long, filled lists by starting from a new game and overwriting it part
 * by part: the player's values, the restaurant, the adventure with its territories, then tasks,
 * gifts and orders. Ids are mostly taken from the design tables, so these must be loaded first.
 * Amounts are rolled, so two calls give saves of the same shape with different numbers.
 */
import { CommonRewardData } from '../../core/CommonRewardData';
import { DropType } from '../../core/enums/DropType';
import { random } from '../../engine/services/random';
import { now } from '../../engine/services/wallClock';
import { AdventureEquipConfigData } from '../../tables/AdventureEquipConfigData';
import { AdventureEquipRankConfigData } from '../../tables/AdventureEquipRankConfigData';
import { AdventureLevelConfigData } from '../../tables/AdventureLevelConfigData';
import { AdventureMasterConfigData } from '../../tables/AdventureMasterConfigData';
import { ChefConfigData } from '../../tables/ChefConfigData';
import { GiftConfigData } from '../../tables/GiftConfigData';
import { GlobalConfigData } from '../../tables/GlobalConfigData';
import { keyValue } from '../../tables/lists';
import { ShopKeeperConfigData } from '../../tables/ShopKeeperConfigData';
import { TaskConfigData } from '../../tables/TaskConfigData';
import { TerritoryRewardConfigData } from '../../tables/TerritoryRewardConfigData';
import { TerritoryRoleConfigData } from '../../tables/TerritoryRoleConfigData';
import { type AdventureInfo, EquipInfo } from '../save/AdventureInfo';
import { newGame } from '../save/newGame';
import { SaveAd, SaveSuperGift } from '../save/offers';
import {
  CoinInfo,
  KeeperData,
  RestockFoodInfo,
  SaveChefSkin,
  SaveEvaluateInfo,
  SaveGuestStoryData,
  StateEnum,
} from '../save/restaurant';
import type { SaveUserData } from '../save/SaveUserData';
import { TaskData } from '../save/tasks';
import {
  RobotBaseInfo,
  ServantInfo,
  TerritoryInfo,
  TerritoryRecordInfo,
  TerritoryRobot,
} from '../save/territory';
import { taught } from './midGame';

/**
 * Whole numbers from 1 to the given most, both included: a roll of 0.5 with a most of 6 gives 1 +
 * 3 = 4.
 */
const upTo = (most: number): number => 1 + Math.floor(random() * most);
/**
 * Calls the maker once per element, so each entry is an object of its own with its own rolls.
 */
const many = <T>(count: number, make: (i: number) => T): T[] =>
  Array.from({ length: count }, (_, i) => make(i));
const ids = (rows: readonly { id: number }[]): number[] => rows.map(({ id }) => id);

const adventureLevel = 380;
const bestRank = 10;

/** The best that a pot of this level holds for a slot. */
const equipment = (slot: number): EquipInfo => {
  const rows = AdventureEquipConfigData.getAllData().filter(({ equipType }) => equipType === slot);
  // Some row of the slot is picked at random; the slot must have at least one, and its list of
  // kinds must reach index 6.
  const { id, madeSpeed, speedValue, superAttTypeArray } = rows[upTo(rows.length) - 1];
  const level = AdventureLevelConfigData.getDataById(adventureLevel)!;
  const rank = AdventureEquipRankConfigData.getDataById(bestRank)!;
  const strength = level.att1Value + rank.att1RankValue;
  // Two neighbouring kinds, wrapping after the seventh: slot 1 takes indexes 1 and 2, slot 6 takes
  // 6 and 0.
  const extras = [superAttTypeArray[slot % 7], superAttTypeArray[(slot + 1) % 7]].map((kind) => {
    // The share of the kind must exist in the global table; it scales the level's value together
    // with the rank's.
    const share = GlobalConfigData.getG_SuperAtt().get(kind)!;
    return new keyValue(kind, Math.floor(level.att2Value * share * rank.att2RankValue));
  });
  // Attack is rounded down before the global factor multiplies it, so it is a whole multiple of
  // that factor. Health is not rounded.
  return new EquipInfo(
    id,
    adventureLevel,
    bestRank,
    Math.floor(strength * madeSpeed * speedValue) * GlobalConfigData.getG_attack(),
    strength * GlobalConfigData.getG_hp(),
    extras,
    madeSpeed,
  );
};

const opponent = (): TerritoryRobot =>
  new TerritoryRobot(
    new RobotBaseInfo(upTo(90), upTo(6)),
    many(6, () => new TerritoryInfo(upTo(20))),
  );

/** The saved game of someone who has played for months and left no list short. Needs the design tables. */
export function lateGame(): SaveUserData {
  const map = newGame();
  // The finished lessons come first, so the values listed here win wherever both name the same
  // field.
  Object.assign(map.user, taught, {
    copper: 9.87e11,
    gold: 48_210,
    silver: 7.1e9,
    shopLevel: 7,
    mainTaskId: 162,
  });
  runRestaurant(map);
  fightAdventure(map);
  const tasks = TaskConfigData.getAllData();
  // Achievements and the seven-day tasks share one table and are told apart by their type, 4 and
  // 5.
  map.saveAchievementTask.finishTask = ids(tasks.filter(({ taskType }) => taskType === 4));
  map.sevenDayTask.rewardGetList = ids(tasks.filter(({ taskType }) => taskType === 5));
  // Every family gets task ids 1 to 38, each with its own progress.
  for (const family of map.saveTask) family.taskData = many(38, (i) => new TaskData(i + 1, upTo(90_000)));
  map.saveSuperGift = GiftConfigData.getAllData().map(({ id }) => new SaveSuperGift(id, 10, 0, true));
  map.freeGift.giftBuyRecored = GiftConfigData.getAllData().map(({ id }) => new SaveAd(id, 1));
  // The running number at the end keeps the twenty orders distinct, even when the rolled parts
  // coincide.
  map.deliveredOrders = many(20, (i) => `GPA.3344-${upTo(9999)}-${upTo(9999)}-${10_000 + i}`);
  return map;
}

function runRestaurant(map: SaveUserData): void {
  // The object is built inside the loop, so each recipe rolls its own number of sales.
  for (const menu of map.menus) Object.assign(menu, { isUnlock: true, level: 15, sellNum: upTo(90_000) });
  for (const food of map.foods) food.num = upTo(900);
  for (const facility of map.facilites) {
    Object.assign(facility, { state: StateEnum.MaxLevel, level: 200, starLv: 3, nowShowStar: 3 });
    // Facilities with an id above 6 get their levels and stars, but neither recipes nor coins.
    if (facility.id > 6) continue;
    // The thousands of a recipe's id name its facility: 3004 belongs to facility 3.
    facility.menuList = ids(map.menus.filter(({ id }) => Math.floor(id / 1000) === facility.id));
    facility.coinSaveList = many(30, () => new CoinInfo(2, upTo(90_000)));
  }
  for (const chef of map.chefs) {
    // Runs after the recipes' loop but does not depend on it: a chef's skins are the table rows
    // whose facility has the chef's id.
    const skins = ids(ChefConfigData.getAllData().filter(({ facilitieId }) => facilitieId === chef.id));
    Object.assign(chef, { isUnlock: true, skins: skins.map((id) => new SaveChefSkin(id)) });
  }
  for (const guest of map.guests) Object.assign(guest, { isUnlock: true, level: 10, exp: upTo(9000) });
  for (const treasure of map.saveTreasure) Object.assign(treasure, { isUnlock: true, level: 5 });
  map.restockFoodList = many(6, (i) => new RestockFoodInfo(i + 1, 50));
  map.saveStory = many(36, (i) => new SaveGuestStoryData(i + 1, [1, 2, 3]));
  map.evaluateInfo = many(
    30,
    () => new SaveEvaluateInfo(upTo(12), 210_000 + upTo(12), true, 1000 + upTo(18)),
  );
  map.saveKeeper.unlockKeeper = ids(ShopKeeperConfigData.getAllData());
  // Keepers 1 to 3 sit at positions 1 to 3.
  map.saveKeeper.workingKeeper = many(3, (i) => new KeeperData(i + 1, i + 1));
  map.saveKeeper.collectItem = many(8, (i) => new keyValue(i + 1, upTo(9e6)));
}

function fightAdventure({ adventureInfo }: SaveUserData): void {
  Object.assign(adventureInfo, {
    level: adventureLevel,
    boxLevel: 21,
    pointId: 180,
    hasUnlockPartId: [1, 2, 3, 4, 5, 6],
  });
  // One piece per slot, in order, since slots count from 1 and the index from 0.
  const [one, two, three, four, five, six] = many(6, (i) => equipment(i + 1));
  Object.assign(adventureInfo, { part1_equip: one, part2_equip: two, part3_equip: three });
  Object.assign(adventureInfo, { part4_equip: four, part5_equip: five, part6_equip: six });
  // Ten pieces go round the six slots: 1 to 6, then 1 to 4 again.
  adventureInfo.tempEquips = many(10, (i) => equipment(1 + (i % 6)));
  adventureInfo.skins = ids(AdventureMasterConfigData.getAllData());
  adventureInfo.idleReward = many(10, () => new CommonRewardData(DropType.silver, 0, upTo(9000)));
  holdTerritory(adventureInfo);
}

/** Servants, rewards of the player's own and of opponents, and a full record. */
export function holdTerritory(adventureInfo: AdventureInfo): void {
  // Replaces the servants with a complete and idle set before any of them is put to work below.
  adventureInfo.servants = TerritoryRoleConfigData.getAllData().map(({ id }) => new ServantInfo(id));
  adventureInfo.selfTerritory = many(6, () => new TerritoryInfo(upTo(20), true));
  // The first three servants each take the reward at their own index; the other three rewards stay
  // without an owner.
  for (const [i, servant] of adventureInfo.servants.slice(0, 3).entries()) {
    const slot = adventureInfo.selfTerritory[i];
    // Rewards are rolled with ids 1 to 20, and each of these needs a row in the reward table.
    const { distanceValue } = TerritoryRewardConfigData.getDataById(slot.id)!;
    const realEffect = 5;
    // Distance over speed, in whole units: a product of 103 at an effect of 5 gives 20.
    const needTime = Math.floor((slot.dis * distanceValue) / realEffect);
    // Owner and servant must agree: the reward names the servant's id, and the servant is marked
    // as working.
    Object.assign(slot, { owner: [servant.id], realEffect, needTime });
    servant.isWork = true;
  }
  adventureInfo.robots = many(5, opponent);
  // These are the same objects as the first three robots, not copies, so a change to one shows in
  // both lists until the game is saved and read again.
  adventureInfo.beLootRobots = adventureInfo.robots.slice(0, 3);
  // Each record gets a newly rolled opponent, who is not among the robots above.
  adventureInfo.recordInfos = many(10, () => {
    const reward = new CommonRewardData(DropType.pan, 0, 6);
    return new TerritoryRecordInfo(false, opponent(), now(), reward);
  });
}
