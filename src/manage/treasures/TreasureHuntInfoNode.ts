/*
 * Shows the chances of the finds in a treasure hunt, worked out from the weights in the tables. At
 * the start the lines for the four ranks and those for the other items are joined and written into
 * the labels in that order. Shares are taken within each group, so ranks and items have separate
 * totals.
 */
import { StringUtil } from '../../core/StringUtil';
import { services } from '../../core/services';
import { Component } from '../../engine/scene/Component';
import type { Label } from '../../engine/scene/ui/Label';
import { GlobalConfigData } from '../../tables/GlobalConfigData';
import { LangData } from '../../tables/LangData';
import { sum } from '../../tables/lists';
import { RewardRankConfigData } from '../../tables/RewardRankConfigData';
import { TreasureConfigData } from '../../tables/TreasureConfigData';

/**
 * Rank texts are found by adding the rank, 3201 to 3204, so they must follow the title's id
 * directly.
 */
const titleText = 3200;
const itemText = 3205;
const ranks = [1, 2, 3, 4];

const write = (text: number, ...values: (string | number)[]): string =>
  services.language.getLangString(new LangData(text).getDesc(), ...values);

/** Tells how likely each find is. */
export class TreasureHuntInfoNode extends Component {
  labelTitle!: Label;
  /** Four ranks of treasures, then the other things. */
  readonly tips: Label[] = [];

  override start(): void {
    this.labelTitle.text = write(titleText);
    const lines = [...treasureLines(), ...itemLines()];
    // Labels without a line are emptied; lines without a label are not shown.
    for (const [i, tip] of this.tips.entries()) tip.text = lines[i] ?? '';
  }
}

function treasureLines(): string[] {
  const rows = TreasureConfigData.getAllData();
  // Called without a rank it adds up all rows, which gives the total for the shares.
  const weightOf = (rank?: number) =>
    sum(rows.filter((row) => !rank || row.rank === rank).map(({ getRandom }) => getRandom));
  return ranks.map((rank) => write(titleText + rank, StringUtil.share(weightOf(rank), weightOf())));
}

function itemLines(): string[] {
  const weights = GlobalConfigData.getHuntItemWeights();
  // Items and weights are paired by index, so both lists must keep the same order.
  return GlobalConfigData.getHuntItems().map(([type], i) => {
    const name = RewardRankConfigData.getDataById(type)?.getName() ?? '';
    return write(itemText, name, StringUtil.share(weights[i], sum(weights)));
  });
}
