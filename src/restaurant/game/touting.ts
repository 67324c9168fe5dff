import type { SaveLanke } from '../../account/save/restaurant';
import { AttractLevelConfigData } from '../../tables/AttractLevelConfigData';

/** One second of touting: sends the guests of a burst, and brings uses back. */
export function tickTouting(touting: SaveLanke, sendGuest: () => void): void {
  const row = AttractLevelConfigData.getDataById(touting.level);
  if (!row) return;
  if (touting.lankeColdTime > 0) {
    if (touting.lankeColdTime % Math.floor(60 / row.attractGuest) === 0) sendGuest();
    touting.lankeColdTime--;
  }
  if (touting.resumeTime <= 0 || --touting.resumeTime > 0) return;
  touting.canUseNum++;
  touting.resumeTime = touting.canUseNum < row.maxTimes ? row.timeValue : 0;
}

/** The same for the seconds away, but nobody came to the closed street. */
export function catchUpTouting(touting: SaveLanke, away: number): void {
  touting.lankeColdTime = Math.max(0, touting.lankeColdTime - away);
  const row = AttractLevelConfigData.getDataById(touting.level);
  if (!row || touting.resumeTime <= 0) return;
  if (touting.resumeTime > away) {
    touting.resumeTime -= away;
    return;
  }
  const rest = away - touting.resumeTime;
  touting.canUseNum = Math.min(row.maxTimes, touting.canUseNum + 1 + Math.floor(rest / row.timeValue));
  touting.resumeTime = touting.canUseNum < row.maxTimes ? row.timeValue - (rest % row.timeValue) : 0;
}
