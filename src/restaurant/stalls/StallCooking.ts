import { passStep } from '../../account/passStep';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { FoodLevel } from '../../core/enums/CommonEnum';
import { GameEvent } from '../../core/GameEvent';
import { GameTool } from '../../core/GameTool';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { letHintEnd } from '../../core/looks/PointingHand';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import { type Tween, tween } from '../../engine/scene/tween/Tween';
import { GameResPath } from '../../goods/GameResPath';
import { LangData } from '../../tables/LangData';
import { TaskKind } from '../../tables/TaskKind';
import { TaskMgr } from '../../tasks/TaskMgr';
import { hurryBelt } from '../facilities/hurryBelt';
import { isLocked } from '../facilities/saved';
import { GameMgr } from '../game/GameMgr';
import { playOnce } from '../playOnce';
import { runBar } from '../runBar';
import { Hint } from '../scene/Hint';
import { cookingAnimation } from './chefFigure';
import { StallCounter } from './StallCounter';
import { StallState } from './StallState';

/** The signs over the counter, as they stand in the prefab: the lesson's button takes their place. */
const signsHeight = 236;

/** The first dish waits until a new player has read how to hurry it. */
const lessonTime = 25;

/**
 * Turns orders into dishes. A dish needs a recipe that is known, a cut plate and the food materials, and the signs
 * over the counter tell which of these is missing.
 */
export abstract class StallCooking extends StallCounter {
  protected fingerType = 0;
  private cookTween: Tween<Node> | null = null;
  /** The dish is served, and its plate still to be given up. */
  private isPlateUsed = false;
  /** The lesson asks why this stall doesn't cook. */
  private isAskedAbout = false;

  // Orders

  getRequirement(_event: string, [stallId, guestEntityId, recipeId]: [number, number, number]): void {
    if (stallId !== this.model.id) return;
    this.model.waiteToDoMenu.push([guestEntityId, recipeId]);
    this.checkCreatFood();
  }

  guestGiveUpWaite(_event: string, [stallId]: [number]): void {
    if (stallId === this.model.id) this.clearCounter();
  }

  /** Forgets everybody in the queue too. */
  CancleCooking(): void {
    this.clearCounter();
    this.model.queueTfList = [];
    this.model.hasGusetIdList = [];
  }

  private clearCounter(): void {
    this.removeFood();
    for (const sign of [this.btnAddSpeed, this.unlockTips, this.stopTips, this.tips]) sign.active = false;
  }

  /** Cooks the first order if all is there for it, else shows what is missing. */
  checkCreatFood(): void {
    if (this.curState === StallState.Work) return;
    const [order] = this.model.waiteToDoMenu;
    if (!order) {
      this.changeState(StallState.Idle);
      return;
    }
    const [, recipeId] = order;
    const account = smc.account.AccountModel;
    const isKnown = account.getSaveMenuInfoById(recipeId)?.isUnlock ?? true;
    this.unlockTips.active = !isKnown;
    if (!isKnown) this.askForRecipe(recipeId);
    else if (!this.model.hasMaterialChance) this.askForPlate();
    else if (!this.isAskedAbout) {
      this.btnAddSpeed.active = false;
      this.stopTips.active = false;
      const missing = account.judgeIsMaterialEnoughAndConsume(recipeId);
      if (missing) this.askForMaterial(missing);
      else this.cook(recipeId);
    }
  }

  private askForPlate(): void {
    const { isMaterialTransfer } = this.model;
    this.btnAddSpeed.active = isMaterialTransfer;
    this.stopTips.active = !isMaterialTransfer;
    this.tips.active = false;
    this.teachCutting(false);
  }

  private askForRecipe(recipeId: number): void {
    this.changeState(StallState.sleep);
    ViewUtil.setSingleSpriteFrame(this.unlockIcon, `texture/foodIcon/food_${recipeId}`, 'game');
    services.message.dispatchEvent(GameEvent.ShowMainToast, services.language.getLangByID('toast.tips2'));
  }

  private askForMaterial(id: number): void {
    this.changeState(StallState.sleep);
    this.showMissing(id);
    this.materialPoorNode.active = true;
    this.cookNode.active = false;
    // A shopkeeper who buys some makes the stall look again at once.
    smc.account.AccountModel.judgeAutoGetMetarial();
  }

  get isShortOfFood(): boolean {
    return this.materialPoorNode.active;
  }

  private showMissing(id: number): void {
    ViewUtil.setSingleSpriteFrameByName(
      'ic',
      this.materialPoorNode,
      GameResPath.getMaterialIcById(id),
      'game',
    );
  }

  /** There may be more food now. */
  refreshPoorState(): void {
    if (!this.materialPoorNode.active) return;
    const [order] = this.model.waiteToDoMenu;
    const missing = order && smc.account.AccountModel.judgeIsEnough(order[1]);
    if (missing) this.showMissing(missing);
    else if (!order) this.materialPoorNode.active = false;
    this.checkCreatFood();
  }

  // Cooking

  private cook(recipeId: number): void {
    const account = smc.account.AccountModel;
    const { id } = this.model;
    this.materialPoorNode.active = false;
    this.cookNode.active = true;
    const isLesson = passStep(Step.firstOrder, Step.hurryCook);
    if (isLesson) {
      guide.point(this.cookNode, 110, 80);
    }
    ViewUtil.setSingleSpriteFrame(this.foodIc, `texture/ware_small/food_${recipeId}s`, 'maps');
    this.foodIc.scale = 0.4;
    tween(this.foodIc).to(0.15, { scale: 1 }, { easing: 'backOut' }).start();
    this.changeState(StallState.Work);
    const seconds = Math.max(account.GetCookingTime(recipeId, id), isLesson ? lessonTime : 0);
    if (id === 2) this.scheduleOnce(this.playStep2, 0.7 * seconds);
    this.cookTween = runBar(this.node, this.cookPro, [0, 1], seconds, () => this.foodMakeOver());
  }

  private readonly playStep2 = (): void => this.playChef('cooking2', false);

  changeState(state: StallState): void {
    if (state === this.curState) return;
    this.curState = state;
    this.unschedule(this.playStep2);
    if (state === StallState.Work) this.playChef(cookingAnimation(this.model.id));
    else this.playChef(state === StallState.sleep ? 'sleep' : 'idle');
    if (state === StallState.Idle) this.cookNode.active = false;
  }

  /** The dish goes to whoever stands at the head of the queue. */
  foodMakeOver(): void {
    this.passCookingLesson();
    this.cookTween = null;
    if (this.fingerType === Hint.SpeedUp) letHintEnd(this.finger);
    const level = this.getFoodLevel();
    // Orders that come while the cook still triumphs are new ones, and stay.
    this.model.waiteToDoMenu = [];
    this.model.queueTfList[0]?.checkEat(this.model.id, level);
    this.cookNode.active = false;
    this.isPlateUsed = true;
    if (level === FoodLevel.Best) playOnce(this.chefSpineUp, ['Win'], () => this.usePlate());
    else this.usePlate();
  }

  getFoodLevel(): FoodLevel {
    return GameTool.randomWeigthList(this.currentChenSKin?.rankValue ?? []) + 1;
  }

  private usePlate(): void {
    if (!this.isPlateUsed) return;
    this.isPlateUsed = false;
    const { stall, model } = this;
    this.changeState(StallState.Idle);
    stall.setMaterialState(false);
    GameMgr.Instance.shop.ShopModel.AddNeedMaterialStallId(model.id);
    if (model.waiteToDoMenu.length) this.checkCreatFood();
  }

  /** Drops the dish in the pan and all orders; the plate stays. */
  removeFood(): void {
    this.usePlate();
    this.cookTween?.stop();
    this.cookTween = null;
    this.cookNode.active = false;
    this.materialPoorNode.active = false;
    this.changeState(StallState.Idle);
    this.model.waiteToDoMenu = [];
  }

  /** A tap on the pan finishes the dish. */
  btn_addSpeed(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.passCookingLesson();
    this.finger.active = false;
    if (this.curState !== StallState.Work || !this.cookTween) return;
    this.cookTween.stop();
    this.cookPro.fillRange = 1;
    this.foodMakeOver();
    this.tipsCtr.showTips(new LangData(140003).getDesc());
    TaskMgr.Instance.saveTaskDaTa(TaskKind.SpeedUps, 1);
  }

  private passCookingLesson(): void {
    if (!passStep(Step.hurryCook, Step.firstPayment)) return;
    guide.close();
  }

  // Plates

  /** A plate for this stall has set off. */
  changeTfformerStata(): void {
    if (!this.stopTips.active) return;
    this.btnAddSpeed.active = true;
    this.stopTips.active = false;
    this.tips.active = false;
    if (this.model.id === 1) this.teachCutting(true);
  }

  btn_AddTransfSpeed(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.tipsCtr.showTips(new LangData(140004).getDesc());
    hurryBelt();
  }

  /** The first time that a stall lacks a plate, the player learns where plates come from. */
  private teachCutting(isOnItsWay: boolean): void {
    const account = smc.account.AccountModel;
    const game = GameMgr.Instance;
    if (isLocked(2) || account.usr.isCutGuideFinish || !game.isInShopPart) return;
    if (!guide.canBegin) return;
    account.usr.isCutGuideFinish = true;
    services.gui.clearWithOutView(UIID.Main);
    game.mapMgr.lend().moveScreenToNode(this.node);
    account.guideStep = Step.missingPlate;
    if (isOnItsWay) game.isGuiding = true;
    this.isAskedAbout = true;
    this.schedule(this.goOn, 1);
    this.scheduleOnce(() => guide.point(this.node, 70, 70, 0, signsHeight), 0.5);
  }
  /** A plate that came meanwhile is used once the player has asked. */
  private readonly goOn = (): void => {
    const isAsking = smc.account.AccountModel.guideStep === Step.missingPlate;
    if (isAsking && services.gui.has(UIID.GuideView)) return;
    this.unschedule(this.goOn);
    this.isAskedAbout = false;
    this.checkCreatFood();
  };
}
