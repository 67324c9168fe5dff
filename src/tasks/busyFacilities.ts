import { type SaveFacilites, StateEnum } from '../account/save/restaurant';
import { FacType } from '../core/enums/CommonEnum';
import { GameEvent } from '../core/GameEvent';
import { GameTool } from '../core/GameTool';
import { services } from '../core/services';
import { smc } from '../core/smc';
import { GameMgr } from '../restaurant/game/GameMgr';
import { Hint } from '../restaurant/scene/Hint';
import { StallState } from '../restaurant/stalls/StallState';

function isBusy({ id, type, state }: SaveFacilites): boolean {
  const { shop } = GameMgr.Instance;
  switch (type) {
    case FacType.Stall: {
      const stall = shop?.ShopModel.stalls.find(({ StallModel }) => StallModel.id === id);
      return state !== StateEnum.Lock && stall?.StallView?.curState === StallState.Work;
    }
    case FacType.FoodPrepareNode:
      return shop?.ShopView?.isCutting ?? false;
    case FacType.WashDishPool:
      return shop?.ShopView?.isWashing ?? false;
    default:
      return false;
  }
}

/** Shows where work can be sped up right now: any of the places that are busy. */
export function pointAtBusyFacility(): void {
  const busy = GameTool.randArray(smc.account.AccountModel.map.facilites.filter(isBusy));
  if (busy) services.message.dispatchEvent(GameEvent.ShowFinger, [Hint.SpeedUp, busy.id]);
  else services.gui.toast('common.tips1', true);
}
