import { DropType } from '../core/enums/DropType';
import { ShopkeeperSkill } from '../core/enums/ShopkeeperSkill';
import { GameEvent } from '../core/GameEvent';
import { GameTool } from '../core/GameTool';
import { services } from '../core/services';
import { now } from '../engine/services/wallClock';
import { FoodConfigData } from '../tables/FoodConfigData';
import { byId, numberList } from '../tables/lists';
import { MarketConfigData } from '../tables/MarketConfigData';
import { MenuConfigData } from '../tables/MenuConfigData';
import type { AccountModelComp } from './AccountModelComp';
import { keeperSkill } from './keeperSkills';
import { neighbours } from './neighbours';
import { RestockFoodInfo, SaveFood, type SaveMarkets } from './save/restaurant';
import { untakenRewards } from './untakenRewards';

const stockOf = ({ map }: AccountModelComp, foodId: number): SaveFood | undefined => byId(map.foods, foodId);

const priceOf = (foodId: number): number => FoodConfigData.getDataById(foodId)?.price ?? 0;

/** How much more fits into the ice box. */
export const iceBoxRoom = ({ iceBoxNum, map }: AccountModelComp): number =>
  iceBoxNum - map.foods.reduce((sum, { num }) => sum + num, 0);

/** The same for another purchase: what is bought but not unpacked yet needs its place too. */
export const roomToBuy = (account: AccountModelComp): number =>
  untakenRewards().reduce(
    (room, { type, rewardNum }) => (type === DropType.shicai ? room - rewardNum : room),
    iceBoxRoom(account),
  );

/** The newest open market makes the offers and their prices; the first one is open from the start. */
export const newestMarket = ({ map }: AccountModelComp): SaveMarkets =>
  map.markets.findLast(({ isUnlock }) => isUnlock)!;

export function addStock(account: AccountModelComp, foodId: number, count: number): void {
  const stock = stockOf(account, foodId);
  if (stock) stock.num += count;
  else account.map.foods.push(new SaveFood(foodId, count));
}

/** A delivery: stalls that waited for the material go on. */
export function restock(account: AccountModelComp, foodId: number, count: number): void {
  GameTool.arrayDelete(account.shortFoodMetarialList, foodId);
  addStock(account, foodId, count);
  services.message.dispatchEvent(GameEvent.RefreshInventoryFoodNum, foodId);
  services.message.dispatchEvent(GameEvent.RefreshStallPoorFood);
}

const needsOf = (recipeId: number): ReadonlyMap<number, number> =>
  MenuConfigData.getDataById(recipeId)?.materialConsumeMap ?? new Map();

/** The materials that a recipe lacks; each is noted as short. */
function shortOf(account: AccountModelComp, recipeId: number): number[] {
  const short = [...needsOf(recipeId)]
    .filter(([food, need]) => (stockOf(account, food)?.num ?? 0) < need)
    .map(([food]) => food);
  for (const food of short) GameTool.arrayAdd(account.shortFoodMetarialList, food);
  return short;
}

/** 0 when the recipe can be cooked, else a material that it lacks. */
export function lackOf(account: AccountModelComp, recipeId: number): number {
  if (account.isFoodUnlimit) return 0;
  for (const food of needsOf(recipeId).keys()) GameTool.arrayAdd(account.allNeedFoodMetarialList, food);
  return shortOf(account, recipeId).at(-1) ?? 0;
}

/** Buys a recipe's materials at a shopkeeper's discount, straight for the pan. */
function buysCheaply(account: AccountModelComp, recipeId: number): boolean {
  const discount = keeperSkill(ShopkeeperSkill.CopperForFood);
  if (!discount) return false;
  let sum = 0;
  for (const [food, need] of needsOf(recipeId))
    sum += Math.floor(priceOf(food) * need * (1 - discount / 100));
  if (account.copper < sum) return false;
  account.copper -= sum;
  return true;
}

/** Takes what a recipe needs out of the stock; answers a material that is short, and then takes nothing. */
export function takeMaterials(account: AccountModelComp, recipeId: number): number {
  if (account.isFoodUnlimit || recipeId === 0) return 0;
  const luck = keeperSkill(ShopkeeperSkill.FreeIngredients);
  if (luck && GameTool.randInt(0, 100) <= luck) return 0;
  if (buysCheaply(account, recipeId)) return 0;
  const short = shortOf(account, recipeId).at(-1);
  if (short) {
    services.message.dispatchEvent(GameEvent.RefreshFoodPoorTips);
    return short;
  }
  for (const [food, need] of needsOf(recipeId)) {
    addStock(account, food, -need);
    services.message.dispatchEvent(GameEvent.RefreshInventoryFoodNum, food);
  }
  return 0;
}

/** What the unlocked recipes need, and what of it is short. */
export function noteNeeds(account: AccountModelComp): void {
  for (const { id, isUnlock } of account.map.menus) {
    if (!isUnlock) continue;
    for (const food of needsOf(id).keys()) GameTool.arrayAdd(account.allNeedFoodMetarialList, food);
    shortOf(account, id);
  }
}

/** A working shopkeeper buys the offers of materials that have run out. */
export function buyRunOut(account: AccountModelComp): void {
  if (!neighbours.game.isKeeperWorking) return;
  for (const offer of account.map.restockFoodList) {
    const { id, num, isConsume } = offer;
    const cost = num * priceOf(id);
    const runOut = (stockOf(account, id)?.num ?? 0) <= 0;
    if (isConsume || !runOut || roomToBuy(account) < num || account.copper < cost) continue;
    account.copper -= cost;
    offer.isConsume = true;
    restock(account, id, num);
  }
}

/** The kinds of offers; all others are of materials that are short. */
enum Offer {
  Needed = 3,
  New = 4,
}

/** Rolls new restock offers, as the newest open market has them. */
export function rollRestockOffers(account: AccountModelComp): void {
  const { map } = account;
  map.restockFoodList = [];
  const market = MarketConfigData.getDataById(newestMarket(account)?.id ?? 0);
  if (!market) return;
  noteNeeds(account);

  const short = account.shortFoodMetarialList;
  const needed = account.allNeedFoodMetarialList.filter((food) => !short.includes(food));
  const rows = FoodConfigData.getShop1FoodData();
  const usual = rows.filter(({ id }) => stockOf(account, id) && !short.includes(id));
  const unknown = rows.filter(({ id }) => !stockOf(account, id)).map(({ id }) => id);
  const anyUsual = () => usual[GameTool.randomWeigthList(usual.map(({ weight }) => weight))]?.id;
  const anyNeeded = () => GameTool.randArray(needed) ?? anyUsual();

  const pick = (kind: Offer): number | undefined => {
    if (kind === Offer.New) return unknown.shift() ?? anyUsual();
    if (kind === Offer.Needed) return anyNeeded();
    return GameTool.randArray(short) ?? anyNeeded();
  };
  const sizes = numberList(market.foodNumber);
  for (const kind of market._fieldType.slice(0, market.field)) {
    // With all materials short there is no usual one.
    const food = pick(kind) ?? GameTool.randArray(short);
    if (food) map.restockFoodList.push(new RestockFoodInfo(food, GameTool.randArray(sizes)!));
  }
  buyRunOut(account);
  map.user.marketColdTime = now();
  neighbours.game.marketColdTime = market.refresh;
  services.message.dispatchEvent(GameEvent.RefershRestockFoods);
}
