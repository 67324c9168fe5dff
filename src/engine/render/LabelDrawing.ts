/*
 * Turns a label's text and look into a PixiJS text, with the scale and offset that the node's view
 * applies. A refresh settles the fitted text and its scale first, since style, markup and
 * resolution build on them. A label stays in the shared set until its display is destroyed, so
 * that Screen can have it redrawn when letters arrive or the sharpness changes.
 */
import { BitmapText, Text } from 'pixi.js';
import type { Label } from '../scene/ui/Label';
import { shrink } from '../scene/ui/shrink';
import type { Drawing } from './Drawing';
import { markup } from './markup';
import { scaleOf, styleOf } from './text';

const alongX = { left: 0, center: 0.5, right: 1 };

/** Pixels per design point of the screen, so that letters are sharp. */
export const sharpness = { value: 1 };

/** All texts that have a picture, also those that wait in a pool for their next use. */
export const drawnLabels = new Set<Label>();

export class LabelDrawing implements Drawing {
  display: Text | BitmapText;
  scaleX = 1;
  scaleY = 1;
  offsetX = 0;
  offsetY = 0;

  constructor(private readonly label: Label) {
    this.display = label.look.ticking ? new BitmapText() : new Text();
    drawnLabels.add(label);
    this.display.once('destroyed', () => drawnLabels.delete(label));
    this.refresh();
  }

  refresh(): void {
    const { node } = this.label;
    const { display } = this;
    const { width, height, anchorX, anchorY } = node;
    let { text, look } = this.label;
    let scale = scaleOf(look);
    if (look.fit === 'shrink') {
      const fitted = shrink(text, look, node);
      scale *= fitted.scale;
      text = fitted.text;
      if (fitted.lineHeight) look = { ...look, lineHeight: fitted.lineHeight };
    }
    this.scaleX = this.scaleY = scale;
    const wrapWidth = look.fit === 'wrap' ? width : 0;
    display.style = styleOf(look, text, wrapWidth);
    display.text = markup(look, text);
    // At sharpness 2 and scale 0.5 the text is written at resolution 1, as many pixels as will
    // show.
    if (display instanceof Text) display.resolution = sharpness.value * scale;
    if (look.fit === 'none') {
      this.offsetX = this.offsetY = 0;
      display.anchor.set(anchorX, 1 - anchorY);
      return;
    }
    const x = alongX[look.align];
    display.anchor.set(x, 0.5);
    // In a box 200 wide with anchorX 0.5, left-aligned text begins at (0 - 0.5) * 200 = -100 from
    // the origin.
    this.offsetX = (x - anchorX) * width;
    this.offsetY = (0.5 - anchorY) * height;
  }
}
