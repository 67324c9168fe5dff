/*
 * Measures the largest challenge board in three situations and sets bare PixiJS with as many
 * sprites beside it. One `step` moves the scene tree on and draws; `timed` takes the milliseconds
 * of such a step, with or without an action before it. The order counts: the board is dealt
 * afresh, mixed, then dragged on, and only afterwards are its sprites counted for the comparison.
 */
import { Container, Sprite as PixiSprite, Texture } from 'pixi.js';
import { midGame } from '../src/account/testing/midGame';
import { services } from '../src/core/services';
import { UIID } from '../src/core/UIID';
import type { Node } from '../src/engine/scene/Node';
import { tree } from '../src/engine/scene/SceneTree';
import { Sprite } from '../src/engine/scene/ui/Sprite';
import { CompondGameCtr } from '../src/manage/challenge/CompondGameCtr';
import { MergePointConfigData } from '../src/tables/MergePointConfigData';
import { shown, startGame, until } from '../test/browser/gamePage';
import { openBareRenderer, openScreen } from './screens';
import { rest } from './streetPage';

const frames = 300;

/** Milliseconds of script of each frame. */
export interface Challenge {
  sprites: number;
  deal: number[];
  shuffle: number[];
  dragging: number[];
  bare: number[];
}

const timed = (step: () => void): number => {
  const start = performance.now();
  step();
  return performance.now() - start;
};

/** The largest board: dealt, mixed, and with a good that follows a finger. */
export async function measure(): Promise<Challenge> {
  const screen = await openScreen();
  await startGame(midGame);
  const step = () => {
    tree.step(1 / 60);
    screen.draw();
  };
  // Sixty frames, the first of which includes the act itself, so that the cost of dealing or
  // mixing shows up in the longest frame.
  const second = (act?: () => void) => {
    const first = timed(() => {
      act?.();
      step();
    });
    return [first, ...Array.from({ length: 59 }, () => timed(step))];
  };
  services.gui.open(UIID.CompoundView, 3);
  // The screen opens over several frames, so the board can be looked up only once its node shows.
  await until(() => shown('game3'));
  // The first frames bring the pictures to the graphics card, whatever the screen.
  second();
  rest(screen.canvas.getContext('webgl2')!);
  const board = shown('game3')!.getComponent(CompondGameCtr)!;
  const deal = second(() => board.InitData(MergePointConfigData.getDataById(3)!));
  const shuffle = second(() => board.RefershItem());

  const { x, y } = shown('goodsLayer')!.children[0].worldPosition;
  // The finger goes down on the first good and is not lifted, so every timed frame belongs to one
  // drag.
  tree.touches.down(1, x, y);
  const dragging = Array.from({ length: frames }, (_, i) =>
    timed(() => {
      // The finger sweeps up to 99 points right and 69 down, then jumps back; the unequal periods
      // of 100 and 70 keep the path from repeating soon.
      tree.touches.move(1, x + (i % 100), y - (i % 70));
      step();
    }),
  );
  const sprites = countSprites(tree.root);
  return { sprites, deal, shuffle, dragging, bare: await moveInBarePixi(sprites) };
}

/**
 * An inactive node counts as 0 together with everything under it, since nothing below it is drawn.
 */
const countSprites = (node: Node): number =>
  node.active
    ? node.children.reduce((sum, child) => sum + countSprites(child), node.getComponent(Sprite) ? 1 : 0)
    : 0;

async function moveInBarePixi(count: number): Promise<number[]> {
  const renderer = await openBareRenderer();
  const stage = new Container();
  const sprites = Array.from({ length: count }, (_, i) => {
    const sprite = stage.addChild(new PixiSprite(Texture.WHITE));
    sprite.setSize(80, 80);
    // The steps of 83 and 37 wrap at 750 and 1334 and scatter the sprites: number 10 stands at
    // (80, 370).
    sprite.position.set((i * 83) % 750, (i * 37) % 1334);
    return sprite;
  });
  rest(renderer.canvas.getContext('webgl2')!);
  return Array.from({ length: frames }, (_, i) =>
    timed(() => {
      // One sprite moves in each frame, as one good does in the game's drag.
      sprites[0].x = i % 100;
      renderer.render(stage);
    }),
  );
}
