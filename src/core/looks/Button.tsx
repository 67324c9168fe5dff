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
  /** A picture before the word. */
  icon?: string;
  /** The word's place, beside what else is on the button. */
  textX?: number;
  textWidth?: number;
  /** The field that gets the word's label. */
  bindLabel?: string;
  children?: Element | Element[];
}

/** A wide button with a word on it. */
export function TextButton({
  label,
  text = '',
  accent = 'amber',
  size = 32,
  w = 220,
  h = 84,
  icon,
  textX = icon ? 27 : 0,
  textWidth = w - (icon ? 82 : 36),
  bindLabel,
  children,
  ...rest
}: ButtonProps): Element {
  const look = accent === 'cream' ? { color: '#5a3626' } : { color: '#fffaf0', ...inked };
  return (
    <sprite picture={`texture/ui/button_${accent}`} w={w} h={h} {...rest}>
      {icon ? (
        <sprite name={icon} picture={`texture/icon/${icon}`} x={40 - w / 2} y={5} w={48} h={48} />
      ) : null}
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

/** A round button with a picture in place of a word. */
export function RoundButton({
  icon,
  accent = 'amber',
  w = 84,
  h = w + 4,
  children,
  ...rest
}: NodeProps & { icon: string; accent?: Accent; children?: Element }): Element {
  const size = Math.round(w * 0.6);
  return (
    <sprite picture={`texture/ui/round_${accent}`} w={w} h={h} {...rest}>
      <sprite picture={icon} type="contained" y={4} w={size} h={size} />
      {children}
    </sprite>
  );
}

/** The round cross that leaves a screen. */
export function CloseButton(props: NodeProps): Element {
  return <sprite picture="texture/ui/close" w={72} h={76} leaves {...props} />;
}
