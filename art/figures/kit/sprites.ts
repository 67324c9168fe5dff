/*
 * Collects the drawings that effects are made of into one table, from which the type Sprite takes
 * its names. Small ones are written in place, often by rescaling an icon, while things that open
 * are split into parts that can be moved apart. Ranks count from 1, so shine1 takes its colour
 * from rarities[0]. The tables blowSprites and spiritSprites are spread in last, and where names
 * are equal the later one wins. Drawings are functions, so loading the table builds no markup for
 * its entries.
 */
import * as effects from '../../icons/effects';
import { coin, heart, star } from '../../icons/money';
import { rarities } from '../../icons/rarity';
import { arrowUp } from '../../icons/signs';
import { circle, cord, ellipse, INK, line, mix, palette, place, rect, shade, shape } from '../../kit/ink';
import { blowSprites } from './blowSprites';
import { spiritSprites } from './spiritSprites';

const { gold, red, wood } = palette;

/** A light of the rarity's colour, with its beams. */
const shine = (rank: number) => effects.glow(88, mix(rarities[rank - 1]!, 0.25), 1) + effects.rays(88);

/** The iron pot in two parts, so that the lid can jump. */
const iron = '#59616e';
/**
 * The lid's edge lies at y 8 and the pot's rim at -20, each around its own 0, 0. At equal scale
 * the lid therefore closes the pot when it stands about 28 higher than the body. It reaches 40 to
 * either side, just past the rim's 38.
 */
const lid = () =>
  shape('M-40 8 Q-34 -10 0 -12 Q34 -10 40 8 Q0 18 -40 8z', mix(iron, 0.35)) +
  circle(0, -15, 7, red) +
  line('M-24 -1 Q-12 -7 0 -7', 3.4, mix(iron, 0.6));
/**
 * The handles come first so that the belly covers their ends, and the dark opening comes after the
 * belly so that it shows on top of it.
 */
const potBody = () =>
  cord('M-33 -16 Q-47 -18 -44 -4 M33 -16 Q47 -18 44 -4', 9, 4, palette.amber) +
  shape('M-38 -20 H38 Q40 22 14 26 H-14 Q-40 22 -38 -20z', iron) +
  shape('M-34 2 Q0 20 34 2 Q30 21 14 23.5 H-14 Q-30 21 -34 2z', shade(iron), 0) +
  ellipse(0, -20, 38, 8, '#39404a') +
  line('M-26 -8 Q-26 4 -20 10', 5, mix(iron, 0.6));

/** The chest in two parts. */
const chestLid = () =>
  shape('M-40 14 Q-40 -14 -16 -14 H16 Q40 -14 40 14z', wood) +
  shape('M-36 12 Q-34 -9 -16 -9 H16 Q34 -9 36 12z', mix(wood, 0.3), 0) +
  cord('M-26 -11 V13 M26 -11 V13', 9, 4, gold);
/**
 * The filling is painted between the dark inside and the front wall. The wall starts at y -17 and
 * hides whatever hangs below that, so a filling needs no neat lower edge.
 */
const chestBox = (filling: string) =>
  ellipse(0, -17, 38, 7, '#6b3f2a') +
  filling +
  shape('M-40 -17 H40 V14 Q40 20 34 20 H-34 Q-40 20 -40 14z', wood) +
  shape('M-40 8 H40 V14 Q40 19 35 19 H-35 Q-40 19 -40 14z', shade(wood), 0) +
  cord('M-26 -15 V18 M26 -15 V18', 9, 4, gold) +
  rect(-10, -16, 20, 18, 6, gold) +
  circle(0, -8, 3, INK, 0) +
  line('M0 -8 V-2', 3.4);
/**
 * Row 0 has five coins, and the rows above have one fewer each time. Subtracting (4 - row) / 2
 * centres a row: row 0 runs from x -28 to 28 and row 1 from -21 to 21, 9 higher. So heap(1) gives
 * 5 coins, heap(2) 9 and heap(4) 14. From the sixth row on nothing is added, as the length is then
 * 0 or less.
 */
const heap = (rows: number) =>
  Array.from({ length: rows }, (_, row) =>
    Array.from({ length: 5 - row }, (_, i) =>
      place(coin('#f4c04e'), (i - (4 - row) / 2) * 14, -18 - row * 9, 0.24),
    ).join(''),
  ).join('');

/** One wing of the kitchen's door. */
const door = (side: number) =>
  place(
    rect(0, -80, 58, 160, 3, '#b5533c') +
      rect(8, -70, 42, 62, 4, '#ffe3a8') +
      line('M29 -70 V-8 M8 -39 H50', 3) +
      rect(8, 4, 42, 66, 4, '#a3452f') +
      circle(49, 0, 5, gold, 2.4),
    0,
    0,
    [side, 1],
  );

/**
 * What effects are made of, drawn around 0, 0; size is the side of the square that holds it. What is
 * shown larger than that has more detail.
 */
export const sprites = {
  star: { size: 48, drawn: () => star('#ffd34f', 20) },
  spark: { size: 40, drawn: () => effects.sparkle(19) },
  coin: { size: 48, drawn: () => place(coin('#f4c04e'), 0, 0, 0.45) },
  heart: { size: 48, drawn: () => place(heart(), 0, 0, 0.45) },
  puff: { size: 90, drawn: () => effects.puff() },
  smoke: { size: 90, drawn: () => effects.puff('#b8b3ee') },
  flash: { size: 100, drawn: () => effects.burst('#f7803a', '#ffe08a') },
  redFlash: { size: 100, drawn: () => effects.burst('#d9402f', '#ffb02e') },
  slash: { size: 120, drawn: () => place(effects.slash(gold), 0, 0, 1.2) },
  redSlash: { size: 120, drawn: () => place(effects.slash('#e8604e'), 0, 0, 1.2) },
  blueSlash: { size: 120, drawn: () => place(effects.slash('#8fc4f0'), 0, 0, 1.2) },
  flame: { size: 90, drawn: () => effects.flame() },
  foxFire: { size: 90, drawn: () => effects.flame('#6f7ae6') },
  ice: { size: 90, drawn: () => effects.ice() },
  bubble: { size: 76, drawn: () => effects.bubble() },
  note: { size: 76, drawn: () => effects.note('#b993e6') },
  talisman: { size: 90, drawn: () => effects.talisman() },
  leaf: {
    size: 44,
    drawn: () => shape('M0 -18 Q16 -4 0 18 Q-16 -4 0 -18z', '#8cc06a', 2.6) + line('M0 -8 V10', 2),
  },
  petal: { size: 30, drawn: () => shape('M0 -11 Q11 -2 0 11 Q-11 -2 0 -11z', '#ffb3c4', 2.2) },
  drop: {
    size: 40,
    drawn: () => shape('M0 -15 Q13 3 0 14 Q-13 3 0 -15z', '#8fd0ee', 2.4) + circle(-3, 3, 2, '#fff', 0),
  },
  ring: {
    size: 150,
    // The stroke spreads 6 to either side of the radius, so the ring ends at 70, within the 75
    // that the size allows.
    drawn: () => '<circle r="64" fill="none" stroke="#fff0b8" stroke-width="12" opacity=".9"/>',
  },
  glow: { size: 180, drawn: () => effects.glow(88, '#ffe08a', 1) },
  rays: { size: 180, drawn: () => effects.rays(88) },
  shine1: { size: 180, drawn: () => shine(1) },
  shine2: { size: 180, drawn: () => shine(2) },
  shine3: { size: 180, drawn: () => shine(3) },
  shine4: { size: 180, drawn: () => shine(4) },
  shine5: { size: 180, drawn: () => shine(5) },
  arrow: { size: 76, drawn: () => place(arrowUp(), 0, 0, 0.7) },
  padlock: {
    size: 90,
    // The shackle is one path stroked twice, 13 wide in ink and 7 wide in grey, which leaves an
    // outline of 3. Its open ends stop at y -4 and vanish behind the body, which begins at -6.
    drawn: () =>
      `<path d="M-18 -4 V-18 Q-18 -36 0 -36 Q18 -36 18 -18 V-4" fill="none" stroke="${INK}" stroke-width="13"/><path d="M-18 -4 V-18 Q-18 -36 0 -36 Q18 -36 18 -18 V-4" fill="none" stroke="#b9c4cf" stroke-width="7"/>` +
      rect(-28, -6, 56, 42, 8, gold) +
      circle(0, 11, 5.5, INK, 0) +
      line('M0 12 V24', 5),
  },
  happyFace: {
    size: 60,
    // The three faces share the same radius and size, so one can take another's place without a
    // jump.
    drawn: () =>
      circle(0, 0, 24, '#ffd86b') +
      line('M-13 -3 q4 -6 8 0 M5 -3 q4 -6 8 0', 3) +
      shape('M-8 5 q8 11 16 0z', '#c5443a', 2.2),
  },
  plainFace: {
    size: 60,
    drawn: () => circle(0, 0, 24, '#ffe9b8') + line('M-9 -4 v3 M9 -4 v3', 5) + line('M-6 9 h12', 3),
  },
  sadFace: {
    size: 60,
    drawn: () =>
      circle(0, 0, 24, '#a9c4e6') + line('M-13 -6 l7 3 M13 -6 l-7 3', 3) + line('M-8 12 q8 -9 16 0', 3),
  },
  lid: { size: 110, detail: 1.7, drawn: lid },
  potBody: { size: 110, detail: 1.7, drawn: potBody },
  chestLid: { size: 100, detail: 2, drawn: chestLid },
  chestBox: { size: 120, detail: 2, drawn: () => chestBox('') },
  chestSome: { size: 120, detail: 1.5, drawn: () => chestBox(heap(1)) },
  chestMore: { size: 120, detail: 1.5, drawn: () => chestBox(heap(2)) },
  chestFull: { size: 120, detail: 2, drawn: () => chestBox(heap(4)) },
  earth: {
    size: 130,
    detail: 2,
    drawn: () =>
      shape('M-54 12 Q-40 -12 -16 -8 Q0 -20 18 -8 Q42 -12 54 12 Q0 26 -54 12z', '#b9875a') +
      circle(-22, 4, 3, '#8a5f3c', 0) +
      circle(16, 6, 4, '#8a5f3c', 0),
  },
  doorFrame: {
    size: 190,
    detail: 2.2,
    // The opening is 120 wide. The left wing covers x -58 to 0 and the mirrored right one 0 to 58,
    // so closed wings meet in the middle with 2 to spare at the sides. Frame and wings keep the
    // same 0, 0 and can be placed at one spot.
    drawn: () => rect(-70, -92, 140, 184, 6, '#7a4c33') + rect(-60, -82, 120, 164, 2, '#ffe9b0'),
  },
  doorLeft: { size: 170, detail: 2.2, drawn: () => place(door(1), -58, 0) },
  doorRight: { size: 170, detail: 2.2, drawn: () => place(door(-1), 58, 0) },
  ...blowSprites,
  ...spiritSprites,
} satisfies Record<string, Drawn>;

/**
 * Includes the names from the two spread tables. It depends on satisfies above: annotating the
 * table as a Record would widen the names to string.
 */
export type Sprite = keyof typeof sprites;

/**
 * What an entry must offer. The table is checked against it without losing its own exact type.
 */
export interface Drawn {
  size: number;
  /**
   * Left out by most entries written above, where the larger parts give 1.5 to 2.2, so a reader
   * has to allow for undefined.
   */
  detail?: number;
  /**
   * Returns markup around 0, 0 and builds it anew on each call.
   */
  drawn: () => string;
}
