import { byId } from '../tables/lists';
import type { SaveChefSkin } from './save/restaurant';
import type { SaveUserData } from './save/SaveUserData';

/** The player's own copy of a chef's skin, if there is one. */
export function ownedSkin(
  { chefs }: SaveUserData,
  { id, facilitieId }: { id: number; facilitieId: number },
): SaveChefSkin | undefined {
  return byId(byId(chefs, facilitieId)?.skins ?? [], id);
}
