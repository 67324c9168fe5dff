import { random } from '../engine/services/random';

/**
 * The index of one entry, picked by weight. The draw is a whole number, so that small weights have chances of
 * their own; the discounts of the black market are made for them.
 */
export function randomWeight(weights: readonly number[]): number {
  const drawn = Math.floor(random() * weights.reduce((total, weight) => total + weight, 0));
  let sum = 0;
  const picked = weights.findIndex((weight) => {
    if (weight <= 0) return false;
    sum += weight;
    return sum >= drawn;
  });
  return Math.max(picked, 0);
}
