import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { lang } from './lang';
import { inked } from './letters';

export type Accent = 'red' | 'jade' | 'amber' | 'blue' | 'grey' | 'leaf' | 'cream';

export interface ButtonProps extends NodeProps {
  /** A language key, or finished text. */
  label?: string;
  text?: string;
  accent?: Accent;
  size?: number;
  /** The word's place, beside a picture. */
  textX?: number;
  textWidth?: number;
  /** The field that gets the word's label. */
  bindLabel?: string;
  children?: Element;
}

/** A wide button with a word on it. */
export function TextButton({
  label,
  text = '',
  accent = 'amber',
  size = 32,
  w = 220,
  h = 84,
  textX = 0,
  textWidth = w - 36,
  bindLabel,
  children,
  ...rest
}: ButtonProps): Element {
  const look = accent === 'cream' ? { color: '#5a3626' } : { color: '#fffaf0', ...inked };
  return (
    <sprite picture={`texture/ui/button_${accent}`} w={w} h={h} {...rest}>
      {children}
      <label
        name="label"
        x={textX}
        y={4}
        w={textWidth}
        h={h - 20}
        fit="shrink"
        size={size}
        text={text}
        {...look}
        bind={bindLabel}
        use={label ? lang(label) : []}
      />
    </sprite>
  );
}

/** The round cross that leaves a screen. */
export function CloseButton(props: NodeProps): Element {
  return <sprite picture="texture/ui/close" w={72} h={76} {...props} />;
}
