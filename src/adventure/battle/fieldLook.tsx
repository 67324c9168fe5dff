import type { NodeProps } from '../../engine/scene/prefab/elements';
import { Fragment } from '../../engine/scene/prefab/jsx-runtime';
import type { Element } from '../../engine/scene/prefab/Prefab';

/** The upper edge of the ground; the lanes lie below it. */
const horizon = 360;

/** The ground's colours hide the street until the pictures have come. */
const places = { meadow: '#b9cb78', mine: '#a5877a', giantPot: '#e3b58c' };
type PlaceName = keyof typeof places;

/** Where they fight. Higher than any screen, so that nothing of the street shows; nor does a touch reach it. */
export function Place({ name, ...rest }: NodeProps & { name: PlaceName }): Element {
  const picture = (part: string) => `texture/battlefield/${name}${part}`;
  return (
    <node name={name} w={750} h={3000} blocks {...rest}>
      <sprite picture="texture/common/white" color={places[name]} w={750} h={3000} />
      <sprite picture={picture('Sky')} y={horizon} w={750} h={1100} anchor={[0.5, 0]} type="simple" />
      <sprite picture={picture('View')} y={horizon} anchor={[0.5, 0]} />
      <sprite picture={picture('Ground')} y={horizon} anchor={[0.5, 1]} />
    </node>
  );
}

/** All of a field, which trembles under heavy blows: first its place, then what it has of its own. */
export function Field({ place, children }: { place: Element | Element[]; children?: Element[] }): Element {
  return (
    <node name="ground" bindNode="ground">
      {place}
      <Fighters>{children}</Fighters>
    </node>
  );
}

/** The hero and the layers of all that moves on a field, from the back to the front. */
function Fighters({ children }: { children?: Element[] }): Element {
  return (
    <Fragment>
      <node name="bottomFxRoot" bindNode="bottomFxRoot" />
      <Hero />
      {children}
      <node name="monsterRoot" bindNode="monsterRoot" />
      <node name="topFxRoot" bindNode="topFxRoot" />
      <node name="bulletRoot" bindNode="bulletRoot" />
      <node name="bulletInitPos" x={-255} y={240} bindNode="bulletInitPos" />
      <node name="monsterDamageRoot" bindNode="monsterDamageRoot" />
      <node name="damageRoot" x={-300} y={300} bindNode="damageRoot" />
      <node name="addHpRoot" x={-300} y={330} bindNode="addHpRoot" />
    </Fragment>
  );
}

/**
 * His reach is counted from a place behind him, so that nobody is struck who is only just coming in; and what
 * monsters throw lands before it.
 */
function Hero(): Element {
  return (
    <node name="guestNode" x={-385} y={170} bindNode="guestNode">
      <node x={85}>
        <skeleton name="spine" scaleX={-1} bind="guestSpine" />
        <sprite name="blood" picture="texture/battle/life" y={132} w={116} h={24}>
          <sprite picture="texture/battle/life_green" type="filled" w={108} h={16} bind="guestBloodSp" />
        </sprite>
      </node>
    </node>
  );
}
