import { Facility } from '../../account/attributes';
import { passStep } from '../../account/passStep';
import { smc } from '../../account/smc';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { AvatarFaceType, AvatarSpineType, talkData } from '../../core/guide/talkData';
import { savedFacility } from '../../restaurant/facilities/saved';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { canHunt, startHuntLesson } from '../treasures/huntLesson';
import type { StallUpgradeView } from './StallUpgradeView';

const { avatar, pet } = AvatarSpineType;
const { idle } = AvatarFaceType;
/** The cutting station's level that leads to the first treasure hunt. */
const treasureLevel = 50;

/** The player learns to raise facilities at the cutting station: this panel's part of that. */
export class CuttingLesson {
  constructor(private readonly panel: StallUpgradeView) {}

  private get isHere(): boolean {
    return this.panel.stallId === Facility.Cutting;
  }

  /** True when the lesson has reached this step, which it then leaves. */
  private pass(step: number): boolean {
    return this.isHere && passStep(step);
  }

  show(): void {
    const { btnLevel } = this.panel;
    if (this.pass(Step.cutting)) guide.point(btnLevel, btnLevel.width + 12, btnLevel.height + 12);
  }

  levelTapped(): void {
    if (!this.pass(Step.raiseCutting)) return;
    GameMgr.Instance.isGuiding = false;
    guide.close();
  }

  levelRaised(): void {
    if (this.pass(Step.cuttingRaised))
      guide.talk(new talkData(avatar, 840501, idle), new talkData(pet, 840502, idle));
  }

  starTapped(): void {
    if (this.pass(Step.raiseCutting)) guide.close();
  }

  stepPaid(): void {
    const isReached = this.isHere && savedFacility(Facility.Cutting)?.level === treasureLevel;
    if (!isReached || !canHunt()) return;
    this.panel.close();
    startHuntLesson(smc.account.AccountModel);
  }
}
