/*
 * Describes the rows of the ShopLevel table and unpacks their text columns once, while a row is
 * being built. The super call fetches the row's data, so the field initialisers that run right
 * after it can already read the column getters.
 */
import { StringUtil } from '../core/StringUtil';
import { numberList, wholeNumberList } from './lists';
import { number, tableRow, text } from './TableRow';

/**
 * TaskMgr.getManageData reads isUnlock as the number of main tasks that belong to the level, not
 * as a flag.
 */
export class TableShopLevel extends tableRow('ShopLevel', {
  isUnlock: number,
  openFacilities: text,
  openFunction: text,
  maxMenu: number,
  eatTimes: text,
  upReward: text,
  levelAtt: text,
  adGoldValue1: number,
  facilities1MaxLv: number,
}) {}

export class ShopLevelConfigData extends TableShopLevel {
  /** How many dishes a guest orders, at least and at most. */
  readonly eatTimeMin: number;
  readonly eatTimeMax: number;
  readonly rewardList = StringUtil.stringToArray2(this.upReward);
  readonly unlockFunc = wholeNumberList(this.openFunction);
  readonly attLevel = StringUtil.stringToArray2(this.levelAtt);

  constructor(id?: number) {
    super(id);
    // Only a text longer than one character is split, so "2|4" gives 2 and 4, while "0" or an
    // empty text gives 1 and 1.
    [this.eatTimeMin, this.eatTimeMax] = this.eatTimes.length > 1 ? numberList(this.eatTimes) : [1, 1];
  }
}
