import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { lang } from './lang';
import { RedDot } from './Marks';

interface Props extends NodeProps {
  /** A language key, or the field that gets the label. */
  title?: string;
  bindTitle?: string;
  /** The field that gets the look of the chosen one. */
  selected: string;
  /** The field that gets its red dot. */
  dot?: string;
  children?: Element;
}

const line = 4;

/** What tabs stand on; the chosen one opens it. `y` is the lower edge of the tabs. */
export function TabLine({ y = 0, w }: NodeProps): Element {
  return <sprite picture="texture/common/white" color="#5a3626" y={y - line / 2} w={w} h={line} />;
}

/** A tab that is told whether it is the chosen one. */
export function TabButton({
  title,
  bindTitle,
  selected,
  dot,
  w = 182,
  h = 84,
  children,
  ...rest
}: Props): Element {
  return (
    <sprite picture="texture/ui/tab_off" w={w} h={h} {...rest}>
      <sprite
        name="selected"
        picture="texture/ui/tab_on"
        y={-line / 2}
        w={w}
        h={h + line}
        bindNode={selected}
        active={false}
      />
      <label
        y={-1}
        w={w - Math.min(28, w / 7)}
        h={h - 20}
        fit="wrap"
        size={24}
        lineHeight={25}
        bind={bindTitle}
        use={title ? lang(title) : []}
      />
      {children}
      {dot ? <RedDot x={w / 2 - 16} y={h / 2 - 14} bindNode={dot} /> : null}
    </sprite>
  );
}
