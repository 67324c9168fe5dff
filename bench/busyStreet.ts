import type { SaveUserData } from '../src/account/save/SaveUserData';
import { lateGame } from '../src/account/testing/lateGame';

/** A rich game whose six stalls lack nothing. */
export function busyGame(): SaveUserData {
  const map = lateGame();
  Object.assign(map.user, { guideStep: 520, unlimitFoodTime: 1e9, isAdventGuideFinish: true });
  for (const facility of map.facilites) facility.coinSaveList = [];
  return map;
}
