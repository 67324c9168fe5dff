/*
 * Works out and shows what a finished challenge brings, and pays it in two steps. InitData
 * compares the score with the market's old record, pays the bonus for newly reached levels at once
 * and draws the foods, which are only shown. Those are held in a field until onDisable pays them,
 * so every way of closing the panel ends in the same payment.
 */
import { smc } from '../../account/smc';
import { keepUntilShown } from '../../account/untakenRewards';
import { CommonRewardData } from '../../core/CommonRewardData';
import { AudioType } from '../../core/enums/AudioType';
import type { DropType } from '../../core/enums/DropType';
import { setHeight } from '../../core/looks/setHeight';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { RewardCell } from '../../goods/Cell';
import { showRewards } from '../../goods/Cell';
import { byId } from '../../tables/lists';
import { MarketConfigData } from '../../tables/MarketConfigData';
import { drawFoods } from './drawFoods';

const fullHeight = 840;
const bonusHeight = 230;
const foodsHeight = 180;

/** The end of a challenge: what the longest chain is worth. */
export class SuccessNodeCtr extends Component {
  panel!: Node;
  title!: Label;
  content!: Node;
  textScoreNum!: Label;
  maxTips!: Node;
  specialRewardNode!: Node;
  readonly specials: RewardCell[] = [];
  readonly rewardList: RewardCell[] = [];

  /** Foods that the player gets when the panel closes. */
  private foods: CommonRewardData[] = [];
  private release: (() => void) | null = null;

  InitData(score: number, marketId: number): void {
    const account = smc.account.AccountModel;
    const cfg = MarketConfigData.getDataById(marketId)!;
    const market = byId(account.map.markets, marketId)!;
    // Counts the thresholds reached: with 4, 8, 12 and 16, a score of 9 gives level 2.
    const level = cfg._scoreList.filter((threshold) => score >= threshold).length;
    const isRecord = score > market.maxScore;
    // Levels paid before are left out: going from marketLevel 1 to level 3 pays the entries at
    // index 1 and 2. Without a newly reached level the slice is empty.
    const bonus = isRecord ? sum(cfg._levelRewardList.slice(market.marketLevel, level)) : [];
    this.title.text = services.language.getLangByID(score ? 'compound.gongxi' : 'compound.over');
    this.textScoreNum.text = score;
    this.maxTips.active = isRecord;
    this.specialRewardNode.active = bonus.length > 0;
    showRewards(this.specials, bonus);
    for (const item of bonus) account.dealReward(item);

    // A score below the first threshold still earns the foods of level 1, but a score of 0 earns
    // none.
    const count = cfg._rewardNumList[Math.max(0, level - 1)];
    this.RefershNormalReward(score ? count : 0);
    // Needs the foods drawn just above. With neither row the panel loses 230 + 180 = 410, which
    // leaves a height of 430 and moves the content by -205.
    const missing = (bonus.length ? 0 : bonusHeight) + (this.foods.length ? 0 : foodsHeight);
    setHeight(this.panel, fullHeight - missing);
    this.content.y = -missing / 2;
    // All at once: whoever closes the game now has the level with its price, and gets the foods next time.
    this.release = keepUntilShown(this.foods);
    // Comes after the comparisons above, which need the market's values from before this
    // challenge.
    account.RefreshMarketInfo(marketId, score, level, cfg._discountList[level - 1]);
  }

  private RefershNormalReward(count: number): void {
    this.foods = drawFoods(smc.account.AccountModel.allNeedFoodMetarialList, count);
    showRewards(this.rewardList, this.foods);
  }

  /** Also when the whole screen is taken away. */
  override onDisable(): void {
    this.release?.();
    // splice empties the list while handing it over, so a second call pays nothing.
    for (const food of this.foods.splice(0)) smc.account.AccountModel.dealReward(food);
  }

  /**
   * Pays nothing itself: removing the view leads to onDisable, which does.
   */
  onBtnCloseCLick(): void {
    services.audio.playEffect(AudioType.Sound_3);
    services.gui.remove(UIID.CompoundView);
  }
}

/** One reward of each kind. */
function sum(rewards: readonly CommonRewardData[]): CommonRewardData[] {
  // A Map keeps the order of first insertion, so kinds appear in the order of their levels.
  // Amounts of 5 and 3 of one type become a single reward of 8.
  const counts = new Map<DropType, number>();
  for (const { type, rewardNum } of rewards) counts.set(type, (counts.get(type) ?? 0) + rewardNum);
  return [...counts].map(([type, count]) => new CommonRewardData(type, 0, count));
}
