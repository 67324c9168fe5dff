import { smc } from '../../core/smc';

/** The number of the look that a facility wears. */
export function lookOf(facilityId: number): number {
  const saved = smc.account.AccountModel.map.facilites.find(({ id }) => id === facilityId);
  return (saved?.nowShowStar ?? 0) + 1;
}
