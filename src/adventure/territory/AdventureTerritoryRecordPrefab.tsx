/*
 * Lays out the list of past races, with a note at the bottom of the panel. The list makes its rows
 * from the Row template, whose bound names are fields of RecordRow, while the list itself is bound
 * to AdventureTerritoryRecordView. The view fills the rows by index once the screen starts.
 */
import { TextButton } from '../../core/looks/Button';
import { lang } from '../../core/looks/lang';
import { soft } from '../../core/looks/letters';
import { NothingHere } from '../../core/looks/NothingHere';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { AdventureTerritoryRecordView, RecordRow } from './AdventureTerritoryRecordView';
import { Face } from './looks';

/**
 * The list is just high enough for six whole rows: 6 * 148 + 5 * 12 = 948.
 */
export function AdventureTerritoryRecordPrefab(): Element {
  return (
    <PopUpScreen name="AdventureTerritoryRecordView" use={AdventureTerritoryRecordView} close="close">
      <Panel w={724} h={1130} title="adventure.recordTitle" close="close">
        <list
          name="MemberList"
          y={20}
          w={640}
          h={948}
          template={Row}
          cell={[640, 148]}
          gap={12}
          bind="MemberList"
        />
        <NothingHere text="adventure.noRecords" />
        <label
          y={-506}
          w={560}
          h={36}
          fit="shrink"
          size={26}
          color={soft}
          use={lang('adventure.recordTips')}
        />
      </Panel>
    </PopUpScreen>
  );
}

function Row(): Element {
  // No element written here is bound to the head field that RecordRow fills, so that is left to
  // Face. The crown follows the face in order to lie over its corner. The middle text is wider
  // than the other two and set 5 further right, which keeps all three starting at the same left
  // edge, -184.
  return (
    <sprite picture="texture/ui/row" w={640} h={148} use={RecordRow}>
      <Face x={-254} />
      <sprite
        name="selfTips"
        picture="texture/icon/crown"
        x={-216}
        y={46}
        w={48}
        h={48}
        bindNode="selfTips"
      />
      <label x={-34} y={42} w={300} h={36} fit="shrink" align="left" size={28} bind="nameLabel" />
      <label x={-29} y={0} w={310} h={36} fit="shrink" align="left" size={26} bind="descLabel" />
      <label
        x={-34}
        y={-38}
        w={300}
        h={30}
        fit="shrink"
        align="left"
        size={22}
        color={soft}
        bind="timeLabel"
      />
      <TextButton
        name="goBtn"
        x={220}
        w={160}
        label="adventure.beatBack"
        accent="red"
        size={28}
        bindNode="goBtn"
        click="goBtnClick"
      />
    </sprite>
  );
}
