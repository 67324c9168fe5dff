import type { AccountModelComp } from '../../account/AccountModelComp';
import { neighbours } from '../../account/neighbours';
import type { SaveChefSkin } from '../../account/save/restaurant';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { ChefConfigData } from '../../tables/ChefConfigData';
import { ChefSummaryConfigData } from '../../tables/ChefSummaryConfigData';
import { ConsumeConfigData } from '../../tables/ConsumeConfigData';
import { byId } from '../../tables/lists';

/** Shards for the next star; null at the last one. */
export function starCost({ id, startLevel }: SaveChefSkin): number | null {
  const row = ChefConfigData.getDataById(id);
  if (!row || startLevel >= row.maxStars) return null;
  const price = ConsumeConfigData.getConsumeData(row.upConsume, startLevel + 1);
  return price ? Number(price.typeValue) : null;
}

export function canRaiseStar(skin: SaveChefSkin): boolean {
  const cost = starCost(skin);
  return cost !== null && skin.chips >= cost;
}

/** The chef of an open stall has the shards for a star. */
export function canRaiseStarAt({ map }: AccountModelComp, stall: number): boolean {
  const chef = byId(map.chefs, stall);
  return !!chef?.isUnlock && chef.skins.some(canRaiseStar);
}

/** The stars of all chefs at work: they fill the collection's box, and are not spent by it. */
export const chefStars = ({ map }: AccountModelComp): number =>
  map.chefs
    .filter(({ isUnlock }) => isUnlock)
    .flatMap(({ skins }) => skins)
    .reduce((sum, { startLevel }) => sum + startLevel, 0);

export const collectionRow = ({ usr }: AccountModelComp): ChefSummaryConfigData | undefined =>
  ChefSummaryConfigData.getDataById(usr.chefStarLevel);

/** Sells the skin's next star for its shards; the cook and the hero are better for it. */
export function raiseStar(skin: SaveChefSkin): boolean {
  if (!canRaiseStar(skin)) return false;
  skin.chips -= starCost(skin)!;
  skin.startLevel++;
  neighbours.adventure.setTotalAttNum();
  services.message.dispatchEvent(GameEvent.RefreshRedPoint);
  services.message.dispatchEvent(GameEvent.ChefUpgrade, ChefConfigData.getDataById(skin.id)!.facilitieId);
  services.message.dispatchEvent(GameEvent.RefreshChefItem);
  return true;
}

/** Opens the collection's box if it is full; the next one follows. */
export function openBox(account: AccountModelComp): boolean {
  const row = collectionRow(account);
  if (!row || chefStars(account) < row.needStars) return false;
  account.usr.chefStarLevel++;
  account.GetCommonReward(row.levelReward);
  return true;
}
