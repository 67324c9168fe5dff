import { circle, line } from '../../kit/ink';
import { flower, robe, strewn } from '../kit/clothes';
import { behinds, fronts } from '../kit/hair';
import { straw } from '../kit/hats';
import type { Look } from '../kit/Look';
import { trains, weapons } from '../kit/weapons';
import { moustache, scales, worn } from './pieces';

const fair = '#ffe6cf';
const pale = '#ffe0c2';
const night = '#2f2a30';

/** The heroes that the player can be, by the id of their row. */
export const masterLooks: Record<number, Look> = {
  /** The little boss of the street. */
  1: {
    skin: pale,
    hair: fronts.swept('#4a2f28'),
    behind: behinds.bun('#4a2f28', '#ffd24a'),
    thing: weapons.ladle(),
    clothes: robe({
      colour: '#e0604a',
      trim: '#fff0cf',
      sash: '#ffd24a',
      sleeves: 'narrow',
      shoe: '#5a3f38',
    }),
  },
  /** Grown rich: silk, fur and an abacus on a stick. */
  2: {
    skin: pale,
    hair: fronts.parted(night),
    hat: worn('cap', '#43506b'),
    face: moustache(night),
    thing: weapons.abacusStaff(),
    clothes: robe({
      colour: '#8a5fa8',
      trim: '#f4c04e',
      pattern: strewn((x, y) => circle(x, y, 2.8, '#f4c04e', 0)),
    }),
  },
  /** The moon's own rabbit. */
  3: {
    skin: fair,
    eyes: 'girl',
    hair: fronts.bangs('#f3e4ee'),
    behind: behinds.long('#f3e4ee'),
    hat: worn('rabbitEars', '#fffaf0'),
    back: trains.moon(),
    thing: weapons.pestle(),
    clothes: robe({ colour: '#c7d6f6', trim: '#fffaf0', sash: '#ffe08a', pattern: strewn(flower('#fff')) }),
  },
  /** A heroine who smells of pepper. */
  4: {
    skin: pale,
    eyes: 'girl',
    hair: fronts.swept(night),
    behind: behinds.tail(night, '#f4c04e'),
    hat: worn('flower', '#e0604a'),
    thing: weapons.spice(),
    clothes: robe({ colour: '#b3382c', trim: '#ffe08a', sash: night, sleeves: 'narrow' }),
  },
  /** The little priest with spells for every kitchen. */
  5: {
    skin: pale,
    hair: fronts.drawnUp('#5c3a2c'),
    behind: behinds.bun('#5c3a2c', '#5a6f8f'),
    hat: worn('lotusCrown', '#f4c04e'),
    thing: weapons.peachSword(),
    clothes: robe({
      colour: '#f4c04e',
      trim: '#5a6f8f',
      pattern:
        circle(-2, -26, 5.4, '#fffaf0', 1.8) +
        '<path d="M-2 -31.4 a5.4 5.4 0 0 1 0 10.8 a2.7 2.7 0 0 1 0 -5.4 a2.7 2.7 0 0 0 0 -5.4z" fill="#3d3540"/>',
    }),
  },
  /** Her zither breaks more than hearts. */
  6: {
    skin: fair,
    eyes: 'girl',
    cheeks: '#e59ad0',
    hair: fronts.parted('#5d4a8a'),
    behind: behinds.long('#5d4a8a'),
    hat: worn('hairpin', '#e6dcff'),
    back: trains.ribbon('#c9b3f2'),
    clothes: robe({ colour: '#8f7ae0', trim: '#e6dcff', sash: '#5d4a8a' }),
  },
  /** The sword obeys before he speaks. */
  7: {
    skin: fair,
    hair: fronts.drawnUp('#d3dceb'),
    behind: behinds.long('#d3dceb'),
    hat: worn('lotusCrown', '#9db8e0'),
    back: trains.sheath('#6a86c4'),
    thing: weapons.jadeSword(),
    clothes: robe({
      colour: '#f4f8fc',
      trim: '#6a86c4',
      pattern: line('M-20 -12 q4 -4 8 0 M8 -12 q4 -4 8 0', 2, '#b8d0ea'),
    }),
  },
  /** Goes nowhere without the frog. */
  8: {
    skin: '#f2c294',
    hair: fronts.wild('#8a5236'),
    hat: straw('#b9d87a', '#7f9c4a'),
    back: trains.frog(),
    thing: weapons.reed(),
    clothes: robe({ colour: '#a8dc7a', trim: '#fffaf0', sash: '#8a5236', sleeves: 'narrow' }),
  },
  /** A fox who lives in the smoke of a pipe. */
  9: {
    skin: fair,
    eyes: 'girl',
    hair: fronts.swept('#6f7ae6'),
    behind: behinds.long('#6f7ae6'),
    hat: worn('foxEars', '#8f96f0'),
    back: trains.tails('#8f96f0'),
    thing: weapons.pipe(),
    clothes: robe({ colour: '#55628c', trim: '#c5b6ff', pattern: strewn(flower('#c5b6ff')) }),
  },
  /** Princess of the fish pond. */
  10: {
    skin: fair,
    eyes: 'girl',
    hair: fronts.parted('#ef8fa8'),
    behind: behinds.long('#ef8fa8'),
    hat: worn('fins', '#8fd8ea'),
    back: trains.ribbon('#bfe6f5'),
    thing: weapons.pearl(),
    clothes: robe({
      colour: '#9fe0dc',
      trim: '#ffd0dc',
      pattern: scales('#7cc8c8'),
    }),
  },
};
