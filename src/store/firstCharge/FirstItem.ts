import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import type { RewardCell } from '../../core/looks/Cell';
import { StringUtil } from '../../core/StringUtil';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import { smc } from '../../core/smc';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { readRewards } from '../../tables/rewards';
import { rewardOfDay } from './firstCharge';

/** One of the three days, with its two rewards. */
export class FirstItem extends Hearing {
  dayIndex = 0;
  /** With the button that claims the day. */
  selected!: Node;
  rewardGet!: Node;
  cells: RewardCell[] = [];
  itemNames: Label[] = [];

  override onLoad(): void {
    this.hear(GameEvent.RefreshGiftItemShow, () => this.refreshUI());
  }

  override start(): void {
    for (const [i, reward] of readRewards(rewardOfDay(this.dayIndex)).entries()) {
      const { name, count } = this.cells[i].show(reward);
      this.cells[i].numLabel.text = `x${StringUtil.numberToThousand(count)}`;
      this.itemNames[i].text = name;
    }
    this.refreshUI();
  }

  private refreshUI(): void {
    const { firstCharge, firstChargeRewardNum, firstChargeRewardGetList } =
      smc.account.AccountModel.map.payRecord;
    const isOpen = firstCharge && this.dayIndex <= firstChargeRewardNum;
    const isClaimed = firstChargeRewardGetList.includes(this.dayIndex);
    this.selected.active = isOpen && !isClaimed;
    this.rewardGet.active = isOpen && isClaimed;
  }

  onItemClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const account = smc.account.AccountModel;
    const claimed = account.map.payRecord.firstChargeRewardGetList;
    if (claimed.includes(this.dayIndex)) return;
    claimed.push(this.dayIndex);
    this.refreshUI();
    services.message.dispatchEvent(GameEvent.RefreshNave);
    account.GetCommonReward(rewardOfDay(this.dayIndex));
  }
}
