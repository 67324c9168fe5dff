/*
 * Lets the player choose a number of tools for the hunt and pay in gold. The number is held in
 * toolNum, the plus and minus buttons change it, and refreshUI derives count, price and looks from
 * it. A change of gold redraws them too, since the look of the price depends on what the player
 * can afford.
 */
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { priceLook } from '../../goods/Price';
import { buyTools, priceOfTools } from './hunt';

/** Sells tools for the hunt. */
export class AddGoldNodeCtr extends Hearing {
  labelToos!: Label;
  labelGold!: Label;
  btnBuy!: Node;
  private toolNum = 0;

  override onLoad(): void {
    this.hear(GameEvent.GoldChange, this.refreshUI);
  }

  override onEnable(): void {
    // Each opening starts from 0, whatever was chosen the time before.
    this.toolNum = 0;
    this.refreshUI();
  }

  refreshUI(): void {
    const price = priceOfTools(this.toolNum);
    this.labelToos.text = this.toolNum;
    this.labelGold.text = `x${price}`;
    this.labelGold.look = priceLook(price <= smc.account.AccountModel.gold);
    ViewUtil.setSpriteGray(this.btnBuy, this.toolNum === 0);
  }

  btn_add(): void {
    this.change(1);
  }

  btn_reduce(): void {
    this.change(-1);
  }

  private change(by: number): void {
    services.audio.playEffect(AudioType.Sound_2);
    // Reducing at 0 stays at 0, so no negative number reaches the price.
    this.toolNum = Math.max(0, this.toolNum + by);
    this.refreshUI();
  }

  btn_Buy(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // If buyTools refuses, the node stays open and keeps the chosen number.
    if (buyTools(smc.account.AccountModel, this.toolNum)) this.node.active = false;
  }
}
