import { passStep } from '../../account/passStep';
import { StateEnum } from '../../account/save/restaurant';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { RewardType } from '../../core/enums/CommonEnum';
import { GameEvent } from '../../core/GameEvent';
import { Step } from '../../core/guide/Step';
import { StringUtil } from '../../core/StringUtil';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Label } from '../../engine/scene/ui/Label';
import { savedFacility } from '../../restaurant/facilities/saved';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { FacilitiesConfigData } from '../../tables/FacilitiesConfigData';
import { byId } from '../../tables/lists';
import { TaskMgr } from '../../tasks/TaskMgr';

const firstStall = 1;

/** Sells a closed stall. */
export class CommonConfirmView extends Screen {
  labelDesc!: Label;
  labelConsume!: Label;
  private stallId = 0;
  /** The price in copper. */
  private consume = 0;

  onAdded(stallId: number): void {
    this.stallId = stallId;
  }

  override start(): void {
    const stall = FacilitiesConfigData.getDataById(this.stallId)!;
    this.consume = Number.parseInt(stall.getUnlockConsume(), 10);
    this.labelDesc.text = services.language.getLangByID('home.tips1', stall.getNameByLevel(0));
    this.labelConsume.text = `x${StringUtil.numberToThousand(this.consume)}`;
  }

  onBtnYesClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const account = smc.account.AccountModel;
    if (account.copper < this.consume) {
      services.gui.open(UIID.AddMoneyView, RewardType.Copper);
      return;
    }
    this.leave();
    const { menus, chefs } = account.map;
    const stall = savedFacility(this.stallId);
    if (stall?.state !== StateEnum.Lock) return;
    account.copper -= this.consume;
    stall.state = StateEnum.Unlock;
    const { defaultMenu, chefId } = FacilitiesConfigData.getDataById(this.stallId)!;
    for (const own of [byId(menus, defaultMenu), byId(chefs, chefId)]) {
      if (own) own.isUnlock = true;
    }
    GameMgr.Instance.shop.unlockStallChef(this.stallId);
    TaskMgr.Instance.refreshTaskProgress();
  }

  override close(): void {
    super.close();
    this.pointAgain();
  }

  /** The opening can't go on without the first stall: after a no it asks once more. */
  private pointAgain(): void {
    if (this.stallId === firstStall && passStep(Step.firstStall, Step.cleanStreet))
      services.message.dispatchEvent(GameEvent.GuideNext);
  }
}
