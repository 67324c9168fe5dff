import type { SaveUserData } from '../src/account/save/SaveUserData';
import { Main } from '../src/boot/Main';
import { chunks } from '../src/bundles/chunks';
import { services } from '../src/core/services';
import { diskAssets, Headless, type HeadlessOptions } from '../src/engine/headless/Headless';
import type { Component } from '../src/engine/scene/Component';
import { Node } from '../src/engine/scene/Node';
import { tree } from '../src/engine/scene/SceneTree';
import { Label } from '../src/engine/scene/ui/Label';
import { LocalStore } from '../src/engine/services/LocalStore';
import { type AssetSource, ResourceLoader } from '../src/engine/services/ResourceLoader';

/** What the art build has made. */
export const builtAssets = diskAssets(new URL('../public/', import.meta.url).pathname, chunks);

/** Starts the whole game without a screen, up to the loading screen. One game a test file. */
export async function bootGame(
  options?: HeadlessOptions,
  source: AssetSource = builtAssets,
): Promise<Headless> {
  const game = new Headless(options);
  services.storage = new LocalStore(game.store);
  services.res = new ResourceLoader(source);
  const main = tree.root.addChild(new Node('Main')).addComponent(Main);
  main.gui = tree.root;
  await main.boot();
  return game;
}

/** The node of this name that is on the screen; what a closed pop-up leaves while it fades out doesn't count. */
export function shown(name: string, below = tree.root): Node | null {
  const queue = [below];
  for (const node of queue) {
    if (!node.active || node.isFrozen) continue;
    if (node.name === name) return node;
    queue.push(...node.children);
  }
  return null;
}

/** What the node of this name says, or the first label in it. */
export const textOf = (name: string): string | undefined => shown(name)?.getComponentInChildren(Label)?.text;

/** The parts of this kind that are on the screen, those higher in the tree first. */
export function shownParts<T extends Component>(kind: new () => T, below = tree.root): T[] {
  const queue = [below];
  for (const node of queue)
    queue.push(...node.children.filter(({ active, isFrozen }) => active && !isFrozen));
  return queue.flatMap((node) => node.getComponent(kind) ?? []);
}

/** Starts the game and taps through to the main screen; with a saved game, that one goes on. */
export async function startGame(options?: HeadlessOptions, saved?: () => SaveUserData): Promise<Headless> {
  const game = await bootGame(options);
  await game.until(() => shown('starBtn'), 'the start button');
  if (saved) keepGame(saved());
  await game.tap(shown('starBtn')!);
  await game.until(() => shown('mainMenu') && !shown('Loading2'), 'the main screen');
  return game;
}

/** Stores a game where the start looks for it. */
function keepGame(map: SaveUserData): void {
  services.storage.setUser('10088');
  services.storage.set('login', map);
}
