import { keyValue } from '../../tables/lists';
import { SaveGamePass } from './tasks';

/** A new shop level brings several things one after the other, and the game may be closed at each. */
export enum LevelUp {
  Over = 0,
  Announced = 1,
  Rewarded = 2,
}

/** The player's own record. */
export class SaveUser {
  name = '';
  hasChangeName = false;
  /** Owned heads and frames by id; the value is 1 until the player has seen them. */
  userHeadData = [new keyValue(1, 0)];
  userHeadFrame = [new keyValue(1, 0)];
  curHead = 1;
  curFrame = 1;

  copper = 0;
  gold = 0;
  silver = 0;
  power = 5;
  inspiration = 0;
  bag = 0;
  refreshCardNumn = 0;
  refreshToolsNum = 0;
  autoMergeToolNum = 0;
  timePauseToolNum = 0;
  hammerNum = 0;
  treasureGold = 0;
  treasureTool = 0;

  shopLevel = 1;
  levelUp = LevelUp.Over;
  mainTaskId = 1;
  levelStartTaskId = 1;
  shoplevelTaskList: number[] = [];
  isManageRewardGet = false;
  dailyTaskRewardId: number[] = [];
  isDailyRewardGet = false;
  gamePassSave = new SaveGamePass();

  /** Levels of the recipe and the chef collection. */
  menuStarLevel = 1;
  chefStarLevel = 1;
  isFirstDrawChef = true;

  heartNum = 0;
  totalHeartNum = 0;
  energyLevel = 1;
  nowEnergyExp = 0;
  fastBenefitGotNum = 0;

  /** The ice box's room, what extensions added, and the next extension. */
  iceboxContentNum = 0;
  iceboxUpNum = 0;
  bagUpgradeNum = 1;
  /** When the restock offers were rolled last. */
  marketColdTime = 0;
  /** Seconds left without need of materials, and today's adverts for them. */
  unlimitFoodTime = 0;
  unlimitUseNum = 0;

  /** The double income: a free start, when it began, today's adverts, what it brought. */
  isDoubleFree = true;
  doubleFreeTime = 0;
  catUseNum = 0;
  catGetGoldNum = 0;

  specialGuestBuffNum = 0;
  beggarFinishNum = 0;
  goldBoyFinishNum = 0;
  /** Gold that a shopkeeper's skill found today. */
  goldLimitNum = 0;

  todayCopperAdNum = 0;
  todayGoldAdNum = 0;
  totalCopperAdNum = 0;
  totalGoldAdNum = 0;

  guideStep = 0;
  isMenuGuideFinish = false;
  isHeartGuideFinish = false;
  isCutGuideFinish = false;
  isAdventGuideFinish = false;
  isEventGuideFinish = false;
  isWashGuideFinish = false;
  isChefGuideFinish = false;
  isCEOGuideFinish = false;
  isMergeGuideFinish = false;
}
