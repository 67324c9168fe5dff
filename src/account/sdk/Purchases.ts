import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { HttpError, HttpEvent } from '../../engine/services/HttpRequest';
import { nativeBridge } from '../../engine/services/nativeBridge';
import { GiftConfigData } from '../../tables/GiftConfigData';
import { countOne } from '../counts';
import { SaveOrder } from '../save/offers';
import { smc } from '../smc';
import { isCoveredBy } from './coverage';
import { isGiftOwned, openGift } from './openGift';
import { playerId } from './playerId';
import { hideWaiting, showWaiting } from './waiting';

/** Seconds until the server is asked again after it could not be reached. */
const patience = 30;

/** Paid for, but the player doesn't have it yet. */
const isAwaited = ({ receipt, orderId, rewards }: SaveOrder): boolean =>
  (!!receipt && !orderId) || rewards.length > 0;

const isUnpaid = ({ receipt, isMarked }: SaveOrder): boolean => !receipt && !isMarked;

/**
 * Sells the store's products. Each purchase stands in the saved game until the player has taken its rewards and
 * the shop knows it was delivered, so that it goes on where it was when the game is closed in between.
 */
export class Purchases {
  /** What the shop tells before the saved game is there. */
  private early: string[] | null = [];
  private readonly underWay = new Set<SaveOrder>();

  /** The saved game is loaded: goes on with what the last run of the game left. */
  open(): void {
    const early = this.early ?? [];
    this.early = null;
    for (const order of this.orders) if (order.rewards.length) this.hand(order);
    this.settleAll();
    for (const receipt of early) this.paid(receipt);
  }

  buy(productId: string, multiplier: number): void {
    if (!nativeBridge.isConnected) {
      this.count(productId);
      this.give(productId, multiplier);
      return;
    }
    const awaited = this.awaitedInsteadOf(productId);
    if (awaited) {
      services.gui.toast('product.tips5', true);
      void this.settle(awaited);
      return;
    }
    const order = new SaveOrder(productId, multiplier);
    this.orders = [...this.orders.filter((one) => !isUnpaid(one)), order];
    this.save();
    showWaiting();
    nativeBridge.send('BuyProduct', productId);
    const giftPrice = Number(GiftConfigData.getDataById(Number(productId))?.price ?? 0);
    nativeBridge.send(
      'buyProductTrack',
      JSON.stringify({ giftId: productId, giftPrice, currencyType: 'USD' }),
    );
  }

  /** A paid purchase after which this one would be money for nothing. */
  private awaitedInsteadOf(productId: string): SaveOrder | undefined {
    const wanted = GiftConfigData.getDataById(Number(productId));
    return this.orders.find((order) => {
      const paid = GiftConfigData.getDataById(Number(order.productId));
      return wanted && paid && isAwaited(order) && isCoveredBy(paid, wanted);
    });
  }

  /** The shop has the money. It may say so long after it was asked, and more than once. */
  paid(receipt: string): void {
    if (this.early) {
      this.early.push(receipt);
      return;
    }
    let order = this.orders.find((one) => one.receipt === receipt);
    if (!order) {
      // It doesn't say for what. Most likely it is what was offered last; the server checks it.
      const { productId, multiplier } = this.orders.find(isUnpaid) ?? new SaveOrder();
      order = Object.assign(new SaveOrder(productId, multiplier), { receipt });
      this.orders.push(order);
    }
    this.save();
    void this.settle(order);
  }

  cancelled(): void {
    this.orders = this.orders.filter((order) => !isUnpaid(order));
    hideWaiting();
  }

  /** Gives again what the player bought for good. */
  restore(productIds: readonly string[]): void {
    const account = smc.account.AccountModel;
    for (const id of productIds) {
      const gift = GiftConfigData.getDataById(Number(id));
      if (gift && !isGiftOwned(account, gift)) this.give(id, 1);
    }
    services.gui.toast(productIds.length ? 'product.restoreTips1' : 'product.restoreTips2', true);
  }

  /** Gives a product that needs no shop. */
  give(productId: string, multiplier: number): void {
    const order = new SaveOrder(productId, multiplier);
    order.isMarked = true;
    this.orders.push(order);
    this.deliver(order);
  }

  private get orders(): SaveOrder[] {
    return smc.account.AccountModel.map.openOrders;
  }
  private set orders(orders: SaveOrder[]) {
    smc.account.AccountModel.map.openOrders = orders;
  }

  private save(): boolean {
    return smc.api.saveGame(smc.account.AccountModel.map);
  }

  private readonly settleAll = (): void => {
    for (const order of this.orders) if (order.receipt && !order.isMarked) void this.settle(order);
  };

  /** Has the server check the payment, delivers, and has the delivery marked: as far as it still has to be done. */
  private async settle(order: SaveOrder): Promise<void> {
    if (this.underWay.has(order)) return;
    this.underWay.add(order);
    try {
      if (!order.orderId) await this.check(order);
      await this.mark(order);
    } catch (error) {
      this.fail(order, error);
    }
    this.underWay.delete(order);
  }

  private async check(order: SaveOrder): Promise<void> {
    const { receipt, productId } = order;
    const answer = await services.http.post('iosPay', { receipt, productId, uid: playerId() });
    hideWaiting();
    const paidId = String(answer.productId ?? productId);
    if (!answer.orderId || !GiftConfigData.getDataById(Number(paidId))) {
      throw new HttpError('iosPay', HttpEvent.UNKNOWN_ERROR);
    }
    if (paidId !== productId) Object.assign(order, { productId: paidId, multiplier: 1 });
    order.orderId = String(answer.orderId);
    const { deliveredOrders } = smc.account.AccountModel.map;
    if (deliveredOrders.includes(order.orderId)) return;
    deliveredOrders.push(order.orderId);
    this.orders = this.orders.filter((one) => !isUnpaid(one) || one.productId !== paidId);
    this.count(paidId);
    this.deliver(order);
  }

  private async mark(order: SaveOrder): Promise<void> {
    // Once the shop calls it delivered, the saved game is the only proof.
    if (!this.save()) throw new Error('The purchase is not saved yet');
    const { orderId, productId } = order;
    await services.http.post('updateStatus', { orderId, uid: playerId() });
    order.isMarked = true;
    this.tidy();
    nativeBridge.send('CheckOrderOver', orderId);
    nativeBridge.send('buyProductTrackOver', JSON.stringify({ giftId: productId, orderId }));
  }

  private fail(order: SaveOrder, error: unknown): void {
    console.error('A purchase is not finished', error);
    const isRefused = error instanceof HttpError && error.event === HttpEvent.REFUSED;
    if (isRefused && !order.orderId) {
      this.orders = this.orders.filter((one) => one !== order);
      hideWaiting();
      services.gui.toast('product.tips2', true);
      return;
    }
    // Later attempts go unnoticed.
    if (services.gui.has(UIID.Netinstable)) services.gui.toast('product.tips5', true);
    hideWaiting();
    services.timer.unschedule(this.settleAll);
    services.timer.scheduleOnce(this.settleAll, patience);
  }

  /** Rights, rewards to take and the note of both get into the saved game in one step. */
  private deliver(order: SaveOrder): void {
    const gift = GiftConfigData.getDataById(Number(order.productId));
    if (gift) order.rewards = openGift(smc.account.AccountModel, gift, order.multiplier);
    this.tidy();
    if (order.rewards.length) this.hand(order);
    services.message.dispatchEvent(GameEvent.RefreshGiftItemShow);
  }

  /** The pop-up grants the rewards when the player closes it, and calls back in the same moment. */
  private hand(order: SaveOrder): void {
    const callback = () => {
      order.rewards = [];
      this.tidy();
    };
    services.gui.open(UIID.CommonRewardGetView, { reward: order.rewards, callback, isKept: true });
  }

  /** Drops what is done, and saves. */
  private tidy(): void {
    this.orders = this.orders.filter(({ isMarked, rewards }) => !isMarked || rewards.length);
    this.save();
  }

  /** Notes a purchase once its money is in. */
  private count(productId: string): void {
    const { map, productData } = smc.account.AccountModel;
    countOne(map.freeGift.giftBuyRecored, Number(productId));
    const price = Number(productData.find(({ id }) => id === productId)?.price ?? 0);
    const { cumulativeRechargeSave: topUp } = map;
    map.recharge = sum(map.recharge, price);
    if (topUp.remainTime > 0) topUp.recharge = sum(topUp.recharge, price);
  }
}

/** Exact to the smallest coin: a total that lacks a hair of a threshold would keep back what was paid for. */
const sum = (total: number, price: number): number => Number((total + price).toFixed(3));
