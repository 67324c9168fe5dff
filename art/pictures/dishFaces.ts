/*
 * Draws four round faces about 0, 0 and centres them in squares of 72. The position in the list
 * gives the file number, face1 to face4, so the order of the list carries the meaning.
 */
import { circle, ellipse, light, line, mirrored, mix, palette, place, shape } from '../kit/ink';
import type { Picture } from '../kit/Picture';

const size = 72;

/** What guests think of a dish, by its level: from a sigh to stars in their eyes. */
export function pictures(): Picture[] {
  return [
    face('#b9c4cf', dots(), 'M-9 15 Q0 7 9 15'),
    face('#9fce8a', dots(), 'M-9 11 H9'),
    face('#ffd25e', dots(), 'M-12 7 Q0 21 12 7'),
    face('#ff9d6b', mirrored(star(13)), 'M-12 6 Q0 25 12 6 Q0 11 -12 6z', '#a3271a'),
  ].map((svg, i) => ({
    bundle: 'game' as const,
    path: `texture/ChefView/face${i + 1}`,
    width: size,
    height: size,
    svg: place(svg, size / 2, size / 2),
  }));
}

/**
 * A tongue colour turns the mouth from an open stroke into a filled shape, so the path passed with
 * it should be closed, as the fourth face's is.
 */
function face(colour: string, eyes: string, mouth: string, tongue?: string): string {
  const cheeks = mirrored(ellipse(19, 7, 5, 3.5, mix(palette.blush, 0.15), 0));
  return (
    circle(0, 0, 31, colour) +
    `<path d="M-22 -10 A24 24 0 0 1 -6 -24" fill="none" stroke="${light(colour)}" stroke-width="5" stroke-linecap="round"/>` +
    cheeks +
    eyes +
    (tongue ? shape(mouth, tongue) : line(mouth))
  );
}

const dots = () => mirrored(circle(12, -4, 3.6, palette.ink, 0));

/**
 * Ten points, 36 degrees apart, alternate between radius 8 and 3.6. The quarter turn back puts the
 * first tip straight up: for x = 13 it lies at 13, -13.
 */
function star(x: number): string {
  const points = Array.from({ length: 10 }, (_, i) => {
    const r = i % 2 ? 3.6 : 8;
    const turn = (i * Math.PI) / 5 - Math.PI / 2;
    return `${(x + r * Math.cos(turn)).toFixed(1)} ${(-5 + r * Math.sin(turn)).toFixed(1)}`;
  });
  return shape(`M${points.join(' L')}z`, palette.gold, 2);
}
