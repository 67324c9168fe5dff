/*
 * Decides which feature buttons the main menu shows, from what is unlocked and from the account's
 * saved data. A call works out all these buttons anew, so it can be repeated after a change. It
 * may also open a screen, which the flag on the menu limits to one time.
 */
import { Feature, isOpen } from '../../account/features';
import { isFirstChargeLeft } from '../../account/firstCharge';
import { smc } from '../../account/smc';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { GameMgr } from '../../restaurant/game/GameMgr';
import type { MainMenu } from './MainMenu';

/** Shows the buttons of the features that are open. */
export function refreshFeatureButtons(menu: MainMenu): void {
  const { map } = smc.account.AccountModel;
  // An open feature is not enough here: some event must be unlocked with its reward not yet taken,
  // so an empty list hides the button.
  menu.btnGuestEvent.active =
    isOpen(Feature.guestEvents) &&
    map.guestEvent.some(({ isUnlock, isRewardGet }) => isUnlock && !isRewardGet);
  menu.btnCat.active = isOpen(Feature.luckyCat);
  menu.btnSign.active = isOpen(Feature.signIn);
  menu.btnDailyTask.active = isOpen(Feature.tasks);
  menu.btnLanke.active = isOpen(Feature.touting);
  menu.btnGift.active = isOpen(Feature.store) && GameMgr.Instance.isShowBusinessStore;
  menu.btnCEO.active = isOpen(Feature.shopkeeper);
  menu.btnTreasure.active = isOpen(Feature.treasures);
  menu.btnActivity.active = isOpen(Feature.activities);
  refreshFirstCharge(menu);
}

function refreshFirstCharge(menu: MainMenu): void {
  const isUnlocked = isOpen(Feature.firstCharge);
  menu.btnFirstCharge.active = isUnlocked && isFirstChargeLeft(smc.account.AccountModel.map);
  if (!isUnlocked || menu.isFirstUnlock) return;
  // It opens by itself once, in the run in which it becomes available.
  menu.isFirstUnlock = true;
  services.gui.open(UIID.FirstChargeView);
}
