/*
 * Turns a table of reward drawings into icons of 100 units, the table's keys serving as file
 * names. The drawings are made once, when the module loads, and pictures() only centres and wraps
 * them.
 */
import * as goods from '../icons/goods';
import * as money from '../icons/money';
import { place } from '../kit/ink';
import type { Picture } from '../kit/Picture';

/** Pictures of the rewards that need no id. */
const items: Record<string, string> = {
  ic_igold: money.coin(),
  ic_idiamond: money.goldIngot(),
  jinyan: money.experience(),
  ic_yinzi: money.silver(),
  ic_cubu: money.cloth(),
  sichou: money.silk(),
  ic_guo2: goods.pot(),
  ic_baoguo: goods.bundle(),
  shuxinjuan: goods.refreshTicket(),
  shishengganxiang: goods.recipeBook(),
  ic_tili: goods.bun(),
  icon_reward18: goods.shuffleFan(),
  icon_reward19: goods.magnet(),
  icon_reward20: goods.hourglass(),
  icon_reward22: goods.clock(),
  chuizi: goods.hammer(),
  ic_iaixin: money.heart(),
  ic_baoqi: goods.treasureGlow(),
  ic_xunbao: goods.brush(),
  icon_reward27: goods.abacus(),
  icon_reward30: goods.passMedal(),
  icon_deng: goods.lantern(),
};

export function pictures(): Picture[] {
  const icon = (path: string, svg: string): Picture => ({
    bundle: 'game',
    path: `texture/common/${path}`,
    width: 100,
    height: 100,
    svg: place(svg, 50, 50),
  });
  // Coin and ingot are written twice, under item/ and directly under common/, from the same
  // string, so both copies stay alike. The question mark exists only outside item/.
  return [
    ...Object.entries(items).map(([name, svg]) => icon(`item/${name}`, svg)),
    icon('wenhao', goods.questionMark()),
    icon('ic_igold', items.ic_igold),
    icon('ic_idiamond', items.ic_idiamond),
  ];
}
