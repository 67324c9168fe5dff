import { CommonRewardData } from '../../core/CommonRewardData';
import { DropType } from '../../core/enums/DropType';
import { keyValue } from '../../tables/lists';
import { AdventureInfo, AutoOpenBoxSetting, EquipInfo } from './AdventureInfo';
import { FreeGift, PayRecord, SaveAd, SaveHeishiData, SaveOrder, SaveSuperGift } from './offers';
import { Maybe, type ShapeOf } from './Repair';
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
  SaveMarkets,
  SaveMenu,
  SaveShopKeeper,
  SaveTreasure,
} from './restaurant';
import { SaveUser } from './SaveUser';
import { SaveUserData } from './SaveUserData';
import {
  CumulativeRechargeSave,
  SaveAchievementTask,
  SaveSign,
  SaveTask,
  SevenDaySave,
  TaskData,
} from './tasks';
import { RobotBaseInfo, ServantInfo, TerritoryInfo, TerritoryRecordInfo, TerritoryRobot } from './territory';

const numbers: [number] = [0];
const pairs: [keyValue] = [new keyValue()];
const ads: [SaveAd] = [new SaveAd()];
const black: [SaveHeishiData] = [new SaveHeishiData()];
const reward = new CommonRewardData(DropType.copper, 0, 0);

const equip: ShapeOf<EquipInfo> = { ...new EquipInfo(), secondAttList: pairs };
const slot: ShapeOf<TerritoryInfo> = {
  ...new TerritoryInfo(),
  looter: numbers,
  owner: numbers,
  robotInfo: new Maybe(new RobotBaseInfo()),
};
const robot: ShapeOf<TerritoryRobot> = { ...new TerritoryRobot(), territoryInfos: [slot] };

const user: ShapeOf<SaveUser> = {
  ...new SaveUser(),
  userHeadData: pairs,
  userHeadFrame: pairs,
  shoplevelTaskList: numbers,
  dailyTaskRewardId: numbers,
};

const adventure: ShapeOf<AdventureInfo> = {
  ...new AdventureInfo(),
  autoOpenBoxSetting: { ...new AutoOpenBoxSetting(), attTypeArray: numbers },
  hasUnlockPartId: numbers,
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
  menus: [new SaveMenu()],
  foods: [new SaveFood()],
  facilites: [{ ...new SaveFacilites(), menuList: numbers, coinSaveList: [new CoinInfo()] }],
  markets: [new SaveMarkets()],
  restockFoodList: [new RestockFoodInfo()],
  chefs: [{ ...new SaveChef(), skins: [new SaveChefSkin()] }],
  guests: [new SaveGuest()],
  guestEvent: [{ ...new SaveGuestEvent(), finishList: numbers }],
  saveStory: [{ ...new SaveGuestStoryData(), rewardGetId: numbers }],
  evaluateInfo: [new SaveEvaluateInfo()],
  saveKeeper: {
    ...new SaveShopKeeper(),
    workingKeeper: [new KeeperData()],
    unlockKeeper: numbers,
    collectItem: pairs,
  },
  saveTreasure: [new SaveTreasure()],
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
