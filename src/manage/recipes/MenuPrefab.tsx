/*
 * Lays out the recipe book: tabs for restaurants and stalls, the collection strip, the list of
 * recipes and the way to research. MenuView is its controller and is expected to have the members
 * named in the bind and click strings. The cells come from MenuItemPrefab and look after
 * themselves once filled.
 */
import { TextButton } from '../../core/looks/Button';
import { RedDot } from '../../core/looks/Marks';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { CollectionStrip } from '../book/Collection';
import { DownButton } from '../book/DownButton';
import { RestaurantTabs } from '../book/MenuTopNav';
import { StallTabs } from '../book/StallTab';
import { MenuItemPrefab } from './MenuItemPrefab';
import { MenuView } from './MenuView';
import { canRaiseAt } from './rules';

/**
 * The rule canRaiseAt is handed to the stall tabs as their waits test. Three cells of 212 with
 * gaps of 8 need 652 of the list's 656 width. Two rows end at 592 of 660, so the edge of a third
 * shows that the list goes on.
 */
export function MenuPrefab(): Element {
  return (
    <PopUpScreen name="MenuView" use={MenuView} close="close">
      <Panel title="menu.tips4" y={-26} w={716} h={1160} close="close">
        <RestaurantTabs y={476} />
        <CollectionStrip y={366} click="onBtnBoxClick" bind="collection" />
        <StallTabs y={250} waits={canRaiseAt} />
        <list
          name="memberList"
          y={-132}
          w={656}
          h={660}
          columns={3}
          cell={[212, 292]}
          gap={8}
          template={MenuItemPrefab}
          bind="memberList"
        />
        <TextButton
          name="btnStudy"
          label="menu.tips11"
          accent="red"
          size={34}
          y={-514}
          w={340}
          h={94}
          click="OnBtnStudyClick"
          bindNode="btnStudy"
        >
          <RedDot x={158} y={34} bindNode="redPoint" />
        </TextButton>
        <DownButton x={276} y={-514} click="onBtnDownClick" />
      </Panel>
    </PopUpScreen>
  );
}
