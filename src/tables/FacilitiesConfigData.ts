import { ConsumeConfigData } from './ConsumeConfigData';
import { LangData } from './LangData';
import { numberList } from './lists';
import { number, tableRow, text } from './TableRow';

export class TableFacilities extends tableRow('Facilities', {
  name: number,
  type: number,
  storeId: number,
  openLimit: text,
  openShow: text,
  openConsume: number,
  lvUpConsume: number,
  rankUpConsume: number,
  rankValue: text,
  rankReward: text,
  upRankLimit: text,
  attId: number,
  rankAttId: number,
  attTypeShow: text,
  isUnlock: number,
  defaultMenu: number,
  chefId: number,
  waitGuest: number,
}) {}

const stall = 2;
const lanterns = 99;

/** The stalls and the other parts of the restaurant. */
export class FacilitiesConfigData extends TableFacilities {
  /** The dishes that a newly bought stall shows. */
  readonly menus = this.type === stall ? numberList(this.openShow) : [];
  /** The highest star level. */
  readonly _maxlv: number;
  /** The level at which each star becomes due. */
  readonly _rankValue: readonly number[];
  readonly _rankReward = this.rankReward.split(',');
  /** By star level: how many levels make a step, and the gold that a step pays. */
  readonly _rankLevel: readonly number[];
  readonly _rankGold: readonly number[];
  readonly nameArray: readonly string[] = [];

  constructor(id?: number) {
    super(id);
    const [stars, limits] = this.rankValue.split(',');
    this._maxlv = Number(stars);
    this._rankValue = numberList(limits);
    const steps = this._rankReward.map(numberList);
    this._rankLevel = steps.map(([levels]) => levels);
    this._rankGold = steps.map(([, gold = 0]) => gold);
  }

  /** What has stars, and so takes part in the restaurant's decoration. */
  static getAllDecorateNeedData(): FacilitiesConfigData[] {
    return FacilitiesConfigData.getAllData().filter(
      ({ storeId, type }) => storeId === 1 && type !== lanterns,
    );
  }

  /** Empty for an unknown facility. */
  static nameOf(id: number): string {
    return FacilitiesConfigData.getDataById(id)?.getNameByLevel(0) ?? '';
  }

  /** The price of a stall in copper. */
  getUnlockConsume(): string {
    return ConsumeConfigData.getDataById(this.openConsume)!.typeValue;
  }

  getNameByLevel(_level: number): string {
    return new LangData(this.name).getDesc();
  }
}
