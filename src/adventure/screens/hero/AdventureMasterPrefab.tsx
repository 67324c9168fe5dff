/*
 * Shows the avatar page as a popup of its own, refreshes it at the start and closes when the
 * hero's looks are announced as changed.
 */
import { GameEvent } from '../../../core/GameEvent';
import { Panel } from '../../../core/looks/Panel';
import { PopUpScreen } from '../../../core/looks/PopUpScreen';
import { Screen } from '../../../core/screens/Screen';
import type { Element } from '../../../engine/scene/prefab/Prefab';
import { AvatarPage } from '../../../manage/shopLevel/AvatarPage';
import type { AvatarTab } from '../../../manage/shopLevel/AvatarTab';

/** The hero's clothes by themselves, as the shop's screen has them on a tab. */
export class AdventureMasterView extends Screen {
  avatarNode!: AvatarTab;

  override onLoad(): void {
    // The popup closes on the event whoever sent it, so sending RefreshMaster while it is open
    // ends it.
    this.hear(GameEvent.RefreshMaster, () => this.leave());
  }
  override start(): void {
    // The tab must be bound by now, and AvatarPage is the only content that can bind it.
    this.avatarNode.refreshAvatar();
  }
}

export function AdventureMasterPrefab(): Element {
  return (
    <PopUpScreen name="AdventureMasterView" use={AdventureMasterView} close="close">
      <Panel w={710} h={980} close="close">
        <AvatarPage />
      </Panel>
    </PopUpScreen>
  );
}
