import { AttType } from '../core/enums/CommonEnum';
import { AttConfigData } from '../tables/AttConfigData';
import { ChefConfigData } from '../tables/ChefConfigData';
import { FacilitiesConfigData } from '../tables/FacilitiesConfigData';
import { byId } from '../tables/lists';
import { ShopLevelConfigData } from '../tables/ShopLevelConfigData';
import type { SaveUserData } from './save/SaveUserData';

/** The facilities that are no stalls. */
export enum Facility {
  Decoration = 7,
  Belt = 8,
  Wash = 9,
  Cutting = 10,
  Carpet = 11,
  Lantern = 12,
}

/** Kinds of restaurant attributes beyond those of the stalls. */
export enum RestaurantAtt {
  Guests = 4,
  Income = 12,
  CuttingTime = 13,
  WashingTime = 14,
}

/** The set of all that the lantern gives. */
export const lanternSet = 99;

/** What a row gives of a kind. Rows of several kinds list the kinds and the values in the same order. */
function valueIn(set: number, level: number, kind: number): number {
  const row = AttConfigData.getAttData(set, level);
  const position = row?.attType.split('|').indexOf(String(kind)) ?? -1;
  return position < 0 ? 0 : Number(row!.typeValue.split('|')[position]);
}

function facility(map: SaveUserData, id: number) {
  const row = FacilitiesConfigData.getDataById(id);
  const saved = byId(map.facilites, id);
  return row && saved ? { ...saved, attId: row.attId, rankAttId: row.rankAttId } : undefined;
}

/** What a facility's level gives. */
export function levelValue(map: SaveUserData, id: number, kind: number): number {
  const found = facility(map, id);
  return found ? valueIn(found.attId, found.level, kind) : 0;
}

/** What a facility's star gives by itself. */
export function starValue(map: SaveUserData, id: number, kind: number): number {
  const found = facility(map, id);
  return found ? valueIn(found.rankAttId, found.starLv, kind) : 0;
}

/** What all stars up to the facility's own give together. */
export function starSum(map: SaveUserData, id: number, kind: number): number {
  const found = facility(map, id);
  if (!found) return 0;
  let sum = 0;
  for (let star = 0; star <= found.starLv; star++) sum += valueIn(found.rankAttId, star, kind);
  return sum;
}

export function lanternValue(map: SaveUserData, kind: number): number {
  return map.payRecord.isDenglongGet ? valueIn(lanternSet, 1, kind) : 0;
}

export function shopLevelValue(map: SaveUserData, kind: number): number {
  const items = ShopLevelConfigData.getDataById(map.user.shopLevel)?.attLevel ?? [];
  const item = items.map((one) => one.split('-').map(Number)).find(([itemKind]) => itemKind === kind);
  return item?.[2] ?? 0;
}

/** What the worn skin of a stall's chef adds to the prices, in hundredths of a percent. */
export function chefSkinValue(map: SaveUserData, stallId: number): number {
  const chef = byId(map.chefs, stallId);
  const skin = chef && byId(chef.skins, chef.curSkin);
  const set = skin && ChefConfigData.getDataById(skin.id)?.starAttId;
  return set ? valueIn(set, skin.startLevel, AttType.StallFoodBenefit) : 0;
}
