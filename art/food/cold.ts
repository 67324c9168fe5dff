/*
 * Composes the dishes numbered 3001 to 3015 as strings of drawing markup. A dish starts from a
 * pile, a fan or loose shreds, usually gets small toppings, and is then handed to a vessel
 * function with its colours. Joined strings paint in order, so whatever is added later lies on
 * top. `dishes` spreads this map together with the other kinds, where a repeated id would silently
 * replace the earlier dish.
 */
import { circle, line, mix, palette, place, shape } from '../kit/ink';
import { aspic, pinwheel, shreds } from './bodies';
import { heap, sprinkle } from './heap';
import * as food from './pieces';
import { bowl, leafPlate, plate } from './vessels';

const { red, jade, amber, blue, purple } = palette;

/** A ring of slices around a middle, as cold platters are laid. */
function fan(slice: string, count: number): string {
  // Lays `count` slices along the back and then four more along the front, so a count of 5 shows
  // nine. The front row is added last in order to overlap the back one. `count` must be at least
  // 2, since the step divides by `count - 1`.
  return Array.from({ length: count }, (_, i) => {
    const angle = Math.PI + (i * Math.PI) / (count - 1);
    // The angle runs over the upper half of an ellipse. With five slices, x goes -25, -17.7, 0,
    // 17.7, 25, y climbs from 8 to -5 and returns, and the turn goes from -40 to 40 in steps of
    // 20.
    return { x: Math.cos(angle) * 25, y: 8 + Math.sin(angle) * 13, turn: (i / (count - 1) - 0.5) * 80 };
  })
    .concat([-20, -7, 7, 20].map((x) => ({ x, y: 17 - Math.abs(x) / 7, turn: x })))
    .map(({ x, y, turn }) => place(slice, x, y, 1, turn))
    .join('');
}

export function coldDishes(): Record<number, string> {
  // Kinds are dealt in turn: the heap of seven in 3002 has three kinds, so the egg falls on the
  // second and fifth places and greens fill the other five.
  return {
    3001: plate(
      place(food.tofu(), -16, 2, 1.5) +
        place(food.tofu(), 16, 2, 1.5) +
        place(food.tofu(), 0, 10, 1.5) +
        sprinkle([food.scallionRing()], -18, -5, -8, -2, 4, 2, 16, -6, 22, -2, -2, 6, 8, 8),
      jade,
      '#a9683c',
    ),
    3002: plate(
      heap(7, [food.greens(), food.halfEgg('#5f7f6e', '#33463f'), food.greens('#8cc65e')], 1.12) +
        sprinkle([food.chilli()], 4, 4, -16, 12),
      purple,
    ),
    3003: plate(fan(food.lotus(), 5) + sprinkle([food.chilli(), food.coriander()], -6, 4, 8, 2), blue),
    3004: bowl(
      heap(5, [food.nugget('#f7d7a0'), food.nugget('#ffe3b4')], 1) +
        sprinkle([food.sesame(), food.scallionRing(), food.peanut()], -14, -7, 2, -11, 14, -5, -4, 3, 18, 3),
      '#cf3a22',
      red,
    ),
    3005: plate(
      fan(food.belly('#e58a76'), 5) +
        place(shape('M-10 4 Q-8 -7 0 -7 Q8 -7 10 4 Q0 9 -10 4z', '#fff0bf', 2) + food.sesame(), 0, 4) +
        sprinkle([food.scallionRing()], -8, 12, 12, 10),
      red,
      '#c4583a',
    ),
    3006: bowl(
      Array.from({ length: 13 }, (_, i) => {
        // Thirteen sprouts stand 4.5 apart, from -27 to 27. The remainders vary them without
        // chance, so the picture is the same on every call: number 4 starts at -9, 4, bends by
        // -1.5 and ends straight above its start.
        const x = -27 + i * 4.5;
        return line(
          `M${x} ${2 + (i % 3) * 2} q${(i % 4) - 1.5} -5 ${(i % 3) - 1} -9`,
          2.6,
          i % 4 === 1 ? '#7fc254' : '#ffffff',
        );
      }).join('') + sprinkle([food.berry(), food.scallionRing()], -6, -1, 8, 3, 19, 0),
      '#e2b867',
      jade,
      '#f7f3e6',
    ),
    3007: plate(
      place(shreds('#a9bcc8', '#dbe6ec'), 0, 4, 1.2) +
        sprinkle([food.chilli(), food.coriander(), food.sesame()], -12, 6, 10, -4, 4, 10),
      blue,
    ),
    3008: plate(
      fan(food.beef('#7c4030'), 5) +
        place(food.coriander(), 0, 5, 1.3) +
        sprinkle([food.sesame()], -22, 6, 20, 6),
      amber,
    ),
    3009: plate(
      place(shreds('#fff0d4', '#f3cf9c'), -5, 3, 1.15) +
        sprinkle([food.mushroom('#c8925e')], 20, 0, 10, 14, -20, 14) +
        sprinkle([food.scallionStick()], -6, -8),
      jade,
    ),
    3010: leafPlate(
      heap(5, [pinwheel('#ffe3d6', '#fdf0da'), pinwheel('#ffd0c0', '#fdf0da')], 1.08) +
        sprinkle([circle(0, 0, 2.6, '#ff7a3c', 1.3)], -20, 0, 0, -14, 20, 0, -10, 12, 12, 12),
    ),
    3011: plate(heap(7, [aspic()], 1.02) + sprinkle([food.coriander()], 4, -16), purple, '#e8b890'),
    3012: plate(
      place(shreds('#c77a2f', '#e8a63f'), 0, 2, 1.25) + sprinkle([food.sesame()], -12, 0, 4, -8, 14, 6),
      amber,
    ),
    3013: plate(fan(pinwheel('#e79a8c', '#f6bfae'), 5) + place(food.mushroom(), 0, 3, 1.05), jade),
    3014: plate(
      heap(
        3,
        [
          food.ball('#fffdf6', 17) +
            place(food.fishSlice('#ffb59a', '#fff1e8'), 0, -11, 1.15) +
            shape('M-5 4 H5 V17 H-5z', mix('#4f8a3c', -0.5), 1.8),
        ],
        0.92,
      ),
      blue,
    ),
    3015: plate(fan(pinwheel('#ffe0b0', '#f98f1f'), 5) + place(food.greens(), 0, 4), red),
  };
}
