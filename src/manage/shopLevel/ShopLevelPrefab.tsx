/*
 * Puts the shop's screen together: a panel with three pages, and a tab for each at the foot. The
 * pages all exist from the start and lie in the same panel; ShopLevelView activates one at a time
 * and handles the clicks on the tabs.
 */
import { FootTab, TabsAtFoot } from '../../core/looks/FootTabs';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { AvatarPage } from './AvatarPage';
import { LevelPage } from './LevelPage';
import { SettingPage } from './SettingPage';
import { ShopLevelView } from './ShopLevelView';

/**
 * The tabs must keep the order of ShopTab, because the chosen one is found by its number. The lock
 * is part of the second tab and shows while adventures are closed.
 */
export function ShopLevelPrefab(): Element {
  return (
    <PopUpScreen name="ShopLevelView" use={ShopLevelView} close="close">
      <node name="bg" y={54}>
        <Panel w={690} h={980} close="close">
          <LevelPage />
          <AvatarPage />
          <SettingPage />
        </Panel>
        <TabsAtFoot y={-566} bind="tabs">
          <FootTab name="btnNav1" icon="shop" label="shoplevel.kezhan" click="btn_tag_shop" />
          <FootTab name="btnNav2" icon="adventure" label="shoplevel.zhujue" click="btn_tag_avatar">
            <sprite name="locked" picture="texture/icon/lock" x={38} y={34} w={50} h={50} bindNode="locked" />
          </FootTab>
          <FootTab name="btnNav3" icon="settings" label="shoplevel.setting" click="btn_tag_setting" />
        </TabsAtFoot>
      </node>
    </PopUpScreen>
  );
}
