/*
 * Turns tables of colours, emblems and outline numbers into drawings of gear keyed by id. Each
 * table belongs to one drawing function, and the list of kinds ties the two together. Positions
 * carry meaning at both levels: the place of a kind gives the first digit of the id, and the place
 * of a look within its table gives the other two, so inserting or reordering entries gives
 * existing ids a different drawing.
 */
import { palette } from '../kit/ink';
import { knife, type Look, oven, pan, spatula, steamerBasket, stewPot } from './gear';

const { wood, jade, red, gold, blue, purple, steel } = palette;
/**
 * A left-out emblem or form stays undefined, and the drawing functions then use 'none' and outline
 * 0.
 */
const look = (colour: string, trim: string, emblem?: Look['emblem'], form?: number): Look => ({
  colour,
  trim,
  emblem,
  form,
});

/** The looks of each kind in the order of their numbers, 01 to 12. */
const spatulas = [
  look('#6cc0a0', wood, 'leaf'),
  look('#dfe6ec', '#a8c66c', 'none', 1),
  look('#8d97a3', '#8a5b3e', 'flame'),
  look('#e3b15c', wood, 'none', 2),
  look('#cfd8e4', blue, 'moon', 3),
  look('#d98b4a', red, 'coin', 1),
  look('#7f86c9', gold, 'bolt', 2),
  look('#f2c94c', jade, 'wave', 3),
  look('#f0a3a0', wood, 'flower', 1),
  look('#c98a52', '#7a4c33', 'trigrams'),
  look('#ef6f58', gold, 'bird', 2),
  look('#f4e3b0', purple, 'sun', 3),
];
/**
 * For steamers the form sets the number of tiers: one when left out, two for 1 and three for 2.
 */
const steamers = [
  look('#f2cf8f', red, 'flower'),
  look('#a8c66c', jade, 'leaf', 1),
  look('#8dbb72', '#5f9a45', 'lotus'),
  look('#e8bd78', wood, 'none', 2),
  look('#c4d6de', blue, 'cloud', 1),
  look('#c98a52', '#8a5b3e', 'none'),
  look('#f4c04e', '#c77a2f', 'flower', 1),
  look('#e0604a', gold, 'coin'),
  look('#f0a63a', red, 'flame', 1),
  look('#6f7f95', '#43506b', 'trigrams'),
  look('#e6f0f2', jade, 'bird', 2),
  look('#b79be0', gold, 'sun', 2),
];
/**
 * Knives have five outlines, so the form may go up to 4 here; spatulas stop at 3 and the other
 * kinds at 2.
 */
const knives = [
  look('#a9a39a', wood),
  look('#e9eef2', '#f0dfbe', 'none', 1),
  look('#d8e0e6', red, 'bird'),
  look('#c4cdd6', '#8a5b3e', 'none', 3),
  look('#cfe0d0', '#6aa84f', 'leaf', 1),
  look('#7d8592', red, 'skull', 4),
  look('#f3c0c8', blue, 'heart', 2),
  look('#9db8e0', '#43506b', 'moon', 2),
  look('#dff1fa', blue, 'snow'),
  look('#d9b3e6', purple, 'gourd', 2),
  look('#7cc3e0', jade, 'wave', 4),
  look('#ef6f58', '#43506b', 'star', 4),
];
const ovens = [
  look('#b8c3ce', steel),
  look('#d9764f', '#8a4a34', 'none', 1),
  look('#e0b070', wood, 'sun', 2),
  look('#b97aa0', '#7c4a6a', 'none', 1),
  look('#d98b4a', gold, 'coin'),
  look('#cfa06a', '#8a5b3e', 'none', 2),
  look('#6b7480', red, 'flame'),
  look('#4f9a8b', gold, 'cloud', 1),
  look('#8a6f9e', '#5d4a70', 'star', 1),
  look('#f0c04a', red, 'trigrams', 2),
  look('#e4604c', gold, 'bird', 2),
  look('#ffb52e', red, 'sun', 1),
];
/**
 * Form 1 gives a pan one long handle in place of two loops.
 */
const pans = [
  look('#a9a39a', wood),
  look('#59616e', steel),
  look('#8d97a3', gold, 'none', 2),
  look('#d9a45d', wood, 'none', 1),
  look('#d98b4a', '#8a5b3e', 'none', 1),
  look('#c8503c', gold, 'flame'),
  look('#6f9bb0', blue, 'cloud', 2),
  look('#4b4a6a', purple, 'star'),
  look('#59616e', '#ffc53a', 'sun', 2),
  look('#b3382c', gold, 'flame', 2),
  look('#4f9a8b', gold, 'coin', 2),
  look('#b79be0', '#fff0b8', 'cloud'),
];
const pots = [
  look('#f1e4cc', wood),
  look('#f9f4e7', '#d9c4a2', 'none', 1),
  look('#9c5f5a', '#6d3f3c', 'none', 1),
  look('#a98658', '#5f9a45', 'leaf'),
  look('#eef4fa', blue, 'wave', 1),
  look('#7b4a3a', gold, 'star', 2),
  look('#a9d4e0', '#6aa3b8', 'crack'),
  look('#7cc0a0', '#fffaf0', 'rabbit', 1),
  look('#e58fb0', purple, 'flower', 2),
  look('#f7c0a0', '#e4604c', 'peach', 1),
  look('#6fb7c9', gold, 'lotus', 2),
  look('#e4604c', gold, 'gourd', 1),
];

/**
 * The order here is the first digit of the id, and a new kind belongs at the end.
 */
const kinds: [(look: Look) => string, Look[]][] = [
  [spatula, spatulas],
  [steamerBasket, steamers],
  [knife, knives],
  [oven, ovens],
  [pan, pans],
  [stewPot, pots],
];

/** All gear by its table id: the kind's number, then two digits. */
export function equipment(): Record<string, string> {
  const all: Record<string, string> = {};
  kinds.forEach(([draw, looks], kind) => {
    looks.forEach((own, i) => {
      // Both indexes count from 0: the first spatula becomes '101', the last stew pot '612'.
      all[`${kind + 1}${String(i + 1).padStart(2, '0')}`] = draw(own);
    });
  });
  return all;
}

/** The plain shape of each kind, for gear whose piece is left to chance. */
export function unknownGear(): string[] {
  // One drawing for each kind, in the same order as the ids, with outline 0 and no emblem.
  return kinds.map(([draw]) => draw(look('#cdb493', '#a98a68')));
}
