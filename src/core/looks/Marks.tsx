import type { NodeProps, ToggleProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { lang } from './lang';
import { bright } from './letters';

interface BarProps extends NodeProps {
  color?: 'amber' | 'jade' | 'red' | 'blue';
  /** The field that gets the filled part. */
  fill: string;
  children?: Element;
}

/** How far something has come. */
export function Bar({ color = 'amber', fill, w = 300, h = 32, children, ...rest }: BarProps): Element {
  return (
    <sprite picture="texture/ui/bar" w={w} h={h} {...rest}>
      <sprite
        name="fill"
        picture={`texture/ui/bar_${color}`}
        type="filled"
        fillRange={0}
        w={w - 8}
        h={h - 8}
        bind={fill}
      />
      {children}
    </sprite>
  );
}

/** Something waits here. */
export function RedDot(props: NodeProps): Element {
  return (
    <sprite name="redPoint" picture="texture/ui/red_dot" w={32} h={32} active={false} fades {...props} />
  );
}

/** Where the words stand on a price tag of this width: between its hole and its end. */
export const beside = (w: number): { x: number; w: number } => ({ x: 11, w: w - 34 });

/** A red price tag: what is new, or cheaper than usual. */
export function Tag({
  label,
  bind,
  w = 130,
  h = 50,
  color = '#ff7a62',
  ...rest
}: NodeProps & { label?: string; bind?: string; color?: string }): Element {
  return (
    <sprite picture="texture/ui/price" w={w} h={h} color={color} {...rest}>
      <label
        {...beside(w)}
        h={h - 8}
        fit="shrink"
        size={Math.max(22, Math.round(h / 2))}
        {...bright}
        bind={bind}
        use={label ? lang(label) : []}
      />
    </sprite>
  );
}

/** The player has not seen this yet. */
export const NewTag = (props: NodeProps): Element => (
  <Tag name="newTips" w={80} h={36} label="common.tips6" {...props} />
);

/** A tab of a board; `on` shows while it is chosen. */
export function Tab({ w = 170, h = 76, children, ...rest }: ToggleProps & { children?: Element }): Element {
  return (
    <toggle w={w} h={h} {...rest}>
      <sprite name="off" picture="texture/ui/tab_off" w={w} h={h} />
      <sprite name="on" picture="texture/ui/tab_on" w={w} h={h} />
      {children}
    </toggle>
  );
}

/** Pressed over what is sold out or the player has already. */
export function Stamp({ label, w = 170, h = 62, ...rest }: NodeProps & { label: string }): Element {
  return (
    <sprite picture="texture/ui/stamp" w={w} h={h} angle={10} active={false} {...rest}>
      <label w={w - 36} h={h - 20} fit="shrink" size={28} color="#d9483b" use={lang(label)} />
    </sprite>
  );
}
