/*
 * Runs the kitchen in which the player picks a dish and up to four ingredients, sees the chance,
 * and pays for an attempt. The choice lives in recipe and materialChooseList; InitStudyNode draws
 * the page from them, and refreshSuccessPer turns them into a percentage. An attempt is decided at
 * once by research, but its result appears only after the cooking animation, and isAnimaPlaying
 * blocks input in between. Afterwards startAnew returns to the page, empty after a success and
 * unchanged after a failure. A guided lesson runs alongside and moves on only when the player
 * follows the recipe.
 */
import { passStep } from '../../account/passStep';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { RewardType } from '../../core/enums/CommonEnum';
import { DropType } from '../../core/enums/DropType';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { AvatarFaceType, AvatarSpineType, talkData } from '../../core/guide/talkData';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { ListView } from '../../engine/scene/ui/ListView';
import { Skeleton } from '../../engine/scene/ui/Skeleton';
import { GameResPath } from '../../goods/GameResPath';
import { FoodConfigData } from '../../tables/FoodConfigData';
import { MenuConfigData } from '../../tables/MenuConfigData';
import { TaskMgr } from '../../tasks/TaskMgr';
import { MenuStudyItem } from './MenuStudyItem';
import { materialItemCtr } from './materialItemCtr';
import { research } from './research';
import { researchable, researchChance } from './rules';
import type { StudyResult } from './StudyResult';

/**
 * Equal to the number of slots in the prefab's Kitchen; with a higher limit the extra picks would
 * have no icon.
 */
const mostIngredients = 4;
/**
 * Seconds between the tap on the button and the result.
 */
const cookingTime = 2.5;
/** The new dish is admired before anybody talks about it. */
const triumphTime = 1.5;

/** The kitchen where new recipes are found: a dish, some ingredients, and luck. */
export class MenuStudyView extends Screen {
  /**
   * Inactive exactly while a result is showing; close relies on this to tell the two situations
   * apart.
   */
  studyNode!: Node;
  menuNode!: Node;
  icon!: Node;
  labelMenuName!: Label;
  materialNode!: Node;
  materialList!: ListView;
  readonly pickedIcons: Node[] = [];
  UINode!: Node;
  btnChooseMenu!: Node;
  btnStudy!: Node;
  copperNum!: Label;
  inspirationNum!: Label;
  labelSuccessPer!: Label;
  spineWomen!: Skeleton;
  cooking!: Node;
  menuChooseNode!: Node;
  memberList!: ListView;
  result!: StudyResult;

  /** The recipe under research. */
  private recipe: MenuConfigData | undefined;
  /**
   * Positions in this list are also the cell positions of materialList, which is how ingredient
   * finds the cell to point at.
   */
  private allMaterilList: FoodConfigData[] = [];
  private allMenuData: MenuConfigData[] = [];
  /**
   * Food ids in the order of picking. The cells receive this very array, and pick changes it in
   * place; where a new array is put here, InitStudyNode follows to draw the page again.
   */
  private materialChooseList: number[] = [];
  /**
   * The percentage on display is also the one passed to research, so the player gets the chance
   * that was shown.
   */
  private successPer = 0;
  /**
   * True from a paid attempt until its result. Taps, closing and updates of the money labels are
   * held back meanwhile.
   */
  private isAnimaPlaying = false;

  /**
   * An id without a row leaves recipe undefined, and the page then starts by asking for a dish.
   */
  onAdded(recipeId: number): void {
    this.recipe = MenuConfigData.getDataById(recipeId);
  }

  /**
   * The render functions are set here because start already fills the ingredient list. GuideNext
   * matters only at dishTalk, when the talk about the dish gives way to the first ingredient.
   */
  override onLoad(): void {
    this.hear(GameEvent.CopperChange, () => this.RefreshMoney());
    this.hear(GameEvent.InspirationChange, () => this.RefreshMoney());
    this.hear(GameEvent.GuideNext, () => {
      if (smc.account.AccountModel.guideStep === Step.dishTalk)
        this.lessonStep(Step.firstIngredient, this.ingredient(0));
    });
    this.materialList.onRender = (cell, index) =>
      cell
        .getComponent(materialItemCtr)!
        .SetData(this.allMaterilList[index], this.materialChooseList, (food) => this.pick(food));
    this.memberList.onRender = (cell, index) => {
      const recipe = this.allMenuData[index];
      cell
        .getComponent(MenuStudyItem)!
        .SetData(recipe, recipe === this.recipe, (chosen) => this.choose(chosen));
    };
  }

  /**
   * The foods must be loaded before InitStudyNode, which takes the list's length from them.
   */
  override start(): void {
    this.allMaterilList = FoodConfigData.getShop1FoodData();
    this.InitStudyNode();
    if (smc.account.AccountModel.guideStep === Step.researchButton) {
      // Who tapped on a recipe in the book has chosen one already.
      this.scheduleOnce(() => {
        if (this.recipe) this.lessonStep(Step.firstIngredient, this.ingredient(0));
        else this.lessonStep(Step.dishChoice, this.btnChooseMenu);
      }, 0.2);
    }
  }

  /** The page as it is before an attempt, with a recipe or without one. */
  private InitStudyNode(): void {
    // With a recipe the dish, the ingredients and the study button show; without one only the
    // button for choosing. Chance and money are refreshed in both cases, so no numbers of an
    // earlier recipe remain.
    const { recipe } = this;
    const hasRecipe = !!recipe;
    this.spineWomen.setAnimation(0, 'idle', true);
    this.UINode.active = true;
    this.menuNode.active = hasRecipe;
    this.materialNode.active = hasRecipe;
    this.btnStudy.active = hasRecipe;
    this.btnChooseMenu.active = !hasRecipe;
    if (recipe) {
      ViewUtil.setSingleSpriteFrame(this.icon, `texture/foodIcon/food_${recipe.id}`, 'game');
      this.labelMenuName.text = recipe.getName();
      // Setting the count also hands each cell the current array of picks through onRender.
      this.materialList.numItems = this.allMaterilList.length;
    }
    this.refreshSuccessPer();
    this.RefreshMoney();
  }

  private RefreshMoney(): void {
    // Changes of money during cooking are skipped, as the labels are hidden then; InitStudyNode
    // brings them up to date when the page returns.
    if (this.isAnimaPlaying) return;
    const account = smc.account.AccountModel;
    const { recipe } = this;
    // Without a price the label shows just the amount. With 500 held, a price of 300 uses
    // market.tips16 and a price of 800 uses market.tips17; exactly 500 still counts as enough. The
    // comparison needs the raw number, so the formatted copper text is passed separately.
    const show = (label: Label, held: number, text: string | number, price?: number) => {
      const key = price !== undefined && price <= held ? 'market.tips16' : 'market.tips17';
      label.text = price === undefined ? text : services.language.getLangByID(key, text, price);
    };
    show(this.copperNum, account.copper, account.getCopperString(), recipe?.consumeCopper);
    show(this.inspirationNum, account.inspiration, account.inspiration, recipe?.consumeIns);
  }

  /**
   * Slots follow the order of picking: with two picks, slots 0 and 1 get icons and slots 2 and 3
   * are hidden. Taking out the first pick therefore moves the others to the left. Without a recipe
   * the chance is 0.
   */
  private refreshSuccessPer(): void {
    const { recipe, materialChooseList: picked } = this;
    this.successPer = recipe ? researchChance(smc.account.AccountModel, recipe, picked) : 0;
    this.labelSuccessPer.text = `${this.successPer}%`;
    for (const [i, icon] of this.pickedIcons.entries()) {
      icon.active = i < picked.length;
      if (icon.active) ViewUtil.setSingleSpriteFrame(icon, GameResPath.getMaterialIcById(picked[i]), 'game');
    }
  }

  // The recipe

  onBtnChooseMenuClick(): void {
    if (this.isAnimaPlaying) return;
    services.audio.playEffect(AudioType.Sound_2);
    const account = smc.account.AccountModel;
    // Asked for at each opening, because a success or a new unlock changes what can be researched.
    // With nothing left, a toast appears instead of an empty board.
    this.allMenuData = researchable(account);
    if (!this.allMenuData.length) {
      services.gui.toast('common.tips2', true);
      return;
    }
    this.menuChooseNode.active = true;
    this.memberList.numItems = this.allMenuData.length;
    // Comes after the list is filled, because the guide needs its first cell to point at.
    if (account.guideStep === Step.dishChoice) this.lessonStep(Step.dish, this.memberList.cellAt(0));
  }

  onMenuChooseNodeClose(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.menuChooseNode.active = false;
  }

  /**
   * A new dish starts with no ingredients, so the picks of the earlier one are dropped before the
   * page is drawn. The talk follows only if the lesson was waiting for a dish, which passStep
   * tells.
   */
  private choose(recipe: MenuConfigData): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.recipe = recipe;
    this.materialChooseList = [];
    this.menuChooseNode.active = false;
    this.InitStudyNode();
    if (!passStep(Step.dish, Step.dishTalk)) return;
    guide.close();
    guide.talk(
      new talkData(AvatarSpineType.avatar, 820601, AvatarFaceType.idle),
      new talkData(AvatarSpineType.pet, 820602, AvatarFaceType.idle),
    );
  }

  // The ingredients

  /** What belongs into the recipe. */
  private ingredient(index: number): Node | null {
    // The index counts within the recipe, not within the list. If its second ingredient is the
    // eighth food on display, ingredient(1) gives the cell at 7.
    const food = this.recipe?.makeConsumeIdList[index];
    return this.materialList.cellAt(this.allMaterilList.findIndex(({ id }) => id === food));
  }

  /**
   * A tap puts a food in or takes it out again. From [3, 7], tapping 3 gives [7], and tapping 9
   * then gives [7, 9]. When four are in, a tap on a fifth is ignored and nothing is announced.
   */
  private pick(food: number): void {
    const { recipe, materialChooseList: picked } = this;
    if (!recipe) return;
    const at = picked.indexOf(food);
    if (at >= 0) picked.splice(at, 1);
    else if (picked.length < mostIngredients) picked.push(food);
    else return;
    this.refreshSuccessPer();
    // Sent after the array has changed, so listeners see the new picks.
    services.message.dispatchEvent(GameEvent.RefershMagerialBg, picked);
    const { guideStep } = smc.account.AccountModel;
    // A player who leaves the lesson to try something else is not led into a failure.
    if (picked.some((one, i) => one !== recipe.makeConsumeIdList[i])) return;
    // For a recipe of [3, 7], picking 3 points at the cell of 7, and picking 7 then points at the
    // study button. Starting with 7 fails the comparison above, since the order counts for the
    // lesson.
    if (guideStep === Step.firstIngredient && picked.length === 1)
      this.lessonStep(Step.secondIngredient, this.ingredient(1));
    else if (guideStep === Step.secondIngredient && picked.length === recipe.makeConsumeIdList.length)
      this.lessonStep(Step.research, this.btnStudy);
  }

  /**
   * The step is stored even if there is no node to point at, so the lesson's progress doesn't
   * depend on the pointer.
   */
  private lessonStep(step: number, next: Node | null): void {
    smc.account.AccountModel.guideStep = step;
    guide.close();
    if (next) guide.point(next, next.width, next.height);
  }

  // The attempt

  OnBtnStudyClick(): void {
    // The checks run from what the player can fix on the page to what must be got elsewhere:
    // ingredients, then copper, then inspiration. Nothing is paid or locked until all have passed.
    services.audio.playEffect(AudioType.Sound_2);
    const account = smc.account.AccountModel;
    const { recipe } = this;
    if (!recipe || this.isAnimaPlaying) return;
    if (!this.materialChooseList.length) {
      services.gui.toast('menuInfo.tips16', true);
      return;
    }
    // Only the pointer is closed; the step stays at Step.research until a success, which
    // showResult checks.
    if (account.guideStep === Step.research) guide.close();
    if (account.copper < recipe.consumeCopper) {
      services.gui.open(UIID.AddMoneyView, RewardType.Copper);
      return;
    }
    if (account.inspiration < recipe.consumeIns) {
      services.gui.open(UIID.AddItemTipsView, [DropType.inspiration, account.inspiration]);
      return;
    }
    // Set before research, so that money events raised by it don't touch the labels.
    this.isAnimaPlaying = true;
    this.materialNode.active = false;
    this.UINode.active = false;
    this.cooking.active = true;
    const figure = this.cooking.getComponent(Skeleton)!;
    figure.setAnimation(0, 'animation', false);
    // Queued behind the first animation on the same track, so the figure idles if cooking lasts
    // longer than that.
    figure.addAnimation(0, 'idle', true);
    this.spineWomen.setAnimation(0, 'animation', true);
    // The outcome is settled here, before the wait; the timer only delays showing it.
    const isFound = research(account, recipe, this.successPer);
    this.scheduleOnce(() => this.showResult(recipe, isFound), cookingTime);
  }

  /**
   * The recipe and the outcome arrive as arguments, so the board shows the attempt that was made.
   * The flag falls first, which lets the player close the result at once.
   */
  private showResult(recipe: MenuConfigData, isFound: boolean): void {
    this.isAnimaPlaying = false;
    this.cooking.active = false;
    this.studyNode.active = false;
    services.audio.playEffect(isFound ? AudioType.Sound_6 : AudioType.Sound_8);
    this.result.show(recipe, isFound);
    const account = smc.account.AccountModel;
    // After a failure the lesson stays at its step, so the next success can still complete it.
    if (!isFound || account.guideStep !== Step.research) return;
    account.guideStep = Step.researched;
    // By the timer: the player may have closed the screen by then.
    const words = new talkData(AvatarSpineType.avatar, 821101, AvatarFaceType.idle);
    services.timer.scheduleOnce(() => guide.talk(words), triumphTime);
  }

  /**
   * Tasks are refreshed when the board closes, as a recipe just found may fulfil one.
   */
  OnCloseFinishNode(): void {
    services.audio.playEffect(AudioType.Sound_2);
    TaskMgr.Instance.refreshTaskProgress();
    this.startAnew();
  }

  onFailNodeClose(): void {
    this.startAnew();
  }

  private startAnew(): void {
    // The recipe is still set at this point, because an attempt needs one and nothing clears it
    // before the result is closed.
    this.result.hide();
    this.studyNode.active = true;
    // After a failure the player is told to try again: all stays as it was chosen.
    if (smc.account.AccountModel.getSaveMenuInfoById(this.recipe!.id)!.isUnlock) {
      // Once found, a recipe can't stay on the page, so the player is asked for another dish.
      this.recipe = undefined;
      this.materialChooseList = [];
    }
    this.InitStudyNode();
  }

  /**
   * Closing has three outcomes: during cooking it is refused with a sound, on a result it returns
   * to the page, and on the page it leaves the screen.
   */
  override close(): void {
    if (this.isAnimaPlaying) {
      services.audio.playEffect(AudioType.Sound_3);
      return;
    }
    // A tap beside the result closes that alone.
    if (!this.studyNode.active) {
      this.OnCloseFinishNode();
      return;
    }
    super.close();
    // Sent only when the screen really closes, not when a result gives way to the page.
    services.message.dispatchEvent(GameEvent.BNavigationBarChange);
  }
}
