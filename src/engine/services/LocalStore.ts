import { cbc } from '@noble/ciphers/aes.js';
import { bytesToHex, bytesToUtf8, utf8ToBytes } from '@noble/ciphers/utils.js';
import { md5 } from '@noble/hashes/legacy.js';

/** Where texts are kept by name: the browser's storage, or a map in tests. */
export interface KeyValueStore {
  getItem(key: string): string | null;
  setItem(key: string, value: string): void;
  removeItem(key: string): void;
}

/** Items per user, with names and values that can't be read in the browser's storage. */
export class LocalStore {
  private key = new Uint8Array(16);
  private iv = new Uint8Array(16);
  private user = '';

  constructor(private readonly store: KeyValueStore) {}

  init(keyText: string, ivText: string): void {
    this.key = md5(utf8ToBytes(keyText));
    this.iv = md5(utf8ToBytes(ivText));
  }

  setUser(user: string): void {
    this.user = user;
  }

  /** False when the device has no room for it or allows no storage. */
  set(key: string, value: string | number | boolean | object | null): boolean {
    if (value === null) {
      this.remove(key);
      return true;
    }
    const text = typeof value === 'object' ? JSON.stringify(value) : String(value);
    const sealed = cbc(this.key, this.iv).encrypt(utf8ToBytes(text));
    try {
      this.store.setItem(this.nameOf(key), toBase64(sealed));
      return true;
    } catch (error) {
      console.error(`"${key}" could not be stored`, error);
      return false;
    }
  }

  /** The stored text, or null. A value that can't be read is kept aside, so that it is not overwritten. */
  get(key: string): string | null {
    const name = this.nameOf(key);
    const sealed = this.store.getItem(name);
    if (sealed === null) return null;
    try {
      return bytesToUtf8(cbc(this.key, this.iv).decrypt(fromBase64(sealed)));
    } catch (error) {
      console.error(`"${key}" can't be read and is kept aside`, error);
      this.keepAside(key);
      return null;
    }
  }

  /** Moves a value out of the way of the next one, for those who find that they can't use it. */
  keepAside(key: string): void {
    const name = this.nameOf(key);
    const sealed = this.store.getItem(name);
    if (sealed === null) return;
    try {
      this.store.setItem(`${name}.aside`, sealed);
      this.store.removeItem(name);
    } catch (error) {
      console.error(`"${key}" could not be kept aside`, error);
    }
  }

  remove(key: string): void {
    this.store.removeItem(this.nameOf(key));
  }

  private nameOf(key: string): string {
    return bytesToHex(md5(utf8ToBytes(`${this.user}/${key}`)));
  }
}

function toBase64(bytes: Uint8Array): string {
  let text = '';
  for (let i = 0; i < bytes.length; i += 0x8000) text += String.fromCharCode(...bytes.subarray(i, i + 0x8000));
  return btoa(text);
}

function fromBase64(text: string): Uint8Array {
  return Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));
}
