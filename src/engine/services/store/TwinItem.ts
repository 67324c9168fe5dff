import type { KeyValueStore } from '../LocalStore';
import type { Seal } from './Seal';

/** Between the sealed pieces of a copy; no letter of base64. */
const joint = '.';

const asideOf = (name: string) => `${name}.aside`;

interface Copy {
  /** Counts the writes: the device's clock may be wrong. */
  sequence: number;
  text: string;
}

/**
 * One value of the store, in two copies that are written in turns: whatever happens to the one being written,
 * the other is whole.
 */
export class TwinItem {
  private sequence = 0;
  private newest = 1;
  private isRead = false;
  private pieces: { text: string; sealed: string }[] = [];
  /** Copies that are whole, but of no use to the reader: the next writes may take their places. */
  private readonly useless = new Set<number>();

  constructor(
    private readonly store: KeyValueStore,
    private readonly name: string,
    private readonly seal: Seal,
  ) {}

  /** The newest copy that is whole. One that is not is kept aside. */
  read(): string | null {
    const copies = [this.readCopy(0), this.readCopy(1)];
    this.newest = (copies[0]?.sequence ?? 0) > (copies[1]?.sequence ?? 0) ? 0 : 1;
    const copy = copies[this.newest];
    this.sequence = copy?.sequence ?? 0;
    this.isRead = true;
    return copy?.text ?? null;
  }

  isLost(): boolean {
    if (!this.isRead) this.read();
    if (this.sequence) return false;
    const names = [0, 1].map((copy) => this.nameOf(copy));
    return names.some((name) => [name, asideOf(name)].some((place) => this.store.getItem(place) !== null));
  }

  /** The value comes in pieces, so that only those that changed need a new seal. */
  write(texts: readonly string[]): void {
    if (!this.isRead) this.read();
    this.pieces = texts.map((text, i) => {
      const last = this.pieces[i];
      return last?.text === text ? last : { text, sealed: this.seal.close(text) };
    });
    const head = this.seal.close(`${this.sequence + 1} ${texts.length}`);
    const value = [head, ...this.pieces.map(({ sealed }) => sealed)].join(joint);
    const target = 1 - this.newest;
    this.store.setItem(this.nameOf(target), value);
    this.useless.delete(target);
    this.newest = target;
    this.sequence++;
  }

  /** Moves the newest copy out of the way; what the other one holds comes back to light. */
  keepAside(): void {
    if (!this.isRead) this.read();
    this.moveAside(this.newest);
    // Even if there was no room to move it.
    this.useless.add(this.newest);
    this.isRead = false;
  }

  remove(): void {
    for (const copy of [0, 1]) this.store.removeItem(this.nameOf(copy));
  }

  private readCopy(copy: number): Copy | null {
    const value = this.store.getItem(this.nameOf(copy));
    if (value === null || this.useless.has(copy)) return null;
    try {
      const [head, ...pieces] = value.split(joint);
      const [sequence, count] = this.seal.open(head).split(' ').map(Number);
      if (pieces.length !== count) throw new Error(`${pieces.length} of ${count} pieces are there`);
      return { sequence, text: pieces.map((piece) => this.seal.open(piece)).join('') };
    } catch (error) {
      console.error('A stored value is damaged and is kept aside', error);
      this.moveAside(copy);
      return null;
    }
  }

  private moveAside(copy: number): void {
    const name = this.nameOf(copy);
    const value = this.store.getItem(name);
    if (value === null) return;
    try {
      this.store.setItem(asideOf(name), value);
      this.store.removeItem(name);
    } catch (error) {
      console.error('There is no room to keep a value aside', error);
    }
  }

  private nameOf(copy: number): string {
    return `${this.name}.${copy}`;
  }
}
