import { StringUtil } from '../../core/StringUtil';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { Sprite } from '../../engine/scene/ui/Sprite';

/** Where the clock stands when the time is up, and how far off it begins. */
const end = -200;
const way = 380;

/** Tells when the last monster of a stage is due. Nothing happens at 0. */
export class Countdown extends Component {
  timeLabel!: Label;
  proSp!: Sprite;
  icSp!: Node;
  private left = 0;
  private whole = 0;

  begin(seconds: number): void {
    this.left = this.whole = seconds;
    this.show();
    if (seconds > 0) this.schedule(this.tick, 1, seconds - 1);
  }
  stop(): void {
    this.unscheduleAllCallbacks();
  }

  private readonly tick = (): void => {
    this.left--;
    this.show();
  };

  private show(): void {
    const share = this.whole > 0 ? this.left / this.whole : 0;
    this.timeLabel.text = StringUtil.formatTime(this.left);
    this.proSp.fillRange = share;
    this.icSp.x = end + share * way;
  }
}
