/**
 * Curves that turn a tween's elapsed share, 0 to 1, into its eased share, starting at 0 and ending
 * at 1; `out` and `inOut` derive further curves from those that start slowly.
 */
export type Easing = (t: number) => number;

const out =
  (ease: Easing): Easing =>
  (t) =>
    1 - ease(1 - t);
/**
 * The halves meet at 0.5: quad gives 0.125 at 0.25 and 0.875 at 0.75.
 */
const inOut =
  (ease: Easing): Easing =>
  (t) =>
    t < 0.5 ? ease(t * 2) / 2 : 1 - ease(2 - t * 2) / 2;

const quad: Easing = (t) => t * t;
const sine: Easing = (t) => 1 - Math.cos((t * Math.PI) / 2);
/**
 * Falls below 0 before it rises, about -0.1 at 0.4, so `backOut` overshoots 1.
 */
const back: Easing = (t) => t * t * (2.70158 * t - 1.70158);
const bounceOut: Easing = (t) => {
  if (t < 1 / 2.75) return 7.5625 * t * t;
  if (t < 2 / 2.75) return 7.5625 * (t - 1.5 / 2.75) ** 2 + 0.75;
  if (t < 2.5 / 2.75) return 7.5625 * (t - 2.25 / 2.75) ** 2 + 0.9375;
  return 7.5625 * (t - 2.625 / 2.75) ** 2 + 0.984375;
};

export const easings = {
  linear: (t: number) => t,
  smooth: (t: number) => t * t * (3 - 2 * t),
  quadIn: quad,
  quadOut: out(quad),
  quadInOut: inOut(quad),
  sineIn: sine,
  sineOut: out(sine),
  // Written out, since most of what sways and breathes uses it in every frame.
  sineInOut: (t: number) => (1 - Math.cos(t * Math.PI)) / 2,
  backIn: back,
  backOut: out(back),
  bounceOut,
} satisfies Record<string, Easing>;

export type EasingName = keyof typeof easings;
