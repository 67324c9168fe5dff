/*
 * Fills the announcement of a new shop level by comparing two rows of the level table, the one
 * just left and the one reached. The caller's callback is kept when the screen is added and runs
 * when it closes. In between, start writes the texts, cells and openings, then sets off the
 * animation.
 */
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { popIn } from '../../core/looks/popIn';
import { setHeight } from '../../core/looks/setHeight';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import type { Node } from '../../engine/scene/Node';
import { tween } from '../../engine/scene/tween/Tween';
import type { Label } from '../../engine/scene/ui/Label';
import type { RewardCell } from '../../goods/Cell';
import { showRewards } from '../../goods/Cell';
import { readRewards } from '../../tables/rewards';
import { ShopLevelConfigData } from '../../tables/ShopLevelConfigData';
import { type Opening, showOpenings } from './Opening';
import { type ShopLevelAtt, showAttributes } from './ShopLevelAtt';

/**
 * How much shorter the panel gets when nothing is unlocked: 900 in the prefab becomes 600.
 */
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
    // Both rows are needed for the comparison: at level 2 these are rows 1 and 2. Without either,
    // nothing is filled in or animated, but the screen can still be closed.
    if (!left || !reached) return;
    this.labelLevelNow.text = `Lv.${level - 1}`;
    this.labelLevelNext.text = `Lv.${level}`;
    showAttributes(this.attributes, left, reached);
    showRewards(this.rewards, readRewards(reached.upReward));
    this.unlockNode.active = showOpenings(this.openings, reached);
    this.celebrate();
    if (this.unlockNode.active) return;
    setHeight(this.info, this.info.height - unlockHeight);
    // Half of what was cut, 150, so that the rows keep their distance from the top edge of the
    // shorter panel.
    this.content.y = -unlockHeight / 2;
  }

  /** First the new level, then what it brings. */
  private celebrate(): void {
    services.audio.playEffect(AudioType.Sound_5);
    const { node } = this.labelLevelNext;
    // Hidden during the delay of 0.2 seconds; then it grows to 1.5 by 0.4 and settles at 1 by 0.7.
    node.scale = 0;
    tween(node)
      .delay(0.2)
      .to(0.2, { scale: 1.5 }, { easing: 'quadOut' })
      .to(0.3, { scale: 1 }, { easing: 'backOut' })
      .start();
    popIn(
      [...this.rewards, ...this.openings].map((cell) => cell.node),
      0.55,
      0.14,
    );
  }

  override close(): void {
    super.close();
    // Runs after the screen has closed, so whatever the callback opens does not compete with it.
    this.callBack?.();
  }
}
