/*
 * Makes the frames, cards, badges and switches that show rank or state, mostly by running one
 * drawing through the list of rarity colours. The index in that list becomes the number in the
 * file name, so its order fixes which colour each path gets. Some sets count in the opposite
 * direction or add the unranked colour at one end, so the same number can mean different ranks in
 * different folders. All of it is pure string building, gathered by pictures().
 */
import { star } from '../icons/money';
import {
  cellFrame,
  levelBadge,
  NO_RANK,
  plate,
  rarities,
  ribbonBadge,
  tile,
  titleStrip,
} from '../icons/rarity';
import { arrowUp } from '../icons/signs';
import { bowl, chef, thumb } from '../icons/street';
import { circle, ellipse, light, line, mix, palette, place, rect, shade, shape } from '../kit/ink';
import type { Picture } from '../kit/Picture';

/**
 * The insets read left, top, right, bottom, as the card's deeper fourth value for its name field
 * shows.
 */
type Slice = NonNullable<Picture['slice']>;

const game = (path: string, width: number, height: number, svg: string, slice?: Slice): Picture => ({
  bundle: 'game',
  path: `texture/${path}`,
  width,
  height,
  svg,
  slice,
});

const STARS = ['#d9c4a2', '#ffcf4a', '#f78b6a', '#c58cf0', '#6cc6f0'];

export function pictures(): Picture[] {
  return [...ranked(), ...stars(), ...cards(), ...switches(), ...activityRows()];
}

/** Whatever shows an item's rank. */
function ranked(): Picture[] {
  const corners: Slice = [36, 36, 36, 36];
  // One colour yields seven pictures, numbered from 1. The tile is written to two folders under
  // the same name, so a change to it appears in both.
  return rarities.flatMap((colour, i) => {
    const rank = i + 1;
    // Only frames meant to stretch get a slice. The strip keeps 40 units on the left and 100 on
    // the right, so 300 of its 440 stretch; tiles and level badges have a fixed size.
    return [
      game(`adventureIdleReward/maoxian_guaji_kuang${rank}`, 112, 112, cellFrame(colour), corners),
      game(`ShopKeeperView/maoxian_common_djdi_0${rank}`, 112, 112, tile(colour, rank)),
      game(`adventureBox/maoxian_common_djdi_0${rank}`, 112, 112, tile(colour, rank)),
      game(`adventureEquip/maoxian_kaixiang_pinzhidi_0${rank}`, 120, 40, plate(colour), [20, 0, 20, 0]),
      game(`adventureSuccessView/maoxian_common_pzwzdi_0${rank}`, 120, 40, plate(colour), [20, 0, 20, 0]),
      game(`adventureViewMain/maoxian_zhu_tc_btd0${rank}`, 440, 84, titleStrip(colour), [40, 0, 100, 0]),
      game(`adventureBoxUpLevel/maoxian_shengji_xingdi0${rank}`, 84, 84, levelBadge(colour)),
    ];
  });
}

function stars(): Picture[] {
  const small = STARS.map((colour, i) => game(`common/star_${i}`, 48, 48, place(star(colour, 21), 24, 25)));
  // The large set takes the first four colours, so cp_xing0 to cp_xing3 match star_0 to star_3 and
  // the fifth colour exists only in small.
  const large = STARS.slice(0, 4).map((colour, i) =>
    game(`MenuInfoView/cp_xing${i}`, 64, 64, place(star(colour, 29), 32, 33)),
  );
  return [...small, ...large];
}

/** A portrait card, 220 by 300: the picture's field above, the name's below. */
function card(colour: string): string {
  // Later layers cover earlier ones: the light rectangle shows only as a thin edge round the one
  // laid over it, and the wave tints the foot of the picture's field.
  return (
    rect(2, 2, 216, 296, 26, colour, 4) +
    rect(6, 6, 208, 290, 23, light(colour), 0) +
    rect(7, 10, 206, 284, 22, colour, 0) +
    rect(15, 15, 190, 206, 18, mix(colour, 0.72), 2.5) +
    shape('M17 170 Q110 210 203 170 V203 Q203 219 188 219 H32 Q17 219 17 203z', mix(colour, 0.5), 0) +
    rect(15, 232, 190, 50, 14, palette.cream, 2.5)
  );
}

function cards(): Picture[] {
  // The lowest 90 units, from y = 210 down, hold the name's field at 232 to 282, which therefore
  // keeps its height when a card is stretched.
  const cardSlice: Slice = [40, 40, 40, 90];
  // A better rank has a lower number here.
  const chefCards = [3, 2, 1, 0].flatMap((rank, i) => [
    game(`ChefView/kapai${i + 1}`, 220, 300, card(rarities[rank]), cardSlice),
    game(`ChefView/dengjilan${i + 1}`, 440, 84, titleStrip(rarities[rank]), [40, 0, 100, 0]),
  ]);
  // These count upwards, unlike the chef cards above: level1 takes rarities[0], whereas kapai1
  // takes rarities[3].
  const levels = [...rarities].map((colour, i) =>
    game(`ChefView/level${i + 1}`, 84, 92, ribbonBadge(colour) + place(chef(), 42, 36, 0.36)),
  );
  const books = rarities
    .slice(0, 4)
    .map((colour, i) =>
      game(`MenuView/shu${i + 1}`, 84, 92, ribbonBadge(colour) + place(bowl(), 42, 38, 0.36)),
    );
  // The unranked colour comes last here and is number 5.
  const treasures = [...rarities.slice(0, 4), NO_RANK].map((colour, i) =>
    game(`TreasureView/xb_tujiankuang${i + 1}`, 220, 300, card(colour), cardSlice),
  );
  // Here the unranked colour comes first, so sz_ka1 has no rank and rarities[0] is sz_ka2. The two
  // scales, about 0.82 across and 0.73 down, fit the 220 by 300 card into 180 by 220 and flatten
  // it slightly.
  const heroes = [NO_RANK, ...rarities].map((colour, i) =>
    game(`ShopLevelView/sz_ka${i + 1}`, 180, 220, place(card(colour), 0, 0, [180 / 220, 220 / 300])),
  );
  // The unranked tile takes number 06, the path that ranked() would also produce for a sixth
  // rarity. The second arrow's negative height scale turns it upside down.
  return [
    ...chefCards,
    ...levels,
    ...books,
    ...treasures,
    ...heroes,
    game('adventureBox/maoxian_common_djdi_06', 112, 112, tile(NO_RANK)),
    game('adventureEquip/maoxian_kaixiang_icon_sheng02', 36, 36, place(arrowUp(), 18, 18, 0.4)),
    game(
      'adventureEquip/maoxian_kaixiang_icon_jian02',
      36,
      36,
      place(arrowUp('#ee7a62'), 18, 18, [0.4, -0.4]),
    ),
    game('GuestView/gk_haoping2', 72, 72, place(thumb(true), 36, 36, 0.74)),
    game('GuestView/gk_chaping2', 72, 72, place(thumb(false), 36, 36, 0.74)),
  ];
}

/** The knob of a switch: a bun that smiles when it is on. */
function switches(): Picture[] {
  const knob = (colour: string, face: string) =>
    circle(28, 29, 25, mix(colour, -0.25)) + ellipse(28, 27, 23, 22, colour, 0) + face;
  // Both knobs are as high as the track, 56 units. The track's slice of 28 at each end covers its
  // round ends, 2 + 26, so they stay round at any width.
  return [
    game(
      'compound/base/js_you',
      56,
      56,
      knob('#8ccf8f', line('M16 25 q4 -6 8 0 M32 25 q4 -6 8 0', 3) + line('M22 33 q6 6 12 0', 3)),
    ),
    game(
      'compound/base/js_meiyou',
      56,
      56,
      knob('#d3c5b3', line('M16 26 h8 M32 26 h8', 3) + line('M24 36 h8', 3)),
    ),
    game(
      'compound/base/switch',
      116,
      56,
      rect(2, 2, 112, 52, 26, '#a97850', 3) + rect(6, 10, 104, 42, 21, '#c79a6b', 0),
      [28, 0, 28, 0],
    ),
  ];
}

/** Rows of the accumulated top-up: reached ones glow. */
function activityRows(): Picture[] {
  // The highlight lies between 18 and 34 in both directions, inside the 40 unit corner of the
  // slice, so stretching leaves it alone.
  const row = (colour: string, edge: string) =>
    rect(2, 2, 156, 136, 24, edge, 3) +
    rect(6, 6, 148, 122, 20, colour, 0) +
    line('M20 32 Q20 18 34 18', 4, mix(colour, 0.7));
  // The notch runs from x = 78 to 90. The slice keeps the right 26 units, from 66 on, and so the
  // notch keeps its shape.
  const tag = (colour: string) =>
    shape('M2 2 H90 L78 26 L90 50 H2z', colour) +
    line('M10 10 H72', 3, mix(colour, 0.5)) +
    shape('M4 40 H82 L86 48 H4z', shade(colour), 0);
  return [
    game('activity/bg18', 160, 140, row('#ffe9a8', palette.amber), [40, 40, 40, 40]),
    game('activity/bg19', 160, 140, row('#fff4dd', '#d9b27a'), [40, 40, 40, 40]),
    game('activity/tu111', 92, 52, tag(palette.red), [12, 0, 26, 0]),
    game('activity/tu11', 92, 52, tag(palette.grey), [12, 0, 26, 0]),
  ];
}
