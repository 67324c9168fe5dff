/** What a shopkeeper does for the restaurant while at work. */
export enum ShopkeeperSkill {
  CopperForFood = 1,
  LongerWait = 2,
  HeartBonus = 3,
  FasterCooking = 4,
  GoldDrop = 5,
  ReviewFloor = 6,
  NoBadReview = 7,
  FreeIngredients = 8,
}
