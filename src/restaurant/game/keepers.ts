import { keeperSkill, keeperSkillNumbers } from '../../account/keeperSkills';
import { smc } from '../../account/smc';
import { ShopkeeperSkill } from '../../core/enums/ShopkeeperSkill';
import { random } from '../../engine/services/random';
import { now } from '../../engine/services/wallClock';
import { ShopKeeperLevelConfigData } from '../../tables/ShopKeeperLevelConfigData';
import type { GameMgr } from './GameMgr';

/** Whether the shopkeepers work or rest now; both off once their time is over. */
export function followShift(game: GameMgr): void {
  const { time, level } = smc.account.AccountModel.map.saveKeeper;
  const row = ShopKeeperLevelConfigData.getDataById(level);
  if (!row) return;
  const seconds = (now() - time) / 1000;
  const hasWorked = game.isKeeperWorking;
  game.isKeeperWorking = seconds < row.workTimes;
  game.isKeeperResting = !game.isKeeperWorking && seconds < row.workTimes + row.restTimes;
  if (!game.isKeeperWorking) game.skillList = [];
  // A new level may call them back from their rest.
  else if (!hasWorked) smc.account.AccountModel.refreshSkillList();
}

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
