/*
 * Offers to start automatic collecting, free or for a video. What is offered comes from the rules
 * each time refresh runs, and both buttons end in begin, which starts the collecting and closes
 * the screen.
 */
import { SdkMgr } from '../../../account/SdkMgr';
import type { AdventureInfo } from '../../../account/save/AdventureInfo';
import { smc } from '../../../account/smc';
import { AdType } from '../../../core/enums/AdType';
import { AudioType } from '../../../core/enums/AudioType';
import { StringUtil } from '../../../core/StringUtil';
import { Screen } from '../../../core/screens/Screen';
import { services } from '../../../core/services';
import type { Node } from '../../../engine/scene/Node';
import type { Label } from '../../../engine/scene/ui/Label';
import { collectingSeconds, isCollectingFree, startCollecting } from '../../rules/autoCollect';

/** Somebody picks up what the monsters leave, each time of a day for longer. */
export class AdventureAutoCollectView extends Screen {
  desc!: Label;
  startBtn!: Node;
  adBtn!: Node;

  private get info(): AdventureInfo {
    return smc.account.AccountModel.map.adventureInfo;
  }

  override onLoad(): void {
    // A new day can change both the free start and the length, so an open screen has to ask the
    // rules again.
    this.hear('day-began', () => this.refresh());
  }
  override start(): void {
    this.refresh();
    SdkMgr.TrackAdBtnShow();
  }

  private refresh(): void {
    this.startBtn.active = isCollectingFree(this.info);
    // Always the opposite of the free start, so one button is there at any time.
    this.adBtn.active = !this.startBtn.active;
    this.desc.text = services.language.getLangByID(
      'adventure.autoCollectDesc',
      StringUtil.formatTimeWithSec(collectingSeconds(this.info)),
    );
  }

  btn_star(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.begin();
  }
  btn_ad(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // The tap alone starts nothing: begin is handed over as the callback of the video, and the
    // screen stays open until it is called.
    SdkMgr.playRewardVideo(AdType.adventureAutoCollect, () => this.begin());
  }

  private begin(): void {
    startCollecting(this.info);
    this.leave();
  }
}
