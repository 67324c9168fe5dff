/*
 * Draws a cat from simple shapes layered from back to front: tail, body, belly, head, face, and
 * finally the collar and its bell. The collar lies at -24, where the head meets the body, and
 * covers that join, so it has to stay last.
 */
import { circle, ellipse, line, mix, shape } from '../kit/ink';

/** A cat that sits on its origin, 60 high, looking out of the picture. */
export function sittingCat(coat = '#f6b25e', belly = '#fff3dc'): string {
  // Derived from the coat, so the stripes suit whatever colour is passed in.
  const dark = mix(coat, -0.2);
  return (
    shape('M15 -4 q22 4 22 -14 q0 -12 -9 -11 q3 14 -13 12z', coat, 2.8) +
    shape('M-17 0 q-5 -30 17 -32 q22 2 17 32 q-17 5 -34 0z', coat) +
    `<path d="M-8 0 q-2 -20 8 -21 q10 1 8 21 q-8 2 -16 0z" fill="${belly}"/>` +
    line('M-7 1 v-9 M7 1 v-9', 2.2) +
    shape('M-22 -40 L-21 -63 L-7 -56 Q0 -58 7 -56 L21 -63 L22 -40 Q20 -24 0 -24 Q-20 -24 -22 -40z', coat) +
    `<path d="M-3 -56 v7 M3 -56 v7 M0 -57 v10 M-20 -42 h6 M20 -42 h-6" stroke="${dark}" stroke-width="3" stroke-linecap="round"/>` +
    ellipse(0, -33, 9, 6.5, belly, 0) +
    line('M-13 -40 q4 -5 8 0 M5 -40 q4 -5 8 0', 2.6) +
    line('M-4 -32 q2 3 4 0 q2 3 4 0', 2) +
    ellipse(0, -35, 2.4, 1.7, '#d97d6b', 0) +
    ellipse(-14, -34, 3.6, 2.2, '#ff9a86', 0) +
    ellipse(14, -34, 3.6, 2.2, '#ff9a86', 0) +
    `<path d="M-13 -24 q13 6 26 0" fill="none" stroke="#d9483b" stroke-width="4" stroke-linecap="round"/>` +
    circle(0, -20, 3.6, '#f4c04e', 2)
  );
}
