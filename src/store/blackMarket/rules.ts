/*
 * Finds, prices and sells the offers of the black market. The table row gives the price of one
 * piece, and the save gives the number, the discount and whether the offer is sold; the id joins
 * them.
 */
import type { AccountModelComp } from '../../account/AccountModelComp';
import { neighbours } from '../../account/neighbours';
import type { SaveHeishiData } from '../../account/save/offers';
import type { SaveUserData } from '../../account/save/SaveUserData';
import type { GameShopConfigData } from '../../tables/GameShopConfigData';
import { byId } from '../../tables/lists';
import { TaskKind } from '../../tables/TaskKind';

const daily = 1;

export const offerOf = (
  { saveHeishiDay, saveHeishiWeek }: SaveUserData,
  { id, type }: GameShopConfigData,
): SaveHeishiData | undefined => byId(type === daily ? saveHeishiDay : saveHeishiWeek, id);

/** In gold. */
export const priceOf = ({ skillDesc }: GameShopConfigData, { num, discount }: SaveHeishiData): number =>
  Math.floor(num * skillDesc * discount);

/** Sells the offer, once until the next goods come; answers how much the player gets. */
export function buyOffer(account: AccountModelComp, row: GameShopConfigData): number {
  const offer = offerOf(account.map, row);
  // The answer 0 means that nothing was sold or paid; gold equal to the price is enough.
  if (!offer || offer.isBuy || priceOf(row, offer) > account.gold) return 0;
  offer.isBuy = true;
  // Marking the sale doesn't touch the price, so this is the sum checked above: 10 pieces at 3
  // with a discount of 0.85 cost 25.5, rounded down to 25.
  account.gold -= priceOf(row, offer);
  neighbours.tasks.saveTaskDaTa(TaskKind.BlackMarketBuys, 1);
  return offer.num;
}
