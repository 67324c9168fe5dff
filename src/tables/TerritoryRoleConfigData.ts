/*
 * Splits the typeValue text of a TerritoryRole row and offers its first and third numbers as
 * separate fields.
 */
import { itemNumbers } from './rewards';
import { number, tableRow, text } from './TableRow';

export class TableTerritoryRole extends tableRow('TerritoryRole', {
  roleOpenType: number,
  typeValue: text,
}) {}

export class TerritoryRoleConfigData extends TableTerritoryRole {
  /**
   * Must stay above the two fields that read it, as initialisers run in order.
   */
  private readonly cost = itemNumbers(this.typeValue);
  readonly consumeType = this.cost[0];
  readonly price = this.cost[2];
}
