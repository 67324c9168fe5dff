/*
 * Shows what the next extension of idle time costs and gives, and then either uses the clocks or
 * leads to where more are found. All is read once in start, so the screen does not follow a later
 * change of the clocks while it is open.
 */
import type { AdventureInfo } from '../../../account/save/AdventureInfo';
import { smc } from '../../../account/smc';
import { AudioType } from '../../../core/enums/AudioType';
import { DropType } from '../../../core/enums/DropType';
import { Screen } from '../../../core/screens/Screen';
import { services } from '../../../core/services';
import { UIID } from '../../../core/UIID';
import type { Node } from '../../../engine/scene/Node';
import type { Label } from '../../../engine/scene/ui/Label';
import { canExtendIdle, extendIdle, nextIdleExtension } from '../../rules/idle';

/** Clocks make room for more time on the road. The player always keeps the last one. */
export class AdventureAddIdleTimeView extends Screen {
  tips!: Label;
  consumeLabel!: Label;
  confirmBtn!: Node;
  goBtn!: Node;

  private get info(): AdventureInfo {
    return smc.account.AccountModel.map.adventureInfo;
  }

  override start(): void {
    // There must still be an extension left when this screen opens. The reward screen keeps to
    // that by hiding its button when there is none.
    const { upConsume, upNumber } = nextIdleExtension(this.info)!;
    this.tips.text = services.language.getLangByID('adventure.addIdleTimeTips', upNumber);
    // What the player has, then what it takes: 3 clocks for a price of 5 read 3/5.
    this.consumeLabel.text = `${this.info.clock}/${upConsume}`;
    this.confirmBtn.active = canExtendIdle(this.info);
    this.goBtn.active = !this.confirmBtn.active;
  }

  btn_use(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.leave();
    extendIdle(this.info);
  }

  btn_go(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.leave();
    services.gui.open(UIID.AddItemTipsView, [DropType.clock, this.info.clock]);
  }
}
