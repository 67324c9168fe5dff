import { lang } from '../../core/looks/lang';
import { bright } from '../../core/looks/letters';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { AvatarPage } from './AvatarPage';
import { LevelPage } from './LevelPage';
import { SettingPage } from './SettingPage';
import { ShopLevelView } from './ShopLevelView';

export function ShopLevelPrefab(): Element {
  return (
    <PopUpScreen name="ShopLevelView" use={ShopLevelView} close="close">
      <node name="bg" y={54}>
        <Panel w={690} h={980} close="close">
          <LevelPage />
          <AvatarPage />
          <SettingPage />
        </Panel>
        <sprite picture="texture/ui/inset_dark" y={-566} w={560} h={150} blocks />
        <layout name="navBottom" y={-566} gap={16}>
          <TabButton name="btnNav1" icon="shop" label="shoplevel.kezhan" click="btn_tag_shop" />
          <TabButton name="btnNav2" icon="adventure" label="shoplevel.zhujue" click="btn_tag_avatar">
            <sprite name="locked" picture="texture/icon/lock" x={38} y={34} w={50} h={50} bindNode="locked" />
          </TabButton>
          <TabButton name="btnNav3" icon="settings" label="shoplevel.setting" click="btn_tag_setting" />
        </layout>
      </node>
    </PopUpScreen>
  );
}

interface TabProps {
  name: string;
  icon: string;
  label: string;
  click: string;
  children?: Element;
}

function TabButton({ name, icon, label, click, children }: TabProps): Element {
  return (
    <node name={name} w={135} h={135} click={click} bindNode="tabs">
      <sprite picture="texture/ui/nav" y={18} w={94} h={94} />
      <sprite name="light" picture="texture/ui/nav_on" y={18} w={106} h={106} />
      <sprite picture={`texture/icon/${icon}`} y={18} w={68} h={68} />
      <label y={-48} w={150} h={36} fit="shrink" size={26} {...bright} use={lang(label)} />
      {children}
    </node>
  );
}
