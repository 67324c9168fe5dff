import { LangData } from './LangData';
import { number, tableRow } from './TableRow';

export class TableDecoration extends tableRow('Decoration', {
  name: number,
  shopId: number,
  rankId: number,
}) {}

/** The restaurant's decoration styles; each wants every facility at the star level `rankId`. */
export class DecorateConfigData extends TableDecoration {
  getName(): string {
    return new LangData(this.name).getDesc();
  }
}
