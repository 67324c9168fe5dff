import type { AccountModelComp } from '../../account/AccountModelComp';
import { Feature, isOpen } from '../../account/features';
import { canRaise, canResearchAny, isBoxFull } from '../../manage/recipes/rules';
import { MenuConfigData } from '../../tables/MenuConfigData';

/** Something in the recipe book can be raised, collected or researched. */
export function recipesWait(account: AccountModelComp): boolean {
  if (!isOpen(Feature.recipes)) return false;
  if (isBoxFull(account) || canResearchAny(account)) return true;
  return MenuConfigData.getAllData().some((row) => canRaise(account, row));
}
