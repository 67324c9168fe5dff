/*
 * Draws a market's stall in three layers, the seller between back and front, either from a given
 * market number or as bound parts to be filled later.
 */
import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';

const size = { w: 640, h: 340 };

/** The stall of a market with its seller. Without a market, `showStage` fills it. */
export function Stage({ market, ...props }: NodeProps & { market?: number }): Element {
  // Market 3 gives `texture/market/back3`; without a number the part is bound by its name instead,
  // for `showStage` to find.
  const part = (name: string) => (market ? { picture: `texture/market/${name}${market}` } : { bind: name });
  const seller = market && {
    figure: `spine/am_marketRole${market}/am_marketRole${market}`,
    animation: 'idle',
  };
  return (
    <node {...size} {...props}>
      <sprite name="back" {...size} {...part('back')} />
      <skeleton name="spineRole" y={-108} scale={1.35} {...seller} bind="spineRole" />
      <sprite name="front" {...size} {...part('front')} />
    </node>
  );
}
