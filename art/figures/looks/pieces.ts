import { circle, ellipse, line, place, shade, shape } from '../../kit/ink';
import { type Headwear, headwear } from '../kit/headwear';

/** Headgear drawn around the middle of the head, put on. */
export const worn = (hat: Headwear, colour: string): string => place(headwear[hat](colour), 0, -65);

/** An animal's face: pale around the eyes so that they show, a nose and whiskers. */
export function muzzle(pale: string, patch: string): string {
  return (
    ellipse(-14, -60, 8, 9, patch, 0) +
    ellipse(7, -60, 8, 9, patch, 0) +
    ellipse(-3.5, -50.5, 11.5, 7.5, pale, 0) +
    ellipse(-3.5, -55, 3, 2, '#6d3f3c', 0) +
    line('M-21 -52 l-8 -2 M-21 -49 l-8 1 M14 -52 l9 -2 M14 -49 l9 1', 1.8, pale)
  );
}

export const moustache = (colour: string): string =>
  line('M-15 -51.5 Q-9 -57 -3.5 -53.8 Q2 -57 8 -51.5', 3.4, colour);

/** Lies over the chin; the mouth shows above it. */
export const longBeard = (colour: string): string =>
  shape('M-24 -52 Q-16 -46 -3.5 -46.500 Q9 -46 18 -52 Q18 -36 -3.5 -24 Q-24 -36 -24 -52z', colour, 2.6) +
  line('M-10 -40 Q-8 -34 -5 -31 M4 -41 Q3 -35 0 -31', 2, shade(colour)) +
  line('M-9 -44.500 q5.500 5 11 0', 2.4);

export const glasses = (): string =>
  circle(-14, -60, 8.6, 'none', 2.4) + circle(7, -60, 8.6, 'none', 2.4) + line('M-5.4 -61 h3.8', 2.4);

/** Ears that hang. */
export const floppyEars = (colour: string): string =>
  [-1, 1]
    .map((side) =>
      place(shape('M16 -88 Q34 -92 38 -70 Q38 -54 30 -54 Q24 -56 25 -70 Q24 -80 16 -88z', colour), 0, 0, [
        side,
        1,
      ]),
    )
    .join('');

/** A row of scales over a robe. */
export const scales = (colour: string): string =>
  [-18, -9, 0, 9, 18].map((x) => `<path d="M${x - 4.5} -13 a4.5 5 0 0 0 9 0z" fill="${colour}"/>`).join('');
