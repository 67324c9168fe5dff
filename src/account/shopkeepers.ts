/*
 * Unlocks shopkeepers, seats them at slots and counts what their skills bring in, all on the saved
 * record that the caller passes. Seating writes the record first, then derives the skills in force
 * from it, and announces the slot last, so that listeners read the new state.
 */
import { GameEvent } from '../core/GameEvent';
import { services } from '../core/services';
import { keyValue } from '../tables/lists';
import { ShopKeeperConfigData } from '../tables/ShopKeeperConfigData';
import { neighbours } from './neighbours';
import { KeeperData, type SaveShopKeeper } from './save/restaurant';

export function unlockKeeper({ unlockKeeper }: SaveShopKeeper, id: number): void {
  // An id that is already unlocked ends here, so listeners and task progress hear of each keeper
  // once.
  if (unlockKeeper.includes(id)) return;
  unlockKeeper.push(id);
  services.message.dispatchEvent(GameEvent.KeeperUnlock, id);
  neighbours.tasks.refreshTaskProgress();
}

export function seatKeeper(keepers: SaveShopKeeper, slot: number, id: number): void {
  const seated = keepers.workingKeeper.find(({ posIndex }) => posIndex === slot);
  if (seated) seated.kepperId = id;
  else keepers.workingKeeper.push(new KeeperData(slot, id));
  applySkills(keepers);
  services.message.dispatchEvent(GameEvent.SwitchKeeper, slot);
}

/** Brings the skills of the seated shopkeepers into force while they work. */
export function applySkills({ workingKeeper }: SaveShopKeeper): void {
  // While no keeper works, the skill list stays as it was.
  if (!neighbours.game.isKeeperWorking) return;
  neighbours.game.skillList = workingKeeper.flatMap(
    ({ kepperId }) => ShopKeeperConfigData.getDataById(kepperId)?.skillType ?? [],
  );
}

/** Keeps count of what a skill brought in. */
export function collect({ collectItem }: SaveShopKeeper, skill: number, amount: number): void {
  const item = collectItem.find(({ key }) => key === skill);
  if (item) item.value += amount;
  else collectItem.push(new keyValue(skill, amount));
}
