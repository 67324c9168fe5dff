/*
 * Shows one stall's recipes in a list and, beside them, the collection with its star badge and box
 * reward. Choosing a stall goes through showPage, which loads the recipes into typeMenuData and
 * then sets the list's count; the cells fetch their rows from that array by index. RefreshUI
 * redraws the collection alone, so a recipe upgrade does not reload the list here. During the
 * research lesson the screen refuses to close for half a second, until the guide has its target.
 */
import { passStep } from '../../account/passStep';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Node } from '../../engine/scene/Node';
import type { ListView } from '../../engine/scene/ui/ListView';
import { GameResPath } from '../../goods/GameResPath';
import type { MenuConfigData } from '../../tables/MenuConfigData';
import { readRewards } from '../../tables/rewards';
import { WareSummaryConfigData } from '../../tables/WareSummaryConfigData';
import type { Collection } from '../book/Collection';
import { scrollOn } from '../book/scrollOn';
import { MenuItemCtr } from './MenuItemCtr';
import { canResearchAny, openBox, recipeStars, recipesOf } from './rules';

/** The recipe book: a page for each stall, and the collection's box. */
export class MenuView extends Screen {
  memberList!: ListView;
  collection!: Collection;
  btnStudy!: Node;
  redPoint!: Node;

  foodType = 1;
  typeMenuData: MenuConfigData[] = [];
  /** A lesson that has yet to point at something must not lose it. */
  isCanClose = true;

  onAdded(stall: number): void {
    this.foodType = stall;
  }

  override onLoad(): void {
    this.hear(GameEvent.MenuUpgrade, () => this.RefreshUI());
    this.hear(GameEvent.RefreshRedPoint, () => this.refreshRedPoint());
    this.memberList.onRender = (cell, index) =>
      cell.getComponent(MenuItemCtr)!.SetData(this.typeMenuData[index]);
  }

  override start(): void {
    // Reads foodType when the delay ends, by which time onAdded has replaced the default with the
    // stall asked for.
    this.scheduleOnce(() => this.showPage(this.foodType), 0.1);
    this.RefreshUI();
    const account = smc.account.AccountModel;
    this.refreshRedPoint();
    if (passStep(Step.recipeBook, Step.researchButton)) {
      // Held for the 0.5 seconds before guide.point runs; closing earlier would take btnStudy away
      // from under the lesson.
      this.isCanClose = false;
      this.scheduleOnce(() => {
        this.isCanClose = true;
        guide.point(this.btnStudy, this.btnStudy.width, this.btnStudy.height);
      }, 0.5);
    } else if (account.guideStep === Step.recipe) this.scheduleOnce(() => this.pointAtFirstRecipe(), 0.3);
  }

  private refreshRedPoint(): void {
    this.redPoint.active = canResearchAny(smc.account.AccountModel);
  }

  private pointAtFirstRecipe(): void {
    const card = this.memberList.cellAt(0);
    if (card) guide.point(card, card.width, card.height);
  }

  private showPage(stall: number): void {
    this.foodType = stall;
    services.message.dispatchEvent(GameEvent.MenuTypeNavClick, stall);
    // The array must be replaced before numItems is set, because onRender looks up
    // typeMenuData[index] for a cell.
    this.typeMenuData = recipesOf(smc.account.AccountModel, stall);
    this.memberList.numItems = this.typeMenuData.length;
  }

  /**
   * The stall comes as text, so '2' becomes 2 before the lookup. Only this way of changing page
   * also scrolls back to the start.
   */
  OnBtnTypeNavClick(_event: unknown, stall = ''): void {
    this.showPage(Number(stall));
    this.memberList.toStart();
  }

  onBtnDownClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    scrollOn(this.memberList, 250);
  }

  // The collection

  RefreshUI(): void {
    const account = smc.account.AccountModel;
    const { menuStarLevel } = account.usr;
    const row = WareSummaryConfigData.getDataById(menuStarLevel);
    // A level without a row borrows the last row's badge and reward, while needed becomes null and
    // the percentage 0.
    const shown = row ?? WareSummaryConfigData.getAllData().at(-1)!;
    const [reward] = readRewards(shown.levelReward);
    const next = WareSummaryConfigData.getDataById(menuStarLevel + 1);
    this.collection.show({
      badge: `texture/MenuView/shu${shown.icon}`,
      stars: recipeStars(account),
      needed: row?.needStars ?? null,
      now: services.language.getLangByID('menu.tips20', row?.openOrder ?? 0),
      next: next ? `${next.openOrder}%` : null,
      rewardNum: reward.rewardNum,
      rewardPicture: GameResPath.getDropIcByType(reward.type),
    });
  }

  onBtnBoxClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // Redraws only when openBox reports success, since the level and with it the next reward have
    // then changed.
    if (openBox(smc.account.AccountModel)) this.RefreshUI();
  }

  // Ways out

  OnBtnStudyClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.leave();
    if (smc.account.AccountModel.guideStep === Step.researchButton) guide.close();
    services.gui.open(UIID.MenuStudyView, 0);
  }

  /**
   * While isCanClose is false this only plays a sound and the screen stays. Otherwise the
   * navigation bar is told after the screen has closed.
   */
  override close(): void {
    if (!this.isCanClose) {
      services.audio.playEffect(AudioType.Sound_3);
      return;
    }
    super.close();
    services.message.dispatchEvent(GameEvent.BNavigationBarChange);
  }
}
