import { GameEvent } from '../../core/GameEvent';
import { Hearing } from '../../core/screens/Hearing';
import { dissolve } from '../../engine/scene/dissolve';
import { Node } from '../../engine/scene/Node';
import { Skeleton } from '../../engine/scene/ui/Skeleton';
import { skeleton } from '../../engine/services/skeletons';
import { playOnce } from '../playOnce';

/** From the begin of a star's smoke until it hides what changes. */
export const underSmoke = 0.2;
/** What the smoke covers at its own size. */
const smokeWidth = 240;
/** The puffs lie below their origin. */
const smokeHeight = 38;

/** Something on the street that wears the look of a facility, and changes with it. */
export abstract class NewLook extends Hearing {
  facilityId = 0;

  /** Draws the look that was chosen. */
  protected abstract dress(): void;

  override onLoad(): void {
    this.hear(GameEvent.ChangeShopDecorate, this.change);
    this.hear(GameEvent.StallStarUpgreade, (_, id) => {
      if (id === this.facilityId) this.raised();
    });
  }

  protected raised(): void {
    this.scheduleOnce(() => this.change(), underSmoke);
  }

  private change(): void {
    dissolve();
    this.dress();
  }

  protected smoke(): void {
    const { node } = this;
    const effect = node.addChild(new Node('smoke')).addComponent(Skeleton);
    const scale = Math.max(1, Math.min(1.5, node.width / smokeWidth));
    effect.node.scale = scale;
    effect.node.y = smokeHeight * scale;
    effect.data = skeleton('spine/am_stallUp/am_stallUp');
    playOnce(effect, 'am_starUp', () => effect.node.destroy());
  }
}
