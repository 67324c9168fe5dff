/*
 * Runs the pop-up for idle earnings. Browsing moves curLevel from point to point and redraws only
 * rates and extra drops, while time, income and automatic collecting come from the saved info and
 * are redrawn when their events are heard. Taking the income closes the screen and hands the
 * reward to the next pop-up. The other two buttons open screens of their own, and this one stays
 * to hear what they change.
 */
import type { AdventureInfo } from '../../../account/save/AdventureInfo';
import { smc } from '../../../account/smc';
import { AudioType } from '../../../core/enums/AudioType';
import { GameEvent } from '../../../core/GameEvent';
import { StringUtil } from '../../../core/StringUtil';
import { Screen } from '../../../core/screens/Screen';
import { services } from '../../../core/services';
import { UIID } from '../../../core/UIID';
import type { Node } from '../../../engine/scene/Node';
import type { Label } from '../../../engine/scene/ui/Label';
import type { Sprite } from '../../../engine/scene/ui/Sprite';
import type { RewardCell } from '../../../goods/Cell';
import { GameMgr } from '../../../restaurant/game/GameMgr';
import { AdventurePointConfigData } from '../../../tables/AdventurePointConfigData';
import { itemNumbers, rewardOf } from '../../../tables/rewards';
import { AdventureMgr } from '../../rules/AdventureMgr';
import { nextIdleExtension, takeIdleIncome } from '../../rules/idle';

/** What the hero has earned on the road, and what the points before and after would bring. */
export class AdventureIdleRewardView extends Screen {
  curLevelLabel!: Label;
  lastLevel!: Label;
  nextLevel!: Label;
  lastBtn!: Node;
  nextBtn!: Node;
  expLabel!: Label;
  silverLabel!: Label;
  /**
   * Filled from the cells that the prefab binds under this name; the index of a cell decides which
   * drop it shows.
   */
  readonly extraItems: RewardCell[] = [];
  readonly memberList: RewardCell[] = [];
  timeLabel!: Label;
  timeBar!: Sprite;
  addTimeBtn!: Node;
  autoNormal!: Node;
  autoTime!: Label;
  /**
   * The point being looked at, which need not be the one the player has reached. It is set by the
   * first browse in start, and the arrows count from it.
   */
  private curLevel!: AdventurePointConfigData;

  private get info(): AdventureInfo {
    return smc.account.AccountModel.map.adventureInfo;
  }

  override onLoad(): void {
    this.hear(GameEvent.RefreshIdleTime, this.refreshTime);
    this.hear(GameEvent.RefreshAutoCollectTime, this.refreshAutoCollectTime);
    this.hear(GameEvent.RefreshIdleAddTime, this.refreshAddBtn);
  }

  override start(): void {
    this.browse(this.info.pointId);
    // This also draws the time and the income, so start needs no call of its own for them.
    this.refreshAddBtn();
    this.refreshAutoCollectTime();
  }

  // What a point brings

  private browse(pointId: number): void {
    const point = AdventurePointConfigData.getDataById(pointId);
    // An unknown id leaves the screen as it was, with curLevel still on the last point that
    // exists.
    if (!point) return;
    this.curLevel = point;
    this.refreshEfficiency();
    this.refreshExtra();
  }

  private refreshEfficiency(): void {
    const { id: pointId, idleExp, idleSilver } = this.curLevel;
    this.curLevelLabel.text = nameOf(pointId);
    const hasLast = pointId > 1;
    // The table itself tells where the points end: the next one exists if its id, one higher, is
    // found.
    const hasNext = !!AdventurePointConfigData.getDataById(pointId + 1);
    this.lastBtn.active = this.lastLevel.node.active = hasLast;
    this.nextBtn.active = this.nextLevel.node.active = hasNext;
    // Written even without a neighbour, as the label is hidden then: at point 1 it would read 1-0.
    // At point 7 the two labels read 1-6 and 1-8.
    this.lastLevel.text = nameOf(pointId - 1);
    this.nextLevel.text = nameOf(pointId + 1);
    this.expLabel.text = `${StringUtil.numberToThousand(idleExp)}/h`;
    this.silverLabel.text = `${StringUtil.numberToThousand(idleSilver)}/h`;
  }

  private refreshExtra(): void {
    // Goes over the cells, not the drops, so that cells left from a richer point are hidden: with
    // one drop, the second and third cell go.
    for (const [i, cell] of this.extraItems.entries()) {
      const drop = this.curLevel.idleRewardArray[i];
      cell.node.active = !!drop;
      if (!drop) continue;
      cell.show(rewardOf(itemNumbers(drop)));
      // Has to follow show, so that no number is left on the cell.
      cell.numLabel.text = '';
    }
  }

  btn_last(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.browse(this.curLevel.id - 1);
  }
  btn_next(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.browse(this.curLevel.id + 1);
  }

  // What has come together

  private refreshTime(): void {
    const { idleTime, idleBaseReward } = this.info;
    const limit = AdventureMgr.Instance.getIdleSilverLimit();
    this.timeLabel.text = `${StringUtil.formatTime(idleTime)}/${StringUtil.formatTime(limit)}`;
    // Capped at a full bar: 5400 of 7200 seconds gives 0.75, and 9000 would still give 1.
    this.timeBar.fillRange = Math.min(1, idleTime / limit);
    for (const [i, item] of idleBaseReward.entries()) this.memberList[i].show(item);
  }

  /** The reward pop-up has it from now on, also if the game is closed meanwhile. */
  btn_get(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // Taken before the screen closes and kept here, because the next pop-up gets the reward as its
    // argument.
    const reward = takeIdleIncome(this.info);
    this.leave();
    services.gui.open(UIID.CommonRewardGetView, { reward });
  }

  // More of it

  private refreshAddBtn(): void {
    // The button goes once no further extension is left.
    this.addTimeBtn.active = !!nextIdleExtension(this.info);
    this.refreshTime();
  }

  private refreshAutoCollectTime(): void {
    const isOn = GameMgr.Instance.adv_isAutoCollect;
    this.autoNormal.active = !isOn;
    // The label is emptied rather than hidden, since it shares the button with the title.
    this.autoTime.text = isOn ? StringUtil.formatTime(this.info.autoCollectCds) : '';
  }

  btn_auto(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // While collecting runs, a tap makes its sound and opens nothing.
    if (!GameMgr.Instance.adv_isAutoCollect) services.gui.open(UIID.AdventureAutoCollectView);
  }
  btn_go(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.open(UIID.AdventureAddIdleTimeView);
  }
}

const nameOf = (pointId: number): string => services.language.getLangByID('adventure.point', `1-${pointId}`);
