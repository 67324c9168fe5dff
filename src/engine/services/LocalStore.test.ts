/*
 * Saves and reads through a LocalStore over a plain map, and damages, blocks or inspects that map
 * between the steps. A fresh store over the same map stands for the next start of the game, so
 * what it reads comes from the map and not from memory. The amount of copper tells which save was
 * read.
 */
import { expect, test, vi } from 'vitest';
import { LocalStore } from './LocalStore';
import { memoryStore } from './plainStore';

vi.spyOn(console, 'error').mockImplementation(() => {});

/** Filled so that the record is cut into pieces at more than one depth. */
const game = (copper: number) => ({
  user: { copper, name: '小秀 "XiuXiu"', lost: undefined },
  lists: { menus: Array.from({ length: 900 }, (_, id) => ({ id, level: 1 })), none: {}, seen: copper },
  done: [] as number[],
});

function open(items: Map<string, string>): LocalStore {
  const store = new LocalStore(memoryStore(items));
  store.init('key', 'vector');
  store.setUser('10088');
  return store;
}

const copperIn = (items: Map<string, string>): number | undefined =>
  JSON.parse(open(items).get('login') ?? '{}').user?.copper;

/** A device on which the game was saved with 1, 2 and 3 copper; and the name of the copy written last. */
function savedThrice() {
  const items = new Map<string, string>();
  const store = open(items);
  for (const copper of [1, 2]) store.set('login', game(copper));
  const before = new Map(items);
  store.set('login', game(3));
  // The third save differs from the snapshot in the copy it wrote; a name that the snapshot lacks
  // would count as changed too.
  const newest = [...items.keys()].find((name) => items.get(name) !== before.get(name))!;
  return { items, store, newest };
}

test('what is stored comes back, per user, and can not be read in the store', () => {
  const items = new Map<string, string>();
  const store = open(items);
  for (const value of [game(7), [1, { a: 2 }], {}]) {
    store.set('item', value);
    expect(store.get('item')).toBe(JSON.stringify(value));
  }
  store.set('account', 10088);
  store.set('empty', '');
  // A stored empty text stays distinct from null, which means that nothing was stored.
  expect([store.get('account'), store.get('empty'), store.get('never')]).toEqual(['10088', '', null]);
  store.setUser('another');
  expect(store.get('account')).toBeNull();
  expect([...items].join()).not.toMatch(/account|10088|copper/);
});

test.each<[string, (text: string) => string]>([
  ['was cut off', (text) => text.slice(0, text.length / 2)],
  ['lacks its last piece', (text) => text.slice(0, text.lastIndexOf('.'))],
  [
    'has one wrong letter',
    (text) => text.slice(0, 5000) + (text[5000] === 'A' ? 'B' : 'A') + text.slice(5001),
  ],
  ['is empty', () => ''],
])('when the newest copy %s, the one before counts and play goes on from there', (_, damage) => {
  const { items, newest } = savedThrice();
  const damaged = damage(items.get(newest)!);
  // Goes straight into the map, past the store, as damage on the device would.
  items.set(newest, damaged);
  const store = open(items);
  expect(JSON.parse(store.get('login')!).user.copper).toBe(2);
  // Reading may move the damaged text to another name but must not lose it, so the values are
  // searched and not the names.
  expect([...items.values()]).toContain(damaged);
  store.set('login', game(4));
  // The second save shows that the copies still take turns properly after the damage: 5 must win
  // over 4 and 2.
  store.set('login', game(5));
  expect(copperIn(items)).toBe(5);
});

test('whichever letter of a copy is damaged, a whole state is read', () => {
  const { items } = savedThrice();
  for (const [name, text] of items) {
    for (let at = 0; at < text.length; at += 997) {
      const wrong = text[at] === 'A' ? 'B' : 'A';
      // Each round damages its own map, so neither earlier damage nor what reading moves aside
      // carries over to the next.
      const damaged = new Map(items).set(name, text.slice(0, at) + wrong + text.slice(at + 1));
      expect([2, 3]).toContain(copperIn(damaged));
    }
  }
});

test('a text that the game can not use gives way to the one before', () => {
  const { items, store } = savedThrice();
  store.keepAside('login');
  expect(copperIn(items)).toBe(2);
  // The first call gave up the save with 3 copper, this one gives up the save with 2, and no older
  // one is left to read.
  store.keepAside('login');
  expect(store.get('login')).toBeNull();
  expect(items.size).toBe(2);
});

test('a full device refuses the new state and keeps the last one', () => {
  const { items } = savedThrice();
  const device = memoryStore(items);
  let isFull = true;
  const store = new LocalStore({
    ...device,
    setItem(key, value) {
      if (isFull) throw new DOMException('full', 'QuotaExceededError');
      device.setItem(key, value);
    },
  });
  store.init('key', 'vector');
  store.setUser('10088');
  expect([store.set('login', game(4)), store.set('login', game(5))]).toEqual([false, false]);
  // Reads through a store of its own over the bare map, which the full device does not stand in
  // the way of.
  expect(copperIn(items)).toBe(3);
  // There is no room aside either.
  store.keepAside('login');
  // Even when the unusable text can't be moved, the same store must go on to the save before it.
  expect(JSON.parse(store.get('login')!).user.copper).toBe(2);
  isFull = false;
  expect(store.set('login', game(6))).toBe(true);
  expect(copperIn(items)).toBe(6);
});
