/*
 * Drives the pop-up of a single recipe: it shows the dish, raises its level for hearts, and leads
 * on to research or to whatever still blocks the recipe. onAdded stores the recipe's row, and
 * RefreshUI then derives the whole page from the saved level and the unlock state, so it is called
 * again after each raise. The same raise button also serves a guided lesson, which takes its own
 * path through showRaised and ends by closing the screen and the book. Every way out passes
 * through leave, where the end of the lesson is settled once.
 */
import { smc } from '../../account/smc';
import { conditionText } from '../../account/unlocks';
import { AudioType } from '../../core/enums/AudioType';
import { DropType } from '../../core/enums/DropType';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import type { LevelStars } from '../../core/looks/LevelStars';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import { Sprite } from '../../engine/scene/ui/Sprite';
import { GameResPath } from '../../goods/GameResPath';
import { priceLook } from '../../goods/Price';
import { playOnce } from '../../restaurant/playOnce';
import { MenuConfigData } from '../../tables/MenuConfigData';
import { itemNumbers } from '../../tables/rewards';
import { TaskKind } from '../../tables/TaskKind';
import { TaskMgr } from '../../tasks/TaskMgr';
import { canRaise, levelCost, nextCapLevel, raise, recipeCap, tablePrice } from './rules';

/** Kinds of unlock conditions. */
const [byShopLevel, byGuest] = [1, 6];
/**
 * Handed to ShopLevelView as the second of its opening arguments.
 */
const shopLevelTab = 1;
/** Seconds for which the lesson leaves the new star and price in sight. */
const admiringTime = 2;

/** One recipe: what it takes, what it brings, and its next level. */
export class MenuInfoView extends Screen {
  textName!: Label;
  textDesc!: Label;
  icon!: Node;
  textSellNum!: Label;
  startContent!: LevelStars;
  readonly shicaiIconList: Node[] = [];
  readonly questionMarks: Node[] = [];
  infoNode!: Node;
  textPrice!: Label;
  nextPriceNode!: Node;
  textNextPrice!: Label;
  textMakeTime!: Label;
  nextTimeNode!: Node;
  textNextTime!: Label;
  textGold!: Label;
  btnUplevel!: Node;
  btnMax!: Node;
  btnUnlock!: Node;
  labelUnlockTips!: Label;
  btnGo!: Node;
  spineUp!: Skeleton;

  /**
   * Set together with row in onAdded; the rest of the screen relies on both.
   */
  menuId = 0;
  /** Heart energy for the next level. */
  consumeNum = 0;
  private row!: MenuConfigData;
  /**
   * True from the lesson's raise until the screen leaves. It blocks further raises and tells leave
   * to move the guide on.
   */
  private isLessonEnding = false;

  /**
   * The row must be stored before RefreshUI, which reads prices and costs from it. Ingredient
   * icons are matched to cells by index, so the recipe may not list more ingredients than the
   * prefab has cells.
   */
  onAdded(recipeId: number): void {
    this.menuId = recipeId;
    this.row = MenuConfigData.getDataById(recipeId)!;
    const { row } = this;
    this.textName.text = row.getName();
    // A desc of 0 means that there is no text to look up, so the label is emptied.
    this.textDesc.text = row.desc > 0 ? row.getDesc() : '';
    ViewUtil.setSingleSpriteFrame(this.icon, `texture/foodIcon/food_${recipeId}`, 'game');
    for (const [i, food] of row.makeConsumeIdList.entries()) {
      ViewUtil.setSingleSpriteFrame(this.shicaiIconList[i], GameResPath.getMaterialIcById(food), 'game');
    }
    this.RefreshUI();
    this.hear(GameEvent.GoldChange, () => this.RefershGold());
  }

  /**
   * Takes up the lesson only when the guide waits at Step.recipe. If the level can be raised, the
   * guide points at the button; otherwise the lesson skips the raise and goes straight to
   * recipePraise.
   */
  override start(): void {
    const account = smc.account.AccountModel;
    if (account.guideStep !== Step.recipe) return;
    if (!canRaise(account, this.row)) {
      // A player who has spent the hearts already knows how.
      account.guideStep = Step.recipePraise;
      services.message.dispatchEvent(GameEvent.GuideNext);
      return;
    }
    account.guideStep = Step.raiseRecipe;
    guide.point(this.btnUplevel, this.btnUplevel.width, this.btnUplevel.height);
  }

  RefreshUI(): void {
    const { row } = this;
    const account = smc.account.AccountModel;
    const { level, sellNum, isUnlock } = account.getSaveMenuInfoById(this.menuId)!;
    // With a cap of 10, level 9 still shows the raise button and the comparison, while level 10
    // shows btnMax instead. The cap comes from the account, so it can move between two refreshes.
    const isBelowCap = level < recipeCap(account);
    this.textSellNum.text = sellNum;
    this.startContent.show(level);
    this.btnMax.active = !isBelowCap;
    this.btnUplevel.active = isUnlock && isBelowCap;
    this.infoNode.active = isBelowCap;
    this.nextPriceNode.active = isUnlock;
    this.nextTimeNode.active = isUnlock;
    for (const mark of this.questionMarks) mark.active = !isUnlock;
    // Ingredients of a locked recipe become black shapes at about 39% opacity (100 / 255) under
    // the question marks, so that they aren't given away before research.
    for (const food of this.shicaiIconList) {
      food.getComponent(Sprite)!.color = isUnlock ? '#ffffff' : '#000000';
      food.opacity = isUnlock ? 1 : 100 / 255;
    }
    // The order matters: showWayToUnlock hides the hint label for an unlocked recipe, and
    // showWayOn may then show it again for one at its cap.
    this.showWayToUnlock(isUnlock);
    if (isUnlock && !isBelowCap) this.showWayOn();
    this.textPrice.text = tablePrice(row, level);
    this.textNextPrice.text = tablePrice(row, level + 1);
    this.textMakeTime.text = row.madeTimes;
    this.textNextTime.text = row.madeTimes;
    // Stored before RefershGold, which compares the hearts held with this cost.
    this.consumeNum = levelCost(row, level);
    this.textGold.text = `x${this.consumeNum}`;
    this.RefershGold();
  }

  /**
   * A locked recipe has two cases. If its condition is met, the unlock button leads to research;
   * if not, the hint says what is missing and btnGo leads there. An unlocked recipe shows none of
   * the three.
   */
  private showWayToUnlock(isUnlock: boolean): void {
    const account = smc.account.AccountModel;
    const { openLimit } = this.row;
    const isOpen = account.checkUnlockByLimit(openLimit);
    this.btnUnlock.active = !isUnlock && isOpen;
    this.btnGo.active = !isUnlock && !isOpen;
    this.labelUnlockTips.node.active = !isUnlock && !isOpen;
    this.labelUnlockTips.text = account.GetDescByLimitType(openLimit);
  }

  /** Most recipes are full only until the shop grows. */
  private showWayOn(): void {
    // Undefined when no later shop level gives a higher cap; the hint then stays hidden.
    const shopLevel = nextCapLevel(smc.account.AccountModel);
    this.labelUnlockTips.node.active = shopLevel !== undefined;
    this.labelUnlockTips.text = conditionText(`1-${shopLevel}-0`);
  }

  /**
   * Changes only the look of the price, so it can run on every GoldChange without drawing the page
   * again.
   */
  private RefershGold(): void {
    this.textGold.look = priceLook(smc.account.AccountModel.totalHeart >= this.consumeNum);
  }

  OnBtnUpgradeClick(): void {
    if (this.isLessonEnding) return;
    const account = smc.account.AccountModel;
    // raise both checks and carries out the purchase: false means that the level stayed as it was,
    // and the player is shown where they stand with hearts.
    if (!raise(account, this.row)) {
      services.audio.playEffect(AudioType.Sound_2);
      services.gui.open(UIID.AddItemTipsView, [DropType.energy, account.totalHeart]);
      return;
    }
    services.audio.playEffect(AudioType.Sound_5);
    // The lesson's raise returns here, before the effect, the MenuUpgrade event and the count for
    // upgrade tasks.
    if (account.guideStep === Step.raiseRecipe) {
      this.showRaised();
      return;
    }
    this.spineUp.node.active = true;
    playOnce(this.spineUp, 'animation', () => {
      this.spineUp.node.active = false;
    });
    // The book's cells listen for this id, and the one with the same recipe draws itself again.
    services.message.dispatchEvent(GameEvent.MenuUpgrade, this.menuId);
    TaskMgr.Instance.saveTaskDaTa(TaskKind.RecipeUpgrades, 1);
    this.RefreshUI();
  }

  /** A level of the lesson isn't counted as the player's own, but a task may ask for the level that it reached. */
  private showRaised(): void {
    // The step is moved first, so a later tap can't count as the lesson's raise again. RefreshUI
    // then shows the new star and price for two seconds before the screen leaves.
    smc.account.AccountModel.guideStep = Step.recipeRaised;
    guide.close();
    TaskMgr.Instance.refreshTaskProgress();
    this.RefreshUI();
    this.isLessonEnding = true;
    this.scheduleOnce(() => this.leave(), admiringTime);
  }

  /**
   * Clearing the flag before GuideNext goes out makes the ending happen once, even if the player
   * leaves early and the timer calls leave again.
   */
  protected override leave(): void {
    super.leave();
    if (!this.isLessonEnding) return;
    this.isLessonEnding = false;
    services.gui.remove(UIID.MenuView);
    services.message.dispatchEvent(GameEvent.GuideNext);
  }

  // A recipe that isn't known yet

  private leaveBook(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.leave();
    services.gui.remove(UIID.MenuView);
  }

  /**
   * The book is closed along with this screen, so the kitchen opens without either of them; it
   * receives the recipe as already chosen.
   */
  OnBtnUnlockClick(): void {
    this.leaveBook();
    services.gui.open(UIID.MenuStudyView, this.menuId);
  }

  onBtnGoClick(): void {
    this.leaveBook();
    // Only two kinds of condition have a place to go. Kind 6 with id 12 jumps to "4-12-0", and
    // kind 1 opens the shop level screen; for another kind the book just closes.
    const [kind, id] = itemNumbers(this.row.openLimit);
    if (kind === byGuest) TaskMgr.Instance.jump(`4-${id}-0`);
    if (kind === byShopLevel) services.gui.open(UIID.ShopLevelView, [() => {}, shopLevelTab]);
  }
}
