import { smc } from '../../account/smc';
import { StringUtil } from '../../core/StringUtil';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import { FacilitiesConfigData } from '../../tables/FacilitiesConfigData';
import { isLocked } from '../facilities/saved';
import { stallCount } from '../shop/streetSize';

/** Tells before each closed stall what it takes to open it. Signs of open stalls go, and never come back. */
export function refreshLockSigns(signs: readonly Node[]): void {
  // At a level-up these may be the signs of a street that is about to go.
  if (signs.length !== stallCount()) return;
  for (const [index, sign] of signs.entries()) {
    if (isLocked(index + 1)) fill(sign, FacilitiesConfigData.getDataById(index + 1));
    else sign.active = false;
  }
}

function fill(sign: Node, row: FacilitiesConfigData | undefined): void {
  if (!row) return;
  const account = smc.account.AccountModel;
  ViewUtil.setLabelStringByName('desc', sign.children[1], account.GetDescByLimitType(row.openLimit));
  const price = StringUtil.numberToThousand(Number(row.getUnlockConsume()), 2);
  ViewUtil.setLabelStringByName('lockNode/numLabel', sign, price);
  const isForSale = account.checkUnlockByLimit(row.openLimit);
  ViewUtil.setNodeActiveByName('limitNode', sign, !isForSale);
  ViewUtil.setNodeActiveByName('lockNode', sign, isForSale);
}
