/*
 * Runs one row of the shortage popup, which either leads to another place or plays an advert.
 * AddItemView calls setData for the first sort and RefershAd for the second; onJumpClick later
 * tells them apart by whether adCfg is filled. After an advert, grant shows the reward and counts
 * the view, and refreshAdNum measures that count against the limit.
 */
import { countOne, timesOf } from '../../account/counts';
import { SdkMgr } from '../../account/SdkMgr';
import { smc } from '../../account/smc';
import { CommonRewardData } from '../../core/CommonRewardData';
import { AdType } from '../../core/enums/AdType';
import { AudioType } from '../../core/enums/AudioType';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { RewardRankConfigData } from '../../tables/RewardRankConfigData';
import { TaskMgr } from '../../tasks/TaskMgr';
import { kindIcon } from './kindIcon';

/** One way to more of something: a place to go to, or an advert. */
export class AddItemCtr extends Component {
  desc!: Label;
  btnJump!: Node;
  rewardIcon!: Node;
  rewardNum!: Label;
  jumpMgr = '';
  /** Set on the advert's row. */
  adCfg: RewardRankConfigData | null = null;

  setData(text: string, jump: string): void {
    this.desc.text = text;
    this.jumpMgr = jump;
  }

  /**
   * A kind with no config row leaves adCfg null, and a tap would then be handled as a jump.
   */
  RefershAd(kind: number): void {
    this.adCfg = RewardRankConfigData.getDataById(kind) ?? null;
    if (!this.adCfg) return;
    ViewUtil.setSingleSpriteFrame(this.rewardIcon, ...kindIcon(kind));
    this.rewardNum.text = `x${this.adCfg.adReward}`;
    this.refreshAdNum();
  }

  /**
   * Needs adCfg, so RefershAd must have found its row. With adTimes at 3, two counted views leave
   * the button enabled, and a third disables and greys it.
   */
  refreshAdNum(): void {
    const { id, adTimes } = this.adCfg!;
    const isLeft = timesOf(smc.account.AccountModel.map.saveAd, id) < adTimes;
    ViewUtil.setButtonEnabled(this.btnJump, isLeft);
    ViewUtil.setSpriteGray(this.btnJump.children[0], !isLeft);
  }

  onJumpClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const { adCfg } = this;
    if (adCfg) {
      // The reward is granted only in the callback, so it depends on playRewardVideo calling back.
      SdkMgr.playRewardVideo(AdType.addItem, () => grant(adCfg));
      return;
    }
    TaskMgr.Instance.jump(this.jumpMgr);
    services.gui.remove(UIID.AddItemTipsView);
  }
}

/**
 * The view is counted under the same id that refreshAdNum looks up.
 */
function grant({ id, adReward }: RewardRankConfigData): void {
  const reward = [new CommonRewardData(id, 0, adReward)];
  services.gui.open(UIID.CommonRewardGetView, { reward, callback: null });
  services.gui.remove(UIID.AddItemTipsView);
  countOne(smc.account.AccountModel.map.saveAd, id);
}
