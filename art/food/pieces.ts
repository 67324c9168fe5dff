/*
 * Draws single ingredients as SVG strings around 0, 0, so that callers can move, scale and pile
 * them without knowing their shapes. They share one build: the outlined body first, then shading
 * and details over it, often a glint last. Shading drawn with outline width 0 has to stay inside
 * the body's path, or it would paint over the outline. Shades and highlights are mostly computed
 * from the colour passed in, so one argument recolours a piece consistently.
 */
import { circle, cord, ellipse, line, mix, place, rect, shade, shape } from '../kit/ink';

/** What dishes are made of: bite-sized pieces around 0, 0, some 24 points wide. */

/** The outline of small things. */
const THIN = 2.2;
/**
 * The highlight is mixed from the colour of the surface it lies on, so pass that colour and not
 * the one of the piece as a whole where they differ.
 */
const glint = (d: string, colour: string, width = 2.5) => line(d, width, mix(colour, 0.6));

/** A crisp leaf of greens with its pale stem. */
export function greens(leaf = '#6fb04c'): string {
  // Leaf and stem both start at -13, 3, which keeps them joined; move that corner in both paths.
  return (
    shape('M-13 3 Q-16 -8 -5 -11 Q8 -13 13 -4 Q14 6 4 8 Q-6 10 -13 3z', leaf, THIN) +
    shape('M-13 3 Q-4 -4 5 -3 Q-3 2 -11 7z', '#f1f6d8', 1.6) +
    glint('M1 -8 Q7 -8 9 -4', leaf)
  );
}

export function mushroom(cap = '#b07a4e'): string {
  // The stem goes first because it reaches up to y -4, behind the cap. The cap's lower edge sags
  // to 4.5 in the middle, so only the stem below that shows.
  return (
    shape('M-4 0 H4 L5 10 Q0 13 -5 10z', '#fbeed8', THIN) +
    shape('M-13 2 Q-12 -11 0 -11 Q12 -11 13 2 Q0 7 -13 2z', cap, THIN) +
    glint('M-8 -2 Q-7 -7 -1 -8', cap)
  );
}

/** A dark mushroom cap with its star cut, seen from above. */
export function shiitake(cap = '#8a5636'): string {
  // The lower ellipse ends at y 11 and the upper at 6.5, which leaves a dark rim of 4.5 in front
  // but only 0.5 at the back. The three strokes of the star cross at 0, -1, the centre of the
  // upper ellipse.
  return (
    ellipse(0, 1, 13, 10, shade(cap), THIN) +
    ellipse(0, -1, 11, 7.5, cap, 0) +
    line('M-6 -1 H6 M-3 -5 L3 3 M3 -5 L-3 3', 2.4, '#f7e2c0')
  );
}

export function tofu(top = '#fffaf0'): string {
  // The first path is the whole block in the side colour. The top face covers its upper part and
  // repeats three of its corners, so the two paths must change together; the last line parts the
  // two sides.
  return (
    shape('M-12 -4 L1 -10 L13 -4 V6 L0 12 L-12 6z', shade(top), THIN) +
    shape('M-12 -4 L1 -10 L13 -4 L0 2z', top, THIN) +
    line('M0 2 V12', 1.8, '#b08a68')
  );
}

/** A round slice of lotus root with its holes. */
export function lotus(flesh = '#fdeeda'): string {
  const hole = mix(flesh, -0.45);
  // The holes stand 60 degrees apart on an ellipse of 8.2 by 6.2, flattened much like the slice
  // itself: i = 0 gives 8.2, -1 and i = 1 gives about 4.1, 4.4. Without join('') the array would
  // bring commas into the markup.
  return (
    ellipse(0, 2, 14, 11, shade(flesh), THIN) +
    ellipse(0, -1, 14, 11, flesh, THIN) +
    [0, 1, 2, 3, 4, 5]
      .map((i) =>
        ellipse(Math.cos((i * Math.PI) / 3) * 8.2, -1 + Math.sin((i * Math.PI) / 3) * 6.2, 2.3, 1.9, hole, 0),
      )
      .join('') +
    ellipse(0, -1, 2, 1.7, hole, 0)
  );
}

/** Pork belly, lean and fat in stripes. */
export function belly(lean = '#d9705a'): string {
  return (
    shape('M-14 -5 Q-1 -11 14 -6 Q16 2 12 7 Q-1 2 -13 8 Q-16 1 -14 -5z', '#ffe8d2', THIN) +
    line('M-12 -1 Q0 -6 13 -1', 4.5, lean) +
    line('M-11 5 Q0 -1 11 4', 2, lean)
  );
}

export function beef(colour = '#8a4a34'): string {
  return (
    shape('M-13 -2 Q-9 -10 2 -8 Q14 -9 13 0 Q13 8 2 8 Q-13 9 -13 -2z', colour, THIN) +
    line('M-6 3 Q2 0 8 4', 2, mix(colour, -0.3)) +
    glint('M-7 -3 Q-3 -6 3 -5', colour)
  );
}

/** A golden lump: fried or stir-fried meat, by its colour. */
export function nugget(colour = '#e9a94d'): string {
  return (
    shape('M-12 1 Q-13 -7 -4 -9 Q3 -13 9 -7 Q15 -2 11 5 Q5 12 -4 9 Q-12 9 -12 1z', colour, THIN) +
    shape('M-11 3 Q-2 8 11 3 Q6 10 -3 8 Q-10 8 -11 3z', shade(colour), 0) +
    glint('M-6 -3 Q-3 -7 2 -6', colour)
  );
}

export function fishSlice(colour = '#fff6ee', rim = '#f4b59c'): string {
  // Both stripes take the rim colour, which is not derived from the flesh; a caller that changes
  // one may have to pass the other too.
  return (
    shape('M-14 4 Q-12 -8 1 -9 Q13 -9 15 -2 Q4 -3 -1 3 Q-6 9 -14 4z', colour, THIN) +
    line('M-11 2 Q-7 -4 2 -5', 2, rim) +
    line('M-5 4 Q-1 -2 8 -4', 1.6, rim)
  );
}

export function scallop(colour = '#ffd166'): string {
  return (
    shape('M-12 3 Q-14 -6 -5 -7 Q1 -13 7 -7 Q15 -6 12 2 Q10 9 1 7 Q-8 11 -12 3z', colour, THIN) +
    glint('M-5 -3 Q-1 -7 4 -5', colour)
  );
}

export function halfEgg(white = '#fffaf0', yolk = '#f7a52c'): string {
  // The glint lies on the yolk, from -3, -2 to 1, -3, and so takes its colour from the yolk, not
  // the white.
  return (
    ellipse(0, 0, 12, 9, white, THIN) + ellipse(0, 0, 6, 4.6, yolk, 0) + glint('M-3 -2 q2 -2 4 -1', yolk, 1.8)
  );
}

export function chilli(colour = '#e2402f'): string {
  // The stalk starts one point beyond the cord's end at 9, -4 and keeps its green whatever colour
  // the pod has.
  return cord('M-9 3 Q0 4 9 -4', 7.5, 4, colour) + line('M10 -5 l3 -2', 3, '#5f9a45');
}

export function scallionRing(): string {
  // The middle is a pale ellipse, not a real hole: food underneath does not show through.
  return ellipse(0, 0, 4.5, 3.4, '#8ccf5e', 1.8) + ellipse(0, 0, 1.6, 1.2, '#e9f8d0', 0);
}

export function scallionStick(): string {
  // The pale end lies exactly on the stalk: at x -5, a quarter of the way along, the line from 3
  // to -3 has come to y 1.5.
  return cord('M-10 3 L10 -3', 7.5, 4, '#8ccf5e') + line('M-10 3 L-5 1.500', 4, '#f4fae2');
}

export function coriander(): string {
  // The middle leaf has x 0, which counts as false and so gets y -7 instead of -4. The circles are
  // drawn after the stems to cover their tips.
  return (
    line('M0 7 Q0 0 0 -4 M0 2 L-6 -3 M0 2 L6 -3', 2, '#4f8a3c') +
    [-6, 0, 6].map((x) => circle(x, x ? -4 : -7, 4, '#7fc254', 1.6)).join('')
  );
}

export function peanut(): string {
  return ellipse(0, 0, 5.5, 4, '#f0cf96', 1.8) + line('M-3 0 H3', 1.3, '#c18f55');
}

export function carrot(): string {
  return rect(-6, -4, 12, 8, 2, '#f28a3a', 1.8);
}

export function pea(): string {
  return circle(0, 0, 3.6, '#86c455', 1.8);
}

export function berry(colour = '#e2402f'): string {
  return ellipse(0, 0, 4, 3, colour, 1.6);
}

export function sesame(): string {
  // One call gives five seeds, so three sprinkled positions make fifteen.
  return [
    [-7, -2],
    [-1, 2],
    [5, -3],
    [9, 2],
    [1, -6],
  ]
    .map(([x, y]) => ellipse(x, y, 1.6, 1.1, '#fff6df', 0))
    .join('');
}

/** A folded dumpling with pleats along its edge. */
export function dumpling(skin = '#fff5e2'): string {
  return (
    shape('M-17 6 Q-18 -8 0 -12 Q18 -8 17 6 Q8 11 0 9 Q-8 11 -17 6z', skin, 2.5) +
    shape('M-16 5 Q0 10 16 5 Q8 10 0 8 Q-8 10 -16 5z', shade(skin), 0) +
    line('M-10 -4 l3 4 M-3 -7 l1 5 M4 -7 l-1 5 M11 -4 l-3 4', 2, mix(skin, -0.4))
  );
}

export function wonton(skin = '#fff1d6'): string {
  // The filling's '#f3c3a0' is also looked up as text by a dish in pastries.ts, which swaps it for
  // another colour. Change it here alone and that swap silently does nothing.
  return (
    shape(
      'M-14 -2 Q-20 -10 -10 -10 Q-2 -8 0 -8 Q2 -8 10 -10 Q20 -10 14 -2 Q14 9 0 9 Q-14 9 -14 -2z',
      skin,
      THIN,
    ) +
    ellipse(0, 1, 6, 4.5, '#f3c3a0', 0) +
    line('M-8 -4 Q0 -1 8 -4', 1.8, mix(skin, -0.4))
  );
}

/** An open dumpling: a pleated cup with its filling on show. */
export function shaomai(filling = '#b9805a'): string {
  // The cup's top edge is a straight line at y -5; the pale ellipse centred there hides it and
  // makes the opening, on which the filling and the orange dot then lie.
  return (
    shape('M-13 -5 H13 Q10 3 13 10 Q8 16 0 16 Q-8 16 -13 10 Q-10 3 -13 -5z', '#ffe79a', 2.5) +
    line('M-6 2 L-7 11 M0 3 V13 M6 2 L7 11', 2, '#d3a24c') +
    ellipse(0, -5, 14, 7, '#fff1c4', THIN) +
    ellipse(0, -6, 9, 4.5, filling, 1.8) +
    circle(0, -8, 3.2, '#f28a3a', 1.8)
  );
}

/** A smooth ball of dough, rice or mince. */
export function ball(colour = '#fffaf0', r = 12): string {
  // The paths are computed from r while the outline stays THIN at any size. For r = 12 the shading
  // runs from -11, 3 to 11, 3 and down to y 11, one point inside the circle.
  return (
    circle(0, 0, r, colour, THIN) +
    shape(
      `M${-r + 1} ${r * 0.25} Q0 ${r * 0.8} ${r - 1} ${r * 0.25} Q${r * 0.7} ${r - 1} 0 ${r - 1} Q${-r * 0.7} ${r - 1} ${-r + 1} ${r * 0.25}z`,
      shade(colour),
      0,
    ) +
    glint(`M${-r * 0.5} ${-r * 0.25} Q${-r * 0.35} ${-r * 0.6} ${r * 0.05} ${-r * 0.6}`, colour)
  );
}

/** A pleated bun. */
export function bun(colour = '#fff6e6', r = 20): string {
  // Unlike the ball, this is drawn at one fixed size and then scaled as a whole by r / 20. At r =
  // 20 it is 21 wide to either side.
  return place(
    shape('M0 -17 Q21 -14 21 4 Q21 14 0 14 Q-21 14 -21 4 Q-21 -14 0 -17z', colour, 2.5) +
      shape('M-20 4 Q0 11 20 4 Q20 13 0 13 Q-20 13 -20 4z', shade(colour), 0) +
      line('M0 -14 Q-8 -9 -10 -3 M0 -14 V-3 M0 -14 Q8 -9 10 -3', 2, mix(colour, -0.35)),
    0,
    0,
    r / 20,
  );
}

export function zongzi(): string {
  // The leaf green is written twice, for the body and for the facet mixed from it; change both.
  return (
    shape('M0 -17 Q5 -17 18 8 Q19 14 12 14 H-12 Q-19 14 -18 8 Q-5 -17 0 -17z', '#6c9a4a', 2.5) +
    shape('M0 -15 L4 13 H-12 Q-18 13 -17 8z', mix('#6c9a4a', 0.25), 0) +
    line('M-13 2 L14 6 M-4 -10 L2 13', 2.4, '#f3e0ab')
  );
}

/** A wooden stick with things on it, lying from lower left to upper right. */
export function skewer(things: string[], length = 76): string {
  // Of the length, 24 points stay bare at the lower end and 2 are spare at the tip. Four things on
  // 76 points give a step of 12.5 and stand at -10.25, 2.25, 14.75 and 27.25. With no things the
  // division gives Infinity, but it is never used and the bare stick remains.
  const step = (length - 26) / things.length;
  return place(
    cord(`M${-length / 2} 0 H${length / 2}`, 5, 2.2, '#edc58a') +
      things.map((thing, i) => place(thing, -length / 2 + 24 + step * (i + 0.3), 0, 0.95, 8)).join(''),
    0,
    0,
    1,
    -26,
  );
}

/** A roast drumstick with its bone. */
export function drumstick(colour = '#d98a3a'): string {
  // The bone is drawn twice: 8 wide in the default colour, then 4 wide in cream, which leaves a 2
  // point edge on both sides. The knobs come between, so the cream line runs over their outlines
  // and joins them.
  return (
    line('M8 4 L21 10', 8) +
    circle(21, 8, 3, '#fff3dc', THIN) +
    circle(20, 12, 3, '#fff3dc', THIN) +
    line('M8 4 L19 9.500', 4, '#fff3dc') +
    shape('M-18 -2 Q-18 -13 -6 -13 Q8 -12 14 4 Q13 10 5 10 Q-16 12 -18 -2z', colour, 2.4) +
    shape('M-17 0 Q-2 8 13 4 Q12 9 5 9 Q-14 10 -17 0z', shade(colour), 0) +
    glint('M-12 -4 Q-10 -9 -4 -9', colour, 3)
  );
}

export function rib(meat = '#a5583a'): string {
  // The bone goes first and is longer than the meat, so that both ends stick out.
  return (
    cord('M-17 4 L17 -5', 9, 5, '#fff3dc') +
    shape('M-10 -6 Q2 -13 10 -8 Q13 0 8 6 Q-2 11 -9 8 Q-13 1 -10 -6z', meat, THIN) +
    glint('M-5 -3 Q0 -7 5 -5', meat)
  );
}

/** A whole fish, head to the left, some 80 points long. */
export function fish(body = '#d98a4a', belly = mix(body, 0.35)): string {
  // Tail and fin come before the body, which hides their roots: the tail starts at x 24, the body
  // ends at 30.
  return (
    shape('M24 -2 L42 -15 Q46 0 41 13 L24 4z', shade(body)) +
    shape('M-8 -13 Q4 -23 14 -12z', shade(body)) +
    shape('M-40 2 Q-30 -15 -4 -15 Q18 -14 30 0 Q16 14 -6 15 Q-30 15 -40 2z', body) +
    shape('M-38 4 Q-6 11 26 3 Q12 13 -6 13 Q-28 13 -38 4z', belly, 0) +
    line('M-19 -11 Q-13 0 -19 11', 2.5) +
    circle(-28, -3, 3.4, '#fff', 1.8) +
    circle(-28, -3, 1.3, '#3b2417', 0) +
    line('M-8 -8 L-3 8 M4 -8 L9 7', 2.5, mix(body, -0.4))
  );
}

/** A plump roast bird, legs up. */
export function bird(colour = '#d98f42'): string {
  // The leg comes after the body because it lies in front of it, and the knob after the leg to
  // cover its end.
  return (
    shape('M-34 8 Q-38 -14 -14 -18 Q8 -24 24 -10 Q36 0 30 12 Q18 22 -8 20 Q-30 20 -34 8z', colour) +
    shape('M-33 8 Q-4 18 31 8 Q22 20 -8 18 Q-28 18 -33 8z', shade(colour), 0) +
    shape('M10 -6 Q24 -16 30 -24 L36 -20 Q34 -8 22 8 Q8 8 10 -6z', mix(colour, 0.12)) +
    circle(34, -25, 5, '#fff3dc', 2.4) +
    line('M-22 -6 Q-16 -14 -4 -13', 4, mix(colour, 0.6)) +
    line('M-12 2 Q-4 10 8 8', 2.5, mix(colour, -0.35))
  );
}
