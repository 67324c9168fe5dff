/*
 * Creates the Api and Account entities as children of the root, picks the platform object for the
 * current host, and then adds the two markers that set off the boot systems.
 */
import { Account } from '../account/Account';
import { Api } from '../account/Api';
import { TTPlatform } from '../account/hosts/TTPlatform';
import { WeixinPlatform } from '../account/hosts/WeixinPlatform';
import { Entity } from '../engine/services/entities/Entity';
import { platform } from '../engine/services/platform';
import { InitPlatformComp, InitResComp } from './markers';

/** The root of the game's entities. */
export class Initialize extends Entity {
  api!: Api;
  account!: Account;
  /** What the mini-game host offers; null everywhere else. */
  platform: WeixinPlatform | TTPlatform | null = null;

  protected override init(): void {
    this.api = Api.create();
    this.addChild(this.api);
    this.account = Account.create();
    this.addChild(this.account);
    if (platform.host === 'weixin') this.platform = new WeixinPlatform();
    else if (platform.host === 'bytedance') this.platform = new TTPlatform();
    // The markers come last, so api, account and platform are set before a system acts on them.
    this.add(InitResComp);
    this.add(InitPlatformComp);
  }
}
