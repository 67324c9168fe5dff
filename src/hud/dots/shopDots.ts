import { firstChargeWaits } from '../../account/firstCharge';
import { smc } from '../../account/smc';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { signInWaits } from '../../tasks/sign/rules';
import type { MainMenu } from '../main/MainMenu';
import { activitiesWait } from './activities';
import { heartsAreFull, tasksWait, treasuresWait, warehouseWaits } from './belongings';
import { catWaits, guestEventsWait, toutingWaits } from './clockDots';
import { chefsWait, guestsWait, keepersWait } from './people';
import { recipesWait } from './recipes';

/** Shows the restaurant's red dots exactly where something waits. */
export function refreshShopDots(menu: MainMenu): void {
  const account = smc.account.AccountModel;
  menu.giftShopRedPoint.active = !account.map.freeGift.freeGift1;
  menu.signRedPoint.active = signInWaits(account.map.saveSign);
  menu.dailyRedPoint.active = tasksWait(account, menu.dataList);
  menu.menuRedPoint.active = recipesWait(account);
  menu.guestRedPoint.active = guestsWait(account);
  menu.firstChargeRedPoint.active = firstChargeWaits(account.map);
  menu.warehouseRedpoint.active = warehouseWaits(account) ?? menu.warehouseRedpoint.active;
  menu.treasureRedpoint.active = treasuresWait(account);
  menu.chefRedPoint.active = chefsWait(account);
  menu.activityRedpoint.active = activitiesWait(account);
  menu.keeperRedpoint.active = keepersWait(account);
  menu.eventRedPoint.active = guestEventsWait(account);
  menu.lankeRedpoint.active = toutingWaits(account);
  menu.catRedpoint.active = catWaits(account);
  // This dot shows in the adventure, over the way home. A crew that is not there yet calls nobody.
  const isCrewCalling = menu.btnCEO.active && menu.keeperRedpoint.active;
  menu.adventureRedPoint.active = isCrewCalling || heartsAreFull(account) || isStallShort();
}

/** A stall says that it wants a recipe which is not researched yet. */
function isStallShort(): boolean {
  const stalls = GameMgr.Instance.shop?.ShopModel.stalls ?? [];
  return stalls.some(({ StallView }) => StallView?.unlockTips.activeInHierarchy);
}
