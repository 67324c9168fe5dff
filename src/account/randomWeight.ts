import { entryAt } from '../core/GameTool';
import { random } from '../engine/services/random';

/**
 * The index of one entry, picked by weight. The draw is a whole number, so that small weights have chances of
 * their own; the discounts of the black market are made for them.
 */
export function randomWeight(weights: readonly number[]): number {
  const whole = weights.reduce((total, weight) => total + weight, 0);
  return entryAt(weights, Math.floor(random() * whole));
}
