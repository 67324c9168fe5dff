/*
 * Types the AdventureMasters table and prepares its bonuses and animation names when a row is
 * built. Names and descriptions are looked up at each call instead, with a placeholder where the
 * text id is 0.
 */
import { StringUtil } from '../core/StringUtil';
import { attributeBonusText } from './attributeBonusText';
import { LangData } from './LangData';
import { pair, pairList } from './lists';
import { number, tableRow, text } from './TableRow';

export class TableAdventureMasters extends tableRow('AdventureMasters', {
  name: number,
  desc: number,
  rank: number,
  skinAtt: text,
  skinUseAtt: text,
  openType: number,
  typeValue: number,
  openJump: text,
  openDesc: number,
  spineName: text,
  attName: text,
  Repeatedly: number,
  uiIdle: text,
}) {}

export class AdventureMasterConfigData extends TableAdventureMasters {
  /**
   * This column holds several pairs, while `skinUseAtt` below holds a single one, which
   * getUseSkillDesc turns into text.
   */
  readonly attArray = pairList(this.skinAtt);
  readonly aniNames = StringUtil.stringToArray2(this.attName);
  readonly teamSkillAdd = pair(this.skinUseAtt);

  getName(): string {
    return this.name ? new LangData(this.name).getDesc() : '策划还没配';
  }

  getDesc(): string {
    return this.desc ? new LangData(this.desc).getDesc() : '策划还没配';
  }

  getUseSkillDesc(): string {
    return attributeBonusText(this.teamSkillAdd.key, this.teamSkillAdd.value);
  }
}
