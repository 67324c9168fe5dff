/*
 * Shows the player's own rewards on a TugOfWar board and leads to the servants, the opponents and
 * the record. The board gets the saved array of slots once, in start(), and reads it again
 * whenever it refreshes. Rewards and opponents are found before the screen that shows them needs
 * them.
 */
import { adventureInfo, smc } from '../../account/smc';
import { isRaceOver } from '../../account/territories';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Node } from '../../engine/scene/Node';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { canReroll, findFirstOpponents, findFirstRewards, refreshRewards } from './refresh';
import type { TugOfWar } from './TugOfWar';

/** The player's six rewards, and the way to those of others. */
export class AdventureTerritoryView extends Screen {
  lanes!: TugOfWar;
  managerRedDot!: Node;

  override start(): void {
    // Has to come before lanes.show, which reads the slots that this may fill.
    findFirstRewards();
    this.hear(GameEvent.AdventureTerritoryRedDot, () => this.refreshRedDot());
    this.lanes.show(adventureInfo().selfTerritory);
    this.refreshRedDot();
  }

  private refreshRedDot(): void {
    this.managerRedDot.active = isRaceOver(smc.account.AccountModel.map);
  }

  btn_manager(): void {
    this.open(UIID.AdventureServantView);
  }

  btn_searchOther(): void {
    // The search screen builds its list from the saved opponents as it starts, so they must be
    // there before it opens.
    findFirstOpponents();
    this.open(UIID.AdventureTerritorySearchView);
  }

  btn_record(): void {
    this.open(UIID.AdventureTerritoryRecordView);
  }

  private open(
    screen: UIID.AdventureServantView | UIID.AdventureTerritorySearchView | UIID.AdventureTerritoryRecordView,
  ): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.open(screen);
  }

  btn_auto(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.toast('暂未开放');
  }

  btn_refreshReward(): void {
    services.audio.playEffect(AudioType.Sound_2);
    if (refreshRewards()) this.rerolled();
  }

  btn_superRefresh(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // The check comes first, so the pop-up stays shut when nothing can be rerolled. The board is
    // redrawn from the pop-up's callback, not when it opens.
    if (canReroll()) services.gui.open(UIID.AdventureSuperRefreshView, () => this.rerolled());
  }

  private rerolled(): void {
    this.lanes.refresh();
    GameMgr.Instance.starLootCheck();
  }

  protected override leave(): void {
    // The cats are given back while their nodes still exist, hence before the base class leaves.
    this.lanes.clear();
    super.leave();
  }
}
