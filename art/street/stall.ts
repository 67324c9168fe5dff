import { circle, clip, ellipse, INK, light, line, mix, place, rect, shade, shape } from '../kit/ink';
import { type StallKind, stallKinds } from './stallKinds';

/*
 * A stall in layers, from back to front: back, chef, counter top, goods, counter front, awning.
 * All share one origin, the middle of the counter's back edge; y counts down.
 */

const kind = (id: number): StallKind => stallKinds[id - 1]!;

/** The back wall with its shelf and the posts that bear the awning. */
export function stallBack(id: number): string {
  const { wall, stores } = kind(id);
  const planks = [-60, -24, 12, 48].map((x) => line(`M${x} -84 V12`, 2, shade(wall))).join('');
  return (
    rect(-92, -92, 184, 112, 3, wall) +
    planks +
    `<radialGradient id="warm"><stop offset="0" stop-color="#ffdf9a" stop-opacity=".75"/><stop offset="1" stop-color="#ffdf9a" stop-opacity="0"/></radialGradient>` +
    clip('M-90 -90 h180 v108 h-180z', '<ellipse cx="0" cy="-58" rx="105" ry="72" fill="url(#warm)"/>') +
    `<path d="M-90.5 -84 h181 v14 h-181z" fill="${INK}" opacity=".3"/>` +
    place(stores(), 0, -4) +
    post(-94) +
    post(94)
  );
}

function post(x: number): string {
  return rect(x - 5, -96, 10, 112, 2, '#a9693f', 2.6) + line(`M${x - 2} -66 V8`, 1.8, '#cf9360');
}

/** The striped awning with its scallops and sign. */
export function stallAwning(id: number): string {
  const { awning, sign } = kind(id);
  const cream = '#fff3dc';
  const half = 110;
  const stripes = 8;
  let cloth = '';
  let scallops = '';
  for (let i = 0; i < stripes; i++) {
    const [a, b] = [i, i + 1].map((n) => (n / stripes) * 2 - 1) as [number, number];
    const pale = i % 2 === 1;
    const fill = pale ? cream : awning;
    cloth += `<path d="M${a * 88} -128 L${b * 88} -128 Q${b * 93} -104 ${b * half} -86 L${a * half} -86 Q${a * 93} -104 ${a * 88} -128z" fill="${fill}"/>`;
    const w = (half * 2) / stripes;
    scallops += shape(
      `M${a * half} -87 h${w} v8 q0 13 ${-w / 2} 13 q${-w / 2} 0 ${-w / 2} -13z`,
      pale ? shade(cream) : shade(awning),
      2.5,
    );
  }
  const outline = `M-88 -128 H88 Q93 -104 ${half} -86 H${-half} Q-93 -104 -88 -128z`;
  return (
    scallops +
    cloth +
    clip(
      outline,
      `<path d="M-112 -97 h224 v14 h-224z" fill="${INK}" opacity=".1"/><path d="M-112 -124 h224" stroke="#fff" stroke-width="5" opacity=".3"/>`,
    ) +
    `<path d="${outline}" fill="none" stroke="${INK}" stroke-width="3" stroke-linejoin="round"/>` +
    rect(-92, -134, 184, 9, 4, '#b9764a', 2.8) +
    place(
      rect(-33, -21, 66, 42, 10, '#b9764a') +
        rect(-28, -16, 56, 32, 7, '#fdebc8', 2) +
        place(sign(), 0, 1, 0.82),
      0,
      -128,
    )
  );
}

/** What the stall offers, at the left end of the counter. */
export function stallGoods(id: number): string {
  return place(kind(id).goods(), -78, 13);
}

interface CounterLook {
  top: string;
  edge: string;
  panel: string;
  decor: () => string;
}

const bambooLine = (x: number) =>
  place(
    rect(-7, 0, 14, 52, 5, '#a9bf5e', 2.4) +
      line('M-5 17 h10 M-5 35 h10', 2.2, '#738a3a') +
      line('M-3 5 v8 M-3 22 v8', 2, '#d9e59a'),
    x,
    42,
  );

const counters: CounterLook[] = [
  {
    top: '#dba873',
    edge: '#c08a56',
    panel: '#b67b4b',
    decor: () =>
      [-72, -36, 0, 36, 72].map((x) => line(`M${x} 46 V92`, 2.2, '#955f37')).join('') +
      place(rect(-11, -9, 22, 18, 2, '#cf9763', 2) + line('M-7 -5 l1 1 M6 4 l1 1', 2.5), -54, 72, 1, -6) +
      line('M12 58 q8 4 14 0 M50 76 q7 -4 13 0', 1.8, '#955f37'),
  },
  {
    top: '#f0cf9c',
    edge: '#a9633c',
    panel: '#c27a48',
    decor: () =>
      [-68, 0, 68]
        .map(
          (x) =>
            rect(x - 28, 50, 56, 34, 5, '#e9b77c', 2.4) +
            line(`M${x - 18} 67 h8 v-8 h20 v16 h-20 v-8 M${x + 10} 67 h8`, 2.4, '#a9633c'),
        )
        .join(''),
  },
  {
    top: '#fbf0e2',
    edge: '#d9a83e',
    panel: '#b93f34',
    decor: () =>
      [-68, 0, 68]
        .map(
          (x) =>
            rect(x - 28, 49, 56, 36, 7, '#cf5142', 2.4) +
            `<rect x="${x - 24}" y="53" width="48" height="28" rx="5" fill="none" stroke="#f4c04e" stroke-width="2"/>` +
            [0, 90, 180, 270]
              .map((turn) => place(ellipse(0, -6, 4, 6, '#f4c04e', 0), x, 67, 1, turn))
              .join('') +
            circle(x, 67, 3, '#fff0b8', 0),
        )
        .join(''),
  },
  {
    top: '#d8dd9b',
    edge: '#8ea34b',
    panel: '#7d9143',
    decor: () =>
      [-91, -75.5, -60, -44.5, -29, -14, 1, 16, 31, 46.5, 62, 77, 91].map(bambooLine).join('') +
      rect(-101, 62, 202, 7, 3, '#c9a25c', 2.2) +
      place(
        shape('M0 0 q10 -14 24 -12 q-6 13 -24 12z', '#5f9a4a', 2) +
          shape('M0 0 q4 -16 -8 -24 q-8 12 8 24z', '#7fb35a', 2),
        70,
        66,
      ),
  },
];

/** The counter's worktop; coins and dishes stand on it. */
export function counterTop(look: number): string {
  const { top, edge } = counters[look - 1]!;
  const surface = 'M-95 0 H95 L105 29 H-105z';
  return (
    shape(surface, top) +
    clip(
      surface,
      `<path d="M-100 3 h200" stroke="${INK}" stroke-width="8" opacity=".13"/><path d="M-82 16 h60 M-8 20 h50 M60 13 h24" stroke="${shade(top)}" stroke-width="2.4" stroke-linecap="round"/><path d="M-100 26 h196" stroke="${light(top)}" stroke-width="3"/>`,
    ) +
    rect(-107, 28, 214, 12, 5, edge) +
    line('M-100 32 h120', 2, light(edge))
  );
}

/** The counter's front, down to the ground. */
export function counterFront(look: number): string {
  const { panel, decor } = counters[look - 1]!;
  return (
    `<ellipse cx="0" cy="95" rx="114" ry="10" fill="${INK}" opacity=".25"/>` +
    rect(-100, 38, 200, 56, 4, panel) +
    decor() +
    `<path d="M-98.5 39.5 h197 v8 h-197z" fill="${INK}" opacity=".25"/>` +
    rect(-103, 89, 206, 8, 3, mix(panel, -0.3), 2.6)
  );
}

/** The first stall's own treasure: the pot on a stool beside the counter with which everything began. */
export function firstPot(look: number): string {
  const { top, edge, panel } = counters[look - 1]!;
  return (
    ellipse(0, 44, 23, 5, 'rgba(59,36,23,.22)', 0) +
    line('M-13 22 L-17 43 M13 22 L17 43', 5, mix(panel, -0.15)) +
    rect(-20, 16, 40, 8, 3, top, 2.6) +
    shape('M-16 -6 h32 q4 22 -9 22 h-14 q-13 0 -9 -22z', look === 3 ? '#d9a83e' : '#7b7f88', 2.6) +
    `<path d="M-11 0 q-1 8 3 11" stroke="#fff" stroke-width="2.5" fill="none" opacity=".5" stroke-linecap="round"/>` +
    rect(-19, -11, 38, 7, 3, edge, 2.4) +
    circle(0, -15, 4, look === 3 ? '#e0604a' : edge, 2.2)
  );
}
