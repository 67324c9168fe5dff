/*
 * Runs the screen of guest events, showing one event at a time with its tasks, time and reward
 * box. Whichever event is chosen goes through lookAt, which settles its time first and then has
 * refrshUI keep it in currentInfo and redraw everything. The clock, the box and the events heard
 * later all work on currentInfo, so it must be set before any of them runs. The smaller refresh
 * methods redraw one part each from the saved state, and are called again after a change.
 */
import { passStep } from '../../account/passStep';
import { SdkMgr } from '../../account/SdkMgr';
import type { SaveGuestEvent } from '../../account/save/restaurant';
import { smc } from '../../account/smc';
import { AdType } from '../../core/enums/AdType';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import type { RewardBox } from '../../core/looks/RewardBox';
import { StringUtil } from '../../core/StringUtil';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { ListView } from '../../engine/scene/ui/ListView';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import type { RewardTips } from '../../goods/RewardTips';
import { EventConfigData } from '../../tables/EventConfigData';
import { GuestConfigData } from '../../tables/GuestConfigData';
import { byId } from '../../tables/lists';
import { readRewards } from '../../tables/rewards';
import { EventItemCtr } from '../../tasks/screens/EventItemCtr';
import type { EventNavCtr } from '../../tasks/screens/EventNavCtr';
import {
  beginAgain,
  followTime,
  hasClaimable,
  isEventDone,
  openEventBox,
  tasksInOrder,
  timeLeft,
} from './events';

/** The first event is the patron's, and bears her name. */
const firstEvent = 1;
/**
 * Guest id whose name replaces the event's own for the first event.
 */
const patron = 3;

/** Tasks of a guest, to be done in time. */
export class GuestEventView extends Screen {
  memberList!: ListView;
  readonly navCtrList: EventNavCtr[] = [];
  readonly redpoint: Node[] = [];
  icon!: Node;
  labelName!: Label;
  labelDesc!: Label;
  labelTime!: Label;
  btnReset!: Node;
  box!: RewardBox;
  progressPro!: Sprite;
  labelPro!: Label;
  rewardTips!: RewardTips;

  private currentInfo!: SaveGuestEvent;
  /**
   * Task ids in the order shown; the list's onRender reads it by index, so it must be filled
   * before numItems is set.
   */
  private eventDataList: number[] = [];

  override onLoad(): void {
    // Draws the whole event anew, because a finished task changes the order, the count and perhaps
    // the box.
    this.hear(GameEvent.EventTaskFinish, () => this.refrshUI(this.currentInfo));
    this.hear(GameEvent.RefreshRedPoint, () => this.refreshRedPoint());
    this.hear(GameEvent.EventTimeOver, () => this.refreshRedPoint());
    this.memberList.onRender = (cell, index) =>
      cell.getComponent(EventItemCtr)!.SetData(this.eventDataList[index], this.currentInfo.id);
  }

  /**
   * Opens on the first unlocked event. If there is none, it tells what the first event waits for
   * and leaves before the clock is started or currentInfo is needed.
   */
  override start(): void {
    const account = smc.account.AccountModel;
    const { guestEvent } = account.map;
    const event = guestEvent.find(({ isUnlock }) => isUnlock);
    if (!event) {
      this.sayWhyClosed(guestEvent[0]);
      this.leave();
      return;
    }
    // Reads currentInfo at each tick, so the clock follows the player from tab to tab. The time is
    // settled before it is drawn; otherwise the label would lag behind a change to time over.
    this.schedule(() => {
      followTime(this.currentInfo);
      this.refreshTime();
    }, 1);
    this.lookAt(event);
    this.refreshRedPoint();
    SdkMgr.TrackAdBtnShow();
    // The guide points at the box only when this step of the tutorial is passed now.
    if (!passStep(Step.events, Step.eventReward)) return;
    const { node } = this.box;
    guide.point(node, node.width, node.height);
  }

  /**
   * The id comes as text from the tab. A locked event gives a toast and leaves the present one on
   * view; another event starts its list from the top.
   */
  onBtnNavClick(_event: unknown, id = ''): void {
    const event = byId(smc.account.AccountModel.map.guestEvent, Number(id))!;
    if (!event.isUnlock) {
      this.sayWhyClosed(event);
      return;
    }
    this.lookAt(event);
    this.memberList.toStart();
  }

  private sayWhyClosed({ id }: SaveGuestEvent): void {
    const limit = EventConfigData.getDataById(id)?.limit ?? '0';
    services.gui.toast(smc.account.AccountModel.GetDescByLimitType(limit));
  }

  /**
   * Time may have run out while the event was not on view, so it is brought up to date before
   * drawing.
   */
  private lookAt(event: SaveGuestEvent): void {
    followTime(event);
    this.refrshUI(event);
  }

  refrshUI(event: SaveGuestEvent): void {
    this.currentInfo = event;
    const row = EventConfigData.getDataById(event.id)!;
    for (const tab of this.navCtrList) tab.RefreshUI(event.id);
    this.eventDataList = tasksInOrder(event);
    this.memberList.numItems = this.eventDataList.length;
    const guest = event.id === firstEvent ? GuestConfigData.getDataById(patron) : undefined;
    this.labelName.text = (guest ?? row).getName();
    this.labelDesc.text = row.getDesc();
    ViewUtil.setSingleSpriteFrame(this.icon, `texture/GuestEventView/${row.pngRes}`, 'game');
    this.labelPro.text = `${event.finishList.length}/${row.taskList.length}`;
    // Three of eight finished tasks fill 0.375 of the bar; the cap keeps it from passing full.
    this.progressPro.fillRange = Math.min(1, event.finishList.length / row.taskList.length);
    this.rewardTips.show(readRewards(row.eventReward));
    // Closes the tips after filling them, so that those opened for one event do not stay open over
    // another.
    this.rewardTips.node.active = false;
    this.refreshBox();
    this.refreshTime();
  }

  /**
   * A taken reward comes first: the tasks are still done then, and the box would otherwise look
   * ready again.
   */
  private refreshBox(): void {
    const { currentInfo: event } = this;
    this.box.state = event.isRewardGet ? 'opened' : isEventDone(event) ? 'ready' : 'closed';
  }

  /**
   * Once the reward is taken neither the time nor the reset matters, and both are hidden. Until
   * then the label shows the time left, or that it is over, together with the reset button.
   */
  private refreshTime(): void {
    const { currentInfo: event, labelTime, btnReset } = this;
    labelTime.node.active = !event.isRewardGet;
    btnReset.active = event.isTimeOver && !event.isRewardGet;
    labelTime.text = event.isTimeOver
      ? services.language.getLangByID('guestEvent.tips4')
      : StringUtil.hoursMinutesAndSeconds(timeLeft(event));
  }

  /**
   * Dots are paired with saved events by index, so there must be at least as many events as dots.
   */
  private refreshRedPoint(): void {
    for (const [i, dot] of this.redpoint.entries()) {
      const event = smc.account.AccountModel.map.guestEvent[i];
      // A full box lights the dot for the first event alone; the others light theirs for claimable
      // tasks. An event that is locked or out of time shows none.
      const boxWaits = event.id === firstEvent && isEventDone(event) && !event.isRewardGet;
      dot.active = event.isUnlock && !event.isTimeOver && (boxWaits || hasClaimable(event));
    }
  }

  /**
   * The tutorial step is passed first, whether or not the box opens. A box that cannot be opened
   * shows or hides its reward tips instead.
   */
  btn_RewardBox(): void {
    services.audio.playEffect(AudioType.Sound_2);
    if (passStep(Step.eventReward, Step.eventsOver)) guide.close();
    const { currentInfo: event, rewardTips } = this;
    if (!openEventBox(smc.account.AccountModel, event)) {
      rewardTips.node.active = !rewardTips.node.active;
      return;
    }
    this.refreshBox();
    this.refreshTime();
    this.refreshRedPoint();
  }

  btn_Reset(): void {
    // The player may look at another event when the advert ends.
    const event = this.currentInfo;
    // The event kept above is begun again even if the screen was closed during the advert; isValid
    // then guards only the drawing, whose nodes may be gone.
    SdkMgr.playRewardVideo(AdType.guestEventReset, () => {
      beginAgain(event);
      if (!this.isValid) return;
      this.refreshBox();
      this.refreshTime();
      this.refreshRedPoint();
    });
  }
}
