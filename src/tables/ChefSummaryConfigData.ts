import { LangData } from './LangData';
import { number, tableRow, text } from './TableRow';

export class TableChefSummary extends tableRow('ChefSummary', {
  icon: number,
  name: number,
  needStars: number,
  levelReward: text,
  openOrder: number,
}) {}

/** The levels of the chef collection; `openOrder` is the bonus on the cooking speed in hundredths of a percent. */
export class ChefSummaryConfigData extends TableChefSummary {
  getName(): string {
    return new LangData(this.name).getDesc();
  }
}
