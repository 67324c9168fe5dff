/*
 * Lets the player raise the number of servants at one reward or call them back. The slot and its
 * robot come in through onAdded, and start needs them to fill the picture. Each change of the
 * number passes the limits in select and then redraws the bar and the expected time. The dialog
 * closes by itself when the race is over, and the same check is made again before servants are
 * sent or recalled.
 */
import type { TerritoryInfo, TerritoryRobot } from '../../account/save/territory';
import { adventureInfo } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { StringUtil } from '../../core/StringUtil';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import type { RewardCell } from '../../goods/Cell';
import { GameResPath } from '../../goods/GameResPath';
import { expectedTime, relaxedServants, rowOf } from './race';
import { fillReward } from './rewardCell';
import { sendServants, territoryCallBack } from './servants';

const barWidth = 331;

/** Lets the player choose how many servants pull at one reward. */
export class AdventureTerritoryRewardPopView extends Screen {
  rewardNode!: RewardCell;
  ownHead!: Node;
  otherHead!: Node;
  noTips!: Node;
  limitLabel!: Label;
  numLabel!: Label;
  timeLabel!: Label;
  numProSp!: Sprite;
  catTipsNode!: Node;
  backBtn!: Node;

  info!: TerritoryInfo;
  robot: TerritoryRobot | null = null;
  /** How many servants the slot is to hold. */
  selectNum = 0;

  onAdded([info, robot]: [slot: TerritoryInfo, robot: TerritoryRobot | null]): void {
    this.info = info;
    this.robot = robot;
  }

  override start(): void {
    const { info } = this;
    const here = info.owner.length;
    // Starts with those already there, or else with one if anyone is free. With nobody there and
    // nobody free it is 0, which btn_Get refuses.
    this.selectNum = here || Math.min(1, relaxedServants().length);
    fillReward(this.rewardNode, info);
    this.limitLabel.text = services.language.getLangByID('adventure.limit', here, rowOf(info).maxLabour);
    ViewUtil.setSingleSpriteFrame(this.ownHead, GameResPath.getChefSkinHeadIc(1), 'game');
    const looter = info.looter.length ? info.robotInfo : null;
    this.otherHead.active = !!looter;
    this.noTips.active = !looter;
    if (looter)
      ViewUtil.setSingleSpriteFrame(this.otherHead, GameResPath.getChefSkinHeadIc(looter.chefId), 'game');
    this.backBtn.active = here > 0;
    this.refreshSelection();
    // Keeps the time up to date each second and notices when the race has ended while the dialog
    // is open.
    this.schedule(() => this.refreshTime(), 1);
  }

  private refreshSelection(): void {
    const { selectNum, info } = this;
    // The bar measures against all servants who could be here, not against the limit of the
    // reward. With 2 here, 3 free and 4 chosen it fills to 0.8 and the cat stands at 331 * 0.3 =
    // 99.3. With none at all the fill is 0, as dividing would give no number.
    const all = info.owner.length + relaxedServants().length;
    const fill = all ? selectNum / all : 0;
    this.numLabel.text = `x${selectNum}`;
    this.numProSp.fillRange = fill;
    this.catTipsNode.x = barWidth * (fill - 0.5);
    this.refreshTime();
  }

  /** The race is over, or another reward has come in its place: servants sent there now would never return. */
  private get isGone(): boolean {
    const { info } = this;
    // Own slots are compared by identity, so a new reward in the same place counts as another one
    // even if it looks alike.
    return info.needTime === 0 || (info.isSelf && !adventureInfo().selfTerritory.includes(info));
  }

  private refreshTime(): void {
    const { info, selectNum } = this;
    if (this.isGone) this.leave();
    else this.timeLabel.text = selectNum ? StringUtil.formatTime(expectedTime(info, selectNum)) : '';
  }

  btn_add(): void {
    this.select(this.selectNum + 1);
  }
  btn_reduce(): void {
    this.select(this.selectNum - 1);
  }

  private select(count: number): void {
    services.audio.playEffect(AudioType.Sound_2);
    const here = this.info.owner.length;
    const most = Math.min(rowOf(this.info).maxLabour, here + relaxedServants().length);
    // Those already there can't be taken away one by one; that is left to the recall. With 2 here,
    // 3 free and a limit of 4 the choice runs from 2 to 4, and a tap beyond it changes nothing.
    if (count < Math.max(1, here) || count > most) return;
    this.selectNum = count;
    this.refreshSelection();
  }

  btn_Get(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const { info, selectNum, robot } = this;
    if (selectNum <= 0) {
      services.gui.toast('牛马不足');
      return;
    }
    this.leave();
    // The chosen number includes those already there, so just the difference is sent: 3 chosen
    // with 2 there sends 1. An unchanged number merely closes the dialog.
    const more = selectNum - info.owner.length;
    if (more > 0 && !this.isGone) sendServants(info, more, robot);
  }

  btn_back(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.leave();
    // Checked again here because the race may have ended since the last tick of the timer.
    if (!this.isGone) territoryCallBack(this.info);
  }
}
