/*
 * Builds one fixed, half-advanced saved game for tests. It starts from newGame and writes over
 * chosen fields in place, so whatever is not touched keeps the value of a new game. The number of
 * open stalls also decides which recipes and how many chefs are open, which keeps those
 * collections in step.
 */
import { newGame } from '../save/newGame';
import { StateEnum } from '../save/restaurant';
import type { SaveUserData } from '../save/SaveUserData';

/** Every lesson that would begin by itself has been given. */
export const taught = {
  guideStep: 520,
  isMenuGuideFinish: true,
  isHeartGuideFinish: true,
  isCutGuideFinish: true,
  isAdventGuideFinish: true,
  isEventGuideFinish: true,
  isWashGuideFinish: true,
  isChefGuideFinish: true,
  isCEOGuideFinish: true,
  isMergeGuideFinish: true,
};

/** The saved game of someone who has played for a week: four stalls, and of each collection a part. */
export function midGame(): SaveUserData {
  const map = newGame();
  Object.assign(map.user, taught, { shopLevel: 4, mainTaskId: 100, levelStartTaskId: 95 });
  Object.assign(map.user, {
    copper: 1_258_000,
    gold: 688,
    silver: 52_300,
    heartNum: 120,
    totalHeartNum: 900,
  });
  const stalls = 4;
  for (const facility of map.facilites) {
    // With four stalls this passes over ids 5 and 6 only; facilities from 7 on are opened like the
    // first four.
    if (facility.id > stalls && facility.id <= 6) continue;
    Object.assign(facility, { state: StateEnum.Unlock, level: 64, starLv: 1, nowShowStar: 1 });
  }
  for (const recipe of map.menus) {
    // Recipe 3004 gives stall 3 and place 4, so it is opened with a sellNum of 160.
    const [stall, place] = [Math.floor(recipe.id / 1000), recipe.id % 1000];
    if (stall <= stalls && place <= 5)
      Object.assign(recipe, { isUnlock: true, level: 3, sellNum: 40 * place });
  }
  for (const food of map.foods) food.num = 60;
  for (const chef of map.chefs.slice(0, stalls)) Object.assign(chef, { isUnlock: true });
  for (const [i, guest] of map.guests.entries()) {
    // Goes by position in the list, not by id: positions 0, 2, 4, 6 and 8 get levels 1, 3, 5, 2
    // and 4.
    if (i % 2 === 0) Object.assign(guest, { isUnlock: true, level: 1 + (i % 5) });
  }
  for (const treasure of map.saveTreasure.slice(0, 6)) Object.assign(treasure, { isUnlock: true, level: 2 });
  map.saveKeeper.level = 4;
  Object.assign(map.adventureInfo, { level: 24, boxLevel: 5, pointId: 18, hasUnlockPartId: [1, 2, 3] });
  return map;
}
