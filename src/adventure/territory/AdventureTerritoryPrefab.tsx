/*
 * Lays out the player's territory, with the tug-of-war board above and six buttons in two rows
 * beneath it. Each button names a handler of AdventureTerritoryView in its click, so the names
 * have to agree on both sides. The buttons share their width and text size through Action, which
 * spreads the given props last, so that a value written at one button wins over the common one.
 */
import { type ButtonProps, TextButton } from '../../core/looks/Button';
import { RedDot } from '../../core/looks/Marks';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { AdventureTerritoryView } from './AdventureTerritoryView';
import { TugOfWarBoard } from './looks';

export function AdventureTerritoryPrefab(): Element {
  // The columns stand 222 apart and the buttons are 212 wide, which leaves gaps of 10; a wider
  // label has to shrink or the columns must move. The red dot is a child of the manager button, so
  // it keeps its corner when the button is moved.
  return (
    <PopUpScreen name="AdventureTerritoryView" use={AdventureTerritoryView} close="close">
      <Panel w={724} h={1130} title="adventure.territoryTitle" close="close">
        <TugOfWarBoard y={105} />
        <Action
          name="managerBtn"
          x={-222}
          y={-390}
          icon="people"
          accent="jade"
          label="adventure.servantTitle"
          click="btn_manager"
        >
          <RedDot name="managerRedDot" x={96} y={36} bindNode="managerRedDot" />
        </Action>
        <Action
          name="searchBtn"
          x={0}
          y={-390}
          icon="magnifier"
          accent="blue"
          label="adventure.searchTitle"
          click="btn_searchOther"
        />
        <Action
          name="recordBtn"
          x={222}
          y={-390}
          icon="story"
          accent="blue"
          label="adventure.recordTitle"
          click="btn_record"
        />
        <Action
          name="refreshBtn"
          x={-222}
          y={-488}
          icon="refresh"
          accent="amber"
          label="compound.shuaxin"
          click="btn_refreshReward"
          single
        />
        <Action
          name="superRefresh"
          x={0}
          y={-488}
          icon="video"
          accent="red"
          label="adventure.superRefreshTitle"
          click="btn_superRefresh"
        />
        <Action
          name="autoBtn"
          x={222}
          y={-488}
          icon="chest"
          accent="grey"
          label="adventure.autoGet"
          click="btn_auto"
        />
      </Panel>
    </PopUpScreen>
  );
}

/** A button of the two rows below the lanes. */
const Action = (props: ButtonProps): Element => (
  <TextButton w={212} size={28} textX={30} textWidth={136} {...props} />
);
