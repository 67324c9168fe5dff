import { lang } from '../../core/looks/lang';
import { bright } from '../../core/looks/letters';
import { RedDot } from '../../core/looks/Marks';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { AdventureTerritoryView } from './AdventureTerritoryView';
import { TugOfWarBoard } from './looks';

export function AdventureTerritoryPrefab(): Element {
  return (
    <PopUpScreen name="AdventureTerritoryView" use={AdventureTerritoryView}>
      <Panel w={724} h={1130} title="adventure.territoryTitle" close="close">
        <TugOfWarBoard y={105} />
        <Action
          name="managerBtn"
          x={-222}
          y={-390}
          icon="people"
          color="jade"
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
          color="blue"
          label="adventure.searchTitle"
          click="btn_searchOther"
        />
        <Action
          name="recordBtn"
          x={222}
          y={-390}
          icon="story"
          color="blue"
          label="adventure.recordTitle"
          click="btn_record"
        />
        <Action
          name="refreshBtn"
          x={-222}
          y={-488}
          icon="refresh"
          color="amber"
          label="compound.shuaxin"
          click="btn_refreshReward"
        />
        <Action
          name="superRefresh"
          x={0}
          y={-488}
          icon="video"
          color="red"
          label="adventure.superRefreshTitle"
          click="btn_superRefresh"
        />
        <Action
          name="autoBtn"
          x={222}
          y={-488}
          icon="chest"
          color="grey"
          label="adventure.autoGet"
          click="btn_auto"
        />
      </Panel>
    </PopUpScreen>
  );
}

interface ActionProps {
  name: string;
  x: number;
  y: number;
  icon: string;
  color: string;
  label: string;
  click: string;
  children?: Element;
}

/** A button with its picture before the word. */
function Action({ icon, color, label, children, ...rest }: ActionProps): Element {
  return (
    <sprite picture={`texture/ui/button_${color}`} w={212} h={84} {...rest}>
      <sprite picture={`texture/icon/${icon}`} x={-72} y={4} w={54} h={54} />
      <label x={28} y={4} w={132} h={60} fit="shrink" size={28} {...bright} use={lang(label)} />
      {children}
    </sprite>
  );
}
