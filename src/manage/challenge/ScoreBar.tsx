/*
 * Shows a chain's score on a bar with four marked levels. ScoreBarPrefab builds the nodes and
 * binds them to the fields of ScoreBar. show then places the marks and rewards for one market and
 * sets the bar back to zero, and reach moves it on to a new score. show has to come before reach,
 * because both measure in shares of the last threshold, which show stores.
 */
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { LessonButton } from '../../core/guide/LessonButton';
import { lang } from '../../core/looks/lang';
import { bright } from '../../core/looks/letters';
import { Bar } from '../../core/looks/Marks';
import { services } from '../../core/services';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { tween } from '../../engine/scene/tween/Tween';
import { tweens } from '../../engine/scene/tween/TweenSystem';
import type { Label } from '../../engine/scene/ui/Label';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import { Cell, type RewardCell } from '../../goods/Cell';
import { byId } from '../../tables/lists';
import type { MarketConfigData } from '../../tables/MarketConfigData';

/**
 * Travel of the knife, centred on the node: x runs from -265 at score 0 to 265 at the last
 * threshold.
 */
const width = 530;

/** The longest chain, on its way to the levels of the market. */
export class ScoreBar extends Component {
  labelScore!: Label;
  fill!: Sprite;
  knife!: Node;
  /**
   * The four level nodes of the prefab fill this list and the two below, so one index means the
   * same level in all three and in the market's own lists.
   */
  readonly levels: Node[] = [];
  readonly targetScore: Label[] = [];
  /** What the levels bring that the player has not reached yet. */
  readonly rewardTipsList: RewardCell[] = [];
  private last = 1;

  show({ id, _scoreList, _levelRewardList }: MarketConfigData): void {
    const { marketLevel } = byId(smc.account.AccountModel.map.markets, id)!;
    // The last threshold is the full length of the bar, so the list must not be empty and has to
    // end with its highest score.
    this.last = _scoreList.at(-1)!;
    for (const [i, score] of _scoreList.entries()) {
      this.levels[i].x = this.placeOf(score);
      this.targetScore[i].text = score;
      this.rewardTipsList[i].show(_levelRewardList[i]);
      // With marketLevel 2, the rewards at index 0 and 1 are hidden and those at 2 and 3 are
      // shown.
      this.rewardTipsList[i].node.active = marketLevel <= i;
    }
    // A tween left over from reach would go on writing after the reset and pull the bar away from
    // zero.
    for (const part of [this.fill, this.knife]) tweens.stopAll(part);
    this.labelScore.text = 0;
    this.fill.fillRange = 0;
    this.knife.x = this.placeOf(0);
  }

  /**
   * With a last threshold of 20, score 5 lies at 530 * (0.25 - 0.5) = -132.5. Higher scores than
   * the last stay at 265.
   */
  private placeOf(score: number): number {
    return width * (Math.min(1, score / this.last) - 0.5);
  }

  reach(score: number): void {
    this.labelScore.text = score;
    tween(this.fill)
      .to(0.3, { fillRange: Math.min(1, score / this.last) })
      .start();
    tween(this.knife)
      .to(0.3, { x: this.placeOf(score) })
      .start();
  }

  onRewardTipsClick(_event: unknown, level?: string): void {
    services.audio.playEffect(AudioType.Sound_2);
    const { node } = this.rewardTipsList[Number(level)];
    node.active = !node.active;
  }
}

export function ScoreBarPrefab({ y }: { y: number }): Element {
  return (
    <node y={y} x={52} use={ScoreBar} bind="scoreProress">
      <sprite picture="texture/ui/paper" x={-52} w={726} h={150} />
      <node name="btnCombo" x={-330} w={116} h={130} use={LessonButton} click="btn_combo" bindNode="btnCombo">
        <sprite picture="texture/challenge/combo" y={14} w={104} h={104} />
        <label y={16} w={60} h={50} fit="shrink" size={40} {...bright} bind="labelScore" />
        <label y={-50} w={108} h={28} fit="shrink" size={22} use={lang('market.tips23')} />
      </node>
      <Bar color="jade" fill="fill" y={8} w={width + 8} h={30} />
      {[1, 2, 3, 4].map((level, i) => (
        <node
          name={`level${level}`}
          y={-14}
          w={78}
          h={110}
          click="onRewardTipsClick"
          clickData={String(i)}
          bindNode="levels"
        >
          <sprite picture="texture/ui/round_amber" y={20} w={42} h={43} />
          <label y={22} w={38} h={30} fit="shrink" size={24} {...bright} bind="targetScore" />
          <label y={-26} w={76} h={32} fit="shrink" size={23} use={lang(`compound.level${level}`)} />
          <Cell y={86} w={72} bind="rewardTipsList" />
        </node>
      ))}
      <sprite name="knife" picture="texture/challenge/knife" y={34} w={42} h={56} bindNode="knife" />
    </node>
  );
}
