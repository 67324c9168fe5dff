import { lang } from '../core/looks/lang';
import type { NodeProps } from '../engine/scene/prefab/elements';
import type { Element } from '../engine/scene/prefab/Prefab';

interface Props extends NodeProps {
  /** The language key of its word. */
  label: string;
  /** The field that gets the look of the chosen one. */
  selected: string;
  children?: Element;
}

/** Chooses a part of a store page. */
export function SubTab({ label, selected, w = 206, children, ...rest }: Props): Element {
  return (
    <node w={w} h={80} {...rest}>
      <sprite picture="texture/ui/inset" w={w} h={68} />
      <sprite picture="texture/ui/button_amber" w={w} h={76} bindNode={selected} active={false} />
      <label y={3} w={w - 30} size={26} lineHeight={29} fit="wrap" use={lang(label)} />
      {children}
    </node>
  );
}
