/*
 * Builds the pieces that the territory screens share: the cat for the pool, an opponent's face and
 * the board of lanes. TugOfWarBoard creates the nodes lane by lane, and their bindings fill the
 * arrays of TugOfWar, which relies on index i meaning the same lane in all of them. The order of
 * the lanes must therefore stay the same in each loop.
 */
import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { Cell } from '../../goods/Cell';
import { TugOfWar } from './TugOfWar';

export const TerritoryCatPrefab = (): Element => (
  <skeleton name="territoryCat" figure="spine/territoryCat/territoryCat" scale={0.72} />
);

/** The head of an opponent. */
export function Face(props: NodeProps): Element {
  return (
    <sprite name="headBg" picture="texture/ui/cell" w={104} h={104} {...props}>
      <sprite name="head" type="contained" w={84} h={84} bindNode="head" />
    </sprite>
  );
}

const laneWidth = 110;
const lanes = [0, 1, 2, 3, 4, 5];
/** Where the servants' end of the track lies within the board. */
const trackStart = -262;
/**
 * The looters' end, in the board's coordinates like the start.
 */
const trackEnd = 268;

/** The six lanes, and how many servants are free. */
export function TugOfWarBoard(props: NodeProps): Element {
  // Subtracting 2.5 centres six lanes: their x runs from -275 to 275 in steps of 110. Rewards hang
  // under the track node, so their y counts from its start: 0 is the servants' end, and 268 + 262
  // = 530 the looters'.
  return (
    <node w={660} h={800} use={TugOfWar} bind="lanes" {...props}>
      {lanes.map((i) => (
        <sprite
          name={`lane-${i}`}
          picture="texture/territory/lane"
          x={(i - 2.5) * laneWidth}
          w={104}
          h={800}
          click="btn_ItemClick"
          clickData={`${i}`}
        />
      ))}
      {lanes.map((i) => (
        <node x={(i - 2.5) * laneWidth} y={trackEnd + 44} bindNode="topCatRoot" />
      ))}
      {lanes.map((i) => (
        <node x={(i - 2.5) * laneWidth} y={trackStart - 100} bindNode="bottomCatRoot" />
      ))}
      <node name="track" y={trackStart}>
        {lanes.map((i) => (
          <node name="item" x={(i - 2.5) * laneWidth} w={92} h={92} bindNode="rewardRoot">
            <Cell w={92} bind="rewards" />
            <sprite
              name="timeBg"
              picture="texture/ui/pill"
              y={-62}
              w={98}
              h={34}
              bindNode="timeBg"
              active={false}
            >
              <label name="timeLabel" w={86} h={28} fit="shrink" size={22} bind="timeLabels" />
            </sprite>
          </node>
        ))}
      </node>
      <label name="managerTips" y={-424} w={560} h={36} fit="shrink" size={26} bind="managerTips" />
    </node>
  );
}
