import { heart } from '../icons/money';
import { clip, ellipse, enlarge, line, mix, palette, place, rect, shape } from '../kit/ink';

export const BOX = { width: 400, height: 400 };
/** The heap that grows as hearts come in. Its picture is as wide as the box inside, and as high as it gets. */
export const HEAP = { width: 316, height: 124 };

const { gold, wood, red } = palette;
const INSIDE = 'M42 96 Q42 60 78 60 H322 Q358 60 358 96 V340 H42z';

/** Behind the cat and the hearts. */
export function boxBack(): string {
  return (
    ellipse(200, 384, 178, 13, 'rgba(59,36,23,.2)', 0) +
    shape(INSIDE, '#d9eef0', 4) +
    clip(
      INSIDE,
      `<path d="M42 250 H358 V340 H42z" fill="#c3e0e2"/>` +
        `<path d="M70 40 L170 40 L60 260 V120z" fill="#eaf7f7"/>`,
    )
  );
}

/** Many hearts, thrown in anyhow; the upper ones make no straight edge. */
export function heartHeap(): string {
  const colours = ['#f2626d', red, '#f58aa0', '#ee4f62'];
  const inARow = 8;
  const hearts = Array.from({ length: 5 * inARow }, (_, i) => {
    const row = Math.floor(i / inARow);
    const x = (((i % inARow) + (row % 2) / 2) * HEAP.width) / (inARow - 0.5);
    const tilt = ((i * 7) % 9) - 4;
    return place(enlarge(heart(colours[(i * 3 + row) % 4]), 0.62), x, 26 + row * 29 + tilt, 1, tilt * 6);
  });
  const { width, height } = HEAP;
  return clip(
    `M0 0 H${width} V${height} H0z`,
    `<path d="M0 32 H${width} V${height} H0z" fill="${mix(red, -0.3)}"/>${hearts.join('')}`,
  );
}

/** Before them: glass, gold edges, the lid with its slot, and the stand. */
export function boxFront(): string {
  return (
    `<path d="M58 100 Q58 76 82 76 H118 Q84 120 74 230 L58 250z" fill="#fff" opacity=".5"/>` +
    `<path d="M132 76 H148 Q112 124 100 214 L92 224 Q98 128 132 76z" fill="#fff" opacity=".4"/>` +
    `<path d="M342 200 V322 H300 Q336 280 342 200z" fill="#fff" opacity=".28"/>` +
    `<path d="${INSIDE}" fill="none" stroke="${mix(gold, -0.35)}" stroke-width="15"/>` +
    `<path d="${INSIDE}" fill="none" stroke="${gold}" stroke-width="9"/>` +
    line('M45 150 V100 Q45 66 78 64 H140', 3.5, '#fff2c0') +
    rect(106, 28, 188, 42, 18, red) +
    rect(112, 32, 176, 12, 6, mix(red, 0.35), 0) +
    rect(158, 44, 84, 11, 5.5, '#6b2f26', 2.5) +
    rect(20, 334, 360, 46, 16, wood) +
    rect(28, 338, 344, 11, 5, mix(wood, 0.35), 0) +
    place(enlarge(heart(), 0.44), 200, 359) +
    [90, 310].map((x) => line(`M${x - 34} 361 h18 q8 -9 16 0 q8 9 16 0 h18`, 4, gold)).join('')
  );
}
