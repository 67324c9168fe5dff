/*
 * Composes the fried dishes numbered 5001 to 5015 as strings of drawing markup. Contents are built
 * first, mostly by `heap`, then toppings are joined behind them in the string so that they paint
 * on top, and a vessel function takes the whole. Two local helpers draw filled pieces that are
 * repeated within a heap.
 */
import { circle, line, palette, place, shape } from '../kit/ink';
import { cruller, flatbread, squirrelFish } from './bodies';
import { heap, sprinkle } from './heap';
import * as food from './pieces';
import { basket, bowl, plate } from './vessels';

const { red, jade, amber, blue, purple } = palette;

/** Two slices of lotus root with mince between them, in a golden crust. */
function lotusBox(): string {
  // Three layers from the bottom up: a slice set 5 lower, the mince, and the upper slice. The
  // order leaves just the lower edges of the first two in sight.
  return (
    place(food.lotus('#f3b658'), 0, 5) +
    shape('M-13 3 Q0 12 13 3 V6 Q0 14 -13 6z', '#b5623c', 1.8) +
    food.lotus('#f8c56a')
  );
}

/** A golden crust with an open side that shows what is inside. */
function patty(inside: string): string {
  // The filling is painted first and the crust, widened to 1.2 and flattened to 0.9, covers its
  // upper part. The filling's curve sinks to y 11 in the middle, which leaves a coloured rim
  // showing below the crust.
  return shape('M-14 0 V6 Q0 16 14 6 V0z', inside, 2.2) + place(food.nugget('#f2b24e'), 0, -2, [1.2, 0.9]);
}

/**
 * `heap` has layouts for 3, 4, 5, 7 and 9 pieces and no others, so a different number needs a new
 * layout there. `sprinkle` reads its numbers as x, y pairs and must get an even amount: the 18
 * numbers in 5011 are nine grains.
 */
export function friedDishes(): Record<number, string> {
  // A `sprinkle` inside a heap's kind belongs to that piece and is moved, scaled and turned with
  // it; one outside the heap is laid over the finished pile. In 5013 both occur: seven balls carry
  // six shreds apiece, 42 in all, and a single berry goes on top. Listing a kind twice makes it
  // more frequent, as in 5014, where seven toppings come out as five chillies and two peanuts.
  return {
    5001: bowl(
      heap(7, [food.tofu('#6d5f58'), food.tofu('#7c6b60')], 0.92) +
        sprinkle([food.chilli(), food.coriander(), food.scallionRing()], -12, -6, 10, -8, 0, 3),
      '#c8412a',
      purple,
    ),
    5002: basket(heap(5, [lotusBox()], 1.1)),
    5003: basket(
      place(cruller(), 6, -2, 0.98, -62) +
        place(cruller(), -12, 0, 0.98, -104) +
        place(cruller(), 20, 6, 0.9, -48),
    ),
    5004: basket(
      heap(9, [food.nugget('#f0b04a'), food.nugget('#e59c3a')], 0.98) +
        sprinkle([food.sesame()], -8, 0, 12, -6),
    ),
    5005: plate(place(squirrelFish(), 1, 6, 1.02), blue, '#e2603a'),
    5006: plate(
      heap(9, [food.nugget('#e2552f'), food.nugget('#ee7440')], 0.98) +
        sprinkle([food.sesame(), food.pea(), food.carrot()], -14, -2, 4, -8, 16, 6, -4, 12),
      red,
      '#e84b2f',
    ),
    5007: plate(
      heap(
        7,
        [
          food.tofu('#f3bb5b'),
          shape('M-13 5 L-9 -8 L8 -10 L14 3 L3 10z', '#ffe3a3', 2.2) +
            sprinkle([circle(0, 0, 1.5, '#d09a4a', 0)], -5, -2, 3, -4, 7, 2, -1, 5),
        ],
        1.08,
      ) + sprinkle([food.scallionRing()], -4, 0, 14, 10),
      amber,
    ),
    5008: basket(
      heap(7, [food.mushroom('#eab155'), food.mushroom('#f3c06a')], 1.2) +
        sprinkle([food.berry('#3f2a20'), food.chilli('#6db24a')], -10, -4, 12, 2),
      '#e8f0e0',
    ),
    5009: plate(
      place(flatbread('#e8a849', '#7c4030'), 0, 2, 1.15) +
        line('M-16 -2 Q0 -12 18 -2 M-10 5 Q2 -3 14 5', 2.4, '#b9773f'),
      red,
    ),
    5010: plate(
      heap(7, [food.ball('#a8b548', 12), food.ball('#c79a3e', 12)], 1.05) +
        sprinkle([food.carrot(), food.pea()], -14, 0, 4, -6, 14, 12, -4, 10),
      jade,
    ),
    5011: plate(
      heap(7, [food.tofu('#ffcf4a'), food.tofu('#ffc02e')], 1.1) +
        sprinkle(
          [circle(0, 0, 2, '#fff0a8', 1)],
          -20,
          -4,
          -8,
          -12,
          4,
          2,
          14,
          -8,
          24,
          6,
          -14,
          12,
          8,
          14,
          -28,
          16,
          30,
          18,
        ),
      purple,
      '#ffd75e',
    ),
    5012: plate(
      heap(5, [patty('#f7cdb8')], 1.15) +
        place(food.lotus(), 0, -12, 0.6) +
        place(food.fish('#7fa9c4'), 28, 27, 0.26),
      blue,
    ),
    5013: plate(
      heap(
        7,
        [
          food.ball('#fff6e2', 13) +
            sprinkle([line('M-2 0 H2', 2.2, '#d8b184')], -6, -3, 1, -7, 7, -1, -2, 3, 5, 6, -8, 5),
        ],
        1.02,
      ) + sprinkle([food.berry()], 0, -18),
      red,
    ),
    5014: plate(
      heap(9, [food.nugget('#c4642c'), food.chilli(), food.chilli('#c9281c')], 0.98) +
        sprinkle(
          [food.chilli(), food.peanut(), food.chilli()],
          -22,
          6,
          -6,
          -4,
          8,
          6,
          22,
          2,
          -8,
          14,
          12,
          16,
          2,
          -16,
        ),
      red,
    ),
    5015: plate(
      shape('M-34 8 Q-38 -14 -12 -16 Q14 -22 30 -8 Q40 4 28 16 Q6 26 -18 20 Q-32 18 -34 8z', '#f0b04a') +
        line('M-12 -14 L-18 18 M4 -17 L0 21 M20 -13 L18 19', 2.6) +
        [-26, -8, 9, 26].map((x) => circle(x, 0 + Math.abs(x) / 8, 2, '#b9773f', 0)).join('') +
        line('M-28 -1 Q-24 -8 -18 -10', 3.5, '#ffe2a0') +
        sprinkle([food.greens(), food.halfEgg('#ffe36e', '#fff6b8')], 34, 22, -33, 23),
      amber,
    ),
  };
}
