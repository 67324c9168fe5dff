/*
 * Composes the grilled dishes numbered 4001 to 4015 as strings of drawing markup. Skewered dishes
 * go through one helper that repeats a list of things on a board, while the others assemble their
 * pieces directly and pass them to a plate, leaf, board or iron plate. Later strings paint over
 * earlier ones, and several dishes depend on that order for their depth.
 */
import { circle, ellipse, line, palette, place, shape } from '../kit/ink';
import { pocket, roll } from './bodies';
import { heap, sprinkle } from './heap';
import * as food from './pieces';
import { board, ironPlate, leafPlate, plate, steam } from './vessels';

const { red, jade, amber } = palette;

/**
 * The same list goes on three skewers at y -18, -1 and 16. The lowest is painted last and so
 * overlaps the ones behind it.
 */
const skewers = (things: string[]) =>
  board([-14, 3, 20].map((y) => place(food.skewer(things), 0, y - 4)).join(''));

/** A rice ball with grill marks and a band of leaf. */
function grilledRice(): string {
  // The leaf band comes last, over the grill marks, and ends at y 16 together with the rice ball's
  // flat bottom.
  return (
    shape('M0 -19 Q6 -19 20 8 Q22 16 12 16 H-12 Q-22 16 -20 8 Q-6 -19 0 -19z', '#f4d496', 2.5) +
    line('M-11 -2 L2 -8 M-14 7 L8 -3', 2.6, '#b9773f') +
    shape('M-7 4 H7 V16 H-7z', '#3f5a45', 2)
  );
}

export function grilledDishes(): Record<number, string> {
  // Named because its four entries alternate; `skewers` repeats them on three sticks, which makes
  // twelve pieces.
  const mushroomAndEgg = [
    food.mushroom('#a56a42'),
    food.ball('#fff3d6', 9),
    food.mushroom('#a56a42'),
    food.ball('#fff3d6', 9),
  ];
  // Steam is joined in front of the iron plate's string, so plate and food paint over it. In 4007
  // the bird sits between two shapes: the darker one is painted before it and the lighter jagged
  // one after it, so the bird seems to lie inside. The row in 4015 bows slightly, with the outer
  // slices at about y 5.7 and the inner ones at about 7.2.
  return {
    4001: skewers([food.shiitake(), food.shiitake('#9c6844'), food.shiitake()]),
    4002:
      steam(-22) +
      ironPlate(
        heap(7, [food.tofu('#f6c76c'), food.tofu('#efb452')], 1.02) +
          sprinkle([food.scallionRing(), food.berry()], -10, -4, 10, 2, 0, -12, 22, 8, -22, 10),
      ),
    4003: plate(
      heap(7, [food.lotus('#e9a24a'), food.lotus('#f0b25c')], 1.15) +
        line('M-20 0 Q-8 8 2 0 Q14 -6 22 6', 4, '#ffd870') +
        sprinkle([food.sesame()], -6, -8, 10, 12),
      amber,
      '#d07a2a',
    ),
    4004: plate(
      heap(5, [food.drumstick(), food.drumstick('#c97a30')], 1.02) +
        sprinkle([food.sesame(), food.berry('#3f2a20')], -16, 6, 4, -8, 14, 10),
      red,
    ),
    4005: leafPlate(
      place(food.fish('#c7793a'), 2, 8, 1) + sprinkle([food.chilli(), food.coriander()], -4, -6, 14, 4),
    ),
    4006: skewers([food.belly('#cf5f48'), food.belly('#cf5f48'), food.belly('#cf5f48')]),
    4007: board(
      shape(
        'M-40 18 Q-46 -2 -30 -8 L-22 2 L-10 -4 L0 6 L14 0 L24 10 L40 8 Q42 26 20 30 H-22 Q-38 30 -40 18z',
        '#9a7355',
        3,
      ) +
        place(food.bird('#e39a45'), 2, -4, 0.92) +
        shape(
          'M-42 20 Q-34 10 -26 18 L-14 12 L-4 21 L10 14 L22 22 L42 12 Q46 30 22 32 H-22 Q-42 32 -42 20z',
          '#b98a66',
          3,
        ) +
        line('M-22 24 l5 4 M6 23 l-4 5 M26 24 l5 3', 2.2, '#7d593f'),
    ),
    4008: skewers([food.beef('#7c4030'), food.beef('#95503a'), food.beef('#7c4030')]),
    4009: plate(place(pocket('#9a4d34'), 0, 6, 1.18), red),
    4010: plate(heap(3, [grilledRice()], 1.05), jade),
    4011: leafPlate(
      [-10, 6, 22]
        .map((y, i) => place(food.fish(['#d39a4a', '#c98a40', '#d9a352'][i]), i * 3 - 2, y, 0.68))
        .join('') + sprinkle([food.scallionStick()], -14, 2, 16, 12),
    ),
    4012:
      steam(-24) +
      ironPlate(
        heap(5, [food.rib(), food.rib('#8e4630')], 1.08) +
          sprinkle([food.sesame(), food.scallionRing()], -10, -4, 8, 4, 20, 12),
      ),
    4013: board(
      place(roll('#f6dca4', ['#7fc254', '#e9a94d', '#e2402f', '#e9a94d']), 2, 0, 1.05) +
        place(roll('#f6dca4', ['#7fc254', '#e9a94d', '#e2402f', '#e9a94d']), -1, 20, 1.05),
    ),
    4014: skewers(mushroomAndEgg),
    4015: plate(
      [-21, -7, 7, 21]
        .map((x) =>
          place(
            shape('M-12 -14 Q0 -20 12 -14 V10 Q0 16 -12 10z', '#d8452f', 2.5) +
              shape('M-6 -8 Q0 -11 6 -8 V5 Q0 8 -6 5z', '#f5b59a', 0) +
              line('M-8 -12 Q-2 -15 4 -14', 2.6, '#ffb08a'),
            x,
            8 - Math.abs(x) / 9,
            1,
            12,
          ),
        )
        .join('') +
        ellipse(0, 26, 18, 4, '#e2862f', 0) +
        circle(-4, 25, 1.8, '#fff6df', 0) +
        sprinkle([food.greens()], -30, 22, 31, 21),
      amber,
    ),
  };
}
