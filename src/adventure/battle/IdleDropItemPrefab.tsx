/*
 * Lays out a drop as a node that can be tapped: each `bind` names the field of `IdleDropItem` that
 * receives the part, and `click` names the method that a tap calls.
 */
import { bright } from '../../core/looks/letters';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { IdleDropItem } from './IdleDropItem';

export function IdleDropItemPrefab(): Element {
  return (
    <node name="idleDropItem" w={84} h={96} use={IdleDropItem} click="btn_Collect" eager>
      <sprite picture="texture/battle/drop" y={-4} w={90} h={48} />
      <sprite name="ic" type="contained" y={14} w={56} h={56} bind="ic" />
      <label
        name="nameLabel"
        y={-13}
        anchor={[0.5, 1]}
        w={120}
        fit="wrap"
        size={20}
        lineHeight={21}
        {...bright}
        bind="nameLabel"
      />
    </node>
  );
}
