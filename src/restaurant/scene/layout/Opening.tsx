import { component, type Element } from '../../../engine/scene/prefab/Prefab';
import { GhostCtr } from '../../actors/GhostCtr';
import { GuideRoleCtr } from '../../actors/GuideRoleCtr';
import { Sweeping } from '../../actors/Sweeping';
import { lanes, type Plan } from './plan';

/** What lies over the kitchen until the street has been cleaned. */
export function Covers(): Element {
  return (
    <node name="covers">
      <sprite
        picture="texture/street/coveredBelt"
        x={(lanes.left + lanes.right) / 2}
        y={lanes.bottom + 306}
        bindNode="chuansongMaskNode"
        active={false}
      />
      <sprite
        picture="texture/street/coveredStall"
        x={-300}
        y={-320}
        bindNode="cookMaskNode"
        active={false}
      />
      <sprite
        picture="texture/street/coveredStall"
        x={300}
        y={-320}
        scaleX={-1}
        bindNode="washMaskNode"
        active={false}
      />
    </node>
  );
}

/** Low enough to pass before the desk, high enough to stay above the navigation. The first place is a mark only. The way begins far outside, so that the curtain has opened when they come in. */
const visitorsWay = [
  [-1080, -418],
  [-980, -418],
  [-20, -418],
];

/** The two who open the restaurant, and the dust they raise. */
export function FirstVisitors(): Element {
  return (
    <node name="visitors">
      <node bindNode="guidePathNode">
        {visitorsWay.map(([x, y]) => (
          <node x={x} y={y} />
        ))}
      </node>
      <skeleton figure="spine/role/pet/pet" use={GuideRoleCtr} bind="guidePet" active={false} />
      <skeleton figure="spine/am_master/am_master1" use={GuideRoleCtr} bind="guideRole" active={false} />
      <Dust bindNode="dasaoNode1" x={0} y={-60} />
      <Dust bindNode="dasaoNode2" x={-240} y={-320} />
      <Dust bindNode="dasaoNode3" x={250} y={-320} />
    </node>
  );
}

function Dust(props: { bindNode: string; x: number; y: number }): Element {
  return (
    <node {...props} use={Sweeping} active={false}>
      {[0, 1, 2, 3].map(() => (
        <sprite picture="texture/effect/puff" bindNode="dust" />
      ))}
      <sprite picture="texture/icon/broom" bindNode="broom" />
    </node>
  );
}

/** They come in from the right at once: one for the cat, one keeps the manager busy. */
export function Ghosts({ plan: { houses } }: { plan: Plan }): Element {
  return (
    <node name="ghosts">
      <Ghost
        id={1}
        way={[
          [400, -410],
          [205, -410],
        ]}
      />
      <Ghost
        id={2}
        way={[
          [415, houses - 95],
          [250, houses - 95],
        ]}
      />
    </node>
  );
}

function Ghost({ id, way: [start, ...way] }: { id: number; way: [number, number][] }): Element {
  return (
    <skeleton
      x={start[0]}
      y={start[1]}
      figure="spine/role/ghost/ghost"
      use={component(GhostCtr, { id, posList: way.map(([x, y]) => ({ x, y })) })}
      bind={`ghost${id}`}
      active={false}
    >
      <skeleton
        figure="spine/role/pet/pet"
        animation="cry"
        y={96}
        scale={0.8}
        bindNode="cat"
        active={false}
      />
    </skeleton>
  );
}
