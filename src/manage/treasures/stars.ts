/*
 * Prices and sells treasure stars. priceOfStar tells whether there is a star to buy, canRaise adds
 * ownership and gold to that, and raise repeats the check before it changes the account, so a call
 * without enough gold leaves everything as it was.
 */
import type { AccountModelComp } from '../../account/AccountModelComp';
import { neighbours } from '../../account/neighbours';
import type { SaveTreasure } from '../../account/save/restaurant';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { ConsumeConfigData } from '../../tables/ConsumeConfigData';
import { TreasureConfigData } from '../../tables/TreasureConfigData';

/** What the star after this level costs in treasure gold; nothing when there is none to buy. */
export function priceOfStar({ upConsume, maxStars }: TreasureConfigData, level: number): number | null {
  // With maxStars 5, level 4 still has a price and level 5 has none.
  const price = level < maxStars && ConsumeConfigData.getConsumeData(upConsume, level);
  return price ? Number(price.typeValue) : null;
}

export function canRaise({ id, isUnlock, level }: SaveTreasure, treasureGold: number): boolean {
  const row = TreasureConfigData.getDataById(id);
  const price = isUnlock && row ? priceOfStar(row, level) : null;
  // Compared with null, so a price of 0 would still count as a price.
  return price !== null && treasureGold >= price;
}

/** Sells the treasure's next star. */
export function raise(account: AccountModelComp, treasure: SaveTreasure): boolean {
  if (!canRaise(treasure, account.treasureGold)) return false;
  // The price belongs to the old level, so it is paid before the level rises.
  account.treasureGold -= priceOfStar(TreasureConfigData.getDataById(treasure.id)!, treasure.level)!;
  treasure.level++;
  // The sums are renewed after the new level and before the events, since listeners read them at
  // once.
  account.refreshTreasureAttData();
  neighbours.adventure.setTotalAttNum();
  services.message.dispatchEvent(GameEvent.TreasureUpgrade, treasure.id);
  services.message.dispatchEvent(GameEvent.RefreshRedPoint);
  return true;
}
