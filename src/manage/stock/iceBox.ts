/*
 * Works out how full the ice box is and what its next enlargement costs, and carries that
 * enlargement out. The next step is looked up by a counter in the account, so each extension moves
 * the lookup on by one until no row is found.
 */
import type { AccountModelComp } from '../../account/AccountModelComp';
import { neighbours } from '../../account/neighbours';
import { iceBoxRoom } from '../../account/stock';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { GodownConfigData } from '../../tables/GodownConfigData';

export const iceBoxFill = (account: AccountModelComp): number => account.iceBoxNum - iceBoxRoom(account);

/** What makes the ice box larger next; none when it has its full size. */
export const nextExtension = ({ usr }: AccountModelComp): GodownConfigData | undefined =>
  GodownConfigData.getDataById(usr.bagUpgradeNum);

export function canExtend(account: AccountModelComp): boolean {
  const next = nextExtension(account);
  return !!next && account.bag >= next.upConsume;
}

export function extend(account: AccountModelComp): void {
  const next = nextExtension(account);
  if (!next || !canExtend(account)) return;
  const { usr } = account;
  // The row was fetched before the counter moves, so price and gain belong to the same step. Tasks
  // and listeners are told last and find the new size.
  usr.bag -= next.upConsume;
  usr.iceboxUpNum += next.upNumber;
  usr.bagUpgradeNum++;
  neighbours.tasks.refreshTaskProgress();
  services.message.dispatchEvent(GameEvent.RefreshIceNum);
}
