import type { SaveUserData } from '../../src/account/save/SaveUserData';
import { lateGame } from '../../src/account/testing/lateGame';
import { midGame } from '../../src/account/testing/midGame';
import { GameSceneType } from '../../src/core/enums/GameSceneType';
import type { Opening } from '../../src/core/screens/ScreenArguments';
import { services } from '../../src/core/services';
import { UIID } from '../../src/core/UIID';
import { Screen } from '../../src/engine/render/Screen';
import { tree } from '../../src/engine/scene/SceneTree';
import { seededChance, setRandomSource } from '../../src/engine/services/random';
import { mainScreen } from '../../src/hud/main/mainScreen';
import { shown, startGame, tap, until } from './gamePage';
import { fillLists, opensInAdventure, usualOf } from './lookArguments';

export interface WantedGame {
  language: string;
  isLate: boolean;
  /** Code that changes the saved `map`, or the path of a module whose default export does. */
  change: string;
}

export interface Wanted {
  screen: string;
  /** Code of the argument that the screen is opened with, or which of its usual ones. */
  argument: string | number;
  /** Over the adventure's field instead of the street. */
  isAdventure: boolean;
  /** Names of nodes to tap once the screen is open. */
  taps: string[];
  /** Stops as soon as the screen was asked for, or the last node was tapped, for a strip of what follows. */
  isStrip?: boolean;
}

let display: Screen;
let isInAdventure = false;

/** Starts a prepared game, with its display at rest between two pictures. */
export async function start(wish: WantedGame): Promise<void> {
  const change = await changeOf(wish.change);
  // All letters first: a text that is drawn without them keeps its gaps for a while.
  await Promise.all([...document.fonts].map((font) => font.load()));
  window.requestAnimationFrame = () => 0;
  setRandomSource(seededChance(1));
  display = await Screen.open(document.getElementById('game')!);
  const saved = () => {
    const map = wish.isLate ? lateGame() : midGame();
    if (!wish.isLate) fillLists(map);
    Object.assign(map.user, { guideStep: 520 });
    change(map);
    return map;
  };
  await startGame(saved, wish.language);
  // No picture may still be on its way.
  await services.res.loadLatePages();
  await play(1);
}

async function changeOf(code: string): Promise<(map: SaveUserData) => void> {
  if (/\.tsx?$/.test(code)) return (await import(/* @vite-ignore */ code)).default;
  return new Function('map', code) as (map: SaveUserData) => void;
}

/** Every screen that has a prefab, once for each argument that it is usually seen with. */
export function all(): Wanted[] {
  const ids = Object.values(UIID).filter(
    (id) => typeof id === 'number' && services.gui.canOpen(id),
  ) as UIID[];
  return ids
    .sort((one, other) => Number(opensInAdventure(one)) - Number(opensInAdventure(other)))
    .flatMap((id) =>
      usualOf(id).map((_, argument) => ({
        screen: UIID[id],
        argument,
        isAdventure: opensInAdventure(id),
        taps: [],
      })),
    );
}

/** Opens the screen anew, since some place themselves when they open, and draws it. */
export async function draw({ screen, argument, isAdventure, taps, isStrip }: Wanted): Promise<void> {
  const id = UIID[screen as keyof typeof UIID];
  if (!id) throw new Error(`There is no screen ${screen}`);
  if (!services.gui.canOpen(id)) throw new Error(`${screen} has no prefab in its bundle's list yet`);
  services.gui.clearWithOutView(UIID.Main);
  await play(0.5);
  await changeScene(isAdventure);
  if (id !== UIID.Main && !services.gui.has(id)) {
    const given =
      typeof argument === 'number' ? usualOf(id)[argument] : new Function(`return (${argument})`)();
    services.gui.open(id, ...([given] as Opening<typeof id>));
  }
  if (!isStrip || taps.length) await play(1.5);
  for (const [i, name] of taps.entries()) {
    tap(await until(() => shown(name)));
    if (!isStrip || i < taps.length - 1) await play(1);
  }
  display.draw();
}

/** Goes on by the time between two pictures of a strip. */
export async function drawNext(): Promise<void> {
  await play(1 / 15);
  display.draw();
}

async function changeScene(isAdventure: boolean): Promise<void> {
  if (!isAdventure && !isInAdventure) return;
  const main = mainScreen.running!;
  main.changeScene(GameSceneType.SceneShop);
  if (isAdventure) main.changeScene(GameSceneType.SceneAdventure);
  await play(isAdventure && !isInAdventure ? 6 : 1);
  isInAdventure = isAdventure;
}

async function play(seconds: number): Promise<void> {
  for (let frame = 0; frame < seconds * 30; frame++) {
    tree.step(1 / 30);
    await new Promise((resolve) => setTimeout(resolve));
  }
}
