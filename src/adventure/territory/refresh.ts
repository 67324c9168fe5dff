import { adventureInfo } from '../../account/smc';
import { services } from '../../core/services';
import { disarm } from './looting';
import { newOpponents, rollSlot, rollSlots, rollSuperSlot } from './opponents';
import { settleRaces } from './settlement';

/** The first rewards, and the first opponents, are there when the player first looks for them. */
export function findFirstRewards(): void {
  const adventure = adventureInfo();
  if (!adventure.selfTerritory.length) adventure.selfTerritory = rollSlots(true);
}
export function findFirstOpponents(): void {
  const adventure = adventureInfo();
  if (!adventure.robots.length) adventure.robots = newOpponents();
}

/** Whether new rewards could come; says so when races run on all own slots. */
export function canReroll(): boolean {
  const isAnyFree = adventureInfo().selfTerritory.some(({ needTime }) => needTime <= 0);
  if (!isAnyFree) services.gui.toast('adventure.allRacing', true);
  return isAnyFree;
}

/** New rewards on all own slots without a race; after an advert the first one is a great one. */
export function rerollSlots(isSuper = false): void {
  const { selfTerritory } = adventureInfo();
  settleRaces(selfTerritory);
  let isGreat = isSuper;
  for (const [i, slot] of selfTerritory.entries()) {
    if (slot.needTime > 0) continue;
    disarm(slot);
    selfTerritory[i] = isGreat ? rollSuperSlot(true) : rollSlot(true);
    isGreat = false;
  }
}

/** New rewards without an advert, some times a day; answers whether they came, and says why not. */
export function refreshRewards(): boolean {
  const adventure = adventureInfo();
  if (!canReroll()) return false;
  if (adventure.rewardRefreshCount <= 0) {
    services.gui.toast('lanke.tips12', true);
    return false;
  }
  adventure.rewardRefreshCount--;
  rerollSlots();
  return true;
}

/** Other opponents: some times a day for nothing, and else after an advert. */
export function searchAgain(isPaid: boolean): void {
  const adventure = adventureInfo();
  if (!isPaid && adventure.territorySearchCount <= 0) return;
  if (!isPaid) adventure.territorySearchCount--;
  adventure.robots = newOpponents();
}
