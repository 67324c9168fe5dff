import type { keyValue } from '../../tables/lists';

/** Of a stall or another facility. */
export enum StateEnum {
  Lock = 0,
  Unlock = 1,
  MaxLevel = 2,
}

export class SaveMenu {
  /** Dishes of this recipe that were sold. */
  sellNum = 0;
  /** Research attempts that failed. */
  failNum = 0;

  constructor(
    public id = 0,
    public isUnlock = false,
    public level = 1,
  ) {}
}

/** The stock of one food material. */
export class SaveFood {
  constructor(
    public id = 0,
    public num = 0,
  ) {}
}

/** What one guest left on a stall's table. */
export class CoinInfo {
  constructor(
    /** The income multiplier when the guest paid. */
    public mult = 1,
    public num = 0,
  ) {}
}

export class SaveFacilites {
  level = 1;
  starLv = 0;
  /** The star level whose look the street draws. */
  nowShowStar = 0;
  coinSaveList: CoinInfo[] = [];

  constructor(
    public id = 0,
    public type = 0,
    public state = StateEnum.Lock,
    /** Ids of the recipes that the stall cooks. */
    public menuList: number[] = [],
  ) {}
}

export class SaveMarkets {
  /** The best combo of the procurement challenge. */
  maxScore = 0;
  marketLevel = 0;

  constructor(
    public id = 0,
    public isUnlock = false,
    /** Restock price in percent; it only ever falls. */
    public discount = 100,
  ) {}
}

/** An offer of food materials. */
export class RestockFoodInfo {
  /** Bought already. */
  isConsume = false;

  constructor(
    public id = 0,
    public num = 0,
  ) {}
}

export class SaveChefSkin {
  /** The star level. */
  startLevel = 1;
  chips = 0;

  constructor(public id = 0) {}
}

/** The chef of the stall with the same id. */
export class SaveChef {
  isUnlock = false;

  constructor(
    public id = 0,
    public curSkin = id,
    /** The skins that the player owns. */
    public skins: SaveChefSkin[] = [],
  ) {}
}

export class SaveGuest {
  level = 1;
  exp = 0;
  talk = 0;

  constructor(
    public id = 0,
    public isUnlock = false,
  ) {}
}

export class SaveGuestEvent {
  isUnlock = false;
  openTime = 0;
  /** Ids of the tasks whose reward was taken. */
  finishList: number[] = [];
  isTimeOver = false;
  isRewardGet = false;

  constructor(public id = 0) {}
}

export class SaveGuestStoryData {
  constructor(
    public storyId = 0,
    public rewardGetId: number[] = [],
  ) {}
}

export class SaveEvaluateInfo {
  constructor(
    public guestId = 0,
    /** Id of the review's text. */
    public evaluateId = 0,
    public isGood = false,
    public menuId = 0,
  ) {}
}

export class KeeperData {
  constructor(
    public posIndex = 0,
    public kepperId = 0,
  ) {}
}

export class SaveShopKeeper {
  level = 1;
  exp = 0;
  gold = 0;
  /** When the current work window began; 0 before the first. */
  time = 0;
  workingKeeper: KeeperData[] = [];
  unlockKeeper: number[] = [];
  /** What the skills brought in so far, by kind. */
  collectItem: keyValue[] = [];
}

export class SaveTreasure {
  isUnlock = false;
  /** The star level. */
  level = 1;

  constructor(public id = 0) {}
}

/** Touting for guests. */
export class SaveLanke {
  level = 1;
  exp = 0;
  /** Seconds until a use comes back; 0 while none is missing. */
  resumeTime = 0;
  /** Seconds left of the running burst. */
  lankeColdTime = 0;
  canUseNum = 1;
  /** Bursts started so far. */
  totalWorkNum = 0;
}

export class SaveDecorate {
  unlockList = [1];
  nowId = 1;
}
