import { Feature, isOpen } from '../../account/features';
import { smc } from '../../account/smc';
import { Screen } from '../../core/screens/Screen';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { GuestConfigData } from '../../tables/GuestConfigData';
import { startResearchLesson } from '../recipes/researchLesson';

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
    const account = smc.account.AccountModel;
    // The lesson leads into the recipe book; another one is brought to its end first.
    if (!isOpen(Feature.recipes) || GameMgr.Instance.isGuiding) return;
    if (account.map.guests.filter(({ isUnlock }) => isUnlock).length !== guestsAtLesson) return;
    startResearchLesson(account);
  }
}
