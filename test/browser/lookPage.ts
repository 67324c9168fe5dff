import type { SaveUserData } from '../../src/account/save/SaveUserData';
import { lateGame } from '../../src/account/testing/lateGame';
import { midGame } from '../../src/account/testing/midGame';
import { GameSceneType } from '../../src/core/enums/GameSceneType';
import { services } from '../../src/core/services';
import { UIID } from '../../src/core/UIID';
import { Screen } from '../../src/engine/render/Screen';
import { tree } from '../../src/engine/scene/SceneTree';
import { seededChance, setRandomSource } from '../../src/engine/services/random';
import { mainScreen } from '../../src/hud/main/mainScreen';
import { shown, startGame, tap, until } from './gamePage';

export interface Wanted {
  screen: string;
  /** Code of the argument that the screen is opened with. */
  argument: string;
  language: string;
  isLate: boolean;
  /** Over the adventure's field instead of the street. */
  isAdventure: boolean;
  /** Code that changes the saved `map`, or the path of a module whose default export does. */
  change: string;
  /** Names of nodes to tap once the screen is open. */
  taps: string[];
}

let display: Screen;
let wanted: Wanted;

/** Starts a prepared game with the screen's display at rest between two pictures. */
export async function open(wish: Wanted): Promise<void> {
  wanted = wish;
  if (!(wish.screen in UIID)) throw new Error(`There is no screen ${wish.screen}`);
  const change = await changeOf(wish.change);
  // All letters first: a text that is drawn without them keeps its gaps for a while.
  await Promise.all([...document.fonts].map((font) => font.load()));
  window.requestAnimationFrame = () => 0;
  setRandomSource(seededChance(1));
  display = await Screen.open(document.getElementById('game')!);
  const saved = () => {
    const map = wish.isLate ? lateGame() : midGame();
    Object.assign(map.user, { guideStep: 520 });
    change(map);
    return map;
  };
  await startGame(saved, wish.language);
  await play(1);
  const id = UIID[wanted.screen as keyof typeof UIID];
  if (!services.gui.canOpen(id)) throw new Error(`${wanted.screen} has no prefab in its bundle's list yet`);
}

async function changeOf(code: string): Promise<(map: SaveUserData) => void> {
  if (/\.tsx?$/.test(code)) return (await import(/* @vite-ignore */ code)).default;
  return new Function('map', code) as (map: SaveUserData) => void;
}

/** Opens the screen anew, since some place themselves when they open, and draws it. */
export async function draw(): Promise<void> {
  const id = UIID[wanted.screen as keyof typeof UIID];
  services.gui.clearWithOutView(UIID.Main);
  await play(0.5);
  if (wanted.isAdventure) await enterAdventure();
  if (id !== UIID.Main && !services.gui.has(id))
    services.gui.open(id, new Function(`return (${wanted.argument || 'null'})`)());
  await play(1.5);
  for (const name of wanted.taps) {
    tap(await until(() => shown(name)));
    await play(1);
  }
  display.draw();
}

async function enterAdventure(): Promise<void> {
  const main = mainScreen.running!;
  main.changeScene(GameSceneType.SceneShop);
  main.changeScene(GameSceneType.SceneAdventure);
  await play(6);
}

async function play(seconds: number): Promise<void> {
  for (let frame = 0; frame < seconds * 30; frame++) {
    tree.step(1 / 30);
    await new Promise((resolve) => setTimeout(resolve));
  }
}
