/*
 * Lays out the popup for something that runs short: what it is and how much is held, then up to
 * three ways to more. The rows all bind to itemContent, and AddItemView unpacks them by position,
 * so the two Ways must come before the AdvertWay. The head is placed from the panel's top and the
 * rows from its bottom, which lets AddItemView change the height without shifting either from its
 * edge.
 */
import { AdvertButton } from '../../core/looks/AdvertButton';
import { TextButton } from '../../core/looks/Button';
import { lang } from '../../core/looks/lang';
import { soft } from '../../core/looks/letters';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { AddItemCtr } from './AddItemCtr';
import { AddItemView } from './AddItemView';

export function AddItemPrefab(): Element {
  // The panel's 640 is only a starting height: start in AddItemView replaces it according to the
  // active rows.
  return (
    <PopUpScreen name="AddItemTipsView" use={AddItemView} close="close">
      <Panel w={620} h={640} title="addmoney.tips11" close="close" bindNode="panel">
        <node edges={{ top: 148 }}>
          <sprite picture="texture/ui/cell" x={-180} w={132} h={132} />
          <sprite name="icon" type="contained" x={-180} w={98} h={98} bindNode="icon" />
          <label x={60} y={34} w={300} h={46} fit="shrink" align="left" size={34} bind="labelTitle" />
          <layout x={-90} y={-24} anchor={[0, 0.5]} gap={8}>
            <label size={26} color={soft} use={lang('addmoney.tips12')} />
            <label size={30} bind="labelNum" />
          </layout>
        </node>
        <layout name="itemContent" direction="column" gap={14} anchor={[0.5, 0]} edges={{ bottom: 44 }}>
          <Way name="item" />
          <Way name="item-001" />
          <AdvertWay />
        </layout>
      </Panel>
    </PopUpScreen>
  );
}

/**
 * Binds desc but no reward icon or number, so it suits setData and not RefershAd. The row's height
 * of 98 and the layout's gap of 14 make up the 112 that AddItemView counts per row.
 */
function Way({ name }: { name: string }): Element {
  return (
    <sprite name={name} picture="texture/ui/row" w={530} h={98} use={AddItemCtr} bind="itemContent">
      <label x={-88} w={310} size={26} lineHeight={32} fit="wrap" align="left" bind="desc" />
      <TextButton
        x={170}
        w={160}
        h={80}
        label="guestEvent.tips5"
        accent="jade"
        name="btnJump"
        bindNode="btnJump"
        click="onJumpClick"
      />
    </sprite>
  );
}

/**
 * Carries the reward's icon and number, and its text is fixed by a language key instead of being
 * bound to desc. RefershAd is therefore the call for this row; setData would find no label to
 * write to.
 */
function AdvertWay(): Element {
  return (
    <sprite name="item-002" picture="texture/ui/row" w={530} h={98} use={AddItemCtr} bind="itemContent">
      <label
        x={-158}
        w={170}
        size={26}
        lineHeight={32}
        fit="wrap"
        align="left"
        use={lang('addmoney.tips14')}
      />
      <sprite name="rewardIcon" type="contained" x={-34} w={62} h={62} bindNode="rewardIcon" />
      <label x={34} w={72} h={40} fit="shrink" align="left" size={28} bind="rewardNum" />
      <AdvertButton
        x={170}
        w={160}
        h={80}
        size={28}
        label="addmoney.tips13"
        name="btnJump"
        bindNode="btnJump"
        click="onJumpClick"
      />
    </sprite>
  );
}
