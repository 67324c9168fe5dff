/*
 * Paints a room from back to front, wall, window, shelves, floor and lamps, and cuts it to a
 * rounded frame. The helpers draw in the room's own coordinates and may run past its edges, since
 * the clip removes the excess; the frame's outline is added outside the clip to keep its full
 * width. `FLOOR` ties the wall's boards to the floor that begins there.
 */
import { circle, clip, ellipse, INK, light, line, mix, palette, place, rect, shade, shape } from '../kit/ink';
import { glow, lantern } from '../street/lantern';

export const OFFICE = { width: 640, height: 330 };

const { width: W, height: H } = OFFICE;
const { wood, darkWood, red, gold, jade, blue, china } = palette;
const FLOOR = 246;

/** Where the shopkeepers work: ledgers and jars on the shelves, the evening in the window. */
export function keepersOffice(): string {
  const frame = `M4 22 Q4 4 22 4 H${W - 22} Q${W - 4} 4 ${W - 4} 22 V${H - 22} Q${W - 4} ${H - 4} ${W - 22} ${H - 4} H22 Q4 ${H - 4} 4 ${H - 22}z`;
  // The lamps hang at a third and two thirds of the width, with the glow behind the lantern.
  const lamps = [W / 3, (W * 2) / 3].map(
    (x) => place(glow(90, '#ffd27a', 0.75, 'office'), x, 60) + place(lantern(true), x, 6, 1.05),
  );
  return (
    clip(
      frame,
      wall() + window() + shelf(112) + place(shelf(112), W, 0, [-1, 1]) + floor() + lamps.join(''),
    ) + shape(frame, 'none', 4)
  );
}

function wall(): string {
  const boards = Array.from({ length: 9 }, (_, i) => line(`M${i * 80} 0 V${FLOOR}`, 2.4, '#d9a973'));
  return (
    `<rect width="${W}" height="${H}" fill="#e9bf88"/>` +
    boards.join('') +
    rect(-10, 196, W + 20, 60, 0, darkWood) +
    line(`M0 203 H${W}`, 4, light(darkWood))
  );
}

/** A round window with a lattice, as in a tea house. */
function window(): string {
  // Drawn twice below, 7 wide and then 3 in wood, which leaves a rim of 2. It reaches to 62, past
  // the pane's radius of 58, so the clip trims its ends to the circle.
  const lattice = 'M-62 -22 H62 M-62 22 H62 M-22 -62 V62 M22 -62 V62 M-22 -22 H22 V22 H-22z';
  const round = `M-58 0 A58 58 0 1 0 58 0 A58 58 0 1 0 -58 0z`;
  return place(
    circle(0, 0, 66, wood) +
      clip(
        round,
        `<rect x="-60" y="-60" width="120" height="120" fill="#ffd999"/>` +
          ellipse(16, -8, 20, 20, '#fff3cf', 0) +
          `<path d="M-60 34 Q-30 6 0 26 T60 16 V60 H-60z" fill="#e3a08b"/>` +
          line(lattice, 7) +
          line(lattice, 3, wood),
      ) +
      circle(0, 0, 58, 'none'),
    W / 2,
    104,
  );
}

/**
 * `x` is the middle of the shelf. The second one is this drawing mirrored from the right edge, so
 * 112 becomes 640 - 112 = 528.
 */
function shelf(x: number): string {
  const board = (y: number) => rect(x - 90, y, 180, 12, 3, wood, 2.6);
  // What a book gains in height it starts higher, so its foot stays at 94, on the board: 56 + 38,
  // 51 + 43, 46 + 48.
  const books = [red, jade, gold, blue, jade].map((colour, i) =>
    rect(x - 78 + i * 15, 56 - (i % 3) * 5, 14, 38 + (i % 3) * 5, 3, colour, 2.4),
  );
  const scrolls = [0, 1, 2].map((i) => circle(x + 22 + i * 20, 84 - (i === 1 ? 0 : 2), 9, '#fff0cf', 2.4));
  const jars = [china, mix(blue, 0.5), china].map((colour, i) => {
    const at = x - 56 + i * 56;
    return (
      shape(
        `M${at - 14} 134 Q${at - 24} 162 ${at - 12} 168 H${at + 12} Q${at + 24} 162 ${at + 14} 134z`,
        colour,
        2.6,
      ) +
      ellipse(at, 133, 11, 5, red, 2.4) +
      line(`M${at - 13} 152 H${at + 13}`, 3, blue)
    );
  });
  return board(94) + books.join('') + scrolls.join('') + board(168) + jars.join('');
}

function floor(): string {
  // The planks spread from the middle by 1.2 towards the viewer: the one at 70 ends at 320 - 250 *
  // 1.2 = 20, the one at 320 stays upright.
  const planks = [70, 200, 320, 440, 570].map((x) =>
    line(`M${x} ${FLOOR} L${W / 2 + (x - W / 2) * 1.2} ${H}`, 2.4, shade(wood)),
  );
  return (
    rect(-10, FLOOR, W + 20, H, 0, mix(wood, 0.12)) +
    planks.join('') +
    ellipse(W / 2, 298, 250, 24, mix(red, 0.1), 3) +
    `<ellipse cx="${W / 2}" cy="298" rx="234" ry="17" fill="none" stroke="${gold}" stroke-width="3"/>` +
    `<path d="M0 ${FLOOR} H${W} V${FLOOR + 8} H0z" fill="${INK}" opacity=".14"/>`
  );
}
