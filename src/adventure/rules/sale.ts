import type { AdventureInfo, EquipInfo } from '../../account/save/AdventureInfo';
import { smc } from '../../account/smc';
import { CommonRewardData } from '../../core/CommonRewardData';
import { DropType } from '../../core/enums/DropType';
import { GameEvent } from '../../core/GameEvent';
import { GameTool } from '../../core/GameTool';
import type { RewardItem } from '../../core/RewardItem';
import { services } from '../../core/services';
import type { Point } from '../../engine/scene/Node';
import { AdventureEquipConfigData } from '../../tables/AdventureEquipConfigData';
import { AdventureEquipRankConfigData } from '../../tables/AdventureEquipRankConfigData';
import { AdventureLevelConfigData } from '../../tables/AdventureLevelConfigData';
import { equipPower } from './power';
import { partEquip } from './slots';

const middle: Point = { x: 0, y: 0 };

/** What a piece brings: by the player's level, not by its own. */
function saleRewards({ rank }: EquipInfo): RewardItem[] {
  const { level } = smc.account.AccountModel.map.adventureInfo;
  const { silverValue, expValue } = AdventureLevelConfigData.getDataById(level)!;
  const { silverRankValue, expRankValue } = AdventureEquipRankConfigData.getDataById(rank)!;
  return [
    new CommonRewardData(DropType.silver, 4, Math.floor(silverValue * silverRankValue)),
    new CommonRewardData(DropType.exp, 3, Math.floor(expValue * expRankValue)),
  ];
}

/** Flies to its counter and is granted there; while nobody watches the adventure it comes at once. */
export function earn(reward: RewardItem, from: Point): void {
  const isWatched = services.message.count(GameEvent.AdventureFlyCoin) > 0;
  if (isWatched) services.message.dispatchEvent(GameEvent.AdventureFlyCoin, [reward, from]);
  else receive(reward);
}

/** A drop lies on the field no longer once the player has it. */
export function receive(reward: RewardItem): void {
  const account = smc.account.AccountModel;
  GameTool.arrayDelete(account.map.adventureInfo.idleReward, reward);
  account.dealReward(reward);
  services.message.dispatchEvent(GameEvent.RefreshAdvRedPoint);
}

export function sell(equip: EquipInfo, from: Point = middle): void {
  for (const reward of saleRewards(equip)) earn(reward, from);
}

/** Whether the player's settings for the automatic opening sell a piece at once. */
export function isUnwanted(info: AdventureInfo, equip: EquipInfo): boolean {
  const { miniRank, condi1, attTypeEnable, attTypeArray } = info.autoOpenBoxSetting;
  if (equip.rank < miniRank) return true;
  if (condi1 && equipPower(equip) < wornPower(info, equip)) return true;
  if (!attTypeEnable) return false;
  if (!equip.secondAttList.length) return true;
  const wanted = attTypeArray.filter((kind) => kind > 0);
  return wanted.length > 0 && !equip.secondAttList.some(({ key }) => wanted.includes(key));
}

function wornPower(info: AdventureInfo, { id }: EquipInfo): number {
  const worn = partEquip(info, AdventureEquipConfigData.getDataById(id)!.equipType);
  return worn ? equipPower(worn) : 0;
}
