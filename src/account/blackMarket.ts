/*
 * Draws the offers of the black market anew from its table, for the day or for the week, and
 * replaces the saved list as a whole.
 */
import { GameTool } from '../core/GameTool';
import { GameShopConfigData } from '../tables/GameShopConfigData';
import { randomWeight } from './randomWeight';
import { SaveHeishiData } from './save/offers';
import type { SaveUserData } from './save/SaveUserData';

const daily = 1;

function roll(rows: readonly GameShopConfigData[]): SaveHeishiData[] {
  return rows.map(({ id, ranknumberList, perList, discountList }) => {
    // The weights yield a position, so discountList and perList must keep the same order.
    const discount = perList[randomWeight(discountList)];
    return new SaveHeishiData(id, GameTool.randArray(ranknumberList) ?? 0, discount);
  });
}

export function rollDayOffers(map: SaveUserData): void {
  map.saveHeishiDay = roll(GameShopConfigData.getAllData().filter(({ type }) => type === daily));
}

export function rollWeekOffers(map: SaveUserData): void {
  // Every type other than the daily one counts as weekly.
  map.saveHeishiWeek = roll(GameShopConfigData.getAllData().filter(({ type }) => type !== daily));
}
