/** How many adverts were watched for something. */
export class SaveAd {
  constructor(
    public adType = 0,
    public adNumn = 0,
  ) {}
}

export class FreeGift {
  freeGift1 = false;
  freeGift2 = false;
  freeGift3 = false;
  freeGift4 = false;
  /** Today's adverts by gift. */
  adSave: SaveAd[] = [];
  /** The gifts that were bought at least once. */
  giftBuyRecored: SaveAd[] = [];
  monthCardDayReward = false;
  monthCardTime = 0;
}

/** What was bought for good. */
export class PayRecord {
  adFree = false;
  adTempUse = false;
  adTempTimes = 0;
  monthCard = false;
  gamePass = false;
  firstCharge = false;
  firstChargeRewardNum = 1;
  firstChargeRewardGetList: number[] = [];
  isDenglongGet = false;
}

/** A pack on offer for a limited time. */
export class SaveSuperGift {
  constructor(
    public id = 0,
    public type = 0,
    /** Seconds left. */
    public nowTime = 0,
    /** Bought or run out. */
    public isBuy = false,
  ) {}
}

/** An offer of the black market. */
export class SaveHeishiData {
  constructor(
    public id = 0,
    public num = 0,
    /** A price factor. */
    public discount = 1,
    public isBuy = false,
  ) {}
}

/** A purchase in the store. */
export class SaveOrder {
  constructor(
    public receipt = '',
    public productId = '',
    public multiplier = 1,
  ) {}
}
