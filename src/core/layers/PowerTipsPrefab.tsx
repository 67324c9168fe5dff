/*
 * Lays out the power notice: a caption, the running total and two badges on the same spot, of
 * which PowerTips leaves one active.
 */
import type { Element } from '../../engine/scene/prefab/Prefab';
import { lang } from '../looks/lang';
import { bright, inked } from '../looks/letters';
import { PowerTips } from './PowerTips';

export function PowerTipsPrefab(): Element {
  return (
    <sprite name="powerTips" picture="texture/ui/toast" w={460} h={84} y={410} use={PowerTips}>
      <label x={-150} size={30} {...bright} use={lang('adventure.power')} />
      <label size={40} {...bright} ticking bind="attackNumLabel" />
      <Badge name="upTipsNode" color="#a6e07a" />
      <Badge name="downTipsNode" color="#ff9a86" />
    </sprite>
  );
}

/**
 * `name` is also the PowerTips field that receives the node, so both must match. PowerTips finds
 * the label inside by the name `numLabel`.
 */
function Badge({ name, color }: { name: string; color: string }): Element {
  return (
    <node name={name} x={150} bindNode={name}>
      <label name="numLabel" size={30} color={color} {...inked} ticking />
    </node>
  );
}
