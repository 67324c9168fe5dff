/*
 * Times the frames of one crowd of figures moved by hand in PixiJS, by tweens and by bones. The
 * pictures are painted first, because all three ways draw from the same page. Each way offers
 * `show`, `step` and a canvas, so a single loop can run them in turns: it shows one, lets a few
 * frames pass, times a block and hides it again. By tweens and by bones share one screen and one
 * tree; by hand has its own renderer.
 */
import { Container, Sprite as PixiSprite, Rectangle, Texture } from 'pixi.js';
import { loadPage, pageTexture } from '../src/engine/render/textures';
import { tree } from '../src/engine/scene/SceneTree';
import { addPictures, picturesOf } from '../src/engine/services/pictures';
import { figures, figuresOnBones, figuresOnTweens, parts, pictureOf, rest } from './figures';
import { openBareRenderer, openScreen } from './screens';

const blocks = 30;
const framesInBlock = 12;
const frame = 1 / 60;
const size = 32;

export type Times = Record<'by hand' | 'by tweens' | 'by bones', number[]>;

const pause = () => new Promise((resolve) => setTimeout(resolve));

/** Moves the same figures in three ways, in turns; answers the milliseconds of script in each frame. */
export async function measure(): Promise<Times> {
  // Must come first: it sets `source`, which `byHand` reads, and registers the pictures that the
  // figures look up by name.
  await makePictures();
  const screen = await openScreen();
  const step = () => {
    tree.step(frame);
    screen.draw();
  };
  const shown = (make: () => { active: boolean }) => {
    const node = make();
    // Hidden from the start, so that in its turn each way is the only one active in the tree.
    node.active = false;
    const show = (active: boolean) => {
      node.active = active;
    };
    return { show, step, canvas: screen.canvas };
  };
  const ways = {
    'by hand': await byHand(),
    'by tweens': shown(() => figuresOnTweens()),
    'by bones': shown(() => figuresOnBones()),
  };
  const times: Times = { 'by hand': [], 'by tweens': [], 'by bones': [] };
  // Short turns spread a slow spell of the machine over all three ways. Each ends with 30 × 12 =
  // 360 times.
  for (let block = 0; block < blocks; block++) {
    for (const [name, way] of Object.entries(ways)) {
      way.show(true);
      // The frames -3 to -1 run but are not kept, so the cost of switching a crowd on stays out of
      // the times.
      for (let i = -3; i < framesInBlock; i++) {
        // The graphics card's time is not the script's: it has done its work before the clock runs.
        await pause();
        // `finish` returns only when the graphics card has done all it was given, so the step does
        // not wait for the frame before.
        way.canvas.getContext('webgl2')!.finish();
        const start = performance.now();
        way.step();
        if (i >= 0) times[name as keyof Times].push(performance.now() - start);
      }
      way.show(false);
    }
  }
  return times;
}

async function makePictures(): Promise<void> {
  // One strip of 14 squares, 448 by 32, a hue for each part. Part 3 begins at x 96, which the
  // frames below and the textures in `byHand` both rely on.
  const canvas = new OffscreenCanvas(size * parts, size);
  const context = canvas.getContext('2d')!;
  for (let part = 0; part < parts; part++) {
    context.fillStyle = `hsl(${part * 25} 80% 60%)`;
    context.fillRect(part * size, 0, size, size);
  }
  const file = URL.createObjectURL(await canvas.convertToBlob());
  const pictures = picturesOf('bench', '', {
    atlases: [{ file, width: canvas.width, height: size, scale: 1 }],
    frames: Object.fromEntries(
      Array.from({ length: parts }, (_, part) => [
        pictureOf(part),
        [0, part * size, 0, size, size, 0, 0, size, size],
      ]),
    ),
    slices: {},
    data: {},
    sounds: {},
  });
  // The page has to be loaded before its texture can be asked for below.
  await Promise.all(pictures.pages.map(loadPage));
  addPictures('bench', pictures);
  source = pageTexture(pictures.pages[0]).source;
}

let source: Texture['source'];

async function byHand() {
  const renderer = await openBareRenderer();
  const stage = new Container();
  const textures = Array.from(
    { length: parts },
    (_, part) => new Texture({ source, frame: new Rectangle(part * size, 0, size, size) }),
  );
  const sprites = Array.from({ length: figures }, (_, figure) => {
    const group = stage.addChild(new Container());
    // From a middle origin with y upwards to PixiJS's upper left corner with y downwards: figure 0
    // at (-315, -450) comes to (60, 1117).
    group.position.set(375 + rest(figure).x, 667 - rest(figure).y);
    return textures.map((texture, part) => {
      const sprite = group.addChild(new PixiSprite(texture));
      sprite.anchor.set(0.5);
      sprite.position.x = part * 4;
      return sprite;
    });
  });
  let time = 0;
  return {
    canvas: renderer.canvas,
    // Nothing to hide: this stage is its own and is drawn only by its own `step`.
    show: (_: boolean) => {},
    step() {
      time += frame;
      for (const group of sprites) {
        for (let part = 0; part < parts; part++) {
          // Swings between 0 and 1, with each part one radian ahead of the one before.
          const way = (1 + Math.sin(time * 6 + part)) / 2;
          group[part].y = -10 * way;
          // -0.4 radians are about 23 degrees, the same turn as in the other two ways; both signs
          // are negative because y points down here.
          group[part].rotation = -0.4 * way;
        }
      }
      renderer.render(stage);
    },
  };
}
