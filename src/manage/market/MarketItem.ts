/*
 * Fills one market's page from its table row and from the player's saved record of that market.
 * `SetData` comes first: it keeps the row, writes the texts that depend on the row alone and ends
 * in `RefreshScore`, which writes all that depends on progress. Later score events run
 * `RefreshScore` again. The nodes and labels come from the bindings in `MarketItemPrefab`, whose
 * click names lead to the tap methods here.
 */
import { ratingName } from '../../account/ratingName';
import type { SaveMarkets } from '../../account/save/restaurant';
import { smc } from '../../account/smc';
import { behindCurtain } from '../../core/curtain/behindCurtain';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import type { RewardCell } from '../../goods/Cell';
import { byId } from '../../tables/lists';
import type { MarketConfigData } from '../../tables/MarketConfigData';
import { enterChallenge } from '../challenge/entry';
import { showStage } from './showStage';

/** One market: how well the player knows it, what that brings, and the ways to its challenge and its goods. */
export class MarketItem extends Hearing {
  unlockNode!: Node;
  lockedNode!: Node;
  labelLocked!: Label;
  textMarketName!: Label;
  textSellerName!: Label;
  textTalk!: Label;
  level!: Label;
  maxScore!: Label;
  textMaxScore!: Label;
  back!: Sprite;
  front!: Sprite;
  spineRole!: Skeleton;
  progress!: Sprite;
  /**
   * Lists are filled by elements that share one binding name, in the order of the layout, so index
   * 0 belongs to the first level.
   */
  readonly targetScore: Label[] = [];
  readonly rewards: RewardCell[] = [];
  readonly gouList: Node[] = [];
  tipsNode!: Node;
  readonly discounts: Label[] = [];

  /**
   * Set by `SetData`; the saved record is found through its id, so a refresh before that would
   * fail.
   */
  cfg!: MarketConfigData;

  override onLoad(): void {
    this.hear(GameEvent.RefreshMarketScore, this.RefreshScore);
  }

  /**
   * Looked up on each read rather than kept, so a refresh sees the record as it is now.
   */
  private get record(): SaveMarkets {
    return byId(smc.account.AccountModel.map.markets, this.cfg.id)!;
  }

  SetData(row: MarketConfigData): void {
    this.cfg = row;
    this.textMarketName.text = row.getName();
    this.textSellerName.text = row.getRoleName();
    this.textTalk.text = row.getDesc();
    // The page has four columns; a row with more rewards than that would fail here on a missing
    // label.
    for (const [i, reward] of row._levelRewardList.entries()) {
      this.targetScore[i].text = row._scoreList[i];
      this.rewards[i].show(reward);
    }
    showStage(this, row.id);
    this.RefreshScore();
  }

  RefreshScore(): void {
    const { isUnlock, maxScore, marketLevel } = this.record;
    const { _scoreList, _discountList, limit } = this.cfg;
    this.unlockNode.active = isUnlock;
    this.lockedNode.active = !isUnlock;
    if (!isUnlock) this.labelLocked.text = smc.account.AccountModel.GetDescByLimitType(limit);
    this.level.text = ratingName(marketLevel);
    this.maxScore.text = maxScore;
    this.textMaxScore.text = services.language.getLangByID('market.tips24', maxScore);
    // Measured against the score of the last level and capped there: with a last score of 20, a
    // best of 5 fills a quarter, and 25 still fills just the whole bar.
    this.progress.fillRange = Math.min(1, maxScore / _scoreList.at(-1)!);
    // Level 2 ticks the first two columns, level 0 none.
    for (const [i, tick] of this.gouList.entries()) tick.active = i < marketLevel;
    // The first level brings no discount yet.
    const current = Math.max(0, marketLevel - 1);
    for (const [i, line] of this.discounts.entries()) {
      line.text = services.language.getLangByID('market.tips7', ratingName(i), _discountList[i] - 100);
      line.color = i === current ? '#68a92e' : '#a79281';
    }
  }

  // Taps

  onBtnTipsClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.tipsNode.active = !this.tipsNode.active;
  }

  onBtnChallengeClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // When entry is refused, the player gets a toast and the market screen stays open; it closes
    // only once the challenge has been entered.
    if (!enterChallenge(smc.account.AccountModel)) {
      services.gui.toast('market.tips20', true);
      return;
    }
    services.gui.remove(UIID.MarketView);
    const { id } = this.cfg;
    behindCurtain(() => services.gui.open(UIID.CompoundView, id));
  }

  onBtnBuyClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.open(UIID.RestockView);
    services.gui.remove(UIID.MarketView);
  }

  onBtnCloseClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.remove(UIID.MarketView);
  }
}
