/*
 * Lists the pictures of the market: a stamp for bought goods, single props, and one plank plus a
 * back and a front layer for each entry of markets. Most drawings come ready from the market
 * modules, and challenge() gives the props and planks their shared folder. Only the stamp is drawn
 * here.
 */
import { line, palette, place } from '../kit/ink';
import type { Picture } from '../kit/Picture';
import { basketBack, basketFront, basketGlow, comboBadge, knife, plank } from '../market/baskets';
import { markets, stage, stageBack, stageFront } from '../market/stage';

export function pictures(): Picture[] {
  return [
    {
      bundle: 'game',
      path: 'texture/stock/bought',
      width: 170,
      height: 170,
      svg: place(boughtStamp(), 85, 85),
    },
    challenge('basket', 240, 132, basketBack()),
    challenge('basket_front', 240, 52, basketFront()),
    challenge('basket_glow', 256, 166, basketGlow()),
    challenge('knife', 60, 80, knife()),
    challenge('combo', 200, 200, comboBadge()),
    ...markets.map(({ wood }, i) => ({
      ...challenge(`plank${i + 1}`, 64, 40, plank(wood)),
      slice: [8, 0, 8, 0] as Picture['slice'],
    })),
    ...markets.flatMap((market, i): Picture[] => [
      { bundle: 'game', path: `texture/market/back${i + 1}`, ...stage, svg: stageBack(market) },
      { bundle: 'game', path: `texture/market/front${i + 1}`, ...stage, svg: stageFront(market) },
    ]),
  ];
}

/**
 * The name ends the path. Planks and stage layers count from i + 1, so the order of markets
 * decides which one becomes plank1, back1 and front1.
 */
function challenge(name: string, width: number, height: number, svg: string): Picture {
  return { bundle: 'game', path: `texture/challenge/${name}`, width, height, svg };
}

/** A red seal over what is paid. */
function boughtStamp(): string {
  const ring = (r: number, width: number) =>
    `<circle r="${r}" fill="none" stroke="${palette.red}" stroke-width="${width}"/>`;
  // Drawn around 0,0 and moved to 85,85 by the caller. The outer ring reaches 70 + 8 / 2 = 74,
  // which leaves 11 free on each side of the 170 square.
  const seal =
    `<circle r="70" fill="#fff4dd" opacity=".82"/>` +
    ring(70, 8) +
    ring(57, 3) +
    line('M-30 2 L-8 26 L34 -24', 17, palette.red);
  return place(seal, 0, 0, 1, -12);
}
