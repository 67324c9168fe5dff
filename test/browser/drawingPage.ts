/*
 * Builds the scenes that the drawing tests photograph, inside the browser page. Both entry points
 * open a Screen on the body, add nodes straight to the root of the shared tree, and put handles on
 * the window for the tests to call. The scene of draw uses pictures made on the spot, which must
 * be registered before any sprite asks for its frame; that of write consists of labels alone.
 */
import { Screen } from '../../src/engine/render/Screen';
import { loadPage } from '../../src/engine/render/textures';
import { Component } from '../../src/engine/scene/Component';
import { dissolve } from '../../src/engine/scene/dissolve';
import { Node } from '../../src/engine/scene/Node';
import { designWidth, tree } from '../../src/engine/scene/SceneTree';
import { Cover } from '../../src/engine/scene/ui/Cover';
import { Graphics } from '../../src/engine/scene/ui/Graphics';
import { Label } from '../../src/engine/scene/ui/Label';
import { Mask } from '../../src/engine/scene/ui/Mask';
import { Sprite } from '../../src/engine/scene/ui/Sprite';
import { addPictures, picture, picturesOf } from '../../src/engine/services/pictures';

/** Shows one of each thing that the engine draws, and hands the page the means to lose it all. */
export async function draw(): Promise<void> {
  document.body.style.cssText = 'margin:0;width:375px;height:667px;background:#fff';
  await makePicture();
  const screen = await Screen.open(document.body);
  const at = (x: number, y: number, parent = tree.root) => {
    const node = parent.addChild(new Node());
    node.setPosition(x, y);
    node.setSize(200, 200);
    return node;
  };
  // The values come last, so they may also replace the default frame, as the row of small apples
  // below does.
  const sprite = (node: Node, values: Partial<Sprite> = {}) =>
    Object.assign(node.addComponent(Sprite), { frame: picture('apple0') }, values);

  sprite(at(-200, 400));
  sprite(at(200, 400), { grayscale: true });
  sprite(at(-200, 100), { type: 'filled', fillRange: 0.4 });
  sprite(at(200, 100), { type: 'tiled' });
  const masked = at(-200, -200);
  masked.addComponent(Mask);
  // The child is as large as the masked node but shifted by 80 both ways, so part of it reaches
  // beyond the mask.
  sprite(at(80, 80, masked));
  at(200, -200).addComponent(Cover).hole = { x: 0, y: 0, width: 80, height: 80, radius: 40 };
  const line = at(0, 250).addComponent(Graphics);
  line.moveTo(-60, 0);
  line.bezierCurveTo(-60, 100, 60, 100, 60, 0);
  line.lineTo(0, -40);
  line.stroke();
  for (const [ticking, y] of [
    [false, -400],
    [true, -500],
  ] as const) {
    const label = at(0, y).addComponent(Label);
    label.look = { size: 60, ticking, outline: { color: '#f80', width: 4 } };
    label.text = 'Soup 123';
  }
  // Each small apple comes from another page, so the row needs 31 textures. They stand from -360
  // to 360 and, at a tenth of 200 points, are narrower than their spacing of 24.
  for (let i = 0; i < pages; i++) {
    const node = at(i * 24 - 360, -600);
    sprite(node, { frame: picture(`apple${i}`) });
    node.scale = 0.1;
  }
  const context = screen.canvas.getContext('webgl2')!;
  /** Where the drawing between two heights has its middle, in design points from the screen's. */
  const middle = (top: number, bottom: number) => {
    // Drawn right before reading, since a WebGL canvas may lose its content once the browser has
    // shown it.
    screen.draw();
    const { width, height } = screen.canvas;
    const scale = width / designWidth;
    const pixels = new Uint8Array(width * Math.round((top - bottom) * scale) * 4);
    // readPixels counts rows from the bottom. On a canvas of 375 by 667 with a scale of 0.5, a
    // bottom of -445 gives row 111.
    const low = Math.round(height / 2 + bottom * scale);
    context.readPixels(0, low, width, pixels.length / width / 4, context.RGBA, context.UNSIGNED_BYTE, pixels);
    // Every fourth byte is the alpha of a pixel; those above 128 count as drawn, and their index
    // is turned into a column.
    const columns = [...pixels.keys()]
      .filter((at) => at % 4 === 3 && pixels[at] > 128)
      .map((at) => ((at - 3) / 4) % width);
    // Folding avoids passing thousands of arguments to Math.min at once. With nothing drawn,
    // reduce throws, as it has no starting value.
    const [left, right] = [Math.min, Math.max].map((of) => columns.reduce((a, b) => of(a, b)));
    return ((left + right) / 2 - width / 2) / scale;
  };
  const cut = () => {
    dissolve(0.2);
    // The first child is the plain apple on the left, which draw added before all others.
    tree.root.children[0].active = false;
  };
  Object.assign(window, { context, middle, masked, cut, tree });
}

/**
 * Starts a new dissolve on every update, so one is still under way whenever the next begins.
 */
class Melting extends Component {
  override update(): void {
    dissolve(0.05);
  }
}

/** Four texts, one below the other, each drawn in a way of its own. */
export async function write(): Promise<void> {
  document.body.style.cssText = 'margin:0;width:375px;height:667px;background:#fff';
  await Screen.open(document.body);
  const outline = { color: '#f80', width: 4 };
  const looks = [{}, { fit: 'shrink' }, { ticking: true }, { ticking: true, outline }] as const;
  for (const [i, look] of looks.entries()) {
    const node = tree.root.addChild(new Node());
    // Gives heights of 567, 367, 167 and -33, which puts each text in the middle of its strip of
    // 100 pixels in a page 375 wide.
    node.setPosition(0, 567 - i * 200);
    node.setSize(600, 150);
    const label = node.addComponent(Label);
    label.look = { size: 80, ...look };
    label.text = '汤面';
  }
  // The text that both ticks and has an outline.
  const last = tree.root.children.at(-1)!;
  const putAway = () => {
    last.removeFromParent();
    // From now on one scene follows another, also in the frame after the letters have come.
    tree.root.addComponent(Melting);
  };
  // takeOut puts the same node back, so its label has to catch up with letters that came while it
  // was away.
  Object.assign(window, { putAway, takeOut: () => tree.root.addChild(last) });
}

/** About as many as the largest graphics cards draw from at once. */
const pages = 31;

/** An apple, on each page. */
async function makePicture(): Promise<void> {
  const canvas = new OffscreenCanvas(64, 64);
  const context = canvas.getContext('2d')!;
  context.fillStyle = '#d33';
  // An angle of 7 is more than a full turn, so the circle closes.
  context.arc(32, 32, 30, 0, 7);
  context.fill();
  context.fillStyle = '#3a3';
  context.fillRect(28, 0, 8, 20);
  const page = { file: URL.createObjectURL(await canvas.convertToBlob()), width: 64, height: 64, scale: 1 };
  const numbers = Array.from({ length: pages }, (_, i) => i);
  // All pages show the same image but count as separate ones: apple5 lies on page 5, and so on.
  const pictures = picturesOf('test', '', {
    atlases: numbers.map(() => page),
    frames: Object.fromEntries(numbers.map((i) => [`apple${i}`, [i, 0, 0, 64, 64, 0, 0, 64, 64]])),
    slices: {},
    data: {},
    sounds: {},
  });
  // The pages are loaded before the pictures are registered, so the first frame drawn already has
  // them.
  await Promise.all(pictures.pages.map(loadPage));
  addPictures('test', pictures);
}
