/*
 * Works out a dish's price from the recipe's row, its saved level, the stall and the bonuses of
 * the whole shop. The income bonuses are summed before they multiply, whereas the collection bonus
 * multiplies a price that is already rounded.
 */
import { AttType, type FoodLevel } from '../core/enums/CommonEnum';
import { GlobalConfigData } from '../tables/GlobalConfigData';
import { MenuConfigData } from '../tables/MenuConfigData';
import { WareSummaryConfigData } from '../tables/WareSummaryConfigData';
import type { AccountModelComp } from './AccountModelComp';
import { chefSkinValue, Facility, levelValue, RestaurantAtt, shopLevelValue, starSum } from './attributes';

/** Rounds down, but not for what decimal factors such as 1.15 lack in the last binary digit. */
const roundDown = (value: number): number => Math.floor(value + 1e-6);

/** What all stalls earn more, in hundredths of a percent. */
function incomeBonus({ map, treasureShopAdd }: AccountModelComp): number {
  return (
    shopLevelValue(map, RestaurantAtt.Income) +
    levelValue(map, Facility.Decoration, RestaurantAtt.Income) +
    levelValue(map, Facility.Carpet, RestaurantAtt.Income) +
    treasureShopAdd
  );
}

/** What a guest pays for a dish. */
export function menuPrice(
  account: AccountModelComp,
  recipeId: number,
  stallId: number,
  foodLevel: FoodLevel,
): number {
  const { map } = account;
  const recipe = MenuConfigData.getDataById(recipeId);
  if (!recipe) return 0;
  const level = account.getSaveMenuInfoById(recipeId)?.level ?? 1;
  const bonus =
    levelValue(map, stallId, AttType.StallFoodBenefit) +
    starSum(map, stallId, AttType.StallFoodBenefit) +
    incomeBonus(account) +
    chefSkinValue(map, stallId);
  const reviews = GlobalConfigData.getEvaBuff(account.getEvaGoodPer());
  // The bonus counts in hundredths of a percent and the reviews in percent, hence the two
  // divisors: 1500 and 10 make 1 + 0.15 + 0.1, so 100 becomes 125. foodLevel starts at 1, the list
  // at 0.
  const price = roundDown(
    (recipe.basePrice + recipe.levelPrice * level) *
      recipe._rankValue[foodLevel - 1] *
      (1 + bonus / 10000 + reviews / 100),
  );
  const collection = WareSummaryConfigData.getDataById(map.user.menuStarLevel)?.openOrder ?? 0;
  // With a collection value of 10, 125 becomes 137.5 and the guest pays 137.
  return roundDown(price * (1 + collection / 100));
}
