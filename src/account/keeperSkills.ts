import { ShopKeeperConfigData } from '../tables/ShopKeeperConfigData';
import { neighbours } from './neighbours';

export enum KeeperSkill {
  CheaperIngredients = 1,
  LongerWait = 2,
  FasterCooking = 4,
  GoodReviews = 6,
  NoBadReview = 7,
  FreeIngredients = 8,
}

/** The value of a shopkeeper's skill while that skill is in force, else 0. */
export function keeperSkill(kind: KeeperSkill): number {
  if (!neighbours.game.skillList.includes(kind)) return 0;
  return Number(
    ShopKeeperConfigData.getAllData().find(({ skillType }) => skillType === kind)?.skillTypeValue ?? 0,
  );
}
