/*
 * Puts one market's board together: wall, market picture, three planks, four stock icons, and last
 * the node whose layers CompondGameCtr fills while it runs. The bindNode names are that class's
 * field names, so both must change together. The layers stand in a fixed order, from the baskets
 * up to the air layer that must lie above everything else.
 */
import type { Prefab } from '../../engine/scene/prefab/Prefab';
import { whole } from '../../engine/scene/ui/Align';
import { Stage } from '../market/Stage';
import { CompondGameCtr, pitch } from './CompondGameCtr';

/** Stands behind the counter, below the shelves. */
const stock: [icon: string, x: number, size: number][] = [
  ['warehouse', -262, 150],
  ['market', -110, 122],
  ['market', 128, 122],
  ['warehouse', 268, 150],
];

/** The board in the stall of one market. */
export const boardPrefab =
  (market: number, wall: string): Prefab =>
  () => (
    <node name={`game${market}`} edges={whole} use={CompondGameCtr}>
      <sprite picture="texture/common/white" color={wall} edges={whole} />
      <Stage market={market} y={537} scale={1.18} />
      {[0, 1, 2].map((row) => (
        <sprite
          picture={`texture/challenge/plank${market}`}
          y={boardY + (1 - row) * pitch.y - 150}
          w={760}
          h={40}
        />
      ))}
      {stock.map(([icon, x, size]) => (
        <sprite picture={`texture/icon/${icon}`} x={x} edges={{ bottom: 134 }} w={size} h={size} />
      ))}
      <node y={boardY}>
        <node bindNode="basketContent" />
        <sprite picture="texture/challenge/basket_glow" w={256} h={166} bindNode="glow" active={false} />
        <node bindNode="behindLayer" />
        <node name="goodsLayer" bindNode="goodsLayer" />
        <node bindNode="frontLayer" />
        <node name="airLayer" bindNode="airLayer" />
      </node>
    </node>
  );

/**
 * Shared by the planks and the goods layers so that they stay aligned; the three planks come to
 * lie at 56, -164 and -384.
 */
const boardY = -14;
