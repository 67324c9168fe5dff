/*
 * Draws one tall lane for the tug of war, with a camp at each end, distance marks, a rope and a
 * flag halfway. Everything is measured from width, height and camp, so the two ends mirror each
 * other. lane() joins the layers from the ground up.
 */
import { mix, palette, rect, shape } from '../kit/ink';
import type { Picture } from '../kit/Picture';

const width = 104;
const height = 800;
/** The zones at both ends, where those who pull stand. */
const camp = 126;

export function pictures(): Picture[] {
  return [{ bundle: 'game', path: 'texture/territory/lane', width, height, svg: lane() }];
}

/** A strip of ground with a rope: looters pull from the top, servants from the bottom. */
function lane(): string {
  const middle = width / 2;
  const edge = rect(1.5, 1.5, width - 3, height - 3, 18, '#efd3a0', 3);
  // turn is 1 for a camp that grows down from y and -1 for one that grows up. The top camp ends at
  // 3 + 126 = 129 and the bottom one at 797 - 126 = 671. The wavy edge goes back 24 + 25 + 25 + 24
  // = 98, from x 101 to exactly 3, so the path closes along the side.
  const ground = (y: number, colour: string, turn: 1 | -1) => {
    const far = y + turn * camp;
    return (
      `<path d="M3 ${y + turn * 18} Q3 ${y} 20 ${y} H${width - 20} Q${width - 3} ${y} ${width - 3} ${y + turn * 18} V${far} q-12 ${turn * 9} -24 0 t-25 0 t-25 0 t-24 0z" fill="${colour}"/>` +
      `<path d="M16 ${y + turn * 60} q4 -9 8 0 M${width - 26} ${y + turn * 84} q4 -9 8 0" fill="none" stroke="${mix(colour, -0.2)}" stroke-width="4" stroke-linecap="round"/>`
    );
  };
  const marks = Array.from({ length: 9 }, (_, i) => {
    // Nine marks have eight gaps of (800 - 252 - 80) / 8 = 58.5. They run from 166 to 634, and the
    // fifth lies at 400 under the flag.
    const y = camp + 40 + i * ((height - 2 * camp - 80) / 8);
    return `<path d="M14 ${y} h10 M${width - 24} ${y} h10" stroke="#d9b27a" stroke-width="4" stroke-linecap="round"/>`;
  }).join('');
  const strands = Array.from({ length: 45 }, (_, i) => {
    // The last strand starts at 56 + 44 * 15.5 = 738, still on the rope, which ends at 752. A
    // longer rope needs more strands.
    const y = 56 + i * 15.5;
    return `<path d="M${middle - 4} ${y} l8 -6" stroke="${mix('#d49a52', -0.3)}" stroke-width="2.5" stroke-linecap="round"/>`;
  }).join('');
  const rope = rect(middle - 6, 44, 12, height - 92, 6, '#e2ae68', 2.6) + strands;
  return edge + ground(3, '#e8a898', 1) + ground(height - 3, '#a9cf86', -1) + marks + rope + flag(middle);
}

/** Half of the way. */
function flag(x: number): string {
  const y = height / 2;
  return shape(`M${x - 11} ${y - 9} h22 l-5 9 l5 9 h-22 l5 -9z`, palette.red, 2.4);
}
