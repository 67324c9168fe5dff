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

/** Lighter for k above 0 (1 is white), darker below (-1 is the darkest); shadows are warm, never grey. */
export function mix(colour: string, k: number): string {
  return blend(colour, k < 0 ? '#43181c' : '#ffffff', Math.abs(k));
}

/** The colour that lies k of the way from a to b. */
export function blend(a: string, b: string, k: number): string {
  const channel = (colour: string, at: number) => Number.parseInt(colour.slice(at, at + 2), 16);
  return `#${[1, 3, 5]
    .map((at) => Math.round(channel(a, at) * (1 - k) + channel(b, at) * k))
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')}`;
}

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
