/*
 * Gives each row of the function table its name, fetched through `LangData` on every call.
 */
import { LangData } from './LangData';
import { number, tableRow, text } from './TableRow';

export class TableFunction extends tableRow('Function', { name: number, madeType: text }) {}

export class FunctionConfigData extends TableFunction {
  getName(): string {
    return new LangData(this.name).getDesc();
  }
}
