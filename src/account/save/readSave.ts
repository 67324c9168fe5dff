import { findLostServants } from './lostServants';
import { newGame } from './newGame';
import { isRecord, Repair } from './Repair';
import type { SaveUserData } from './SaveUserData';
import { saveShape } from './shape';
import { shareRobots } from './shareRobots';

export interface ReadSave {
  map: SaveUserData;
  /** Where the document held something unreadable, which a new game's value replaces. */
  spoiled: readonly string[];
}

/** The lists that hold a record for each row of a design table. */
const byRow = [
  'menus',
  'foods',
  'facilites',
  'markets',
  'chefs',
  'guests',
  'guestEvent',
  'saveTreasure',
] as const;

/**
 * Reads a document of this or any earlier version of the game: fields and records that came later are
 * added as in a new game. Null when it is no saved game.
 */
export function readSave(text: string): ReadSave | null {
  const document = parse(text);
  if (!isRecord(document) || !isRecord(document.user)) return null;
  const fresh = newGame();
  const repair = new Repair();
  const map = repair.read<SaveUserData>(document, saveShape, fresh);
  for (const key of byRow) addMissing<{ id: number }>(map[key], fresh[key], 'id');
  // Somebody always stands at the first place.
  addMissing(map.saveKeeper.workingKeeper, fresh.saveKeeper.workingKeeper, 'posIndex');
  addMissing(map.saveTask, fresh.saveTask, 'taskType');
  map.version = Math.max(map.version, fresh.version);
  // Earlier versions began without a name where the language had no texts.
  map.user.name ||= fresh.user.name;
  shareRobots(map.adventureInfo);
  findLostServants(map.adventureInfo);
  return { map, spoiled: repair.spoiled };
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

function addMissing<T>(list: T[], all: readonly T[], key: keyof T): void {
  const known = new Set(list.map((record) => record[key]));
  const missing = all.filter((record) => !known.has(record[key]));
  if (!missing.length) return;
  list.push(...missing);
  list.sort((a, b) => Number(a[key]) - Number(b[key]));
}
