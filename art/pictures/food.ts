import { dishes } from '../food/dishes';
import { materials } from '../food/materials';
import { place } from '../kit/ink';
import type { Picture } from '../kit/Picture';

/** Each dish twice (large for screens, small for tables, guests and the belt), and what they are cooked from. */
export function pictures(): Picture[] {
  const plates = Object.entries(dishes()).flatMap(([id, svg]): Picture[] => [
    {
      bundle: 'game',
      path: `texture/foodIcon/food_${id}`,
      width: 130,
      height: 130,
      svg: place(svg, 65, 65, 1.3),
    },
    {
      bundle: 'maps',
      path: `texture/ware_small/food_${id}s`,
      width: 60,
      height: 60,
      svg: place(svg, 30, 30, 0.6),
    },
  ]);
  const goods = Object.entries(materials()).map(
    ([id, svg]): Picture => ({
      bundle: 'game',
      path: `texture/shicaiIcon/goods${id.padStart(2, '0')}`,
      width: 100,
      height: 100,
      svg: place(svg, 50, 50),
    }),
  );
  return [...plates, ...goods];
}
