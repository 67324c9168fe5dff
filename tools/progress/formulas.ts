/*
 * Turns the levels and stars a player has reached into the numbers the simulation runs on: guests
 * per minute, dish prices, cooking times and the pace and room of the shared stations. Values are
 * looked up in the config tables on each call, and the player is only read, never changed. Bonuses
 * are added up in ten-thousandths before they become a factor.
 */
import { AttConfigData } from '../../src/tables/AttConfigData';
import { ChefSummaryConfigData } from '../../src/tables/ChefSummaryConfigData';
import { GlobalConfigData } from '../../src/tables/GlobalConfigData';
import { WareSummaryConfigData } from '../../src/tables/WareSummaryConfigData';
import type { Facility, Player, Recipe } from './Player';

const beltPace = 90;

/**
 * A missing table row counts as 0, so it adds no bonus.
 */
const att = (set: number, level: number) => Number(AttConfigData.getAttData(set, level)?.typeValue ?? 0);

/**
 * Adds up the rows from star 0 to the present one, so two stars sum three rows.
 */
function starSum({ row, star }: Facility): number {
  let sum = 0;
  for (let s = 0; s <= star; s++) sum += att(row.rankAttId, s);
  return sum;
}

/**
 * Entries are split at dashes into kind, a middle part and value; the last entry of a kind wins,
 * and none gives 0.
 */
function shopAtt(player: Player, kind: number): number {
  const item = player.shop.attLevel.findLast((attribute) => Number(attribute.split('-')[0]) === kind);
  return Number(item?.split('-')[2] ?? 0);
}

export function guestsPerMinute(player: Player): number {
  const stars = [7, 11].map((id) => player.facilities.get(id)!);
  return shopAtt(player, 4) + stars.reduce((sum, { row, star }) => sum + att(row.rankAttId, star), 0);
}

/** Whole copper for a dish of this food level, 1 to 4. */
export function price(player: Player, stall: Facility, { row, level }: Recipe, foodLevel: number): number {
  // Two good reviews of three give 66; without reviews the share is 100.
  const good = player.reviews.filter(Boolean).length;
  const share = player.reviews.length ? Math.floor((good * 100) / player.reviews.length) : 100;
  const income = [7, 11]
    .map((id) => player.facilities.get(id)!)
    .reduce((sum, f) => sum + att(f.row.attId, f.level), 0);
  const bonus = (att(stall.row.attId, stall.level) + shopAtt(player, 12) + income + att(1001, 1)) / 10000;
  const base = row.basePrice + row.levelPrice * level;
  const factor = (1 + bonus + GlobalConfigData.getEvaBuff(share) / 100) * row._rankValue[foodLevel - 1];
  const collection = WareSummaryConfigData.getDataById(player.recipeBoxLevel)?.openOrder ?? 0;
  // Rounding down twice matters: 19.9 with a collection bonus of 10 becomes 19, then 20, where a
  // single rounding would give 21.
  return Math.floor(Math.floor(base * factor) * (1 + collection / 100));
}

export function cookingSeconds(stall: Facility, { row }: Recipe): number {
  return row.madeTimes / (1 + (starSum(stall) + ChefSummaryConfigData.getDataById(1)!.openOrder) / 10000);
}

/** The stations that all stalls share: how fast they work, and how much they hold. */
export function kitchen(player: Player) {
  const [belt, washing, cutting] = [8, 9, 10].map((id) => player.facilities.get(id)!);
  return {
    cutSeconds: att(cutting.row.attId, cutting.level),
    plates: starSum(cutting),
    washSeconds: att(washing.row.attId, washing.level),
    bowls: starSum(washing),
    beltPace: beltPace * (1 + (att(belt.row.attId, belt.level) + starSum(belt)) / 10000),
  };
}
