/*
 * Builds eighteen dishes as SVG strings, most of them a bowl or clay pot with steam behind it.
 * Pieces pass through swim, which piles them and then squashes the pile to 0.85 by 0.68, so that
 * it lies flat on the pool of broth. It divides the wanted scale by 0.85 beforehand: asked for
 * 0.9, it hands heap about 1.06, and the width comes out at 0.9 and the height at 0.72. Pale
 * ellipses or egg-yellow lines that belong to the broth are written before the pieces, garnish
 * after them.
 */
import { circle, ellipse, line, palette, place, shape } from '../kit/ink';
import { pork } from './bodies';
import { heap, sprinkle } from './heap';
import * as food from './pieces';
import { bowl, clayPot, plate, steam } from './vessels';

/**
 * For bowls these are the band, the third argument. A clay pot's third argument is the colour of
 * the pot itself, so a bowl cannot be turned into a pot by changing the name alone.
 */
const { red, jade, amber, blue, purple } = palette;

/** Pieces that swim: a flat heap, lifted a little over the rim. */
const swim = (count: 3 | 4 | 5 | 7, kinds: string[], scale = 0.85) =>
  place(heap(count, kinds, scale / 0.85), 0, -3, [0.85, 0.68]);
/**
 * Steam is joined on before the dish, so the vessel and food paint over its lower ends. The curls
 * start at y -24 and -27 and rise 12 points from there.
 */
const hot = (dish: string) => steam(-24) + dish;

/**
 * Two entries leave the common pattern. 6013 is a plate and has no steam. 6018 draws its own pot
 * in place: body, shading, gold band and knob, then rim, broth and food, an order that must hold
 * because each covers part of what came before. Its rim lies at y -7, where bowls and clay pots
 * have theirs at 0 or 1, so it calls steam with -32 instead of using hot. Its pile also goes
 * higher, to -12, and is squashed to 0.78 by 0.62 by its own place call, not by swim.
 */
export function soups(): Record<number, string> {
  return {
    6001: hot(bowl(swim(7, [food.greens(), food.tofu()]), '#dfe7a0', jade)),
    6002: hot(clayPot(swim(7, [food.shiitake(), food.nugget('#ffe3b0'), food.nugget('#f8d596')]), '#eab85e')),
    6003: hot(
      clayPot(
        swim(7, [food.lotus(), food.rib('#b96a4c')], 0.9) + sprinkle([food.scallionRing()], 2, -2, -20, 4),
        '#e8c6a0',
        '#6f7f95',
      ),
    ),
    6004: hot(
      bowl(
        place(food.fish('#9fb4bd'), 0, -4, 0.78) +
          sprinkle([food.tofu()], -20, 5, 22, 4) +
          sprinkle([food.scallionRing()], 0, 6, 10, -9),
        '#fffaf0',
        blue,
      ),
    ),
    6005: hot(
      bowl(
        swim(5, [food.beef('#8e5140'), food.beef('#a2614c')], 1.05) +
          sprinkle([food.carrot(), food.coriander()], -4, 2, 16, -4, -18, -2),
        '#d9a45c',
        red,
        '#e9dccb',
      ),
    ),
    6006: hot(
      bowl(
        ellipse(-8, 0, 22, 6, '#ffffff', 0) +
          sprinkle([food.greens(), food.pea(), food.carrot()], -18, 0, -4, -5, 8, 3, 18, -4, 0, 6),
        '#fdf8e4',
        jade,
        '#dfeccf',
      ),
    ),
    6007: hot(
      clayPot(
        swim(7, [food.nugget('#d98a3a'), food.greens(), food.nugget('#e59c48')], 0.98),
        '#a5582c',
        '#4d4644',
      ),
    ),
    6008: hot(
      bowl(
        line('M-26 1 Q-14 -7 -6 1 Q4 8 12 0 Q20 -7 28 2', 6, '#ffd84f') +
          line('M-16 7 Q0 0 14 8', 4.5, '#fff0a0') +
          sprinkle([ellipse(0, 0, 8, 4, '#5a4a78', 2)], -14, -3, 6, -5, 20, 4, -2, 5),
        '#d8b36c',
        purple,
      ),
    ),
    6009: hot(
      bowl(
        ellipse(0, 0, 26, 7, '#fffdf4', 0) +
          swim(3, [food.nugget('#ffd796')], 0.9) +
          sprinkle([food.scallionRing(), food.berry()], -22, 2, 2, -4, 22, 1, 8, 7),
        '#ffeeb4',
        amber,
      ),
    ),
    6010: hot(
      clayPot(
        swim(5, [food.mushroom('#c98a52'), food.rib('#7c4030')], 1.02) +
          sprinkle([food.scallionRing()], -6, -2, 14, 4),
        '#9c5f34',
        '#7b4a5a',
      ),
    ),
    6011: hot(
      clayPot(
        place(food.fish('#e0794a'), 0, -6, 0.74) +
          sprinkle([food.chilli(), food.scallionStick(), food.tofu()], -20, 4, 4, 6, 22, 3),
        '#d9512f',
        '#5d7186',
      ),
    ),
    6012: hot(
      clayPot(
        swim(7, [food.tofu(), food.greens(), food.carrot(), food.shiitake(), food.lotus()], 0.95),
        '#cfa758',
        '#5d8a78',
      ),
    ),
    6013: plate(
      place(pork(), -18, 6, 0.94) +
        place(pork(), 18, 6, 0.94) +
        place(pork(), 0, 13, 0.98) +
        sprinkle([food.greens()], -33, 22, 33, 22),
      red,
      '#9a3f24',
    ),
    6014: hot(
      clayPot(
        place(food.bird('#f6d59a'), 0, -8, 0.78) +
          sprinkle([food.berry(), food.berry('#f28a3a')], -22, 4, -12, 7, 6, 7, 18, 4, 26, 2) +
          line('M-26 -4 l-8 -6 M-20 -8 l-7 -7', 4, '#c99a62'),
        '#e2b45a',
        '#8a3f34',
      ),
    ),
    6015: hot(
      bowl(
        ellipse(0, 0, 27, 7.5, '#ffffff', 0) +
          swim(4, [food.fishSlice('#fff1ea', '#f0957a')], 0.95) +
          sprinkle([food.scallionRing()], 0, -1, -20, 3, 20, 2),
        '#f7f3e8',
        blue,
        '#d5e6f0',
      ),
    ),
    6016: hot(
      bowl(
        sprinkle(
          [food.beef(), food.tofu(), food.scallionRing(), food.tofu()],
          -18,
          -1,
          -2,
          -4,
          8,
          4,
          18,
          -2,
          -8,
          5,
        ),
        '#b87a44',
        purple,
        '#efe0d0',
      ),
    ),
    6017: hot(
      clayPot(
        swim(7, [food.lotus(), food.greens(), food.carrot(), food.mushroom()], 1),
        '#efc46a',
        '#c0653f',
      ),
    ),
    6018:
      steam(-32) +
      shape('M-30 -6 Q-44 14 -34 34 Q-30 42 0 42 Q30 42 34 34 Q44 14 30 -6z', '#5f7fb0') +
      shape('M-37 24 Q0 36 37 24 Q34 40 0 40 Q-34 40 -37 24z', '#4a6694', 0) +
      line('M-36 8 Q0 20 36 8', 4, palette.gold) +
      circle(0, 26, 8, palette.gold, 2.5) +
      ellipse(0, -7, 31, 11, '#86a3cc') +
      ellipse(0, -6, 26, 8, '#b5622c', 2) +
      place(heap(5, [food.scallop('#ffd98a'), food.shiitake(), food.halfEgg()], 0.9), 0, -12, [0.78, 0.62]),
  };
}
