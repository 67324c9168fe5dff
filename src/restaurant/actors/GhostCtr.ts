/*
 * Plays a ghost in the lesson about the cat: it walks in along posList, then lifts the cat or
 * attacks when told to. The owner has to set id and posList before calling moveToPos.
 */
import { guide } from '../../core/guide/guide';
import { AvatarFaceType, AvatarSpineType, talkData } from '../../core/guide/talkData';
import { Component } from '../../engine/scene/Component';
import type { Node, Point } from '../../engine/scene/Node';
import { Skeleton } from '../../engine/scene/ui/Skeleton';
import { walk } from './walk';

const speed = 80;
const attackTime = 2;

/** A ghost that comes for the shop's cat. */
export class GhostCtr extends Component {
  id = 0;
  posList: readonly Point[] = [];
  cat: Node | null = null;

  private get spine(): Skeleton {
    return this.getComponent(Skeleton)!;
  }

  moveToPos(): void {
    this.spine.setAnimation(0, 'monster_walk1', true);
    walk(this.spine, this.posList, speed, () => {
      this.spine.setAnimation(0, 'idle', true);
      // Just one ghost starts the talk, so several arriving do not each start it.
      if (this.id === 2) guide.talk(new talkData(AvatarSpineType.pet, 850201, AvatarFaceType.cry));
    });
  }

  /** Shows whom it has caught. */
  lift(): void {
    if (this.cat) this.cat.active = true;
    this.spine.setAnimation(0, 'lift', false);
  }

  /**
   * The attack loops until the timer puts the ghost back to idle.
   */
  attact(): void {
    this.spine.setAnimation(0, 'attack', true);
    this.scheduleOnce(() => this.spine.setAnimation(0, 'idle', true), attackTime);
  }
}
