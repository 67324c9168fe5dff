import { type SaveFacilites, StateEnum } from '../account/save/restaurant';
import { smc } from '../account/smc';
import { FacType } from '../core/enums/CommonEnum';
import { GameEvent } from '../core/GameEvent';
import { GameTool } from '../core/GameTool';
import { services } from '../core/services';
import { GameMgr } from '../restaurant/game/GameMgr';
import { Hint } from '../restaurant/scene/Hint';
import { StallState } from '../restaurant/stalls/StallState';

function isBusy({ id, type, state }: SaveFacilites): boolean {
  const { shop } = GameMgr.Instance;
  switch (type) {
    case FacType.Stall: {
      const stall = shop?.ShopModel.stall(id);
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

/** Guests wait there, but no work starts before somebody buys food. */
function isShortOfFood({ id }: SaveFacilites): boolean {
  return GameMgr.Instance.shop?.ShopModel.stall(id)?.StallView?.isShortOfFood ?? false;
}

/** Shows where a tap helps the work right now: any of the places that are busy, else one that lacks food. */
export function pointAtBusyFacility(): void {
  const { facilites } = smc.account.AccountModel.map;
  const place = GameTool.randArray(facilites.filter(isBusy)) ?? facilites.find(isShortOfFood);
  if (place) services.message.dispatchEvent(GameEvent.ShowFinger, [Hint.SpeedUp, place.id]);
  else services.gui.toast('common.tips1', true);
}
