/*
 * Writes an amount into a label: the first at once, later ones by a short run from the number
 * shown at that moment.
 */
import { StringUtil } from '../../core/StringUtil';
import { stopTweens, tween } from '../../engine/scene/tween/Tween';
import type { Label } from '../../engine/scene/ui/Label';

const duration = 0.4;

/** Lets an amount run to its new value. */
export class CountUp {
  private readonly shown = { amount: 0 };
  private isFilled = false;

  constructor(private readonly label: Label) {}

  show(amount: number): void {
    const { shown } = this;
    // A run from 100 to 200 that is interrupted at 150 goes on from 150.
    stopTweens(shown);
    if (!this.isFilled) {
      this.isFilled = true;
      shown.amount = amount;
      this.write();
      return;
    }
    tween(shown)
      .to(duration, { amount }, { easing: 'quadOut', onUpdate: () => this.write() })
      .start();
  }

  private write(): void {
    // The run may outlast its label.
    if (this.label.isValid) this.label.text = StringUtil.numberToThousand(Math.floor(this.shown.amount), 2);
  }
}
