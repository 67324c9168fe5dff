import type { Point } from '../../engine/scene/Node';

/** A node of a route. */
export class pathData {
  constructor(
    readonly pos: Point = { x: 0, y: 0 },
    /** The guest layer under which a guest on this node is drawn. */
    readonly sortIndex = 0,
    /** The place of the stall `checkId` on the route. */
    readonly isCheckPos = false,
    readonly checkId = 0,
    readonly directControl = false,
    readonly isLeft = false,
  ) {}
}

/** A place in a stall's queue; a stall's first one is the head. */
export class queuePathData {
  constructor(
    readonly stallId = 0,
    readonly pos: Point = { x: 0, y: 0 },
  ) {}
}

/** The routes of a street. Everything that moves reads them; nothing changes them. */
export interface ShopPaths {
  /** The guests' way, from the entrance to the exit. */
  readonly rootPath: readonly pathData[];
  /** The belt, from the cutting station to the washing place. */
  readonly foodPath: readonly pathData[];
  readonly queuePath: readonly queuePathData[];
}
