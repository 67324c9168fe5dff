import { SdkMgr } from '../../../account/SdkMgr';
import type { AdventureInfo } from '../../../account/save/AdventureInfo';
import { smc } from '../../../account/smc';
import { AdType } from '../../../core/enums/AdType';
import { AudioType } from '../../../core/enums/AudioType';
import { GameEvent } from '../../../core/GameEvent';
import { StringUtil } from '../../../core/StringUtil';
import { Screen } from '../../../core/screens/Screen';
import { services } from '../../../core/services';
import type { Node } from '../../../engine/scene/Node';
import type { Label } from '../../../engine/scene/ui/Label';
import { GameMgr } from '../../../restaurant/game/GameMgr';
import { AdventureMgr } from '../../rules/AdventureMgr';

/** Somebody picks up what the monsters leave, each time of a day for longer. */
export class AdventureAutoCollectView extends Screen {
  desc!: Label;
  startBtn!: Node;
  adBtn!: Node;

  private get info(): AdventureInfo {
    return smc.account.AccountModel.map.adventureInfo;
  }
  private get seconds(): number {
    const [, first, more, longest] = AdventureMgr.Instance.getAutoCollect();
    return Math.min(first + this.info.autoCollectTimes * more, longest);
  }

  override onLoad(): void {
    this.hear('day-began', () => this.refresh());
  }
  override start(): void {
    this.refresh();
    SdkMgr.TrackAdBtnShow();
  }

  private refresh(): void {
    const [free] = AdventureMgr.Instance.getAutoCollect();
    this.startBtn.active = this.info.autoCollectTimes < free;
    this.adBtn.active = !this.startBtn.active;
    this.desc.text = services.language.getLangByID(
      'adventure.autoCollectDesc',
      StringUtil.formatTimeWithSec(this.seconds),
    );
  }

  btn_star(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.begin();
  }
  btn_ad(): void {
    services.audio.playEffect(AudioType.Sound_2);
    SdkMgr.playRewardVideo(AdType.adventureAutoCollect, () => this.begin());
  }

  private begin(): void {
    const { info, seconds } = this;
    info.autoCollectTimes++;
    info.autoCollectCds = seconds;
    GameMgr.Instance.adv_isAutoCollect = true;
    services.message.dispatchEvent(GameEvent.RefreshAutoCollectTime);
    this.leave();
  }
}
