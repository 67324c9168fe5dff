import type { LabelProps } from '../../engine/scene/prefab/elements';
import { component, type Element } from '../../engine/scene/prefab/Prefab';
import type { DropType } from '../enums/DropType';
import { CountUp } from './CountUp';
import { Landing } from './Landing';

interface CurrencyProps {
  name: string;
  x: number;
  /** A picture among the game's items. */
  icon: string;
  /** The field that gets the `CountUp`; without a kind, the label itself. */
  label: string;
  /** What is counted here, and lands here when it is won. */
  kind?: DropType;
  /** The field that gets the icon's `Landing`. */
  landing?: string;
  /** The method that a tap calls, to get more; without it there is no plus. */
  click?: string;
}

/** A purse at the head of a screen, with a plus for more. */
export function Currency({ name, x, icon, label, kind, landing, click }: CurrencyProps): Element {
  const number = { name: 'amount', x: 2, w: 104, h: 40, fit: 'shrink', size: 28, ticking: true } as const;
  return (
    <node name={name} x={x} w={206} h={90} click={click}>
      <sprite picture="texture/ui/pill" w={200} h={50} />
      <sprite
        name="coinNode"
        picture={`texture/common/item/${icon}`}
        x={-80}
        w={129}
        h={129}
        scale={0.45}
        use={kind ? component(Landing, { kind }) : []}
        bind={landing}
      />
      {kind ? <Amount {...number} kind={kind} bind={label} /> : <label {...number} bind={label} />}
      {click ? <sprite picture="texture/icon/plus" x={78} w={38} h={38} /> : null}
    </node>
  );
}

/** How much the player has of a kind; `bind` hands over the `CountUp`. */
export function Amount({ kind, bind, ...rest }: Omit<LabelProps, 'text'> & { kind: DropType }): Element {
  return (
    <node use={component(CountUp, { kind })} bind={bind}>
      <label {...rest} bind="label" />
    </node>
  );
}
