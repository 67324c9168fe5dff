import type { RewardItem } from '../../core/RewardItem';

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

/** A purchase in the store, until the player has everything and the shop knows it. */
export class SaveOrder {
  /** The shop's proof of the payment; empty while the player is still asked to pay. */
  receipt = '';
  /** What the server calls the purchase; from then on its rights are in force. */
  orderId = '';
  /** Bought, but not taken yet. */
  rewards: RewardItem[] = [];
  /** The server knows that the purchase was delivered, or has nothing to do with it. */
  isMarked = false;

  constructor(
    public productId = '',
    public multiplier = 1,
  ) {}
}
