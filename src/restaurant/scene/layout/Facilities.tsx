/*
 * Lays out what the player taps on the street: facilities, kitchen ends, market, cat and belt. A
 * tap is given as the name of a handler, and a Part ties a node to its facility by id. Where a
 * picture is larger than what should react, or its upper half is needed for other taps, a child
 * node without a picture takes the tap instead.
 */
import type { NodeProps } from '../../../engine/scene/prefab/elements';
import { component, type Element } from '../../../engine/scene/prefab/Prefab';
import { GroundCtr } from '../../facilities/GroundCtr';
import { Part } from '../../facilities/Part';
import { CookStation, WashPlace } from '../../kitchen/StationPrefabs';
import { FoodDesk } from '../FoodDesk';
import { HeartBar } from '../HeartBar';
import { lanes } from './plan';

interface FacilityProps extends NodeProps {
  id: number;
  picture: string;
}

/** A part of the street with its looks. */
export function Facility({ id, picture, click = 'btn_stallOpen', ...rest }: FacilityProps): Element {
  // The component stands after the spread, so a caller cannot replace Part by accident; the click,
  // however, may be chosen by the caller.
  return <sprite {...rest} use={component(Part, { facilityId: id, picture })} click={click} />;
}

/** Hangs clear of the buttons at the screen's edge. Its picture is mostly glow. */
export function GreatLantern(props: NodeProps): Element {
  // The picture itself takes no tap. The child's 116 by 210 area does, set off from the centre
  // towards the lantern's body.
  return (
    <sprite name="denglong" {...props} use={component(Part, { facilityId: 12, picture: 'denglong' })}>
      <node name="lantern" x={28} y={-18} w={116} h={210} click="onDenglongClick" />
    </sprite>
  );
}

/** The front of a table: what happens on it is tapped higher up. */
function Table({ id, picture }: { id: number; picture: string }): Element {
  // The area reaches from -74 to 6 around the table's centre, which leaves the upper part to the
  // station.
  return (
    <sprite use={component(Part, { facilityId: id, picture })}>
      <node y={-34} w={160} h={80} click="btn_stallOpen" />
    </sprite>
  );
}

/** The kitchen's two ends, before the stalls. */
export function Stations(): Element {
  // The tables are handed to the stations as children and so move with them. finishCleaning looks
  // for CookBase on the node bound as cookNode.
  return (
    <node name="stations">
      <CookStation name="cookNode" x={-306} y={-326} bindNode="cookNode">
        <Table id={10} picture="qiecai" />
      </CookStation>
      <WashPlace name="washNode" x={298} y={-326} bindNode="washNode">
        <Table id={9} picture="xiwan" />
      </WashPlace>
    </node>
  );
}

export function Carpet(): Element {
  // Bears the same node name as the root of Ground, so a search by name has to start below the
  // right parent.
  return <sprite name="ground" y={-424} use={GroundCtr} click="btn_stallOpen" />;
}

/** The materials on offer and the cat's place, on the carpet. */
export function Market(): Element {
  // The desk and the bubble above it share one handler, so a tap on either restocks. The bubble is
  // hidden at first.
  return (
    <node name="market">
      <sprite
        name="foodDesk"
        picture="texture/shop_1/shicai1"
        x={-112}
        y={-404}
        use={FoodDesk}
        click="btn_restock"
      >
        <node
          name="shortNode"
          x={4}
          y={74}
          w={84}
          h={76}
          bindNode="shortNode"
          click="btn_restock"
          active={false}
          fades
        >
          <sprite picture="texture/ui/bubble" w={84} h={76} />
          <sprite picture="texture/icon/market" y={7} w={48} h={48} />
        </node>
      </sprite>
      <sprite
        name="warehouse"
        picture="texture/icon/warehouse"
        x={-272}
        y={-422}
        w={84}
        h={84}
        click="btn_warehouseClick"
      />
      <Cat />
    </node>
  );
}

/** Sits on the hearts that guests leave. */
function Cat(): Element {
  // The number hangs outside the cushion's node, so hiding catCushion leaves it visible. Its
  // offsets add up: -228 and -130 make -358, which is 70 above the cushion.
  return (
    <node name="heartBar" use={HeartBar}>
      <node name="catCushion" x={116} y={-428} w={160} h={110} bindNode="catCushion" click="btn_catCushion">
        <sprite picture="texture/street/catCushion" />
        <skeleton name="cat" figure="spine/role/pet/pet" animation="sit" y={4} scale={0.9} bindNode="cat" />
        <sprite picture="texture/ui/bar" y={-20} w={96} h={20}>
          <sprite picture="texture/ui/bar_red" type="filled" fillRange={0} w={90} h={14} bind="heartPro" />
          <sprite picture="texture/service/heartFull" x={-50} y={2} scale={0.9} />
        </sprite>
        <sprite picture="texture/ui/red_dot" x={66} y={26} bindNode="catRedpoint" active={false} />
      </node>
      <node x={116} y={-228}>
        <label
          name="heartNum"
          y={-130}
          size={30}
          color="#ef6f78"
          outline={white}
          ticking
          bind="labelHeartNum"
        />
      </node>
    </node>
  );
}

/**
 * May stand below Cat, which reads it when called and not while the module loads.
 */
const white = { color: '#fff4dd', width: 4 };

/** A tap on the belt's lanes hurries it; its two ends lead to the panel that raises it. */
export function BeltTaps({ top }: { top: number }): Element {
  // The lower edge of the middle strip. With a top of 110 the strip is 400 high and centred at
  // -90.
  const bottom = -290;
  return (
    <node name="beltTaps">
      <node x={-4} y={(top + bottom) / 2} w={144} h={top - bottom} click="btn_addSpeed" eager />
      {[
        [lanes.start, lanes.left - 30],
        [lanes.right + 36, lanes.end + 12],
      ].map(([from, to]) => (
        <node
          x={(from + to) / 2}
          y={lanes.bottom}
          w={to - from}
          h={80}
          use={component(Part, { facilityId: 8 })}
          click="btn_stallOpen"
        />
      ))}
    </node>
  );
}
