/*
 * Presents one newly opened stall and passes the news on when it is closed. onAdded keeps the id
 * that start needs for its lookup, so it has to run first. Closing refreshes what is unlocked and,
 * for the first stall at its guide step, goes on with a talk.
 */
import { smc } from '../../account/smc';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { AvatarFaceType, AvatarSpineType, talkData } from '../../core/guide/talkData';
import { Screen } from '../../core/screens/Screen';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { FacilitiesConfigData } from '../../tables/FacilitiesConfigData';
import { ShopUnlockFoodItem } from './ShopUnlockFoodItem';

const firstStall = 1;

/** Announces a stall that has just opened, with the dishes to come. */
export class StallUnlockView extends Screen {
  icon!: Node;
  content!: Node;
  textDesc!: Label;
  private stallId = 0;

  onAdded(stallId: number): void {
    this.stallId = stallId;
  }

  override start(): void {
    const stall = FacilitiesConfigData.getDataById(this.stallId);
    // Without a table row the screen keeps the contents of its prefab.
    if (!stall) return;
    ViewUtil.setSingleSpriteFrame(this.icon, `texture/stallUnlock/jiesuo_${this.stallId}`, 'game');
    for (const [i, cell] of this.content.children.entries()) {
      // With four dishes, cells 0 to 3 are filled and 4 and 5 hidden; hidden cells get no data, as
      // there is no dish for them.
      cell.active = i < stall.menus.length;
      if (cell.active) cell.getComponent(ShopUnlockFoodItem)!.SetData(stall.menus[i]);
    }
    this.textDesc.text = stall.getNameByLevel(0);
  }

  override close(): void {
    super.close();
    const account = smc.account.AccountModel;
    account.refrshUnlockStateByLimit();
    // Both must hold: a later stall, or the first one at another step, closes without a talk.
    if (this.stallId === firstStall && account.guideStep === Step.firstStall) {
      guide.talk(new talkData(AvatarSpineType.pet, 810901, AvatarFaceType.idle));
    }
  }
}
