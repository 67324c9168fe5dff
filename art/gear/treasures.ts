/*
 * Draws the treasures as strings of SVG, each by a small function without parameters, and gathers
 * them in one record by id. The functions keep no state, so each call of treasures() draws
 * everything anew. Within a drawing the order of the pieces is the order of depth, from back to
 * front. Tilted things are drawn upright and turned as a whole by place(), and two of the figures
 * share one body, differing in colours and horn.
 */
import { coin, star } from '../icons/money';
import { circle, cord, ellipse, INK, light, line, mix, palette, place, rect, shade, shape } from '../kit/ink';
import { emblem } from './emblems';

const { red, jade, gold, wood } = palette;

/** Treasures by their id, drawn around 0, 0 within 96 by 96 points. */
export function treasures(): Record<number, string> {
  return {
    1101: reviewWall(),
    1102: goldfish(),
    1201: stoneLion(),
    1202: ruyi(),
    1301: pendant(),
    1302: toad(),
    1401: pixiu(),
    1402: coinTree(),
    2101: boots(),
    2102: waterBag(),
    2201: flint(),
    2202: hat(),
    2301: hook(),
    2302: herbal(),
    2401: compass(),
    2402: gourd(),
  };
}

function reviewWall(): string {
  // A note is drawn around its own middle, so the turn tilts it in place before it is moved to x,
  // y.
  const note = (x: number, y: number, colour: string, turn: number) =>
    place(rect(-9, -8, 18, 16, 2, colour, 2.2) + line('M-5 -2 H5 M-5 3 H2', 2, '#b98d62'), x, y, 1, turn);
  // The posts come first and run down to y 42; the board ends at 26, so only their lowest 16
  // points show as legs. The heart fills the gap left between the two lower notes.
  return (
    line('M-30 42 V-34 M30 42 V-34', 9) +
    rect(-41, -36, 82, 62, 6, wood) +
    rect(-34, -29, 68, 48, 3, '#f2cf8f', 2.5) +
    note(-20, -16, '#fffaf0', -6) +
    note(3, -18, '#ffd9e0', 5) +
    note(23, -14, '#e0f0d0', -4) +
    note(-19, 6, '#e0ecff', 5) +
    note(21, 7, '#fffaf0', -7) +
    emblem('heart', 1, 6, 1.1)
  );
}

function goldfish(): string {
  // From back to front: glass, water, tail, fish, bubbles. The rim is 20 points to each side, 2
  // more than the opening, and so covers the straight upper edge of the bowl; the white gleam
  // comes last because it lies on the glass.
  return (
    shape('M-18 -32 Q-44 -18 -40 12 Q-34 38 0 38 Q34 38 40 12 Q44 -18 18 -32z', '#e4f6fa') +
    shape('M-39 -4 Q-20 -11 0 -4 Q20 3 39 -4 Q44 36 0 37 Q-44 36 -39 -4z', '#8fd0e0', 0) +
    shape('M12 10 L28 0 Q32 10 28 22z', light('#f2703a'), 2.5) +
    shape('M-22 12 Q-14 -2 4 2 Q16 6 14 12 Q8 22 -6 22 Q-18 20 -22 12z', '#f2703a', 2.5) +
    circle(-12, 9, 2.4, INK, 0) +
    circle(-24, -6, 3, '#fffaf0', 1.5) +
    circle(-18, -16, 2.2, '#fffaf0', 1.5) +
    line('M30 28 Q24 18 30 10', 3, '#5f9a45') +
    ellipse(0, -32, 20, 6, '#cfeaf0') +
    line('M-30 -6 Q-28 -16 -22 -22', 4, '#ffffff')
  );
}

/** A round guardian's head with curls; lions and their kin share it. */
function guardian(stone: string, curl: string, horn: string): string {
  // Five curls frame the face: the outer pair at x 30 sits at y 0, the inner pair at x 22 at y
  // -20, and one on top at -30. They precede the face, which hides their inner halves. The horn
  // comes after the curls so that it stands in front of the top one.
  return (
    rect(-34, 28, 68, 13, 4, shade(stone)) +
    shape('M-24 30 Q-28 6 0 6 Q28 6 24 30z', stone) +
    [-30, -22, 22, 30].map((x) => circle(x, Math.abs(x) > 25 ? 0 : -20, 12, curl)).join('') +
    circle(0, -30, 12, curl) +
    horn +
    ellipse(0, -6, 27, 23, stone) +
    line('M-17 -14 Q-11 -19 -6 -14 M17 -14 Q11 -19 6 -14', 4, curl) +
    circle(-10, -7, 4, '#fffaf0', 2.2) +
    circle(10, -7, 4, '#fffaf0', 2.2) +
    circle(-10, -7, 1.6, INK, 0) +
    circle(10, -7, 1.6, INK, 0) +
    ellipse(0, 0, 6, 4, curl, 2.2) +
    shape('M-12 6 Q0 14 12 6 Q10 16 0 16 Q-10 16 -12 6z', red, 2.2) +
    circle(0, 26, 6, gold, 2.5)
  );
}

const stoneLion = () => guardian('#c3cbd2', '#96a2ad', '');
/**
 * The horn is passed in as a finished drawing, already at its place on the head: from y -34 up to
 * -46, rising out of the top curl, which ends at -42.
 */
const pixiu = () =>
  guardian('#6cc0a0', '#f4c04e', shape('M-7 -34 Q-4 -46 6 -46 Q2 -38 7 -34z', '#fff0b8', 2.5));

function ruyi(): string {
  // The stem runs up to y -8, behind the head that is drawn over it. Upright, the tassel would end
  // at y 50, outside the square that ends at 48; the turn of 28 degrees and the small shift bring
  // that end to about 42.
  return place(
    cord('M-2 40 Q-12 14 0 -8', 15, 9, '#7ccaa8') +
      shape(
        'M0 0 Q-14 8 -26 -4 Q-34 -18 -20 -24 Q-20 -40 0 -40 Q20 -40 20 -24 Q34 -18 26 -4 Q14 8 0 0z',
        '#7ccaa8',
      ) +
      line('M-14 -12 Q-20 -18 -12 -22 M14 -12 Q20 -18 12 -22', 3, shade('#7ccaa8')) +
      circle(0, -20, 7, red) +
      line('M-10 -33 Q-4 -36 2 -35', 3.5, '#e6fff2') +
      line('M-2 40 q8 4 4 10', 4, red),
    2,
    -2,
    0.98,
    28,
  );
}

function pendant(): string {
  // The hole is a beige disc laid on the jade, not an opening, so it looks the same on any
  // background.
  return (
    line('M-16 -44 Q0 -30 0 -18 Q0 -30 16 -44', 4, red) +
    circle(0, 4, 27, '#7ccaa8') +
    circle(0, 4, 10, '#f3dcb4') +
    line('M-18 -4 Q-14 -14 -4 -17', 4, '#e6fff2') +
    line('M14 14 q-5 5 -10 6 M-17 8 q2 8 7 11', 3, shade('#7ccaa8')) +
    circle(0, -22, 5, gold, 2.5) +
    line('M-5 32 V45 M0 32 V47 M5 32 V45', 3.5, red)
  );
}

function toad(): string {
  // Shadow, belly and warts are derived from this colour, so changing it recolours the whole
  // animal.
  const skin = '#f0b83a';
  // The eyes follow the body because they bulge over its upper edge. Both glints sit 1.5 to the
  // right of the pupil, not mirrored, so the light comes from one side.
  return (
    ellipse(0, 34, 38, 8, shade(skin)) +
    shape('M-32 30 Q-46 22 -36 8 Q-32 -18 0 -18 Q32 -18 36 8 Q46 22 32 30z', skin) +
    ellipse(0, 22, 20, 10, mix(skin, 0.55), 0) +
    circle(-16, -20, 10, skin) +
    circle(16, -20, 10, skin) +
    circle(-16, -21, 4, INK, 0) +
    circle(16, -21, 4, INK, 0) +
    circle(-14.5, -22.5, 1.5, '#fff', 0) +
    circle(17.5, -22.5, 1.5, '#fff', 0) +
    line('M-20 0 Q0 12 20 0', 3.5) +
    place(coin('#e0604a'), 0, 12, 0.28) +
    circle(-26, 8, 3, shade(skin), 0) +
    circle(26, 10, 3, shade(skin), 0)
  );
}

function coinTree(): string {
  // The strings start on the curve of the branch, which stands at about y -38 where x is -24. They
  // are drawn after the coins, so their lower ends lie over the rims.
  return (
    line('M-40 -34 Q0 -46 40 -34', 4, red) +
    place(coin('#ffc53a'), -24, -12, 0.42) +
    place(coin('#ffc53a'), 22, -14, 0.42) +
    place(coin('#f0a63a'), 0, 14, 0.68) +
    line('M-24 4 V22 M22 2 V20', 4, red) +
    line('M-24 -38 V-29 M22 -39 V-31 M0 -43 V-14', 3.5, red) +
    line('M-6 42 V47 M0 42 V48 M6 42 V47', 3, red)
  );
}

function boots(): string {
  // Sole and cuff are wider than the leather and come after it, covering its lower and upper
  // edges.
  const boot =
    shape('M-12 -34 H14 L12 6 Q32 8 34 24 V32 H-16 Q-18 0 -12 -34z', '#b9773f') +
    rect(-19, 29, 55, 10, 4, '#6d432d') +
    rect(-16, -38, 34, 11, 5, '#f2cf8f') +
    line('M-2 -12 H8 M-2 -2 H8', 3.5, gold);
  // The same boot twice, not mirrored, so both toes point right. The second is lower, slightly
  // larger and painted later, which makes it the nearer one.
  return place(boot, -14, -6, 0.92) + place(boot, 6, 5, 0.95);
}

function waterBag(): string {
  // The strap goes behind the bag. The neck, from y -40 to -24, covers the bag's upper edge at
  // -26, and the red stopper in turn covers the top of the neck.
  return (
    line('M-14 -26 Q-44 -10 -30 18 M14 -26 Q44 -10 30 18', 4, '#8a5b3e') +
    shape('M-11 -26 Q-34 -4 -32 16 Q-30 38 0 38 Q30 38 32 16 Q34 -4 11 -26z', '#c98a52') +
    shape('M-32 14 Q0 30 32 14 Q30 36 0 36 Q-30 36 -32 14z', shade('#c98a52'), 0) +
    rect(-11, -40, 22, 16, 5, wood) +
    rect(-8, -46, 16, 9, 4, red) +
    shape('M0 -4 Q13 12 0 20 Q-13 12 0 -4z', '#7cc3e0') +
    line('M-22 2 Q-18 -8 -12 -14', 4, '#f6d9a8')
  );
}

function flint(): string {
  // The inner lines are a darker tone of the stone's own colour, so they read as facets for either
  // stone.
  const stone = (colour: string) =>
    shape('M-20 6 L-12 -14 L8 -18 L22 -2 L14 16 L-10 18z', colour) +
    line('M-12 -14 L-2 0 L14 16 M-2 0 L22 -2', 2.2, mix(colour, -0.3));
  // One outline serves for both stones; the second is turned by 40 degrees and a little smaller,
  // so the likeness does not show. The spark is last and lies over both.
  return (
    place(stone('#8d97a3'), -18, 18) +
    place(stone('#b5a08e'), 18, 12, 0.95, 40) +
    shape(
      'M0 -44 L5 -26 L20 -34 L12 -18 L28 -12 L10 -6 L0 6 L-9 -7 L-27 -13 L-11 -18 L-19 -34 L-5 -26z',
      '#ffd34f',
    ) +
    shape('M0 -30 L4 -18 L0 -6 L-5 -17z', '#fffaf0', 0)
  );
}

function hat(): string {
  const felt = '#7d9a6a';
  // The ear flaps come before crown and brim, and the brim, reaching down to y 18 at the sides,
  // hides where they are attached.
  return (
    shape('M-30 8 Q-44 26 -32 36 Q-22 36 -18 14z M30 8 Q44 26 32 36 Q22 36 18 14z', shade(felt)) +
    shape('M-30 6 Q-30 -34 0 -34 Q30 -34 30 6z', felt) +
    shape('M-38 2 Q0 -16 38 2 Q42 18 32 18 Q0 4 -32 18 Q-42 18 -38 2z', '#f6ead2') +
    line('M-18 -14 Q-14 -26 -2 -28', 4, light(felt)) +
    circle(0, -36, 8, '#f6ead2') +
    place(star(gold, 9), 0, 0)
  );
}

function hook(): string {
  // The wood starts at y 2 and the metal shaft ends at 6; the gold ring from 0 to 8 is drawn last
  // and covers this overlap.
  return place(
    rect(-7, 2, 14, 42, 6, wood) +
      rect(-5, -18, 10, 24, 3, '#aeb9c4') +
      cord('M0 -16 V-26 Q0 -42 16 -40 Q30 -36 26 -20', 12, 6, '#dfe6ec') +
      line('M0 12 V36', 3, light(wood)) +
      rect(-9, 0, 18, 8, 3, gold, 2.5),
    -6,
    0,
    1,
    20,
  );
}

function herbal(): string {
  // The pages lie behind the cover and reach 3 points further right and 10 further down, which
  // gives the book its thickness. The darker strip, 12 wide, is laid on the cover as its spine.
  return place(
    shape('M-30 -36 H30 Q35 -36 35 -31 V38 H-30z', '#fff4dd') +
      shape('M-32 -40 H27 Q32 -40 32 -35 V28 H-32z', jade) +
      shape('M-32 -40 H-20 V28 H-32z', shade(jade)) +
      cord('M5 14 Q4 -4 4 -18', 4, 2, '#8cc65e') +
      shape(
        'M4 2 Q-16 2 -14 -12 Q2 -12 4 2z M4 -6 Q22 -8 22 -22 Q6 -20 4 -6z M4 -16 Q-4 -22 2 -32 Q12 -26 4 -16z',
        '#a8dc7a',
        2.2,
      ),
    0,
    0,
    1,
    -7,
  );
}

function compass(): string {
  // The dark disc 4 points lower shows as the thickness of the case. Both halves of the needle are
  // turned together by 34 degrees, so they stay in one line, and the hub covers where they meet.
  return (
    circle(0, 4, 38, mix(gold, -0.3)) +
    circle(0, 0, 38, gold) +
    circle(0, 0, 28, '#fff8e8', 2.5) +
    line('M0 -23 v4 M0 19 v4 M-23 0 h4 M19 0 h4', 3.5, '#b98d62') +
    place(shape('M0 -22 L7 0 H-7z', red, 2.2) + shape('M0 22 L7 0 H-7z', '#8fb4e0', 2.2), 0, 0, 1, 34) +
    circle(0, 0, 3.5, gold, 2) +
    line('M-32 -10 Q-28 -23 -17 -30', 4, '#fff2c0')
  );
}

function gourd(): string {
  const skin = '#f0a63a';
  // The two bulbs overlap between y -11 and -3, and the red sash is drawn over that seam.
  return (
    line('M0 -36 Q-2 -46 8 -46', 5, '#5f9a45') +
    circle(0, 16, 27, skin) +
    circle(0, -20, 17, skin) +
    shape('M-26 18 Q0 34 26 18 Q24 42 0 42 Q-24 42 -26 18z', shade(skin), 0) +
    line('M-15 -4 Q0 3 15 -4', 7, red) +
    line('M12 -3 Q24 4 20 16', 3.5, red) +
    line('M-18 8 Q-15 2 -11 0 M-10 -24 Q-8 -30 -3 -31', 4.5, '#ffe9b0') +
    place(star('#ffe08a', 11), 0, 18)
  );
}
