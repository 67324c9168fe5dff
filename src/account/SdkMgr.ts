import type { AdType } from '../core/enums/AdType';
import { GameEvent } from '../core/GameEvent';
import { services } from '../core/services';
import { nativeBridge } from '../engine/services/nativeBridge';
import { platform } from '../engine/services/platform';
import { bindAccount } from './cloud/cloudSave';
import { Adverts } from './sdk/Adverts';
import { Purchases } from './sdk/Purchases';
import { setDeviceId } from './sdk/playerId';
import { askForProducts, listProducts, takeProducts } from './sdk/products';
import { hideWaiting, showWaiting } from './sdk/waiting';
import { smc } from './smc';

/** What a level belongs to, for the tracking. */
enum LevelType {
  Shop = 1,
  Adventure = 2,
}

let adverts = new Adverts();
let purchases = new Purchases();

/** What the native host tells, and what follows. */
const answers: Record<string, (argument: string) => void> = {
  getIDFV: setDeviceId,
  // The shop can be asked only now.
  googleConnet: askForProducts,
  GetProductsInfo: takeProducts,
  AdSuccess: () => adverts.watched(),
  AdFail: () => adverts.failed(),
  payOver: (receipt) => purchases.paid(receipt),
  payFaile: () => purchases.cancelled(),
  restoreSuccess: (ids) => {
    hideWaiting();
    purchases.restore(ids.split(',').filter(Boolean));
  },
  restoreFail: hideWaiting,
  LoadingSuccess: (identity) => {
    hideWaiting();
    void bindAccount(identity);
  },
  LoadingFail: () => {
    hideWaiting();
    services.gui.toast('common.login_fail', true);
  },
};

function hear(message: string, argument: string): void {
  try {
    answers[message]?.(argument);
  } catch (error) {
    // Without the argument: it may be a receipt or an identity.
    console.error(`The host's "${message}" could not be dealt with`, error);
  }
}

/** The road to the native host: adverts, purchases, sign-in and tracking. Without a host nothing is tracked. */
export class SdkMgr {
  /** Needs the design tables and the account. */
  static initGame(): void {
    adverts = new Adverts();
    purchases = new Purchases();
    listProducts();
    services.message.on(GameEvent.LoginSuccess, SdkMgr.onLogin, SdkMgr);
    if (!nativeBridge.isConnected) return;
    nativeBridge.listen(hear);
    askForProducts();
    nativeBridge.send('getIDFV');
  }

  private static onLogin(): void {
    purchases.open();
  }

  /** Grants once the advert was watched; at once for those who need not watch any. */
  static playRewardVideo(kind: AdType, grant: () => void): void {
    adverts.play(kind, grant);
  }

  static payProduct(productId: string, multiplier = 1): void {
    purchases.buy(productId, multiplier);
  }

  /** Gives what a gift holds, without a payment. */
  static dealPayReward(productId: string, multiplier = 1): void {
    purchases.give(productId, multiplier);
  }

  static restorePay(): void {
    if (nativeBridge.isConnected) nativeBridge.send('restorePay');
    // Without a host the saved game holds all there is.
    else purchases.restore([]);
  }

  /** Signs in for the cloud save. */
  static appleLoad(): void {
    if (!nativeBridge.isConnected) return;
    showWaiting();
    nativeBridge.send('AppleLoad');
  }

  static TrackLogin(isFirstStart: boolean): void {
    nativeBridge.send(isFirstStart ? 'fbTrackRejest' : 'fbLogin', 'guest');
  }

  /** A screen with an advert button was shown. */
  static TrackAdBtnShow(): void {
    nativeBridge.send('fbAdBtnShow');
  }

  static TrackGuide(step: number): void {
    nativeBridge.send('guide_data', String(step));
  }

  static TrackTaskOver(mainTaskId: number): void {
    nativeBridge.send('Task', String(mainTaskId));
  }

  static TrackShopLevel(): void {
    const level = smc.account.AccountModel.shopLevel;
    nativeBridge.send('fb_level_achieved', String(level));
    trackLevel(LevelType.Shop, level);
  }

  static TrackAdventureLevel(level: number): void {
    trackLevel(LevelType.Adventure, level);
  }

  /** What the tracking knows of the player. */
  static setSuperProperties(properties: Readonly<Record<string, string | number>>): void {
    nativeBridge.send('setSuperProperties', JSON.stringify({ channel: platform.host, ...properties }));
  }
}

function trackLevel(level_type: LevelType, new_level: number): void {
  nativeBridge.send('ShopLevel', JSON.stringify({ level_type, new_level }));
}
