import { bytesToHex, utf8ToBytes } from '@noble/ciphers/utils.js';
import { md5 } from '@noble/hashes/legacy.js';
import { jsonPieces } from './store/jsonPieces';
import { Seal } from './store/Seal';
import { TwinItem } from './store/TwinItem';

/** Where texts are kept by name: the browser's storage, or a map in tests. */
export interface KeyValueStore {
  getItem(key: string): string | null;
  setItem(key: string, value: string): void;
  removeItem(key: string): void;
}

/** Items per user, with names and values that can't be read in the browser's storage. */
export class LocalStore {
  private seal = new Seal('', '');
  private readonly items = new Map<string, TwinItem>();
  private user = '';

  constructor(private readonly store: KeyValueStore) {}

  init(keyText: string, ivText: string): void {
    this.seal = new Seal(keyText, ivText);
    this.items.clear();
  }

  setUser(user: string): void {
    this.user = user;
  }

  /** False when the device has no room for it or allows no storage; what was stored before is then still there. */
  set(key: string, value: string | number | boolean | object | null): boolean {
    const item = this.item(key);
    try {
      if (value === null) item.remove();
      else item.write(typeof value === 'object' ? jsonPieces(value) : [String(value)]);
      return true;
    } catch (error) {
      console.error(`"${key}" could not be stored`, error);
      return false;
    }
  }

  /** The newest text that can be read, or null. What can't be read is kept aside, so that it is not overwritten. */
  get(key: string): string | null {
    return this.item(key).read();
  }

  /** Something was stored here once, of which nothing can be read any more. */
  isLost(key: string): boolean {
    return this.item(key).isLost();
  }

  /** For those who find that they can't use the newest text: moves it out of the way of the one before and the next. */
  keepAside(key: string): void {
    this.item(key).keepAside();
  }

  remove(key: string): void {
    this.set(key, null);
  }

  private item(key: string): TwinItem {
    const path = `${this.user}/${key}`;
    let item = this.items.get(path);
    if (!item) {
      item = new TwinItem(this.store, bytesToHex(md5(utf8ToBytes(path))), this.seal);
      this.items.set(path, item);
    }
    return item;
  }
}
