/*
 * Types the AdventureMonster table and splits its correction texts into ready numbers and pairs.
 */
import { numberList, pairList } from './lists';
import { number, tableRow, text } from './TableRow';

export class TableAdventureMonster extends tableRow('AdventureMonster', {
  name: number,
  type: number,
  monsterModel: number,
  attId: number,
  attDistance: number,
  attCorrect1: text,
  attCorrect2: text,
  move: number,
  attCd: number,
  size: number,
}) {}

export class AdventureMonsterConfigData extends TableAdventureMonster {
  /**
   * One text holds both factors, health first and damage second, so their order matters.
   */
  readonly hpCorrectNum = numberList(this.attCorrect1)[0];
  readonly damageCorrectNum = numberList(this.attCorrect1)[1];
  /**
   * A text of a single character, such as '0', holds no pair and gives an empty list.
   */
  readonly secondeAttCorect = this.attCorrect2.length > 1 ? pairList(this.attCorrect2) : [];
}
