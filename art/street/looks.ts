/*
 * Holds the four styles of furnishing as sets of colours plus a function that draws a front, and
 * builds worktops and front panels from them. Callers pass a style number counted from 1; lookOf
 * turns it into the record that the other two draw with. Fronts measure from their top left
 * corner, whereas worktop and panel are centred on x = 0, so the panel has to shift its front to
 * the left.
 */
import { circle, clip, ellipse, INK, light, line, place, rect, shade, shape } from '../kit/ink';

/** The four styles in which every facility of the street can be furnished, the plainest first. */
export interface Look {
  top: string;
  edge: string;
  panel: string;
  /** Cloth, ribbons and painted details. */
  cloth: string;
  trim: string;
  /** A front of the given size, its top left corner at the origin; furnished, but without an outline. */
  front: (width: number, height: number) => string;
}

/**
 * Splits a width into equal parts as near to the aim as whole numbers allow: 150 with an aim of 66
 * gives round(2.27) = 2 bays of 75. The minimum of 1 keeps a very narrow front from having no bay,
 * which would also make the width a division by zero.
 */
const bays = (width: number, aim: number) => {
  const count = Math.max(1, Math.round(width / aim));
  return Array.from({ length: count }, (_, i) => ({ x: (i * width) / count, w: width / count }));
};

export const looks: Look[] = [
  {
    top: '#dba873',
    edge: '#c08a56',
    panel: '#b67b4b',
    cloth: '#c98f6b',
    trim: '#e6c08e',
    // Bays serve as seams between planks here; the first is dropped because its line would fall on
    // the left edge. The nailed patch needs room and is left out up to a width of 100.
    front: (w, h) =>
      bays(w, 34)
        .slice(1)
        .map(({ x }) => line(`M${x} 4 V${h - 2}`, 2.2, '#955f37'))
        .join('') +
      (w > 100
        ? place(
            rect(-11, -8, 22, 16, 2, '#cf9763', 2) + line('M-7 -4 l1 1 M6 3 l1 1', 2.5),
            w * 0.23,
            h * 0.58,
            1,
            -6,
          )
        : '') +
      line(`M${w * 0.56} ${h * 0.38} q8 4 14 0 M${w * 0.76} ${h * 0.72} q7 -4 13 0`, 1.8, '#955f37'),
  },
  {
    top: '#f0cf9c',
    edge: '#a9633c',
    panel: '#c27a48',
    cloth: '#5a8fa8',
    trim: '#f6e3bd',
    front: (w, h) =>
      bays(w, 66)
        .map(({ x, w: b }) => {
          // The figure is drawn around the bay's centre and reaches 17 to either side, so it stays
          // centred however the rounding has stretched the bay.
          const [cx, cy] = [x + b / 2, h / 2 + 2];
          return (
            rect(x + 5, 11, b - 10, h - 18, 5, '#e9b77c', 2.4) +
            line(`M${cx - 17} ${cy} h8 v-7 h18 v14 h-18 v-7 M${cx + 9} ${cy} h8`, 2.4, '#a9633c')
          );
        })
        .join(''),
  },
  {
    top: '#fbf0e2',
    edge: '#d9a83e',
    panel: '#b93f34',
    cloth: '#c9402f',
    trim: '#f4c04e',
    front: (w, h) =>
      bays(w, 66)
        .map(({ x, w: b }) => {
          // One petal above the origin is turned in quarter steps; the finished flower is moved to
          // the bay's centre as a whole.
          const flower = [0, 90, 180, 270]
            .map((turn) => place(ellipse(0, -6, 4, 6, '#f4c04e', 0), 0, 0, 1, turn))
            .join('');
          return (
            rect(x + 5, 10, b - 10, h - 17, 7, '#cf5142', 2.4) +
            `<rect x="${x + 9}" y="14" width="${b - 18}" height="${h - 25}" rx="5" fill="none" stroke="#f4c04e" stroke-width="2"/>` +
            place(flower + circle(0, 0, 3, '#fff0b8', 0), x + b / 2, h / 2 + 2)
          );
        })
        .join(''),
  },
  {
    top: '#d8dd9b',
    edge: '#8ea34b',
    panel: '#7d9143',
    cloth: '#6f9a58',
    trim: '#d9e59a',
    front: (w, h) =>
      bays(w, 15.4)
        .map(({ x, w: b }) =>
          place(
            rect(0.5, 3, b - 1, h - 4, 5, '#a9bf5e', 2.4) +
              line(`M2 ${h * 0.36} h${b - 4} M2 ${h * 0.72} h${b - 4}`, 2.2, '#738a3a') +
              line(`M4.5 8 v${h * 0.16} M4.5 ${h * 0.46} v${h * 0.14}`, 2, '#d9e59a'),
            x,
            0,
          ),
        )
        .join('') +
      rect(-1, h * 0.42, w + 2, 7, 3, '#c9a25c', 2.2) +
      place(
        shape('M0 0 q10 -14 24 -12 q-6 13 -24 12z', '#5f9a4a', 2) +
          shape('M0 0 q4 -16 -8 -24 q-8 12 8 24z', '#7fb35a', 2),
        w * 0.84,
        h * 0.5,
      ),
  },
];

/**
 * Numbers count from 1 while the array counts from 0. Anything but 1 to 4 finds no entry and
 * throws, so callers may index their own lists of four with number - 1 once this has returned.
 */
export function lookOf(number: number): Look {
  const look = looks[number - 1];
  if (!look) throw new Error(`no look ${number}`);
  return look;
}

/** A table seen a little from above: worktop, its edge, and a front down to the ground; the origin is the middle of its back edge. */
export function worktop(number: number, width: number, depth: number): string {
  const { top, edge } = lookOf(number);
  // The back edge is 10 shorter on either side than the front one, which makes the top look
  // tilted. Shadow, grain and highlight are clipped to that surface because the shadow is drawn at
  // the full front width and would stick out at the back corners.
  const [back, front] = [width / 2 - 10, width / 2];
  const surface = `M${-back} 0 H${back} L${front} ${depth} H${-front}z`;
  const grain = `M${-width * 0.39} ${depth * 0.55} h${width * 0.28} M${-width * 0.04} ${depth * 0.7} h${width * 0.24}`;
  return (
    shape(surface, top) +
    clip(
      surface,
      `<path d="M${-front} 3 h${width}" stroke="${INK}" stroke-width="8" opacity=".13"/>` +
        line(grain, 2.4, shade(top)) +
        line(`M${-front + 5} ${depth - 3} h${width - 14}`, 3, light(top)),
    ) +
    rect(-front - 2, depth - 1, width + 4, 12, 5, edge) +
    line(`M${-front + 5} ${depth + 3} h${width * 0.56}`, 2, light(edge))
  );
}

/**
 * Lays the style's front onto a plain panel and keeps it clear of the border: a panel of 200 by 60
 * gets a front of 194 by 52, moved to (-97, 2), so it ends at y = 54, where the skirting begins.
 * The shadow under the top edge comes after the front in order to fall on it, and the ground
 * shadow comes first so that the panel covers its upper half.
 */
export function frontPanel(number: number, width: number, height: number): string {
  const { panel, front } = lookOf(number);
  return (
    `<ellipse cx="0" cy="${height + 1}" rx="${width / 2 + 14}" ry="10" fill="${INK}" opacity=".25"/>` +
    rect(-width / 2, 0, width, height, 4, panel) +
    place(front(width - 6, height - 8), -width / 2 + 3, 2) +
    `<path d="M${-width / 2 + 1.5} 1.5 h${width - 3} v8 h${3 - width}z" fill="${INK}" opacity=".25"/>` +
    rect(-width / 2 - 3, height - 6, width + 6, 8, 3, shade(shade(panel)), 2.6)
  );
}
