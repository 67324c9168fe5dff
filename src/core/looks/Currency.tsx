import type { Element } from '../../engine/scene/prefab/Prefab';

interface CurrencyProps {
  name: string;
  x: number;
  /** A picture among the game's items. */
  icon: string;
  /** The field that gets the label. */
  label: string;
  /** The method that a tap calls, to get more; without it there is no plus. */
  click?: string;
  /** The field that gets the icon's node. */
  iconNode?: string;
  children?: Element;
}

/** A purse at the head of a screen, with a plus for more. */
export function Currency({ name, x, icon, label, click, iconNode, children }: CurrencyProps): Element {
  return (
    <node name={name} x={x} w={206} h={90} click={click}>
      <sprite picture="texture/ui/pill" w={200} h={50} />
      <sprite
        picture={`texture/common/item/${icon}`}
        x={-80}
        w={100}
        h={100}
        scale={0.58}
        bindNode={iconNode}
      />
      <label x={2} w={104} h={40} fit="shrink" size={28} ticking bind={label} />
      {click ? <sprite picture="texture/icon/plus" x={78} w={38} h={38} /> : null}
      {children}
    </node>
  );
}
