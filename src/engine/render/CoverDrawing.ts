import { Graphics } from 'pixi.js';
import type { Cover, Hole } from '../scene/ui/Cover';
import type { Drawing } from './Drawing';

export class CoverDrawing implements Drawing {
  readonly display = new Graphics();
  scaleX = 1;
  scaleY = 1;
  offsetX = 0;
  offsetY = 0;

  constructor(private readonly cover: Cover) {
    this.refresh();
  }

  refresh(): void {
    const { node, color, hole } = this.cover;
    const { width, height, anchorX, anchorY } = node;
    const left = -width * anchorX;
    const top = -height * (1 - anchorY);
    this.display.clear();
    if (hole)
      for (const piece of around(hole, left, top, left + width, top + height)) this.display.poly(piece);
    else this.display.rect(left, top, width, height);
    this.display.fill(color);
  }
}

/**
 * The area but for the hole, in pieces that meet along upright and level lines only: along slanting ones single
 * pixels would belong to two pieces, and show as dark specks.
 */
function around(hole: Readonly<Hole>, left: number, top: number, right: number, bottom: number): number[][] {
  const x = [hole.x - hole.width / 2, hole.x + hole.width / 2];
  const y = [-hole.y - hole.height / 2, -hole.y + hole.height / 2];
  // A hole may reach over the edge.
  const [from, to] = [Math.min(left, x[0]), Math.max(right, x[1])];
  const radius = Math.min(hole.radius, hole.width / 2, hole.height / 2);
  const corners = x.flatMap((atX, i) =>
    y.map((atY, j) => corner(atX, atY, i ? -radius : radius, j ? -radius : radius)),
  );
  return [
    box(from, Math.min(top, y[0]), to, y[0]),
    box(from, y[0], x[0], y[1]),
    box(x[1], y[0], to, y[1]),
    box(from, y[1], to, Math.max(bottom, y[1])),
    ...corners,
  ];
}

const box = (left: number, top: number, right: number, bottom: number): number[] => [
  ...[left, top],
  ...[right, top],
  ...[right, bottom],
  ...[left, bottom],
];

/** What a rounding leaves of a corner; the signs of the radii tell where the hole lies from there. */
function corner(x: number, y: number, radiusX: number, radiusY: number): number[] {
  const steps = Math.max(4, Math.ceil(Math.sqrt(Math.abs(radiusX))));
  const arc = Array.from({ length: steps + 1 }, (_, i) => {
    const angle = (i / steps) * (Math.PI / 2);
    return [x + radiusX * (1 - Math.sin(angle)), y + radiusY * (1 - Math.cos(angle))];
  });
  return [x, y, ...arc.flat()];
}
