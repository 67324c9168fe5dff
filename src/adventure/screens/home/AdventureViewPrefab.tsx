/*
 * Builds the node tree of the adventure screen, with AdventureView on the root and AdventureLesson
 * on a node inside it that holds the sections.
 */
import { HintHand } from '../../../core/looks/PointingHand';
import type { Element } from '../../../engine/scene/prefab/Prefab';
import { whole } from '../../../engine/scene/ui/Align';
import { TaskBar } from '../../../tasks/mainTask/TaskBar';
import { AdventureLesson } from './AdventureLesson';
import { AdventureView } from './AdventureView';
import { Curtain, GuideBoard, LevelUpBoard } from './overlays';
import { Side } from './Side';
import { Top } from './Top';
import { Workbench } from './Workbench';

/** Leaves the field in the middle free to be touched. */
export function AdventureViewPrefab(): Element {
  // The mask fills the whole screen and blocks, so it starts inactive; otherwise it would keep
  // touches from the controls and the field.
  return (
    <node name="AdventureView" edges={whole} use={AdventureView}>
      <node edges={whole} use={AdventureLesson} bind="lesson">
        <Curtain />
        <Side />
        <TaskBar x={-165} edges={{ top: 138 }} bindNode="taskNode" />
        <Workbench />
        <Top />
        <LevelUpBoard />
        <HintHand />
        <node name="flyParent" bindNode="flyParent" />
        <GuideBoard />
        <node name="maskNode" edges={whole} blocks bindNode="maskNode" active={false} />
      </node>
    </node>
  );
}
