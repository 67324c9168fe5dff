import { StringUtil } from '../core/StringUtil';
import { LangData } from './LangData';
import { numberList } from './lists';
import { number, tableRow, text } from './TableRow';

export class TableGuest extends tableRow('Guest', {
  type: number,
  name: number,
  desc: number,
  limit: text,
  weight: number,
  waitTimes: number,
  randomOpen: number,
  foodRandom: number,
  loveWares: text,
  boomValue: number,
  maxLevel: number,
  guestLevel: text,
  levelReward: text,
  badRandom: number,
  badDesc: text,
  goodRandom: number,
  goodDesc: text,
  openStory: text,
  storyId: text,
  walkValue: text,
}) {}

/** The guests that come to the street; from 900 on stand the special ones. */
export class GuestConfigData extends TableGuest {
  readonly _loveWares = numberList(this.loveWares);
  /** Friendship points that fill the box of each level, and the rewards in the boxes. */
  readonly _expList = numberList(this.guestLevel);
  readonly _rewardList = StringUtil.stringToArray2(this.levelReward);
  readonly _badDesc = numberList(this.badDesc);
  readonly _goodDesc = numberList(this.goodDesc);
  /** First line of each story, and the friendship level that opens it. */
  readonly _storyIdList = numberList(this.storyId);
  readonly _storyOpenList = numberList(this.openStory);

  getName(): string {
    return new LangData(this.name).getDesc();
  }

  getDesc(): string {
    return new LangData(this.desc).getDesc();
  }
}
