/*
 * Shows what the shop's level adds, one row per attribute, with the present value and the next
 * level's beside it. LevelTab calls showAttributes with its rows and the two levels' table rows;
 * each visible row then splits its own pair of texts in setData.
 */
import { NowAndNext } from '../../core/looks/CompareRow';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Element } from '../../engine/scene/prefab/Prefab';
import type { Label } from '../../engine/scene/ui/Label';
import type { ShopLevelConfigData } from '../../tables/ShopLevelConfigData';
import { attributeName, attributeValue } from '../upgrades/attributeText';

/** What the shop's level adds, now and at the next level. */
export class ShopLevelAtt extends Component {
  labelDesc!: Label;
  labelValue!: Label;
  nextNode!: Node;
  labelNext!: Label;

  /** Both as the table has them, "kind-0-value"; `next` is empty at the last level. */
  setData(now: string, next: string): void {
    // "2-0-15" gives kind 2 and value 15; the middle part is skipped.
    const [kind, , value] = now.split('-').map(Number);
    this.labelDesc.text = attributeName(kind);
    this.labelValue.text = `+${attributeValue(kind, value)}`;
    this.nextNode.active = next !== '';
    // An empty text would split into a single 0 and leave the value undefined, so it stops here,
    // with the arrow and the next value already hidden.
    if (!next) return;
    const [nextKind, , nextValue] = next.split('-').map(Number);
    this.labelNext.text = `+${attributeValue(nextKind, nextValue)}`;
  }
}

export function showAttributes(
  rows: readonly ShopLevelAtt[],
  now: ShopLevelConfigData,
  next?: ShopLevelConfigData,
): void {
  // Row i belongs to entry i of `attLevel` in both levels, so the two tables must list attributes
  // in the same order. Rows beyond the present level's entries are hidden.
  for (const [i, row] of rows.entries()) {
    row.node.active = i < now.attLevel.length;
    // A missing next level, or one with fewer entries, becomes the empty text that setData
    // expects.
    if (row.node.active) row.setData(now.attLevel[i], next?.attLevel[i] ?? '');
  }
}

/** The rows, which the field `attributes` of the screen gets. */
export function Attributes({ y }: { y: number }): Element {
  // Two rows are all there is room for; a third attribute would need another here.
  return (
    <layout name="attNode" direction="column" y={y} gap={10}>
      <Attribute />
      <Attribute />
    </layout>
  );
}

/**
 * The next value sits in a node with its arrow, so both vanish together.
 */
function Attribute(): Element {
  return (
    <sprite picture="texture/ui/inset" w={520} h={62} use={ShopLevelAtt} bind="attributes">
      <label x={-120} w={240} h={44} fit="shrink" align="left" size={28} bind="labelDesc" />
      <NowAndNext x={248}>
        <label w={110} h={44} fit="shrink" size={30} bind="labelValue" />
        <node w={131} bindNode="nextNode">
          <sprite picture="texture/ui/arrow" x={-44} w={28} h={32} scaleX={-1} />
          <label x={18} w={96} h={44} fit="shrink" size={32} color="#3f8a5c" bind="labelNext" />
        </node>
      </NowAndNext>
    </sprite>
  );
}
