/*
 * Reads the food material rows; names are looked up in the text table on each call, and the list
 * for shop 1 is filtered anew each time.
 */
import { LangData } from './LangData';
import { number, tableRow, text } from './TableRow';

export class TableFood extends tableRow('Food', {
  name: number,
  shopId: number,
  limit: text,
  price: number,
  weight: number,
  value: text,
}) {}

/** The food materials. */
export class FoodConfigData extends TableFood {
  static getShop1FoodData(): FoodConfigData[] {
    return FoodConfigData.getAllData().filter(({ shopId }) => shopId === 1);
  }

  getName(): string {
    return new LangData(this.name).getDesc();
  }
}
