/*
 * Fills the table that compares a new level with the one before. Whenever the node is switched on,
 * the stored level is read and showLevel writes one config row into four labels for each side;
 * LankeView uses the same function for its own table. The level has to be raised before the node
 * is enabled, because the old side is taken as level - 1.
 */
import { smc } from '../../account/smc';
import { services } from '../../core/services';
import { Component } from '../../engine/scene/Component';
import type { Label } from '../../engine/scene/ui/Label';
import { AttractLevelConfigData, type TableAttractLevel } from '../../tables/AttractLevelConfigData';

/** What the new touting level has brought. */
export class LankeUpgradeNodeCtr extends Component {
  levelPre!: Label;
  levelNow!: Label;
  lankePre!: Label;
  lankeNow!: Label;
  limitPre!: Label;
  limitNow!: Label;
  resumeTimePre!: Label;
  resumeTimeNow!: Label;

  override onEnable(): void {
    const { level } = smc.account.AccountModel.map.saveLanke;
    const { levelPre, levelNow, lankePre, lankeNow, limitPre, limitNow, resumeTimePre, resumeTimeNow } = this;
    showLevel(level - 1, [levelPre, lankePre, limitPre, resumeTimePre]);
    showLevel(level, [levelNow, lankeNow, limitNow, resumeTimeNow]);
  }
}

/** Level, guests, most uses and the time in which one comes back. False when there is no such level. */
export function showLevel(level: number, labels: readonly Label[]): boolean {
  const row = AttractLevelConfigData.getDataById(level);
  // The labels keep their former text here, so the caller has to hide them.
  if (!row) return false;
  // Texts and labels are matched by position, so callers pass the labels in the order of textsOf.
  for (const [i, text] of textsOf(row).entries()) labels[i].text = text;
  return true;
}

const textsOf = ({ id, attractGuest, maxTimes, timeValue }: TableAttractLevel) => [
  id,
  attractGuest,
  maxTimes,
  services.language.getLangByID('lanke.tips8', timeValue),
];
