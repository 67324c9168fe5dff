/*
 * Each function returns a hat as a string of SVG pieces in the coordinates of the whole figure,
 * where y grows downwards. The pieces are joined from back to front, so a later one covers an
 * earlier one and their order matters. Nothing is shifted here: person.ts takes a hat drawn where
 * the resting figure wears it and subtracts the joint itself. Its canvas there runs from -95 to 95
 * across and from -165 to 33 down, which bounds how far brims and feathers may reach.
 */
import { circle, cord, ellipse, light, line, mix, place, rect, shade, shape } from '../../kit/ink';

/* Headgear for the shared head, whose top lies at (0, -97). */

/** The wide hat of straw. */
export const straw = (colour = '#eec476', band = '#c9964c') =>
  shape('M-45 -80 Q-20 -100 0 -117 Q20 -100 45 -80 Q0 -66 -45 -80z', colour) +
  line('M-22 -95 q22 9 44 0 M-35 -85 q35 11 70 0', 2.2, band) +
  line('M-7 -107 L-17 -77 M7 -107 L17 -77', 1.8, band);

/**
 * The band has to come last: it hides the straight lower edge of the cloth at y -88, since in the
 * middle it spans from about -96 to -86.
 */
export const chefHat = (cloth = '#fffaf0', band = '#e5573f') =>
  shape('M-22 -88 q-14 -15 3 -23 q6 -13 19 -8 q14 -5 20 8 q15 7 2 23z', cloth) +
  line('M-9 -95 v-9 M4 -97 v-10 M14 -95 v-7', 2, shade(cloth)) +
  shape('M-24.5 -92 q24.5 -8 49 0 v10 q-24.5 -8 -49 0z', band, 2.8);

/** A scholar's soft square cap with two ribbons. */
export const scholarCap = (colour: string) =>
  shape('M22 -88 q13 4 12 22 l-6 -3 q0 -10 -8 -14z', mix(colour, -0.15), 2.6) +
  shape('M-27 -82 Q-28 -104 -20 -109 L21 -112 Q29 -104 27 -82 Q0 -92 -27 -82z', colour) +
  line('M-26 -86 Q0 -96 26 -86', 2.2, shade(colour)) +
  shape('M-5 -98 h10 v8 h-10z', '#e9f3ea', 2.2);

/** The pleated gauze cap of a wise adviser, with a ribbon down the back. */
export const adviserCap = (colour: string, seam: string) =>
  shape('M21 -94 Q38 -88 34 -58 L27 -62 Q29 -78 18 -84z', mix(colour, -0.2), 2.6) +
  shape('M-28 -80 Q-31 -99 -21 -107 Q0 -117 21 -107 Q31 -99 28 -80 Q0 -93 -28 -80z', colour) +
  line('M-13 -93 Q-15 -103 -11 -109 M0 -95 V-111 M13 -93 Q15 -103 11 -109', 2.2, seam) +
  line('M-26 -83.5 Q0 -95 26 -83.5', 3.6, seam) +
  shape('M-5 -100 L0 -106 L5 -100 L0 -91z', '#bfe3da', 2.2);

/** The official's hat of the hopping dead, with the paper spell that holds them. */
export const spellbound = () =>
  shape('M-34 -82 Q0 -99 34 -82 Q32 -75 28 -74 Q0 -88 -28 -74 Q-32 -75 -34 -82z', '#2f3a5c') +
  shape('M-21 -87 Q-20 -107 0 -108 Q20 -107 21 -87 Q0 -95 -21 -87z', '#c8453a') +
  circle(0, -110, 4.4, '#f4c04e', 2.4) +
  shape('M-11 -86 L3 -87 L2.5 -66 Q-4 -69 -10 -65z', '#ffe680', 2.4) +
  line('M-4 -84 v13 M-7.5 -80.5 h7 M-7 -75.5 h6', 1.8, '#d9483b');

/** An opera singer's crown with pompoms and two long feathers. */
export const operaCrown = () =>
  [-1, 1]
    .map(
      (s) =>
        cord(`M${s * 15} -100 Q${s * 30} -150 ${s * 58} -134`, 8, 4.4, '#e0934a') +
        [0.35, 0.55, 0.75, 0.95]
          .map((t) => {
            // Finds a point on the feather's curve, so that the dots sit on it. The numbers 15, 30
            // and 58 repeat the start, control and end points of the cord above; change them
            // together. At t = 0.55 this gives 3.04 + 14.85 + 17.55, about 35.4.
            const x = (1 - t) ** 2 * 15 + 2 * t * (1 - t) * 30 + t * t * 58;
            // The same weights for the heights -100, -150 and -134: at t = 0.55, about -135.
            const y = (1 - t) ** 2 * -100 + 2 * t * (1 - t) * -150 + t * t * -134;
            // Only x takes the sign of the side, so both feathers carry their dots at equal
            // heights.
            return `<circle cx="${s * x}" cy="${y}" r="1.7" fill="#6b3d2a"/>`;
          })
          .join(''),
    )
    .join('') +
  shape('M-29 -80 Q-30 -106 0 -112 Q30 -106 29 -80 Q0 -94 -29 -80z', '#5aa6d8') +
  line('M-24 -87 Q0 -100 24 -87', 3, '#bfe6f5') +
  [-24, -12.5, 0, 12.5, 24]
    .map((x, i) => circle(x, -88 - (i === 2 ? 15 : i % 2 ? 13 : 6), 5.2, i % 2 ? '#ffd24a' : '#ef6f78', 2.4))
    .join('') +
  circle(0, -90, 4, '#fff4dd', 2);

/** A general's helmet with its plume. */
export const helmet = (metal = '#b9c4cf', plume = '#e0483a') =>
  shape('M0 -108 Q10 -134 34 -124 Q26 -122 27 -113 Q14 -116 4 -104z', plume, 2.8) +
  line('M10 -116 q8 -7 16 -6', 2.2, light(plume)) +
  shape(
    'M-31 -64 Q-34 -104 0 -106 Q34 -104 31 -64 Q28 -57 23 -58 Q25 -74 17 -79 Q0 -86 -17 -79 Q-25 -74 -23 -58 Q-28 -57 -31 -64z',
    metal,
  ) +
  line('M-18 -93 q7 -7 16 -7', 3.6, '#fff') +
  shape('M-7 -90 L0 -99 L7 -90 L0 -78z', '#f4c04e', 2.4) +
  circle(0, -107, 4, '#f4c04e', 2.4);

/**
 * Five petals stand 72 degrees apart, 5 units from the middle: with the default place the first
 * lies at (22, -86), the second near (18.5, -81.2). The yellow heart comes last, over their inner
 * ends.
 */
export const flowerPin = (colour: string, x = 17, y = -86) =>
  [0, 72, 144, 216, 288]
    .map((turn) =>
      circle(
        x + 5 * Math.cos((turn * Math.PI) / 180),
        y + 5 * Math.sin((turn * Math.PI) / 180),
        4.2,
        colour,
        2.2,
      ),
    )
    .join('') + circle(x, y, 3.4, '#ffe680', 1.8);

/** The sun as a hairpin. */
export const sunPin = (x = 16, y = -86) =>
  [0, 45, 90, 135, 180, 225, 270, 315]
    .map((turn) => place(shape('M-2.8 -7 L0 -13 L2.8 -7z', '#f5a53a', 1.8), x, y, 1, turn))
    .join('') +
  circle(x, y, 7, '#ffd24a', 2.4) +
  line(`M${x - 3} ${y} q1 -1.6 2 0 M${x + 1} ${y} q1 -1.6 2 0`, 1.5);

/**
 * The square is placed by its corner, so half its side of 3.6 is taken off to centre it on the
 * coin: -84 - 1.8 is -85.8. Each pendant's thread ends at y -72, just inside its bead, whose top
 * is at -72.4.
 */
export const coinPins = () =>
  [-17, 17]
    .map((x) => circle(x, -84, 6, '#f4c04e', 2.4) + rect(x - 1.8, -85.8, 3.6, 3.6, 0, '#b9791e', 0))
    .join('') +
  [-22, 22].map((x) => line(`M${x} -78 v6`, 1.8) + circle(x, -70, 2.4, '#e0604a', 1.8)).join('');

/** A band round the brow. */
export const headband = (colour: string) =>
  shape('M26 -82 q14 2 16 14 l-6 -1 l-1 6 q-8 -4 -11 -12z', colour, 2.4) +
  shape('M-28.5 -75 Q0 -91 28.5 -75 V-68.5 Q0 -84 -28.5 -68.5z', colour, 2.6);

/**
 * The knot comes first so that the cloth covers its root. Each spot needs both numbers, as the
 * exclamation marks only quiet the type check. Spots keep fixed places, so a new outline for the
 * cloth means moving them too.
 */
export const kerchief = (colour: string, spots = '#fff') =>
  shape('M24 -78 l13 6 l-5 3 l3 7 l-13 -8z', colour, 2.4) +
  shape('M-31 -66 Q-33 -99 0 -100 Q33 -99 31 -66 Q22 -83 0 -84 Q-22 -83 -31 -66z', colour) +
  [
    [-17, -85],
    [-5, -92],
    [9, -90],
    [21, -82],
  ]
    .map(([x, y]) => ellipse(x!, y!, 2, 2, spots, 0))
    .join('');

/**
 * The flowers' middles are about 13.4 apart while each reaches 9.2 outwards, so they overlap and
 * the paler one lies in front. The pin ends at (34, -103), under the bead.
 */
export const peony = () =>
  flowerPin('#f08fa6', -15, -90) +
  flowerPin('#ffd3dc', -3, -96) +
  cord('M20 -94 l14 -9', 4.6, 2.4, '#f4c04e') +
  circle(35, -103, 3, '#e0604a', 2);
