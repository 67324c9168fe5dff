import { circle, INK, line, mix, place, rect, shape } from '../kit/ink';

/** Height of one length of paving; lengths join without a seam. */
export const PAVING = 240;
const WIDTH = 750;
const ROW = 40;
const BASE = '#f2d5a3';

/** A small repeatable stream of chance, so that the paving is the same in every build. */
function dice(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state * 16807) % 2147483647;
    return state / 2147483647;
  };
}

/** The street's paving, quiet enough to read guests against; the aisles on both sides are laid smoother. */
export function paving(): string {
  const roll = dice(20);
  let stones = '';
  let joints = '';
  for (let row = 0; row < PAVING / ROW; row++) {
    const y = row * ROW;
    joints += `M0 ${y + 1} H${WIDTH} `;
    let x = -30 - (row % 2) * 36;
    while (x < WIDTH) {
      const w = 74 + Math.floor(roll() * 4) * 14;
      const tone = roll();
      if (tone < 0.34)
        stones += `<rect x="${x}" y="${y}" width="${w}" height="${ROW}" fill="${tone < 0.17 ? mix(BASE, 0.18) : '#eecf9b'}"/>`;
      if (roll() < 0.16) stones += line(`M${x + 16} ${y + 14} q6 3 9 9`, 1.8, '#ddb47c');
      joints += `M${x} ${y} v${ROW} `;
      x += w;
    }
  }
  return `<rect width="${WIDTH}" height="${PAVING}" fill="${BASE}"/>${stones}<path d="${joints}" fill="none" stroke="#dcb27b" stroke-width="2.2"/>`;
}

/** A length of the smooth flags on which guests walk. */
export function aisle(length: number): string {
  const w = 76;
  let joints = '';
  for (let y = 0; y < length; y += 60) joints += `M7 ${y + 1} H${w - 7} `;
  return (
    `<rect width="${w}" height="${length}" fill="#d9b184"/><rect x="2.5" width="${w - 5}" height="${length}" fill="#e4c193"/>` +
    `<rect x="7" width="${w - 14}" height="${length}" fill="#fae6c1"/><path d="${joints}" fill="none" stroke="#e8c795" stroke-width="2.2"/>`
  );
}

/** Where two aisles meet. */
export function aisleCorner(): string {
  return (
    rect(1, 1, 74, 74, 8, '#e4c193', 0) +
    `<rect x="1.2" y="1.2" width="73.6" height="73.6" rx="8" fill="none" stroke="#d9b184" stroke-width="2.4"/>` +
    rect(7, 7, 62, 62, 6, '#fae6c1', 0) +
    `<circle cx="38" cy="38" r="21" fill="none" stroke="#e4c193" stroke-width="5"/><path d="M38 17 V59 M17 38 H59" stroke="#e4c193" stroke-width="3"/>`
  );
}

/** A drain with a coin's pattern, fallen leaves and a forgotten ball: small things lying about. */
export const trifles = {
  drain: () =>
    circle(0, 0, 17, '#c9a47a', 2.2) +
    `<circle r="12" fill="none" stroke="${INK}" stroke-width="2" opacity=".7"/>` +
    rect(-4.5, -4.5, 9, 9, 1, '#8f6a4c', 1.8) +
    line('M0 -14 v5 M0 9 v5 M-14 0 h5 M9 0 h5', 2.2),
  leaves: () =>
    shape('M-20 4 q4 -10 14 -8 q-2 10 -14 8z', '#e8944a', 1.8) +
    place(shape('M0 0 q4 -10 14 -8 q-2 10 -14 8z', '#d9604f', 1.8), 4, 8, 1, 40) +
    place(shape('M0 0 q4 -9 12 -7 q-2 9 -12 7z', '#f2b84c', 1.8), 10, -6, 1, -30),
  ball: () =>
    `<ellipse cx="1" cy="11" rx="12" ry="3.5" fill="${INK}" opacity=".2"/>` +
    circle(0, 0, 11, '#e8694c', 2.4) +
    line('M-10 -3 q10 6 20 0 M-10 4 q10 6 20 0', 2.4, '#fff0d2') +
    circle(-3, -5, 2.2, '#ffd0bc', 0),
  chalk: () =>
    `<path d="M-13 -27 h26 v18 h-26z M-26 -9 h26 v18 h-26z M0 -9 h26 v18 h-26z M-13 9 h26 v18 h-26z M-4 -18 q4 -5 8 0 M-17 0 h8 M9 0 h8 M0 14 v8" fill="none" stroke="#fffdf5" stroke-width="3" stroke-linecap="round" stroke-linejoin="round" opacity=".8"/>`,
};
