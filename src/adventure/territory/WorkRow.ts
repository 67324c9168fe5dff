import type { TerritoryInfo, TerritoryRobot } from '../../account/save/territory';
import { AudioType } from '../../core/enums/AudioType';
import { StringUtil } from '../../core/StringUtil';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { tree } from '../../engine/scene/SceneTree';
import { glance } from '../../engine/scene/touch/TapRuns';
import type { Label } from '../../engine/scene/ui/Label';
import type { RewardCell } from '../../goods/Cell';
import { fillReward } from './rewardCell';
import { territoryCallBack } from './servants';
import { settleRaces } from './settlement';

/** A slot at which servants pull, and the opponent who owns it, if not the player. */
export interface Work {
  slot: TerritoryInfo;
  robot: TerritoryRobot | null;
}

/** The list that the row stands in. */
interface Manager {
  refresh(): void;
  refreshAfterRecall(): void;
  goAway(): void;
}

/** One place at which servants work. */
export class WorkRow extends Component {
  item!: RewardCell;
  numLabel!: Label;
  timeLabel!: Label;
  goButton!: Node;
  getButton!: Node;
  private work!: Work;
  private manager!: Manager;
  private shownAt = 0;

  override start(): void {
    // Its race may end, and be paid for, while the player looks on.
    this.schedule(() => (this.work.slot.isNull ? this.manager.refresh() : this.refresh()), 1);
  }

  show(work: Work, manager: Manager): void {
    if (this.work?.slot !== work.slot) this.shownAt = tree.time;
    Object.assign(this, { work, manager });
    fillReward(this.item, work.slot);
    this.refresh();
  }

  private refresh(): void {
    const { slot } = this.work;
    const isWon = slot.needTime === 0 && slot.isSelfWin;
    this.getButton.active = isWon;
    this.goButton.active = !isWon;
    this.numLabel.text = `x${slot.owner.length}`;
    this.timeLabel.text = StringUtil.formatTime(slot.needTime);
  }

  goBtn(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const { slot, robot } = this.work;
    this.manager.goAway();
    if (robot && slot.needTime === 0) services.gui.open(UIID.AdventureTerritoryOtherView, robot);
    else services.gui.open(UIID.AdventureTerritoryRewardPopView, [slot, robot]);
  }

  getBtn(): void {
    settleRaces([this.work.slot]);
    this.manager.refresh();
  }

  callBack(): void {
    // Others have moved up under his finger.
    if (tree.time - this.shownAt < glance) return;
    services.audio.playEffect(AudioType.Sound_2);
    territoryCallBack(this.work.slot);
    this.manager.refreshAfterRecall();
  }
}
