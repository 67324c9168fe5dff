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
/** Milliseconds until a database that would not open is tried again. */
const retryDelay = 500;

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
    store.watch();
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
    this.claim(rows);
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
    // Otherwise it goes there with all the rest.
    if (!this.isReopening) this.put([[key, entry]]);
  }

  private put(entries: readonly [string, Entry][]): void {
    try {
      finished(this.hand(entries)).then(
        () => {
          this.trouble = null;
          for (const [key, entry] of entries) {
            if (this.unwritten.get(key) === entry) this.unwritten.delete(key);
          }
        },
        (error) => {
          if (!this.isReopening) this.trouble = error ?? new Error('The browser did not store an item');
        },
      );
    } catch (error) {
      this.trouble = error;
      void this.reopen();
    }
  }

  private hand(entries: readonly [string, Entry][]): IDBTransaction {
    const change = this.database.transaction(table, 'readwrite');
    const rows = change.objectStore(table);
    const owner: IDBRequest<Entry | undefined> = rows.get(ownerKey);
    owner.onsuccess = () => {
      if (!owner.result) this.fill(rows);
      else if (owner.result.value !== this.owner) {
        this.lose();
        return;
      }
      for (const [key, entry] of entries) rows.put(entry, key);
    };
    return change;
  }

  /** Somebody has cleared the site's data under the running game, which still knows it all. */
  private fill(rows: IDBObjectStore): void {
    this.claim(rows);
    for (const [key, value] of this.items) rows.put({ stamp: this.stamp, value } satisfies Entry, key);
  }

  private claim(rows: IDBObjectStore): void {
    rows.put({ stamp: 0, value: this.owner } satisfies Entry, ownerKey);
  }

  /**
   * A browser closes the database when the disk is full, also for the time when there is room again, and when the
   * player clears the site's data.
   */
  private async reopen(): Promise<void> {
    if (this.isReopening || this.isClosed) return;
    this.isReopening = true;
    while (this.isReopening) {
      try {
        this.database = await openDatabase(this.name);
        this.isReopening = false;
      } catch (error) {
        // A database that is being cleared will open in a moment.
        if (!(error instanceof DOMException && error.name === 'AbortError')) this.trouble = error;
        await new Promise((resolve) => setTimeout(resolve, retryDelay));
      }
    }
    this.watch();
    this.put([...this.unwritten]);
  }

  /** The next save may never come: the game may rest in the background. */
  private watch(): void {
    const { database } = this;
    database.onclose = () => {
      // What was on its way when it closed is written again.
      this.trouble = null;
      void this.reopen();
    };
    // Somebody deletes it, which would wait for the end of this page, and then take everything.
    database.onversionchange = () => {
      database.close();
      void this.reopen();
    };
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
