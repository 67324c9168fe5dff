/*
 * Draws heads for the player's card, each paired with the colour behind it, and the frames that go
 * around them. There are two builders: person() puts hair and robe around a shared face, and
 * animal() puts ears and markings around a shared head. Each accepts finished drawings, and the
 * place it gives them in its back-to-front order decides what they may cover. The small functions
 * for hair, ears and species only supply these parts.
 */
import {
  circle,
  clip,
  ellipse,
  INK,
  light,
  line,
  mirrored,
  mix,
  palette,
  place,
  rect,
  shape,
} from '../kit/ink';
import { star } from './money';
import { chef } from './street';

const { skin, blush, red, gold } = palette;

/** Heads for the player's card, around 0, 0 and some 80 points wide. */
export function avatars(): [head: string, behind: string][] {
  // The third head has no hair function: it borrows the chef's hat, widened to 1.12 and flattened
  // to 0.66, and adds two strands at the temples.
  return [
    [person(boyHair('#3a2420'), red), '#bfe3da'],
    [person(girlHair('#6b3d2a'), '#7fb7a3'), '#ffd9c9'],
    [
      person(
        place(chef(), 0, -27, [1.12, 0.66]) +
          line('M-30 -8 Q-28 -16 -22 -18 M30 -8 Q28 -16 22 -18', 4, '#3a2420'),
        '#fffaf0',
      ),
      '#ffe3a0',
    ],
    [person(granny('#a9a6b0'), '#a583cf'), '#e3d6f2'],
    [cat(), '#cfe6f7'],
    [panda(), '#d5ecc0'],
    [rabbit(), '#ffd3dc'],
    [fox(), '#dcebd9'],
    [tiger(), '#cde0f4'],
  ];
}

/**
 * Eyes, mouth and cheeks hang on one height: at the default 10 they start at y 2, 13 and 12. The
 * curves are relative, so moving y shifts the face without bending it.
 */
function smile(y = 10): string {
  return (
    line(`M-19 ${y - 8} q5 -7 10 0 M9 ${y - 8} q5 -7 10 0`, 3.5) +
    shape(`M-7 ${y + 3} q7 10 14 0z`, '#c5443a', 2.4) +
    ellipse(-23, y + 2, 6, 4, blush, 0) +
    ellipse(23, y + 2, 6, 4, blush, 0)
  );
}

function person(hair: string, robe: string): string {
  // The face hides the inner part of the ears, of which 6 points stand out on each side. Hair
  // comes next and may cover face and ears; the features are last, so no fringe can hide them.
  return (
    shape('M-34 56 Q-32 34 0 34 Q32 34 34 56z', robe) +
    line('M-10 34 L0 46 L10 34', 5, '#fff4dd') +
    circle(-33, 8, 7, skin) +
    circle(33, 8, 7, skin) +
    ellipse(0, 6, 34, 31, skin) +
    hair +
    smile()
  );
}

function boyHair(colour: string): string {
  // The knot and its red band come before the cap of hair, whose upper edge then overlaps them.
  return (
    circle(0, -33, 10, colour) +
    line('M-7 -26 H7', 5, red) +
    shape('M-36 8 Q-40 -27 0 -28 Q40 -27 36 8 Q31 -8 20 -11 Q6 -4 -12 -9 Q-28 -6 -36 8z', colour) +
    line('M-20 -17 Q-11 -23 1 -23', 4, light(colour))
  );
}

function girlHair(colour: string): string {
  // The ribbon starts 5 points left of the middle and is 10 long, so it stays centred: from -32 to
  // -22 for the left bun.
  const bun = (x: number) => circle(x, -24, 11, colour) + line(`M${x - 5} -17 h10`, 4, palette.pink);
  return (
    bun(-27) +
    bun(27) +
    shape(
      'M-36 12 Q-42 -27 0 -28 Q42 -27 36 12 Q30 4 29 -4 Q14 -2 2 -14 Q-10 -1 -29 -3 Q-31 5 -36 12z',
      colour,
    ) +
    line('M-20 -17 Q-11 -23 1 -23', 4, light(colour))
  );
}

function granny(colour: string): string {
  // The pin runs through 0, -33, the very middle of the bun, and therefore has to be drawn after
  // it.
  return (
    circle(0, -33, 12, colour) +
    line('M-16 -38 L16 -28', 4, gold) +
    shape('M-36 8 Q-40 -27 0 -28 Q40 -27 36 8 Q30 -10 0 -16 Q-30 -10 -36 8z', colour) +
    line('M-20 -18 Q-11 -23 1 -23', 4, light(colour)) +
    line('M-28 -3 q3 -3 6 -3 M28 -3 q-3 -3 -6 -3', 2.5, mix(skin, -0.4))
  );
}

/** What the animals share: a round head with eyes, a muzzle and cheeks. */
function animal(coat: string, muzzle: string, ears: string, marks = ''): string {
  // Ears lie behind the head, and markings lie on the coat but under muzzle, eyes and cheeks. The
  // panda depends on this: its dark patches would otherwise cover the eyes.
  return (
    ears +
    ellipse(0, 8, 37, 32, coat) +
    shape('M-36 14 Q0 40 36 14 Q32 38 0 39 Q-32 38 -36 14z', mix(coat, -0.1), 0) +
    marks +
    ellipse(0, 20, 16, 12, muzzle, 0) +
    ellipse(-15, 6, 4, 5.5, INK, 0) +
    ellipse(15, 6, 4, 5.5, INK, 0) +
    circle(-13.5, 4, 1.6, '#fff', 0) +
    circle(16.5, 4, 1.6, '#fff', 0) +
    ellipse(0, 14, 5, 3.6, '#8a4a3c', 0) +
    line('M0 17 Q-1 23 -7 22 M0 17 Q1 23 7 22', 2.6) +
    ellipse(-26, 16, 6, 4, blush, 0) +
    ellipse(26, 16, 6, 4, blush, 0)
  );
}

const pointed = (coat: string, inner: string) => {
  // Only the left ear is described, with a smaller borderless triangle inside; mirroring makes the
  // pair.
  const ear = shape('M-35 0 L-33 -32 L-8 -20z', coat) + shape('M-29 -10 L-28 -22 L-18 -17z', inner, 0);
  return mirrored(ear);
};
const round = (coat: string, inner: string) =>
  [-26, 26].map((x) => circle(x, -18, 12, coat) + circle(x, -17, 6, inner, 0)).join('');

const cat = () =>
  animal(
    '#f6b25e',
    '#fff3dc',
    pointed('#f6b25e', palette.pink),
    line('M-7 -21 V-11 M0 -23 V-9 M7 -21 V-11', 4, '#d98a3a'),
  );
/**
 * The white cheeks are drawn too large, out to x 40 and y 44, and cut to the head's outline. That
 * path repeats the ellipse in animal(), 37 by 32 around 0, 8, so the two must change together.
 */
const fox = () =>
  animal(
    '#ec8348',
    '#fffaf0',
    pointed('#ec8348', INK),
    clip(
      'M-37 8 a37 32 0 1 0 74 0 a37 32 0 1 0 -74 0',
      shape('M-40 10 Q-22 4 -12 16 Q0 24 12 16 Q22 4 40 10 V44 H-40z', '#fffaf0', 0),
    ),
  );
const tiger = () =>
  animal(
    '#f7bd4a',
    '#fffaf0',
    round('#f7bd4a', '#fff3dc'),
    line('M-8 -17 H8 M-6 -10 H6 M0 -22 V-5', 3.5) + line('M-35 4 h7 M35 4 h-7 M-34 12 h5 M34 12 h-5', 3.5),
  );
/**
 * Each patch is drawn around 0, 0 so that it turns about its own middle. The pale discs on top
 * leave a light ring between the dark patch and the dark eye that animal() adds.
 */
const panda = () =>
  animal(
    '#fffaf0',
    '#fffaf0',
    round('#4b4350', '#4b4350'),
    place(ellipse(0, 0, 8, 11, '#4b4350', 0), -16, 6, 1, 24) +
      place(ellipse(0, 0, 8, 11, '#4b4350', 0), 16, 6, 1, -24) +
      circle(-15, 5, 5.5, '#fffaf0', 0) +
      circle(15, 5, 5.5, '#fffaf0', 0),
  );
const rabbit = () => {
  // The foot of the ear lies near 0, 0, so the turn of -8 degrees leans it outwards from there
  // instead of spinning it about its middle.
  const ear = place(
    ellipse(0, -18, 9, 22, '#fffaf0') + ellipse(0, -17, 4, 14, palette.pink, 0),
    -15,
    -16,
    1,
    -8,
  );
  return animal('#fffaf0', '#fffaf0', mirrored(ear));
};

/** A frame of 108 by 108 that leaves the middle free. */
export function avatarFrame(colour: string, precious: boolean): string {
  // A stroke lies half on each side of its path. With inset 7 the ink of width 14 covers 0 to 14,
  // just inside the square, and the colour of width 8 covers 3 to 11, leaving a dark border of 3
  // on both sides.
  const ring = (inset: number, r: number, width: number, ink: string) =>
    `<rect x="${inset}" y="${inset}" width="${108 - 2 * inset}" height="${108 - 2 * inset}" rx="${r}" fill="none" stroke="${ink}" stroke-width="${width}"/>`;
  // The middles at 13 and 95 are equally far from the edges of 108, and the radius of 9 keeps each
  // stud within the square.
  const corner = (x: number, y: number) => circle(x, y, 9, red) + place(star('#ffe08a', 6), x, y);
  return (
    ring(7, 24, 14, INK) +
    ring(7, 24, 8, colour) +
    `<path d="M9 40 V32 Q9 8 32 7 H50" fill="none" stroke="${mix(colour, 0.6)}" stroke-width="3" stroke-linecap="round"/>` +
    (precious
      ? corner(13, 13) + corner(95, 13) + corner(13, 95) + corner(95, 95) + rect(40, 96, 28, 10, 5, red, 2.5)
      : '')
  );
}
