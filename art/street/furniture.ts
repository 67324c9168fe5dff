/*
 * Draws the larger furnishings of the street as SVG text, each around an origin of its own so that
 * a caller can place, scale or turn it. Carpet, entry screen and great lantern take a look number,
 * fetch its colours through lookOf and add a motif or tint chosen by the same number; the covered
 * stall, covered belt, cushion, lock board and padlock have fixed colours. Later strings paint
 * over earlier ones, so the order of the concatenation decides what hides what.
 */
import { circle, clip, cord, ellipse, INK, light, line, mix, place, rect, shade, shape } from '../kit/ink';
import { glow, lantern } from './lantern';
import { lookOf } from './looks';

/** The carpet at the street's lower end, seen from above; the origin is its middle. */
export function carpet(look: number): string {
  const { cloth, trim } = lookOf(look);
  const [w, h] = [430, 118];
  const outline = `M${-w / 2 + 14} ${-h / 2} H${w / 2 - 14} L${w / 2} ${h / 2} H${-w / 2}z`;
  // The border follows the carpet's trapezoid, whose upper edge is 14 shorter on either side than
  // the lower one. The same inset is taken from all four sides: inner(9) runs from y = -50 to 50,
  // with its upper corners at x = ±192 and its lower ones at ±206.
  const inner = (inset: number) =>
    `M${-w / 2 + 14 + inset} ${-h / 2 + inset} H${w / 2 - 14 - inset} L${w / 2 - inset} ${h / 2 - inset} H${-w / 2 + inset}z`;
  let fringe = '';
  // Threads start on the slanted sides, so x grows with y: 201.6 at y = -54 and 214.4 at y = 54.
  // The cloth is painted after them and covers their inner ends; a change to the slant of 14 has
  // to be made here as well as in the outline.
  for (let y = -h / 2 + 5; y < h / 2; y += 9) {
    const x = w / 2 - 14 + ((y + h / 2) / h) * 14;
    fringe += line(`M${x} ${y} h9 M${-x} ${y} h-9`, 3.4, trim);
  }
  return (
    fringe +
    shape(outline, cloth) +
    line(inner(9), 4, trim) +
    line(inner(16), 2, mix(cloth, 0.3)) +
    place(weave(look, cloth, trim), 0, 0)
  );
}

/**
 * The carpet's call to lookOf has already thrown for a number without a look, so the default
 * branch stands for look 4. Motifs are centred on the carpet's origin, which is why the caller
 * places the result at 0, 0.
 */
function weave(look: number, cloth: string, trim: string): string {
  const pale = mix(cloth, 0.28);
  const dark = shade(cloth);
  const spots = [-130, 0, 130];
  switch (look) {
    case 1:
      // The three strokes of a motif grow from 68 to 76 to 84 towards the lower edge, in keeping
      // with the carpet's own widening.
      return spots
        .map((x) => line(`M${x - 34} -18 h68 M${x - 38} 0 h76 M${x - 42} 18 h84`, 4, dark))
        .join('');
    case 2:
      return spots
        .map((x) =>
          place(
            shape('M0 -26 L40 0 L0 26 L-40 0z', pale, 0) + shape('M0 -15 L23 0 L0 15 L-23 0z', dark, 0),
            x,
            0,
          ),
        )
        .join('');
    case 3:
      // The petals are turned first and flattened by the outer scale(1 .5) afterwards, so the
      // whole flower lies in the same perspective as the ellipses of 62 by 31 below it. With the
      // two swapped, each petal would be squashed along a different axis.
      return (
        [-140, 140]
          .map((x) =>
            place(
              line('M-28 6 q-8 -16 8 -18 q4 -12 18 -6 q14 -4 16 8 q14 2 8 16z M-12 4 q2 -10 12 -8', 4, trim),
              x,
              2,
            ),
          )
          .join('') +
        ellipse(0, 0, 62, 31, trim, 0) +
        ellipse(0, 0, 52, 24, dark, 0) +
        [0, 60, 120, 180, 240, 300]
          .map(
            (turn) =>
              `<g transform="scale(1 .5)">${place(ellipse(0, -26, 10, 17, trim, 0), 0, 0, 1, turn)}</g>`,
          )
          .join('') +
        ellipse(0, 0, 10, 5, pale, 0)
      );
    default:
      // The leaves sit along the rising stem: t = -20, 0 and 20 give heights of 16, 4 and -8. The
      // odd index gives the middle motif the trim colour, the outer two the pale one.
      return spots
        .map((x, i) =>
          place(
            line('M-34 18 Q0 2 36 -20', 4, pale) +
              [-20, 0, 20]
                .map((t) =>
                  shape(`M${t} ${4 - t * 0.6} q4 -16 20 -16 q-3 15 -20 16z`, i % 2 ? trim : pale, 0),
                )
                .join(''),
            x,
            4,
          ),
        )
        .join('');
  }
}

/** The folding screen by the door that greets the guests; it stands on its origin. */
export function entryScreen(look: number): string {
  const { edge, panel, top } = lookOf(look);
  const w = 46;
  const leaf = (i: number) => {
    // Neighbouring leaves lean in opposite directions, which makes the zigzag of a folded screen.
    // The angle atan(7 / 46), about 8.65 degrees, shifts a leaf by exactly 7 over its width: leaf
    // 0 goes from 0 up to -7, and leaf 1 starts at -7 and comes back to 0, so their edges meet.
    // Width, skew and the offset of -7 depend on one another.
    const skew = i % 2 ? 7 : -7;
    const x = (i - 2) * w;
    return (
      `<g transform="translate(${x} ${i % 2 ? -7 : 0}) skewY(${(Math.atan2(skew, w) * 180) / Math.PI})">` +
      rect(2, -122, w - 2, 116, 4, look === 3 ? edge : panel) +
      rect(7, -116, w - 12, 78, 3, look === 1 ? '#f3e3c4' : top, 2) +
      rect(7, -32, w - 12, 20, 3, mix(panel, 0.18), 2) +
      line(`M13 -22 H${w - 11}`, 2, shade(panel)) +
      line(`M6 -6 v6 M${w - 3} -6 v6`, 5) +
      '</g>'
    );
  };
  // The painting comes after the leaves and outside their skewed groups, so it runs level across
  // all the folds.
  return (
    ellipse(0, 0, 104, 9, 'rgba(59,36,23,.22)', 0) +
    [0, 1, 2, 3].map(leaf).join('') +
    place(painting(look), 0, -82)
  );
}

/** The picture that runs over all four leaves of the screen. */
function painting(look: number): string {
  const ink = mix(INK, 0.25);
  switch (look) {
    case 1:
      return (
        line('M-72 26 Q-40 0 -16 8 T38 -4', 3.5, ink) +
        line('M-40 4 q4 -16 14 -20 M4 6 q8 -10 20 -12', 2.6, ink) +
        [
          [-26, -18],
          [-50, 8],
          [24, -10],
          [40, -8],
        ]
          .map(([x, y]) => circle(x!, y!, 4, '#e7a0a0', 1.6))
          .join('')
      );
    case 2:
      return (
        shape(
          'M-82 28 q18 -34 34 -12 q16 -38 34 2 q18 -24 32 4 q16 -30 36 -2 q12 -8 26 6 v4 h-162z',
          '#8fb4b8',
          0,
        ) +
        circle(48, -20, 9, '#e8694c', 0) +
        line('M-62 -16 q4 -4 7 0 q4 -4 7 0 M-44 -24 q3 -3 5 0 q3 -3 5 0', 2, ink)
      );
    case 3:
      return (
        [-66, 24]
          .map((x) => line(`M${x} 18 q10 -30 30 -18 q10 -18 22 2 q-6 10 -18 6`, 3.4, '#d9a83e'))
          .join('') +
        place(
          shape('M-5 12 q-11 -20 2 -26 q2 -12 12 -10 l7 4 l-8 1 q2 12 -2 18 q8 4 12 14z', '#fffdf5', 2.2) +
            line('M-1 12 v13 M5 12 v13', 2) +
            circle(9, -22, 2.4, '#d9483b', 0),
          -16,
          0,
        ) +
        circle(60, -20, 8, '#d9483b', 0)
      );
    default:
      // Stalk heights repeat in threes, with tops at -30, -24 and -18, while the leaf positions
      // drift with the index, so that the six stalks don't look copied.
      return [-66, -48, -24, 26, 44, 68]
        .map(
          (x, i) =>
            line(`M${x} 30 V${-30 + (i % 3) * 6}`, 4, '#7d9143') +
            shape(`M${x} ${-10 + i * 3} q10 -12 20 -9 q-4 11 -20 9z`, '#6f9a48', 0) +
            shape(`M${x} ${4 - i * 2} q-10 -10 -18 -6 q6 10 18 6z`, '#8cb05a', 0),
        )
        .join('');
  }
}

/** The street's own great lantern on its post; it stands on its origin. */
export function greatLantern(look: number): string {
  // lookOf throws for an unknown number, so the colour list below can be indexed without a check.
  // The lamp's gold is picked by comparing trim with '#e6c08e', the trim of look 1 in looks.ts; if
  // that colour changes there, the comparison has to follow or look 1 gets its plain trim on the
  // lantern.
  const { edge, panel, trim } = lookOf(look);
  const colour = ['#e6763f', '#e84b35', '#d8302a', '#8fb04a'][look - 1]!;
  const wood = look === 3 ? panel : mix(edge, -0.2);
  return (
    ellipse(0, 0, 34, 7, 'rgba(59,36,23,.22)', 0) +
    rect(-24, -14, 48, 14, 4, '#b9a48c') +
    rect(-6, -196, 12, 184, 3, wood) +
    line('M-2 -186 V-20', 2, light(wood)) +
    shape('M-6 -190 h58 q10 0 10 -9 h-8 q-2 3 -8 3 h-52z', wood) +
    line('M4 -168 L28 -188', 5) +
    place(glow(84, '#ffc766', 0.6, 'great'), 44, -146) +
    place(lantern(true, colour, trim === '#e6c08e' ? '#e9b04a' : trim), 44, -190, 1.5)
  );
}

/** The heart box's cushion. */
export function catCushion(): string {
  // The cords at the two ends share one path: x / 8 and x / 10 carry the sign of x, so the left
  // cord swings left by 6.8 and the right one right by 6.8.
  return (
    ellipse(0, 17, 76, 17, 'rgba(59,36,23,.22)', 0) +
    shape('M-68 2 q-8 18 10 20 q58 10 116 0 q18 -2 10 -20 q-4 -22 -68 -22 q-64 0 -68 22z', '#d9604f') +
    ellipse(0, -2, 56, 14, '#f08f7c', 2.4) +
    `<path d="M-44 -6 q18 -8 44 -8" fill="none" stroke="#ffc2b2" stroke-width="4" stroke-linecap="round"/>` +
    [-68, 68]
      .map((x) => line(`M${x} 8 q${x / 8} 8 ${x / 10} 16`, 3, '#f4c04e') + circle(x, 7, 5, '#f4c04e', 2.2))
      .join('')
  );
}

/** What waits where a stall can be opened: its goods under a tarpaulin, before the posts of the lock board. */
export function coveredStall(): string {
  const tarp = '#d9bd92';
  const outline = 'M-92 0 Q-98 -62 -70 -84 Q-40 -104 -8 -92 Q32 -112 64 -84 Q96 -70 92 0z';
  // The posts come before the tarpaulin, which hides their lower ends at y = -52 and leaves the
  // tops standing out. The same outline serves as shape and as clipping path, so creases and
  // shading stop at the edge of the cloth, while the cord and the flower pot are painted later and
  // may reach beyond it.
  return (
    ellipse(0, 1, 110, 11, 'rgba(59,36,23,.22)', 0) +
    [-60, 48].map((x) => rect(x, -112, 12, 60, 2, '#a9693f')).join('') +
    place(
      rect(-18, -30, 36, 30, 3, '#c98f5a') + line('M-14 -26 L14 -4 M14 -26 L-14 -4', 2.6, '#a06c40'),
      -96,
      2,
    ) +
    shape(outline, tarp) +
    clip(
      outline,
      `<path d="M-70 -84 Q-62 -30 -76 0 M-8 -92 Q2 -40 -10 0 M64 -84 Q54 -40 70 0 M30 -96 Q36 -60 26 -30" fill="none" stroke="${shade(tarp)}" stroke-width="4"/><path d="M-94 -12 h188 v14 h-188z" fill="${INK}" opacity=".12"/><path d="M-58 -78 Q-34 -92 -14 -84" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".5"/>`,
    ) +
    cord('M-93 -26 Q0 -4 93 -28', 5, 2, '#e9c98e') +
    place(
      shape('M-12 0 h24 l-3 -16 h-18z', '#c86f4c', 2.4) +
        line('M0 -16 q-2 -12 -8 -16 M0 -16 q2 -14 8 -20', 2.6, '#5f9a4a') +
        circle(-9, -34, 5, '#f7a9b4', 2) +
        circle(9, -38, 5.5, '#f6c453', 2),
      102,
      3,
    )
  );
}

/** The belt of a kitchen that nobody uses yet, boarded over; the origin is its lower end's middle. */
export function coveredBelt(): string {
  const woods = ['#d6a56c', '#c98f5a', '#dcb17c', '#cf9a63'];
  const [boards, height] = [14, 45];
  // Remainders of the index vary the boards, so the picture is the same in every run. Board 3 gets
  // woods[9 % 4 = 1], half width 64 + 3 * 2 = 70, grain at 87 % 60 - 44 = -17, a shift of 21 % 5 -
  // 2 = -1, and a turn of 0.8 because 33 % 5 - 2 = 1 is positive. Boards lie 45 apart but are 43
  // high, which leaves a gap of 2.
  const board = (i: number) => {
    const wood = woods[(i * 3) % woods.length]!;
    const half = 64 + ((i * 5) % 4) * 2;
    const grain = ((i * 29) % 60) - 44;
    const nails = [-1, 1].map((side) => circle(side * (half - 9), -height / 2, 2.4, INK, 0)).join('');
    return place(
      rect(-half, -height + 2, half * 2, height - 2, 5, wood) +
        line(`M${-half + 6} -6 H${half - 6}`, 4, shade(wood)) +
        line(`M${grain} -28 h34 M${grain + 14} -18 h22`, 2.4, shade(wood)) +
        nails,
      ((i * 7) % 5) - 2,
      -i * height,
      1,
      ((i * 11) % 5) - 2 > 0 ? 0.8 : -0.6,
    );
  };
  const sprout = shape('M0 0 q-16 -4 -18 -18 q14 0 18 18 q0 -18 16 -24 q4 16 -16 24z', '#7fb35a', 2.4);
  // Boards stack upwards from y = 0 to about -14 * 45 = -630. The shadow beneath them is moved a
  // little right and down, so it shows along those sides. The sprouts are painted last, at the
  // joints above the third and the ninth board.
  return (
    rect(-70, -boards * height + 10, 146, boards * height - 4, 12, 'rgba(59,36,23,.2)', 0) +
    Array.from({ length: boards }, (_, i) => board(i)).join('') +
    place(sprout, -58, -height * 3 + 2) +
    place(sprout, 52, -height * 9 + 2, 0.85)
  );
}

/** The board on which a closed stall tells what it takes to open it. */
export function lockBoard(): string {
  // The board is centred on x = 0 and spans y from -34 to 36, so text or a price can be laid
  // around the origin; the nails at x = ±72 stay inside the inner panel's edge at ±77.
  return (
    rect(-84, -34, 168, 70, 10, '#b9764a') +
    rect(-77, -27, 154, 56, 7, '#fdebc8', 2) +
    [-1, 1].map((x) => circle(x * 72, -22, 2.6, '#f4c04e', 1.6)).join('')
  );
}

export function padlock(): string {
  // The shackle is drawn twice along the same arc: an ink stroke of 10 under a grey one of 4.5
  // leaves a dark rim of 2.75 on both sides. The body follows because it has to cover the open
  // lower ends, which reach past its top edge at y = -7.
  return (
    `<path d="M-10 -6 v-8 a10 10 0 0 1 20 0 v8" fill="none" stroke="${INK}" stroke-width="10"/><path d="M-10 -4 v-10 a10 10 0 0 1 20 0 v10" fill="none" stroke="#c9d0d8" stroke-width="4.5"/>` +
    rect(-18, -7, 36, 28, 7, '#f4c04e') +
    `<path d="M-12 -1 h14" stroke="#fff0b8" stroke-width="3" stroke-linecap="round"/>` +
    circle(0, 5, 3.8, INK, 0) +
    line('M0 6 v7', 3.4)
  );
}
