/*
 * Slides two mirrored wings inwards in half a second, holds them for as long and slides them out
 * again, after which they are hidden. Loading and play both go through rest, so a run that starts
 * during another begins with open wings and no old tween.
 */
import { GameEvent } from '../../../core/GameEvent';
import { Hearing } from '../../../core/screens/Hearing';
import { dissolve } from '../../../engine/scene/dissolve';
import type { Node } from '../../../engine/scene/Node';
import { stopTweens, tween } from '../../../engine/scene/tween/Tween';

const closed = 190;
const open = 620;

/** Two wings that close and open again while the field changes behind them. */
export class Doors extends Hearing {
  changeSpLeft!: Node;
  changeSpRight!: Node;

  override onLoad(): void {
    this.hear(GameEvent.playChangeAni, this.play);
    this.rest();
  }

  /** Comes before the change, which shows until they have closed. */
  play(): void {
    dissolve();
    this.rest();
    for (const [wing, side] of this.wings) {
      wing.active = true;
      tween(wing)
        .to(0.5, { x: side * closed }, { easing: 'quadIn' })
        .delay(0.5)
        .to(0.5, { x: side * open }, { easing: 'quadOut' })
        .call(() => {
          wing.active = false;
        })
        .start();
    }
  }

  private rest(): void {
    for (const [wing, side] of this.wings) {
      stopTweens(wing);
      wing.x = side * open;
      wing.active = false;
    }
  }

  /**
   * The number is the side: closed puts the left wing at x = -190 and the right one at 190.
   */
  private get wings(): [Node, number][] {
    return [
      [this.changeSpLeft, -1],
      [this.changeSpRight, 1],
    ];
  }
}
