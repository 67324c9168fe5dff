import type { AccountModelComp } from '../../account/AccountModelComp';
import { GameEvent } from '../../core/GameEvent';
import { GameTool } from '../../core/GameTool';
import { services } from '../../core/services';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { byId } from '../../tables/lists';
import type { MenuConfigData } from '../../tables/MenuConfigData';

/** Pays for one attempt and settles at once how it ends: whoever leaves before the result loses nothing. */
export function research(account: AccountModelComp, row: MenuConfigData, chance: number): boolean {
  const recipe = account.getSaveMenuInfoById(row.id)!;
  const isFound = GameTool.randInt(0, 100) <= chance;
  account.copper -= row.consumeCopper;
  account.inspiration -= row.consumeIns;
  if (!isFound) {
    recipe.failNum++;
    return false;
  }
  recipe.isUnlock = true;
  const dishes = byId(account.map.facilites, row.madeType)?.menuList;
  if (dishes && !dishes.includes(row.id)) dishes.push(row.id);
  services.message.dispatchEvent(GameEvent.RefreshRedPoint);
  // A guest may be waiting for it.
  GameMgr.Instance.shop?.ShopModel.stall(row.madeType)?.StallView?.checkCreatFood();
  return true;
}
