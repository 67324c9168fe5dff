import { LangData } from './LangData';
import { number, tableRow, text } from './TableRow';

export class TableShopkeeper extends tableRow('Shopkeeper', {
  name: number,
  spineName: text,
  rank: number,
  skillName: number,
  skillDesc: number,
  skillType: number,
  skillTypeValue: text,
  maxStars: number,
  upConsume: number,
}) {}

/** The shopkeepers; `maxStars` tells how one is got: 0 from the start, 1 for gold, 2 as a gift of the store. */
export class ShopKeeperConfigData extends TableShopkeeper {
  getName(): string {
    return new LangData(this.name).getDesc();
  }

  getSkillName(): string {
    return new LangData(this.skillName).getDesc();
  }

  /** With its numbers still to be filled in from `skillTypeValue`. */
  getSkillDesc(): string {
    return new LangData(this.skillDesc).getDesc();
  }
}
