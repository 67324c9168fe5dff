import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import type { Node } from '../../engine/scene/Node';
import type { TouchEvent } from '../../engine/scene/touch/TouchEvent';
import type { Label } from '../../engine/scene/ui/Label';
import type { ActivityNavCtr } from './ActivityNavCtr';
import { type Activity, allActivities, isRunning, timeLeft } from './activities';
import { endTime } from './faces';

const none = -1;

/** The activities that end, a tab for each that runs. */
export class ActivityView extends Screen {
  /** All lists hold the activities in the order of their tabs. */
  readonly tabs: ActivityNavCtr[] = [];
  readonly panels: Node[] = [];
  readonly times: Label[] = [];
  /** Shows when the last activity has ended. */
  empty!: Node;
  selectTag: Activity | typeof none = 1;

  onAdded(tab: number): void {
    this.selectTag = tab;
    this.refreshTags();
  }

  override start(): void {
    for (const activity of allActivities) this.showTime(activity);
    this.refreshTagShow();
    // A task or a hero may lead here late: only rewards that wait can be had then.
    const { map } = smc.account.AccountModel;
    if (this.selectTag !== none && timeLeft(map, this.selectTag) <= 0)
      services.gui.toast('activity.over', true);
    this.schedule(this.tick, 1);
  }

  private isOpen(activity: Activity): boolean {
    return isRunning(smc.account.AccountModel, activity);
  }

  private showTime(activity: Activity): void {
    this.times[activity - 1].text = endTime(activity);
  }

  refreshTags(): void {
    for (const { node, index, selected } of this.tabs) {
      node.active = this.isOpen(index);
      selected.active = index === this.selectTag;
    }
  }

  refreshTagShow(): void {
    for (const [i, panel] of this.panels.entries()) panel.active = i + 1 === this.selectTag;
    this.empty.active = this.selectTag === none;
  }

  /** When an activity ends its tab goes, and with it the player to one that still runs. */
  private readonly tick = (): void => {
    for (const activity of allActivities) {
      this.showTime(activity);
      if (!this.isOpen(activity) && this.tabs[activity - 1].node.activeInHierarchy) {
        this.select(allActivities.find((other) => other !== activity && this.isOpen(other)) ?? none);
      }
    }
  };

  private select(tab: Activity | typeof none): void {
    this.selectTag = tab;
    this.refreshTags();
    this.refreshTagShow();
  }

  btn_tag(_: TouchEvent, tab?: string): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.select(Number(tab));
  }
}
