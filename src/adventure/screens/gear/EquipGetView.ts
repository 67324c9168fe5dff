import type { EquipInfo } from '../../../account/save/AdventureInfo';
import { smc } from '../../../account/smc';
import { AudioType } from '../../../core/enums/AudioType';
import { GameEvent } from '../../../core/GameEvent';
import { guide } from '../../../core/guide/guide';
import { Step } from '../../../core/guide/Step';
import { Screen } from '../../../core/screens/Screen';
import { services } from '../../../core/services';
import type { Node } from '../../../engine/scene/Node';
import type { Label } from '../../../engine/scene/ui/Label';
import { GameMgr } from '../../../restaurant/game/GameMgr';
import { AdventureEquipConfigData } from '../../../tables/AdventureEquipConfigData';
import { AdventureMgr } from '../../rules/AdventureMgr';
import { sell } from '../../rules/sale';
import type { GearCard } from './GearCard';

/** The lesson lets the player put two pieces on: what the first victory brought, and what the pot held. */
const lessonSteps: readonly number[] = [Step.fightReward, Step.potPiece];

/** A new piece: the player wears it and sells the old one, or sells the new one. */
export class EquipGetView extends Screen {
  newEquip!: EquipInfo;
  curNode!: GearCard;
  newNode!: GearCard;
  upTipsNode!: Node;
  downTipsNode!: Node;
  upNum!: Label;
  upSign!: Node;
  downNum!: Label;
  /** Says what becomes of the old piece. */
  soldTips!: Node;
  sellBtn!: Node;
  useBtn!: Node;

  onAdded(equip: EquipInfo): void {
    this.newEquip = equip;
  }

  private get newEquipCfg(): AdventureEquipConfigData {
    return AdventureEquipConfigData.getDataById(this.newEquip.id)!;
  }

  override start(): void {
    this.refresh();
    // Nobody should be led to a piece that makes him weaker.
    if (!lessonSteps.includes(smc.account.AccountModel.guideStep) || !this.upSign.active) return;
    const { useBtn } = this;
    this.scheduleOnce(() => guide.point(useBtn, useBtn.width + 10, useBtn.height + 10), 0.5);
  }

  private refresh(): void {
    const { newEquip } = this;
    const rules = AdventureMgr.Instance;
    const worn = rules.getPartEquip(this.newEquipCfg.equipType);
    this.curNode.node.active = this.soldTips.active = !!worn;
    if (worn) this.curNode.show(worn);
    else this.newNode.node.x = 0;
    this.newNode.show(newEquip);
    this.newNode.compare(newEquip, worn);
    const gain = rules.calcuEquipPower(newEquip) - (worn ? rules.calcuEquipPower(worn) : 0);
    this.upTipsNode.active = gain >= 0;
    this.downTipsNode.active = gain < 0;
    // An equal piece makes nobody stronger.
    this.upSign.active = gain > 0;
    this.upNum.text = `+${gain}`;
    this.downNum.text = gain;
  }

  btn_use(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const { newEquip } = this;
    const part = this.newEquipCfg.equipType;
    const rules = AdventureMgr.Instance;
    const worn = rules.getPartEquip(part);
    if (worn) sell(worn, this.sellBtn.worldPosition);
    rules.useNewEquip(newEquip, part);
    this.settle();
    this.teach();
    this.goOn();
  }

  btn_cancel(): void {
    services.audio.playEffect(AudioType.Sound_2);
    sell(this.newEquip, this.sellBtn.worldPosition);
    this.settle();
    this.goOn();
  }

  /** The piece waits no longer; the next one may come. */
  private settle(): void {
    const { tempEquips } = smc.account.AccountModel.map.adventureInfo;
    this.leave();
    if (tempEquips[0] === this.newEquip) tempEquips.shift();
    services.message.dispatchEvent(GameEvent.RefreshAdventureEquips);
    services.message.dispatchEvent(GameEvent.RefreshTempEquips);
  }

  private teach(): void {
    const account = smc.account.AccountModel;
    if (!lessonSteps.includes(account.guideStep)) return;
    account.guideStep++;
    guide.close();
    services.message.dispatchEvent(GameEvent.GuideNext);
  }

  /** The automatic opening has waited for the player. */
  private goOn(): void {
    const game = GameMgr.Instance;
    if (!game.adv_isAutoOpenBox || smc.account.AccountModel.map.adventureInfo.tempEquips.length) return;
    game.adv_autoBoxPause = false;
    services.message.dispatchEvent(GameEvent.RefreshAdvRedPoint);
    game.startOpenBox();
  }
}
