import { SdkMgr } from '../../account/SdkMgr';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { GameResPath } from '../../core/GameResPath';
import { services } from '../../core/services';
import { smc } from '../../core/smc';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';

/** The player's name and face, the sounds, the purchases and the saved game. */
export class SettingTab extends Component {
  userName!: Label;
  userHead!: Node;
  frame!: Node;

  refreshSetting(): void {
    const { name, curHead, curFrame } = smc.account.AccountModel.usr;
    this.userName.text = name;
    ViewUtil.setSingleSpriteFrame(this.userHead, GameResPath.getHeadIcById(curHead), 'game');
    ViewUtil.setSingleSpriteFrame(this.frame, GameResPath.getHeadFrameById(curFrame), 'game');
  }

  private readonly profileChanged = (): void => {
    if (this.isValid) this.refreshSetting();
    services.message.dispatchEvent(GameEvent.refreshUserInfo);
  };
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
    services.gui.remove(UIID.ShopLevelView);
    services.gui.open(UIID.DecorateView);
  }
}
