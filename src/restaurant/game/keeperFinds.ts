import { keeperSkill, keeperSkillNumbers } from '../../account/keeperSkills';
import { smc } from '../../account/smc';
import { ShopkeeperSkill } from '../../core/enums/ShopkeeperSkill';
import { random } from '../../engine/services/random';
import type { GameMgr } from './GameMgr';

/** A shopkeeper turns the hearts so far into energy, and more of it than the box would. */
export function bringHeartsIn(): void {
  const bonus = keeperSkill(ShopkeeperSkill.HeartBonus);
  if (!bonus) return;
  const account = smc.account.AccountModel;
  const gain = account.heartNum * (1 + bonus / 100);
  account.totalHeart += gain;
  account.usr.nowEnergyExp += gain;
  account.refreshKeeperCollectData(ShopkeeperSkill.HeartBonus, gain);
  account.heartNum = 0;
}

/** Now and then a guest leaves gold with a shopkeeper who has the eye for it. */
export function lookForGold(game: GameMgr): void {
  const [every, chance, gold, most] = keeperSkillNumbers(ShopkeeperSkill.GoldDrop);
  if (!every) return;
  const account = smc.account.AccountModel;
  if (++game.guestNum % every !== 0) return;
  if (account.usr.goldLimitNum >= most || random() > chance) return;
  account.gold += gold;
  account.refreshKeeperCollectData(ShopkeeperSkill.GoldDrop, gold);
  account.usr.goldLimitNum++;
}
