import { Feature, isOpen } from '../../account/features';
import { smc } from '../../account/smc';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { AvatarFaceType, AvatarSpineType, talkData } from '../../core/guide/talkData';
import { Screen } from '../../core/screens/Screen';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { GuestConfigData } from '../../tables/GuestConfigData';

/** The first guest, the special one, and the one who has just come. */
const guestsAtLesson = 3;

/** Introduces a guest who will come from now on. */
export class GuestUnlockView extends Screen {
  guestIcon!: Node;
  labelName!: Label;
  labelDesc!: Label;
  readonly wareList: Node[] = [];

  onAdded(guestId: number): void {
    ViewUtil.setSingleSpriteFrame(this.guestIcon, `texture/guestIcon/guest_${guestId}`, 'game');
    const guest = GuestConfigData.getDataById(guestId);
    if (!guest) return;
    this.labelName.text = guest.getName();
    this.labelDesc.text = guest.getDesc();
    for (const [i, cell] of this.wareList.entries()) {
      const dish = guest._loveWares[i];
      cell.active = dish !== undefined;
      if (cell.active)
        ViewUtil.setSingleSpriteFrame(cell.children[0], `texture/ware_small/food_${dish}s`, 'maps');
    }
  }

  override close(): void {
    super.close();
    const { usr, map } = smc.account.AccountModel;
    // The lesson leads into the recipe book.
    if (!isOpen(Feature.recipes)) return;
    if (map.guests.filter(({ isUnlock }) => isUnlock).length !== guestsAtLesson) return;
    usr.guideStep = Step.researchNews;
    GameMgr.Instance.isGuiding = true;
    guide.talk(
      new talkData(AvatarSpineType.avatar, 820101, AvatarFaceType.idle),
      new talkData(AvatarSpineType.pet, 820102, AvatarFaceType.idle),
    );
  }
}
