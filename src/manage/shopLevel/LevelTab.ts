/*
 * Draws the state of the shop's level from the account and the level table, and handles the page's
 * two buttons. One refresh does all the drawing: it finds the row of the current level and the row
 * after it, then sets progress, buttons, attributes and openings. ShopLevelView calls it when the
 * tab is shown, and the upgrade button calls it again.
 */
import { finishLevel } from '../../account/shopLevel';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import { ShopLevelConfigData } from '../../tables/ShopLevelConfigData';
import { type Opening, showOpenings } from './Opening';
import { type ShopLevelAtt, showAttributes } from './ShopLevelAtt';

/**
 * Handed to DailyTaskView as its argument when the go button opens it.
 */
const levelTasks = 2;

/** How far the shop's level is, what it brings and what the next one will open. */
export class LevelTab extends Component {
  labelLv!: Label;
  progressNode!: Node;
  progress!: Sprite;
  labelProgress!: Label;
  btnGo!: Node;
  btnUpgrade!: Node;
  btnMax!: Node;
  readonly attributes: ShopLevelAtt[] = [];
  /** All stalls, once there is no other to open. */
  stalls!: Node;
  bottomNode!: Node;
  readonly openings: Opening[] = [];

  /**
   * Without a row for the current level it returns early and leaves the page as it was.
   */
  refrshUI(): void {
    const { shopLevel, usr } = smc.account.AccountModel;
    const row = ShopLevelConfigData.getDataById(shopLevel);
    if (!row) return;
    // `isUnlock` is the number of tasks that this level asks for, and 0 marks the last level.
    const isLast = row.isUnlock === 0;
    const next = isLast ? undefined : ShopLevelConfigData.getDataById(shopLevel + 1);
    const done = usr.shoplevelTaskList.length;
    this.labelLv.text = services.language.getLangByID('home.dengji', shopLevel);
    this.progressNode.active = this.btnGo.active = !isLast;
    this.btnMax.active = isLast;
    // Go stays visible beside it, as that depends on the last level alone.
    this.btnUpgrade.active = !isLast && done >= row.isUnlock;
    // With 3 of 4 tasks done this gives 0.75; with 5 of 4 it stops at 1. The check keeps the last
    // level's 0 from becoming a divisor.
    if (!isLast) this.progress.fillRange = Math.min(1, done / row.isUnlock);
    this.labelProgress.text = `${done}/${row.isUnlock}`;
    showAttributes(this.attributes, row, next);
    // The last level opens nothing.
    this.bottomNode.active = !!next?.isUnlock && showOpenings(this.openings, next);
    // When the following level is itself the last, showOpenings isn't called and the stalls appear
    // here.
    this.stalls.active = !this.bottomNode.active;
  }

  onBtnUpgradeClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // Must come before the refresh, which reads the level from the account again.
    finishLevel(smc.account.AccountModel);
    this.refrshUI();
  }

  onBtnGoClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.remove(UIID.ShopLevelView);
    services.gui.open(UIID.DailyTaskView, levelTasks);
  }
}
