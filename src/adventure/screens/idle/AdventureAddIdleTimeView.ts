import type { AdventureInfo } from '../../../account/save/AdventureInfo';
import { smc } from '../../../account/smc';
import { AudioType } from '../../../core/enums/AudioType';
import { GameEvent } from '../../../core/GameEvent';
import { Screen } from '../../../core/screens/Screen';
import { services } from '../../../core/services';
import type { Node } from '../../../engine/scene/Node';
import type { Label } from '../../../engine/scene/ui/Label';
import { AdventureIdleUpConfigData } from '../../../tables/AdventureIdleUpConfigData';

/** Clocks make room for more time on the road. The player always keeps the last one. */
export class AdventureAddIdleTimeView extends Screen {
  tips!: Label;
  consumeLabel!: Label;
  confirmBtn!: Node;
  goBtn!: Node;
  private cfData!: AdventureIdleUpConfigData;

  private get info(): AdventureInfo {
    return smc.account.AccountModel.map.adventureInfo;
  }

  override start(): void {
    const { clock, idleAddNum } = this.info;
    this.cfData = AdventureIdleUpConfigData.getDataById(idleAddNum + 1)!;
    const { upConsume, upNumber } = this.cfData;
    this.tips.text = services.language.getLangByID('adventure.addIdleTimeTips', upNumber);
    this.consumeLabel.text = `${clock}/${upConsume}`;
    this.confirmBtn.active = clock > upConsume;
    this.goBtn.active = !this.confirmBtn.active;
  }

  btn_use(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.info.clock -= this.cfData.upConsume;
    this.info.idleAddNum++;
    this.leave();
    services.message.dispatchEvent(GameEvent.RefreshIdleAddTime);
  }

  btn_go(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.leave();
  }
}
