import { Component } from '../scene/Component';
import { tree } from '../scene/SceneTree';
import { now } from './wallClock';

/** The game's clock and the timed callbacks that belong to no screen. */
export class TimerService extends Component {
  private hiddenAt = 0;
  private hidden = 0;

  /** Milliseconds since the epoch: the clock of every saved time. */
  getLocalTime(): number {
    return now();
  }

  /** Milliseconds since the game started, time in the background included. */
  getTime(): number {
    return Math.floor(tree.time * 1000 + this.hidden);
  }

  /** The game goes to the background. */
  save(): void {
    this.hiddenAt ||= now();
  }

  /** The game comes back. */
  load(): void {
    // A clock that was set back meanwhile counts as no time.
    if (this.hiddenAt) this.hidden += Math.max(0, now() - this.hiddenAt);
    this.hiddenAt = 0;
  }
}
