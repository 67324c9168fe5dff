/*
 * Turns each entry of offers() into a gift icon named by its key, with the drawing's origin moved
 * to the middle of the 140 by 120 picture.
 */
import { offers } from '../icons/offers';
import { place } from '../kit/ink';
import type { Picture } from '../kit/Picture';

export function pictures(): Picture[] {
  return Object.entries(offers()).map(([id, svg]) => ({
    bundle: 'game',
    path: `texture/giftIcon/gift_${id}`,
    width: 140,
    height: 120,
    svg: place(svg, 70, 60),
  }));
}
