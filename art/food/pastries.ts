/*
 * Builds the SVG markup of fifteen dishes as plain strings, keyed by number. The food is joined
 * first and handed to a vessel, which writes its own shapes before it. Later markup paints over
 * earlier, so the order of the + terms is the stacking order: garnish follows what it lies on, and
 * steam comes first to stay behind the dish.
 */
import { circle, ellipse, palette, place } from '../kit/ink';
import { cake, flatbread, leafParcel, noodles, shreds } from './bodies';
import { heap, sprinkle } from './heap';
import * as food from './pieces';
import { board, bowl, leafPlate, plate, steam, steamer } from './vessels';

/**
 * These serve as a plate's rim, its second argument, or a bowl's band, its third; a bowl's second
 * is the filling.
 */
const { red, jade, amber, blue, pink, purple } = palette;

/**
 * Builds the whole set anew on each call. In 2002 the bun is scaled by 30 / 20 = 1.5 and moved up
 * 1, which takes the meeting point of its pleats from y -14 to -22, where the dark spot is set;
 * move one and the other must follow. In 2008 replaceAll works on the heap's text alone, before
 * the garnish is joined on.
 */
export function pastries(): Record<number, string> {
  return {
    2001:
      steam(-18) +
      bowl(
        place(noodles('#fff0bf'), 0, -3, 1) + sprinkle([food.scallionRing()], -14, -6, 2, -9, 14, -2, -4, 4),
        '#d98b3f',
        blue,
      ),
    2002: steam(-26) + steamer(place(food.bun('#fff6e6', 30), 0, -1) + ellipse(0, -22, 6, 3.5, '#8a4a34', 2)),
    2003: board(
      place(flatbread('#f0c26c', '#ffd95e'), 0, 6, 1.12) +
        sprinkle([food.scallionRing(), food.sesame()], -12, 2, 6, 0, 18, 6, -2, 9),
    ),
    2004: bowl(
      place(noodles('#ffdf8a'), 0, -4, 1.05) +
        place(shreds('#fff0d4', '#ffe2b8'), -4, -12, 0.55) +
        sprinkle([food.scallionStick(), food.chilli()], 18, -5, 12, 2),
      '#c9743a',
      jade,
      '#cfe6e2',
    ),
    2005:
      steam(-26) +
      bowl(
        place(noodles('#ffe6a4'), 0, -3, 1.05) +
          place(heap(5, [food.nugget('#a5452c'), food.nugget('#b9573a')], 0.55), 0, -9) +
          sprinkle([food.scallionRing(), food.berry()], -20, -2, 18, -4, 2, 5),
        '#c23f26',
        red,
      ),
    2006: plate(
      place(cake('#fffdf6', '#f9b233'), -17, 8, 1.05) +
        place(cake('#fffdf6', '#f9b233'), 18, 12, 1.05) +
        place(cake('#fffdf6', '#f9b233'), 1, -8, 1.05),
      amber,
    ),
    2007: steam(-28) + steamer(heap(4, [food.shaomai('#9a6a48')], 1)),
    2008:
      steam(-20) +
      bowl(
        heap(5, [food.wonton()], 0.95).replaceAll('#f3c3a0', '#fffaf0') +
          sprinkle([food.scallionRing()], -4, -4, 22, -3, -24, 4),
        '#f2d28c',
        jade,
      ),
    2009: plate(
      heap(5, [food.dumpling(), food.dumpling('#eaf4f2')], 1.05) + place(food.fish('#7fa9c4'), 26, 26, 0.28),
      blue,
    ),
    2010: plate(
      heap(3, [cake('#f7d27a', '#e7a3b0')], 0.92) +
        sprinkle([food.lotus()], 0, -15) +
        sprinkle([circle(0, 0, 2.4, '#ff9d2e', 1.2)], -18, 4, 14, 2, 20, 10, -6, -8, -14, 14),
      pink,
    ),
    2011: bowl(
      heap(
        5,
        [food.ball('#fffdf8'), food.ball('#f4c2cf'), food.ball('#fffdf8'), food.ball('#e8d9f2')],
        0.92,
      ) + sprinkle([food.berry()], 2, 2, -16, 3),
      '#f3cfd4',
      purple,
      '#f6e6f2',
    ),
    2012: steamer(place(leafParcel('#a5583a'), 0, 3, 1.1)),
    2013: leafPlate(heap(3, [food.ball('#6da84c', 17)], 1) + sprinkle([food.sesame()], -15, 4, 15, 4, 0, -9)),
    2014: plate(heap(3, [food.zongzi()], 1.1) + place(food.nugget('#f5c98a'), 22, 24, 0.6), jade),
    2015:
      steam(-28) +
      steamer(
        heap(4, [food.dumpling('#f6dcc0'), food.dumpling('#fff5e2')], 0.95) + place(food.lotus(), 0, 4, 0.75),
      ),
  };
}
