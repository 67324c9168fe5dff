/*
 * Builds the node tree of a street from a plan, which holds the measures in which the two streets
 * differ. Both exported functions hand their plan to one shared layout, which puts down the still
 * ground and the belt first, then houses, stalls and guests row by row from the back, and the
 * signs last. Shop.load takes ShopViewComp from the root and ShopViewCtr from the root's first
 * child, so this nesting has to stay as it is.
 */
import { lang } from '../../../core/looks/lang';
import { HintHand } from '../../../core/looks/PointingHand';
import type { Element } from '../../../engine/scene/prefab/Prefab';
import { whole } from '../../../engine/scene/ui/Align';
import { AdminCtr } from '../../actors/AdminCtr';
import { ShopViewComp } from '../ShopViewComp';
import { ShopViewCtr } from '../ShopViewCtr';
import { Plates, Track } from './Belt';
import { BeltTaps, Carpet, Facility, GreatLantern, Market, Stations } from './Facilities';
import { Ground } from './Ground';
import { LockSign } from './LockSign';
import { Covers, FirstVisitors, Ghosts } from './Opening';
import { largeStreet, type Plan, smallStreet } from './plan';

/** The street of four stalls, on which the game begins. */
export function Shop1(): Element {
  // The opening comes after the market and before the ghosts and signs, so its parts cover stalls
  // and guests but stay under the hint finger.
  return <Street plan={smallStreet} opening={[<Covers />, <FirstVisitors />]} />;
}

/** The street of six. */
export function Shop2(): Element {
  return <Street plan={largeStreet} />;
}

interface StreetProps {
  plan: Plan;
  /** What only the opening needs. */
  opening?: Element[];
}

/** From the back to the front: whoever stands lower is drawn over what lies behind. */
function Street({ plan, opening }: StreetProps): Element {
  // Stall numbers begin at 1, hence `stalls[id - 1]` below. The small street's first row gives
  // stalls 2 and 3, guest layers 3, 4 and 1, then tabletops 2 and 3, so guests pass before a stall
  // but behind its tabletop.
  const { height, below, houses, beltTop, rows, stalls } = plan;
  // The anchor puts the map's origin `below` points above its lower edge: 640 / 1821 is about 0.35
  // on the small street, with 1181 points above the origin. Routes and stalls are measured from
  // there.
  return (
    <node name="shop" edges={whole} use={ShopViewComp}>
      <node name="map" w={750} h={height} anchor={[0.5, below / height]} layer use={ShopViewCtr}>
        <node name="still" layer>
          <Ground plan={plan} />
          <Track plan={plan} />
        </node>
        <Plates />
        <Carpet />
        <BeltTaps top={beltTop} />
        <node name="foodRoot" bindNode="foodRoot" />
        <Facility name="pingfeng" id={7} picture="pingfeng" x={178} y={houses + 31} />
        <GreatLantern x={-180} y={houses + 65} />
        <Manager x={-84} y={houses - 8} />
        <Guests layer={0} />
        {rows.map((row) => [
          ...row.stalls.map((id) => (
            <node name={`stall${id}`} {...stalls[id - 1]} bindNode="stallEnableRoot" />
          )),
          ...row.layers.map((layer) => <Guests layer={layer} />),
          ...row.stalls.map((id) => <node name={`tabletop${id}`} {...stalls[id - 1]} bindNode="tabletops" />),
        ])}
        <Stations />
        <Market />
        {opening}
        <Ghosts plan={plan} />
        <Signs plan={plan} />
      </node>
    </node>
  );
}

/**
 * A layer has no position of its own, so a place on a route means the same in each of them. They
 * are bound in drawing order, on the small street 0, 3, 4, 1, 2, and carry their number in the
 * name.
 */
function Guests({ layer }: { layer: number }): Element {
  return <node name={`guests${layer}`} bindNode="guestRootArray" />;
}

function Manager({ x, y }: { x: number; y: number }): Element {
  return (
    <skeleton name="admin" x={x} y={y} use={AdminCtr} bind="admin">
      <sprite name="tips" picture="texture/icon/lightning" y={128} w={44} h={44} bindNode="tips" fades />
    </skeleton>
  );
}

/** What points at things and what can be tapped over everything else. */
function Signs({ plan: { houses, stalls } }: { plan: Plan }): Element {
  // Lock signs follow the order of `plan.stalls`, not that of the rows, because refreshLockSigns
  // takes the sign at index 0 for stall 1.
  return (
    <node name="signs">
      <node name="stallLocked" bindNode="stallLockedNode">
        {stalls.map((place, i) => (
          <LockSign stall={i + 1} {...place} />
        ))}
      </node>
      {/* Where the hint finger stands: its tip, and the palm too, lie on what it means. */}
      <node x={-300} y={-376} bindNode="posCut" />
      <node x={328} y={-380} bindNode="posWash" />
      <node x={-124} y={-318} bindNode="posTransform" />
      <node x={196} y={houses + 8} bindNode="posPingfeng" />
      <node x={32} y={-418} bindNode="posGround" />
      <node bindNode="posGold" />
      <node
        name="stopTips"
        w={84}
        h={84}
        bindNode="btnStopTips"
        click="btn_stopTipsClick"
        active={false}
        fades
      >
        <sprite picture="texture/icon/bowl" w={70} h={70} />
        <sprite
          name="tips"
          picture="texture/ui/bubble"
          y={92}
          w={300}
          h={112}
          bindNode="tipsNode"
          active={false}
          fades
        >
          <label y={10} w={264} size={22} fit="wrap" use={lang('home.tips7')} />
        </sprite>
      </node>
      <HintHand />
    </node>
  );
}
