import { Container, WebGLRenderer } from 'pixi.js';
import { Change, changes } from '../scene/changes';
import { display } from '../scene/dissolve';
import type { Node } from '../scene/Node';
import { designHeight, designWidth, tree } from '../scene/SceneTree';
import { Label } from '../scene/ui/Label';
import { setTextMeasure } from '../scene/ui/measureText';
import { drawFadings } from './Fading';
import { drawnLabels, sharpness } from './LabelDrawing';
import { LastPicture } from './LastPicture';
import { NodeView } from './NodeView';
import { askForLetters, measure, onLetters, writeAnew } from './text';
import { sendPagesTo } from './textures';

/** A frame longer than this counts as this long: after a stall the game goes on where it was. */
const longestFrame = 0.1;

/** Draws the scene tree into the page and moves it on, frame by frame. */
export class Screen {
  readonly canvas = document.createElement('canvas');
  private readonly renderer = new WebGLRenderer();
  private readonly stage = new Container();
  private readonly lastPicture = new LastPicture(this.renderer);
  /** False from the moment in which new letters came until the texts have them: what was seen can't be drawn again. */
  private hasLetters = true;
  /** Whether the last frame's picture has been taken already. */
  private isKept = false;
  private frameRate = 60;
  private last = 0;

  static async open(parent: HTMLElement): Promise<Screen> {
    const screen = new Screen();
    await screen.renderer.init({
      canvas: screen.canvas,
      backgroundAlpha: 0,
      antialias: false,
      // Nothing in PixiJS listens for touches: the scene tree finds the touched node itself.
      eventMode: 'none',
      manageImports: false,
      resolution: 1,
    });
    parent.append(screen.canvas);
    sendPagesTo(screen.renderer);
    setTextMeasure(measure, askForLetters);
    changes.nodes = [];
    screen.stage.addChild(NodeView.of(tree.root).container);
    screen.fit();
    new ResizeObserver(() => screen.fit()).observe(parent);
    onLetters(() => {
      screen.hasLetters = false;
      screen.redrawTexts();
    });
    screen.canvas.addEventListener('webglcontextrestored', () => screen.recover());
    display.keep = (seconds) => screen.keep(seconds);
    requestAnimationFrame(screen.loop);
    return screen;
  }

  private constructor() {}

  /** The device took the graphics away and gave them back, without the canvases on which texts were written. */
  private recover(): void {
    // PixiJS binds sixteen textures anew, and takes any further ones for bound still.
    this.renderer.resetState();
    writeAnew();
  }

  /** The frames a second that the game aims at; 0 for as many as the display shows. */
  setFrameRate(frames: number): void {
    this.frameRate = frames;
  }

  /** Nodes move on the display at once: only the first call in a frame finds them where they were seen. */
  private keep(seconds: number): void {
    if (this.isKept || !this.hasLetters) return;
    this.isKept = true;
    this.lastPicture.keep(this.stage, seconds);
  }

  /** Brings the display in line with the tree and draws it. */
  draw(): void {
    const changed = changes.nodes!;
    for (const { view } of changed) (view as NodeView | null)?.fading?.recall();
    // Following a change may note further ones, for the nodes above.
    for (let i = 0; i < changed.length; i++) {
      const node = changed[i];
      const view = node.view as NodeView | null;
      const fresh = !view && node.active && node.isDrawn;
      if (!view) node.changed = 0;
      if ((fresh || view?.sync()) && node.parent?.view) node.parent.mark(Change.children);
    }
    changed.length = 0;
    drawFadings();
    this.hasLetters = true;
    this.isKept = false;
    this.renderer.render(this.stage);
    this.lastPicture.draw();
  }

  private readonly loop = (time: number): void => {
    requestAnimationFrame(this.loop);
    const passed = (time - this.last) / 1000;
    // Evenly spaced frames look best: a display of 75 or 90 a second gets a few more than asked for, not half.
    if (this.frameRate && passed < 0.65 / this.frameRate) return;
    this.last = time;
    try {
      tree.step(Math.min(longestFrame, passed), passed);
    } finally {
      this.draw();
    }
  };

  /** The design's width fills the page; a page that is wider than the design keeps its height instead. */
  private fit(): void {
    const { clientWidth, clientHeight } = this.canvas.parentElement!;
    const scale = Math.min(clientWidth / designWidth, clientHeight / designHeight);
    if (!scale) return;
    const height = clientHeight / scale;
    const density = Math.min(window.devicePixelRatio || 1, 3);
    const [width, pixels] = [designWidth * scale, scale * density];
    this.canvas.style.width = `${width}px`;
    this.canvas.style.height = `${clientHeight}px`;
    // Everything lies elsewhere now.
    this.lastPicture.end();
    this.renderer.resize(Math.round(width * density), Math.round(clientHeight * density));
    this.stage.scale.set(pixels);
    this.stage.position.set((designWidth / 2) * pixels, (height / 2) * pixels);
    if (sharpness.value !== pixels) {
      sharpness.value = pixels;
      this.redrawTexts();
    }
    tree.resize(height);
  }

  private redrawTexts(): void {
    const labels = new Set(drawnLabels);
    const collect = (node: Node) => {
      if (node.drawable instanceof Label) labels.add(node.drawable);
      node.children.forEach(collect);
    };
    collect(tree.root);
    for (const label of labels) label.look = {};
  }
}
