/*
 * Lets the player choose who takes one place of the crew. `refreshUI` must run at each opening,
 * since it remembers the place and decides whom to show first. The button shows for those who are
 * hired and sit nowhere; a tap on it hands place and shopkeeper to the account and closes the
 * panel.
 */
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { services } from '../../core/services';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { KeeperPicker } from './KeeperPicker';
import { keeperAt, works } from './rules';

/** Seats a shopkeeper who works nowhere yet. */
export class KepperSwitchNodeCtr extends Component {
  picker!: KeeperPicker;
  btnSwitch!: Node;
  /**
   * The place being filled, kept from `refreshUI` until the button is tapped.
   */
  private posIndex = 0;

  refreshUI(slot: number): void {
    const crew = smc.account.AccountModel.map.saveKeeper;
    this.posIndex = slot;
    const isFree = (id: number) => crew.unlockKeeper.includes(id) && !works(crew, id);
    const offer = (id: number) => {
      this.btnSwitch.active = isFree(id);
    };
    this.picker.onPick = ({ id }) => offer(id);
    // For an empty place somebody who could take it, or whoever there is.
    const first = keeperAt(crew, slot) ?? crew.unlockKeeper.find(isFree) ?? crew.unlockKeeper[0];
    // `choose` doesn't report to `onPick`, so `offer` is called by hand. For a taken place the
    // first shown is the one who sits there, and the button stays hidden until somebody free is
    // picked.
    this.picker.choose(first);
    offer(first);
  }

  btn_Switch(): void {
    services.audio.playEffect(AudioType.Sound_2);
    smc.account.AccountModel.switchShopKeeper(this.posIndex, this.picker.chosen.id);
    this.node.active = false;
  }

  btn_close(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.node.active = false;
  }
}
