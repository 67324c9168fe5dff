/*
 * Fills one row of guest reviews from its saved record: the dish is looked up for its name, the
 * sentence for its wording, and the guest and verdict choose the two pictures.
 */
import type { SaveEvaluateInfo } from '../../account/save/restaurant';
import { services } from '../../core/services';
import { ViewUtil } from '../../core/ViewUtil';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { LangData } from '../../tables/LangData';
import { MenuConfigData } from '../../tables/MenuConfigData';

/** What a guest said of a dish. */
export class EvaluateItem extends Component {
  icon!: Node;
  labelTalk!: Label;
  finger!: Node;

  /**
   * Undefined hides the whole row, so a list may pass places that have no review.
   */
  SetData(review: SaveEvaluateInfo | undefined): void {
    this.node.active = !!review;
    if (!review) return;
    const dish = MenuConfigData.getDataById(review.menuId);
    const text = new LangData(review.evaluateId).getDesc();
    if (!dish) console.warn(`A review of the unknown recipe ${review.menuId}`);
    // The dish's name goes into the sentence; for a recipe missing from the table the sentence is
    // shown as it is, after a warning, so an old save does not break the row.
    this.labelTalk.text = dish ? services.language.getLangString(text, dish.getName()) : text;
    ViewUtil.setSingleSpriteFrame(this.icon, `texture/guestHead/gk_${review.guestId}`, 'game');
    const mark = review.isGood ? 'gk_haoping2' : 'gk_chaping2';
    ViewUtil.setSingleSpriteFrame(this.finger, `texture/GuestView/${mark}`, 'game');
  }
}
