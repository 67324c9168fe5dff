import { SdkMgr } from '../../account/SdkMgr';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { DropType } from '../../core/enums/DropType';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Node } from '../../engine/scene/Node';
import type { RewardCell } from '../../goods/Cell';
import { GlobalConfigData } from '../../tables/GlobalConfigData';
import { readRewards } from '../../tables/rewards';
import type { SignItem } from './SignItem';

export const dayHeight = 160;

/** The calendar: a reward for each of seven days on which the player comes. */
export class SignView extends Screen {
  /** What the third and the seventh day bring at best. */
  readonly prizes: RewardCell[] = [];
  info!: Node;
  readonly signContent: SignItem[] = [];
  progress!: Node;

  override onLoad(): void {
    // A new day may open the next reward, or a new round with other ones.
    this.hear('day-began', () => this.show());
  }

  override start(): void {
    this.show();
    SdkMgr.TrackAdBtnShow();
  }

  private show(): void {
    const { dayNum } = smc.account.AccountModel.map.saveSign;
    const normalData = GlobalConfigData.getNormalSignData();
    const superData = GlobalConfigData.getSuperSignData();
    for (const [i, day] of this.signContent.entries()) day.setData(normalData[i], superData[i], i);
    for (const [i, prize] of this.showData.entries()) {
      const { count } = this.prizes[i].show(prize);
      this.prizes[i].numLabel.text = `x${count}`;
    }
    this.info.active = this.showData[0].type === DropType.guestSkin;
    this.progress.height = dayHeight * (dayNum - 1) + dayHeight / 2;
  }

  private get showData() {
    return GlobalConfigData.getSignShowData().flatMap(readRewards);
  }

  btn_showInfo(): void {
    services.audio.playEffect(AudioType.Sound_3);
    const [prize] = this.showData;
    if (prize.type === DropType.guestSkin) services.gui.open(UIID.ItemInfoView, prize);
  }
}
