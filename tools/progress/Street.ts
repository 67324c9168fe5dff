import { GameTool } from '../../src/core/GameTool';
import { CatSummaryConfigData } from '../../src/tables/CatSummaryConfigData';
import { cookingSeconds, guestsPerMinute, kitchen, price } from './formulas';
import type { Facility, Guest, Player, Recipe } from './Player';

/** How far a plate rides from the cutting station to a stall, about the middle of the street. */
const beltLength = 700;
/** An active player speeds up a cut, a wash or a pan this often, in seconds. */
const tapEvery = 2;

interface Visitor {
  guest: Guest;
  recipe: Recipe;
  /** Seconds left at the head of the queue. */
  patience: number;
}

interface Place {
  queue: Visitor[];
  /** Seconds until the plate that the stall asked for arrives, and until the dish in the pan is done. */
  plate: number;
  cooking: number | undefined;
}

/** Counts of a stretch of play. */
export interface Diary {
  served: number;
  lost: number;
  earned: number;
  /** Seconds in which a stall stood still for want of a material. */
  short: number;
  /** Seconds in which any stall had somebody to cook for. */
  busy: number;
}

/** The restaurant street second by second, without the walking. */
export class Street {
  diary: Diary = { served: 0, lost: 0, earned: 0, short: 0, busy: 0 };
  readonly shortMaterials = new Set<number>();
  private readonly places = new Map<number, Place>();
  private nextGuest = 3;
  private cut = 0;
  private readyPlates = 0;
  private wash = 0;
  private bowls = 0;
  private tap = 0;

  constructor(private readonly player: Player) {}

  second(): void {
    this.nextGuest -= 1;
    while (this.nextGuest <= 0) {
      this.nextGuest += 60 / guestsPerMinute(this.player);
      this.arrive();
    }
    this.shareKitchen();
    for (const stall of this.player.stalls) this.cook(stall, this.placeOf(stall));
  }

  arrive(): void {
    const guest = GameTool.randArray(this.player.openGuests)!;
    const stalls = this.player.stalls;
    const free = stalls.find((stall) => this.placeOf(stall).queue.length === 0);
    const menu = this.player.openRecipes.filter(({ row }) =>
      free ? row.madeType === free.row.id : guest.row._loveWares.includes(row.id),
    );
    const recipe = GameTool.randArray(menu) ?? GameTool.randArray(this.player.openRecipes)!;
    const stall = stalls.find(({ row }) => row.id === recipe.row.madeType)!;
    const { queue } = this.placeOf(stall);
    if (queue.length >= stall.row.waitGuest) this.leave(false);
    else queue.push({ guest, recipe, patience: Math.floor(guest.row.waitTimes * recipe.row.waitTimesValue) });
  }

  private placeOf({ row }: Facility): Place {
    let place = this.places.get(row.id);
    if (!place) {
      place = { queue: [], plate: 0, cooking: undefined };
      this.places.set(row.id, place);
    }
    return place;
  }

  private shareKitchen(): void {
    const { cutSeconds, plates, washSeconds, bowls, beltPace } = kitchen(this.player);
    if (this.readyPlates < plates) this.cut += 1;
    if (this.bowls > 0) this.wash += 1;
    if (++this.tap >= tapEvery) {
      this.tap = 0;
      if (this.bowls > bowls / 2) this.wash = washSeconds;
      else if (this.readyPlates === 0) this.cut = cutSeconds;
    }
    if (this.cut >= cutSeconds) {
      this.cut = 0;
      this.readyPlates += 1;
    }
    if (this.wash >= washSeconds) {
      this.wash = 0;
      this.bowls -= 1;
    }
    // Too many dirty bowls stop the belt for all stalls.
    if (this.bowls > bowls) return;
    for (const place of this.places.values()) {
      if (place.plate > 0) place.plate = Math.max(0, place.plate - 1);
      else if (place.plate < 0 && this.readyPlates > 0) {
        this.readyPlates -= 1;
        place.plate = beltLength / beltPace;
      }
    }
  }

  private cook(stall: Facility, place: Place): void {
    const head = place.queue[0];
    if (!head) return;
    this.diary.busy += 1;
    if (place.cooking === undefined && place.plate === 0 && this.takeMaterials(head.recipe))
      place.cooking = cookingSeconds(stall, head.recipe);
    if (place.cooking !== undefined) place.cooking -= 1;
    head.patience -= 1;
    if (place.cooking !== undefined && place.cooking <= 0) {
      place.queue.shift();
      place.cooking = undefined;
      place.plate = -1;
      this.serve(stall, head);
    } else if (head.patience <= 0) {
      place.queue.shift();
      place.cooking = undefined;
      this.leave(false);
    }
  }

  private takeMaterials({ row }: Recipe): boolean {
    const { stock } = this.player;
    const missing = row.makeConsumeIdList.filter((id) => stock.get(id)! < row.materialConsumeMap.get(id)!);
    for (const id of missing) this.shortMaterials.add(id);
    if (missing.length) {
      this.diary.short += 1;
      return false;
    }
    for (const [id, count] of row.materialConsumeMap) stock.set(id, stock.get(id)! - count);
    return true;
  }

  private serve(stall: Facility, { guest, recipe }: Visitor): void {
    const foodLevel = 1 + GameTool.randomWeigthList(this.player.foodChances(stall.row.id));
    const paid = price(this.player, stall, recipe, foodLevel);
    this.player.copper += paid;
    this.diary.earned += paid;
    this.diary.served += 1;
    this.bowls += 1;
    guest.points += 1;
    const room = CatSummaryConfigData.getDataById(this.player.boxLevel)!.maxHeart;
    this.player.hearts = Math.min(room, this.player.hearts + (foodLevel === 4 ? 2 : 1));
    this.leave(true, guest);
  }

  private leave(happy: boolean, guest: Guest = this.player.openGuests[0]): void {
    if (!happy) this.diary.lost += 1;
    if (GameTool.randFloat(0, 1) > (happy ? guest.row.goodRandom : guest.row.badRandom)) return;
    this.player.reviews.push(happy);
    if (this.player.reviews.length > 30) this.player.reviews.shift();
  }
}
