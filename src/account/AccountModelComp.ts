/*
 * Holds the player's game at run time and is the one object through which other code reads and
 * changes it. The rules mostly live in imported functions; methods here pass them either the whole
 * model, or just the saved map where that is enough. Saved values sit in the map, while treasure
 * bonuses, products and opponents are fields that last only as long as the model. Some setters do
 * more than store a value: they cap it, count it or report it, which writing to the saved user
 * directly would skip.
 */
import { AttType, type FoodLevel } from '../core/enums/CommonEnum';
import { GameEvent } from '../core/GameEvent';
import type { RewardItem } from '../core/RewardItem';
import { StringUtil } from '../core/StringUtil';
import { services } from '../core/services';
import { UIID } from '../core/UIID';
import type { Entity, EntityComponent } from '../engine/services/entities/Entity';
import { ActivityRewardConfigData } from '../tables/ActivityRewardConfigData';
import { CatSummaryConfigData } from '../tables/CatSummaryConfigData';
import { GlobalConfigData } from '../tables/GlobalConfigData';
import { byId } from '../tables/lists';
import { readRewards } from '../tables/rewards';
import { readSavedGameFrom } from '../tables/savedGame';
import { gainAdventureExp } from './adventureLevel';
import { chefSkinValue, Facility, lanternValue, starSum } from './attributes';
import { beginDay } from './dayReset';
import { menuPrice } from './dishPrice';
import { openStyles, raiseLevel, raiseStar } from './facilities';
import { gainGamePassExp } from './gamePass';
import { neighbours } from './neighbours';
import type { Product } from './Product';
import { randomWeight } from './randomWeight';
import { addReview, goodShare, ReviewClock } from './reviews';
import { grant } from './rewards';
import { SdkMgr } from './SdkMgr';
import type { Robots } from './save/arena';
import { type RestockFoodInfo, SaveEvaluateInfo, type SaveMenu } from './save/restaurant';
import { applySkills, collect, seatKeeper, unlockKeeper } from './shopkeepers';
import { setShopLevel } from './shopLevel';
import { beltPointsPerSecond, cookingTime, cuttingTime, guestInterval, washingTime } from './speeds';
import { addStock, buyRunOut, lackOf, noteNeeds, rollRestockOffers, takeMaterials } from './stock';
import { closeGift, offerAdventureGifts, offerShopGifts } from './superGifts';
import { refreshTreasureBonuses } from './treasures';
import { conditionText, isUnlocked, openWhatIsDue } from './unlocks';
import { Wallet } from './Wallet';

/** The player's game: what is owned, what follows from it, and what changes it. */
export class AccountModelComp extends Wallet implements EntityComponent {
  static readonly entityName = 'AccountModel';
  entity: Entity | null = null;

  /** What the store sells, and the symbol before its prices. */
  productData: Product[] = [];
  currencySymbol = '$';
  /** The arena's opponents, once they are loaded. */
  robots: Robots | null = null;

  /** Materials that some recipe lacked, and all that the unlocked recipes need. */
  readonly shortFoodMetarialList: number[] = [];
  readonly allNeedFoodMetarialList: number[] = [];

  // What treasures give the restaurant, in hundredths of a percent.
  cookingTimeReduce = 0;
  treasureTfSpeedAdd = 0;
  treasureShopAdd = 0;
  cutfoodTimeReduce = 0;
  washTimeReduce = 0;
  heartAdd = 0;
  copperDouble = 0;
  waitTimeAdd = 0;

  /**
   * Kept for as long as the model lives and not part of the map; addEvaluate counts on this same
   * clock each time.
   */
  private readonly reviewClock = new ReviewClock();

  /**
   * Gives the tables functions instead of values, so that they see the current map and products
   * even after either has been replaced. The products hook is a static field: a second model would
   * take it over from the first.
   */
  constructor() {
    super();
    readSavedGameFrom(() => this.map);
    ActivityRewardConfigData.products = () => this.productData;
  }

  /**
   * Concerns message listeners only; the map, the products and the bonuses stay as they are.
   */
  reset(): void {
    services.message.targetOff(this);
  }

  /** Works out what is not saved but follows from the saved game. */
  start(): void {
    this.refreshTreasureAttData();
    noteNeeds(this);
  }

  // Currencies with rules of their own; the others are the wallet's.

  get heartNum(): number {
    return this.usr.heartNum;
  }
  /**
   * Caps the hearts at the maximum for the energy level; without a table row for that level there
   * is no cap. The event carries the change that was asked for: going from 48 to 55 with room for
   * 50 stores 50 and sends 7.
   */
  set heartNum(value: number) {
    const change = value - this.usr.heartNum;
    const room = CatSummaryConfigData.getDataById(this.usr.energyLevel)?.maxHeart ?? value;
    this.usr.heartNum = Math.min(value, room);
    services.message.dispatchEvent(GameEvent.RefreshHeartNum, change);
  }

  get todayCopperAdNum(): number {
    return this.usr.todayCopperAdNum;
  }
  /**
   * Each assignment other than zero adds one to the lifetime total, whatever the size of the step,
   * so count adverts one at a time. Going from 2 to 3 adds one; setting 0 clears the day and
   * leaves the total alone.
   */
  set todayCopperAdNum(value: number) {
    this.usr.todayCopperAdNum = value;
    if (value !== 0) this.usr.totalCopperAdNum++;
  }

  get todayGoldAdNum(): number {
    return this.usr.todayGoldAdNum;
  }
  /**
   * Counts in the same way as todayCopperAdNum.
   */
  set todayGoldAdNum(value: number) {
    this.usr.todayGoldAdNum = value;
    if (value !== 0) this.usr.totalGoldAdNum++;
  }

  getCopperString(): string {
    return StringUtil.numberToThousand(this.copper, 2);
  }
  getGoldString(): string {
    return StringUtil.numberToThousand(this.gold, 2);
  }
  getSilverString(): string {
    return StringUtil.numberToThousand(this.silver, 2);
  }

  /**
   * The second part of a value divided by bars: "5|30" would give 30. The row must exist, and
   * without a second part the result is NaN.
   */
  getMaxPower(): number {
    return Number.parseInt(GlobalConfigData.getDataById(2)!.value.split('|')[1], 10);
  }

  // Levels and the guide.

  get shopLevel(): number {
    return this.usr.shopLevel;
  }
  /**
   * Goes through setShopLevel, so a plain assignment runs the rules for a new level.
   */
  set shopLevel(level: number) {
    setShopLevel(this, level);
  }

  get guideStep(): number {
    return this.usr.guideStep;
  }
  /**
   * Reports the step on every assignment, even when it is the same as before.
   */
  set guideStep(step: number) {
    this.usr.guideStep = step;
    SdkMgr.TrackGuide(step);
  }

  addAdventureExp(n: number): void {
    gainAdventureExp(this, n);
  }
  addGamePassExp(n: number): void {
    gainGamePassExp(this, n);
  }
  unlockSupterGift(): void {
    offerShopGifts(this.map);
  }
  unlockAdvenSuperGift(): void {
    offerAdventureGifts(this.map);
  }
  setGiftBuy(giftId: number): void {
    closeGift(this.map, giftId);
  }

  // Rewards and unlock conditions.

  /** Shows the rewards; they are granted when the player closes the pop-up. */
  GetCommonReward(rewards: string, callback: (() => void) | null = null): void {
    services.gui.open(UIID.CommonRewardGetView, { reward: readRewards(rewards), callback });
  }
  /**
   * Grants one item directly, whereas GetCommonReward only hands the parsed list to the pop-up.
   */
  dealReward(item: RewardItem): void {
    grant(this, item);
  }
  RandomWeight(weights: readonly number[]): number {
    return randomWeight(weights);
  }

  checkUnlockByLimit(condition: string): boolean {
    return isUnlocked(this.map, condition);
  }
  GetDescByLimitType(condition: string): string {
    return conditionText(condition);
  }
  refrshUnlockStateByLimit(): void {
    openWhatIsDue(this);
  }

  // Prices and times of the restaurant. They are worked out when they are asked for, so none is ever out of date.

  GetMenuPrice(recipeId: number, stallId: number, foodLevel: FoodLevel): number {
    return menuPrice(this, recipeId, stallId, foodLevel);
  }
  getChefBuff(stallId: number): number {
    return chefSkinValue(this.map, stallId);
  }
  getDenglongBuff(kind: number): number {
    return lanternValue(this.map, kind);
  }
  GetCookingTime(recipeId: number, stallId: number): number {
    return cookingTime(this, recipeId, stallId);
  }
  GetGuestInterval(): number {
    return guestInterval(this);
  }
  /**
   * The same figure as GetGuestInterval(), for code that reads it as a property.
   */
  get guesetInterval(): number {
    return guestInterval(this);
  }
  /**
   * A time, like washSpeed: smaller means quicker work. transportSpeed is a rate, where larger is
   * quicker.
   */
  get cutFoodSpeed(): number {
    return cuttingTime(this);
  }
  get washSpeed(): number {
    return washingTime(this);
  }
  get transportSpeed(): number {
    return beltPointsPerSecond(this);
  }
  /** The most cut plates that wait. */
  get savePlateNum(): number {
    return starSum(this.map, Facility.Cutting, AttType.FoodSaveNum);
  }
  /** The bowls that wait for washing before the belt stops. */
  get dirtyPoolNum(): number {
    return starSum(this.map, Facility.Wash, AttType.DishSaveNum);
  }

  // Recipes and their materials.

  getSaveMenuInfoById(recipeId: number): SaveMenu | undefined {
    return byId(this.map.menus, recipeId);
  }
  get isFoodUnlimit(): boolean {
    return this.usr.unlimitFoodTime > 0;
  }
  /** The ice box's room. */
  get iceBoxNum(): number {
    return this.usr.iceboxContentNum + this.usr.iceboxUpNum;
  }
  /**
   * Answers with the number from lackOf, not with a boolean.
   */
  judgeIsEnough(recipeId: number): number {
    return lackOf(this, recipeId);
  }
  /**
   * Also takes the materials, so it must not serve as a mere check; judgeIsEnough is for that.
   */
  judgeIsMaterialEnoughAndConsume(recipeId: number): number {
    return takeMaterials(this, recipeId);
  }
  judgeAutoGetMetarial(): void {
    buyRunOut(this);
  }
  AddFoodInventoryNum(foodId: number, count: number): void {
    addStock(this, foodId, count);
  }
  /**
   * Hands out the saved list itself, so what a caller changes in it changes the saved game.
   */
  GetRestockData(): RestockFoodInfo[] {
    return this.map.restockFoodList;
  }
  RefreshRestockData(): void {
    rollRestockOffers(this);
  }
  /**
   * Keeps the best of each figure: the highest score and level, the lowest discount. With 80, 2
   * and 90 saved, a result of 70, 3 and 85 leaves 80, 3 and 85.
   */
  RefreshMarketInfo(marketId: number, score: number, level: number, discount?: number): void {
    const market = byId(this.map.markets, marketId);
    if (market) {
      market.maxScore = Math.max(market.maxScore, score);
      market.marketLevel = Math.max(market.marketLevel, level);
      // A discount that is left out or NaN keeps the saved one; Math.min would otherwise store
      // NaN.
      if (Number.isFinite(discount)) market.discount = Math.min(market.discount, discount!);
      services.message.dispatchEvent(GameEvent.RefreshMarketScore);
    }
    // Runs even when the market is unknown.
    neighbours.tasks.refreshTaskProgress();
  }

  // Guests and their reviews.

  guestAddExp(guestId: number): void {
    // The entry is changed in place, which relies on byId returning the saved object and not a
    // copy.
    const guest = byId(this.map.guests, guestId);
    if (!guest) return;
    guest.exp++;
    services.message.dispatchEvent(GameEvent.RefreshGuestExp, guestId);
    services.message.dispatchEvent(GameEvent.RefreshRedPoint);
  }
  /**
   * Does not check whether the experience suffices; the caller decides that. Any surplus is lost:
   * level 3 with 12 points becomes level 4 with 0.
   */
  GuestAddLevel(guestId: number): void {
    const guest = byId(this.map.guests, guestId);
    if (!guest) return;
    guest.level++;
    guest.exp = 0;
    services.message.dispatchEvent(GameEvent.RefreshGuestExp, guestId);
    // Has to follow the raise, so that conditions and tasks are judged by the new level.
    this.refrshUnlockStateByLimit();
    neighbours.tasks.refreshTaskProgress();
  }
  addEvaluate(guestId: number, evaluateId: number, isGood: boolean, menuId: number): void {
    // The review is stored before the clock counts, so the clock is given a map that already
    // contains it.
    addReview(this.map, new SaveEvaluateInfo(guestId, evaluateId, isGood, menuId));
    this.reviewClock.count(this.map);
  }
  getEvaGoodPer(): number {
    return goodShare(this.map);
  }

  // Facilities, shopkeepers and treasures.

  StallUpgradeLevel(facilityId: number): void {
    raiseLevel(this, facilityId);
  }
  StallUpgradeStar(facilityId: number): void {
    raiseStar(this, facilityId);
  }
  refrshDecorate(): void {
    openStyles(this.map);
  }
  unlockKeeper(keeperId: number): void {
    // Without "this" the name means the imported function, so the method does not call itself.
    unlockKeeper(this.map.saveKeeper, keeperId);
  }
  switchShopKeeper(slot: number, keeperId: number): void {
    seatKeeper(this.map.saveKeeper, slot, keeperId);
  }
  refreshSkillList(): void {
    applySkills(this.map.saveKeeper);
  }
  refreshKeeperCollectData(skill: number, amount: number): void {
    collect(this.map.saveKeeper, skill, amount);
  }
  /**
   * Unlike the prices and times above, the bonuses are kept in fields, so this has to run again
   * when the treasures change.
   */
  refreshTreasureAttData(): void {
    refreshTreasureBonuses(this);
  }

  resetSaveDay(): void {
    beginDay(this.map);
  }
}
