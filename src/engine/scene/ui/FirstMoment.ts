import { Component } from '../Component';
import { tree } from '../SceneTree';
import type { TouchEvent } from '../touch/TouchEvent';

/** Seconds for which a board takes no tap. */
const shortest = 0.4;
/** The same for a player who taps on. */
const longest = 1;

/** The boards that take no tap yet. */
export const newBoards = new Set<FirstMoment>();

/**
 * A board that has just opened takes no tap for its first moment: who still taps at what lay there
 * before answers no question that he has not seen, and doesn't leave it either.
 */
export class FirstMoment extends Component {
  private age = 0;
  private quiet = 0;

  override onEnable(): void {
    newBoards.add(this);
    this.age = this.quiet = 0;
    this.node.takesAll = true;
    this.node.intercept = (event) => this.refuse(event);
    this.schedule(this.pass);
  }

  override onDisable(): void {
    this.end();
  }

  private refuse(event: TouchEvent): void {
    this.quiet = 0;
    tree.touches.capture(event.id, this.node);
  }

  private readonly pass = (seconds: number): void => {
    this.age += seconds;
    this.quiet += seconds;
    if (this.quiet >= shortest || this.age >= longest) this.end();
  };

  private end(): void {
    if (!newBoards.delete(this)) return;
    this.node.takesAll = false;
    this.node.intercept = null;
    this.unschedule(this.pass);
  }
}
