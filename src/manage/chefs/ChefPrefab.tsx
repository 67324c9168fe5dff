/*
 * Puts the chef screen together in one panel: restaurant tabs, collection strip, stall tabs, the
 * info panel and the list of skins, from top to bottom. ChefView handles the clicks and fills the
 * bound parts once the screen starts.
 */
import { CloseButton } from '../../core/looks/Button';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { CollectionStrip } from '../book/Collection';
import { RestaurantTabs } from '../book/MenuTopNav';
import { StallTabs } from '../book/StallTab';
import { ChefInfoPanel } from './ChefInfoPanel';
import { ChefItemPrefab } from './ChefItemPrefab';
import { ChefView } from './ChefView';
import { canRaiseStarAt } from './rules';

/**
 * Four cells of 160 with three gaps of 8 make 664, the full width of the list; changing one of
 * these numbers means changing the others.
 */
export function ChefPrefab(): Element {
  return (
    <PopUpScreen name="ChefView" use={ChefView} close="close">
      <Panel title="chef.tips8" y={-20} w={716} h={1200}>
        <RestaurantTabs y={498} />
        <CollectionStrip y={392} click="onBtnBoxClick" bind="collection" />
        <StallTabs y={280} waits={canRaiseStarAt} />
        <ChefInfoPanel y={22} />
        <list
          name="memberList"
          y={-390}
          w={664}
          h={352}
          columns={4}
          cell={[160, 346]}
          gap={8}
          template={ChefItemPrefab}
          bind="memberList"
        />
        <CloseButton name="btnClose" edges={{ top: -20, right: -18 }} click="close" bindNode="btnClose" />
      </Panel>
    </PopUpScreen>
  );
}
