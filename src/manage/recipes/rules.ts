import type { AccountModelComp } from '../../account/AccountModelComp';
import { MenuConfigData } from '../../tables/MenuConfigData';
import { ShopLevelConfigData } from '../../tables/ShopLevelConfigData';
import { WareSummaryConfigData } from '../../tables/WareSummaryConfigData';

/** The highest recipe level at the shop's level of now. */
export const recipeCap = ({ shopLevel }: AccountModelComp): number =>
  ShopLevelConfigData.getDataById(shopLevel)?.maxMenu ?? 0;

/** The shop's level that lets recipes rise further; none when they can't. */
export const nextCapLevel = (account: AccountModelComp): number | undefined =>
  ShopLevelConfigData.getAllData().find(({ maxMenu }) => maxMenu > recipeCap(account))?.id;

/** Heart energy for the next level. */
export const levelCost = (row: MenuConfigData, level: number): number =>
  row.baseUPConsume + row.levelUpConsume * level;

export const tablePrice = (row: MenuConfigData, level: number): number =>
  row.basePrice + row.levelPrice * level;

export function canRaise(account: AccountModelComp, row: MenuConfigData): boolean {
  const recipe = account.getSaveMenuInfoById(row.id);
  if (!recipe?.isUnlock || recipe.level >= recipeCap(account)) return false;
  return account.totalHeart >= levelCost(row, recipe.level);
}

/** Sells the recipe's next level for energy. */
export function raise(account: AccountModelComp, row: MenuConfigData): boolean {
  if (!canRaise(account, row)) return false;
  const recipe = account.getSaveMenuInfoById(row.id)!;
  account.totalHeart -= levelCost(row, recipe.level);
  recipe.level++;
  return true;
}

/** Recipes without a condition come with their stall instead. */
export function isResearchOpen(account: AccountModelComp, row: MenuConfigData): boolean {
  const isKnown = account.getSaveMenuInfoById(row.id)?.isUnlock;
  return !isKnown && row.openLimit !== '0' && account.checkUnlockByLimit(row.openLimit);
}

export const canPayResearch = ({ copper, inspiration }: AccountModelComp, row: MenuConfigData): boolean =>
  copper >= row.consumeCopper && inspiration >= row.consumeIns;

export function canResearchAny(account: AccountModelComp): boolean {
  return MenuConfigData.getAllData().some(
    (row) => canPayResearch(account, row) && isResearchOpen(account, row),
  );
}

/** The recipe book's page of a stall. */
export function recipesOf(account: AccountModelComp, stall: number): MenuConfigData[] {
  return MenuConfigData.getAllData()
    .filter(({ madeType, openOrder }) => madeType === stall && openOrder > 0)
    .filter(({ id, openLimit }) => openLimit !== '0' || account.getSaveMenuInfoById(id)?.isUnlock)
    .sort((a, b) => a.openOrder - b.openOrder);
}

export const canRaiseAt = (account: AccountModelComp, stall: number): boolean =>
  recipesOf(account, stall).some((row) => canRaise(account, row));

/** The levels of all known recipes together: they fill the collection's box, and are not spent by it. */
export const recipeStars = ({ map }: AccountModelComp): number =>
  map.menus.reduce((sum, { isUnlock, level }) => sum + (isUnlock ? level : 0), 0);

export function isBoxFull(account: AccountModelComp): boolean {
  const row = WareSummaryConfigData.getDataById(account.usr.menuStarLevel);
  return !!row && recipeStars(account) >= row.needStars;
}

/** Opens the collection's box if it is full; the next one follows. */
export function openBox(account: AccountModelComp): boolean {
  const row = WareSummaryConfigData.getDataById(account.usr.menuStarLevel);
  if (!row || !isBoxFull(account)) return false;
  account.usr.menuStarLevel++;
  account.GetCommonReward(row.levelReward);
  return true;
}

/** The chance in percent that these ingredients make the recipe, after the failures so far. */
export function researchChance(
  account: AccountModelComp,
  row: MenuConfigData,
  picked: readonly number[],
): number {
  const failures = account.getSaveMenuInfoById(row.id)?.failNum ?? 0;
  const chance = picked.reduce(
    (sum, food) => sum + (row.makeConsumeIdList.includes(food) ? row.trueFood : row.falseFood),
    failures * row.failAdd,
  );
  return Math.min(100, Math.floor(100 * chance));
}

/** What the player may research now, whether or not it can be paid. */
export const researchable = (account: AccountModelComp): MenuConfigData[] =>
  MenuConfigData.getAllData().filter((row) => isResearchOpen(account, row));
