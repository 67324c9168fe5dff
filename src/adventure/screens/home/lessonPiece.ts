import type { EquipInfo } from '../../../account/save/AdventureInfo';
import { Step } from '../../../core/guide/Step';
import { smc } from '../../../core/smc';
import { AdventureMgr } from '../../rules/AdventureMgr';

const commonRank = 1;
const steamer = 2;

/** The pot of the lesson always holds something for a part that is still empty. */
export function lessonPiece(): EquipInfo | null {
  const account = smc.account.AccountModel;
  if (account.guideStep !== Step.firstPot) return null;
  account.guideStep++;
  return AdventureMgr.Instance.getEquipByTypeAndRank(commonRank, steamer);
}
