import type { AccountModelComp } from '../../account/AccountModelComp';
import { Feature, isOpen } from '../../account/features';
import { MenuConfigData } from '../../tables/MenuConfigData';
import { ShopLevelConfigData } from '../../tables/ShopLevelConfigData';
import { WareSummaryConfigData } from '../../tables/WareSummaryConfigData';

/** Something in the recipe book can be raised, collected or researched. */
export function recipesWait(account: AccountModelComp): boolean {
  return isOpen(Feature.recipes) && (canRaise(account) || canCollect(account) || canResearch(account));
}

function canRaise({ map, shopLevel, totalHeart }: AccountModelComp): boolean {
  const cap = ShopLevelConfigData.getDataById(shopLevel)?.maxMenu ?? 0;
  return map.menus.some(({ id, isUnlock, level }) => {
    const row = MenuConfigData.getDataById(id);
    return isUnlock && !!row && level < cap && totalHeart >= row.baseUPConsume + row.levelUpConsume * level;
  });
}

function canCollect({ map }: AccountModelComp): boolean {
  const row = WareSummaryConfigData.getDataById(map.user.menuStarLevel);
  const stars = map.menus.reduce((sum, { isUnlock, level }) => sum + (isUnlock ? level : 0), 0);
  return !!row && stars >= row.needStars;
}

function canResearch(account: AccountModelComp): boolean {
  return account.map.menus.some(({ id, isUnlock }) => {
    const row = MenuConfigData.getDataById(id);
    if (isUnlock || !row || row.openLimit === '0') return false;
    return (
      account.copper >= row.consumeCopper &&
      account.inspiration >= row.consumeIns &&
      account.checkUnlockByLimit(row.openLimit)
    );
  });
}
