/*
 * Runs the task screen: one current list decides which part is visible, which tasks fill it and
 * which box the header offers. Opening picks that list, a tab tap changes it, and both lead to the
 * same full redraw. Finished tasks and a new day redraw everything too, while RefreshRedPoint
 * touches the dots alone. The rows find their task by index in the stored data, so that data has
 * to match the list on show.
 */
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import type { RewardBox } from '../../core/looks/RewardBox';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import type { Node } from '../../engine/scene/Node';
import type { TouchEvent } from '../../engine/scene/touch/TouchEvent';
import { tween } from '../../engine/scene/tween/Tween';
import type { Label } from '../../engine/scene/ui/Label';
import type { ListView } from '../../engine/scene/ui/ListView';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import type { RewardTips } from '../../goods/RewardTips';
import { LangData } from '../../tables/LangData';
import { readRewards } from '../../tables/rewards';
import type { TaskConfigData } from '../../tables/TaskConfigData';
import { dailyBox, levelBox, type TaskBox } from '../claims';
import { TaskMgr } from '../TaskMgr';
import { DailyTaskItem } from './DailyTaskItem';
import type { EventNavCtr } from './EventNavCtr';
import { TaskList } from './taskLists';

const levelText = 3001;
/**
 * Shared with the prefab, which places mainNode this far down; the two distances must be equal for
 * the panel to end at its place.
 */
export const slideIn = 1430;

/** The day's tasks, those of the shop's level, and the achievements. */
export class DailyTaskView extends Screen {
  mainNode!: Node;
  readonly navCtrList: EventNavCtr[] = [];
  memberList!: ListView;
  achieveMemberList!: ListView;
  dailyPart!: Node;
  achievementPart!: Node;
  textDesc!: Label;
  progressPro!: Sprite;
  labelPro!: Label;
  box!: RewardBox;
  rewardTips!: RewardTips;
  dailyRedPoint!: Node;
  achievementRedPoint!: Node;

  currentType: TaskList | 0 = 0;
  dataList: readonly TaskConfigData[] = [];

  onAdded(list?: number): void {
    // Every other argument, a missing one included, opens the achievements.
    this.currentType = list === TaskList.Daily || list === TaskList.Main ? list : TaskList.Achievement;
  }

  override onLoad(): void {
    this.hear(GameEvent.EventTaskFinish, () => this.refershBox());
    this.hear('day-began', () => this.refershBox());
    this.hear(GameEvent.RefreshRedPoint, () => this.checkRedpoint());
    // Both lists use one renderer, as dataList holds the tasks of whichever list is current.
    for (const list of [this.memberList, this.achieveMemberList])
      list.onRender = (row, index) => this.onMembersListRender(row, index);
  }

  override start(): void {
    this.refrshUI();
    this.scheduleOnce(() => this.openAnima(), 0.1);
    this.checkRedpoint();
  }

  private openAnima(): void {
    const { mainNode } = this;
    // Goes from -1430 to 0 in 0.4 seconds. The target is reckoned from the present y, so a second
    // run would push the panel past its place.
    tween(mainNode)
      .to(0.4, { y: mainNode.y + slideIn }, { easing: 'quadOut' })
      .start();
  }

  refrshUI(): void {
    const type = this.currentType;
    const isAchievement = type === TaskList.Achievement;
    for (const tab of this.navCtrList) tab.RefreshUI(type);
    this.dailyPart.active = !isAchievement;
    this.achievementPart.active = isAchievement;
    // Replaced before numItems is set, because the rows are rendered by index out of dataList.
    this.dataList = this.tasks();
    const list = isAchievement ? this.achieveMemberList : this.memberList;
    list.numItems = this.dataList.length;
    // Tips left open would still show the rewards of the box from the list before.
    this.rewardTips.node.active = false;
    if (!isAchievement) this.refreshHeader();
  }

  private tasks(): TaskConfigData[] {
    const tasks = TaskMgr.Instance;
    switch (this.currentType) {
      case TaskList.Daily:
        return tasks.getDailyTaskData();
      case TaskList.Main:
        return tasks.getManageData();
      default:
        return tasks.getAchievementTaskData();
    }
  }

  private refreshHeader(): void {
    const { usr } = smc.account.AccountModel;
    const { language } = services;
    const isDaily = this.currentType === TaskList.Daily;
    // For the level's list, claimMainTask adds each claimed id to shoplevelTaskList, so its length
    // is the count.
    const claimed = (isDaily ? usr.dailyTaskRewardId : usr.shoplevelTaskList).length;
    const total = this.dataList.length;
    this.textDesc.text = isDaily
      ? language.getLangByID('guestEvent.tips9')
      : language.getLangString(new LangData(levelText).getDesc(), usr.shopLevel);
    this.labelPro.text = `${claimed}/${total}`;
    // The last level of the shop has no tasks.
    this.progressPro.fillRange = total ? Math.min(1, claimed / total) : 0;
    // With 3 of 5 claimed the label reads 3/5, the bar stands at 0.6 and the box is closed; at 5
    // of 5 it is ready until taken. Without tasks there is nothing to wait for, and the box shows
    // as opened.
    const isFull = total > 0 && claimed >= total;
    const isOpened = !total || this.taskBox.isTaken(smc.account.AccountModel);
    this.box.state = isOpened ? 'opened' : isFull ? 'ready' : 'closed';
  }

  private get taskBox(): TaskBox {
    return this.currentType === TaskList.Daily ? dailyBox : levelBox;
  }

  private refershBox(): void {
    this.refrshUI();
    this.checkRedpoint();
  }

  /**
   * Works from the daily tasks and achievements themselves, not from dataList, so the dots are
   * right whichever tab is chosen. The level's tab has no dot.
   */
  private checkRedpoint(): void {
    const { usr } = smc.account.AccountModel;
    const tasks = TaskMgr.Instance;
    const isDone = ({ id }: TaskConfigData) => tasks.checkTaskState(id);
    const daily = tasks.getDailyTaskData();
    const isBoxReady = !usr.isDailyRewardGet && usr.dailyTaskRewardId.length >= daily.length;
    // A finished daily task lights the dot only until its reward is claimed; the box lights it
    // once enough rewards are claimed and its own is still waiting.
    this.dailyRedPoint.active =
      isBoxReady || daily.some((task) => isDone(task) && !usr.dailyTaskRewardId.includes(task.id));
    this.achievementRedPoint.active = tasks.getAchievementTaskData().some(isDone);
  }

  onBtnNavClick(_: TouchEvent, tab?: string): void {
    const type = Number(tab) as TaskList;
    // A tap on the chosen tab would otherwise throw the list back to its start.
    if (type === this.currentType) return;
    this.currentType = type;
    this.refrshUI();
    // Daily and level tasks share memberList, so the scroll position of one would carry over to
    // the other.
    this.memberList.toStart();
  }

  onBtnBoxClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    if (this.box.state === 'ready') this.openBox();
    else this.toggleTips();
  }

  private openBox(): void {
    this.taskBox.take(smc.account.AccountModel);
    // Set at once so that another tap shows the tips instead of taking the box again.
    this.box.state = 'opened';
    this.checkRedpoint();
  }

  private toggleTips(): void {
    const { node } = this.rewardTips;
    const rewards = readRewards(this.taskBox.reward(smc.account.AccountModel));
    // A second tap hides the tips, and a box without rewards doesn't open them at all.
    node.active = !node.active && rewards.length > 0;
    if (node.active) this.rewardTips.show(rewards);
  }

  private onMembersListRender(row: Node, index: number): void {
    row.getComponent(DailyTaskItem)?.SetData(this.dataList[index].id, this.currentType as TaskList);
  }
}
