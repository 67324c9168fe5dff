/*
 * Answers how far a task has come and which words fill its text. One table maps each kind of task
 * to a Goal, which reads either the save or a counter handed in by the caller. The public
 * functions progressOf and wordsOf look the kind up and apply the defaults, so a Goal states only
 * where it differs. A null from reached means not done whatever the target, unlike 0, which is an
 * ordinary count.
 */
import { neighbours } from '../account/neighbours';
import { ratingName } from '../account/ratingName';
import { type SaveChefSkin, StateEnum } from '../account/save/restaurant';
import type { SaveUserData } from '../account/save/SaveUserData';
import { ChefConfigData } from '../tables/ChefConfigData';
import { FacilitiesConfigData } from '../tables/FacilitiesConfigData';
import { GuestConfigData } from '../tables/GuestConfigData';
import { byId } from '../tables/lists';
import { MarketConfigData } from '../tables/MarketConfigData';
import { MenuConfigData } from '../tables/MenuConfigData';
import { TaskKind } from '../tables/TaskKind';
import { TreasureConfigData } from '../tables/TreasureConfigData';

/** A task's two numbers, and what its answer may lie in. */
interface Asked {
  /**
   * The meaning of both numbers depends on the kind: the first may be an id, a wanted count or a
   * lowest level, and the second is mostly the target or an id.
   */
  a: number;
  b: number;
  map: SaveUserData;
  /** How often the task's family has counted the kind; null for never. */
  counter: number | null;
}

interface Goal {
  /** How far the player has come; null while the thing asked for is locked or was never done. */
  reached(asked: Asked): number | null;
  /** What must be reached: the second number, unless the goal says otherwise. */
  target?(asked: Asked): number;
  /** What fills the task's text: the second number, unless the goal says otherwise. */
  words?(a: number, b: number): (string | number)[];
}

interface Named {
  getName(): string;
}

const nameOf = (row: Named | undefined): string => row?.getName() ?? '';
const guestName = (id: number): string => nameOf(GuestConfigData.getDataById(id));
const recipeName = (id: number): string => nameOf(MenuConfigData.getDataById(id));
const treasureName = (id: number): string => nameOf(TreasureConfigData.getDataById(id));

/**
 * Hands on the family's counter as it is, null included; the target is then the second number.
 */
const counted: Goal = { reached: ({ counter }) => counter };

/** A goal that is met or not, with no steps between. */
const met = (holds: (asked: Asked) => boolean | undefined, words: Goal['words']): Goal => ({
  // Such a goal reads 0/1 or 1/1. An undefined answer, as from a record that is not in the save,
  // counts as not met.
  reached: (asked) => (holds(asked) ? 1 : 0),
  target: () => 1,
  words,
});

const both = (a: number, b: number): number[] => [a, b];

/**
 * For goals where the first number is a facility's id and the second the level or star to reach. A
 * missing or locked facility gives null, whatever level its record holds.
 */
const ofFacility = (read: 'level' | 'starLv'): Goal => ({
  reached: ({ map, a }) => {
    const facility = byId(map.facilites, a);
    return facility && facility.state !== StateEnum.Lock ? facility[read] : null;
  },
  words: (a, b) => [FacilitiesConfigData.nameOf(a), b],
});

/** So many unlocked records of at least this level. */
const manyOfLevel = (read: 'menus' | 'saveTreasure'): Goal => ({
  // Here the first number is how many and the second the lowest level. With a = 3 and b = 5,
  // unlocked records at levels 4, 5 and 7 give 2 of 3.
  reached: ({ map, b }) => map[read].filter(({ isUnlock, level }) => isUnlock && level >= b).length,
  target: ({ a }) => a,
  words: both,
});

const skinsOf = (chefs: SaveUserData['chefs']): SaveChefSkin[] => chefs.flatMap(({ skins }) => skins);

/**
 * Typed as a full Record, so a new TaskKind does not compile until it has a goal here.
 */
const goals: Record<TaskKind, Goal> = {
  [TaskKind.ReachShopLevel]: { reached: ({ map }) => map.user.shopLevel },
  [TaskKind.FacilityLevel]: ofFacility('level'),
  [TaskKind.FacilityStar]: ofFacility('starLv'),
  [TaskKind.ServeGuests]: counted,
  [TaskKind.UnlockGuest]: met(
    ({ map, b }) => byId(map.guests, b)?.isUnlock,
    (_, b) => [guestName(b)],
  ),
  [TaskKind.GuestFavour]: met(
    ({ map, a, b }) => {
      // The first number is the guest and the second the level, so the progress is 0 or 1 and does
      // not show the levels between.
      const guest = byId(map.guests, a);
      return guest?.isUnlock && guest.level >= b;
    },
    (a, b) => [guestName(a), b],
  ),
  [TaskKind.UnlockRecipe]: met(
    ({ map, b }) => byId(map.menus, b)?.isUnlock,
    (_, b) => [recipeName(b)],
  ),
  [TaskKind.RecipeLevel]: {
    reached: ({ map, a }) => {
      const recipe = byId(map.menus, a);
      // A locked recipe gives null, so its stored level cannot finish the task.
      return recipe?.isUnlock ? recipe.level : null;
    },
    words: (a, b) => [recipeName(a), b],
  },
  [TaskKind.BulkPurchase]: counted,
  [TaskKind.MarketRating]: {
    reached: ({ map, a }) => {
      const market = byId(map.markets, a);
      return market?.isUnlock ? market.marketLevel : null;
    },
    // The level wanted is shown by its rating name, while the progress still compares plain
    // numbers.
    words: (a, b) => [nameOf(MarketConfigData.getDataById(a)), ratingName(b)],
  },
  [TaskKind.ReachAdventureLevel]: { reached: ({ map }) => map.adventureInfo.level },
  // The point that is fought for now is not passed yet.
  [TaskKind.PassAdventurePoint]: { reached: ({ map }) => map.adventureInfo.pointId - 1 },
  [TaskKind.ReachTotalPower]: {
    reached: () => {
      // The total is set before it is read, so the answer does not rest on an older one. Asking
      // for this progress therefore does more than read the save.
      neighbours.adventure.setTotalPower(false);
      return neighbours.adventure.getTotalPower();
    },
  },
  [TaskKind.OpenPots]: counted,
  [TaskKind.CollectCoins]: counted,
  [TaskKind.GuestLevelReward]: met(
    // Taking a level's reward is what raises the level.
    ({ map, a, b }) => (byId(map.guests, a)?.level ?? 0) > b,
    (a, b) => [guestName(a), b],
  ),
  [TaskKind.LuckyCatUses]: counted,
  [TaskKind.ProcurementChallenges]: counted,
  [TaskKind.RecipeUpgrades]: counted,
  [TaskKind.SkinDraws]: counted,
  [TaskKind.ChefSkinInUse]: met(
    ({ map, a, b }) => byId(map.chefs, a)?.curSkin === b,
    (a, b) => [FacilitiesConfigData.nameOf(a), nameOf(ChefConfigData.getDataById(b))],
  ),
  [TaskKind.ChefSkinCount]: {
    // Counts the skins of unlocked chefs only.
    reached: ({ map }) => skinsOf(map.chefs.filter(({ isUnlock }) => isUnlock)).length,
  },
  [TaskKind.ChefSkinStarCount]: {
    // The roles are the reverse of manyOfLevel: the first number is the lowest star level and the
    // second the count. With a = 2 and b = 3, three skins at level 2 or more finish the task.
    reached: ({ map, a }) => skinsOf(map.chefs).filter(({ startLevel }) => startLevel >= a).length,
    words: both,
  },
  [TaskKind.HeartEnergyClaims]: counted,
  [TaskKind.GoodReviewMinutes]: {
    // The counter runs in seconds and is rounded down, so 150 gives 2 minutes. The check in front
    // keeps null as null, where dividing it would give 0.
    reached: ({ counter }) => counter && Math.floor(counter / 60),
    words: both,
  },
  [TaskKind.RecipeLevelCount]: manyOfLevel('menus'),
  [TaskKind.UnlockTreasure]: met(
    ({ map, b }) => byId(map.saveTreasure, b)?.isUnlock,
    (_, b) => [treasureName(b)],
  ),
  [TaskKind.TreasureStarLevel]: {
    // A treasure without a record gives null and not 0.
    reached: ({ map, a }) => byId(map.saveTreasure, a)?.level ?? null,
    words: (a, b) => [treasureName(a), b],
  },
  [TaskKind.TreasureStarCount]: manyOfLevel('saveTreasure'),
  [TaskKind.TreasureHunts]: counted,
  // Counts from 1.
  [TaskKind.WarehouseExpansions]: { reached: ({ map }) => map.user.bagUpgradeNum - 1 },
  [TaskKind.KeeperWorkStarts]: counted,
  [TaskKind.ReachKeeperLevel]: { reached: ({ map }) => map.saveKeeper.level },
  [TaskKind.SpeedUps]: counted,
  [TaskKind.ToutingStarts]: { reached: ({ map }) => map.saveLanke.totalWorkNum },
  [TaskKind.ReachToutingLevel]: { reached: ({ map }) => map.saveLanke.level },
  [TaskKind.ReachBoxLevel]: { reached: ({ map }) => map.adventureInfo.boxLevel },
  [TaskKind.BlackMarketBuys]: counted,
};

export interface Progress {
  /**
   * Shows 0 where reached gave null, so read isDone rather than comparing the two numbers.
   */
  current: number;
  target: number;
  isDone: boolean;
}

export function progressOf(kind: number, asked: Asked): Progress {
  // The kind arrives as a plain number and may not be in the table; the cast brings back the
  // undefined that the Record type hides.
  const goal = goals[kind as TaskKind] as Goal | undefined;
  if (!goal) return { current: 0, target: 0, isDone: false };
  const reached = goal.reached(asked);
  const target = goal.target?.(asked) ?? asked.b;
  // The null check matters when the target is 0 or less: a locked thing has 0 as current and would
  // otherwise pass as done.
  return { current: reached ?? 0, target, isDone: reached !== null && reached >= target };
}

/** What fills the places in a task's text; null for a kind that does not exist. */
export function wordsOf(kind: number, a: number, b: number): (string | number)[] | null {
  const goal = goals[kind as TaskKind] as Goal | undefined;
  // Without words of its own a goal gets only the second number. The null is kept apart from that,
  // so callers can tell an unknown kind from a plain text.
  return goal ? (goal.words?.(a, b) ?? [b]) : null;
}
