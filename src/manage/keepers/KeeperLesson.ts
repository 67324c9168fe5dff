/*
 * Leads through the crew's screen step by step. `ShopKeeperView` reports its taps here, and
 * `passStep` lets a report count when its step is due; otherwise the method does nothing. A step
 * that counts takes the old hint away and points at the next target: skill, values, second place,
 * shift button, close button.
 */
import { passStep } from '../../account/passStep';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { services } from '../../core/services';
import type { Node } from '../../engine/scene/Node';
import type { ShopKeeperView } from './ShopKeeperView';

const pause = 0.3;
/**
 * A place's number, counted from 1, hence the `- 1` where `slots` is indexed.
 */
const firstLocked = 2;

/** The player gets to know the shopkeepers: this screen's part of that. */
export class KeeperLesson {
  constructor(private readonly screen: ShopKeeperView) {}

  /**
   * Takes a function because the target is looked up after the pause, when the screen may have
   * changed. The hole is 12 larger than the node each way.
   */
  private point(find: () => Node, after = pause): void {
    guide.close();
    this.screen.scheduleOnce(() => {
      const node = find();
      guide.point(node, node.width + 12, node.height + 12);
    }, after);
  }

  begin(): void {
    if (passStep(Step.keepersOpen)) this.point(() => this.screen.skillNode, 0.5);
  }
  /**
   * True means that the lesson has used up the tap; `btn_change` then doesn't open its panel.
   */
  skillTapped(): boolean {
    const isDue = passStep(Step.keeperSkill);
    if (isDue) this.point(() => this.screen.attNode);
    return isDue;
  }
  attributesTapped(): void {
    if (passStep(Step.keeperValues)) this.point(() => this.screen.slots[firstLocked - 1].node);
  }
  slotTapped(slot: number): boolean {
    // The number is checked first, so a tap on another place can't use up the step.
    if (slot !== firstLocked || !passStep(Step.keeperPlace)) return false;
    const { btnStart, btnRest, btnWorking } = this.screen;
    // `refreshTime` keeps exactly one of the three visible, so `find` has an answer whether the
    // crew works, rests or waits.
    this.point(() => [btnStart, btnRest, btnWorking].find(({ active }) => active)!);
    return true;
  }
  /**
   * Reported by all three shift buttons, so the lesson goes on even if a shift is already running.
   */
  workStarted(): void {
    if (passStep(Step.keeperShift)) this.point(() => this.screen.node.find('btn_close')!);
  }
  closed(): void {
    if (!passStep(Step.leaveKeepers)) return;
    guide.close();
    services.message.dispatchEvent(GameEvent.GuideNext);
  }
}
