import { gcmsiv } from '@noble/ciphers/aes.js';
import { bytesToUtf8, utf8ToBytes } from '@noble/ciphers/utils.js';
import { md5 } from '@noble/hashes/legacy.js';

/** Makes texts unreadable for others, and shows when one was changed. Equal texts get equal seals. */
export class Seal {
  private readonly key: Uint8Array;
  /** One vector serves all texts: this mode of AES allows it. */
  private readonly vector: Uint8Array;

  constructor(keyText: string, vectorText: string) {
    this.key = md5(utf8ToBytes(keyText));
    this.vector = md5(utf8ToBytes(vectorText)).subarray(0, 12);
  }

  close(text: string): string {
    return toBase64(gcmsiv(this.key, this.vector).encrypt(utf8ToBytes(text)));
  }

  /** Throws when a single letter is not as it was written. */
  open(sealed: string): string {
    return bytesToUtf8(gcmsiv(this.key, this.vector).decrypt(fromBase64(sealed)));
  }
}

/** What newer browsers bring along, many times faster than going through letters. */
type Encodes = Uint8Array & { toBase64?(): string };

function toBase64(bytes: Encodes): string {
  if (bytes.toBase64) return bytes.toBase64();
  let text = '';
  for (let i = 0; i < bytes.length; i += 0x2000)
    text += String.fromCharCode(...bytes.subarray(i, i + 0x2000));
  return btoa(text);
}

function fromBase64(text: string): Uint8Array {
  const letters = atob(text);
  const bytes = new Uint8Array(letters.length);
  for (let i = 0; i < bytes.length; i++) bytes[i] = letters.charCodeAt(i);
  return bytes;
}
