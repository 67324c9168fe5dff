import { type TerritoryInfo, TerritoryRecordInfo } from '../../account/save/territory';
import { adventureInfo } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import type { RewardItem } from '../../core/RewardItem';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { disarm } from './looting';
import { randomOpponent } from './opponents';
import { freeServants, rowOf } from './race';

const records = 10;

export function addTerritoryRecord(slot: TerritoryInfo): void {
  const { recordInfos } = adventureInfo();
  if (recordInfos.length >= records) recordInfos.shift();
  const winner = slot.isSelfWin ? null : randomOpponent(slot.robotInfo ?? undefined);
  recordInfos.push(
    new TerritoryRecordInfo(slot.isSelfWin, winner, services.timer.getLocalTime(), rowOf(slot).reward),
  );
}

/** An opponent is under attack only while servants stand on one of his slots. */
export function leaveOpponent(slot: TerritoryInfo): void {
  if (slot.isSelf) return;
  disarm(slot);
  const adventure = adventureInfo();
  adventure.beLootRobots = adventure.beLootRobots.filter(
    ({ territoryInfos }) =>
      !territoryInfos.includes(slot) || territoryInfos.some(({ owner }) => owner.length),
  );
}

/** Closes a race that is over, and answers what it brings. */
function settle(slot: TerritoryInfo): RewardItem[] {
  addTerritoryRecord(slot);
  freeServants(slot);
  slot.looter = [];
  slot.isNull = true;
  leaveOpponent(slot);
  return slot.isSelfWin ? [rowOf(slot).reward!] : [];
}

/** Closes the races that are over, lost ones silently, and pays for all that were won at once. */
export function settleRaces(slots: readonly TerritoryInfo[]): void {
  const over = slots.filter(({ isNull, needTime }) => !isNull && needTime === 0);
  if (!over.length) return;
  const lost = over.filter(({ isSelfWin }) => !isSelfWin);
  const won = over.filter(({ isSelfWin }) => isSelfWin);
  const reward = [...lost, ...won].flatMap(settle);
  if (reward.length) services.gui.open(UIID.CommonRewardGetView, { reward });
  services.message.dispatchEvent(GameEvent.RefreshServantNumShow);
  services.message.dispatchEvent(GameEvent.AdventureTerritoryRedDot);
}
