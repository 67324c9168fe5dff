import { wholeNumberList } from './lists';
import { number, tableRow, text } from './TableRow';

export class TableMergePoint extends tableRow('MergePoint', {
  marketId: number,
  round: number,
  spaceRound: text,
  foodType: text,
  layOut: text,
}) {}

/** The board of each market's procurement challenge. */
export class MergePointConfigData extends TableMergePoint {
  /** The food materials on the board. */
  readonly foodTypeList = wholeNumberList(this.foodType);
  /** The nine cells in order: 1 a basket, 0 nothing. */
  readonly layOutList = wholeNumberList(this.layOut);
}
