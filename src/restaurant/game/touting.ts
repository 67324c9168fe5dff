import type { SaveLanke } from '../../account/save/restaurant';
import { AttractLevelConfigData } from '../../tables/AttractLevelConfigData';

/** Whether a guest of the burst comes in this second; to a closed street nobody comes. */
export function sendsGuest({ level, lankeColdTime }: SaveLanke): boolean {
  const row = AttractLevelConfigData.getDataById(level);
  return !!row && lankeColdTime > 0 && lankeColdTime % Math.floor(60 / row.attractGuest) === 0;
}

/** Ends the burst, and brings uses back. */
export function advanceTouting(touting: SaveLanke, seconds: number): void {
  touting.lankeColdTime = Math.max(0, touting.lankeColdTime - seconds);
  const row = AttractLevelConfigData.getDataById(touting.level);
  if (!row || touting.resumeTime <= 0) return;
  if (touting.resumeTime > seconds) {
    touting.resumeTime -= seconds;
    return;
  }
  const rest = seconds - touting.resumeTime;
  touting.canUseNum = Math.min(row.maxTimes, touting.canUseNum + 1 + Math.floor(rest / row.timeValue));
  touting.resumeTime = touting.canUseNum < row.maxTimes ? row.timeValue - (rest % row.timeValue) : 0;
}
