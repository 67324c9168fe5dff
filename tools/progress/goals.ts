/*
 * Drives the simulated player through the main tasks: each call of second() looks up the present
 * task, does what it can towards it, and once it is fulfilled grants the reward and moves on by
 * one. Purchases and upgrades go through the manager, apart from opening a stall, which is paid
 * here. Achievements are claimed by a separate call and don't move the main task.
 */
import { TaskConfigData } from '../../src/tables/TaskConfigData';
import type { Manager } from './Manager';
import type { Player } from './Player';
import type { Street } from './Street';

/** Task kinds of the restaurant; all others belong to the adventure or take a single tap. */
enum Kind {
  /**
   * The numbers must match the first entry of a task's values in the tables.
   */
  facilityLevel = 2,
  facilityStar = 3,
  serveGuests = 4,
  guestFavour = 6,
  unlockRecipe = 7,
  recipeLevel = 8,
  purchases = 9,
  guestReward = 16,
  challenges = 18,
  recipeCount = 26,
  warehouse = 31,
}

const achievement = 4;

/** Works on the main task at hand and passes on to the next when it is done. */
export class Goals {
  /**
   * Totals at the start of the present task; only what comes on top counts towards it.
   */
  private served = 0;
  private bought = 0;
  private readonly claimed = new Set<number>();

  constructor(
    private readonly player: Player,
    private readonly street: Street,
    private readonly manager: Manager,
  ) {}

  /** The task's goal as the tables write it, for the report. */
  get current(): string {
    return TaskConfigData.getMainTaskById(this.player.mainTask)?.taskValue ?? '';
  }

  /** The achievements that feed the restaurant: challenges give bags, recipe levels give hearts. */
  claimAchievements(): void {
    for (const task of TaskConfigData.getAllData()) {
      const [kind, a, b] = task._taskValues;
      if (task.taskType !== achievement || this.claimed.has(task.id)) continue;
      // For recipes the count comes before the level: the values 26, 3, 10 ask for three open
      // recipes of level 10 or more.
      if (
        (kind === Kind.challenges && this.manager.challenges >= b) ||
        (kind === Kind.recipeCount && this.recipesAt(b) >= a)
      ) {
        // Remembered by id, since the condition stays true and would pay the reward at every later
        // call.
        this.claimed.add(task.id);
        this.manager.grant(task.taskReward);
      }
    }
  }

  private recipesAt(level: number): number {
    return this.player.openRecipes.filter((recipe) => recipe.level >= level).length;
  }

  second(): void {
    const task = TaskConfigData.getMainTaskById(this.player.mainTask);
    if (!task || !this.reached(task._taskValues)) return;
    this.manager.grant(task.taskReward);
    this.player.mainTask += 1;
    // Without new baselines, guests and purchases of earlier tasks would count again for the next
    // one.
    this.served = this.street.diary.served;
    this.bought = this.manager.purchases;
  }

  /**
   * More than a test: it spends what the player has on the goal, so calling it twice can buy
   * twice.
   */
  private reached([kind, a, b]: readonly number[]): boolean {
    const { player, manager } = this;
    const facility = player.facilities.get(a);
    switch (kind) {
      case Kind.facilityLevel:
        if (!facility!.open) this.buyStall(a);
        // The loop has no body; raising happens in its condition and stops at the goal or at the
        // first refusal.
        while (facility!.level < b && manager.raiseFacility(facility!));
        return facility!.open && facility!.level >= b;
      case Kind.facilityStar:
        while (facility!.star < b && manager.raiseFacility(facility!));
        return facility!.star >= b;
      case Kind.serveGuests:
        return this.street.diary.served - this.served >= b;
      case Kind.guestFavour:
        return player.guests.get(a)!.level >= b;
      case Kind.guestReward:
        // Strictly greater, unlike the favour task above: with b at 3 the guest must have reached
        // level 4.
        return player.guests.get(a)!.level > b;
      case Kind.unlockRecipe:
        if (!player.recipes.get(b)!.open) manager.research(b);
        return player.recipes.get(b)!.open;
      case Kind.recipeLevel:
        // One try per call, so a recipe several levels short needs several seconds.
        if (player.recipes.get(a)!.level < b) manager.raiseRecipe(player.recipes.get(a)!);
        return player.recipes.get(a)!.level >= b;
      case Kind.purchases:
        return manager.purchases - this.bought >= b;
      case Kind.challenges:
        // The task counts as done after one challenge, whatever comes of it.
        manager.challenge();
        return true;
      case Kind.recipeCount:
        return this.recipesAt(b) >= a;
      case Kind.warehouse:
        if (player.warehouseStep <= b) manager.extendWarehouse();
        return player.warehouseStep > b;
      default:
        return true;
    }
  }

  private buyStall(id: number): void {
    const stall = this.player.facilities.get(id)!;
    const cost = Number(stall.row.getUnlockConsume());
    // Too little copper leaves the stall closed, and the next second tries again.
    if (this.player.copper < cost) return;
    this.player.copper -= cost;
    this.player.openStall(stall);
  }
}
