import { GameTool } from '../core/GameTool';
import { LangData } from './LangData';
import { numberList, wholeNumberList } from './lists';
import { savedGame } from './savedGame';
import { number, tableRow, text } from './TableRow';

export class TableWare extends tableRow('Ware', {
  name: number,
  desc: number,
  madeType: number,
  openOrder: number,
  openLimit: text,
  openConsume: text,
  openTimes: number,
  upConsume: text,
  price: text,
  rankValue: text,
  madeTimes: number,
  weight: number,
  makeConsume: text,
  waitTimesValue: number,
  trueFood: number,
  falseFood: number,
  failAdd: number,
}) {}

const firstRecipe = 1001;

/** The recipes. */
export class MenuConfigData extends TableWare {
  readonly basePrice: number;
  /** What each recipe level adds to the price. */
  readonly levelPrice: number;
  readonly baseUPConsume: number;
  /** What each recipe level adds to the hearts for the next one. */
  readonly levelUpConsume: number;
  /** Price of one research attempt, in copper and inspiration. */
  readonly consumeCopper: number;
  readonly consumeIns: number;
  /** Price factors of the food levels 1 to 4. */
  readonly _rankValue = numberList(this.rankValue);
  /** How many of each food material one cooking takes. */
  readonly materialConsumeMap: ReadonlyMap<number, number>;
  readonly makeConsumeIdList: readonly number[];

  constructor(id?: number) {
    super(id);
    [this.basePrice, this.levelPrice] = wholeNumberList(this.price);
    [this.baseUPConsume, this.levelUpConsume] = wholeNumberList(this.upConsume);
    [this.consumeCopper, this.consumeIns] = wholeNumberList(this.openConsume);
    const materials = this.makeConsume.split(',').map((item) => numberList(item) as [number, number]);
    this.materialConsumeMap = new Map(materials);
    this.makeConsumeIdList = materials.map(([material]) => material);
  }

  /** A random recipe that the player can cook at this stall, else the first one that is not among them. */
  static getRanMenuByStallId(stallId: number): MenuConfigData | undefined {
    const recipes = MenuConfigData.getAllData();
    const known = MenuConfigData.unlockedOf([stallId]);
    return GameTool.randArray(known) ?? recipes[0];
  }

  /** Kind 1: a random recipe that the player can cook at one of these stalls, by weight. */
  static getRanMenuByType(kind: number, stallIds: readonly number[]): MenuConfigData | undefined {
    if (kind !== 1) return MenuConfigData.getDataById(firstRecipe);
    const known = MenuConfigData.unlockedOf(stallIds);
    return known[GameTool.randomWeigthList(known.map(({ weight }) => weight))];
  }

  private static unlockedOf(stallIds: readonly number[]): MenuConfigData[] {
    const unlocked = new Set(savedGame().menus.flatMap(({ id, isUnlock }) => (isUnlock ? [id] : [])));
    return MenuConfigData.getAllData().filter(
      ({ id, madeType }) => stallIds.includes(madeType) && unlocked.has(id),
    );
  }

  getName(): string {
    return new LangData(this.name).getDesc();
  }

  getDesc(): string {
    return new LangData(this.desc).getDesc();
  }
}
