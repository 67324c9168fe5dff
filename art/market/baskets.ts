import { circle, INK, light, line, mix, palette, rect, shade, shape } from '../kit/ink';
import { woven } from './stage';

const straw = '#dca866';

/** An open basket without its front, which stands before the goods. */
export function basketBack(): string {
  return (
    rect(4, 4, 232, 124, 34, mix(straw, 0.1)) +
    rect(15, 14, 210, 106, 26, '#80523a', 2.5) +
    `<path d="M18 60 V40 Q18 17 41 17 H199 Q222 17 222 40 V60 Q120 34 18 60z" fill="${INK}" opacity=".35"/>` +
    line('M24 10 H120 M140 10 H170', 3, light(straw))
  );
}

export const basketFront = (): string => woven(6, 8, 228, 40, straw);

/** Shines around the basket that would take what the player holds. */
export const basketGlow = (): string =>
  `<rect x="7" y="7" width="242" height="152" rx="42" fill="#ffe27a" opacity=".45"/>` +
  `<rect x="9" y="9" width="238" height="148" rx="40" fill="none" stroke="#fff2b0" stroke-width="7"/>`;

export const plank = (wood: string): string =>
  rect(-4, 2, 72, 20, 0, light(wood)) +
  rect(-4, 22, 72, 14, 0, shade(wood)) +
  line('M0 7 H64', 3, mix(wood, 0.6));

/** Marks how far the longest chain has come. */
export const knife = (): string =>
  shape('M10 4 H46 Q50 4 50 9 V44 Q30 52 10 40z', '#dfe6ea') +
  line('M16 10 V36', 3, '#ffffff') +
  rect(22, 44, 14, 30, 6, palette.wood) +
  circle(29, 64, 2.6, palette.gold, 1.5);

/** The badge on which a chain counts. */
export function comboBadge(): string {
  const rays = Array.from({ length: 14 }, (_, i) => {
    const [a, r] = [(i * Math.PI) / 7, 92];
    const at = (turn: number, radius: number) =>
      `${100 + Math.cos(turn) * radius} ${100 + Math.sin(turn) * radius}`;
    return `${i ? 'L' : 'M'}${at(a, r)} L${at(a + Math.PI / 14, 74)}`;
  });
  return (
    shape(`${rays.join(' ')}z`, palette.amber, 4) +
    circle(100, 100, 64, palette.red) +
    circle(100, 97, 56, mix(palette.red, 0.14), 0)
  );
}
