import { giveBack, takeNode } from '../../core/pools';
import type { Node, Point } from '../../engine/scene/Node';
import { Skeleton } from '../../engine/scene/ui/Skeleton';

interface Play {
  parent: Node;
  at: Point;
  pace: number;
  /** Goes on until `end`; others are over with their animation. */
  isEndless?: boolean;
  hear?: (event: string) => void;
  ended?: () => void;
}

/** A moving picture of a blow, from a pool. */
export class Effect {
  readonly node: Node;
  private readonly figure: Skeleton;

  /** A kept one waits for the next blow, instead of going back after each. */
  constructor(
    private readonly key: string,
    private readonly isKept = false,
  ) {
    this.node = takeNode(key);
    this.node.active = false;
    this.figure = this.node.getComponent(Skeleton)!;
  }

  get isPlaying(): boolean {
    return this.node.active;
  }

  play({ parent, at, pace, isEndless = false, hear, ended }: Play, animation = 'animation'): void {
    const { node, figure } = this;
    if (node.parent !== parent) parent.addChild(node);
    this.turnTo(at, hear);
    figure.timeScale = pace;
    node.active = true;
    if (isEndless) {
      figure.setCompleteListener(null);
      figure.setAnimation(0, animation, true);
    } else this.finish(animation, ended);
  }

  /** What plays goes on at another place and for another blow. */
  turnTo({ x, y }: Point, hear?: (event: string) => void): void {
    this.node.setPosition(x, y);
    this.figure.setEventListener(hear ?? null);
  }

  /** Plays this once more, and is gone. */
  finish(animation: string, ended?: () => void): void {
    this.figure.setCompleteListener(() => {
      this.end();
      ended?.();
    });
    this.figure.setAnimation(0, animation, false);
  }

  end(): void {
    this.figure.setCompleteListener(null);
    if (this.isKept) this.node.active = false;
    else giveBack(this.key, this.node);
  }
}
