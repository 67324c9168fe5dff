/*
 * Draws round icons for what a shop level opens and two larger scenes for guest events. The icons
 * are borrowed from the icon modules and only set on a common disc, while the scenes are composed
 * here around 0,0. One scene needs a guest's figure, which is looked up among the figures handed
 * in.
 */
import * as goods from '../icons/goods';
import { goldIngot } from '../icons/money';
import * as signs from '../icons/signs';
import * as street from '../icons/street';
import type { Figure } from '../kit/Figure';
import { circle, ellipse, line, mix, palette, place, shape } from '../kit/ink';
import type { Picture } from '../kit/Picture';
import { standing } from '../kit/standing';

/** What a new shop level opens, and the guests' events. */
export function pictures(figures: Figure[]): Picture[] {
  // This is a list, so without that figure standing() is simply called with nothing.
  const patron = figures.filter(({ path }) => path === 'spine/guest/3/guest_3');
  // Disc, shadow and icon are stacked in this order. The name only completes the path: 'lingdi'
  // becomes texture/ShopLevelView/kzxq_lingdi.
  const opened = (name: string, svg: string): Picture => ({
    bundle: 'game',
    path: `texture/ShopLevelView/kzxq_${name}`,
    width: 120,
    height: 120,
    svg: circle(60, 60, 56, '#fbe3b4') + ellipse(60, 92, 34, 8, '#e6c48d', 0) + place(svg, 60, 58, 0.92),
  });
  // The scene's origin goes to 110,104, a little below the middle. That leaves room above: a point
  // at -98, the highest in the worry cloud's path, lands at 6.
  const event = (name: string, svg: string): Picture => ({
    bundle: 'game',
    path: `texture/GuestEventView/${name}`,
    width: 220,
    height: 200,
    svg: place(svg, 110, 104),
  });
  return [
    opened('shijian', street.story()),
    opened('qiandao', street.calendar()),
    opened('chushi', street.chef()),
    opened('maoxain', street.adventure()),
    opened('lingdi', signs.flag()),
    opened('baowu', street.chest()),
    opened('zhanggui', street.keeper()),
    event('touzi', investment(standing(...patron))),
    event('kunao', worry()),
  ];
}

/** Someone believes in the shop: Jin Yu behind a heap of ingots. */
function investment(patron: string): string {
  // The ingots follow the patron and so hide his legs. The middle one comes after its two
  // neighbours and sits lower, at 62 against 50, which puts it in front.
  return (
    circle(0, -6, 84, '#ffe9a8', 0) +
    place(patron, 0, 76, 1.25) +
    place(goldIngot(), -44, 50, 0.86) +
    place(goldIngot(), 44, 50, 0.86) +
    place(goldIngot(), 0, 62, 1) +
    place(goods.bundle(), 78, -8, 0.5) +
    line('M-82 -40 V-24 M-90 -32 H-74 M-66 -66 V-56 M-71 -61 H-61', 5, palette.gold)
  );
}

/** A guest with a worry, under a cloud of his own. */
function worry(): string {
  const rain = '#6f9bc4';
  // Painted from back to front. The ears are centred on the face's edge at -46 and 46 and come
  // before it, so only their outer halves show. The face covers the top of the shoulders, and the
  // hair covers the forehead.
  return (
    circle(0, -6, 84, '#d9e4f0', 0) +
    shape('M-50 92 Q-50 46 0 46 Q50 46 50 92z', palette.blue) +
    circle(-46, 22, 9, palette.skin) +
    circle(46, 22, 9, palette.skin) +
    ellipse(0, 20, 46, 42, palette.skin) +
    shape('M-48 18 Q-52 -26 0 -26 Q52 -26 48 18 Q40 -4 24 -6 Q6 6 -18 -2 Q-38 2 -48 18z', palette.hair) +
    line('M-26 18 L-12 12 M26 18 L12 12', 4) +
    ellipse(-18, 27, 4, 5.5, palette.ink, 0) +
    ellipse(18, 27, 4, 5.5, palette.ink, 0) +
    line('M-10 46 Q0 38 10 46', 4) +
    shape(
      'M-32 -44 Q-58 -46 -52 -66 Q-46 -78 -32 -76 Q-24 -98 4 -92 Q26 -96 32 -78 Q56 -76 52 -58 Q48 -44 32 -44z',
      mix(rain, 0.45),
    ) +
    line('M-26 -34 l-4 10 M-4 -36 l-4 10 M20 -34 l-4 10', 5, rain)
  );
}
