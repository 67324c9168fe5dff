import type { KeyValueStore } from './LocalStore';

let store: KeyValueStore | null = null;

/** A store that forgets everything at the end: for tests, and where the device allows no storage. */
export function memoryStore(items = new Map<string, string>()): KeyValueStore {
  return {
    getItem: (key) => items.get(key) ?? null,
    setItem: (key, value) => void items.set(key, value),
    removeItem: (key) => void items.delete(key),
  };
}

export function setPlainStore(by: KeyValueStore): void {
  store = by;
}

/** The device's own storage, for the few items that belong to no player and are no secret. */
export function plainStore(): KeyValueStore {
  store ??= memoryStore();
  return store;
}
