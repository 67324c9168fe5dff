/*
 * Supplies the looks of those who keep the shop, sell at the markets and work in the street, all
 * built once when the module loads. Keepers and sellers are found by number, and both tables start
 * at 1, so an id means nothing without its table. An id that has no entry gives undefined. The
 * workers are found by name instead: satisfies checks each one against Look but keeps the exact
 * keys, so a misspelt worker is a compile error. Faces may be several pieces added together, the
 * later over the earlier, as with the glasses on top of the first keeper's moustache.
 */
import { circle, line } from '../../kit/ink';
import { robe, strewn } from '../kit/clothes';
import { behinds, fronts } from '../kit/hair';
import { headband, kerchief, scholarCap, straw } from '../kit/hats';
import type { Look } from '../kit/Look';
import { carried } from '../kit/things';
import { weapons } from '../kit/weapons';
import { floppyEars, glasses, longBeard, moustache, muzzle, worn } from './pieces';

/**
 * Same value as the cooks' fair, but declared separately, so a change here leaves the cooks as
 * they are. The gold boy among the guests has this skin too, as a literal.
 */
const fair = '#ffe6cf';
/**
 * Equal to what the guests' table calls fair. Keeper 3, sellers 1 and 2 and the washer have skins
 * written out in their entries and are not touched by a change here.
 */
const pale = '#ffe0c2';
/**
 * Hair is drawn in two parts, hair in front and behind at the back, and each takes its own colour.
 * Passing this constant to both, as keepers 2, 5 and 6 do, keeps them from drifting apart; keeper
 * 1 and seller 3 use it for the moustache too. The cooks' table writes the same value as a
 * literal, so it does not follow.
 */
const night = '#2f2a30';

/** Those who can keep the shop, by the id of their row. */
export const keeperLooks: Record<number, Look> = {
  1: {
    skin: pale,
    hair: fronts.parted(night),
    hat: worn('cap', '#43506b'),
    face: moustache(night) + glasses(),
    thing: carried.abacus(),
    clothes: robe({ colour: '#4f9a8b', trim: '#f4c04e' }),
  },
  2: {
    skin: fair,
    hair: fronts.parted(night),
    behind: behinds.long(night),
    hat: worn('hairpin', '#cfe3f2'),
    thing: carried.flute(),
    clothes: robe({ colour: '#a8c4e8', trim: '#fffaf0', sash: '#6a86c4' }),
  },
  3: {
    skin: '#f6c98a',
    ears: false,
    hair: '',
    face: muzzle('#fffaf0', '#ffe2b4'),
    hat: floppyEars('#d98f42'),
    thing: carried.lunch(),
    clothes: robe({ colour: '#e0604a', trim: '#f4c04e', sleeves: 'narrow' }),
  },
  4: {
    skin: pale,
    hair: fronts.drawnUp('#b8b5c0'),
    hat: scholarCap('#7a5a8a'),
    face: glasses() + longBeard('#c9c6d0'),
    thing: weapons.scroll(),
    clothes: robe({ colour: '#c9b3d6', trim: '#fffaf0', sash: '#7a5a8a' }),
  },
  5: {
    skin: fair,
    eyes: 'girl',
    hair: fronts.bangs(night),
    behind: behinds.buns(night, '#e0483a'),
    hat: worn('crown', '#f4c04e'),
    thing: carried.ingot(),
    clothes: robe({
      colour: '#ffd34f',
      trim: '#e0483a',
      pattern: strewn((x, y) => circle(x, y, 2.4, '#fff3c0', 0)),
    }),
  },
  6: {
    skin: pale,
    hair: fronts.bangs(night),
    behind: behinds.buns(night, '#f4c04e'),
    hat: worn('fire', '#f7803a') + circle(-3.5, -77, 2.2, '#e0483a', 0),
    thing: weapons.fireSpear(),
    clothes: robe({ colour: '#e84b35', trim: '#8cc65e', sash: '#f4c04e', sleeves: 'narrow' }),
  },
  7: {
    skin: pale,
    hair: fronts.swept('#5c3a2c'),
    hat: kerchief('#6a86c4'),
    thing: weapons.bill(),
    clothes: robe({ colour: '#d9b98a', trim: '#6a86c4', sleeves: 'narrow' }),
  },
  8: {
    skin: fair,
    hair: fronts.drawnUp('#e6e6ee'),
    hat: worn('wizard', '#6f5bc0'),
    face: longBeard('#f0f0f6'),
    thing: weapons.wand(),
    clothes: robe({
      colour: '#8f7ae0',
      trim: '#f4c04e',
      pattern: strewn((x, y) => circle(x, y, 1.8, '#ffe680', 0)),
    }),
  },
};

/** The sellers of the three markets. */
export const sellerLooks: Record<number, Look> = {
  1: {
    skin: '#f7d3ae',
    hair: fronts.drawnUp('#b3b0ba'),
    behind: behinds.bun('#b3b0ba', '#e0604a'),
    hat: kerchief('#8cb0a0'),
    face: line('M-25 -56 l3 1 M18 -56 l3 -1', 1.8, '#c9986a'),
    thing: weapons.basket(),
    clothes: robe({ colour: '#c97f6a', trim: '#f6e7c8', sleeves: 'narrow' }),
  },
  2: {
    skin: '#e9b183',
    hair: fronts.wild('#3a2c2c'),
    hat: headband('#4f78a8'),
    face: longBeard('#3a2c2c'),
    thing: weapons.fish(),
    clothes: robe({
      colour: '#f6ecd8',
      trim: '#4f78a8',
      sleeves: 'narrow',
      pattern: line('M-24 -30 H24 M-26 -12 H26', 3.4, '#7fa8cf'),
    }),
  },
  3: {
    skin: fair,
    cheeks: '#f58a96',
    hair: fronts.parted(night),
    hat: worn('scholar', '#c93a36'),
    face: moustache(night),
    thing: weapons.scroll(),
    clothes: robe({ colour: '#4c4f86', trim: '#f4c04e', pattern: circle(-2, -26, 6, '#f4c04e', 1.8) }),
  },
};

/** Those who work at the street's stations and in the recipe room. */
export const workerLooks = {
  cutter: {
    skin: pale,
    eyes: 'girl',
    hair: fronts.swept('#5c3a2c'),
    behind: behinds.braids('#5c3a2c', '#8cc06a'),
    hat: kerchief('#8cc06a'),
    clothes: robe({ colour: '#f6ead2', trim: '#8cc06a', sleeves: 'narrow' }),
  },
  washer: {
    skin: '#f2c294',
    hair: fronts.parted(night),
    hat: straw('#dfe9ea', '#7fa8b8'),
    clothes: robe({ colour: '#9fc9dc', trim: '#fffaf0', sleeves: 'narrow' }),
  },
  scholar: {
    skin: fair,
    eyes: 'girl',
    hair: fronts.parted('#4a2a24'),
    behind: behinds.bun('#4a2a24', '#f4c04e') + behinds.long('#4a2a24'),
    hat: worn('flower', '#f08fa6'),
    clothes: robe({ colour: '#a9cfa0', trim: '#fffaf0', sash: '#e9a23c' }),
  },
  /** The two who call guests in from the next street. */
  gongBoy: {
    skin: pale,
    hair: fronts.tuft('#3a2420'),
    hat: headband('#e0604a'),
    thing: weapons.gong(),
    clothes: robe({ colour: '#f4c04e', trim: '#e0604a', sleeves: 'narrow' }),
  },
  gongGirl: {
    skin: fair,
    eyes: 'girl',
    hair: fronts.bangs('#4a2f28'),
    behind: behinds.buns('#4a2f28', '#f4c04e'),
    thing: weapons.flag(),
    clothes: robe({ colour: '#e0604a', trim: '#ffe3a8', sleeves: 'narrow' }),
  },
} satisfies Record<string, Look>;
