import { LangData } from './LangData';
import { itemNumbers } from './rewards';
import { number, tableRow, text } from './TableRow';
import { TaskType } from './TaskKind';

export class TableTask extends tableRow('Task', {
  taskType: number,
  taskValue: text,
  desc: number,
  taskReward: text,
  taskJump: text,
}) {}

export class TaskConfigData extends TableTask {
  /** The task kind and the two numbers of its goal. */
  readonly _taskValues = itemNumbers(this.taskValue);
  /** Type, id and count of the one reward. */
  readonly _rewardList = itemNumbers(this.taskReward);

  static getMainTaskById(id: number): TaskConfigData | undefined {
    const task = TaskConfigData.getDataById(id);
    return task?.taskType === TaskType.Main ? task : undefined;
  }

  static getEventTask(): TaskConfigData[] {
    return TaskConfigData.getAllData().filter(({ taskType }) => taskType === TaskType.Event);
  }

  getDesc(): string {
    return new LangData(this.desc).getDesc();
  }
}
