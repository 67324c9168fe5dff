/*
 * Paints a small scene from back to front, sky, hills, house, tree, ground, light and stone, and
 * cuts it to a rounded frame. The frame's path serves twice: as the clip, and then outside it as
 * an outline, which the clip would otherwise halve.
 */
import { clip, ellipse, line, mix, palette, place, rect, shape } from '../kit/ink';
import { house } from '../street/house';
import { glow } from '../street/lantern';
import { tree } from '../street/scenery';

export const COURTYARD = { width: 620, height: 290 };

const { width: W, height: H } = COURTYARD;
/**
 * House and tree are set 4 and 10 below this line, and the ground painted after them hides their
 * feet.
 */
const GROUND = 206;

/** Where the hero tries on new clothes: a courtyard under blossoms, with a round stone to stand on. */
export function courtyard(): string {
  const frame = `M4 22 Q4 4 22 4 H${W - 22} Q${W - 4} 4 ${W - 4} 22 V${H - 22} Q${W - 4} ${H - 4} ${W - 22} ${H - 4} H22 Q4 ${H - 4} 4 ${H - 22}z`;
  const stone = palette.stone;
  const home = house({
    width: 300,
    storeys: [96],
    wall: '#f7e3bd',
    roof: '#5f8f88',
    bays: ['wrow'],
    ornament: '#3f6f68',
  });
  // Largest first, as the smaller ring lies on it.
  const rings = [
    [112, 28, mix(stone, 0.3), 3],
    [94, 21, mix(stone, 0.5), 0],
  ] as const;
  return (
    clip(
      frame,
      `<rect width="${W}" height="${H}" fill="#a7d9d6"/>` +
        `<path d="M0 90 Q160 50 320 84 T620 70 V220 H0z" fill="#c9e6cf"/>` +
        place(home, 440, GROUND + 4) +
        place(tree(), 60, GROUND + 10, 1.1) +
        rect(-10, GROUND, W + 20, 110, 0, '#e6cfa4') +
        line(
          `M40 ${GROUND + 30} h60 M420 ${GROUND + 58} h80 M330 ${GROUND + 22} h50 M20 ${GROUND + 66} h40`,
          3,
          '#cfb283',
        ) +
        place(glow(170, '#fff8dc', 0.8, 'yard'), 165, 150) +
        rings.map(([rx, ry, fill, ink]) => ellipse(165, 250, rx, ry, fill, ink)).join(''),
    ) + shape(frame, 'none', 4)
  );
}
