import type { FightAttEnum } from '../../core/enums/FightAttEnum';
import { GameTool } from '../../core/GameTool';
import { AdventureMgr } from '../rules/AdventureMgr';

/** Whether a skill of the hero's gear comes off this time. */
export function rolls(rate: FightAttEnum): boolean {
  return GameTool.randInt(0, 99) < AdventureMgr.Instance.getChefAttByEnum(rate, true);
}
