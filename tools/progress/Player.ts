import { ChefConfigData } from '../../src/tables/ChefConfigData';
import { FacilitiesConfigData } from '../../src/tables/FacilitiesConfigData';
import { FoodConfigData } from '../../src/tables/FoodConfigData';
import { GlobalConfigData } from '../../src/tables/GlobalConfigData';
import { GuestConfigData } from '../../src/tables/GuestConfigData';
import { MarketConfigData } from '../../src/tables/MarketConfigData';
import { MenuConfigData } from '../../src/tables/MenuConfigData';
import { ShopLevelConfigData } from '../../src/tables/ShopLevelConfigData';

export interface Facility {
  row: FacilitiesConfigData;
  open: boolean;
  level: number;
  star: number;
}

export interface Recipe {
  row: MenuConfigData;
  open: boolean;
  level: number;
  failed: number;
}

export interface Guest {
  row: GuestConfigData;
  open: boolean;
  level: number;
  points: number;
}

/** What a player owns: the part of a saved game on which the restaurant's pace depends. */
export class Player {
  shopLevel = 1;
  mainTask = 1;
  copper = 0;
  inspiration = 0;
  bags = 0;
  refreshCards = 0;
  /** Hearts that wait in the heart box, and those that can be spent on recipes. */
  hearts = 0;
  energy = 0;
  boxLevel = 1;
  boxExp = 0;
  recipeBoxLevel = 1;
  warehouseStep = 1;
  warehouseExtra = 0;
  private readonly marketLevels = new Map<number, number>();
  /** The last guests' opinions, true for a good one. */
  readonly reviews: boolean[] = [];
  readonly stock = new Map(FoodConfigData.getShop1FoodData().map(({ id }) => [id, 0]));
  readonly facilities = new Map(
    FacilitiesConfigData.getAllDecorateNeedData().map((row) => [
      row.id,
      { row, open: row.isUnlock === 1 && !row.waitGuest, level: 1, star: 0 } as Facility,
    ]),
  );
  readonly recipes = new Map(
    MenuConfigData.getAllData().map((row) => [row.id, { row, open: false, level: 1, failed: 0 } as Recipe]),
  );
  readonly guests = new Map(
    GuestConfigData.getAllData()
      .filter(({ id }) => id < 900)
      .map((row) => [row.id, { row, open: false, level: 1, points: 0 } as Guest]),
  );

  constructor() {
    for (const [id, count] of GlobalConfigData.getDefaultFoodNum()) this.stock.set(id, count);
    this.openStall(this.facilities.get(1)!);
  }

  get shop(): ShopLevelConfigData {
    return ShopLevelConfigData.getDataById(this.shopLevel)!;
  }

  get market(): MarketConfigData {
    return MarketConfigData.getAllData().findLast(({ limit }) => this.meets(limit))!;
  }

  /** Of the market in use; a new market starts from 0. */
  get marketLevel(): number {
    return this.marketLevels.get(this.market.id) ?? 0;
  }

  set marketLevel(level: number) {
    this.marketLevels.set(this.market.id, level);
  }

  get stalls(): Facility[] {
    return [...this.facilities.values()].filter(({ row, open }) => open && row.waitGuest > 0);
  }

  /** What the stalls can cook. */
  get openRecipes(): Recipe[] {
    return [...this.recipes.values()].filter(
      ({ open, row }) => open && this.facilities.get(row.madeType)!.open,
    );
  }

  get openGuests(): Guest[] {
    return [...this.guests.values()].filter(({ open }) => open);
  }

  get room(): number {
    const stored = [...this.stock.values()].reduce((sum, count) => sum + count, 0);
    return this.market.capacity + this.warehouseExtra - stored;
  }

  openStall(stall: Facility): void {
    stall.open = true;
    this.recipes.get(stall.row.defaultMenu)!.open = true;
  }

  /** The food levels of a stall whose chef still wears the first skin. */
  foodChances(stallId: number): readonly number[] {
    return ChefConfigData.getDataById(stallId)!.rankValue;
  }

  /** Whether an unlock condition holds; those on the adventure and the challenges count as met. */
  meets(condition: string): boolean {
    const [kind, a, b] = condition.split('-').map(Number);
    if (kind === 1) return this.shopLevel >= a;
    if (kind === 2) return this.facilities.get(a)!.open && this.facilities.get(a)!.level >= b;
    if (kind === 6) return this.guests.get(a)!.open && this.guests.get(a)!.level >= b;
    if (kind === 7) return this.mainTask >= a;
    return true;
  }
}
