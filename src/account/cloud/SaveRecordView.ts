/*
 * Shows how the player stands with the cloud save and starts what the buttons offer. What is shown
 * follows from two facts, whether the account has a cloudId and whether a native host is
 * connected, and refresh works it out anew each time. Copying in either direction goes through a
 * question first, because it overwrites the game at the other end.
 */
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { StringUtil } from '../../core/StringUtil';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { nativeBridge } from '../../engine/services/nativeBridge';
import { SdkMgr } from '../SdkMgr';
import { smc } from '../smc';
import { downloadSave, uploadSave } from './cloudSave';

/** Signs in for the cloud save, and carries the saved game there and back. */
export class SaveRecordView extends Screen {
  timeLabel!: Label;
  signInNode!: Node;
  copyNode!: Node;

  override start(): void {
    // Signing in is answered long after btn_signIn has returned, so the view has to be redrawn on
    // an event too.
    this.hear(GameEvent.RefreshOtherLoadingShow, this.refresh);
    this.refresh();
  }

  btn_signIn(): void {
    services.audio.playEffect(AudioType.Sound_2);
    SdkMgr.appleLoad();
  }

  btn_upload(): void {
    this.ask('setting.isUp', uploadSave);
  }

  btn_download(): void {
    this.ask('setting.isDown', downloadSave);
  }

  private ask(question: string, confirm: () => Promise<void>): void {
    services.audio.playEffect(AudioType.Sound_2);
    // The copying itself is handed over as the confirm callback; nothing is carried before the
    // player agrees.
    services.gui.open(UIID.BaseConfirmVIew, { tips: services.language.getLangByID(question), confirm });
  }

  private refresh(): void {
    const isSignedIn = !!smc.account.AccountModel.map.cloudId;
    // Without a host and without a cloudId both groups are hidden, and only the text remains.
    this.signInNode.active = nativeBridge.isConnected && !isSignedIn;
    this.copyNode.active = isSignedIn;
    this.timeLabel.text = this.word(isSignedIn);
  }

  private word(isSignedIn: boolean): string {
    const { language } = services;
    const { uploadTime } = smc.account.AccountModel.map;
    if (!isSignedIn)
      return language.getLangByID(nativeBridge.isConnected ? 'setting.signFirst' : 'setting.inAppOnly');
    // Zero or a missing time means that no upload has succeeded yet.
    if (!uploadTime) return language.getLangByID('setting.neverUploaded');
    return language.getLangByID(
      'setting.lastUpload',
      StringUtil.format(new Date(uploadTime), 'yyyy-MM-dd hh:mm'),
    );
  }
}
