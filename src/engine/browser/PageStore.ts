import type { KeyValueStore } from '../services/LocalStore';

/** A value with the number of its writing; null stands for a removed one. */
interface Entry {
  stamp: number;
  value: string | null;
}

/** What a page could not hand to the database any more. */
interface LastWords {
  owner: string;
  entries: [string, Entry][];
}

const table = 'items';
const ownerKey = 'owner';

/**
 * The page's items, kept in the browser's database. The browser's plain storage would be simpler, but it is
 * written to the disk minutes later when much changes: a phone that ends the browser would take them along.
 */
export class PageStore implements KeyValueStore {
  private readonly items = new Map<string, string>();
  /** Given to the database, which has not confirmed them. */
  private readonly unwritten = new Map<string, Entry>();
  private readonly owner = crypto.getRandomValues(new Uint32Array(4)).join('-');
  private stamp = 0;
  private trouble: unknown = null;
  private isClosed = false;
  private isReopening = false;

  private constructor(
    private database: IDBDatabase,
    private readonly name: string,
    private readonly onTakenOver: () => void,
  ) {}

  /** From now on the items belong to this page; one that had them before hears it at its next write. */
  static async open(name: string, onTakenOver: () => void): Promise<PageStore> {
    const store = new PageStore(await openDatabase(name), name, onTakenOver);
    await store.read();
    return store;
  }

  getItem(key: string): string | null {
    return this.items.get(key) ?? null;
  }

  setItem(key: string, value: string): void {
    this.write(key, value);
    if (this.trouble) throw this.trouble;
    this.items.set(key, value);
  }

  removeItem(key: string): void {
    this.write(key, null);
    this.items.delete(key);
  }

  /** The page may end at once, before the database has got everything: the rest goes where it is taken at once. */
  sayLastWords(): void {
    if (this.isClosed || !this.unwritten.size) return;
    const words: LastWords = { owner: this.owner, entries: [...this.unwritten] };
    try {
      localStorage.setItem(this.name, JSON.stringify(words));
    } catch (error) {
      console.warn('The last moments of play may be lost', error);
    }
  }

  /** Takes nothing more; resolves once everything is written. */
  async close(): Promise<void> {
    this.isClosed = true;
    try {
      await finished(this.database.transaction(table, 'readwrite'));
    } catch (error) {
      console.error('The last items may not be written', error);
    }
  }

  private async read(): Promise<void> {
    const change = this.database.transaction(table, 'readwrite');
    const done = finished(change);
    const rows = change.objectStore(table);
    const [keys, entries] = await Promise.all([answer(rows.getAllKeys()), answer(rows.getAll())]);
    const known = new Map(keys.map((key, i) => [String(key), entries[i] as Entry]));
    for (const [key, entry] of this.lastWords(known.get(ownerKey)?.value)) {
      if (entry.stamp <= (known.get(key)?.stamp ?? 0)) continue;
      known.set(key, entry);
      rows.put(entry, key);
    }
    for (const [key, { stamp, value }] of known) {
      this.stamp = Math.max(this.stamp, stamp);
      if (value !== null && key !== ownerKey) this.items.set(key, value);
    }
    rows.put({ stamp: 0, value: this.owner } satisfies Entry, ownerKey);
    await done;
  }

  /** Those of the page that owned the items last; another's are out of date. */
  private lastWords(owner: string | null | undefined): LastWords['entries'] {
    try {
      const words = JSON.parse(localStorage.getItem(this.name) ?? 'null') as LastWords | null;
      return words && words.owner === owner ? words.entries : [];
    } catch (error) {
      console.warn('The last words of the page before can not be read', error);
      return [];
    }
  }

  private write(key: string, value: string | null): void {
    if (this.isClosed) throw new Error('Another page has the items now');
    const entry = { stamp: ++this.stamp, value };
    this.unwritten.set(key, entry);
    try {
      this.put(key, entry);
    } catch (error) {
      this.trouble = error;
      void this.reopen();
    }
  }

  private put(key: string, entry: Entry): void {
    const change = this.database.transaction(table, 'readwrite');
    const rows = change.objectStore(table);
    rows.get(ownerKey).onsuccess = ({ target }) => {
      if ((target as IDBRequest<Entry>).result?.value === this.owner) rows.put(entry, key);
      else this.lose();
    };
    finished(change).then(
      () => {
        this.trouble = null;
        if (this.unwritten.get(key) === entry) this.unwritten.delete(key);
      },
      (error) => {
        this.trouble = error ?? new Error('The browser did not store an item');
      },
    );
  }

  /** A browser that finds the disk full closes the database, also for the time when there is room again. */
  private async reopen(): Promise<void> {
    if (this.isReopening) return;
    this.isReopening = true;
    try {
      this.database = await openDatabase(this.name);
      for (const [key, entry] of this.unwritten) this.put(key, entry);
    } catch (error) {
      console.warn('The database is still closed', error);
    }
    this.isReopening = false;
  }

  private lose(): void {
    if (this.isClosed) return;
    this.isClosed = true;
    this.onTakenOver();
  }
}

function openDatabase(name: string): Promise<IDBDatabase> {
  const opening = indexedDB.open(name, 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(table);
  return answer(opening);
}

function answer<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

function finished(change: IDBTransaction): Promise<void> {
  return new Promise((resolve, reject) => {
    change.oncomplete = () => resolve();
    change.onabort = () => reject(change.error);
  });
}
