/*
 * Runs one recipe's cell in the book. SetData gives the cell its recipe, and RefreshUI reads the
 * saved entry and picks one of three looks: known with stars and numbers, ready for research, or
 * locked. The cell keeps itself current by listening for upgrades of its own recipe and for
 * GoldChange, so nobody has to draw the list again. A tap opens MenuInfoView, and the research
 * button leads straight to the kitchen.
 */
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import type { LevelStars } from '../../core/looks/LevelStars';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { MenuConfigData } from '../../tables/MenuConfigData';
import { canRaise, tablePrice } from './rules';

/**
 * Seconds after which an open bubble closes by itself.
 */
const bubbleTime = 2;

/** One recipe in the book: known, ready to be researched, or still far. */
export class MenuItemCtr extends Hearing {
  textName!: Label;
  icon!: Node;
  starContent!: LevelStars;
  infoNode!: Node;
  textPrice!: Label;
  textTime!: Label;
  priceTips!: Node;
  timeTips!: Node;
  imageLock!: Node;
  lockNode!: Node;
  btnStudy!: Node;
  redPoint!: Node;
  /**
   * Null until SetData has run; the event handlers check for this because they are registered in
   * onLoad.
   */
  cfg: MenuConfigData | null = null;
  /**
   * Kept as fields so that scheduling and unscheduling get the same function object; a new arrow
   * at each call couldn't be cancelled.
   */
  private readonly hidePrice = () => this.hide(this.priceTips);
  private readonly hideTime = () => this.hide(this.timeTips);

  /**
   * An upgrade can change stars and price, so the cell is drawn anew. GoldChange can only affect
   * whether a raise is affordable, so the dot is enough.
   */
  override onLoad(): void {
    this.hear(GameEvent.MenuUpgrade, (_, id) => {
      if (id === this.cfg?.id) this.RefreshUI();
    });
    this.hear(GameEvent.GoldChange, () => this.RefreshRedPoint());
  }

  /**
   * Both bubbles are closed first, so that one opened for an earlier recipe doesn't stay on the
   * new one.
   */
  SetData(recipe: MenuConfigData): void {
    this.cfg = recipe;
    this.textName.text = recipe.getName();
    ViewUtil.setSingleSpriteFrame(this.icon, `texture/foodIcon/food_${recipe.id}`, 'game');
    this.hidePrice();
    this.hideTime();
    this.RefreshUI();
  }

  RefreshUI(): void {
    const { cfg } = this;
    const account = smc.account.AccountModel;
    const recipe = cfg && account.getSaveMenuInfoById(cfg.id);
    // Without a recipe or its saved entry, the cell stays as it was.
    if (!cfg || !recipe) return;
    const { isUnlock, level } = recipe;
    const isOpen = account.checkUnlockByLimit(cfg.openLimit);
    this.starContent.show(level);
    this.textPrice.text = tablePrice(cfg, level);
    this.textTime.text = cfg.madeTimes;
    this.starContent.node.active = isUnlock;
    this.infoNode.active = isUnlock;
    this.imageLock.active = !isUnlock;
    // For a locked recipe exactly one of these two shows: the research button if the condition is
    // met, the shade if not. The padlock shows in both cases.
    this.btnStudy.active = !isUnlock && isOpen;
    this.lockNode.active = !isUnlock && !isOpen;
    this.RefreshRedPoint();
  }

  RefreshRedPoint(): void {
    this.redPoint.active = !!this.cfg && canRaise(smc.account.AccountModel, this.cfg);
  }

  OnItemClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // Only the pointer goes away here. The step stays at Step.recipe, because MenuInfoView.start
    // looks for it to continue the lesson.
    if (smc.account.AccountModel.guideStep === Step.recipe) guide.close();
    services.gui.open(UIID.MenuInfoView, this.cfg!.id);
  }

  btn_study(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.remove(UIID.MenuView);
    services.gui.open(UIID.MenuStudyView, this.cfg!.id);
  }

  // What the two numbers mean

  OnPriceClick(): void {
    this.explain(this.priceTips, this.hidePrice);
  }
  OnTimeClick(): void {
    this.explain(this.timeTips, this.hideTime);
  }

  /**
   * A second tap closes the bubble. The old timer is dropped first: with taps at 0, 1 and 1.5
   * seconds the bubble opens, closes and opens again until 3.5, whereas the first timer would have
   * closed it at 2.
   */
  private explain(bubble: Node, hide: () => void): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.unschedule(hide);
    bubble.active = !bubble.active;
    if (bubble.active) this.scheduleOnce(hide, bubbleTime);
  }

  private hide(bubble: Node): void {
    bubble.active = false;
  }
}
