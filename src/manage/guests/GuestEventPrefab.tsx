/*
 * Lays out the screen of guest events: tabs on top, then the story of the chosen event, its
 * progress with the reward box, and the list of tasks. GuestEventView fills the bound parts and
 * answers the clicks, so the names given to bind, bindNode and click must match its members. Story
 * and Progress are split off for reading only; their parts are bound to the same view.
 */
import { AdvertButton } from '../../core/looks/AdvertButton';
import { lang } from '../../core/looks/lang';
import { bright, soft } from '../../core/looks/letters';
import { Bar } from '../../core/looks/Marks';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import { Box } from '../../core/looks/RewardBox';
import { TabLine } from '../../core/looks/TabButton';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { Tips } from '../../goods/RewardTips';
import { EventTaskRow } from '../../tasks/screens/EventTaskRow';
import { NavTab } from '../../tasks/screens/NavTab';
import { taskRowSize } from '../../tasks/screens/TaskRowLook';
import { GuestEventView } from './GuestEventView';

/**
 * The order of the tabs matters: the view pairs the dots in its redpoint list with the saved
 * events by index, so the first dot must belong to the first saved event. The list takes its width
 * and cell size from taskRowSize to fit the rows made by EventTaskRow.
 */
export function GuestEventPrefab(): Element {
  return (
    <PopUpScreen name="GuestEventView" use={GuestEventView} close="close">
      <Panel title="guestEvent.tips1" y={-26} w={690} h={1160} close="close">
        <TabLine y={422} w={650} />
        <layout y={464} gap={8}>
          <NavTab id={1} dot="redpoint" />
          <NavTab id={2} dot="redpoint" />
          <NavTab id={3} dot="redpoint" />
        </layout>
        <Story />
        <Progress />
        <list
          name="memberList"
          y={-250}
          w={taskRowSize[0]}
          h={622}
          cell={taskRowSize}
          gap={6}
          template={EventTaskRow}
          bind="memberList"
        />
      </Panel>
    </PopUpScreen>
  );
}

/**
 * The description is anchored at its top left corner, so x -114 is its left edge and longer text
 * grows downwards from y 50. The reset button starts hidden, and refreshTime shows it once the
 * time is over and the reward has not been taken.
 */
function Story(): Element {
  return (
    <node y={312}>
      <sprite picture="texture/ui/cell" x={-220} w={190} h={190} />
      <sprite name="icon" type="contained" x={-220} w={164} h={164} bindNode="icon" />
      <label
        name="labelName"
        x={6}
        y={76}
        w={240}
        h={46}
        fit="shrink"
        align="left"
        size={33}
        bind="labelName"
      />
      <label
        name="labelTime"
        x={222}
        y={76}
        w={180}
        h={40}
        fit="shrink"
        align="right"
        size={29}
        color="#b4572f"
        bind="labelTime"
      />
      <label
        name="labelDesc"
        x={-114}
        y={50}
        w={428}
        anchor={[0, 1]}
        fit="wrap"
        align="left"
        size={22}
        lineHeight={28}
        color={soft}
        bind="labelDesc"
      />
      <AdvertButton
        name="btnReset"
        label="guestEvent.tips14"
        x={214}
        y={-79}
        w={200}
        h={80}
        click="btn_Reset"
        bindNode="btnReset"
        active={false}
      />
    </node>
  );
}

/**
 * The bar's fill is bound as progressPro, whose fillRange the view sets between 0 and 1. The tips
 * lie hidden until the box is pressed before it can be opened.
 */
function Progress(): Element {
  return (
    <sprite picture="texture/ui/inset" y={132} w={620} h={120}>
      <rich x={-70} y={26} w={420} h={38} fit="shrink" size={26} use={lang('guestEvent.tips15')} />
      <Bar x={-70} y={-22} w={420} h={38} fill="progressPro">
        <label name="labelPro" w={200} h={32} fit="shrink" size={24} {...bright} bind="labelPro" />
      </Bar>
      <Box name="btnBox" x={226} w={104} bind="box" click="btn_RewardBox" />
      <Tips x={-6} y={0} bind="rewardTips" />
    </sprite>
  );
}
