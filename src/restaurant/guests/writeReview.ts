import { Feature, isOpen } from '../../account/features';
import { keeperSkill } from '../../account/keeperSkills';
import { smc } from '../../account/smc';
import { ShopkeeperSkill } from '../../core/enums/ShopkeeperSkill';
import { GameTool } from '../../core/GameTool';
import { random } from '../../engine/services/random';
import { GlobalConfigData } from '../../tables/GlobalConfigData';
import { GuestConfigData } from '../../tables/GuestConfigData';
import type { GuestModelComp } from './GuestModelComp';

/** A guest who had all of its order may praise the street, one who had nothing may grumble. */
export function writeReview({ skinId, base_needMenus }: GuestModelComp, isGood: boolean): void {
  const account = smc.account.AccountModel;
  const row = GuestConfigData.getDataById(skinId);
  // A guest who found no open stall to order from has nothing to tell.
  if (!row || !base_needMenus.length) return;
  const write = (texts: readonly number[]) => {
    const text = GameTool.randArray(texts);
    if (text) account.addEvaluate(skinId, text, isGood, base_needMenus[0]);
  };
  if (!isGood) {
    const soothed = keeperSkill(ShopkeeperSkill.NoBadReview);
    if (soothed && GameTool.randInt(0, 100) <= soothed) return;
    if (random() <= row.badRandom) write(row._badDesc);
    return;
  }
  const kindness = account.usr.specialGuestBuffNum * GlobalConfigData.getSpecailGuestData()[3];
  if (random() <= row.goodRandom + kindness) write(row._goodDesc);
  if (isOpen(Feature.touting)) account.map.saveLanke.exp++;
}
