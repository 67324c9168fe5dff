/*
 * Fills one page of the offer with a pack's picture and contents, looked up by the gift's id.
 * Cells and names are parallel lists: the same index is the same thing.
 */
import { ViewUtil } from '../../core/ViewUtil';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { RewardCell } from '../../goods/Cell';
import { GiftConfigData } from '../../tables/GiftConfigData';
import { contentsOf } from './contents';

/** What a pack on offer holds: two things. */
export class SuperGiftItem extends Component {
  picture: Node | null = null;
  cells: RewardCell[] = [];
  names: Label[] = [];

  setData(giftId: number): void {
    const gift = GiftConfigData.getDataById(giftId);
    // An unknown id leaves the page as it was.
    if (!gift) return;
    if (this.picture) ViewUtil.setSingleSpriteFrame(this.picture, `texture/giftIcon/gift_${giftId}`, 'game');
    // Contents beyond the page's cells are dropped.
    for (const [i, { reward, name, amount }] of contentsOf(gift).slice(0, this.cells.length).entries()) {
      this.cells[i].show(reward);
      // Set after `show`, so that this amount is the one that stays.
      this.cells[i].numLabel.text = amount;
      this.names[i].text = name;
    }
  }
}
