/*
 * Turns a seeded run of draws into samples, mapping 0..1 onto -1..1.
 */
import { seededChance } from '../../../src/engine/services/random';

export function whiteNoise(length: number, seed: number): Float32Array {
  const random = seededChance(seed);
  return Float32Array.from({ length }, () => random() * 2 - 1);
}
