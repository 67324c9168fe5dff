/*
 * Switches on WeChat's share menu and supplies the message's title; on another platform it does
 * nothing, so the platform must be set before the call.
 */
import { services } from '../../core/services';
import { smc } from '../smc';
import { WeixinPlatform } from './WeixinPlatform';

/** Lets players show the game to their friends. */
export class Share {
  static initShare(): void {
    const { platform } = smc.initialize;
    if (!(platform instanceof WeixinPlatform)) return;
    platform.host.showShareMenu({ menus: ['shareAppMessage', 'shareTimeline'] });
    platform.host.onShareAppMessage(() => ({ title: services.language.getLangByID('setting.shareTitle') }));
  }
}
