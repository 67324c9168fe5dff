/*
 * Turns the street's drawings into pictures, each with a path, a size and an SVG moved to the
 * right spot. `flat` leaves a drawing where it is, `around` brings a chosen point to the middle,
 * and `standing` calls `around` so that the foot stays near the lower edge. Five lists gather the
 * results by subject, and `pictures` joins them on two pages, adding the bundle and group that the
 * lists leave out.
 */
import { place } from '../kit/ink';
import type { Picture } from '../kit/Picture';
import { beltPlate, PLATE, TRACK, trackBend, trackEnd, trackStraight } from './belt';
import { CANAL, canalEnd, canals } from './canal';
import { sittingCat } from './cat';
import {
  carpet,
  catCushion,
  coveredBelt,
  coveredStall,
  entryScreen,
  greatLantern,
  lockBoard,
  padlock,
} from './furniture';
import { aisle, aisleCorner, PAVING, paving, trifles } from './ground';
import { glow, lantern } from './lantern';
import { looks } from './looks';
import { hills, inn, lightPool, neighbours, tree } from './scenery';
import { SKY_SIZE, sky } from './sky';
import { counterFront, counterTop, firstPot, stallAwning, stallBack, stallGoods } from './stall';
import { stallKinds } from './stallKinds';
import { cuttingStation, foodDesk, washingPlace } from './stations';
import { cleanBowl, coin, dirtyBowl, preparedPlate } from './tableware';

/**
 * The two left out are filled in by `page`, so the list a drawing stands in decides its atlas
 * page.
 */
type Drawing = Omit<Picture, 'bundle' | 'group'>;

const SKY = ['#7f9fc6', '#b7b2cb', '#f2c3ae', '#ffdfae'];

/** A picture whose middle is the drawing's point (0, originY). */
function around(path: string, width: number, height: number, svg: string, originY = 0): Drawing {
  // With height 380 and originY 88 the drawing moves down by 190 - 88 = 102, so its y of 88 lands
  // on 190, the middle.
  return { path: `texture/${path}`, width, height, svg: place(svg, width / 2, height / 2 - originY) };
}

/** A drawing that stands on its origin, in a picture that ends `below` points under it. */
function standing(path: string, width: number, height: number, svg: string, below = 14): Drawing {
  // Height 130 with 14 below gives an originY of -51 and so a shift of 65 + 51 = 116, which leaves
  // 14 points under the foot.
  return around(path, width, height, svg, below - height / 2);
}

/**
 * For drawings that count from their upper left corner and so need no shift.
 */
function flat(path: string, width: number, height: number, svg: string): Drawing {
  return { path: `texture/${path}`, width, height, svg };
}

/**
 * A stall's layers share the point (0, 0) of the stall, which is the drawings' (0, 88), eight points above the ground.
 * The counter's pieces are bound to their own heights, -12 and -90.
 */
function stalls(): Drawing[] {
  // Only the positions in both tables count here: `i + 1` makes file names and drawing arguments
  // begin at 1, so reordering a table renumbers its pictures.
  return [
    ...stallKinds.flatMap((_, i) => [
      around(`stall/back_${i + 1}`, 220, 380, stallBack(i + 1), 88),
      around(`stall/goods_${i + 1}`, 220, 280, stallGoods(i + 1), 88),
      around(`stall/awning_${i + 1}`, 240, 500, stallAwning(i + 1), 88),
    ]),
    ...looks.flatMap((_, i) => {
      const look = i + 1;
      // The look stands twice in the path, as folder and as file name. An originY less the stall's
      // 88 is how far the piece's middle lies below the stall's point: 100 gives 12, 178 gives 90.
      const piece = (number: number, height: number, svg: string, originY: number) =>
        around(`shop_1/zaotai_${look}/zaotai_${look}_${number}`, 240, height, svg, originY);
      return [
        piece(0, 220, counterTop(look), 100),
        piece(1, 300, counterFront(look), 178),
        piece(2, 260, firstPot(look), 100),
      ];
    }),
  ];
}

function facilities(): Drawing[] {
  // Origins differ with the drawings. The desk's -28 in a height of 80 shifts it by 68, which
  // leaves 12 points under its zero; the 40 of the two stations in a height of 130 leaves 25 above
  // theirs.
  return looks.flatMap((_, i) => {
    const look = i + 1;
    return [
      around(`shop_1/chuansong_${look}`, PLATE, PLATE, beltPlate(look)),
      around(`shop_1/shicai${look}`, 180, 80, foodDesk(look), -28),
      around(`shop_1/qiecai_${look}`, 160, 130, cuttingStation(look), 40),
      around(`shop_1/xiwan_${look}`, 160, 130, washingPlace(look), 40),
      around(`shop_1/ditan_${look}`, 456, 124, carpet(look)),
      standing(`shop_1/pingfeng_${look}`, 212, 150, entryScreen(look)),
      standing(`shop_1/denglong_${look}`, 260, 250, greatLantern(look)),
    ];
  });
}

function ground(): Drawing[] {
  // The lengths given to `aisle` and `trackStraight` repeat the heights of their pictures, 300 and
  // 16, and must change with them. The keys of `canals` and `trifles` become file names, so
  // renaming a key renames its picture.
  return [
    flat('street/paving', 750, PAVING, paving()),
    flat('street/aisle', 76, 300, aisle(300)),
    flat('street/aisleCorner', 76, 76, aisleCorner()),
    flat('street/track', TRACK, 16, trackStraight(16)),
    flat('street/trackBend', TRACK, TRACK, trackBend()),
    flat('street/trackEnd', TRACK, TRACK, trackEnd()),
    ...Object.entries(canals).map(([name, draw]) =>
      flat(`street/${name}`, CANAL.width, CANAL.height, draw()),
    ),
    flat('street/canalEnd', CANAL.width, 30, canalEnd()),
    ...Object.entries(trifles).map(([name, draw]) => around(`street/${name}`, 64, 64, draw())),
    around('street/lightPool', 240, 96, lightPool()),
  ];
}

function things(): Drawing[] {
  // The lit and the unlit lantern share size and origin, so one can replace the other without a
  // jump.
  return [
    standing('street/coveredStall', 250, 130, coveredStall()),
    standing('street/coveredBelt', 170, 660, coveredBelt()),
    around('street/lockBoard', 176, 100, lockBoard(), -4),
    around('street/padlock', 44, 60, padlock()),
    around('street/catCushion', 160, 64, catCushion(), 6),
    standing('street/cat', 84, 76, sittingCat(), 6),
    around('street/lantern', 50, 86, lantern(true), 41),
    around('street/lanternOff', 50, 86, lantern(false), 41),
    around('street/lanternGlow', 130, 130, glow(65, '#ffc766', 0.7)),
    around('street/preparedPlate', 46, 30, preparedPlate(), 2),
    around('street/dirtyBowl', 50, 44, dirtyBowl(), 0),
    around('street/cleanBowl', 46, 44, cleanBowl(), 0),
    around('street/coin', 30, 24, coin(), 1),
  ];
}

function backdrop(): Drawing[] {
  // Both trees have the same size and foot and differ only in the colour passed.
  return [
    flat('street/sky', SKY_SIZE.width, SKY_SIZE.height, sky(SKY)),
    flat('street/hills', 750, 260, hills()),
    standing('street/inn', 540, 390, inn()),
    ...Object.entries(neighbours).map(([name, draw]) => standing(`street/${name}`, 270, 380, draw())),
    standing('street/tree', 170, 208, tree()),
    standing('street/treeGreen', 170, 208, tree('#a9c26a')),
  ];
}

/** What moves or changes lies on one atlas page, what never does on another, so that a frame needs few draws. */
export function pictures(): Picture[] {
  const page = (group: string, drawings: Drawing[]): Picture[] =>
    drawings.map((drawing) => ({ ...drawing, bundle: 'maps', group }));
  // The track and the canals go with the backdrop because `ground` holds them; a drawing that
  // begins to move or change belongs in one of the first three lists.
  return [
    ...page('street', [...stalls(), ...facilities(), ...things()]),
    ...page('backdrop', [...ground(), ...backdrop()]),
  ];
}
