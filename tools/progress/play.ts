/*
 * Simulates the restaurant second by second and yields one stage for each shop level finished.
 * Street, manager and goals work on the same player, so what one earns the next can spend within
 * the same second. The generator pauses at each stage, and the shop level rises only when the next
 * one is asked for.
 */
import { ShopLevelConfigData } from '../../src/tables/ShopLevelConfigData';
import { Goals } from './goals';
import { Manager } from './Manager';
import { Player } from './Player';
import { type Diary, Street } from './Street';

export interface Stage {
  level: number;
  minutes: number;
  diary: Diary;
  recipes: number;
  energy: number;
  inspiration: number;
  room: number;
  tasks: { id: number; goal: string; minutes: number }[];
}

/** How long somebody plays a day. */
const secondsADay = 2 * 60 * 60;
/** Nobody plays on when a level takes this long: the tables hold a dead end. */
const patienceMinutes = 7 * 24 * 60;

/** Spends what is left over where it helps: cheap facility levels and the cheapest recipe level. */
function improve(player: Player, manager: Manager): void {
  // Cheap means below a tenth of the copper: with 1000 in hand, 99 is spent and 100 is not. A
  // facility without a next price is passed over.
  for (const facility of player.facilities.values())
    if ((manager.nextPrice(facility) ?? Number.POSITIVE_INFINITY) < player.copper / 10)
      manager.raiseFacility(facility);
  const recipes = player.openRecipes.filter(({ level }) => level < player.shop.maxMenu);
  const cheapest = recipes.sort((a, b) => a.row.baseUPConsume * a.level - b.row.baseUPConsume * b.level)[0];
  if (cheapest) manager.raiseRecipe(cheapest);
  manager.extendWarehouse();
}

/** Plays level after level up to the highest. */
export function* play(): Generator<Stage> {
  const player = new Player();
  const street = new Street(player);
  const manager = new Manager(player, street);
  const goals = new Goals(player, street, manager);
  let firstTask = 1;
  let played = 0;

  for (const { id: level, isUnlock } of ShopLevelConfigData.getAllData()) {
    // Here isUnlock is the number of tasks in the level: starting at task 1, a value of 8 ends it
    // at task 9. Zero ends the whole game.
    if (isUnlock === 0) return;
    const tasks: Stage['tasks'] = [];
    // A copy, because the diary keeps counting on over all levels.
    const before = { ...street.diary };
    let seconds = 0;
    let taskStart = 0;
    while (player.mainTask < firstTask + isUnlock) {
      seconds += 1;
      // Counted over all levels, so a day of 7200 seconds may span several of them.
      if (++played % secondsADay === 0) manager.newDay(played / secondsADay);
      if (seconds > patienceMinutes * 60)
        throw new Error(`Shop level ${level} stands still at task ${player.mainTask}: ${goals.current}`);
      street.second();
      manager.second();
      if (seconds % 10 === 0) improve(player, manager);
      if (seconds % 60 === 0) goals.claimAchievements();
      // Number and goal are read first, because goals.second() may move on to the next task.
      const { mainTask: id } = player;
      const goal = goals.current;
      goals.second();
      if (player.mainTask > id) {
        tasks.push({ id, goal, minutes: (seconds - taskStart) / 60 });
        taskStart = seconds;
      }
    }
    firstTask += isUnlock;
    const diary = Object.fromEntries(
      Object.entries(street.diary).map(([key, total]) => [key, total - before[key as keyof Diary]]),
    ) as unknown as Diary;
    const { energy, inspiration } = player;
    const room = player.market.capacity + player.warehouseExtra;
    yield {
      level,
      minutes: seconds / 60,
      diary,
      recipes: player.openRecipes.length,
      energy,
      inspiration,
      room,
      tasks,
    };
    player.shopLevel += 1;
    for (const reward of player.shop.rewardList) manager.grant(reward);
  }
}
