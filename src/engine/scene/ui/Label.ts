import { Component, type Drawable } from '../Component';
import { Change } from '../changes';
import { measureText } from './measureText';

export interface TextLook {
  size: number;
  color: string;
  /** Colour and width of the line around the letters. */
  outline?: { color: string; width: number };
  align: 'left' | 'center' | 'right';
  /** Distance between lines; 1.25 times the size when absent. */
  lineHeight?: number;
  /** wrap: breaks lines at the node's width; shrink: makes the letters smaller until the text fits the node. */
  fit: 'none' | 'wrap' | 'shrink';
  /** Numbers that change all the time: drawn letter by letter from one shared picture. */
  ticking: boolean;
  /** Text with colours: "<color=#ff0000>red</color>". */
  rich: boolean;
  /** Begins with a capital letter, however the text is written; not so what a player has typed. */
  capital: boolean;
}

export const defaultLook: TextLook = {
  size: 26,
  color: '#5a3626',
  align: 'center',
  fit: 'none',
  ticking: false,
  rich: false,
  capital: true,
};

/** Shows a text. A label that neither wraps nor shrinks gives its node the size of the text. */
export class Label extends Component implements Drawable {
  readonly drawn = 'label';
  private _text = '';
  protected _look = defaultLook;

  get text(): string {
    return this._text;
  }
  set text(value: string | number) {
    const text = String(value);
    if (text === this._text) return;
    this._text = text;
    this.resize();
  }

  get look(): Readonly<TextLook> {
    return this._look;
  }
  set look(value: Partial<TextLook>) {
    this._look = { ...this._look, ...value };
    this.resize();
  }

  get color(): string {
    return this._look.color;
  }
  set color(color: string) {
    if (color !== this._look.color) this.look = { color };
  }

  private resize(): void {
    if (this._look.fit === 'none') {
      const { width, height } = measureText(this._text, this._look);
      this.node.setSize(width, height);
    } else if (this._look.fit === 'wrap') {
      this.node.height = measureText(this._text, this._look, this.node.width).height;
    }
    this.node.mark(Change.content);
  }
}

/** A label whose text may hold colours. */
export class RichText extends Label {
  protected override _look: TextLook = { ...defaultLook, rich: true };
}
