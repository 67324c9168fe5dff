import type { RewardItem } from '../core/RewardItem';
import { GamePassConfigData } from '../tables/GamePassConfigData';
import type { AccountModelComp } from './AccountModelComp';
import type { SaveUserData } from './save/SaveUserData';
import type { SaveGamePass } from './save/tasks';

/** Experience for each level of the pass. */
export const gamePassStep = 100;

export function gainGamePassExp({ usr: { gamePassSave } }: AccountModelComp, n: number): void {
  const last = passLevels().at(-1)?.level ?? 0;
  gamePassSave.exp += n;
  while (gamePassSave.exp >= gamePassStep && gamePassSave.lv < last) {
    gamePassSave.lv++;
    gamePassSave.exp -= gamePassStep;
  }
}

/** So many rewards the reward pop-up shows at a time here. */
const pageSize = 12;

/** Without the row of the extra box, which follows the last level. */
export const passLevels = (): readonly GamePassConfigData[] => GamePassConfigData.getAllData().slice(0, -1);

/** Experience beyond the last level fills a box, a number of times. */
export function isPassBoxFull({ lv, exp, getBoxNum }: SaveGamePass): boolean {
  const extra = GamePassConfigData.getExraReward()!;
  return lv >= passLevels().length && exp >= extra.exp && getBoxNum < extra.count;
}

/** Opens a full box and answers what is in it. */
export function openPassBox(save: SaveGamePass): RewardItem | null {
  if (!isPassBoxFull(save)) return null;
  const extra = GamePassConfigData.getExraReward()!;
  save.exp -= extra.exp;
  save.getBoxNum++;
  return extra.reward;
}

/** Takes everything up to the level that is reached: the free rewards first, then those of a bought pass. */
export function takePassRewards({ user, payRecord }: SaveUserData): RewardItem[][] {
  const save = user.gamePassSave;
  const levels = passLevels();
  const rewards: RewardItem[] = levels.slice(save.hasFreeGetId, save.lv).map(({ freeReward }) => freeReward);
  save.hasFreeGetId = save.lv;
  if (payRecord.gamePass) {
    rewards.push(...levels.slice(save.hasPayGetId, save.lv).flatMap(({ specialRewards }) => specialRewards));
    save.hasPayGetId = save.lv;
  }
  const pages = Math.ceil(rewards.length / pageSize);
  return Array.from({ length: pages }, (_, page) => rewards.slice(page * pageSize, (page + 1) * pageSize));
}
