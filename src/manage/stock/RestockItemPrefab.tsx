/*
 * Builds the cell for one pack on offer, which the restock list uses as its template. RestockItem
 * fills the bound nodes, and a tap anywhere on the cell reaches its OnItemClick. The marks for
 * selected, needed, not needed and bought start inactive, and the component switches them on as
 * the pack's state asks.
 */
import { lang } from '../../core/looks/lang';
import { bright, soft } from '../../core/looks/letters';
import { Tag } from '../../core/looks/Marks';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { RestockItem } from './RestockItem';

/**
 * The same 206 by 262 that the list in RestockPrefab gives as its cell; change both together.
 */
const size = { w: 206, h: 262 };
/**
 * Both tags share this place, which works because RestockItem never shows the two at once.
 */
const corner = { x: -42, y: 104, w: 118, h: 42, active: false };

export function RestockItemPrefab(): Element {
  return (
    <node name="restockItem" {...size} use={RestockItem} click="OnItemClick" eager>
      <sprite picture="texture/ui/cell" {...size} />
      <node name="selectedNode" bindNode="selectedNode" active={false}>
        <sprite picture="texture/ui/cell_selected" {...size} />
        <sprite picture="texture/icon/tick" x={68} y={96} w={56} h={56} />
      </node>
      <sprite name="icon" type="contained" y={46} w={116} h={116} bindNode="icon" />
      <label x={52} y={4} w={80} h={40} fit="shrink" size={30} {...bright} bind="itemNum" />
      <label
        x={-16}
        y={-40}
        w={144}
        h={28}
        fit="shrink"
        align="right"
        size={20}
        color={soft}
        use={lang('market.tips14')}
      />
      <label x={80} y={-40} w={40} h={30} fit="shrink" align="left" size={23} bind="inventoryNum" />
      <sprite picture="texture/ui/inset" color="#efdcc3" y={-88} w={170} h={48}>
        <sprite picture="texture/common/item/ic_igold" x={-54} w={44} h={44} />
        <label x={18} w={96} h={38} fit="shrink" size={28} bind="goldNum" />
      </sprite>
      <Tag name="needNowNode" {...corner} label="market.tips15" bindNode="needNowNode" />
      <Tag name="noNeedNode" {...corner} color="#cbb9a4" label="market.tips22" bindNode="noNeedNode" />
      <sprite
        name="consumeNode"
        picture="texture/stock/bought"
        y={20}
        w={170}
        h={170}
        bindNode="consumeNode"
        active={false}
      />
    </node>
  );
}
