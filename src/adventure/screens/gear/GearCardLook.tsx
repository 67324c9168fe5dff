/*
 * Builds the nodes that GearCard and AttributeRow write into. Three plain rows share the binding
 * "base" and two taller ones "extras", and their order here is the order in which the card fills
 * them. Title, amount and marks are common to both sorts of row and differ only in height.
 */
import { bright, soft } from '../../../core/looks/letters';
import { NewTag } from '../../../core/looks/Marks';
import type { NodeProps } from '../../../engine/scene/prefab/elements';
import type { Element } from '../../../engine/scene/prefab/Prefab';
import { AttributeRow } from './AttributeRow';
import { GearCard } from './GearCard';
import { GearCell } from './GearCell';

/**
 * The inner parts of the rows are placed by this width too, so a card made wider through its props
 * alone would keep narrow rows.
 */
const width = 320;

/** `bind` hands over its `GearCard`. */
export function Card({ children, ...rest }: NodeProps & { children?: Element | Element[] }): Element {
  // The caller's props come last and win over the size given here. The extra rows hang from y -38:
  // two of 108 with a gap of 12 end at -266, above the card's lower edge at -300.
  return (
    <node w={width} h={600} use={GearCard} {...rest}>
      <GearCell x={-96} y={206} w={120} bind="gear" />
      <sprite name="rankBg" x={66} y={246} w={104} h={40} bindNode="rankBg">
        <label w={80} h={32} fit="shrink" size={24} {...bright} bind="rankLabel" />
      </sprite>
      <label x={66} y={201} w={180} h={46} fit="shrink" size={26} bind="nameLabel" />
      <label x={66} y={162} w={176} h={30} fit="shrink" size={23} color={soft} bind="lvLabel" />
      <layout direction="column" y={54} gap={6}>
        <Base />
        <Base />
        <Base />
      </layout>
      <layout direction="column" y={-38} anchor={[0.5, 1]} gap={12}>
        <Extra />
        <Extra />
      </layout>
      {children}
    </node>
  );
}

function Base(): Element {
  // Without a descLabel, the help text has nowhere to go in these rows.
  return (
    <sprite picture="texture/ui/inset" w={width} h={46} use={AttributeRow} bind="base">
      <Amount y={0} />
      <Marks y={0} />
    </sprite>
  );
}

/** What only some pieces do. */
function Extra(): Element {
  return (
    <sprite picture="texture/ui/row" w={width} h={108} use={AttributeRow} bind="extras">
      <Amount y={28} />
      <label
        y={-17}
        w={width - 36}
        h={44}
        fit="wrap"
        size={20}
        lineHeight={22}
        color={soft}
        bind="descLabel"
      />
      <Marks y={28} />
    </sprite>
  );
}

function Amount({ y }: { y: number }): Element {
  // With a width of 320 the title runs from -146 to 20 and the amount from 24 to 116, so longer
  // texts have to shrink to stay apart.
  return (
    <node y={y}>
      <label
        x={14 - width / 2}
        anchor={[0, 0.5]}
        w={166}
        h={40}
        fit="shrink"
        align="left"
        size={23}
        bind="titleLabel"
      />
      <label
        x={width / 2 - 44}
        anchor={[1, 0.5]}
        w={92}
        h={34}
        fit="shrink"
        align="right"
        size={24}
        color="#3f7d70"
        bind="numLabel"
      />
    </node>
  );
}

function Marks({ y }: { y: number }): Element {
  // Both start hidden and appear only through GearCard.compare. The arrow reaches from 123 to 153,
  // clear of the amount that ends at 116.
  return (
    <node y={y}>
      <sprite name="tipsNode" x={width / 2 - 22} w={30} h={30} bindNode="tipsNode" active={false} />
      <NewTag x={width / 2 - 30} y={31} scale={0.9} bindNode="newTips" active={false} />
    </node>
  );
}
