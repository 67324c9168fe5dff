import type { SaveUserData } from './SaveUserData';

/** The saved game as it is stored and uploaded. */
export function serializeSave(map: SaveUserData): string {
  return JSON.stringify(map);
}
