/*
 * Wraps a finished cook figure in a badge: it takes the skeleton that `person` returns, puts two
 * bones and one slot in front of its lists, and adds the badge's picture. The cook's idle motion
 * is kept, and a second one named `animation` joins it with the badge's pop-up.
 */
import type { SkeletonData } from '../../src/engine/scene/skeleton/SkeletonData';
import type { Figure } from '../kit/Figure';
import { badge } from '../street/curtain';
import { trades } from './kit/cooking';
import { animation } from './kit/motion';
import { person, type Sheet } from './kit/person';
import { cookLook } from './looks/cook';

const sheet: Sheet = { name: 'curtain', bundle: 'animations', detail: 1.5 };
const size = 300;
const picture = 'figure/curtain/badge';

/** A cook on a round badge, who tosses a wok while the curtain is down. */
export function figures(): Figure[] {
  const { cooking, tools } = trades[0]!;
  const toss = cooking.cooking!;
  const cook = person('spine/am_loadingIcon/am_loadingIcon', cookLook, sheet, { idle: toss }, { tools });
  // It lasts as long as the toss, though the badge rests from 0.48 seconds on.
  const popUp = animation(toss.duration, {
    bones: {
      badge: {
        scale: '0 0.1 0.1 out, 0.22 1.14 1.14, 0.36 0.96 0.96, 0.48 1 1',
        rotate: '0 -25 out, 0.3 4, 0.48 0',
      },
    },
  });
  const { bones, slots, skins, animations } = cook.data;
  // Bones without a parent are hung on `stage`, so the whole cook follows the badge. `stage` comes
  // after its parent and before the cook's bones.
  const data: SkeletonData = {
    bones: [
      { name: 'badge' },
      { name: 'stage', parent: 'badge', y: -62, scaleX: 1.3, scaleY: 1.3 },
      ...bones.map((bone) => (bone.parent ? bone : { ...bone, parent: 'stage' })),
    ],
    slots: [{ name: 'badge', bone: 'badge', attachment: 'badge' }, ...slots],
    skins: { default: { ...skins.default, badge: { badge: { picture } } } },
    animations: {
      ...animations,
      animation: { ...animations.idle!, bones: { ...animations.idle!.bones, ...popUp.bones } },
    },
  };
  const drawn = {
    bundle: sheet.bundle,
    path: picture,
    width: size,
    height: size,
    svg: badge(),
    group: 'figure/curtain',
  };
  return [{ ...cook, data, pictures: [...cook.pictures, drawn] }];
}
