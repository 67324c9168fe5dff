import { Container, Rectangle, Sprite, Texture } from 'pixi.js';
import { wearStyle } from '../src/account/facilities';
import { smc } from '../src/account/smc';
import { NodeView } from '../src/engine/render/NodeView';
import { Quads } from '../src/engine/render/Quads';
import { tree } from '../src/engine/scene/SceneTree';
import { GameMgr } from '../src/restaurant/game/GameMgr';
import { DecorateConfigData } from '../src/tables/DecorateConfigData';
import { startGame } from '../test/browser/gamePage';
import { busyGame } from './busyStreet';
import { openBareRenderer, openScreen } from './screens';

const frame = 1 / 60;
/** The browser compiles what runs often. */
const warmUp = 25;
const blocks = 40;
const framesInBlock = 60;

export interface Result {
  game: number[];
  byHand: number[];
  /** Frames in which the whole street changes its style. */
  restyled: number[];
  guests: number;
  sprites: number;
  drawCalls: number;
}

/** Plays the street until it is full. */
async function fillStreet() {
  const screen = await openScreen();
  await startGame(busyGame);
  const step = () => {
    tree.step(frame);
    screen.draw();
  };
  await play(100);
  const street = GameMgr.Instance.shop.ShopView;
  const guests = () => street.guestRootArray.reduce((sum, layer) => sum + layer.children.length, 0);
  for (let i = 0; i < 100 && guests() < 30; i++) {
    GameMgr.Instance.shop.createOneGuest();
    await play(1);
  }
  step();
  return { screen, step, guests };
}

let minute: () => Promise<void>;

/** Fills the street for `playMinute`, which then plays and draws it frame by frame. */
export async function prepare(): Promise<void> {
  const { screen, step } = await fillStreet();
  rest(screen.canvas.getContext('webgl2')!);
  minute = async () => {
    for (let i = 0; i < 60 / frame; i++) {
      step();
      if (i % 60 === 0) await new Promise((resolve) => setTimeout(resolve));
    }
  };
}

export const playMinute = () => minute();

/** Measures the full street's frames against the same sprites in bare PixiJS. */
export async function measure(): Promise<Result> {
  const { screen, step, guests } = await fillStreet();

  const hand = await byHand(NodeView.of(tree.root).container);
  const result: Result = {
    game: [],
    byHand: [],
    restyled: [],
    guests: guests(),
    sprites: hand.count,
    drawCalls: 0,
  };
  const gl = screen.canvas.getContext('webgl2')!;
  result.drawCalls = countCalls(gl, step);
  rest(gl);
  rest(hand.gl);
  for (let block = -warmUp; block < blocks; block++) {
    // What the street waits for comes between two stretches, or no guest would enter any more.
    await new Promise((resolve) => setTimeout(resolve));
    const times = [time(gl, step), time(hand.gl, hand.step)];
    if (block < 0) continue;
    result.game.push(times[0]);
    result.byHand.push(times[1]);
  }
  const styles = DecorateConfigData.getAllData();
  for (let i = 0; i < blocks; i++) {
    const start = performance.now();
    wearStyle(smc.account.AccountModel.map, styles[i % styles.length]);
    step();
    result.restyled.push(performance.now() - start);
  }
  return result;
}

/** Milliseconds of script in a frame. */
function time(gl: WebGL2RenderingContext, step: () => void): number {
  // What is left of the calls before must not hold up these.
  gl.finish();
  const start = performance.now();
  for (let i = 0; i < framesInBlock; i++) step();
  return (performance.now() - start) / framesInBlock;
}

/**
 * From now on the graphics card has nothing to do: where it is played by the processor, the script would mostly
 * wait for it.
 */
export function rest(gl: WebGL2RenderingContext): void {
  const work = ['drawElements', 'bufferSubData', 'bufferData', 'texImage2D', 'clear', 'flush'] as const;
  for (const call of work) gl[call] = () => {};
}

export function countCalls(gl: WebGL2RenderingContext, step: () => void): number {
  let calls = 0;
  const counted = (draw: (...args: never[]) => void) =>
    function (this: WebGL2RenderingContext, ...args: never[]) {
      calls++;
      draw.apply(this, args);
    };
  gl.drawElements = counted(gl.drawElements) as typeof gl.drawElements;
  gl.drawArrays = counted(gl.drawArrays) as typeof gl.drawArrays;
  step();
  // The context's own methods come back.
  Reflect.deleteProperty(gl, 'drawElements');
  Reflect.deleteProperty(gl, 'drawArrays');
  return calls;
}

async function play(seconds: number): Promise<void> {
  for (let i = 0; i < seconds * 20; i++) {
    tree.step(1 / 20);
    if (i % 20 === 0) await new Promise((resolve) => setTimeout(resolve));
  }
}

/** The sprites that the game shows now, as plain PixiJS has them; those of figures and of the belt move. */
async function byHand(shown: Container) {
  const renderer = await openBareRenderer();
  const stage = new Container();
  const moving: Sprite[] = [];
  let count = 0;
  const add = (texture: Texture, from: Container, moves: boolean) => {
    const sprite = stage.addChild(new Sprite(texture));
    const { x, y } = from.getGlobalPosition();
    sprite.position.set(x, y);
    if (moves) moving.push(sprite);
    count++;
  };
  const copy = (container: Container) => {
    if (!container.visible) return;
    if (container instanceof Quads) {
      const { corners, texture } = container;
      for (let quad = 0; quad < corners.length; quad += 8) {
        if (corners[quad] !== corners[quad + 4]) {
          add(new Texture({ source: texture.source, frame: new Rectangle(0, 0, 30, 30) }), container, true);
        }
      }
    } else if (container instanceof Sprite) {
      add(container.texture, container, (container.parent?.children.length ?? 0) > 40);
    }
    for (const child of container.children) copy(child as Container);
  };
  copy(shown);
  let now = 0;
  return {
    count,
    gl: renderer.canvas.getContext('webgl2') as WebGL2RenderingContext,
    step() {
      now += frame;
      for (const [index, sprite] of moving.entries()) {
        const way = Math.sin(now * 6 + index);
        sprite.y += way;
        sprite.rotation = 0.2 * way;
      }
      renderer.render(stage);
    },
  };
}
