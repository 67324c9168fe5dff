/*
 * Shows one top-up threshold with its rewards and lets the player claim them. TopUpPanelCtr calls
 * setData, which derives the whole look from the save: still ahead, ready to claim or already
 * taken. After a claim the row calls setData on itself, so no state is kept here besides the table
 * row.
 */
import { smc } from '../../../account/smc';
import { AudioType } from '../../../core/enums/AudioType';
import { GameEvent } from '../../../core/GameEvent';
import { services } from '../../../core/services';
import { UIID } from '../../../core/UIID';
import { ViewUtil } from '../../../core/ViewUtil';
import { Component } from '../../../engine/scene/Component';
import type { Node } from '../../../engine/scene/Node';
import type { Label } from '../../../engine/scene/ui/Label';
import type { ActivityRewardConfigData } from '../../../tables/ActivityRewardConfigData';
import { Activity, isTopUpReached, takeTopUp, timeLeft } from '../activities';
import type { LeijiItemCtr } from './LeijiItemCtr';

/**
 * The page that GiftView is opened at from the go button.
 */
const cardsPage = 1;
const looks = {
  reached: { background: 'texture/activity/bg18', tag: 'texture/activity/tu111', color: '#fff4dd' },
  ahead: { background: 'texture/activity/bg19', tag: 'texture/activity/tu11', color: '#5a3626' },
};

/** What a sum of purchases brings. */
export class TopUpRow extends Component {
  readonly items: LeijiItemCtr[] = [];
  tagSp1!: Node;
  tagLabel!: Label;
  getBtn!: Node;
  goBtn!: Node;
  goLabel!: Label;
  hasGet!: Node;
  private row!: ActivityRewardConfigData;

  /**
   * Works out everything anew on each call, so it may be repeated for the same row or for another
   * one.
   */
  setData(row: ActivityRewardConfigData): void {
    this.row = row;
    for (const [i, item] of this.items.entries()) {
      // Cells beyond the row's rewards are hidden and skipped, so setData is not given an
      // undefined reward.
      item.node.active = i < row.rewards.length;
      if (item.node.active) item.setData(row.rewards[i]);
    }
    const { map, currencySymbol } = smc.account.AccountModel;
    const { recharge, hasGetIds } = map.cumulativeRechargeSave;
    const threshold = row.getRealLimitNum();
    const isReached = isTopUpReached(map, row);
    const isTaken = hasGetIds.includes(row.id);
    const price = currencySymbol + threshold;
    const { language } = services;
    // A threshold of 0 counts as free and shows no price.
    this.tagLabel.text = threshold
      ? language.getLangByID('product.payNum', price)
      : language.getLangByID('product.freeGet');
    // With 4.5 paid, a threshold of 10 and the symbol $, this reads 4.50/$10.
    this.goLabel.text = `${recharge.toFixed(2)}/${price}`;
    // What is bought after the end would not count.
    this.goBtn.active = !isReached && timeLeft(map, Activity.TopUp) > 0;
    // Reached and taken together choose one of getBtn and hasGet, while goBtn needs an unreached
    // row. After the end an unreached row shows none of the three.
    this.getBtn.active = isReached && !isTaken;
    this.hasGet.active = isReached && isTaken;
    this.showLook(isReached ? looks.reached : looks.ahead);
  }

  private showLook({ background, tag, color }: (typeof looks)['ahead']): void {
    ViewUtil.setSingleSpriteFrame(this.node, background, 'game');
    ViewUtil.setSingleSpriteFrame(this.tagSp1, tag, 'game');
    this.tagLabel.color = color;
  }

  leiji_btn_get(): void {
    const { row } = this;
    services.audio.playEffect(AudioType.Sound_2);
    // Nothing is shown or sent unless the claim was accepted.
    if (!takeTopUp(smc.account.AccountModel.map, row)) return;
    services.gui.open(UIID.CommonRewardGetView, { reward: row.rewards });
    // Draws the row again from the changed save, which replaces the button with the hasGet mark.
    this.setData(row);
    services.message.dispatchEvent(GameEvent.RefreshRedPoint);
  }

  leiji_btn_go(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.open(UIID.GiftView, cardsPage);
    services.gui.remove(UIID.ActivityView);
  }
}
