/*
 * Lays out the tappable bar for the main task: reward icon and amount at the left, the description
 * beside them, and a cover with a red dot for a finished task. TaskNodeCtr fills the bound nodes
 * and labels and answers the tap.
 */
import { RedDot } from '../../core/looks/Marks';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { TaskNodeCtr } from './TaskNodeCtr';

const width = 390;
const height = 88;

/** The main task with its reward, as the main screen and the adventure both show it. */
export function TaskBar(props: NodeProps): Element {
  // The caller's props are spread last, so a place or size given there wins over the values set
  // here.
  return (
    <sprite
      name="taskNode"
      picture="texture/ui/paper"
      w={width}
      h={height}
      use={TaskNodeCtr}
      click="onBtnNodeClick"
      single
      {...props}
    >
      <node name="doneMark" bindNode="doneMark">
        <sprite picture="texture/ui/cell_selected" w={width} h={height} opacity={0.6} />
        <RedDot active x={width / 2 - 12} y={height / 2 - 10} />
      </node>
      <sprite name="rewardIcon" type="contained" x={-150} y={10} w={56} h={56} bindNode="rewardIcon" />
      <label x={-150} y={-24} w={76} h={28} fit="shrink" size={22} bind="reawardNum" />
      <rich
        x={40}
        w={286}
        size={22}
        lineHeight={27}
        align="left"
        fit="wrap"
        name="labelDesc"
        bind="labelDesc"
      />
    </sprite>
  );
}
