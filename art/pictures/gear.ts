/*
 * Wraps the drawings of equipment, unknown gear and treasures as square icons. The ids of the
 * source tables go straight into the paths, and each treasure is written twice, at 100 and at 220.
 */
import { equipment, unknownGear } from '../gear/equipment';
import { treasures } from '../gear/treasures';
import { questionMark } from '../icons/goods';
import { place } from '../kit/ink';
import type { Picture } from '../kit/Picture';

/**
 * Drawings are made for 100 units round 0, 0, so a size of 220 scales by 2.2 and centres at 110.
 */
const icon = (path: string, svg: string, size = 100): Picture => ({
  bundle: 'game',
  path: `texture/${path}`,
  width: size,
  height: size,
  svg: place(svg, size / 2, size / 2, size / 100),
});

export function pictures(): Picture[] {
  return [
    ...Object.entries(equipment()).map(([id, svg]) => icon(`equipIcon/equip_${id}`, svg)),
    ...unknownGear().map((svg, i) =>
      icon(
        `common/suijizhuangbei${i + 1}`,
        `<g opacity=".75">${svg}</g>${place(questionMark(), 18, 12, 0.62)}`,
      ),
    ),
    ...Object.entries(treasures()).flatMap(([id, svg]) => [
      icon(`treasureIconSmall/treasure_${id}`, svg),
      icon(`treasureIcon/treasure_${id}`, svg, 220),
    ]),
  ];
}
