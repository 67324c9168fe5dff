/*
 * Writes the table of odds once, at the start: a title, then one line per rank with that rank's
 * share of the total weight.
 */
import { StringUtil } from '../../../core/StringUtil';
import { Component } from '../../../engine/scene/Component';
import type { Label } from '../../../engine/scene/ui/Label';
import { ChefConfigData } from '../../../tables/ChefConfigData';
import { LangData } from '../../../tables/LangData';
import { sum } from '../../../tables/lists';

const titleText = 3100;
const rankText = 3101;

/** How likely each rank is. All stalls' chefs have the same weights, so one stall tells it. */
export class AdventureTipsNode extends Component {
  labelTitle!: Label;
  readonly tips: Label[] = [];

  override start(): void {
    this.labelTitle.text = new LangData(titleText).getDesc();
    const skins = ChefConfigData.getAllData().filter(({ facilitieId }) => facilitieId === 1);
    const whole = sum(skins.map(({ getRandom }) => getRandom));
    for (const [i, label] of this.tips.entries()) {
      const rank = i + 1;
      // Relies on a stall having one skin per rank. With weights 60, 25, 10 and 5 the total is
      // 100, and rank 2 shows the share of 25 in it. A rank without a skin counts as 0.
      const weight = skins.find((skin) => skin.rank === rank)?.getRandom ?? 0;
      label.text = new LangData(rankText)
        .getDesc()
        .replace('{0}', String(rank))
        .replace('{1}', StringUtil.share(weight, whole));
    }
  }
}
