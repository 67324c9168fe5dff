import type { RewardItem } from '../../core/RewardItem';
import { AdventureInfo } from './AdventureInfo';
import {
  FreeGift,
  PayRecord,
  type SaveAd,
  type SaveHeishiData,
  type SaveOrder,
  type SaveSuperGift,
} from './offers';
import {
  type RestockFoodInfo,
  type SaveChef,
  SaveDecorate,
  type SaveEvaluateInfo,
  type SaveFacilites,
  type SaveFood,
  type SaveGuest,
  type SaveGuestEvent,
  type SaveGuestStoryData,
  SaveLanke,
  type SaveMarkets,
  type SaveMenu,
  SaveShopKeeper,
  type SaveTreasure,
} from './restaurant';
import { SaveUser } from './SaveUser';
import { CumulativeRechargeSave, SaveAchievementTask, SaveSign, type SaveTask, SevenDaySave } from './tasks';

/** From when to when the device's clock was set back. */
export class SetBack {
  from = 0;
  to = 0;
}

/** The whole saved game, written as one JSON document. */
export class SaveUserData {
  /** Of the document's form. */
  version = 1;
  user = new SaveUser();
  /** When the game was begun, and when it ran last. */
  registTime = 0;
  offlineTime = 0;
  /** Those that the clock has not caught up with. */
  setBacks: SetBack[] = [];

  menus: SaveMenu[] = [];
  foods: SaveFood[] = [];
  facilites: SaveFacilites[] = [];
  markets: SaveMarkets[] = [];
  restockFoodList: RestockFoodInfo[] = [];
  chefs: SaveChef[] = [];
  guests: SaveGuest[] = [];
  guestEvent: SaveGuestEvent[] = [];
  saveStory: SaveGuestStoryData[] = [];
  /** The last reviews, oldest first. */
  evaluateInfo: SaveEvaluateInfo[] = [];
  saveKeeper = new SaveShopKeeper();
  saveTreasure: SaveTreasure[] = [];
  saveLanke = new SaveLanke();
  saveDecorate = new SaveDecorate();

  adventureInfo = new AdventureInfo();

  saveTask: SaveTask[] = [];
  saveAchievementTask = new SaveAchievementTask();
  sevenDayTask = new SevenDaySave();
  saveSign = new SaveSign();
  /** Today's adverts for more of something, by kind of reward. */
  saveAd: SaveAd[] = [];
  /** Adverts watched so far. */
  adTimes = 0;

  /** The price of everything bought so far. */
  recharge = 0;
  cumulativeRechargeSave = new CumulativeRechargeSave();
  payRecord = new PayRecord();
  freeGift = new FreeGift();
  saveSuperGift: SaveSuperGift[] = [];
  saveHeishiDay: SaveHeishiData[] = [];
  saveHeishiWeek: SaveHeishiData[] = [];
  /** Rewards that are shown and not taken yet: whatever earned them has been claimed already. */
  untakenRewards: RewardItem[] = [];
  /** Purchases that are under way. */
  openOrders: SaveOrder[] = [];
  /** The server's names of the purchases whose content stands in this saved game, so that none comes twice. */
  deliveredOrders: string[] = [];

  /** Whose copy on the server belongs to this game, and when it was uploaded last. */
  cloudId = '';
  uploadTime = 0;
}
