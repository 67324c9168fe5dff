import type { ShopPaths } from '../shop/pathData';

/** What guests must know of a street beyond its routes. */
export interface Street {
  /** The last stall: where guests are asked how it was. */
  reviewStall: number;
  /** The node of the route at which the gold boy steps aside, and how far: no button may lie over him there. */
  boyStop: number;
  boyAside: { x: number; y: number };
  /** Stalls up to this number stand on the left. */
  lastLeftStall: number;
  /** The guest layer of a stall's queue, where it is not that of the route beside it. */
  queueLayers: Readonly<Record<number, number>>;
}

const fourStalls: Street = {
  reviewStall: 4,
  boyStop: 6,
  boyAside: { x: 200, y: 70 },
  lastLeftStall: 2,
  queueLayers: { 2: 3, 3: 4 },
};

const sixStalls: Street = {
  reviewStall: 6,
  boyStop: 8,
  boyAside: { x: 200, y: 40 },
  lastLeftStall: 3,
  queueLayers: { 2: 3, 3: 4, 4: 5, 5: 6 },
};

/** Told by the route itself: for a moment the shop's level is already that of a street still to be built. */
export function streetOf({ rootPath }: ShopPaths): Street {
  return rootPath.some(({ checkId }) => checkId === sixStalls.reviewStall) ? sixStalls : fourStalls;
}
