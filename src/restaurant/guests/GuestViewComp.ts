/*
 * Leads a guest through its visit, from entering to handing the node back. At the head of a queue
 * startWaiting shows the order and runs down the guest's patience; then either eatFood serves the
 * dish or giveUp drops it. Both take the dish off the order and end in goOn, which starts the next
 * wait at the same stall or sends the guest along the street. A special guest first waits for the
 * player's answer. The state in the model guards these steps, and roleData ties the pooled node to
 * its present guest.
 */
import { passStep } from '../../account/passStep';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { FoodLevel } from '../../core/enums/CommonEnum';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { AvatarFaceType, AvatarSpineType, talkData } from '../../core/guide/talkData';
import { giveBack } from '../../core/pools';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Tween } from '../../engine/scene/tween/Tween';
import type { Entity, EntityComponent } from '../../engine/services/entities/Entity';
import { random } from '../../engine/services/random';
import { MenuConfigData } from '../../tables/MenuConfigData';
import { TaskKind } from '../../tables/TaskKind';
import { TaskMgr } from '../../tasks/TaskMgr';
import { GameMgr } from '../game/GameMgr';
import { hop } from '../hop';
import { playOnce } from '../playOnce';
import { runBar } from '../runBar';
import type { Guest } from './Guest';
import { GuestState, GuestType } from './GuestModelComp';
import { GuestWalk } from './GuestWalk';
import { takeGoldBoyCopper } from './goldBoy';
import { writeReview } from './writeReview';

/** The reaction to a dish of each level; a good one is as expected. */
const reactions: Record<FoodLevel, string | null> = {
  [FoodLevel.Normal]: 'bad',
  [FoodLevel.Good]: null,
  [FoodLevel.Perfect]: 'common',
  [FoodLevel.Best]: 'good',
};

/** Longer than any reader takes, and than the cook: see the lesson about him. */
const lessonPatience = 30;

/** Where a dish comes from, at a stall, and where the guest holds it. */
const pan = { x: 0, y: 96 };
/**
 * Also the place of eatFood in GuestPrefab; the two must agree.
 */
const hand = { x: -13, y: 24 };

/** A guest on the street: walks, waits for its dishes, eats and pays. */
export class GuestViewComp extends GuestWalk implements EntityComponent {
  static readonly entityName = 'GuestView';
  entity: Entity | null = null;
  /** Had a dish of the best level. */
  isSuperHappy = false;
  /**
   * Runs while a guest waits for a dish, and has to be stopped when it is served, or the guest
   * would run out of patience over its meal.
   */
  private waiteTw: Tween<Node> | null = null;

  override onLoad(): void {
    // Guests who wait before a counter must not keep taps from it.
    this.need.letsThrough = () => !this.waitsInVain;
  }

  /**
   * Needs the entity, so the view must have been added to the guest before. roleData comes first
   * because the model is read through it.
   */
  initData(): void {
    this.roleData = this.entity as Guest;
    this.isSuperHappy = false;
    this.dress();
    this.showOrder();
    this.labelId.node.active = GameMgr.Instance.isShowMenu;
    this.enter();
  }

  /** The visit is over; the node waits for another guest. */
  reset(): void {
    this.stopAll();
    // Cleared before the node goes back: a figure that is still loading compares roleData when it
    // arrives, and so does not end up on the next guest.
    this.roleData = null;
    giveBack('guest', this.node);
  }

  // At the head of a queue

  startWaiting(stallId: number): void {
    const isNormal = this.model.type === GuestType.Normal;
    this.heartNode.active = false;
    this.waiteNode.active = false;
    this.btnChoose.active = !isNormal;
    if (isNormal) this.order(stallId);
    else this.playFret();
  }

  /**
   * Tells of the dish by an event, then lets the bar run from full to empty. An empty bar makes
   * the guest give up, with no angry mark.
   */
  private order(stallId: number): void {
    const { roleData, model } = this;
    this.waiteNode.active = true;
    services.message.dispatchEvent(GameEvent.GuestFoodAdd, [stallId, roleData!.eid, model.curMenu]);
    const isLesson = smc.account.AccountModel.guideStep === Step.hurryCook;
    const patience = isLesson ? lessonPatience : roleData!.getWaiteTime();
    this.waiteTw = runBar(this.node, this.waitePro, [1, 0], patience, () => {
      if (model.state === GuestState.Waite) this.giveUp(stallId, false);
    });
  }

  /** Without the dish, for the next one or away. */
  private giveUp(stallId: number, isAngry: boolean): void {
    this.stopWaiting();
    services.message.dispatchEvent(GameEvent.GuestWaiteOver, [stallId]);
    // Has to come before goOn, which reads curMenu as the next dish.
    this.model.dropCurrentDish();
    this.showOrder();
    this.goOn(stallId, isAngry);
  }

  /** Stays at the head when the next dish comes from this stall too. */
  private goOn(stallId: number, isAngry = false): void {
    // When the next dish is made elsewhere, or none is left, those behind move up and the guest
    // walks on. The angry mark shows only in that case; a guest who stays just begins a new wait.
    const { model } = this;
    if (MenuConfigData.getDataById(model.curMenu)?.madeType === stallId) {
      model.state = GuestState.Waite;
      this.playIdle();
      this.startWaiting(stallId);
      return;
    }
    if (isAngry) this.angryNode.active = true;
    this.queueTfListMovePrev(stallId);
    this.playSad();
    this.moveToCheckPoint();
  }

  private stopWaiting(): void {
    this.waiteTw?.stop();
    this.waiteTw = null;
    this.waiteNode.active = false;
    // The heart was hidden by startWaiting to make room for the bar.
    this.heartNode.active = true;
  }

  /** The player sends away a guest who waits for a dish that nobody can cook yet. */
  onBtnWaitClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    if (this.waitsInVain) this.giveUp(this.model.stallId, true);
  }

  /**
   * True only for a dish with a recipe that is still locked. An unlocked dish is worth waiting
   * for, so taps then go through to what lies behind.
   */
  private get waitsInVain(): boolean {
    const { state, curMenu } = this.model;
    const recipe = smc.account.AccountModel.getSaveMenuInfoById(curMenu);
    return state === GuestState.Waite && !!recipe && !recipe.isUnlock;
  }

  // Eating

  eatFood(stallId: number, foodLevel: FoodLevel): void {
    const { model } = this;
    // A dish that comes once the guest has given up or is already eating changes nothing.
    if (model.state !== GuestState.Waite) return;
    model.state = GuestState.Eat;
    this.stopWaiting();
    // Kept for the animations, which end after dropCurrentDish has moved curMenu on to the next
    // dish.
    const dish = model.curMenu;
    this.playEat(stallId, foodLevel, dish);
    const account = smc.account.AccountModel;
    account.guestAddExp(model.skinId);
    const recipe = account.getSaveMenuInfoById(dish);
    if (recipe) recipe.sellNum++;
    TaskMgr.Instance.saveTaskDaTa(TaskKind.ServeGuests, 1);
    // The heart fills up to the served share, so the dish must be in this list before the eating
    // ends. Of two dishes the first fills it to 0.5, the second to 1.
    model.hasGetMenus.push(dish);
    model.dropCurrentDish();
    this.showOrder();
  }

  /**
   * Three steps, each started by the end of the one before: the guest eats, shows how it liked the
   * dish, and finishDish settles the rest. The heart fills alongside the second.
   */
  private playEat(stallId: number, foodLevel: FoodLevel, dish: number): void {
    const { spine, eatFoodSp, heartProSp, node } = this;
    if (foodLevel === FoodLevel.Best) this.isSuperHappy = true;
    ViewUtil.setSingleSpriteFrame(eatFoodSp.node, `texture/ware_small/food_${dish}s`, 'maps');
    eatFoodSp.node.active = true;
    this.takeFromPan(stallId);
    this.showReaction(reactions[foodLevel]);
    playOnce(spine, [this.eatName, 'eat'], () => {
      eatFoodSp.node.active = false;
      const isPoor = foodLevel === FoodLevel.Normal;
      spine.timeScale = isPoor ? 1.5 : 1;
      const from = heartProSp.fillRange;
      runBar(node, heartProSp, [from, this.model.servedShare], 1, () => {
        if (foodLevel === FoodLevel.Best) this.fullSpine.active = true;
      });
      playOnce(spine, [isPoor ? 'down' : 'happy'], () => {
        spine.timeScale = 1;
        this.finishDish(stallId, foodLevel, dish);
      });
    });
  }

  /**
   * The dish is a child of the figure, so the pan's place goes from the stall to the world and
   * from there into the figure's own coordinates, which are mirrored when it faces right. Without
   * a view of the stall the dish does not hop.
   */
  private takeFromPan(stallId: number): void {
    const { spine, eatFoodSp } = this;
    const place = this.stall(stallId)?.StallView?.node.toWorld(pan.x, pan.y);
    if (!place) return;
    const { x, y } = spine.node.toLocal(place.x, place.y);
    eatFoodSp.node.setPosition(x, y);
    hop(eatFoodSp.node, hand);
  }

  private showReaction(animation: string | null): void {
    this.spineEat.node.active = !!animation;
    if (animation) this.spineEat.setAnimation(0, animation, true);
  }

  private finishDish(stallId: number, foodLevel: FoodLevel, dish: number): void {
    this.showReaction(null);
    const account = smc.account.AccountModel;
    if (this.model.type === GuestType.Normal) this.pay(stallId, foodLevel, dish);
    else account.usr.specialGuestBuffNum++;
    GameMgr.Instance.shop.creatDirtyBowl(stallId);
    if (passStep(Step.firstPayment, Step.thanks)) {
      guide.talk(
        new talkData(AvatarSpineType.avatar, 811101, AvatarFaceType.idle),
        new talkData(AvatarSpineType.pet, 811102, AvatarFaceType.angry),
      );
    }
    // Comes last, because it may send the guest away from the stall that was just paid.
    this.goOn(stallId);
  }

  private pay(stallId: number, foodLevel: FoodLevel, dish: number): void {
    const account = smc.account.AccountModel;
    const price = account.GetMenuPrice(dish, stallId, foodLevel);
    // copperDouble counts in ten-thousandths: 2500 is a chance of one in four, and a price of 40
    // then pays 80.
    const isDouble = random() < account.copperDouble / 10000;
    this.stall(stallId)?.getTempCoins(isDouble ? price * 2 : price);
  }

  protected crateEvaluate(isGood: boolean): void {
    writeReview(this.model, isGood);
  }

  // Special guests

  onBtnChooseClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.open(UIID.GuestChooseView, this.model.type);
  }

  /** The player said yes to this kind of guest. */
  specialGuestYesClick(type: GuestType): void {
    if (type !== this.model.type) return;
    // Read before the next line hides the bubble, which is the only sign that the guest still
    // waits for an answer.
    const isWaiting = this.btnChoose.active;
    this.btnChoose.active = false;
    if (type === GuestType.Special) {
      smc.account.AccountModel.usr.beggarFinishNum++;
      this.playIdle();
      // From here the beggar waits like a normal guest, with a bar and a patience of his own.
      this.order(this.model.stallId);
    } else if (type === GuestType.GoldBoy) {
      takeGoldBoyCopper();
      // Sent away while the advert ran, he is on his way already.
      if (isWaiting) this.boyOut();
    }
  }

  /**
   * The gold boy simply leaves. The beggar loses the dish he came for and goes on angry; his heart
   * is shown here because no bar was running that stopWaiting would have to end.
   */
  specialGuestNoClick(type: GuestType): void {
    if (type !== this.model.type) return;
    this.btnChoose.active = false;
    if (type === GuestType.GoldBoy) {
      this.boyOut();
      return;
    }
    this.heartNode.active = true;
    this.model.dropCurrentDish();
    this.showOrder();
    this.goOn(this.model.stallId, true);
  }
}
