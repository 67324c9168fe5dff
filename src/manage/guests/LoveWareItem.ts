/*
 * Shows one dish that a guest loves and whether the player can cook it yet. `SetData` must come
 * first, as it sets the `cfg` that the study button reads. A tap on the dish toggles the bubble,
 * while the study button leads to the recipe if its conditions are met.
 */
import { Feature, isOpenOrSaysWhy } from '../../account/features';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { MenuConfigData } from '../../tables/MenuConfigData';

/** The text of the first stall's kind of food. */
const firstKind = 5;

/** A dish that a guest loves; a tap tells which stall cooks it. */
export class LoveWareItem extends Component {
  icon!: Node;
  labelName!: Label;
  tipsNode!: Node;
  labelKind!: Label;
  btnStudy!: Node;
  lockedNode!: Node;
  private cfg!: MenuConfigData;

  SetData(recipeId: number): void {
    this.cfg = MenuConfigData.getDataById(recipeId)!;
    // A dish with no entry in the save counts as locked.
    const isUnlock = !!smc.account.AccountModel.getSaveMenuInfoById(recipeId)?.isUnlock;
    this.labelName.text = this.cfg.getName();
    // The text number follows from the stall: `madeType` 1 gives 5 - 1 + 1, so 'menu.tips5', and 2
    // gives 'menu.tips6'.
    this.labelKind.text = services.language.getLangByID(`menu.tips${firstKind - 1 + this.cfg.madeType}`);
    ViewUtil.setSingleSpriteFrame(this.icon, `texture/ware_small/food_${recipeId}s`, 'maps');
    this.tipsNode.active = false;
    this.btnStudy.active = !isUnlock;
    this.lockedNode.active = !isUnlock;
  }

  onItemClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.tipsNode.active = !this.tipsNode.active;
  }

  onBtnStudyClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const account = smc.account.AccountModel;
    const { openLimit, id } = this.cfg;
    // The dish's own condition is checked before the feature's, so its message is the one shown
    // when neither is met.
    if (!account.checkUnlockByLimit(openLimit)) {
      services.gui.toast(account.GetDescByLimitType(openLimit));
      return;
    }
    if (!isOpenOrSaysWhy(Feature.recipes)) return;
    services.gui.open(UIID.MenuStudyView, id);
    services.gui.remove(UIID.GuestView);
  }
}
