import { number, tableRow, text } from './TableRow';

/** The arena's tiers. The game does not load them yet. */
export class TableArena extends tableRow('Arena', {
  name: number,
  rankNumber: number,
  rank: text,
  dailyReward: text,
  weekMultiple: number,
  weekReward: text,
  next: number,
  down: number,
}) {}
