import { StringUtil } from '../core/StringUtil';
import { numberList } from './lists';
import { itemNumbers } from './rewards';
import { savedGame } from './savedGame';
import { tableRow, text } from './TableRow';

export class TableGlobal extends tableRow('Global', { value: text }) {}

/** The special attributes of a piece of equipment have the kinds 11 to 17. */
const firstSuperAtt = 11;

/** The single numbers and short lists of the game, each read by its row's number. */
export class GlobalConfigData extends TableGlobal {
  private static textOf(id: number): string {
    return GlobalConfigData.getDataById(id)!.value;
  }

  private static listOf(id: number): number[] {
    return numberList(GlobalConfigData.textOf(id));
  }

  /** Reward items as texts, one a day; the first seven days have their own. */
  private static signItems(firstRound: number, later: number): string[] {
    return StringUtil.stringToArray2(
      GlobalConfigData.textOf(savedGame().saveSign.isFirstRound ? firstRound : later),
    );
  }

  static getG_attack(): number {
    return GlobalConfigData.listOf(3)[0];
  }

  static getG_hp(): number {
    return GlobalConfigData.listOf(3)[1];
  }

  /** The weight of each special attribute by its kind. */
  static getG_SuperAtt(): Map<number, number> {
    return new Map(GlobalConfigData.listOf(4).map((weight, i) => [firstSuperAtt + i, weight]));
  }

  static getCreatGuseSpeed(): GlobalConfigData {
    return GlobalConfigData.getDataById(7)!;
  }

  /** What the share of good reviews, 0 to 100, adds to every price, in percent. */
  static getEvaBuff(score: number): number {
    return GlobalConfigData.listOf(9)[
      GlobalConfigData.listOf(8).findLastIndex((least) => score >= least) + 1
    ];
  }

  /** The food materials that a new game starts with: counts by id. */
  static getDefaultFoodNum(): Map<number, number> {
    return new Map(
      GlobalConfigData.textOf(10)
        .split(',')
        .map((item) => item.split('|').map(Number) as [number, number]),
    );
  }

  static getNormalSignData(): string[] {
    return GlobalConfigData.signItems(15, 47);
  }

  static getSuperSignData(): string[] {
    return GlobalConfigData.signItems(16, 48);
  }

  static getSignShowData(): string[] {
    return GlobalConfigData.signItems(17, 49);
  }

  /** In milliseconds. */
  static getDoubleBenefitTime(): number {
    return 1000 * Number(GlobalConfigData.textOf(18));
  }

  static getDailyTaskReward(): string[] {
    return StringUtil.stringToArray2(GlobalConfigData.textOf(14));
  }

  static getChefReward(): string[] {
    return StringUtil.stringToArray1(GlobalConfigData.textOf(19)).map((item) => item.split('|')[1]);
  }

  static getSupplyCoinRate(): number[] {
    return itemNumbers(GlobalConfigData.textOf(21));
  }

  static getDailyFreeGift(): string[] {
    return StringUtil.stringToArray2(GlobalConfigData.textOf(25));
  }

  static getIdleBoxState(): number[] {
    return GlobalConfigData.listOf(27);
  }

  static getAutoCollect(): number[] {
    return GlobalConfigData.listOf(28);
  }

  static getWaitMult(): number {
    return Number(GlobalConfigData.textOf(26));
  }

  static getSpecailGuestData(): number[] {
    return GlobalConfigData.listOf(29);
  }

  static getGoldBoyData(): number[] {
    return GlobalConfigData.listOf(30);
  }

  static getTerritoryPowerLimit(): number[] {
    return GlobalConfigData.listOf(23);
  }

  static getTerritoryPowerEffect(): number[] {
    return GlobalConfigData.listOf(31);
  }

  static getTerritoryPowerDefault(): number {
    return Number(GlobalConfigData.textOf(22));
  }

  /** Quick earnings of the heart box a day: after an advert, and free ones. */
  static getQuickEarnings(): number[] {
    return GlobalConfigData.listOf(33);
  }

  /** In gold. */
  static getTreasureToolPrice(): number {
    return Number(GlobalConfigData.textOf(35));
  }

  /** What a hunt brings besides treasures: numbers of reward items. */
  static getHuntItems(): number[][] {
    return StringUtil.stringToArray2(GlobalConfigData.textOf(38)).map(itemNumbers);
  }

  static getHuntItemWeights(): number[] {
    return GlobalConfigData.listOf(39);
  }

  static getAdventureChefAttBase(): number[] {
    return GlobalConfigData.listOf(36);
  }

  /** Type and count of what the advert-free pass gives at once. */
  static getadReward(): number[] {
    return itemNumbers(StringUtil.stringToArray2(GlobalConfigData.textOf(37))[0]);
  }

  /** The same of the month card. */
  static getMonthReward(): number[] {
    return itemNumbers(StringUtil.stringToArray2(GlobalConfigData.textOf(37))[1]);
  }

  static getChangeNamePrice(): number {
    return Number(GlobalConfigData.textOf(40));
  }

  static getTerritorySearchCount(): number {
    return Number(GlobalConfigData.textOf(51));
  }

  static getTerritoryRewardRefreshCount(): number {
    return Number(GlobalConfigData.textOf(50));
  }
}
