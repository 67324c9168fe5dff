/*
 * Fills one cell of the guest grid and passes a tap on it back to the book. `GuestView` calls
 * `SetData` when its list renders a cell; from then on the friendship event refreshes the level
 * and the red dot without a new `SetData`. Both looks, known and locked, are written out in full,
 * so a cell given another guest keeps nothing of the last one.
 */
import type { SaveGuest } from '../../account/save/restaurant';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { Sprite } from '../../engine/scene/ui/Sprite';
import { GuestConfigData } from '../../tables/GuestConfigData';
import { isBoxFull } from './rules';

/** One guest in the book; a shadow until he has come. */
export class GuestItem extends Hearing {
  bg!: Node;
  icon!: Node;
  levelNode!: Node;
  redpoint!: Node;
  lockedNode!: Node;
  labelLevel!: Label;
  labelName!: Label;
  labelTips!: Label;
  private guestData: SaveGuest | null = null;
  private callBack: (guest: SaveGuest) => void = () => {};

  override onLoad(): void {
    this.hear(GameEvent.RefreshGuestExp, (_, id) => {
      // Until `SetData` has run there is no guest, and `refreshExp` could not work; the comparison
      // fails then, as it does for events about other guests.
      if (id === this.guestData?.id) this.refreshExp();
    });
  }

  SetData(guest: SaveGuest, callBack: (guest: SaveGuest) => void): void {
    this.guestData = guest;
    this.callBack = callBack;
    const row = GuestConfigData.getDataById(guest.id)!;
    const { isUnlock } = guest;
    ViewUtil.setSingleSpriteFrame(this.icon, `texture/guestIcon/guest_${guest.id}`, 'game');
    this.labelName.text = row.getName();
    this.levelNode.active = isUnlock;
    this.lockedNode.active = !isUnlock;
    this.bg.getComponent(Sprite)!.color = isUnlock ? '#ffffff' : '#d5c8b8';
    this.icon.getComponent(Sprite)!.color = isUnlock ? '#ffffff' : '#000000';
    // Black tint and about 31% opacity (80 / 255) together make the shadow.
    this.icon.opacity = isUnlock ? 1 : 80 / 255;
    this.labelTips.text = smc.account.AccountModel.GetDescByLimitType(row.limit);
    this.refreshExp();
  }

  private refreshExp(): void {
    const guest = this.guestData!;
    this.redpoint.active = guest.isUnlock && isBoxFull(guest);
    this.labelLevel.text = guest.level;
  }

  onItemClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // A locked guest still answers with the sound, but his page stays shut.
    if (this.guestData?.isUnlock) this.callBack(this.guestData);
  }
}
