import { passStep } from '../../account/passStep';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { GameTool } from '../../core/GameTool';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { AvatarFaceType, AvatarSpineType, talkData } from '../../core/guide/talkData';
import { services } from '../../core/services';
import { Component } from '../../engine/scene/Component';
import { dissolve } from '../../engine/scene/dissolve';
import type { Node, Point } from '../../engine/scene/Node';
import { instantiate } from '../../engine/scene/prefab/Prefab';
import { tween } from '../../engine/scene/tween/Tween';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import type { MergePointConfigData } from '../../tables/MergePointConfigData';
import { AutoPlay, type Move } from './AutoPlay';
import { Baskets, type Good, slots } from './Baskets';
import { arrange, deal } from './deal';
import { GoodsItem } from './GoodsItem';
import { BasketFrontPrefab, BasketPrefab, GoodsPrefab } from './goodsPrefabs';

const columns = 3;
/** From one basket to the next. */
export const pitch = { x: 246, y: 220 };
/** Where the goods of a basket lie, from the basket's own place. */
const slotPlace = { x: 76, y: -60 };
/** How near to a basket a good must be let go, held as high as it lies in there. */
const reach = 100;
const basketMiddle = -50;
const autoPause = 1;
const clearTime = 0.8;
const guidedGood = 7;

/** The board of the challenge: what the player drags, and what three of a kind do. */
export class CompondGameCtr extends Component {
  basketContent!: Node;
  glow!: Node;
  behindLayer!: Node;
  goodsLayer!: Node;
  frontLayer!: Node;
  /** Above all else, for what the player holds and what flies. */
  airLayer!: Node;
  spineRole!: Skeleton;

  /** The player has let go of the first good. */
  onStart: (() => void) | null = null;

  isAutoGame = false;
  /** One of the automatic moves has cleared something: enough for one tool. */
  isCompund = false;
  interval = 0.6;

  private baskets: Baskets | null = null;
  private autoPlay!: AutoPlay;
  private readonly items = new Map<Good, GoodsItem>();
  private basketTfList: Node[] = [];
  /** Lets the good that shows how it is done join its twins, beside which it lies already. */
  private joinTwins: (() => void) | null = null;
  /** Triples that are vanishing. */
  private clears = 0;

  // Deal

  InitData(row: MergePointConfigData): void {
    this.dropPlans();
    this.clearItems();
    for (const layer of [this.basketContent, this.frontLayer]) layer.destroyAllChildren();
    this.basketTfList = [];
    for (const [i, kind] of row.layOutList.entries()) if (kind === 1) this.addBasket(i);
    this.baskets = new Baskets(deal(row, !smc.account.AccountModel.usr.isMergeGuideFinish));
    this.autoPlay = new AutoPlay(this.baskets);
    this.scheduleOnce(this.showAll, 0.5);
    this.scheduleOnce(this.firstClears, 0.8);
  }

  /** The challenge is over. */
  stop(): void {
    this.dropPlans();
    this.isAutoGame = false;
  }

  private dropPlans(): void {
    this.unscheduleAllCallbacks();
    this.clears = 0;
  }

  private addBasket(place: number): void {
    const x = ((place % columns) - 1) * pitch.x;
    const y = (1 - Math.floor(place / columns)) * pitch.y;
    const basket = this.basketContent.addChild(instantiate(BasketPrefab));
    basket.setPosition(x, y);
    this.frontLayer.addChild(instantiate(BasketFrontPrefab)).setPosition(x, y);
    this.basketTfList.push(basket);
  }

  private readonly showAll = (): void => {
    for (const basket of this.basketTfList.keys()) this.refreshBasket(basket);
  };

  private readonly firstClears = (): void => {
    for (const basket of this.basketTfList.keys()) this.clearTriple(basket);
  };

  private clearItems(): void {
    for (const { node } of this.items.values()) node.destroy();
    this.items.clear();
    this.joinTwins = null;
    this.glow.active = false;
  }

  // Goods and their places

  private placeOf({ cell }: { cell: number }): Point {
    const { x, y } = this.basketTfList[Math.floor(cell / slots)];
    return { x: x + ((cell % slots) - 1) * slotPlace.x, y: y + slotPlace.y };
  }

  /** Shows the goods that lie at the front of a basket, and those that look over them. */
  private refreshBasket(basket: number): void {
    const { baskets } = this;
    if (!baskets) return;
    const front = baskets.frontLayer(basket);
    if (front < 0) return;
    for (const [slot, good] of baskets.inBasket(basket, front).entries()) {
      const behind = baskets.behind(basket * slots + slot);
      if (behind) this.show(behind, false);
      if (good) this.show(good, true);
    }
  }

  private show(good: Good, isFront: boolean): void {
    const old = this.items.get(good);
    // What is in the air lies down by itself.
    if (old?.isHeld || old?.isFlying) return;
    const item = old ?? this.addItem(good);
    const layer = isFront ? this.goodsLayer : this.behindLayer;
    if (item.node.parent !== layer) layer.addChild(item.node);
    item.refreshIcon(isFront, !old);
  }

  private addItem(good: Good): GoodsItem {
    const node = instantiate(GoodsPrefab);
    const { x, y } = this.placeOf(good);
    const item = node.getComponent(GoodsItem)!;
    item.SetData(good, this);
    node.setPosition(x, y);
    node.scale = 0;
    tween(node).to(0.2, { scaleX: 1, scaleY: 1 }, { easing: 'backOut' }).start();
    this.items.set(good, item);
    return item;
  }

  // The player's hand

  pickUp(item: GoodsItem): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.airLayer.addChild(item.node);
    this.joinTwins?.();
    this.joinTwins = null;
    this.guideTouch();
  }

  carry({ node, good }: GoodsItem): void {
    const basket = this.getPosIndex(node);
    this.glow.active = basket >= 0 && basket !== good.basket && !!this.baskets?.landing(basket);
    if (!this.glow.active) return;
    const { x, y } = this.basketTfList[basket];
    this.glow.setPosition(x, y + basketMiddle);
  }

  drop(item: GoodsItem): void {
    this.glow.active = false;
    this.onStart?.();
    const basket = this.getPosIndex(item.node);
    if (basket < 0 || !this.checkIsCanMove(basket, item)) this.sendHome(item);
  }

  /** The basket into which a good falls that is let go here, or -1. */
  private getPosIndex({ x, y }: Point): number {
    const held = { x, y: y - slotPlace.y };
    return this.basketTfList.findIndex((basket) => {
      const isOver = Math.abs(basket.x - held.x) < pitch.x / 2 && Math.abs(basket.y - held.y) < slotPlace.x;
      return isOver || GameTool.getDistance(basket, held) <= reach;
    });
  }

  private checkIsCanMove(basket: number, item: GoodsItem): boolean {
    const { good } = item;
    const place = this.baskets?.landing(basket);
    if (!place) return false;
    const from = good.basket;
    services.audio.playEffect(AudioType.Sound_2, 0.7);
    this.baskets!.move(good, place);
    item.land(this.goodsLayer, this.placeOf(good));
    this.leftBasket(from);
    this.scheduleOnce(() => this.settle(basket), 0.2);
    return true;
  }

  private sendHome(item: GoodsItem): void {
    const home = this.placeOf(item.good);
    item.flyBack(home, () => {
      item.land(this.goodsLayer, home);
      this.refreshBasket(item.good.basket);
    });
  }

  /** Brings what lay behind the last good to the front. */
  private leftBasket(basket: number): void {
    this.refreshBasket(basket);
    this.clearTriple(basket);
  }

  // Three of a kind

  /** True when the basket held three of a kind. */
  private clearTriple(basket: number): boolean {
    const goods = this.baskets?.takeTriple(basket);
    if (!goods) return false;
    const node = this.basketTfList[basket];
    this.clears++;
    for (const good of goods) {
      this.items.get(good)?.vanish({ x: node.x, y: node.y + 20 });
      this.items.delete(good);
    }
    this.playShake();
    this.scheduleOnce(() => this.refreshBasket(basket), 0.2);
    this.scheduleOnce(() => {
      this.clears--;
      services.message.dispatchEvent(GameEvent.CompondGetScore, node.worldPosition);
      this.settle(basket);
    }, 0.3);
    return true;
  }

  private settle(basket: number): boolean {
    const hasCleared = this.clearTriple(basket);
    if (!hasCleared) this.checkIsOver();
    return hasCleared;
  }

  private checkIsOver(): void {
    const { baskets } = this;
    if (!baskets || this.clears) return;
    if (baskets.isEmpty) services.message.dispatchEvent(GameEvent.CompondNextGame);
    else if (baskets.isStuck) services.message.dispatchEvent(GameEvent.CompondShowEndNode);
  }

  get frontGoods(): Good[] {
    return this.baskets?.frontGoods ?? [];
  }

  get isStuck(): boolean {
    return !!this.baskets?.isStuck && !this.clears;
  }

  private playShake(): void {
    this.spineRole.setAnimation(0, 'animation', false);
    this.spineRole.addAnimation(0, 'idle', true);
  }

  // Tools

  /** Mixes the goods of each layer. */
  RefershItem(): void {
    const { baskets } = this;
    if (!baskets) return;
    dissolve();
    const isFirst = !smc.account.AccountModel.usr.isMergeGuideFinish;
    baskets.fill(baskets.kinds.map((cells, layer) => arrange(cells, isFirst && layer === 0)));
    this.clearItems();
    this.showAll();
    this.scheduleOnce(() => {
      // What the player sees at the very front stays for the player to clear.
      for (const basket of this.basketTfList.keys())
        if (baskets.frontLayer(basket) > 0) this.clearTriple(basket);
      this.checkIsOver();
    }, 0.3);
  }

  /** Whether the tool still has a clear to make. */
  get isPlaying(): boolean {
    return this.isAutoGame && !this.isCompund;
  }

  SetAutoMerge(isOn: boolean): void {
    this.isAutoGame = isOn;
    if (isOn) this.isCompund = false;
  }

  override update(dt: number): void {
    if (!this.isPlaying) return;
    this.interval += dt;
    if (this.interval < autoPause) return;
    this.interval = 0;
    this.AutoMerge();
  }

  /** Makes one move for the player. */
  AutoMerge(): void {
    const move = this.items.size ? this.autoPlay.nextMove() : null;
    if (!move) this.SetAutoMerge(false);
    // What the player holds is left to them.
    else if (!this.items.get(move.good)?.isHeld) this.GoodItemMove(move);
  }

  private GoodItemMove({ good, ...place }: Move): void {
    const item = this.items.get(good);
    if (!item) return;
    good.isAutoMoved = true;
    this.airLayer.addChild(item.node);
    const to = this.placeOf(place);
    const land = () => item.land(this.goodsLayer, to);
    if (smc.account.AccountModel.guideStep === Step.challengeShown) {
      item.fly(to, 0.3, () => {
        land();
        this.joinTwins = () => {
          const from = good.basket;
          this.baskets!.move(good, place);
          this.leftBasket(from);
          this.clearTriple(good.basket);
        };
        smc.account.AccountModel.guideStep = Step.challengeThree;
        guide.point(this.basketTfList[Math.floor(place.cell / slots)], 240, 180, 0, basketMiddle);
      });
      return;
    }
    const from = good.basket;
    this.baskets!.move(good, place);
    item.fly(to, 0.3, land);
    this.scheduleOnce(() => this.leftBasket(from), 0.3);
    this.scheduleOnce(() => {
      if (this.settle(good.basket)) this.isCompund = true;
    }, 0.5);
  }

  // Lesson

  private guideTouch(): void {
    if (passStep(Step.challengeThree, Step.challengeRating)) {
      guide.close();
      // First the player sees the three go.
      this.scheduleOnce(
        () => guide.talk(new talkData(AvatarSpineType.pet, 1100501, AvatarFaceType.idle)),
        clearTime,
      );
    } else if (passStep(Step.challengeDrag, Step.challengeOver)) {
      guide.close();
      services.message.dispatchEvent(GameEvent.GuideNext);
    }
  }

  guideItem(): void {
    const good = this.frontGoods.slice(0, guidedGood + 1).at(-1);
    const item = good && this.items.get(good);
    if (item) guide.point(item.node, 100, 100);
  }
}
