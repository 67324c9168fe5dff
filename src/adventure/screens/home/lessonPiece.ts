import { passStep } from '../../../account/passStep';
import type { EquipInfo } from '../../../account/save/AdventureInfo';
import { Step } from '../../../core/guide/Step';
import { AdventureMgr } from '../../rules/AdventureMgr';

const commonRank = 1;
const steamer = 2;

/** Leaves the lesson of the pot out for a player who has found out by himself; answers whether it did. */
export const skipPotLesson = (): boolean =>
  !!AdventureMgr.Instance.getPartEquip(steamer) && passStep(Step.firstPot, Step.nextFight);

/** The pot of the lesson always holds something for a part that is still empty. */
export function lessonPiece(): EquipInfo | null {
  skipPotLesson();
  if (!passStep(Step.firstPot, Step.potPiece)) return null;
  return AdventureMgr.Instance.getEquipByTypeAndRank(commonRank, steamer);
}
