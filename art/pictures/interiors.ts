/*
 * Collects the large backdrops of single screens and gives each its path in the game bundle. Each
 * size comes from the same module as its drawing, so the dimensions are changed there and not
 * here.
 */
import {
  CABINET,
  CORNICE,
  cabinet,
  cornice,
  ORNAMENTS,
  ornaments,
  SHELF,
  shelf,
  WALLPAPER,
  wallpaper,
} from '../interiors/cabinet';
import { COURTYARD, courtyard } from '../interiors/courtyard';
import { BURIED, buriedChest, GARDEN, garden } from '../interiors/digging';
import { BOX, boxBack, boxFront, HEAP, heartHeap } from '../interiors/heartBox';
import { keepersOffice, OFFICE } from '../interiors/office';
import { criersStage, STAGE } from '../interiors/stage';
import type { Picture } from '../kit/Picture';

/** What lies behind the figures and things of single screens. */
export function pictures(): Picture[] {
  // Spreads the size into width and height; a size constant must therefore carry exactly these
  // names.
  const game = (
    path: string,
    size: { width: number; height: number },
    svg: string,
    slice?: Picture['slice'],
  ): Picture => ({
    bundle: 'game',
    path: `texture/${path}`,
    ...size,
    svg,
    slice,
  });
  // The heart box's back and front share one size, so they can lie on each other with the heap
  // between them. Only the cabinet has a slice and can stretch without distorting its border of 48
  // units.
  return [
    game('LankeView/stage', STAGE, criersStage()),
    game('HeartBoxView/back', BOX, boxBack()),
    game('HeartBoxView/hearts', HEAP, heartHeap()),
    game('HeartBoxView/front', BOX, boxFront()),
    game('ShopKeeperView/office', OFFICE, keepersOffice()),
    game('ShopLevelView/courtyard', COURTYARD, courtyard()),
    game('TreasureView/cabinet', CABINET, cabinet(), [48, 48, 48, 48]),
    game('TreasureView/shelf', SHELF, shelf()),
    game('TreasureView/ornaments', ORNAMENTS, ornaments()),
    game('TreasureView/cornice', CORNICE, cornice()),
    game('TreasureView/wallpaper', WALLPAPER, wallpaper()),
    game('TreasureHuntView/garden', GARDEN, garden()),
    game('TreasureHuntView/chest', BURIED, buriedChest()),
  ];
}
