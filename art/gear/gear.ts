/*
 * Draws six kinds of kitchen gear as strings of SVG from one small description: two colours, an
 * emblem and an outline number. Each function looks up its outline by the form, then joins the
 * pieces from back to front, so handles, feet and chimneys go first and their ends vanish behind
 * the body. Highlights and the emblem follow the body they lie on. The form is used as an index
 * without a check, so it must stay within the outlines of its kind.
 */
import { circle, cord, ellipse, light, line, mix, palette, place, rect, shade, shape } from '../kit/ink';
import { type Emblem, emblem } from './emblems';

/** The adventurer's kitchen gear, six kinds of it, drawn around 0, 0 within 96 by 96 points. */
export interface Look {
  /** The main part and its trim. */
  colour: string;
  /**
   * Lighter and darker tones are derived from these two colours, so a look needs no others.
   */
  trim: string;
  emblem?: Emblem;
  /** Which of the kind's outlines it has. */
  form?: number;
}

/**
 * Drawn upright and turned by 38 degrees as a whole at the end, so the emblem leans with the head.
 */
export function spatula({ colour, trim, emblem: mark = 'none', form = 0 }: Look): string {
  const head = [
    'M-17 -44 H17 L13 -10 Q0 -4 -13 -10z',
    'M-18 -36 Q0 -50 18 -36 L12 -8 H-12z',
    'M-16 -44 Q-4 -36 0 -44 Q4 -36 16 -44 L14 -12 Q0 -2 -14 -12z',
    'M-20 -30 Q-18 -46 0 -46 Q18 -46 20 -30 Q18 -10 0 -8 Q-18 -10 -20 -30z',
  ][form];
  // The gold collar, from y -13 to -4, comes after handle and head and hides where they meet.
  return place(
    rect(-5, -10, 10, 54, 5, trim) +
      line('M-1.500 0 V36', 2.5, light(trim)) +
      circle(0, 40, 6, shade(trim), 2.5) +
      shape(head, colour) +
      line('M-10 -34 Q-9 -22 -8 -16', 3.5, mix(colour, 0.6)) +
      rect(-9, -13, 18, 9, 4, palette.gold, 2.5) +
      emblem(mark, 1, -27),
    0,
    0,
    1,
    38,
  );
}

/**
 * Stacks one to three tiers under a lid. More tiers are each lower, so that the whole grows only
 * from 32 to 46 and 51 points.
 */
export function steamerBasket({ colour, trim, emblem: mark = 'none', form = 0 }: Look): string {
  const tiers = [1, 2, 3][form];
  const height = [32, 23, 17][form];
  // The stack starts 4 points higher for each extra tier: -8, -12 or -16.
  const top = -8 - (tiers - 1) * 4;
  const bands = Array.from({ length: tiers }, (_, i) => {
    // Counts from the bottom tier up. With three tiers y is 18, then 1, then -16, so each upper
    // tier is painted later and its sagging lower edge covers the top of the one below.
    const y = top + (tiers - 1 - i) * height;
    return (
      shape(`M-38 ${y} V${y + height} Q0 ${y + height + 12} 38 ${y + height} V${y}z`, colour) +
      shape(
        `M-36 ${y + height - 7} Q0 ${y + height + 4} 36 ${y + height - 7} V${y + height - 1} Q0 ${y + height + 10} -36 ${y + height - 1}z`,
        trim,
        0,
      ) +
      [-24, -8, 8, 24].map((x) => line(`M${x} ${y + 8} V${y + height}`, 2, mix(colour, -0.3))).join('')
    );
  }).join('');
  // The lid hides the straight top edge of the stack. With several tiers the emblem sits near the
  // first seam, at y 3 for three tiers; on a single one it sits within the wall, at 13.2.
  return (
    bands +
    shape(
      `M-42 ${top} Q-34 ${top - 22} 0 ${top - 23} Q34 ${top - 22} 42 ${top} Q0 ${top + 14} -42 ${top}z`,
      light(colour),
    ) +
    line(`M-28 ${top - 6} Q-16 ${top - 15} 0 ${top - 15}`, 3, mix(colour, 0.75)) +
    rect(-8, top - 31, 16, 10, 5, trim) +
    emblem(mark, 0, top + height * (tiers > 1 ? 1 : 0.6) + 2, 1.1)
  );
}

export function knife({ colour, trim, emblem: mark = 'none', form = 0 }: Look): string {
  // All five blades end at y 12, where the handle starts, so one gold guard from 9 to 17 covers
  // the joint of each.
  const blade = [
    'M-14 12 V-40 H12 Q18 -40 18 -34 V12z',
    'M-6 12 V-36 Q10 -34 14 -10 V12z',
    'M-16 12 Q-22 -16 -12 -42 Q18 -38 18 -10 V12z',
    'M-10 12 V-28 L4 -44 L14 -26 V12z',
    'M-14 12 L-18 -20 L-10 -24 L-14 -42 Q14 -38 18 -16 V12z',
  ][form];
  return place(
    rect(-5, 12, 14, 32, 6, trim) +
      circle(2, 22, 2, palette.gold, 0) +
      circle(2, 33, 2, palette.gold, 0) +
      shape(blade, colour) +
      line('M12 -22 V8', 4, mix(colour, 0.65)) +
      rect(-13, 9, 30, 8, 3, palette.gold, 2.5) +
      emblem(mark, 0, -14),
    0,
    0,
    1,
    36,
  );
}

export function oven({ colour, trim, emblem: mark = 'none', form = 0 }: Look): string {
  const body = [
    'M-36 -20 H36 V36 H-36z',
    'M-28 -24 Q0 -32 28 -24 Q42 6 32 36 H-32 Q-42 6 -28 -24z',
    'M-36 36 Q-40 -30 0 -34 Q40 -30 36 36z',
  ][form];
  // The body hides the lower edge of the chimney, which is narrow and taller for the arched form
  // 2. The fire is laid in layers: dark opening, orange flame, pale core.
  return (
    line('M-24 36 V42 M24 36 V42', 9) +
    (form === 2 ? rect(-9, -46, 18, 16, 4, trim) : rect(-24, -34, 48, 14, 6, trim)) +
    shape(body, colour) +
    line(form === 0 ? 'M-28 -12 H8' : 'M-26 -8 Q-22 -18 -10 -20', 4, mix(colour, 0.55)) +
    shape('M-19 34 V16 Q-19 2 0 2 Q19 2 19 16 V34z', '#4a2c20') +
    shape('M-13 33 Q-15 20 -5 12 Q-5 18 0 20 Q4 12 3 8 Q16 18 13 33z', '#f7803a', 0) +
    shape('M-6 33 Q-6 25 1 22 Q8 27 6 33z', '#ffe08a', 0) +
    emblem(mark, 0, -11, 0.9)
  );
}

export function pan({ colour, trim, emblem: mark = 'none', form = 0 }: Look): string {
  const body = [
    'M-34 -6 H34 Q30 26 10 28 H-10 Q-30 26 -34 -6z',
    'M-36 -6 H36 V16 Q36 22 28 22 H-28 Q-36 22 -36 16z',
    'M-32 -6 H32 Q46 34 10 36 H-10 Q-46 34 -32 -6z',
  ][form];
  // The single handle is stroked twice, 11 wide and then 5 wide in the trim colour, which leaves a
  // rim of 3 on each side. The ends at x 33 lie behind the body drawn next.
  const handles =
    form === 1
      ? line('M33 2 L44 -17', 11) + line('M33 2 L43 -16', 5, trim)
      : cord('M-33 2 Q-48 -4 -42 -16 Q-34 -18 -33 -8 M33 2 Q48 -4 42 -16 Q34 -18 33 -8', 9, 4, trim);
  return (
    handles +
    shape(body, colour) +
    line('M-25 6 Q-23 16 -16 20', 4, mix(colour, 0.5)) +
    ellipse(0, -6, 36, 11, light(colour)) +
    ellipse(0, -5, 29, 7.5, '#ffc64a', 2) +
    circle(-10, -6, 3, '#fff0b8', 0) +
    circle(6, -3, 2.2, '#fff0b8', 0) +
    line('M-14 -22 q-5 -6 0 -12 M2 -24 q-5 -6 0 -12 M17 -22 q-5 -6 0 -12', 3.5, '#fffaf0') +
    emblem(mark, 2, 13)
  );
}

export function stewPot({ colour, trim, emblem: mark = 'none', form = 0 }: Look): string {
  const body = [
    'M-32 -10 H32 Q38 30 16 34 H-16 Q-38 30 -32 -10z',
    'M-26 -10 H26 Q46 12 26 34 H-26 Q-46 12 -26 -10z',
    'M-34 -10 H34 L24 34 H-24z',
  ][form];
  // The lid reaches 37 points to each side, more than the widest rim of 34, so the same lid fits
  // all three bodies. The grips start at x 31 and are partly hidden by the body.
  return (
    ellipse(0, 35, 24, 6, trim) +
    rect(-45, -2, 14, 13, 5, trim) +
    rect(31, -2, 14, 13, 5, trim) +
    shape(body, colour) +
    line('M-24 2 Q-24 16 -18 24', 4, mix(colour, 0.6)) +
    shape('M-37 -10 Q-30 -30 0 -31 Q30 -30 37 -10 Q0 2 -37 -10z', light(colour)) +
    line('M-32 -12 Q0 -2 32 -12', 3.5, trim) +
    circle(0, -35, 7, trim) +
    emblem(mark, 1, 14, 1.05)
  );
}
