import { COURTYARD, courtyard } from '../interiors/courtyard';
import { BOX, boxBack, boxFront, HEAP, heartHeap } from '../interiors/heartBox';
import { keepersOffice, OFFICE } from '../interiors/office';
import { criersStage, STAGE } from '../interiors/stage';
import type { Picture } from '../kit/Picture';

/** What lies behind the figures and things of single screens. */
export function pictures(): Picture[] {
  const game = (path: string, size: { width: number; height: number }, svg: string): Picture => ({
    bundle: 'game',
    path: `texture/${path}`,
    ...size,
    svg,
  });
  return [
    game('LankeView/stage', STAGE, criersStage()),
    game('HeartBoxView/back', BOX, boxBack()),
    game('HeartBoxView/hearts', HEAP, heartHeap()),
    game('HeartBoxView/front', BOX, boxFront()),
    game('ShopKeeperView/office', OFFICE, keepersOffice()),
    game('ShopLevelView/courtyard', COURTYARD, courtyard()),
  ];
}
