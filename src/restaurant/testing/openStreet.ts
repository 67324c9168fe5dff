/*
 * Helpers that put a running game into a known state for tests. openStreet starts it from a new
 * save with the wanted stalls unlocked, sendGuest adds one guest to that street, and stallAt finds
 * a stall with its view. openStreet has to finish first, since the other two read the shop from
 * GameMgr.Instance.
 */
import { startGame } from '../../../test/playGame';
import { newGame } from '../../account/save/newGame';
import { StateEnum } from '../../account/save/restaurant';
import type { SaveUserData } from '../../account/save/SaveUserData';
import type { Headless } from '../../engine/headless/Headless';
import { GameMgr } from '../game/GameMgr';
import { Guest } from '../guests/Guest';
import type { GuestModelComp } from '../guests/GuestModelComp';
import type { GuestViewComp } from '../guests/GuestViewComp';
import type { Stall } from '../stalls/Stall';
import type { StallViewComp } from '../stalls/StallViewComp';

/** After the opening, with no lesson to come. */
const taught = { guideStep: 12, isCutGuideFinish: true, isWashGuideFinish: true, isAdventGuideFinish: true };

/** Starts the game at a street with these stalls, food without end and no guests but those that the test sends. */
export async function openStreet(stalls: number[], change?: (map: SaveUserData) => void): Promise<Headless> {
  const game = await startGame({}, () => {
    const map = newGame();
    Object.assign(map.user, taught, { unlimitFoodTime: 1e9 });
    for (const id of stalls) {
      // Ids count from 1 and the lists from 0, so stall 3 is opened by facilites[2] and chefs[2].
      map.facilites[id - 1].state = StateEnum.Unlock;
      map.chefs[id - 1].isUnlock = true;
    }
    for (const known of [...map.menus, ...map.guests]) known.isUnlock = true;
    change?.(map);
    return map;
  });
  // Waits for the view of the last stall in the model; while that list is empty, at(-1) gives
  // undefined and the wait goes on.
  await game.until(() => GameMgr.Instance.shop?.ShopModel.stalls.at(-1)?.StallView, 'the stalls');
  GameMgr.Instance.shop.stopCreateGueset(true);
  return game;
}

/** Sends a guest in a hurry, who wants these dishes. */
export async function sendGuest(
  dishes: number[],
  change: Partial<GuestModelComp> = {},
): Promise<{ guest: Guest; view: GuestViewComp }> {
  const { shop } = GameMgr.Instance;
  const guest = Guest.create();
  guest.ShopModel = shop.ShopModel;
  Object.assign(guest.GuestModel, { id: shop.addOne(), skinId: 1, moveSpeed: 600, base_needMenus: dishes });
  // The copy keeps the guest's wants apart from the caller's array, which base_needMenus was
  // given.
  guest.GuestModel.want([...dishes]);
  // Comes after the defaults so that the test's own values win, and before the guest loads.
  Object.assign(guest.GuestModel, change);
  await guest.load(shop.ShopView.getGuestParent(0));
  return { guest, view: guest.GuestView! };
}

export function stallAt(id: number): { stall: Stall; view: StallViewComp } {
  const stall = GameMgr.Instance.shop.ShopModel.stall(id)!;
  return { stall, view: stall.StallView! };
}
