/*
 * Builds fifteen dishes as SVG strings, all on plates but the last, which is a steaming clay pot.
 * The main food is a heap of up to nine pieces or a mound of rice, and a sprinkle of garnish
 * usually follows so that it lies on top. The vessel call wraps the joined string and sets the
 * colours around it. No state is kept, and the entries do not depend on one another.
 */
import { blend, palette, place } from '../kit/ink';
import { rice, shreds } from './bodies';
import { heap, sprinkle } from './heap';
import * as food from './pieces';
import { clayPot, plate, steam } from './vessels';

/**
 * Rim colours, the plate's second argument. The third is the sauce under the food; where it is
 * left out, the plate shows a plain inner ellipse mixed from its own china colour.
 */
const { red, jade, amber, blue, purple } = palette;

/**
 * In 1002 the greens are sprinkled first and then shrunk as a group, which moves them as well: the
 * one at -24, 2 lands at -19.2, 3.6. The peas and carrots stand outside that group, so their
 * numbers are true positions on the plate. In 1014 the two large pieces, at 1.9, must come before
 * the heap or they would cover it. In 1015 the rice is blended towards brown, and shreds, egg and
 * peas follow in that order, each free to overlap the ones before.
 */
export function stirFries(): Record<number, string> {
  return {
    1001: plate(heap(9, [food.greens(), food.greens('#8cc65e'), food.mushroom()]), jade),
    1002: plate(
      place(rice('#fff6dc'), 0, 6, 1.15) +
        place(sprinkle([food.greens()], -24, 2, 0, -12, 22, 6, -4, 14), 0, 2, 0.8) +
        sprinkle([food.pea(), food.carrot()], -12, -4, 12, -6, 2, 2, 20, 12, -18, 12),
      jade,
    ),
    1003: plate(
      place(rice('#ffd358'), 0, 6, 1.15) +
        sprinkle(
          [food.scallionRing(), food.scallop(), food.scallionRing()],
          -18,
          4,
          -2,
          -8,
          16,
          -4,
          4,
          10,
          24,
          9,
          -8,
          14,
        ),
      red,
    ),
    1004: plate(
      heap(9, [food.belly(), food.scallop(), food.mushroom('#5c4238'), food.scallop('#ffdf80')]) +
        sprinkle([food.scallionStick()], -4, -6, 18, 8),
      amber,
    ),
    1005: plate(
      heap(7, [food.lotus(), food.lotus('#fff6ea'), food.lotus()], 1.1) +
        sprinkle([food.chilli(), food.scallionStick()], -12, 4, 12, 8, 2, -13),
      blue,
    ),
    1006: plate(
      heap(7, [food.tofu('#f2b35a'), food.tofu('#e79c45')], 1.1) +
        sprinkle([food.chilli(), food.scallionStick()], -14, 8, 8, 2, 18, 14, -2, -14),
      red,
      '#d9633f',
    ),
    1007: plate(
      heap(7, [food.nugget('#ffd99a'), food.shiitake(), food.nugget('#ffe3b0')], 1.12) +
        sprinkle([food.scallionRing()], -6, 0, 14, 8, 6, -12),
      amber,
      '#e0a052',
    ),
    1008: plate(
      heap(9, [food.beef(), food.scallionStick(), food.beef('#9b5640')], 1.05) +
        sprinkle([food.scallionStick()], -10, -8, 14, 4, -18, 12),
      red,
      '#8d4b30',
    ),
    1009: plate(
      heap(7, [food.fishSlice(), food.fishSlice('#fff1dd')], 1.15) +
        sprinkle([food.mushroom('#5c4238'), food.pea()], -2, 0, 18, 12, -18, 10, 8, -10),
      purple,
      '#f5d9a0',
    ),
    1010: plate(
      heap(7, [food.tofu(), food.scallop('#f7a52c'), food.tofu('#fff0d8')], 1.05) +
        sprinkle([food.scallop('#ffbe3f'), food.scallionRing()], -10, 5, 12, 12, 4, -10, -22, 12),
      amber,
      '#ffcc5c',
    ),
    1011: plate(
      heap(9, [food.beef('#6f3b2c'), food.mushroom('#d69a5c'), food.beef(), food.mushroom('#c9b29a')], 1.03),
      jade,
      '#8d5a38',
    ),
    1012: plate(
      heap(9, [food.nugget('#d9792f'), food.nugget('#e79040')], 0.95) +
        sprinkle(
          [food.peanut(), food.chilli(), food.peanut()],
          -18,
          2,
          -4,
          -8,
          10,
          6,
          20,
          -2,
          -10,
          14,
          20,
          14,
          2,
          -18,
        ),
      red,
      '#b9482a',
    ),
    1013: plate(
      heap(9, [food.belly(), food.chilli('#6db24a'), food.belly('#c85c48'), food.chilli('#6db24a')], 1.05) +
        sprinkle([food.chilli()], 0, -10, 18, 10),
      jade,
      '#b5623c',
    ),
    1014: plate(
      place(food.scallop('#fffdf6'), -13, -2, 1.9) +
        place(food.scallop('#fffaf0'), 15, 0, 1.9) +
        heap(5, [food.fishSlice('#ffffff', '#f7c3b0')], 1.1) +
        sprinkle([food.berry('#e2402f'), food.pea()], -8, 4, 10, 12, 2, -14, 24, 6),
      '#ef9aa6',
    ),
    1015:
      steam(-27) +
      clayPot(
        place(rice(blend('#ffe0a0', '#b5703c', 0.3)), 0, -4, 0.92) +
          place(shreds('#7c4030', '#9b5640'), 0, -11, 0.62) +
          place(food.halfEgg(), 15, -2, 0.95) +
          sprinkle([food.pea()], -20, 0, -14, 5, 2, 6),
        '#8a4f2c',
        '#4d4644',
      ),
  };
}
