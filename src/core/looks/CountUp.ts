import { Component } from '../../engine/scene/Component';
import type { Label } from '../../engine/scene/ui/Label';
import { DropType } from '../enums/DropType';
import { StringUtil } from '../StringUtil';
import { Landing } from './Landing';

/** Of these there are so many that they are written short. Of the rest each piece counts, and is seen to go. */
const coins: ReadonlySet<DropType> = new Set([DropType.copper, DropType.gold, DropType.silver]);

/** The share of the way that is left after a second. */
const rest = 0.00001;

/** Lets an amount run to its new value, once what has been won is there. */
export class CountUp extends Component {
  label!: Label;
  kind = DropType.copper;
  private amount = Number.NaN;
  private goal = 0;

  show(amount: number): void {
    this.goal = amount;
    if (Number.isNaN(this.amount)) this.write(amount);
  }

  override update(dt: number): void {
    const { amount, goal } = this;
    if (amount === goal || Number.isNaN(amount) || Landing.isAwaited(this.kind)) return;
    const left = (goal - amount) * rest ** dt;
    this.write(Math.abs(left) < Math.max(1, Math.abs(goal) / 2000) ? goal : goal - left);
  }

  private write(amount: number): void {
    this.amount = amount;
    const whole = Math.floor(amount);
    this.label.text = coins.has(this.kind) ? StringUtil.numberToThousand(whole) : whole;
  }
}
