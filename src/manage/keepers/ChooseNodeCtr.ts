/*
 * Offers the picked shopkeeper for gold or through the gift window, or not at all if he is hired.
 * `refreshUI` runs when the page is opened and ties the picker to `offer`, which then decides at
 * each tap which button shows. The buttons act on whoever the picker has chosen at that moment.
 */
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { DropType } from '../../core/enums/DropType';
import { GameEvent } from '../../core/GameEvent';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Node } from '../../engine/scene/Node';
import type { Price } from '../../goods/Price';
import type { ShopKeeperConfigData } from '../../tables/ShopKeeperConfigData';
import type { KeeperPicker } from './KeeperPicker';
import { Hiring, hire, keeperAt } from './rules';

const advertCards = 1;

/** Where the player hires shopkeepers. */
export class ChooseNodeCtr extends Hearing {
  picker!: KeeperPicker;
  btnUnlock!: Node;
  price!: Price;
  giftBtn!: Node;

  override onLoad(): void {
    // The button says how much gold there is, and leads to more.
    this.hear(GameEvent.GoldChange, () => {
      // While the button shows, somebody has been picked, so `chosen` has a row. Before the first
      // pick it may have none.
      if (this.btnUnlock.active) this.offer(this.picker.chosen);
    });
  }

  refreshUI(): void {
    // Set before `choose`, which fills the list whose cards read it.
    this.picker.marksOffers = true;
    this.picker.onPick = (keeper) => this.offer(keeper);
    this.picker.choose(keeperAt(smc.account.AccountModel.map.saveKeeper, 1) ?? 0);
    // `choose` doesn't call `onPick`, so the buttons of an earlier visit are put away here. The
    // page opens with the shopkeeper of place 1, who is hired already.
    this.btnUnlock.active = this.giftBtn.active = false;
  }

  private offer({ id, maxStars, upConsume }: ShopKeeperConfigData): void {
    const { map, gold } = smc.account.AccountModel;
    const isMissing = !map.saveKeeper.unlockKeeper.includes(id);
    // `maxStars` tells here how he is to be had; a value that is neither of the two leaves both
    // buttons hidden.
    this.btnUnlock.active = isMissing && maxStars === Hiring.gold;
    this.giftBtn.active = isMissing && maxStars === Hiring.store;
    if (!this.btnUnlock.active) return;
    this.price.show(DropType.gold, upConsume);
    // Replaces the text after `show`: 1200 gold against a price of 2000 reads 1200/2000.
    this.price.textConsume.text = `${gold}/${upConsume}`;
  }

  btn_GoldUnlock(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const account = smc.account.AccountModel;
    // The picker redraws on `KeeperUnlock` without calling `onPick`, so the button has to be
    // hidden here.
    if (hire(account, this.picker.chosen)) this.btnUnlock.active = false;
    else services.gui.open(UIID.AddItemTipsView, [DropType.gold, account.gold]);
  }

  btn_giftUnlock(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.open(UIID.GiftView, advertCards);
  }
}
