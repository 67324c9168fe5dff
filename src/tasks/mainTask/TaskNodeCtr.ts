/*
 * Keeps the main task's bar in step with the account and turns a tap into a claim or a jump. The
 * first start and both refresh events run the same path, which redraws the bar and then checks
 * whether the heart lesson is due. The redraw stores the task and whether it is finished, and a
 * tap decides by these stored values. Claiming raises mainTaskId and sends RefrshTask, which leads
 * back here for the next task.
 */
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { AvatarFaceType, AvatarSpineType, talkData } from '../../core/guide/talkData';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { rewardLook } from '../../goods/rewardLook';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { rewardOf } from '../../tables/rewards';
import { TaskConfigData } from '../../tables/TaskConfigData';
import { TaskMgr } from '../TaskMgr';
import { claimMainTask } from './claim';

const heartLesson = {
  mainTask: 16,
  firstStep: Step.heartBox,
  screens: [UIID.HeartBoxView, UIID.MenuView, UIID.MenuInfoView],
};
const { pet, avatar } = AvatarSpineType;
const { idle, angry } = AvatarFaceType;

/** Steps of the guide that point at this bar; the tap leads to the next one. */
const pointedAt: readonly number[] = [Step.firstTask, Step.chefNews];

/** The main task that is due: a tap takes its reward, or leads to where it can be worked at. */
export class TaskNodeCtr extends Hearing {
  labelDesc!: Label;
  rewardIcon!: Node;
  reawardNum!: Label;
  /** Shows that the reward waits. */
  doneMark!: Node;
  cfg: TaskConfigData | null = null;
  isFinish = false;

  override onLoad(): void {
    this.hear(GameEvent.RefreshMainMenuTask, this.follow);
    this.hear(GameEvent.RefrshTask, this.follow);
  }

  override start(): void {
    this.follow();
  }

  /**
   * Claiming task 15, for example, makes mainTaskId 16; the bar is redrawn for 16 first, then the
   * lesson tied to that task may begin.
   */
  private follow(): void {
    this.refreshTask();
    this.startHeartLesson();
  }

  refreshTask(): void {
    const { mainTaskId } = smc.account.AccountModel.usr;
    this.cfg = TaskConfigData.getMainTaskById(mainTaskId) ?? null;
    // Without a table entry for mainTaskId the bar hides, and the return keeps the lines below
    // from reading a missing cfg.
    this.node.active = !!this.cfg;
    if (!this.cfg) return;
    const tasks = TaskMgr.Instance;
    this.isFinish = tasks.checkTaskState(mainTaskId);
    const [current, target] = tasks.getTaskProgress(mainTaskId);
    this.labelDesc.text = services.language.getLangByID(
      this.isFinish ? 'home.tips10' : 'home.tips9',
      tasks.getTaskDesc(mainTaskId),
      `(${current}/${target})`,
    );
    const reward = rewardOf(this.cfg._rewardList);
    ViewUtil.setSingleSpriteFrame(this.rewardIcon, rewardLook(reward).icon, 'game');
    this.reawardNum.text = reward.rewardNum;
    this.doneMark.active = this.isFinish;
  }

  onBtnNodeClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const account = smc.account.AccountModel;
    // At a step that points here, the tap moves the guide on and closes it, then goes on to the
    // claim or jump below unless isGuiding is set.
    if (pointedAt.includes(account.guideStep)) {
      account.guideStep++;
      guide.close();
      services.message.dispatchEvent(GameEvent.RefreshGuideMask, false);
    }
    if (!this.cfg || GameMgr.Instance.isGuiding) return;
    if (this.isFinish) claimMainTask(this.cfg);
    else TaskMgr.Instance.jump(this.cfg.taskJump);
  }

  private startHeartLesson(): void {
    const account = smc.account.AccountModel;
    if (account.usr.mainTaskId !== heartLesson.mainTask || account.usr.isHeartGuideFinish) return;
    // Nothing is marked while one of the screens can't be opened yet, so the next refresh event
    // tries again.
    if (!heartLesson.screens.every((screen) => services.gui.canOpen(screen))) return;
    // Marked before the talk starts, because more refresh events can arrive while speakOfHearts is
    // still waiting, and each would begin the lesson anew.
    account.usr.isHeartGuideFinish = true;
    GameMgr.Instance.isGuiding = true;
    account.guideStep = heartLesson.firstStep;
    this.speakOfHearts();
  }

  private speakOfHearts(): void {
    // The reward that led here, and what it brings, is looked at first.
    if (!guide.canBegin) {
      // Asks again every 0.2 seconds until the guide can begin. startHeartLesson has set isGuiding
      // by then, which holds back claims and jumps from the bar.
      this.scheduleOnce(() => this.speakOfHearts(), 0.2);
      return;
    }
    guide.talk(
      new talkData(pet, 830101, idle),
      new talkData(avatar, 830102, idle),
      new talkData(pet, 830103, angry),
      new talkData(avatar, 830104, idle),
    );
  }
}
