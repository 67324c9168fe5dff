/*
 * Answers the settings page's buttons, mostly by opening another screen. It keeps no state of the
 * player's: the two profile pop-ups get a callback that announces the change as an event.
 */
import { SdkMgr } from '../../account/SdkMgr';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { Component } from '../../engine/scene/Component';

/** The way to the player's name and face, the sounds, the purchases and the saved game. */
export class SettingTab extends Component {
  /**
   * One function for both pop-ups, since name and face are refreshed by the same event.
   */
  private readonly profileChanged = (): void => services.message.dispatchEvent(GameEvent.refreshUserInfo);

  btn_setting_changeName(): void {
    services.gui.open(UIID.ChangeNamePopView, this.profileChanged);
  }
  btn_setting_changeHead(): void {
    services.gui.open(UIID.ChangeHeadPopView, this.profileChanged);
  }

  btn_restore(): void {
    SdkMgr.restorePay();
  }
  saveBtn(): void {
    services.gui.open(UIID.SaveRecordView);
  }
  btn_changeOut(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // The shop's screen goes before the next one opens.
    services.gui.remove(UIID.ShopLevelView);
    services.gui.open(UIID.DecorateView);
  }
}
