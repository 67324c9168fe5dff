/*
 * Walks the avatar or the pet into the dirty street, and later off to clean it. SetData says which
 * of the two this is and brings it in; the GoClean event then sends it on its last walk, after
 * which the node is destroyed.
 */
import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { Step } from '../../core/guide/Step';
import { AvatarSpineType } from '../../core/guide/talkData';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import type { Point } from '../../engine/scene/Node';
import { Skeleton } from '../../engine/scene/ui/Skeleton';
import { walk } from './walk';

const speed = 120;
const cleaningSpeed = 100;
/** The pet stays this far behind. */
const petDistance = 70;

/** One of the two who come to the dirty street of a new game. */
export class GuideRoleCtr extends Hearing {
  spine!: Skeleton;
  private who = AvatarSpineType.avatar;

  override onLoad(): void {
    this.spine = this.getComponent(Skeleton)!;
    this.hear(GameEvent.GoClean, this.goClean);
  }

  /**
   * The first point is skipped and the second is where the figure appears, so at least two are
   * needed. For the pet every x is 70 less: a point at 500 becomes 430.
   */
  SetData(points: readonly Point[], arrived: (() => void) | null, who: AvatarSpineType): void {
    this.who = who;
    const isPet = who === AvatarSpineType.pet;
    const behind = isPet ? petDistance : 0;
    const [start, ...way] = points.slice(1).map(({ x, y }) => ({ x: x - behind, y }));
    this.node.setPosition(start.x, start.y);
    this.spine.timeScale = 1.3;
    this.go(way, speed, () => {
      this.spine.timeScale = 1;
      this.spine.setAnimation(0, isPet ? 'shock' : 'fear', false);
      arrived?.();
    });
  }

  private goClean(): void {
    // GoClean is ignored at any other step.
    if (smc.account.AccountModel.guideStep !== Step.sweep) return;
    const { x, y } = this.node;
    const isPet = this.who === AvatarSpineType.pet;
    // The pet runs 150 to the right and turns back to 50, while the avatar goes straight to its
    // place.
    const way = isPet
      ? [
          { x: x + 150, y: y - 50 },
          { x: x + 50, y: y - 50 },
        ]
      : [{ x: x + 100, y: y + 50 }];
    this.go(way, isPet ? speed : cleaningSpeed, () => {
      this.node.active = false;
      this.node.destroy();
      // Sent once the figure is gone, and tells listeners which of the two has arrived.
      services.message.dispatchEvent(GameEvent.ShowClean, this.who);
    });
  }

  private go(way: readonly Point[], speed: number, then: () => void): void {
    this.spine.setAnimation(0, 'walk', true);
    walk(this.spine, way, speed, then);
  }
}
