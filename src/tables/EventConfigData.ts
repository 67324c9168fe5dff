import { LangData } from './LangData';
import { numberList } from './lists';
import { number, tableRow, text } from './TableRow';

export class TableEvent extends tableRow('Event', {
  name: number,
  desc: number,
  limit: text,
  limitTimes: number,
  eventTask: text,
  eventReward: text,
  pngRes: text,
}) {}

/** The guests' events: tasks that must be done in a given time. */
export class EventConfigData extends TableEvent {
  readonly taskList = numberList(this.eventTask);

  getName(): string {
    return new LangData(this.name).getDesc();
  }

  getDesc(): string {
    return new LangData(this.desc).getDesc();
  }
}
