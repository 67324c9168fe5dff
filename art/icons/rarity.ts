import { circle, light, line, mix, palette, place, rect, shade, shape } from '../kit/ink';
import { star } from './money';

/** Common, fine, rare, precious and legendary: the colours of everything that has a rank, from 1 on. */
export const rarities = ['#7fb88a', '#6a9bd4', '#a583cf', '#f0a63a', '#e4604c'];
/** An empty slot. */
export const NO_RANK = '#cdb493';

/** The square behind an icon, 112 by 112, with a richer edge for higher ranks. */
export function tile(colour: string, rank = 0): string {
  const corner = (x: number, y: number) => place(star('#fff2c0', 8), x, y);
  return (
    rect(2, 2, 108, 108, 22, mix(colour, -0.2), 4) +
    rect(8, 8, 96, 96, 17, mix(colour, 0.42), 0) +
    shape('M8 70 Q56 92 104 70 V87 Q104 104 87 104 H25 Q8 104 8 87z', mix(colour, 0.22), 0) +
    line('M18 32 Q18 18 32 18', 4, mix(colour, 0.75)) +
    (rank >= 3 ? corner(96, 16) : '') +
    (rank >= 4 ? corner(16, 96) : '') +
    (rank >= 5 ? corner(96, 96) : '')
  );
}

/** A frame for reward cells, 112 by 112: paler inside than a tile, so that counts stay readable. */
export function cellFrame(colour: string): string {
  return (
    rect(2, 2, 108, 108, 24, colour, 4) +
    rect(5, 5, 102, 102, 21, light(colour), 0) +
    rect(6, 9, 100, 98, 19, colour, 0) +
    rect(11, 11, 90, 90, 16, mix(colour, 0.72), 0)
  );
}

/** A tag for a rank's name, 120 by 40. */
export function plate(colour: string): string {
  return (
    shape('M14 2 H106 L118 20 L106 38 H14 L2 20z', colour) +
    line('M20 9 H100', 3, mix(colour, 0.5)) +
    shape('M9 28 H111 L105 36 H15z', shade(colour), 0)
  );
}

/** The head of a card that explains an item, 440 by 84. */
export function titleStrip(colour: string): string {
  return (
    shape('M2 84 V30 Q2 2 30 2 H410 Q438 2 438 30 V84z', colour, 4) +
    shape('M4 68 H436 V82 H4z', shade(colour), 0) +
    line('M18 28 Q20 15 32 13 H200', 4, mix(colour, 0.45)) +
    circle(410, 28, 26, light(colour), 0) +
    circle(376, 50, 15, light(colour), 0)
  );
}

/** The five-pointed badge that holds a level's number, 84 by 84. */
export function levelBadge(colour: string): string {
  return place(star(colour, 40), 42, 44);
}

export function ribbonBadge(colour: string): string {
  return (
    shape('M14 52 L6 82 L22 76 L30 88 L40 60z M70 52 L78 82 L62 76 L54 88 L44 60z', shade(colour)) +
    circle(42, 38, 35, mix(colour, -0.25)) +
    circle(42, 36, 32, colour, 0) +
    circle(42, 36, 24, palette.cream, 2.5)
  );
}
