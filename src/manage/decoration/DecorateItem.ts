/*
 * Drives one card of the style list. The list hands it a style through setData, and a tap on the
 * card sends out DecorateRefresh, which moves the frame to the card with that id and lets the
 * screen show the style without wearing it. The change button wears the style through wearStyle,
 * and ChangeShopDecorate then makes the card read the saved state again.
 */
import { wearStyle } from '../../account/facilities';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { DecorateConfigData } from '../../tables/DecorateConfigData';

/** The card of one style, or of one still to come. */
export class DecorateItem extends Hearing {
  icon!: Node;
  cnName!: Label;
  labelDesc!: Label;
  lockedNode!: Node;
  waitNode!: Node;
  btnNow!: Node;
  btnChange!: Node;
  selected!: Node;
  private data: DecorateConfigData | undefined;

  override onLoad(): void {
    this.hear(GameEvent.ChangeShopDecorate, () => this.refrshBtn());
    this.hear(GameEvent.DecorateRefresh, (_, id) => {
      this.selected.active = id === this.data?.id;
    });
  }

  /**
   * Undefined stands for a style still to come: the waiting text replaces the picture and
   * description.
   */
  setData(data: DecorateConfigData | undefined): void {
    this.data = data;
    this.waitNode.active = !data;
    this.icon.active = this.labelDesc.node.active = !!data;
    if (data) {
      ViewUtil.setSingleSpriteFrame(this.icon, `texture/DecorateView/zh_kapai${data.id}`, 'game');
      this.cnName.text = data.getName();
      this.labelDesc.text = services.language.getLangByID('shoplevel.tips13', data.rankId);
    }
    // Runs without a style too, since it is what hides the lock, name, frame and both buttons.
    this.refrshBtn();
  }

  /**
   * Lock, worn mark and change button exclude one another. The frame goes back to the worn style
   * here, so a look ahead at another card loses it.
   */
  private refrshBtn(): void {
    const { data } = this;
    const { unlockList, nowId } = smc.account.AccountModel.map.saveDecorate;
    const isUnlock = !!data && unlockList.includes(data.id);
    this.lockedNode.active = !!data && !isUnlock;
    this.cnName.node.active = isUnlock;
    // With the name hidden, the description moves up from -26 to the middle of the card.
    this.labelDesc.node.y = isUnlock ? -26 : 0;
    this.btnNow.active = this.selected.active = isUnlock && data.id === nowId;
    this.btnChange.active = isUnlock && data.id !== nowId;
  }

  btn_item(): void {
    if (!this.data) return;
    services.audio.playEffect(AudioType.Sound_2);
    services.message.dispatchEvent(GameEvent.DecorateRefresh, this.data.id);
  }

  btn_change(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // The button is shown only for an unlocked style, so data is set by then.
    wearStyle(smc.account.AccountModel.map, this.data!);
  }
}
