import { neighbours } from '../../account/neighbours';
import type { SaveLanke } from '../../account/save/restaurant';
import { AttractLevelConfigData } from '../../tables/AttractLevelConfigData';

export const rowOf = ({ level }: SaveLanke): AttractLevelConfigData =>
  AttractLevelConfigData.getDataById(level)!;

/** Happy guests have brought enough experience, and a further level exists. */
export function canLevelUp({ level, exp }: SaveLanke): boolean {
  const row = AttractLevelConfigData.getDataById(level);
  return !!row && exp >= row.exp && level < AttractLevelConfigData.getAllData().length;
}

const burstSeconds = 60;

/** Sends the criers out for a minute, if a use is left. */
export function callGuests(touting: SaveLanke): boolean {
  if (touting.canUseNum <= 0) return false;
  touting.totalWorkNum++;
  touting.canUseNum--;
  touting.lankeColdTime = burstSeconds;
  if (touting.resumeTime <= 0) touting.resumeTime = rowOf(touting).timeValue;
  neighbours.tasks.refreshTaskProgress();
  return true;
}

/** The new level begins with all its uses. */
export function levelUp(touting: SaveLanke): boolean {
  if (!canLevelUp(touting)) return false;
  touting.level++;
  touting.exp = 0;
  touting.resumeTime = 0;
  touting.canUseNum = rowOf(touting).maxTimes;
  neighbours.tasks.refreshTaskProgress();
  return true;
}
