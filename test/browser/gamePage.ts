/*
 * Boots the real game inside a page and drives it without a running clock: until and tap step the
 * shared tree themselves. startGame fills the global services with a fresh store in memory, boots
 * up to the start button, puts the saved game in place and then enters. The helpers work on the
 * same tree, so they are also of use once the game has started.
 */
import type { SaveUserData } from '../../src/account/save/SaveUserData';
import { Main } from '../../src/boot/Main';
import { chunks } from '../../src/bundles/chunks';
import { services } from '../../src/core/services';
import { webAssets } from '../../src/engine/browser/webAssets';
import { middleOf } from '../../src/engine/headless/middleOf';
import { Node } from '../../src/engine/scene/Node';
import { tree } from '../../src/engine/scene/SceneTree';
import { newBoards } from '../../src/engine/scene/ui/FirstMoment';
import { LocalStore } from '../../src/engine/services/LocalStore';
import { memoryStore, setPlainStore } from '../../src/engine/services/plainStore';
import { ResourceLoader } from '../../src/engine/services/ResourceLoader';

/** Starts a saved game in a page whose frames come by hand, up to the main screen. */
export async function startGame(saved: () => SaveUserData, language?: string): Promise<void> {
  const store = memoryStore(new Map());
  setPlainStore(store);
  services.storage = new LocalStore(store);
  services.res = new ResourceLoader(webAssets('/', chunks));
  const main = tree.root.addChild(new Node('Main')).addComponent(Main);
  main.gui = tree.root;
  await main.boot();
  const button = await until(() => shown('starBtn'));
  if (language) await new Promise((resolve) => services.language.setLanguage(language, resolve));
  services.storage.setUser('10088');
  // The save must be there before the button is tapped, because entering the game comes after that
  // tap.
  services.storage.set('login', saved());
  tap(button);
  // The main menu can be there while the loading screen still covers it, so both are checked.
  await until(() => shown('mainMenu') && !tree.root.find('Loading2'));
}

export function shown(name: string): Node | null {
  const node = tree.root.find(name);
  return node?.activeInHierarchy ? node : null;
}

/** A finger on the middle of a node, through whatever lies over it. */
export function tap(node: Node): void {
  const { x, y } = middleOf(node);
  // Who looks first lets a new board have its moment.
  while (newBoards.size) tree.step(1 / 30);
  // Both come without a step between them, so the touch counts as a tap that does not move.
  tree.touches.down(1, x, y);
  tree.touches.up(1, x, y);
}

export async function until<T>(find: () => T): Promise<NonNullable<T>> {
  // At most 3000 steps of a thirtieth, so 100 seconds of game time, and at least 15 real seconds
  // for the pauses.
  for (let i = 0; i < 3000; i++) {
    const found = find();
    // Anything falsy counts as not found yet, so a search whose answer may be 0 or an empty text
    // would never end well.
    if (found) return found;
    tree.step(1 / 30);
    // The real pause lets loads and promises finish between steps.
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
  throw new Error(`Waited in vain: ${find}`);
}
