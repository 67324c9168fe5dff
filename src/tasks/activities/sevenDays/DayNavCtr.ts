/*
 * Drives one day tab of the seven-day event: its selection, lock and red dot. A tap on an unlocked
 * day sends RefreshDayTask with the day's number; every tab hears it and compares the number with
 * its own, so the old selection goes out as the new one lights up. DayNodeCtr hears the same event
 * and changes the task list.
 */
import { smc } from '../../../account/smc';
import { AudioType } from '../../../core/enums/AudioType';
import { GameEvent } from '../../../core/GameEvent';
import { Hearing } from '../../../core/screens/Hearing';
import { services } from '../../../core/services';
import type { Node } from '../../../engine/scene/Node';
import { dayOf, isClaimable, sevenDayTasks } from '../activities';

/** Chooses a day of the event. */
export class DayNavCtr extends Hearing {
  /** From 1 on. */
  dayIndex = 0;
  selectedNode!: Node;
  lockedNode!: Node;
  redPoint!: Node;
  /**
   * Kept by refreshLock and read by onItemClick, so a tap follows the same state as the visible
   * lock.
   */
  isUnlock = false;

  override start(): void {
    this.refreshUI(this.today);
    this.refreshLock();
    this.hear('day-began', () => this.refreshLock());
    this.refreshRedPoint();
    this.hear(GameEvent.RefreshDayTask, (_, day) => this.refreshUI(day));
    this.hear(GameEvent.RefreshRedPoint, () => this.refreshRedPoint());
  }

  private get today(): number {
    return smc.account.AccountModel.map.sevenDayTask.unlockDayIndex;
  }

  private refreshLock(): void {
    this.isUnlock = this.dayIndex <= this.today;
    this.lockedNode.active = !this.isUnlock;
  }

  private refreshUI(day: number): void {
    this.selectedNode.active = this.dayIndex === day;
  }

  private refreshRedPoint(): void {
    const { map } = smc.account.AccountModel;
    // A day still locked shows no dot, even if one of its tasks is already claimable.
    this.redPoint.active =
      this.dayIndex <= map.sevenDayTask.unlockDayIndex &&
      sevenDayTasks().some((task) => dayOf(task) === this.dayIndex && isClaimable(map, task));
  }

  onItemClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    if (this.isUnlock) services.message.dispatchEvent(GameEvent.RefreshDayTask, this.dayIndex);
  }
}
