/*
 * Builds small effect pictures as strings of SVG markup, which the caller puts inside an svg
 * element. The two kinds of light share a helper that writes a radial gradient and the drawing
 * that refers to it; the others stack outlines and lines. Later markup paints over earlier, so the
 * order of the joined pieces decides what lies on top.
 */
import { ellipse, line, mix, place, shape } from '../kit/ink';
import { star } from './money';

/** Sparks, clouds and flashes, around 0, 0. The white ones take any tint. */

/** Light that fades to its edge. */
export function glow(r: number, colour = '#ffffff', strength = 0.85): string {
  return fading(colour, strength, (id) => `<circle r="${r}" fill="url(#${id})"/>`, r);
}

/** A wheel of light that turns behind rewards. */
export function rays(r: number): string {
  const ray = (i: number) => {
    // One step of i is 30 degrees, so 0.26 to either side makes a wedge 15.6 degrees wide and
    // leaves a gap of 14.4. With r = 100 the first wedge runs from the middle to 99.1 -13.6 and
    // 99.1 13.6.
    const edge = [i - 0.26, i + 0.26]
      .map((turn) => (turn * Math.PI) / 6)
      .map((angle) => `${(Math.cos(angle) * r).toFixed(1)} ${(Math.sin(angle) * r).toFixed(1)}`);
    return `M0 0 L${edge.join(' L')}z`;
  };
  const all = Array.from({ length: 12 }, (_, i) => ray(i)).join(' ');
  return fading('#ffffff', 0.75, (id) => `<path d="${all}" fill="url(#${id})"/>`, r);
}

function fading(colour: string, strength: number, draw: (id: string) => string, r: number): string {
  // The id is used inside url(#...), so the colour drops its own leading #: '#ffffff' with r = 40
  // gives fadeffffff40.
  const id = `fade${colour.slice(1)}${r}`;
  // userSpaceOnUse measures the gradient in the drawing's own points, so the light runs out
  // exactly at r.
  return `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="${r}"><stop offset="0" stop-color="${colour}" stop-opacity="${strength}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>${draw(id)}`;
}

export function sparkle(r: number): string {
  // The control points of the four curves sit this close to the middle and pull the sides inwards;
  // r = 50 gives 8.
  const k = r * 0.16;
  return `<path d="M0 ${-r} Q${k} ${-k} ${r} 0 Q${k} ${k} 0 ${r} Q${-k} ${k} ${-r} 0 Q${-k} ${-k} 0 ${-r}z" fill="#fff" stroke="#ffc94d" stroke-width="${r * 0.12}" stroke-linejoin="round"/>`;
}

export function puff(colour = '#fffaf0'): string {
  const d =
    'M-22 20 Q-40 18 -36 2 Q-38 -14 -22 -14 Q-16 -32 2 -28 Q20 -34 26 -16 Q42 -12 36 4 Q40 20 22 20 Q10 30 0 22 Q-12 30 -22 20z';
  return (
    shape(d, mix(colour, -0.12), 0) +
    `<path d="${d}" fill="${colour}" transform="translate(-2 -4) scale(.86)"/>`
  );
}

/** The jagged flash of a hit. */
export function burst(outer: string, inner: string): string {
  // Odd points are the notches at 0.62 r. Even ones are tips, 1.08 r when i divides by 4 and 0.9 r
  // otherwise, so long and short spikes alternate: 47.5 and 39.6 for r = 44.
  const jag = (r: number) =>
    `M${Array.from({ length: 20 }, (_, i) => {
      const reach = i % 2 ? r * 0.62 : r * (i % 4 ? 0.9 : 1.08);
      return `${(Math.cos((i * Math.PI) / 10) * reach).toFixed(1)} ${(Math.sin((i * Math.PI) / 10) * reach).toFixed(1)}`;
    }).join(' L')}z`;
  return shape(jag(44), outer) + shape(jag(29), inner, 0) + shape(jag(15), '#ffffff', 0);
}

export function slash(colour: string): string {
  return (
    shape('M-46 20 Q0 -46 46 -14 Q2 -18 -46 20z', colour, 0) +
    shape('M-34 8 Q2 -32 36 -14 Q2 -20 -34 8z', '#ffffff', 0)
  );
}

export function flame(colour = '#f7803a'): string {
  return (
    shape(
      'M0 -42 Q8 -24 22 -14 Q38 4 30 22 Q22 38 0 38 Q-24 38 -30 20 Q-34 4 -20 -12 Q-18 -4 -12 -8 Q-14 -28 0 -42z',
      colour,
    ) +
    shape('M2 -14 Q8 -2 15 6 Q22 20 12 28 Q0 36 -12 28 Q-20 18 -10 6 Q-2 -2 2 -14z', mix(colour, 0.5), 0) +
    shape('M0 10 Q10 22 0 30 Q-10 22 0 10z', '#fffbe0', 0)
  );
}

export function note(colour: string): string {
  // The stem is drawn twice: the wide line lies under the head as a rim, and the narrow coloured
  // one over it, so that stem and head join without a seam.
  return (
    line('M-8 24 V-26 Q14 -22 20 -6', 13) +
    ellipse(-16, 24, 13, 10, colour) +
    line('M-8 24 V-26 Q14 -22 20 -6', 6.5, colour)
  );
}

export function talisman(): string {
  return (
    shape('M-17 -38 H17 V38 H-17z', '#ffe08a') +
    line('M0 -28 V-16 M-9 -16 H9 M-9 -4 Q0 -12 9 -4 Q0 6 -8 12 H8 M0 12 V28', 4, '#d9402f')
  );
}

export function bubble(colour = '#8fd8ea'): string {
  return (
    `<circle r="34" fill="${colour}" opacity=".55"/>` +
    ellipse(0, 0, 34, 34, 'none') +
    line('M-20 -12 Q-16 -22 -6 -24', 6, '#ffffff') +
    ellipse(14, 16, 5, 4, '#ffffff', 0)
  );
}

export function ice(): string {
  return (
    shape('M0 -42 L16 -16 L10 34 L0 42 L-10 34 L-16 -16z', '#bfe8f7') +
    shape('M0 -42 L16 -16 L0 -10z M0 -10 L10 34 L0 42z', '#8fcbe6', 0) +
    line('M-6 -18 L-4 20', 4, '#ffffff')
  );
}

/** Stars that circle over a dazed head. */
export function dizzy(): string {
  // The lowest star is the largest, which makes it seem nearest on the flat ring.
  return (
    `<ellipse rx="38" ry="12" fill="none" stroke="#fff0b8" stroke-width="5"/>` +
    place(star('#ffd34f', 13), -30, -5) +
    place(star('#ffd34f', 15), 4, 10) +
    place(star('#ffd34f', 12), 32, -5)
  );
}
