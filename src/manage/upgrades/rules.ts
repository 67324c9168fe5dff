import type { AccountModelComp } from '../../account/AccountModelComp';
import { Facility } from '../../account/attributes';
import { pay } from '../../account/pay';
import type { SaveFacilites } from '../../account/save/restaurant';
import type { RewardType } from '../../core/enums/CommonEnum';
import { ConsumeConfigData } from '../../tables/ConsumeConfigData';
import { FacilitiesConfigData } from '../../tables/FacilitiesConfigData';
import { byId } from '../../tables/lists';
import { ShopLevelConfigData } from '../../tables/ShopLevelConfigData';

export interface Cost {
  currency: RewardType;
  amount: number;
}

/** What raises a facility next; the shop itself when the facility is ahead of it. */
export type NextRaise = 'level' | 'star' | 'shop' | 'none';

/** Steps on the way from one star to the next. */
export const stepCount = 5;

const rowOf = ({ id }: SaveFacilites): FacilitiesConfigData => FacilitiesConfigData.getDataById(id)!;

export function nextRaise({ shopLevel }: AccountModelComp, facility: SaveFacilites): NextRaise {
  const { _maxlv, _rankValue } = rowOf(facility);
  const { id, level, starLv } = facility;
  if (id === Facility.Lantern || starLv === _maxlv) return 'none';
  if (level > ShopLevelConfigData.getDataById(shopLevel)!.facilities1MaxLv) return 'shop';
  return level === _rankValue[starLv] ? 'star' : 'level';
}

/** How many steps to the next star are complete, and how much of the one under way. */
export function stepsOf(facility: SaveFacilites): { complete: number; share: number } {
  const { _rankValue, _rankLevel } = rowOf(facility);
  const { level, starLv } = facility;
  const since = level - (starLv ? _rankValue[starLv - 1] : 0);
  const levels = _rankLevel[starLv];
  return { complete: Math.floor(since / levels), share: (since % levels) / levels };
}

/** The gold that a complete step pays. */
export const stepGold = (facility: SaveFacilites): number => rowOf(facility)._rankGold[facility.starLv];

function costIn(list: number, level: number): Cost | null {
  const row = ConsumeConfigData.getConsumeData(list, level);
  return row ? { currency: Number(row.type), amount: Number(row.typeValue) } : null;
}

/** The price of the next level. */
export const levelCost = (facility: SaveFacilites): Cost | null =>
  costIn(rowOf(facility).lvUpConsume, facility.level);

/** The price of the next star. */
export const starCost = (facility: SaveFacilites): Cost | null =>
  costIn(rowOf(facility).rankUpConsume, facility.starLv + 1);

const isPaid = (cost: Cost | null): boolean => !!cost && pay(cost.currency, cost.amount);

/** Sells a level; answers the gold for a step that it completes, or null when nothing was sold. */
export function buyLevel(account: AccountModelComp, id: number): number | null {
  const facility = byId(account.map.facilites, id)!;
  if (nextRaise(account, facility) !== 'level' || !isPaid(levelCost(facility))) return null;
  const before = stepsOf(facility).complete;
  account.StallUpgradeLevel(id);
  return stepsOf(facility).complete > before ? stepGold(facility) : 0;
}

/** Raises the star if one is due: for its price, or after an advert. False when it costs more than there is. */
export function raiseStar(account: AccountModelComp, id: number, isFree: boolean): boolean {
  const facility = byId(account.map.facilites, id)!;
  // Two adverts may end for the same star.
  if (nextRaise(account, facility) !== 'star') return true;
  if (!isFree && !isPaid(starCost(facility))) return false;
  account.StallUpgradeStar(id);
  return true;
}
