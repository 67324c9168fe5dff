/*
 * Lays out the task screen: three tabs over two parts, one shared by the daily tasks and those of
 * the shop's level, the other for achievements. DailyTaskView fills the bound fields, switches the
 * parts and answers the taps. Both lists build their cells from the same row, whose own component
 * picks the mark to show.
 */
import { bright } from '../../core/looks/letters';
import { Bar } from '../../core/looks/Marks';
import { NothingHere } from '../../core/looks/NothingHere';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import { Box } from '../../core/looks/RewardBox';
import { TabLine } from '../../core/looks/TabButton';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { Tips } from '../../goods/RewardTips';
import { DailyTaskItem } from './DailyTaskItem';
import { DailyTaskView, slideIn } from './DailyTaskView';
import { NavTab } from './NavTab';
import { ClaimButton, TaskButton, TaskRowLook, TaskStamp, taskRowSize } from './TaskRowLook';

/**
 * Spread into both lists, so cell and width follow the size that TaskRowLook draws.
 */
const list = { template: Row, cell: taskRowSize, gap: 6, w: taskRowSize[0] };

export function DailyTaskPrefab(): Element {
  // mainNode starts 1430 below its place, and the view's opening tween raises it by the same
  // slideIn, back to 0. The tab ids must agree with the TaskList values, since DailyTaskView takes
  // a tapped id as its list.
  return (
    <PopUpScreen name="DailyTaskView" use={DailyTaskView} close="close">
      <node name="mainNode" y={-slideIn} bindNode="mainNode">
        <Panel w={690} h={1120} close="close">
          <TabLine y={436} w={650} />
          <node x={-28} y={478}>
            <NavTab id={1} x={-188} title="guestEvent.tips6" dot="dailyRedPoint" />
            <NavTab id={2} title="guestEvent.tips7" />
            <NavTab id={3} x={188} title="guestEvent.tips11" dot="achievementRedPoint" />
          </node>
          <node name="dailyPart" bindNode="dailyPart">
            <list name="memberList" y={-117} h={800} {...list} bind="memberList" />
            <NothingHere y={-100} text="guestEvent.allDone" />
            <Header />
          </node>
          <node name="achievementPart" bindNode="achievementPart">
            <list name="achieveMemberList" y={-47} h={938} {...list} bind="achieveMemberList" />
            <NothingHere text="guestEvent.allDone" />
          </node>
        </Panel>
      </node>
    </PopUpScreen>
  );
}

/** How many are claimed, and the box that waits for the last. */
function Header(): Element {
  // These fields are bound on DailyTaskView and filled by its refreshHeader. Achievements have no
  // header, which leaves their list room to be 938 high instead of 800.
  return (
    <sprite picture="texture/ui/inset" y={360} w={620} h={132}>
      <label name="textDesc" x={-70} y={28} w={420} h={40} fit="shrink" size={28} bind="textDesc" />
      <Bar x={-70} y={-24} w={420} h={38} fill="progressPro">
        <label name="labelPro" w={200} h={32} fit="shrink" size={24} {...bright} bind="labelPro" />
      </Bar>
      <Box name="btnBox" x={226} w={108} bind="box" click="onBtnBoxClick" />
      <Tips x={-6} y={0} bind="rewardTips" />
    </sprite>
  );
}

function Row(): Element {
  // The names must match the strings that DailyTaskItem's mark returns, because showMark compares
  // them; a string without a namesake would leave the row with no mark.
  return (
    <TaskRowLook use={DailyTaskItem}>
      <ClaimButton label="guestEvent.tips2" />
      <TaskButton name="btnJump" label="guestEvent.tips5" click="onBtnJumpClick" accent="jade" />
      <TaskStamp name="btnGot" label="guestEvent.tips3" icon="tick" />
      <TaskStamp name="btnFinished" label="guestEvent.tips12" icon="tick" />
      <TaskStamp name="btnLocked" label="guestEvent.tips13" icon="lock" />
    </TaskRowLook>
  );
}
