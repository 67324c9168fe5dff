import { HintHand } from '../../core/looks/PointingHand';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import { component, type Element, type Use } from '../../engine/scene/prefab/Prefab';
import { CookBase } from './CookBase';
import { FloatingWord, WorkBar } from './marks';
import { Pile } from './Pile';
import { Wash } from './Wash';

type Props = NodeProps & { children?: Element | Element[] };

/** The cutting station; the table comes as children. */
export function CookStation({ children, ...rest }: Props): Element {
  return (
    <Station {...rest} use={CookBase} worker="cutter" feet={{ x: -2, y: 8 }} table={children}>
      <node
        name="foodContent"
        x={12}
        y={34}
        bindNode="foodContent"
        use={component(Pile, { columns: 2, gap: 34 })}
      />
    </Station>
  );
}

/** The washing place; the table comes as children. */
export function WashPlace({ children, ...rest }: Props): Element {
  return (
    <Station {...rest} use={Wash} worker="washer" feet={{ x: 14, y: 8 }} table={children}>
      <node
        name="bowlRoot"
        x={-44}
        y={30}
        bindNode="bowlRoot"
        use={component(Pile, { columns: 3, gap: 25, rise: 10, scale: 0.8 })}
      />
    </Station>
  );
}

interface StationProps extends NodeProps {
  use: Use;
  worker: string;
  feet: { x: number; y: number };
  table: Props['children'];
  /** What lies on the table. */
  children: Element;
}

/** A worker between a table and what lies on it; a tap on either finishes the work. */
function Station({ use, worker, feet, table, children, ...rest }: StationProps): Element {
  const figure = `spine/role/${worker}/${worker}`;
  return (
    <node {...rest} use={use}>
      <skeleton name="spinedown" {...feet} figure={`${figure}_down`} animation="idle" bind="spinedown" />
      <node>{table}</node>
      <skeleton name="spineUp" {...feet} figure={`${figure}_up`} bind="spineUp" active={false} />
      {children}
      <node name="work" y={60} w={140} h={110} click="btn_addSpeed" eager />
      {/* On the front of the table: above the worker it would hide the faces of passing guests. */}
      <node name="progress" y={-16} bindNode="proRootNode" active={false} fades>
        <WorkBar scale={1.2} bind="proSprite" />
      </node>
      <sprite
        name="speedUp"
        picture="texture/icon/lightning"
        x={50}
        y={-12}
        w={40}
        h={40}
        bindNode="speedUpNode"
        active={false}
        fades
      />
      <HintHand x={40} y={60} />
      <FloatingWord y={150} />
    </node>
  );
}
