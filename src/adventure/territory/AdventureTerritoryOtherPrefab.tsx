/*
 * Puts one tug-of-war board into a closable panel and leaves it to AdventureTerritoryOtherView,
 * which shows the rewards of an opponent on its lanes.
 */
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { AdventureTerritoryOtherView } from './AdventureTerritoryOtherView';
import { TugOfWarBoard } from './looks';

export function AdventureTerritoryOtherPrefab(): Element {
  return (
    <PopUpScreen name="AdventureTerritoryOtherView" use={AdventureTerritoryOtherView} close="close">
      <Panel w={724} h={960} title="adventure.otherTerritory" close="close">
        <TugOfWarBoard y={18} />
      </Panel>
    </PopUpScreen>
  );
}
