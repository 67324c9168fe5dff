/*
 * Lays out the ranking screen: the player's tier and grade on top, the list of places below, and
 * the player's own place under that. PvpMainView drives the whole, and a RankRow sits on each
 * line. The bind names must match fields of those two classes, since that is how the code reaches
 * labels and nodes. The list and the own place share one Row, so a change to it shows in both.
 */
import { soft } from '../../core/looks/letters';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { PvpMainView, RankRow } from './PvpMainView';

/**
 * The list's cell has to keep the size of Row, 630 by 116. Six rows with their gaps take 746 of
 * the height of 798, so part of a seventh shows.
 */
export function PvpMainPrefab(): Element {
  return (
    <PopUpScreen name="PvpMainView" use={PvpMainView} close="close">
      <Panel w={690} h={1140} title="pvp.root3" close="close">
        <node name="selfNode" y={456}>
          <sprite picture="texture/icon/trophy" x={-150} w={72} h={72} />
          <label x={-14} w={170} h={48} fit="shrink" size={36} bind="tierLabel" />
          <label x={150} w={130} h={44} fit="shrink" size={32} color={soft} bind="gradeLabel" />
        </node>
        <list
          name="memberList"
          y={10}
          w={630}
          h={798}
          template={Row}
          cell={[630, 116]}
          gap={10}
          bind="memberList"
        />
        <node name="own" y={-470}>
          <Row bind="own" />
        </node>
      </Panel>
    </PopUpScreen>
  );
}

/**
 * The props are spread last, so a caller can override the values before them; this is also how
 * `bind="own"` reaches the root sprite of the single row.
 */
function Row(props: NodeProps = {}): Element {
  return (
    <sprite picture="texture/ui/row" w={630} h={116} use={RankRow} {...props}>
      <sprite
        name="selfBg"
        picture="texture/ui/button_amber"
        w={630}
        h={116}
        opacity={0.45}
        bindNode="selfBg"
      />
      <label name="rankIndex" x={-264} w={70} h={50} fit="shrink" size={36} bind="rankIndex" />
      <sprite name="headIc" type="contained" x={-170} w={88} h={88} bindNode="headIc">
        <sprite name="frame" w={94} h={94} bindNode="frame" />
      </sprite>
      <label name="nameLabel" x={18} w={250} h={44} fit="shrink" align="left" size={30} bind="nameLabel" />
      <sprite name="gradeBg" picture="texture/ui/pill" x={226} w={136} h={52}>
        <label name="numLabel" w={110} h={40} fit="shrink" size={28} bind="numLabel" />
      </sprite>
    </sprite>
  );
}
