import { keeperSkill } from '../../account/keeperSkills';
import type { SaveUser } from '../../account/save/SaveUser';
import { smc } from '../../account/smc';
import { ShopkeeperSkill } from '../../core/enums/ShopkeeperSkill';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { CatSummaryConfigData } from '../../tables/CatSummaryConfigData';
import { GlobalConfigData } from '../../tables/GlobalConfigData';
import { TaskKind } from '../../tables/TaskKind';
import { TaskMgr } from '../../tasks/TaskMgr';

/** Energy counts twice: recipes use it up, and the box grows with it. */
function gain(energy: number): void {
  const account = smc.account.AccountModel;
  account.totalHeart += energy;
  account.usr.nowEnergyExp += energy;
}

/** Empties the heart box; a full one pays a reward besides, and `rewarded` follows when the player has it. */
export function collectHearts(rewarded: () => void): void {
  const account = smc.account.AccountModel;
  const { heartNum, heartAdd, usr } = account;
  const row = CatSummaryConfigData.getDataById(usr.energyLevel)!;
  if (heartNum >= row.maxHeart) account.GetCommonReward(row.maxReward, rewarded);
  gain(Math.floor(heartNum * (1 + keeperSkill(ShopkeeperSkill.HeartBonus) / 100 + heartAdd / 10000)));
  account.heartNum = 0;
  TaskMgr.Instance.saveTaskDaTa(TaskKind.HeartEnergyClaims, 1);
}

/** How the next quick earning of the day is had; not at all when they are used up. */
export function nextQuickEarning({ fastBenefitGotNum: taken }: SaveUser): 'free' | 'advert' | null {
  const [adverts, free] = GlobalConfigData.getQuickEarnings();
  if (taken < free) return 'free';
  return taken < free + adverts ? 'advert' : null;
}

/** As much energy as a full box holds; the hearts in the box stay. */
export function earnQuickly(): void {
  const { usr } = smc.account.AccountModel;
  usr.fastBenefitGotNum++;
  gain(CatSummaryConfigData.getDataById(usr.energyLevel)!.maxHeart);
}

/** Energy has brought the experience, and a further level exists. */
export function canBoxGrow({ energyLevel, nowEnergyExp }: SaveUser): boolean {
  const row = CatSummaryConfigData.getDataById(energyLevel)!;
  return nowEnergyExp >= row.catExp && !!CatSummaryConfigData.getDataById(energyLevel + 1);
}

/** Takes the box to its next level; the street shows how full it is now. */
export function growBox(): void {
  const { usr } = smc.account.AccountModel;
  if (!canBoxGrow(usr)) return;
  usr.energyLevel++;
  usr.nowEnergyExp = 0;
  services.message.dispatchEvent(GameEvent.RefreshHeartNum, 0);
}
