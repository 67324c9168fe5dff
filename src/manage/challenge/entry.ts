import type { AccountModelComp } from '../../account/AccountModelComp';
import { neighbours } from '../../account/neighbours';
import { TaskKind } from '../../tables/TaskKind';

/** Lets the player into the challenge of a market for a point of power; false when none is left. */
export function enterChallenge(account: AccountModelComp): boolean {
  if (account.power <= 0) return false;
  neighbours.tasks.saveTaskDaTa(TaskKind.ProcurementChallenges, 1);
  account.power--;
  return true;
}
