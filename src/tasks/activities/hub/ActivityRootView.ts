/*
 * Runs the list of activities: it hides entries that do not run, keeps the remaining times and red
 * dots up to date, and opens what a tap asks for. The state comes from the account's save, and the
 * lists bound by the prefab are indexed by activity number less one. Visibility is settled in
 * start before the times are first refreshed, since the refresh only looks at visible entries.
 */
import { smc } from '../../../account/smc';
import { GameEvent } from '../../../core/GameEvent';
import { Screen } from '../../../core/screens/Screen';
import { services } from '../../../core/services';
import { UIID } from '../../../core/UIID';
import type { Node } from '../../../engine/scene/Node';
import type { TouchEvent } from '../../../engine/scene/touch/TouchEvent';
import type { Label } from '../../../engine/scene/ui/Label';
import { Activity, allActivities, isRunning, rewardWaits, timeLeft } from '../activities';
import { endTime } from '../faces';
import { endSevenDays } from './endSevenDays';

/** Lists the activities that run. */
export class ActivityRootView extends Screen {
  /** All lists hold the activities in the order of their numbers. */
  readonly entries: Node[] = [];
  readonly times: Label[] = [];
  readonly redPoints: Node[] = [];
  /** Shows while none runs. */
  empty!: Node;

  override start(): void {
    this.hear(GameEvent.RefreshRedPoint, () => this.refreshRedPoint());
    this.refreshRedPoint();
    const account = smc.account.AccountModel;
    for (const activity of allActivities) {
      // The seven days leave the list for good once their end reward is taken.
      this.entries[activity - 1].active =
        isRunning(account, activity) &&
        !(activity === Activity.SevenDays && account.map.sevenDayTask.isEndRewardGet);
    }
    this.refreshTimes();
    this.schedule(this.refreshTimes, 1);
  }

  /**
   * An arrow field, so that it keeps its this when handed to schedule. It can hide an entry but
   * never shows one again.
   */
  private readonly refreshTimes = (): void => {
    for (const activity of allActivities) {
      const entry = this.entries[activity - 1];
      if (!entry.active) continue;
      if (timeLeft(smc.account.AccountModel.map, activity) > 0)
        this.times[activity - 1].text = endTime(activity);
      // The seven days stay: a last tap pays what is still open.
      else if (activity !== Activity.SevenDays) entry.active = false;
    }
    // Comes after the loop, which may just have hidden the last visible entry.
    this.empty.active = this.entries.every(({ active }) => !active);
  };

  private refreshRedPoint(): void {
    for (const activity of allActivities)
      this.redPoints[activity - 1].active = rewardWaits[activity](smc.account.AccountModel.map);
  }

  /**
   * Seven days that are over open no panel: endSevenDays collects what is left and sets
   * isEndRewardGet, so the same rewards are not collected by a second tap.
   */
  btn_open(_: TouchEvent, data?: string): void {
    const activity: Activity = Number(data);
    const { map } = smc.account.AccountModel;
    this.leave();
    if (activity !== Activity.SevenDays || timeLeft(map, activity) > 0)
      services.gui.open(UIID.ActivityView, activity);
    else if (!map.sevenDayTask.isEndRewardGet)
      services.gui.open(UIID.CommonRewardGetView, { reward: endSevenDays(map) });
  }

  btn_close(): void {
    this.leave();
  }
}
