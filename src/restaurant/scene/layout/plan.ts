import type { Point } from '../../../engine/scene/Node';

/** Where things stand on a street, in the frame of its routes. */
export interface Plan {
  /** The whole map, and how much of it lies below the frame's origin. */
  height: number;
  below: number;
  /** The feet of the houses at the street's end. */
  houses: number;
  /** The aisle that crosses above the stalls. */
  crossing: number;
  /** The turn of the belt. */
  beltTop: number;
  /** By the stalls' numbers. */
  stalls: readonly Point[];
  /** Pairs of stalls from the back to the front, with the guest layers before each. */
  rows: readonly { stalls: readonly number[]; layers: readonly number[] }[];
}

export const smallStreet: Plan = {
  height: 1821,
  below: 640,
  houses: 590,
  crossing: 417,
  beltTop: 319.2,
  stalls: [
    { x: -182, y: -197 },
    { x: -182, y: 147 },
    { x: 180, y: 146 },
    { x: 180, y: -197 },
  ],
  rows: [
    { stalls: [2, 3], layers: [3, 4, 1] },
    { stalls: [1, 4], layers: [2] },
  ],
};

export const largeStreet: Plan = {
  height: 2124,
  below: 640,
  houses: 893,
  crossing: 720,
  beltTop: 655.4,
  stalls: [
    { x: -182, y: -186 },
    { x: -182, y: 155 },
    { x: -182, y: 484 },
    { x: 180, y: 484 },
    { x: 180, y: 156 },
    { x: 180, y: -186 },
  ],
  rows: [
    { stalls: [3, 4], layers: [4, 5] },
    { stalls: [2, 5], layers: [3, 6, 1] },
    { stalls: [1, 6], layers: [2] },
  ],
};

/** The lanes of the belt: up on the left of the canal, down on its right. */
export const lanes = { left: -48.459, right: 40.031, bottom: -298, start: -198, end: 188 };
