/*
 * Offers the rewards of a won point and pays one of them. Both lists are prepared at the start
 * from the point just fought; a button then passes one of them to `take`, directly or when the
 * advert grants it. `take` works once: it leaves, opens the reward view and ends the fight as won.
 */
import { copperWorth } from '../../../account/copperWorth';
import { passStep } from '../../../account/passStep';
import { SdkMgr } from '../../../account/SdkMgr';
import { smc } from '../../../account/smc';
import { CommonRewardData } from '../../../core/CommonRewardData';
import { AdType } from '../../../core/enums/AdType';
import { AudioType } from '../../../core/enums/AudioType';
import { DropType } from '../../../core/enums/DropType';
import { GameEvent } from '../../../core/GameEvent';
import { guide } from '../../../core/guide/guide';
import { Step } from '../../../core/guide/Step';
import { Screen } from '../../../core/screens/Screen';
import { services } from '../../../core/services';
import { UIID } from '../../../core/UIID';
import type { Node } from '../../../engine/scene/Node';
import { GameMgr } from '../../../restaurant/game/GameMgr';
import { itemNumbers } from '../../../tables/rewards';
import { endFight, FightKind } from './endFight';
import type { RewardRow } from './RewardRow';

/** A point is won: the player takes its reward, or after an advert a larger one. */
export class AdventureSuccessView extends Screen {
  normalMemberList!: RewardRow;
  adMemberList!: RewardRow;
  btnAd!: Node;
  rewardData: CommonRewardData[] = [];
  adRewardData: CommonRewardData[] = [];
  type = FightKind.point;
  /** An advert may end after the player has taken the small reward. */
  private isTaken = false;

  onAdded(kind: FightKind): void {
    this.type = kind;
  }

  override start(): void {
    this.uiRefersh();
    services.audio.playEffect(AudioType.Sound_8);
    SdkMgr.TrackAdBtnShow();
  }

  /**
   * The point must be read now, while it is still the one just won. Without an adventure or a
   * point both lists are empty, and the rows hide all their cells.
   */
  private uiRefersh(): void {
    const point = GameMgr.Instance.adventure?.AdventureModel.monsterPoint;
    this.rewardData = (point?.passReward ?? []).map(paid);
    this.adRewardData = (point?.adpassReward ?? []).map(paid);
    this.normalMemberList.show(this.rewardData);
    this.adMemberList.show(this.adRewardData);
    if (!passStep(Step.fight, Step.fightReward)) return;
    // The guide waits half a second before it measures and points; its frame is 10 larger than the
    // button in each direction.
    this.scheduleOnce(() => guide.point(this.btnAd, this.btnAd.width + 10, this.btnAd.height + 10), 0.5);
  }

  btn_get(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.take(this.rewardData);
  }

  /**
   * In the guide's reward step the larger reward is given without an advert. Otherwise it depends
   * on the callback, which may come long after the tap.
   */
  btn_AdGet(): void {
    services.audio.playEffect(AudioType.Sound_2);
    if (smc.account.AccountModel.guideStep === Step.fightReward) {
      guide.close();
      this.take(this.adRewardData);
    } else {
      SdkMgr.playRewardVideo(AdType.adventureSuccess, () => this.take(this.adRewardData));
    }
  }

  /**
   * Both ways end here, and the first one wins. If the player starts an advert and then takes the
   * small reward, the late callback returns at once; otherwise a second reward would open and the
   * point would be passed twice.
   */
  private take(reward: readonly CommonRewardData[]): void {
    if (this.isTaken) return;
    this.isTaken = true;
    this.leave();
    // Handed to the reward view, not called here.
    const callback = () => services.message.dispatchEvent(GameEvent.RefreshTempEquips);
    services.gui.open(UIID.CommonRewardGetView, { reward, callback });
    endFight(this.type, true);
  }
}

/** Shop gold is worth more copper in a larger shop. */
function paid(item: string): CommonRewardData {
  // An entry holds type, id and count in this order.
  const [type, id, count] = itemNumbers(item);
  // Other types are paid as they stand. Shop gold becomes copper, rounded down: a worth of 2.5 and
  // a count of 3 give 7.
  if (type !== DropType.shopGold) return new CommonRewardData(type, id, count);
  return new CommonRewardData(
    DropType.copper,
    id,
    Math.floor(copperWorth(smc.account.AccountModel.map) * count),
  );
}
