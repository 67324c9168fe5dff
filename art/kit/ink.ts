/** The one outline colour of the whole game. */
export const INK = '#5a3626';

export const palette = {
  ink: INK,
  /** Panels and paper. */
  cream: '#fff4dd',
  paper: '#fbe9c6',
  wood: '#c98a52',
  darkWood: '#a9633c',
  plank: '#7a4c33',
  /** The four accents, and the grey of what can't be used. */
  red: '#e0604a',
  jade: '#4f9a8b',
  amber: '#f0b32e',
  blue: '#6a86c4',
  grey: '#b9ab9c',
  pink: '#ef6f78',
  purple: '#a583cf',
  gold: '#f4c04e',
  steel: '#8d97a3',
  stone: '#79838f',
  skin: '#ffe0c2',
  blush: '#ff9a86',
  hair: '#4a2f28',
  leaf: '#7fb35a',
  china: '#f9f4e7',
  shadow: '#3b2417',
} as const;

/** Lighter for k above 0 (1 is white), darker below. Shadows are warm: on white and cream they turn to tan, never to grey. */
export function mix(colour: string, k: number): string {
  if (k >= 0) return blend(colour, '#ffffff', k);
  const whiteness = Math.min(...channels(colour)) / 255;
  return blend(colour, blend('#43181c', '#c0843c', whiteness), Math.min(1, -k * (1 + 0.6 * whiteness)));
}

/** The colour that lies k of the way from a to b. */
export function blend(a: string, b: string, k: number): string {
  const to = channels(b);
  return `#${channels(a)
    .map((from, i) => Math.round(from * (1 - k) + to[i] * k))
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')}`;
}

const channels = (colour: string) => [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16));

/** The darker shade that goes with a flat fill. */
export const shade = (colour: string) => mix(colour, -0.2);
/** The small highlight that goes with a flat fill. */
export const light = (colour: string) => mix(colour, 0.35);

/** Attributes of an outline, for any shape. */
export function stroke(width = 3, colour: string = INK): string {
  return `stroke="${colour}" stroke-width="${width}" stroke-linejoin="round" stroke-linecap="round"`;
}

/** An outlined flat shape; width 0 leaves the outline out. */
export function shape(d: string, fill: string, width = 3): string {
  return `<path d="${d}" fill="${fill}" ${width ? stroke(width) : ''}/>`;
}

/** An open line: a crease, a mouth, a rope. */
export function line(d: string, width = 3, colour: string = INK): string {
  return `<path d="${d}" fill="none" ${stroke(width, colour)}/>`;
}

/** A thick line with its outline: a rope, a stick, a handle. The first width is that of both together. */
export function cord(d: string, outer: number, inner: number, colour: string): string {
  return line(d, outer) + line(d, inner, colour);
}

export function ellipse(x: number, y: number, rx: number, ry: number, fill: string, width = 3): string {
  return `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${width ? stroke(width) : ''}/>`;
}

export function circle(x: number, y: number, r: number, fill: string, width = 3): string {
  return ellipse(x, y, r, r, fill, width);
}

export function rect(x: number, y: number, w: number, h: number, r: number, fill: string, width = 3): string {
  return `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}" ${width ? stroke(width) : ''}/>`;
}

/** Moves, turns (degrees, clockwise as SVG counts) and scales what it holds. */
export function place(content: string, x: number, y: number, scale: number | [number, number] = 1, turn = 0) {
  const [sx, sy] = typeof scale === 'number' ? [scale, scale] : scale;
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${sx} ${sy})">${content}</g>`;
}

/** A half with its mirror image beside it. */
export const mirrored = (half: string) => half + place(half, 0, 0, [-1, 1]);

/** Scales the shapes but not their lines, so that a small piece can be drawn large in the usual ink. */
export function enlarge(content: string, scale: number): string {
  const thin = (_: string, width: string) => `stroke-width="${(Number(width) * 1.25) / scale}"`;
  return place(content.replace(/stroke-width="([\d.]+)"/g, thin), 0, 0, scale);
}

/** Shows of the content only what lies inside the path d. The id is made from d, so equal clips are one. */
export function clip(d: string, content: string): string {
  const id = `c${hash(d)}`;
  return `<clipPath id="${id}"><path d="${d}"/></clipPath><g clip-path="url(#${id})">${content}</g>`;
}

/** The soft shadow on the ground under things that stand. */
export function groundShadow(x: number, y: number, rx: number, ry = rx / 4): string {
  return `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${palette.shadow}" opacity=".2"/>`;
}

function hash(text: string): string {
  let value = 5381;
  for (let i = 0; i < text.length; i++) value = (value * 33 + text.charCodeAt(i)) >>> 0;
  return value.toString(36);
}
