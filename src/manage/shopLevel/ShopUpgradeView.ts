import { smc } from '../../account/smc';
import { setHeight } from '../../core/looks/setHeight';
import { Screen } from '../../core/screens/Screen';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { RewardCell } from '../../goods/Cell';
import { showRewards } from '../../goods/Cell';
import { readRewards } from '../../tables/rewards';
import { ShopLevelConfigData } from '../../tables/ShopLevelConfigData';
import { type Opening, showOpenings } from './Opening';
import { type ShopLevelAtt, showAttributes } from './ShopLevelAtt';

const unlockHeight = 300;

/** Announces the shop's new level; what comes with it follows once the player has closed this. */
export class ShopUpgradeView extends Screen {
  labelLevelNow!: Label;
  labelLevelNext!: Label;
  readonly attributes: ShopLevelAtt[] = [];
  readonly rewards: RewardCell[] = [];
  readonly openings: Opening[] = [];
  info!: Node;
  content!: Node;
  unlockNode!: Node;
  private callBack: (() => void) | null = null;

  onAdded(callBack: (() => void) | null): void {
    this.callBack = callBack;
  }

  override start(): void {
    const level = smc.account.AccountModel.shopLevel;
    const left = ShopLevelConfigData.getDataById(level - 1);
    const reached = ShopLevelConfigData.getDataById(level);
    if (!left || !reached) return;
    this.labelLevelNow.text = `Lv.${level - 1}`;
    this.labelLevelNext.text = `Lv.${level}`;
    showAttributes(this.attributes, left, reached);
    showRewards(this.rewards, readRewards(reached.upReward));
    this.unlockNode.active = showOpenings(this.openings, reached);
    if (this.unlockNode.active) return;
    setHeight(this.info, this.info.height - unlockHeight);
    this.content.y = -unlockHeight / 2;
  }

  override close(): void {
    super.close();
    this.callBack?.();
  }
}
