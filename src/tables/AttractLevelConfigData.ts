import { number, tableRow } from './TableRow';

export class TableAttractLevel extends tableRow('AttractLevel', {
  exp: number,
  attractGuest: number,
  maxTimes: number,
  timeValue: number,
}) {}

/** The levels of touting for guests. */
export class AttractLevelConfigData extends TableAttractLevel {}
