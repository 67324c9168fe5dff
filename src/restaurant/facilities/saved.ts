/*
 * Finds a facility's saved record by id and derives its lock state and look number; without a
 * record it counts as locked and wears look 1.
 */
import { type SaveFacilites, StateEnum } from '../../account/save/restaurant';
import { smc } from '../../account/smc';
import { byId } from '../../tables/lists';

export const savedFacility = (facilityId: number): SaveFacilites | undefined =>
  byId(smc.account.AccountModel.map.facilites, facilityId);

export const isLocked = (facilityId: number): boolean =>
  (savedFacility(facilityId)?.state ?? StateEnum.Lock) === StateEnum.Lock;

/** The number of the look that a facility wears. */
export const lookOf = (facilityId: number): number => (savedFacility(facilityId)?.nowShowStar ?? 0) + 1;
