/*
 * Declares the columns of the ShopkeeperLevel table and an accessor class that adds no derived
 * values to them.
 */
import { number, tableRow } from './TableRow';

export class TableShopkeeperLevel extends tableRow('ShopkeeperLevel', {
  starRank: number,
  starLevel: number,
  workTimes: number,
  restTimes: number,
  payDiscount: number,
  exp: number,
  number: number,
}) {}

/** The level that all shopkeepers share. */
export class ShopKeeperLevelConfigData extends TableShopkeeperLevel {}
