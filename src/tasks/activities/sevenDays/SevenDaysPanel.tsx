/*
 * Lays out the seven-day panel: the milestones on top, the day tabs below them and the list of
 * tasks at the bottom. DayNodeCtr runs the whole, while each milestone, tab and row has a
 * component of its own. The bind names must match the fields of these components, and repeated
 * ones, such as targetRewardCtr, gather into a list in the order of the nodes.
 */
import { lang } from '../../../core/looks/lang';
import { soft } from '../../../core/looks/letters';
import { Bar } from '../../../core/looks/Marks';
import { Pulse } from '../../../core/looks/Pulse';
import { TabButton, TabLine } from '../../../core/looks/TabButton';
import { component, type Element } from '../../../engine/scene/prefab/Prefab';
import { Cell } from '../../../goods/Cell';
import { ClaimButton, TaskButton, TaskRowLook, TaskStamp, taskRowSize } from '../../screens/TaskRowLook';
import { DayNavCtr } from './DayNavCtr';
import { DayNodeCtr } from './DayNodeCtr';
import { DayTargetRewardItem } from './DayTargetRewardItem';
import { DayTaskItem } from './DayTaskItem';

const days = [1, 2, 3, 4, 5, 6, 7];
/**
 * Places from 0 on, which become the indexes in targetRewardCtr and so choose the table row each
 * milestone shows.
 */
const milestones = [0, 1, 2, 3, 4];

export function SevenDaysPanel(): Element {
  return (
    <node use={DayNodeCtr}>
      <sprite picture="texture/ui/inset" y={238} w={624} h={186}>
        <label
          x={-60}
          y={68}
          w={260}
          h={34}
          fit="shrink"
          size={24}
          color={soft}
          use={lang('activity.tips11')}
        />
        <label x={106} y={68} w={90} h={40} fit="shrink" size={32} color="#d9402f" bind="taskFinishNum" />
        {milestones.map((place) => (
          <Milestone place={place} />
        ))}
      </sprite>
      <TabLine y={56} w={630} />
      {days.map((day) => (
        <Day day={day} />
      ))}
      <list
        name="memberList"
        y={-244}
        w={taskRowSize[0]}
        h={572}
        template={Row}
        cell={taskRowSize}
        gap={6}
        bind="memberList"
      />
    </node>
  );
}

/**
 * Places are centred on the third: place 0 stands at x = -246, place 2 at 0 and place 4 at 246.
 * The bar is 119 wide at a step of 123, so neighbouring bars almost join into one line.
 */
function Milestone({ place }: { place: number }): Element {
  return (
    <node
      name={`milestone${place + 1}`}
      x={(place - 2) * 123}
      y={-16}
      w={112}
      h={140}
      use={DayTargetRewardItem}
      bind="targetRewardCtr"
      click="onItemClick"
      eager
    >
      <sprite picture="texture/hud/ring" y={14} w={108} h={108} bindNode="selected" use={Pulse} />
      <Cell y={14} w={92} bind="cell" />
      <Bar y={-50} w={119} h={26} fill="progress" />
      <sprite picture="texture/ui/pill" x={42} y={-50} w={44} h={38} />
      <label x={42} y={-50} w={38} h={30} fit="shrink" size={22} bind="targetNum" />
    </node>
  );
}

/**
 * Days are centred on the fourth: day 1 stands at x = -267 and day 7 at 267. The titles run from
 * activity.tips4 for day 1 to activity.tips10 for day 7, so these texts must stay in sequence.
 */
function Day({ day }: { day: number }): Element {
  return (
    <TabButton
      name={`dayNav${day}`}
      x={(day - 4) * 89}
      y={96}
      w={86}
      h={80}
      title={`activity.tips${day + 3}`}
      selected="selectedNode"
      dot="redPoint"
      use={component(DayNavCtr, { dayIndex: day })}
      click="onItemClick"
    >
      <sprite picture="texture/icon/lock" y={-24} w={30} h={30} bindNode="lockedNode" />
    </TabButton>
  );
}

/**
 * The names btnGo and btnGoted are the ones DayTaskItem passes to showMark, so they have to change
 * together.
 */
function Row(): Element {
  return (
    <TaskRowLook use={DayTaskItem} progress={<Numbers />}>
      <ClaimButton label="activity.tips12" />
      <TaskButton name="btnGo" label="activity.tips13" click="onBtnGoClick" accent="jade" />
      <TaskStamp name="btnGoted" label="activity.tips14" icon="tick" />
    </TaskRowLook>
  );
}

/**
 * Bound to the label that DayTaskItem writes as (current/target) and colours by whether the task
 * is finished.
 */
function Numbers(): Element {
  return (
    <label
      name="labelProgress"
      x={-35}
      y={-32}
      w={304}
      h={32}
      fit="shrink"
      align="left"
      size={25}
      bind="labelProgress"
    />
  );
}
