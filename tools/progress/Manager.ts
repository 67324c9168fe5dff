/*
 * Makes the choices of a simulated player: buying materials, collecting rewards, researching
 * recipes and paying for upgrades. It keeps few counters of its own and changes the Player
 * directly, while the Street reports through shortMaterials which ingredients its stalls lack.
 * Each call of second() stands for one second of play and runs the routine work. New days, recipe
 * and facility upgrades and warehouse extensions are not part of that routine and wait for a
 * caller. Rewards of nearly all kinds pass through grant(), which turns them into copper, bags,
 * energy and the like.
 */
import { DropType } from '../../src/core/enums/DropType';
import { GameTool } from '../../src/core/GameTool';
import { StringUtil } from '../../src/core/StringUtil';
import { CatSummaryConfigData } from '../../src/tables/CatSummaryConfigData';
import { ConsumeConfigData } from '../../src/tables/ConsumeConfigData';
import { FoodConfigData } from '../../src/tables/FoodConfigData';
import { GlobalConfigData } from '../../src/tables/GlobalConfigData';
import { GodownConfigData } from '../../src/tables/GodownConfigData';
import { numberList } from '../../src/tables/lists';
import { itemNumbers } from '../../src/tables/rewards';
import { TaskConfigData } from '../../src/tables/TaskConfigData';
import { TreasureConfigData } from '../../src/tables/TreasureConfigData';
import { WareSummaryConfigData } from '../../src/tables/WareSummaryConfigData';
import type { Facility, Player, Recipe } from './Player';
import type { Street } from './Street';

interface Offer {
  id: number;
  count: number;
}

/**
 * The full price of the whole pack; the market's percentage is taken off when buying.
 */
const offerPrice = ({ id, count }: Offer) => FoodConfigData.getDataById(id)!.price * count;

/** The task family of every day. */
const daily = 2;
/** A procurement challenge now and then, in seconds. */
const challengeEvery = 900;

/** What a sensible player does between two looks at the street. */
export class Manager {
  purchases = 0;
  challenges = 0;
  private offers: Offer[] = [];
  /**
   * Seconds until new offers are rolled. Starting at 0 makes the first restock roll at once.
   */
  private renewal = 0;
  private sinceChallenge = 0;

  constructor(
    private readonly player: Player,
    private readonly street: Street,
  ) {}

  /** Keeps what the restaurant can use of a reward. */
  grant(reward: string): void {
    const { player } = this;
    // The middle number is skipped, and a type without a branch below brings nothing. Treasure
    // tools lead to hunt(), which may call back here with the item found.
    const [type, , count] = itemNumbers(reward);
    if (type === DropType.copper) player.copper += count;
    else if (type === DropType.shopGold) player.copper += count * player.shop.adGoldValue1;
    else if (type === DropType.bag) player.bags += count;
    else if (type === DropType.refershCard) player.refreshCards += count;
    else if (type === DropType.inspiration) player.inspiration += count;
    else if (type === DropType.energy) player.energy += count;
    else if (type === DropType.treasureTool) for (let i = 0; i < count; i++) this.hunt();
  }

  /** A treasure hunt brings a treasure or an item, each by its weight. */
  private hunt(): void {
    const weights = numberList(GlobalConfigData.getDataById(39)!.value);
    const items = StringUtil.stringToArray2(GlobalConfigData.getDataById(38)!.value);
    const treasures = TreasureConfigData.getAllData().filter(({ getLimit }) => this.player.meets(getLimit));
    // Items come first in the joint list and treasures after them, so the index tells which was
    // drawn. This needs as many weights in row 39 as there are items in row 38.
    const found = GameTool.randomWeigthList([...weights, ...treasures.map(({ getRandom }) => getRandom)]);
    // With 3 items, indexes 0 to 2 grant one; from 3 on a treasure was found, which adds nothing
    // to the player here.
    if (found < items.length) this.grant(items[found]);
  }

  /** Practice lifts the market's level by one each time. */
  challenge(): void {
    this.challenges += 1;
    // The level doubles as the index of the next prize. Past the end of the list there is no prize
    // and the level stays, though the challenge still counts.
    const prize = this.player.market._levelRewardList[this.player.marketLevel];
    if (!prize) return;
    this.grant([prize.type, 0, prize.rewardNum].join('-'));
    this.player.marketLevel += 1;
  }

  /** What each new day brings to somebody who signs in, does the daily tasks and watches no adverts. */
  newDay(day: number): void {
    const signIn = GlobalConfigData.getDataById(day <= 7 ? 15 : 47)!.value.split('|');
    // Days count from 1. Day 3 takes entry 2 of the first week's list, and day 10 takes entry 2 of
    // the later one, which repeats every seven days.
    this.grant(signIn[(day - 1) % 7]);
    for (const task of TaskConfigData.getAllData()) if (task.taskType === daily) this.grant(task.taskReward);
    for (const reward of GlobalConfigData.getDailyTaskReward()) this.grant(reward);
    this.player.energy += CatSummaryConfigData.getDataById(this.player.boxLevel)!.maxHeart;
  }

  second(): void {
    if (++this.sinceChallenge >= challengeEvery) {
      this.sinceChallenge = 0;
      this.challenge();
    }
    // Materials have first call on the copper. Hearts and guest boxes come before research, so
    // that their rewards can pay for it in the same second.
    this.restock();
    this.collectHearts();
    this.openGuestBoxes();
    this.research();
  }

  private restock(): void {
    const { player, street } = this;
    // A card is spent only when a stall is short and no offer helps, which includes an empty list.
    // Setting the renewal to 0 forces the roll just below.
    if (street.shortMaterials.size > 0 && player.refreshCards > 0 && this.offersUseless()) {
      player.refreshCards -= 1;
      this.renewal = 0;
    }
    if (--this.renewal <= 0) {
      this.renewal = player.market.refresh;
      this.offers = this.rollOffers();
    }
    // Levels 0 and 1 share the first percentage; level 3 takes the third.
    const percent = player.market._discountList[Math.max(0, player.marketLevel - 1)];
    // The scarcest first, and never so much of one material that no room is left for the others.
    const needed = new Set(player.openRecipes.flatMap(({ row }) => row.makeConsumeIdList));
    // Room for 120 and 6 needed materials make a share of 20. It only decides what is wanted: a
    // pack may lift the stock above it.
    const share = (player.market.capacity + player.warehouseExtra) / needed.size;
    const wanted = this.offers.filter(({ id }) => needed.has(id) && player.stock.get(id)! < share);
    wanted.sort((a, b) => player.stock.get(a.id)! - player.stock.get(b.id)!);
    // The wanted list is a copy, so bought packs can be taken out of the offers during the loop. A
    // pack too big or too dear is passed over, as a later one may still fit.
    for (const offer of wanted) {
      const cost = Math.floor((offerPrice(offer) * percent) / 100);
      if (offer.count > player.room || cost > player.copper) continue;
      player.copper -= cost;
      player.stock.set(offer.id, player.stock.get(offer.id)! + offer.count);
      // Cleared even if the pack is too small for the dish; the street adds the material again
      // when the stall still lacks it.
      street.shortMaterials.delete(offer.id);
      this.offers.splice(this.offers.indexOf(offer), 1);
      this.purchases += 1;
    }
  }

  /** True when none of the offers is a material that a stall waits for. */
  private offersUseless(): boolean {
    return !this.offers.some(({ id }) => this.street.shortMaterials.has(id));
  }

  private rollOffers(): Offer[] {
    const { player, street } = this;
    const short = [...street.shortMaterials];
    const needed = [...new Set(player.openRecipes.flatMap(({ row }) => row.makeConsumeIdList))];
    const all = [...player.stock.keys()];
    const counts = numberList(player.market.foodNumber);
    return player.market._fieldType.map((kind) => {
      // Kinds up to 2 draw from what is short, or from the needed materials when nothing is; kind
      // 3 draws from the needed ones, higher kinds from all in stock, even at a count of 0.
      const pool = kind <= 2 && short.length ? short : kind <= 3 ? needed : all;
      return { id: GameTool.randArray(pool)!, count: GameTool.randArray(counts)! };
    });
  }

  private collectHearts(): void {
    const { player } = this;
    const box = CatSummaryConfigData.getDataById(player.boxLevel)!;
    // The street caps the hearts at this same maximum, so the box waits there until it is emptied
    // here.
    if (player.hearts < box.maxHeart) return;
    this.grant(box.maxReward);
    player.energy += player.hearts;
    player.boxExp += player.hearts;
    player.hearts = 0;
    // Experience beyond the threshold is dropped: 120 against 100 leaves 0. At the last level it
    // goes on adding up without effect.
    if (player.boxExp >= box.catExp && CatSummaryConfigData.getDataById(player.boxLevel + 1)) {
      player.boxLevel += 1;
      player.boxExp = 0;
    }
  }

  private openGuestBoxes(): void {
    for (const guest of this.player.guests.values()) {
      guest.open ||= this.player.meets(guest.row.limit);
      // Levels start at 1 and the lists at 0, hence the minus one. Points start again from 0 after
      // a rise, so a guest gains at most one level in a call.
      if (guest.level >= guest.row.maxLevel || guest.points < guest.row._expList[guest.level - 1]) continue;
      this.grant(guest.row._rewardList[guest.level - 1]);
      guest.level += 1;
      guest.points = 0;
    }
    const chest = WareSummaryConfigData.getDataById(this.player.recipeBoxLevel);
    // Stars are the summed levels of the recipes that can be cooked, so levels 1, 2 and 4 make 7.
    // A chest needs them but doesn't use them up.
    const stars = this.player.openRecipes.reduce((sum, { level }) => sum + level, 0);
    if (!chest || stars < chest.needStars) return;
    this.grant(chest.levelReward);
    this.player.recipeBoxLevel += 1;
  }

  /** Tries the first recipe that can be afforded without emptying the purse; a wanted one at any price. */
  research(wanted?: number): void {
    const { player } = this;
    // Takes the first match in table order. Without a wanted recipe the purse must hold three
    // times the price: one for 200 copper waits for 600.
    const recipe = [...player.recipes.values()].find(
      ({ open, row }) =>
        !open &&
        (wanted === undefined || row.id === wanted) &&
        row.openLimit !== '0' &&
        player.facilities.get(row.madeType)!.open &&
        player.meets(row.openLimit) &&
        player.inspiration >= row.consumeIns &&
        player.copper >= row.consumeCopper * (wanted === undefined ? 3 : 1),
    );
    if (!recipe) return;
    // Paid before the draw, so a failed try costs as much as a successful one.
    player.copper -= recipe.row.consumeCopper;
    player.inspiration -= recipe.row.consumeIns;
    const { trueFood, falseFood, failAdd } = recipe.row;
    // Two failures with a failAdd of 0.125, a trueFood of 0.125 and a falseFood of 0 give 0.25 +
    // 0.25, a chance of 50.
    const chance = Math.min(100, Math.floor(100 * (recipe.failed * failAdd + 2 * trueFood + 2 * falseFood)));
    if (GameTool.randInt(0, 100) <= chance) recipe.open = true;
    else recipe.failed += 1;
  }

  raiseRecipe(recipe: Recipe): void {
    // Grows with the present level: base 10 and 5 per level cost 25 at level 3.
    const cost = recipe.row.baseUPConsume + recipe.row.levelUpConsume * recipe.level;
    if (!recipe.open || recipe.level >= this.player.shop.maxMenu || this.player.energy < cost) return;
    this.player.energy -= cost;
    recipe.level += 1;
  }

  /** The copper for a facility's next level or star; none when it cannot rise now. */
  nextPrice({ row, open, level, star }: Facility): number | undefined {
    if (!open || star >= row._maxlv) return undefined;
    // At the level that closes a rank the next step is a star. This comes before the shop's level
    // limit, which therefore doesn't hold back a star.
    if (level === row._rankValue[star]) return this.priceOf(row.rankUpConsume, star + 1);
    return level > this.player.shop.facilities1MaxLv ? undefined : this.priceOf(row.lvUpConsume, level);
  }

  /** One level or star; false when the copper is short. */
  raiseFacility(facility: Facility): boolean {
    const cost = this.nextPrice(facility);
    // Undefined is tested by itself, since it means that no rise is possible, whereas a price of 0
    // would be valid.
    if (cost === undefined || cost > this.player.copper) return false;
    this.player.copper -= cost;
    // Must compare the old level, so it stands before the level changes. With ranks at 25 and 50,
    // a star at 25 also brings level 26, while the last one at 50 leaves the level at 50.
    if (facility.level === facility.row._rankValue[facility.star]) facility.star += 1;
    facility.level = Math.min(facility.level + 1, facility.row._rankValue.at(-1)!);
    return true;
  }

  extendWarehouse(): void {
    const { player } = this;
    const step = GodownConfigData.getDataById(player.warehouseStep);
    // After the last step there is no row, and the warehouse stays as it is.
    if (!step || player.bags < step.upConsume) return;
    player.bags -= step.upConsume;
    player.warehouseExtra += step.upNumber;
    player.warehouseStep += 1;
  }

  private priceOf(list: number, level: number): number {
    // The list must have a row for this level, as there is no fallback price.
    return Number(ConsumeConfigData.getConsumeData(list, level)!.typeValue);
  }
}
