import { line, palette, place } from '../kit/ink';
import type { Picture } from '../kit/Picture';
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
    ...markets.flatMap((market, i): Picture[] => [
      { bundle: 'game', path: `texture/market/back${i + 1}`, ...stage, svg: stageBack(market) },
      { bundle: 'game', path: `texture/market/front${i + 1}`, ...stage, svg: stageFront(market) },
    ]),
  ];
}

/** A red seal over what is paid. */
function boughtStamp(): string {
  const ring = (r: number, width: number) =>
    `<circle r="${r}" fill="none" stroke="${palette.red}" stroke-width="${width}"/>`;
  const seal =
    `<circle r="70" fill="#fff4dd" opacity=".82"/>` +
    ring(70, 8) +
    ring(57, 3) +
    line('M-30 2 L-8 26 L34 -24', 17, palette.red);
  return place(seal, 0, 0, 1, -12);
}
