import { pay } from '../../account/pay';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { RewardType } from '../../core/enums/CommonEnum';
import { GameEvent } from '../../core/GameEvent';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import type { Label } from '../../engine/scene/ui/Label';
import { priceLook } from '../../goods/Price';
import { GlobalConfigData } from '../../tables/GlobalConfigData';

/** Sells tools for the hunt. */
export class AddGoldNodeCtr extends Hearing {
  labelToos!: Label;
  labelGold!: Label;
  private toolNum = 0;
  private goldNum = 0;
  private toolPrice = 0;

  override onLoad(): void {
    this.toolPrice = GlobalConfigData.getTreasureToolPrice();
    this.hear(GameEvent.GoldChange, this.refreshUI);
  }

  override onEnable(): void {
    this.toolNum = 0;
    this.refreshUI();
  }

  refreshUI(): void {
    this.goldNum = this.toolNum * this.toolPrice;
    this.labelToos.text = this.toolNum;
    this.labelGold.text = `x${this.goldNum}`;
    this.labelGold.look = priceLook(this.goldNum <= smc.account.AccountModel.gold);
  }

  btn_add(): void {
    this.change(1);
  }

  btn_reduce(): void {
    this.change(-1);
  }

  private change(by: number): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.toolNum = Math.max(0, this.toolNum + by);
    this.refreshUI();
  }

  btn_Buy(): void {
    services.audio.playEffect(AudioType.Sound_2);
    if (!pay(RewardType.Gold, this.goldNum)) return;
    smc.account.AccountModel.treasureTool += this.toolNum;
    this.node.active = false;
  }
}
