/*
 * Fills one row of the table of odds: the badge and name of a rank, its chance now and its chance
 * at the next level.
 */
import { StringUtil } from '../../../core/StringUtil';
import { ViewUtil } from '../../../core/ViewUtil';
import { Component } from '../../../engine/scene/Component';
import type { Node } from '../../../engine/scene/Node';
import type { Label } from '../../../engine/scene/ui/Label';
import { AdventureEquipRankConfigData } from '../../../tables/AdventureEquipRankConfigData';
import { colourOf, hasStar } from '../gear/GearIcon';

/** How often the pot holds a piece of one rank, now and at its next level. */
export class OddsRow extends Component {
  lvBg!: Node;
  star2!: Node;
  rankLabel!: Label;
  curLabel!: Label;
  nextLabel!: Label;
  nextNode!: Node;

  /**
   * Index 0 is rank 1. The next chance is compared with undefined and not tested for truth, since
   * a chance of 0 is a value to show; only a missing next level hides that half.
   */
  show(index: number, odds: number, nextOdds: number | undefined): void {
    const rank = index + 1;
    const badge = `texture/adventureBoxUpLevel/maoxian_shengji_xingdi0${colourOf(rank)}`;
    ViewUtil.setSingleSpriteFrame(this.lvBg, badge, 'game');
    this.star2.active = hasStar(rank);
    this.rankLabel.text = AdventureEquipRankConfigData.getDataById(rank)!.getName();
    this.curLabel.text = StringUtil.numberToPercentFix(odds);
    this.nextNode.active = nextOdds !== undefined;
    if (nextOdds !== undefined) this.nextLabel.text = StringUtil.numberToPercentFix(nextOdds);
  }
}
