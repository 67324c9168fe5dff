import type { KeyValueStore } from './LocalStore';

/** A store that forgets everything at the end: for tests, and where the device allows no storage. */
export function memoryStore(items = new Map<string, string>()): KeyValueStore {
  return {
    getItem: (key) => items.get(key) ?? null,
    setItem: (key, value) => void items.set(key, value),
    removeItem: (key) => void items.delete(key),
  };
}

let store = memoryStore();
/** What the device did not take lasts until the game is closed. */
const refused = new Map<string, string>();

export function setPlainStore(by: KeyValueStore): void {
  store = by;
  refused.clear();
}

/** The few items that belong to no player and are no secret. */
export const plainItems = {
  get: (name: string): string | null => refused.get(name) ?? store.getItem(name),

  set(name: string, value: string): void {
    refused.delete(name);
    try {
      store.setItem(name, value);
    } catch (error) {
      console.warn(`"${name}" could not be stored`, error);
      refused.set(name, value);
    }
  },
};
