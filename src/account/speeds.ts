/*
 * Turns table values and the account's bonuses into the seconds that a dish, a guest, a plate or a
 * bowl takes, and into the belt's points per second. Nothing is stored: each call reads the
 * current levels, stars and bonuses again. Durations are divided by the game speed, while the
 * belt's rate is multiplied by it, so that everything quickens together.
 */
import { AttType } from '../core/enums/CommonEnum';
import { ShopkeeperSkill } from '../core/enums/ShopkeeperSkill';
import { ChefSummaryConfigData } from '../tables/ChefSummaryConfigData';
import { GlobalConfigData } from '../tables/GlobalConfigData';
import { MenuConfigData } from '../tables/MenuConfigData';
import type { AccountModelComp } from './AccountModelComp';
import {
  Facility,
  lanternValue,
  levelValue,
  RestaurantAtt,
  shopLevelValue,
  starSum,
  starValue,
} from './attributes';
import { keeperSkill } from './keeperSkills';
import { neighbours } from './neighbours';

/** The belt's speed without any bonus, in points per second. */
const beltSpeed = 90;

/** Seconds that a stall takes for a dish. */
export function cookingTime(account: AccountModelComp, recipeId: number, stallId: number): number {
  const { map, cookingTimeReduce } = account;
  const collection = ChefSummaryConfigData.getDataById(map.user.chefStarLevel)?.openOrder ?? 0;
  const bonus = starSum(map, stallId, AttType.FoodMakingTimeReduce) + collection + cookingTimeReduce;
  // The bonus counts in ten-thousandths, the shopkeeper's skill in hundredths. With a bonus of
  // 2500 and a skill of 25 the speed is 1.5, so a dish of 30 seconds takes 20 at game speed 1.
  const speed = 1 + bonus / 10000 + keeperSkill(ShopkeeperSkill.FasterCooking) / 100;
  return (MenuConfigData.getDataById(recipeId)?.madeTimes ?? 0) / speed / neighbours.game.gameSpeed;
}

/** Seconds from one guest to the next. */
export function guestInterval({ map }: AccountModelComp): number {
  const perMinute =
    Number(GlobalConfigData.getCreatGuseSpeed().value) +
    starValue(map, Facility.Decoration, RestaurantAtt.Guests) +
    starValue(map, Facility.Carpet, RestaurantAtt.Guests) +
    shopLevelValue(map, RestaurantAtt.Guests) +
    lanternValue(map, RestaurantAtt.Guests);
  // The sum is guests per minute: 12 of them give one every 5 seconds.
  return 60 / perMinute / neighbours.game.gameSpeed;
}

/** Seconds that the cutting station takes for a plate. */
export function cuttingTime({ map, cutfoodTimeReduce }: AccountModelComp): number {
  // Here the bonus shortens the time itself instead of raising a speed: 2000 saves a fifth, so 10
  // seconds become 8.
  const saved = (lanternValue(map, RestaurantAtt.CuttingTime) + cutfoodTimeReduce) / 10000;
  return (
    (levelValue(map, Facility.Cutting, AttType.PrepareFoodSpeed) * (1 - saved)) / neighbours.game.gameSpeed
  );
}

/** Seconds that the washing place takes for a bowl. */
export function washingTime({ map, washTimeReduce }: AccountModelComp): number {
  const saved = (lanternValue(map, RestaurantAtt.WashingTime) + washTimeReduce) / 10000;
  return (levelValue(map, Facility.Wash, AttType.WashDishSpeed) * (1 - saved)) / neighbours.game.gameSpeed;
}

export function beltPointsPerSecond({ map, treasureTfSpeedAdd }: AccountModelComp): number {
  const bonus =
    levelValue(map, Facility.Belt, AttType.TransportSpeed) +
    starSum(map, Facility.Belt, AttType.TransportSpeed) +
    treasureTfSpeedAdd;
  // A bonus of 5000 gives 90 * 1.5 = 135 points per second.
  return beltSpeed * (1 + bonus / 10000) * neighbours.game.gameSpeed;
}
