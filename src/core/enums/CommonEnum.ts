/** The currency of a price or a top-up; the numbers are those of DropType. */
export enum RewardType {
  Copper = 1,
  Gold = 2,
  Power = 3,
  Silver = 4,
  Inspiration = 11,
}

/** How well a dish came out. */
export enum FoodLevel {
  Normal = 1,
  Good = 2,
  Perfect = 3,
  Best = 4,
}

/** How cheap a market has become. */
export enum MarketLevel {
  Normal = 0,
  Middle = 1,
  High = 2,
  Max = 3,
  Full = 4,
}

export enum ItemType {
  Coins = 1,
}

/** The eight regional cuisines. */
export enum FoodStyle {
  Yue = 1,
  Hui = 2,
  Lu = 3,
  Min = 4,
  Xiang = 5,
  Chuan = 6,
  JiangSu = 7,
  Zhejiang = 8,
}

/** Stir-fry, pastry, cold dish, barbecue, deep-fried, soup. */
export enum FoodMakingStyle {
  Null = 0,
  ChaoCai = 1,
  GaoDian = 2,
  LengCai = 3,
  Shaokao = 4,
  ZhaWu = 5,
  TangGeng = 6,
}

export enum ChefLevel {
  White = 1,
  Green = 2,
  Blue = 3,
  Purple = 4,
}

export enum FacType {
  Decorate = 1,
  Stall = 2,
  TransportLine = 3,
  WashDishPool = 4,
  FoodPrepareNode = 5,
  Carpet = 6,
}

export enum AttType {
  StallFoodBenefit = 1,
  FoodMakingStyleLevelUp = 2,
  FoodMakingTimeReduce = 3,
  FoodHappinessAdd = 4,
  TransportSpeed = 5,
  TransportPosNum = 6,
  PrepareFoodSpeed = 7,
  FoodSaveNum = 8,
  WashDishSpeed = 9,
  DishSaveNum = 10,
  HangUpBenefit = 11,
}

export enum GuesterRandomFoodStyle {
  UnlockFoodSys = 1,
  LockedFood = 2,
}
