import { ellipse, line, place } from '../../kit/ink';
import { type Hat, hats } from '../../people/hats';

/** Headgear drawn around the middle of the head, put on. */
export const worn = (hat: Hat, colour: string): string => place(hats[hat](colour), 0, -65);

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
