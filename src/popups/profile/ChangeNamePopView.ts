/*
 * Runs the rename popup: start prepares the input and shows one of two buttons, and both buttons
 * end in confirm. The button does not decide the price; rename works it out from hasChangeName,
 * the same flag that picks the button.
 */
import { smc } from '../../account/smc';
import { DropType } from '../../core/enums/DropType';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import type { Node } from '../../engine/scene/Node';
import type { EditBox } from '../../engine/scene/ui/EditBox';
import type { Price } from '../../goods/Price';
import { GlobalConfigData } from '../../tables/GlobalConfigData';
import { playerName } from './playerName';
import { rename } from './rename';

/** Changes the player's name: once for free, then for gold. */
export class ChangeNamePopView extends Screen {
  inputBox!: EditBox;
  freeBtn!: Node;
  payBtn!: Node;
  price!: Price;
  private callback: (() => void) | null = null;

  onAdded(callback: (() => void) | null): void {
    this.callback = callback;
  }

  override start(): void {
    const { hasChangeName } = smc.account.AccountModel.usr;
    this.freeBtn.active = !hasChangeName;
    this.payBtn.active = hasChangeName;
    this.price.show(DropType.gold, GlobalConfigData.getChangeNamePrice());
    this.inputBox.placeholder = services.language.getLangByID('profile.nameHint');
    this.inputBox.value = '';
    // Cuts the text to a width of 16 and drops unprintable marks.
    this.inputBox.tidy = playerName;
  }

  btn_freeConfirm(): void {
    this.confirm();
  }
  btn_payBtn(): void {
    this.confirm();
  }

  /**
   * An empty name does nothing; too little gold shows a toast and keeps the popup open with the
   * typed name. The callback runs only after a successful rename.
   */
  private confirm(): void {
    const { value } = this.inputBox;
    if (!value) return;
    if (!rename(smc.account.AccountModel, value)) {
      services.gui.toast('addmoney.tips2', true);
      return;
    }
    this.leave();
    this.callback?.();
  }
}
