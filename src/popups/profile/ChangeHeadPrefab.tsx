/*
 * Lays out the screen for choosing a profile head or frame: two tabs, two lists, two buttons and a
 * tick. The lists lie on the same spot, and so do confirmBtn and goBtn, so ChangeHeadPopView has
 * to keep one of each pair visible at a time. The names in bind, bindNode and click tie the nodes
 * to that class and have to match its members.
 */
import { TextButton } from '../../core/looks/Button';
import { lang } from '../../core/looks/lang';
import { NewTag, Tab } from '../../core/looks/Marks';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { ChangeHeadPopView } from './ChangeHeadPopView';

/**
 * Shared by both lists, so they cover the same area. Three cells of 150 and two gaps of 20 take
 * 490 of the 500 in width. Choice can be named above its body because function declarations are
 * hoisted; a const there would fail on load.
 */
const list = {
  y: 28,
  w: 500,
  h: 490,
  template: Choice,
  cell: [150, 150] as [number, number],
  columns: 3,
  gap: 20,
};

export function ChangeHeadPrefab(): Element {
  return (
    <PopUpScreen name="ChangeHeadPopView" use={ChangeHeadPopView} close="close">
      <Panel w={620} h={860} title="profile.headTitle" close="close">
        <toggles y={330}>
          <Tab name="Toggle1" x={-95} w={180} h={80} checked bind="toggleContainer">
            <label w={140} h={40} fit="shrink" size={28} use={lang('profile.head')} />
          </Tab>
          <Tab name="Toggle2" x={95} w={180} h={80} bind="toggleContainer">
            <label w={140} h={40} fit="shrink" size={28} use={lang('profile.frame')} />
          </Tab>
        </toggles>
        <sprite picture="texture/ui/inset" y={28} w={550} h={524} />
        <list name="head_memberList" bind="head_memberList" {...list} />
        <list name="headFrame_memberList" bind="headFrame_memberList" {...list} />
        <TextButton
          name="confirmBtn"
          y={-312}
          w={280}
          label="profile.choose"
          accent="jade"
          bindNode="confirmBtn"
          click="btn_confirm"
        />
        <TextButton name="goBtn" y={-312} w={280} label="profile.unlock" bindNode="goBtn" click="btn_go" />
        <sprite
          name="SelectTip"
          picture="texture/icon/tick"
          x={50}
          y={-48}
          w={48}
          h={48}
          bindNode="SelectTip"
        />
      </Panel>
    </PopUpScreen>
  );
}

function Choice(): Element {
  return (
    <sprite w={130} h={130} type="contained">
      <sprite name="lock" picture="texture/icon/lock" x={42} y={-42} w={48} h={48} />
      <NewTag x={-34} y={56} />
    </sprite>
  );
}
