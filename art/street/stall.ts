import { circle, clip, INK, line, place, rect, shade, shape } from '../kit/ink';
import { frontPanel, lookOf, worktop } from './looks';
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

/** The counter's worktop; coins and dishes stand on it. */
export const counterTop = (look: number) => worktop(look, 210, 29);

/** The counter's front, down to the ground. */
export const counterFront = (look: number) => place(frontPanel(look, 200, 56), 0, 38);

/** The first stall's own treasure, at the right end of its counter: the pot with which everything began. */
export function firstPot(look: number): string {
  const { edge } = lookOf(look);
  const pot = look === 3 ? '#d9a83e' : '#7b7f88';
  return place(
    shape('M-15 -4 h30 q4 21 -8 21 h-14 q-12 0 -8 -21z', pot, 2.6) +
      `<path d="M-10 1 q-1 8 3 11" stroke="#fff" stroke-width="2.5" fill="none" opacity=".5" stroke-linecap="round"/>` +
      rect(-18, -9, 36, 7, 3, edge, 2.4) +
      circle(0, -13, 4, look === 3 ? '#e0604a' : edge, 2.2) +
      line('M-17 3 h-4 M17 3 h4', 4),
    80,
    7,
  );
}

/** All layers but the chef. */
export const wholeStall = (id: number, look: number) =>
  stallBack(id) +
  counterFront(look) +
  counterTop(look) +
  (id === 1 ? firstPot(look) : '') +
  stallGoods(id) +
  stallAwning(id);
