import { LangData } from './LangData';
import { itemNumbers } from './rewards';
import { number, tableRow, text } from './TableRow';

export class TableTask extends tableRow('Task', {
  taskType: number,
  taskValue: text,
  desc: number,
  taskReward: text,
  taskJump: text,
}) {}

const main = 1;
const event = 3;

export class TaskConfigData extends TableTask {
  /** The task kind and the two numbers of its goal. */
  readonly _taskValues = itemNumbers(this.taskValue);
  /** Type, id and count of the one reward. */
  readonly _rewardList = itemNumbers(this.taskReward);

  static getMainTaskById(id: number): TaskConfigData | undefined {
    const task = TaskConfigData.getDataById(id);
    return task?.taskType === main ? task : undefined;
  }

  static getEventTask(): TaskConfigData[] {
    return TaskConfigData.getAllData().filter(({ taskType }) => taskType === event);
  }

  getDesc(): string {
    return new LangData(this.desc).getDesc();
  }
}
