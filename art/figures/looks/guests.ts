/*
 * Holds the looks of the guests, ready made when the module loads: the regular ones in a table by
 * id, the gold boy and the beggar as separate exports that no id leads to. Most wear a robe from
 * the kit, but guests 5 and 11 get clothes from hakama and armour, which fill in body, sleeve and
 * foot themselves. The loading pictures borrow guests 1 and 4 from the table, so a change to
 * either shows there too.
 */
import { circle, ellipse, line, mix, rect, shade, shape } from '../../kit/ink';
import { dressed, flower, foot, narrowSleeve, robe, strewn } from '../kit/clothes';
import { behinds, fronts } from '../kit/hair';
import {
  adviserCap,
  coinPins,
  flowerPin,
  headband,
  helmet,
  kerchief,
  operaCrown,
  peony,
  scholarCap,
  spellbound,
  sunPin,
} from '../kit/hats';
import type { Clothes, Look } from '../kit/Look';
import { backs, carried } from '../kit/things';
import { moustache } from './pieces';

/**
 * This is the value that the cooks' and keepers' tables call pale; their fair is the lighter
 * '#ffe6cf'. Guests 2, 6 and 9 have skins of their own and do not follow this constant.
 */
const fair = '#ffe0c2';
/**
 * Worn by guests 4, 10 and 11. The cooks' tan is a darker value, so the two names cannot be
 * exchanged.
 */
const tan = '#f7cfa6';

/** The street's regular guests, by the id of their row. */
export const guestLooks: Record<number, Look> = {
  /** Sunny, who sells umbrellas. */
  1: {
    skin: fair,
    eyes: 'girl',
    hair: fronts.bangs('#6b3d2a'),
    behind: behinds.buns('#6b3d2a', '#e0604a'),
    hat: sunPin(),
    back: backs.umbrella('#e8614c'),
    clothes: robe({ colour: '#f7c85a', trim: '#fff6df', sash: '#e8614c', pattern: strewn(flower('#fff')) }),
  },
  /** Colorful Wings of the opera troupe. */
  2: {
    skin: '#ffeadb',
    eyes: 'girl',
    cheeks: '#f2687a',
    hair: fronts.drawnUp('#2f2430'),
    behind: behinds.long('#2f2430'),
    hat: operaCrown(),
    clothes: robe({
      colour: '#f08fb0',
      trim: '#5aa6d8',
      sash: '#ffd24a',
      sleeve: '#fffaf4',
      pattern: strewn(flower('#fff', '#5aa6d8')),
    }),
  },
  /** Jin Yu, a merchant's daughter. */
  3: {
    skin: fair,
    eyes: 'girl',
    hair: fronts.swept('#4a2a24'),
    behind: behinds.loops('#4a2a24'),
    hat: coinPins(),
    thing: carried.abacus(),
    clothes: robe({
      colour: '#e8604e',
      trim: '#ffd877',
      sash: '#f4c04e',
      pattern: strewn((x, y) => circle(x, y, 2.6, '#ffd877', 0)),
    }),
  },
  /** Shu Le with the lute. */
  4: {
    skin: tan,
    hair: fronts.parted('#3a2c2c'),
    behind: behinds.bun('#3a2c2c', '#4f9a8b'),
    hat: headband('#e9a23c'),
    back: backs.lute(),
    clothes: robe({ colour: '#5fb3a1', trim: '#f6e7c8', sash: '#c98a52' }),
  },
  /** Kui, the apprentice with the sword, named after a sunflower. */
  5: {
    skin: fair,
    eyes: 'girl',
    hair: fronts.bangs('#2f3350'),
    behind: behinds.tail('#2f3350', '#ffd24a'),
    hat: flowerPin('#ffc93c', -18, -88),
    back: backs.katana(),
    clothes: hakama('#fff6ea', '#4c5a93', '#e0604a'),
  },
  /** Du Liniang, who dreams in gardens. */
  6: {
    skin: '#ffe6d2',
    eyes: 'girl',
    hair: fronts.drawnUp('#3b2530'),
    behind: behinds.bun('#3b2530', '#f4c04e') + behinds.long('#3b2530'),
    hat: peony(),
    thing: carried.silkFan('#bfe3da'),
    clothes: robe({
      colour: '#f9bccb',
      trim: '#fff6f0',
      sash: '#a583cf',
      pattern: strewn(flower('#e86f8f')),
    }),
  },
  /** Mo Xuan, poor in all but ink. */
  7: {
    skin: fair,
    hair: fronts.parted('#332a30'),
    hat: scholarCap('#5a6f8f'),
    thing: carried.brush(),
    clothes: robe({ colour: '#a9bfd6', trim: '#f4f0e4', sash: '#5a6f8f' }),
  },
  /** Qian Cao, who gathers herbs. */
  8: {
    skin: fair,
    eyes: 'girl',
    hair: fronts.swept('#b5542e'),
    behind: behinds.braids('#b5542e', '#7fb35a'),
    hat: kerchief('#f6ead2', '#7fb35a'),
    back: backs.basket(),
    clothes: robe({ colour: '#8fbf6a', trim: '#f6ead2', sash: '#b5542e', sleeves: 'narrow' }),
  },
  /** Jiang Jiang hops and bites buns. */
  9: {
    skin: '#cfe3c8',
    cheeks: '#a7a0d8',
    hair: fronts.drawnUp('#3a3f4c'),
    hat: spellbound(),
    clothes: robe({
      colour: '#46568a',
      trim: '#e9a23c',
      sash: '#35426b',
      pattern: circle(-2, -26, 6.4, '#f4c04e', 1.8) + circle(-2, -26, 3, '#c8453a', 0),
    }),
  },
  /** Hong Yan, who leaps over rooftops. */
  10: {
    skin: tan,
    eyes: 'girl',
    hair: fronts.swept('#2b2028'),
    behind: behinds.tail('#2b2028', '#f4c04e'),
    hat: headband('#d63f36'),
    back: backs.scarf('#e0483a'),
    thing: carried.lunch(),
    clothes: robe({ colour: '#c93a36', trim: '#3a2c34', sash: '#3a2c34', sleeves: 'narrow' }),
  },
  /** Zhao Yu, a general on leave. */
  11: {
    skin: tan,
    hair: fronts.parted('#2f2a30'),
    hat: helmet(),
    back: backs.cape('#d9483b'),
    thing: carried.spear(),
    clothes: armour('#b9c4cf', '#4f78a8', '#f4c04e'),
  },
  /** Zhuge Yu, who can foretell everything but lunch. */
  12: {
    skin: fair,
    hair: fronts.drawnUp('#3a3038'),
    behind: behinds.long('#3a3038'),
    hat: adviserCap('#4c5f86', '#c9d8ee'),
    thing: carried.featherFan(),
    face: moustache('#3a3038'),
    clothes: robe({
      colour: '#fbf6ea',
      trim: '#4c5f86',
      sash: '#6a86c4',
      pattern: `<path d="M-26 -8 q8 -6 16 0 q8 -6 16 0 q8 -6 18 0 v6 h-50z" fill="#9db8dc"/>`,
    }),
  },
};

/**
 * Wide trousers over a plain top. The order of the strings matters: the trousers cover the lower
 * part of the top, the folds go on the trousers, and the sash comes last to hide the seam. In the
 * middle the trousers' edge lies at y -21 and the sash's line at -20, so they have to be moved
 * together. The sleeve is taken from a whole robe made just for that, with the trousers' colour as
 * its trim.
 */
function hakama(top: string, trousers: string, sash: string): Clothes {
  return {
    body: dressed(
      top,
      line('M-10 -41 L-3 -27 L10 -41', 4.6, sash) +
        `<path d="M-28 -24 Q0 -18 28 -24 V0 H-28z" fill="${trousers}"/>` +
        line('M-11 -18 l-2.5 14 M0 -17 v14 M11 -18 l2.5 14', 2, mix(trousers, -0.25)) +
        line('M-25 -23 Q0 -17 25 -23', 5, sash),
    ),
    sleeve: robe({ colour: top, trim: trousers }).sleeve,
    foot: foot('#8a5b3e'),
  };
}

/**
 * Metal colours the body, the scales and the shoulder plate; cloth the sleeve, belt and lower
 * band; gold the discs, the buckle and the sleeve's trim. The darker tones come from shade(metal),
 * so they follow when the metal changes.
 */
function armour(metal: string, cloth: string, gold: string): Clothes {
  // Two rows of seven scales, each 7 wide and hanging 5 down from a flat top. The steps in x are 7
  // as well, so neighbours just touch: in the first row x -21 gives a scale from -24.5 to -17.5,
  // where the next begins. The second row is shifted by half a scale, so the same x starts at -21.
  // A new width means changing the steps and both 3.5s with it.
  const scales = [-17, -10.5]
    .flatMap((y, row) =>
      [-21, -14, -7, 0, 7, 14, 21].map(
        (x) =>
          `<path d="M${x - 3.5 + row * 3.5} ${y} a3.5 5 0 0 0 7 0z" fill="${mix(metal, 0.3)}" stroke="${shade(metal)}" stroke-width="1.4"/>`,
      ),
    )
    .join('');
  // Painted from back to front: shadow on the right, scales, lower band, discs, belt, buckle. The
  // belt must follow the scales, since it runs over the top of their first row. Its middle is at y
  // -17.5, which is also the middle of the buckle, 7 high from -21, so both move as one. In the
  // sleeve the shoulder plate comes second to lie over the cloth.
  return {
    body: dressed(
      metal,
      `<path d="M6 -39 Q15 -24 13 -4 L28 -4 V-39z" fill="${shade(metal)}"/>` +
        scales +
        line('M-25 -9 Q-12 -3.5 0 -3.5 Q12 -3.5 25 -9', 4.6, cloth) +
        circle(-9, -29, 4.6, gold, 2) +
        circle(6, -29, 4.6, gold, 2) +
        line('M-25 -20.5 Q0 -14.5 25 -20.5', 5, cloth) +
        rect(-5, -21, 8, 7, 2, gold, 2),
    ),
    sleeve: narrowSleeve(cloth, gold) + shape('M-8 -40 Q-22 -36 -24 -25 Q-15 -26 -8 -31z', metal, 2.6),
    foot: foot('#4a4f5c'),
  };
}

/**
 * The red forehead dot is added to the hair because this look has no hat; cook 303 and keeper 6
 * carry theirs in the hat. The skin is written out, as it is lighter than this module's fair.
 */
export const goldBoyLook: Look = {
  skin: '#ffe6cf',
  hair: fronts.tuft('#3a2420') + ellipse(-3.5, -76, 2.2, 3, '#e0483a', 0),
  back: backs.halo(),
  thing: carried.ingot(),
  clothes: robe({
    colour: '#f4c04e',
    trim: '#e0483a',
    sash: '#e0483a',
    sleeves: 'narrow',
    pattern: strewn(flower('#fff0b8', '#e0483a')),
  }),
};

/**
 * The stitches come after the patches so that they stay visible. They run from y -17 to -14 and so
 * cross the upper edge of the left patch at -15; if that patch moves, they must move by the same
 * amount.
 */
export const beggarLook: Look = {
  skin: '#efc79c',
  hair: fronts.wild('#6a5a52'),
  thing: carried.stick(),
  back: backs.sack('#b08a5c'),
  face: line('M-17 -46 l4 2 M9 -44 l5 -2', 2, '#c9986a'),
  clothes: robe({
    colour: '#a08e74',
    trim: '#7d6a54',
    sash: '#8a5b3e',
    sleeves: 'narrow',
    pattern:
      rect(-17, -15, 9, 8, 1, '#7fa3b8', 1.8) +
      rect(6, -33, 8, 8, 1, '#d99a5b', 1.8) +
      line('M-15 -17 v3 M-11 -17 v3', 1.2),
  }),
};
