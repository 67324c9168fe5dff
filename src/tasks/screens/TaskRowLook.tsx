/*
 * Draws the look shared by the task rows and offers the buttons and stamps that serve as their
 * marks. The bound names are fields of TaskRow, so the component passed as use has to provide
 * them. Marks lie on the same spot and are gathered in one field, from which showMark leaves one
 * visible.
 */
import { type ButtonProps, TextButton } from '../../core/looks/Button';
import { lang } from '../../core/looks/lang';
import { bright, soft } from '../../core/looks/letters';
import { Bar } from '../../core/looks/Marks';
import type { Element, Use } from '../../engine/scene/prefab/Prefab';

/**
 * Width and height; DailyTaskPrefab also takes its list cells from here, so a change moves both
 * together.
 */
export const taskRowSize: [number, number] = [620, 128];

interface Props {
  /**
   * The component that fills the row and has the click methods named by its buttons.
   */
  use: Use;
  /** What tells how far the task has come. */
  progress?: Element;
  children?: Element | Element[];
}

/** The row of a task list; its marks are the children. */
export function TaskRowLook({ use, progress = <ProgressBar />, children }: Props): Element {
  const [w, h] = taskRowSize;
  return (
    <sprite picture="texture/ui/row" w={w} h={h} use={use}>
      <sprite picture="texture/ui/cell" x={-250} y={2} w={96} h={96} />
      <sprite name="rewardIcon" type="contained" x={-250} y={8} w={68} h={68} bindNode="rewardIcon" />
      <label
        name="labelRewardNum"
        x={-250}
        y={-32}
        w={104}
        h={32}
        fit="shrink"
        size={23}
        {...bright}
        bind="labelRewardNum"
      />
      <label
        name="labelDesc"
        x={-35}
        y={25}
        w={304}
        h={58}
        fit="wrap"
        align="left"
        size={22}
        lineHeight={24}
        bind="labelDesc"
      />
      {progress}
      {children}
    </sprite>
  );
}

/**
 * The default progress. An element given in its place may leave out the bar, as TaskRow accepts a
 * missing progressPro, but it still needs labelProgress.
 */
function ProgressBar(): Element {
  return (
    <Bar x={-42} y={-32} w={290} h={30} color="jade" fill="progressPro">
      <label name="labelProgress" w={260} h={28} fit="shrink" size={21} {...bright} bind="labelProgress" />
    </Bar>
  );
}

/**
 * Common to buttons and stamps, so one mark takes the place of another without a shift.
 */
const place = { x: 212, y: 2, w: 156 };

/**
 * The props come last and can override the defaults; the name given there is what showMark looks
 * for.
 */
export const TaskButton = (props: ButtonProps): Element => (
  <TextButton {...place} h={84} size={29} bindNode="marks" {...props} />
);

/** Takes the reward of a task that is done. */
export const ClaimButton = ({ label }: { label: string }): Element => (
  <TaskButton name="btnGetReward" label={label} click="onBtnRewardClick" accent="amber" eager />
);

/** Tells how a task stands where there is nothing to tap. */
export function TaskStamp({
  name,
  label,
  icon,
}: {
  /**
   * Must be one of the strings that the row's component passes to showMark.
   */
  name: string;
  label: string;
  icon: 'tick' | 'lock' | 'clock';
}): Element {
  return (
    <node name={name} {...place} bindNode="marks">
      <sprite picture={`texture/icon/${icon}`} y={18} w={54} h={54} />
      <label y={-28} w={150} h={30} fit="shrink" size={23} color={soft} use={lang(label)} />
    </node>
  );
}
