import type { Element } from '../../engine/scene/prefab/Prefab';
import { lang } from '../looks/lang';
import { PowerTips } from './PowerTips';

const white = { color: '#fff4dd', outline: { color: '#5a3626', width: 3 } };

export function PowerTipsPrefab(): Element {
  return (
    <sprite name="powerTips" picture="texture/ui/toast" w={460} h={96} y={240} use={PowerTips}>
      <label x={-150} size={30} {...white} use={lang('adventure.power')} />
      <label size={40} {...white} ticking bind="attackNumLabel" />
      <Badge name="upTipsNode" color="#a6e07a" />
      <Badge name="downTipsNode" color="#ff9a86" />
    </sprite>
  );
}

function Badge({ name, color }: { name: string; color: string }): Element {
  return (
    <node name={name} x={150} bindNode={name}>
      <label name="numLabel" size={30} color={color} outline={white.outline} ticking />
    </node>
  );
}
