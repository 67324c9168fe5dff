import { Component } from '../../engine/scene/Component';
import { stopTweens, tween } from '../../engine/scene/tween/Tween';
import { AudioType } from '../enums/AudioType';
import { DropType } from '../enums/DropType';
import { services } from '../services';

/** In the order in which they came: the last one lies over the others. */
const open: Landing[] = [];

/** Where the player's goods of one kind are counted: what has been won flies here. */
export class Landing extends Component {
  kind = DropType.copper;
  /** How much it grows for a moment when something lands. */
  swell = 4 / 3;
  private rest = 1;
  private flights = 0;

  static of(kind: DropType): Landing | undefined {
    return open.findLast((one) => one.kind === kind);
  }

  /** Whether some of it is still in the air: its number waits. */
  static isAwaited(kind: DropType): boolean {
    return open.some((one) => one.kind === kind && one.flights > 0);
  }

  override onLoad(): void {
    this.rest = this.node.scaleX;
  }
  override onEnable(): void {
    open.push(this);
  }
  override onDisable(): void {
    open.splice(open.indexOf(this), 1);
    this.unscheduleAllCallbacks();
    this.flights = 0;
  }

  /** Something arrives in so many seconds. */
  expect(seconds: number): void {
    this.flights++;
    this.scheduleOnce(() => {
      this.flights--;
      services.audio.playEffect(AudioType.Sound_4);
      this.pulse();
    }, seconds);
  }

  pulse(): void {
    const { node, rest, swell } = this;
    stopTweens(node);
    tween(node)
      .to(0.05, { scale: rest * swell })
      .to(0.05, { scale: rest })
      .start();
  }
}
