/*
 * Fills a reward cell from the table row behind a slot: the rank frame, the drop icon and the
 * amount as text.
 */
import { copperWorth } from '../../account/copperWorth';
import type { TerritoryInfo } from '../../account/save/territory';
import { smc } from '../../account/smc';
import { DropType } from '../../core/enums/DropType';
import type { RewardItem } from '../../core/RewardItem';
import { StringUtil } from '../../core/StringUtil';
import { ViewUtil } from '../../core/ViewUtil';
import type { RewardCell } from '../../goods/Cell';
import { GameResPath } from '../../goods/GameResPath';
import { rowOf } from './race';

/** Shop gold is told as the copper that it will be. */
export function rewardAmount({ type, rewardNum }: RewardItem): string {
  if (type !== DropType.shopGold) return String(rewardNum);
  // The worth comes from the account at the moment of the call, so a text already shown does not
  // follow later changes.
  return StringUtil.numberToThousand(rewardNum * copperWorth(smc.account.AccountModel.map));
}

/** Shows what a slot brings on its cell. */
export function fillReward(cell: RewardCell, slot: TerritoryInfo): void {
  const { reward, rewardLevel } = rowOf(slot);
  // A row may carry no reward; the cell then stays as it was.
  if (!reward) return;
  ViewUtil.setSingleSpriteFrame(cell.frame, GameResPath.getDropRankSpByRank(rewardLevel), 'game');
  ViewUtil.setSingleSpriteFrame(cell.dropIc, GameResPath.getDropIcByType(reward.type), 'game');
  cell.numLabel.text = rewardAmount(reward);
}
