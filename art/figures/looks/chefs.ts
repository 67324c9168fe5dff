/*
 * Builds one Look per cook when the module loads, putting together strings of SVG from the kit, so
 * nothing here draws by itself. In SVG the later element is painted over the earlier, so whatever
 * is added to a string with a plus lies on top. Cooks one to six, and a few of the finer ones, get
 * their clothes from whites, which tints the apron from the trim colour; the others call robe with
 * colours of their own. The skin colours and whites are constants and have to stay above the table
 * that uses them, while beard, bamboo and beads are hoisted functions and may stand below it.
 */
import { circle, ellipse, line, mix } from '../../kit/ink';
import { flower, robe, strewn } from '../kit/clothes';
import { behinds, fronts } from '../kit/hair';
import { chefHat, headband, kerchief, straw } from '../kit/hats';
import type { Look } from '../kit/Look';
import { moustache, muzzle, scales, worn } from './pieces';

/**
 * The lightest of the three skins. The keepers' table has the same value under this name, but in
 * the guests' table the name stands for '#ffe0c2', which is called pale here, so a look moved
 * between them by name changes its skin.
 */
const fair = '#ffe6cf';
/**
 * Also the skin of the loading picture's cook, who writes it out as a literal along with the hair
 * and hat of cook 1. A change to cook 1 has to be made there too if the two are to stay alike.
 */
const pale = '#ffe0c2';
/**
 * Darker than the guests' colour of the same name, '#f7cfa6'. The black cat, 103, uses none of
 * these three: its fur colour is given twice, as skin and for the cat ears, and both must change
 * together.
 */
const tan = '#f2c294';

/** Cooks wear narrow sleeves, an apron and the colour of their stall. */
const whites = (trim: string, cloth = '#fff6e6') =>
  robe({
    colour: cloth,
    trim,
    sleeves: 'narrow',
    pattern: `<path d="M-11 -26 H9 L12 0 H-14z" fill="${mix(trim, 0.72)}"/>`,
  });

/** All cooks by the id of their row: one to six are the stalls' first, the others are their finer looks. */
export const chefLooks: Record<number, Look> = {
  1: { skin: pale, hair: fronts.parted('#3a2a2c'), hat: chefHat(), clothes: whites('#e0604a') },
  2: {
    skin: pale,
    eyes: 'girl',
    hair: fronts.bangs('#8a5236'),
    behind: behinds.buns('#8a5236', '#e9ab41'),
    hat: kerchief('#e9ab41'),
    clothes: whites('#e9ab41'),
  },
  3: {
    skin: pale,
    hair: fronts.drawnUp('#2f2a30'),
    behind: behinds.bun('#2f2a30', '#4f9a8b'),
    hat: headband('#4f9a8b'),
    clothes: whites('#4f9a8b', '#eef4ee'),
  },
  4: {
    skin: tan,
    hair: fronts.wild('#5c3a2c'),
    hat: headband('#6a86c4'),
    clothes: whites('#6a86c4', '#f3ead8'),
  },
  5: {
    skin: pale,
    eyes: 'girl',
    hair: fronts.swept('#8a5236'),
    behind: behinds.bun('#8a5236', '#e58b45'),
    hat: chefHat('#fffaf0', '#e58b45'),
    clothes: whites('#e58b45'),
  },
  6: {
    skin: pale,
    hair: fronts.drawnUp('#a9a6b0'),
    hat: chefHat('#fffaf0', '#9b6fa6'),
    face: beard('#c9c6d0'),
    clothes: whites('#9b6fa6'),
  },

  // Stir-fry: the youngster, the one from far away, the black cat.
  101: {
    skin: pale,
    hair: fronts.wild('#5c3a2c'),
    hat: chefHat('#ffe6b0', '#e0862f'),
    clothes: whites('#e0862f', '#ffe0a8'),
  },
  102: {
    skin: tan,
    hair: fronts.swept('#d9a24a'),
    hat: worn('turban', '#7a5fb0'),
    face: beard('#d9a24a'),
    clothes: robe({ colour: '#c7b3ea', trim: '#f4c04e', sleeves: 'narrow' }),
  },
  103: {
    skin: '#5d5366',
    ears: false,
    cheeks: '#d9788a',
    hair: '',
    face: muzzle('#e6dce8', '#8d8098'),
    hat: worn('catEars', '#5d5366') + circle(0, -90, 4, '#f4c04e', 2),
    clothes: robe({ colour: '#e0604a', trim: '#f4c04e', sleeves: 'narrow' }),
  },

  // Pastry: the kung fu master, the bamboo scholar, the fairy of cakes.
  201: {
    skin: tan,
    hair: fronts.drawnUp('#2f2a30'),
    behind: behinds.bun('#2f2a30', '#e0483a'),
    hat: headband('#e0483a'),
    clothes: robe({ colour: '#f4c04e', trim: '#2f2a30', sash: '#2f2a30', sleeves: 'narrow' }),
  },
  202: {
    skin: fair,
    hair: fronts.parted('#332a30'),
    behind: behinds.long('#332a30'),
    hat: worn('scholar', '#5f8f5a'),
    clothes: robe({
      colour: '#b7d6a0',
      trim: '#fffaf0',
      sash: '#5f8f5a',
      sleeves: 'narrow',
      pattern: bamboo(),
    }),
  },
  203: {
    skin: fair,
    eyes: 'girl',
    hair: fronts.swept('#c47a99'),
    behind: behinds.loops('#c47a99', '#fff0b8'),
    hat: worn('flower', '#ffb3c4'),
    clothes: robe({
      colour: '#ffd0dc',
      trim: '#fffaf0',
      sash: '#f08fa6',
      sleeves: 'narrow',
      pattern: strewn(flower('#fff')),
    }),
  },

  // Cold dishes: new year, palace, Tang.
  301: {
    skin: fair,
    eyes: 'girl',
    hair: fronts.bangs('#2f2a30'),
    behind: behinds.buns('#2f2a30', '#f4c04e'),
    hat: worn('ribbon', '#e84b35'),
    clothes: robe({
      colour: '#e84b35',
      trim: '#fffaf0',
      sash: '#f4c04e',
      sleeves: 'narrow',
      pattern: strewn((x, y) => circle(x, y, 2.4, '#f4c04e', 0)),
    }),
  },
  302: {
    skin: fair,
    hair: fronts.drawnUp('#2f2a30'),
    behind: behinds.long('#2f2a30'),
    hat: worn('crown', '#f4c04e'),
    clothes: robe({ colour: '#7f6fc0', trim: '#f4c04e', sleeves: 'narrow' }),
  },
  303: {
    skin: fair,
    eyes: 'girl',
    cheeks: '#f58a96',
    hair: fronts.parted('#2f2a30'),
    behind: behinds.bun('#2f2a30', '#f4c04e'),
    hat: worn('hairpin', '#f4c04e') + ellipse(-3.5, -76, 2, 3, '#e0483a', 0),
    clothes: robe({
      colour: '#6cc0b0',
      trim: '#f9a9b8',
      sash: '#f4c04e',
      sleeves: 'narrow',
      pattern: strewn(flower('#ffe0e6')),
    }),
  },

  // Barbecue: the rider from the west, the calligrapher, the dragon girl.
  401: {
    skin: tan,
    hair: fronts.parted('#a0512e'),
    hat: worn('turban', '#d9702f'),
    face: beard('#a0512e'),
    clothes: robe({ colour: '#f3d09a', trim: '#b3382c', sleeves: 'narrow' }),
  },
  402: {
    skin: fair,
    hair: fronts.drawnUp('#2f2a30'),
    behind: behinds.tail('#2f2a30', '#43506b'),
    hat: worn('scholar', '#43506b'),
    clothes: robe({
      colour: '#f0ead8',
      trim: '#43506b',
      sleeves: 'narrow',
      pattern: line('M-13 -12 q4 -4 7 0 t7 -1 M4 -33 l5 4', 2.2, '#43506b'),
    }),
  },
  403: {
    skin: fair,
    eyes: 'girl',
    hair: fronts.bangs('#d9402f'),
    behind: behinds.long('#d9402f'),
    hat: worn('horns', '#f4c04e'),
    clothes: robe({
      colour: '#f7803a',
      trim: '#ffe08a',
      sash: '#c93a36',
      sleeves: 'narrow',
      pattern: scales('#ffb65c'),
    }),
  },

  // Deep-fried: the caravan's cook, the monk, the kite maker.
  501: {
    skin: tan,
    eyes: 'girl',
    hair: fronts.parted('#c98a3a'),
    behind: behinds.braids('#c98a3a', '#f4c04e'),
    hat: worn('turban', '#4f9a8b'),
    clothes: robe({ colour: '#a8ddd0', trim: '#f4c04e', sleeves: 'narrow' }),
  },
  502: {
    skin: pale,
    hair: [-7, 0, 7].map((x) => circle(x, -87 + Math.abs(x) / 5, 1.8, '#c98a6a', 0)).join(''),
    hat: beads(),
    clothes: robe({ colour: '#f0b04a', trim: '#a5452c', sleeves: 'narrow' }),
  },
  503: {
    skin: fair,
    eyes: 'girl',
    hair: fronts.bangs('#6b8ac0'),
    behind: behinds.loops('#6b8ac0', '#ef6f78'),
    hat: worn('ribbon', '#ef6f78'),
    clothes: robe({
      colour: '#b9d8f4',
      trim: '#ef6f78',
      sleeves: 'narrow',
      pattern: strewn(flower('#fff', '#ef6f78')),
    }),
  },

  // Soup: the one from the west, the sword's guardian, the sea breeze.
  601: {
    skin: fair,
    hair: fronts.swept('#d9b25a'),
    hat: chefHat('#fffaf0', '#6a86c4'),
    face: moustache('#b98a3a'),
    clothes: whites('#6a86c4', '#dbe6f6'),
  },
  602: {
    skin: pale,
    hair: fronts.wild('#2f2a30'),
    behind: behinds.tail('#2f2a30', '#e0483a'),
    hat: straw('#8fa3b8', '#5d6f86'),
    clothes: robe({ colour: '#5d6f86', trim: '#e0483a', sleeves: 'narrow' }),
  },
  603: {
    skin: fair,
    eyes: 'girl',
    hair: fronts.swept('#4f8fb0'),
    behind: behinds.long('#4f8fb0'),
    hat: worn('fins', '#8fd8ea'),
    clothes: robe({
      colour: '#6fc0d9',
      trim: '#fffaf0',
      sleeves: 'narrow',
      pattern:
        '<path d="M-26 -9 q6 -6 12 0 q6 -6 12 0 q6 -6 12 0 q6 -6 14 0 v8 h-50z" fill="#fffaf0" opacity=".8"/>',
    }),
  },
};

/**
 * Hangs a short chin stroke below the moustache, both in the one colour passed in. Cooks 102 and
 * 401 pass their hair colour again, so hair and beard must be changed as a pair; cook 6 has a
 * beard lighter than his hair.
 */
function beard(colour: string): string {
  // The stroke is centred on x -3.5, left of the middle, where the pet's nose and the forehead
  // dots sit too. It starts and ends at y -42 and its control point is at -39, so the curve itself
  // sinks only halfway, to -40.5.
  return moustache(colour) + line('M-6.500 -42 Q-3.500 -39 -0.5 -42', 3.8, colour);
}

/**
 * Pattern for the robe of the scholar, 202, with its colours built in. The green is also that of
 * his sash and hat, written out in each place, so a new shade has to be set in all of them.
 */
function bamboo(): string {
  // Heights are negative because y grows downwards in SVG: the left cane runs from -6 up to -20
  // and the right one from -6 up to -30. Each leaf starts on a cane, as the one from 15, -20 that
  // goes 5 left and 3 up to end at 10, -23. A cane that is moved must take its leaves' starting
  // points along.
  return (
    line('M-14 -6 V-20 M15 -30 V-6', 2.4, '#5f8f5a') +
    line('M-14 -14 l5 -3 M15 -20 l-5 -3 M15 -12 l5 -2', 2.2, '#5f8f5a')
  );
}

/**
 * The monk's string of beads goes into his hat slot, though it lies far below his head: a slot
 * takes any drawing, and the coordinates alone decide where it appears.
 */
function beads(): string {
  // The farther a bead is from the middle, the higher it sits, so the string sags: at x 2.5 the
  // height is -34 - 0.875 = -34.875, at x 12 it is -34 - 4.2 = -38.2. Math.abs keeps both halves
  // alike. The empty join is needed because an array turned into text by itself would put commas
  // between the circles.
  return [-12, -7.5, -2.5, 2.5, 7.5, 12]
    .map((x) => circle(x, -34 + Math.abs(x) * -0.35, 2.8, '#8a4a2c', 1.6))
    .join('');
}
