import { LangData } from './LangData';
import { number, tableRow, text } from './TableRow';

export class TableWareSummary extends tableRow('WareSummary', {
  icon: number,
  name: number,
  needStars: number,
  levelReward: text,
  openOrder: number,
}) {}

/** The levels of the recipe collection; `openOrder` is the bonus on every dish's price in percent. */
export class WareSummaryConfigData extends TableWareSummary {
  getName(): string {
    return new LangData(this.name).getDesc();
  }
}
