/*
 * Fills the list of opponents and lets the player look for others, either with a search from the
 * day's count or by watching an advert. The list is derived from the saved robots: list() filters
 * them and sets the number of rows, and the rows then read their opponent by index. A search
 * changes the save first, and refresh() then brings list, buttons and counter into line with it. A
 * tap on a row hands its opponent on to the next screen.
 */
import { SdkMgr } from '../../account/SdkMgr';
import type { TerritoryRobot } from '../../account/save/territory';
import { adventureInfo } from '../../account/smc';
import { AdType } from '../../core/enums/AdType';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { ListView } from '../../engine/scene/ui/ListView';
import type { RewardCell } from '../../goods/Cell';
import { GlobalConfigData } from '../../tables/GlobalConfigData';
import { showFace } from './opponentFace';
import { hasRewards } from './opponents';
import { searchAgain } from './refresh';
import { fillReward } from './rewardCell';

/** One opponent, with the rewards that nobody has taken yet. */
export class OpponentRow extends Component {
  head!: Node;
  nameLabel!: Label;
  places: RewardCell[] = [];
  private robot!: TerritoryRobot;

  show(robot: TerritoryRobot): void {
    this.robot = robot;
    showFace(robot.baseInfo, this.head, this.nameLabel);
    for (const [i, place] of this.places.entries()) {
      const slot = robot.territoryInfos[i];
      // The place is hidden both where the opponent has fewer slots than there are places and
      // where the slot's reward is gone. A hidden place is not filled.
      place.node.active = !!slot && !slot.isNull;
      if (place.node.active) fillReward(place, slot);
    }
  }

  goBtnClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.open(UIID.AdventureTerritoryOtherView, this.robot);
  }
}

/** Offers five opponents whose rewards the player may take. */
export class AdventureTerritorySearchView extends Screen {
  normalMemberList!: ListView;
  refreshBtn!: Node;
  btnAd!: Node;
  countNumLable!: Label;
  /** An opponent who has nothing left is not worth the way. */
  private robots: TerritoryRobot[] = [];

  override start(): void {
    // Set before the first refresh, which gives the list its row count and so may already need it.
    // It looks up this.robots at the time of rendering, not the array of today.
    this.normalMemberList.onRender = (row, i) => row.getComponent(OpponentRow)!.show(this.robots[i]);
    this.refresh();
    this.hear('day-began', () => this.refresh());
    // Servants have brought something in, maybe from one who is listed here.
    this.hear(GameEvent.RefreshServantNumShow, () => this.list());
  }

  private list(): void {
    this.robots = adventureInfo().robots.filter(hasRewards);
    // Comes after the new array is in place, since the rows are rendered from it.
    this.normalMemberList.numItems = this.robots.length;
  }

  private refresh(): void {
    const { territorySearchCount } = adventureInfo();
    this.list();
    this.refreshBtn.active = territorySearchCount > 0;
    // The exact opposite of the line above, as both buttons share one spot: a count of 3 shows the
    // refresh button, a count of 0 the advert button.
    this.btnAd.active = territorySearchCount <= 0;
    this.countNumLable.text = `${territorySearchCount}/${GlobalConfigData.getTerritorySearchCount()}`;
    if (this.btnAd.active) SdkMgr.TrackAdBtnShow();
  }

  btn_refresh(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.search(false);
  }

  btn_adRefresh(): void {
    SdkMgr.playRewardVideo(AdType.searchRefresh, () => this.search(true));
  }

  private search(isPaid: boolean): void {
    searchAgain(isPaid);
    // After an advert this runs from a callback, by which time the screen may be gone, and its
    // labels and buttons with it. The search itself still counts.
    if (this.node.isValid) this.refresh();
  }
}
