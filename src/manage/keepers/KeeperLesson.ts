import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { services } from '../../core/services';
import { smc } from '../../core/smc';
import type { Node } from '../../engine/scene/Node';
import type { ShopKeeperView } from './ShopKeeperView';

const pause = 0.3;
const firstLocked = 2;

/** The player gets to know the shopkeepers: this screen's part of that. */
export class KeeperLesson {
  constructor(private readonly screen: ShopKeeperView) {}

  /** True when the lesson has reached this step, which it then leaves. */
  private pass(step: number): boolean {
    const account = smc.account.AccountModel;
    if (account.guideStep !== step) return false;
    account.guideStep = step + 1;
    return true;
  }

  private point(find: () => Node, after = pause): void {
    guide.close();
    this.screen.scheduleOnce(() => {
      const node = find();
      guide.point(node, node.width + 12, node.height + 12);
    }, after);
  }

  begin(): void {
    if (this.pass(Step.keepersOpen)) this.point(() => this.screen.skillNode, 0.5);
  }
  skillTapped(): boolean {
    const isDue = this.pass(Step.keeperSkill);
    if (isDue) this.point(() => this.screen.attNode);
    return isDue;
  }
  attributesTapped(): void {
    if (this.pass(Step.keeperValues)) this.point(() => this.screen.slots[firstLocked - 1].node);
  }
  slotTapped(slot: number): void {
    if (slot !== firstLocked || !this.pass(Step.keeperPlace)) return;
    const { btnStart, btnRest, btnWorking } = this.screen;
    this.point(() => [btnStart, btnRest, btnWorking].find(({ active }) => active)!);
  }
  workStarted(): void {
    if (this.pass(Step.keeperShift)) this.point(() => this.screen.node.find('btn_close')!);
  }
  closed(): void {
    if (!this.pass(Step.leaveKeepers)) return;
    guide.close();
    services.message.dispatchEvent(GameEvent.GuideNext);
  }
}
