/*
 * Decides which dishes a new guest orders and returns their ids, which may repeat. The number is
 * rolled from the shop's level, then the guest's type picks the way: a normal guest goes to an
 * idle stall if there is one, and by taste otherwise. Choosing an idle stall also reserves it, so
 * a call is more than a lookup.
 */
import { smc } from '../../account/smc';
import { GameTool } from '../../core/GameTool';
import { random } from '../../engine/services/random';
import { GuestConfigData } from '../../tables/GuestConfigData';
import { MenuConfigData } from '../../tables/MenuConfigData';
import { ShopLevelConfigData } from '../../tables/ShopLevelConfigData';
import { isLocked } from '../facilities/saved';
import { type GuestModelComp, GuestType } from '../guests/GuestModelComp';
import type { Stall } from '../stalls/Stall';

/** What a new guest comes for. */
export function chooseDishes(guest: GuestModelComp, stalls: readonly Stall[]): number[] {
  if (guest.type === GuestType.GoldBoy) return [];
  // Without a row for the level both bounds are 1, and one dish is ordered.
  const { eatTimeMin = 1, eatTimeMax = 1 } =
    ShopLevelConfigData.getDataById(smc.account.AccountModel.shopLevel) ?? {};
  const count = GameTool.randInt(eatTimeMin, eatTimeMax);
  if (guest.type === GuestType.Special) return beggarDishes(count, stalls.length);
  const free = stalls.length > 1 && stalls.find(({ StallModel: stall }) => isFree(stall));
  if (!free) return favourites(guest.skinId, count, stalls.length);
  // Entered at once, before the guest has walked there, so that the next guest no longer finds
  // this stall free.
  free.StallModel.hasGusetIdList.push(guest.id);
  return times(count, () => MenuConfigData.getRanMenuByStallId(free.StallModel.id)?.id);
}

const isFree = ({ hasGusetIdList, queueTfList }: Stall['StallModel']): boolean =>
  !hasGusetIdList.length && !queueTfList.length;

/**
 * Picks that find nothing are dropped, so the order can be shorter than `count`: 12, undefined, 15
 * gives [12, 15].
 */
const times = (count: number, pick: () => number | null | undefined): number[] =>
  Array.from({ length: count }, pick).filter((dish) => !!dish) as number[];

const isKnown = (dish: number): boolean =>
  smc.account.AccountModel.getSaveMenuInfoById(dish)?.isUnlock ?? false;

/** Dishes that the guest loves; now and then one that the player could research next. */
function favourites(guestId: number, count: number, stalls: number): number[] {
  const account = smc.account.AccountModel;
  const row = GuestConfigData.getDataById(guestId);
  if (!row) return [];
  const loved = row._loveWares
    .map((id) => MenuConfigData.getDataById(id))
    .filter((dish) => !!dish)
    .filter(({ madeType }) => !isLocked(madeType));
  const known = loved.filter(({ id }) => isKnown(id)).map(({ id }) => id);
  const wished = loved
    .filter(({ id, openLimit }) => !isKnown(id) && openLimit !== '0' && account.checkUnlockByLimit(openLimit))
    .map(({ id }) => id);
  return times(count, () => {
    // Rolled anew for each dish. Either way falls back on the other list, and with both empty the
    // dish is dropped.
    const wishes = stalls >= row.randomOpen && random() < row.foodRandom;
    return wishes ? (wished[0] ?? GameTool.randArray(known)) : (GameTool.randArray(known) ?? wished[0]);
  });
}

/** The beggar eats anything, at as many stalls as possible. */
function beggarDishes(count: number, stalls: number): number[] {
  let choice = MenuConfigData.getAllData().filter(({ id }) => isKnown(id));
  return times(count, () => {
    const dish = GameTool.randArray(choice);
    // With 3 dishes and 4 stalls each pick removes its stall's other dishes, so no stall comes
    // twice. With 5 dishes the choice stays whole, since it would run out.
    if (dish && count <= stalls) choice = choice.filter(({ madeType }) => madeType !== dish.madeType);
    return dish?.id;
  });
}
