import type { Component } from '../../engine/scene/Component';
import type { Label } from '../../engine/scene/ui/Label';
import { measureText } from '../../engine/scene/ui/measureText';

const letterTime = 0.05;
const firstLetterAfter = 0.2;

/** Writes lines letter by letter, one at a time. */
export class Typewriter {
  private label: Label | null = null;
  private line = '';
  private written = 0;

  /** The component for whose life it writes. */
  constructor(private readonly owner: Component) {}

  get isDone(): boolean {
    return this.written >= this.line.length;
  }

  write(label: Label, text: string): void {
    this.owner.unschedule(this.next);
    this.label = label;
    // Asks for all its letters now: one that came after it was written would change its shape before the reader's eyes.
    measureText(text, label.look, label.node.width);
    this.line = inLines(text, label);
    this.written = 0;
    label.text = '';
    if (this.line) this.owner.schedule(this.next, letterTime, this.line.length - 1, firstLetterAfter);
  }

  private readonly next = (): void => {
    this.written++;
    this.label!.text = this.line.slice(0, this.written);
  };

  /** Shows the rest of the line at once. */
  complete(): void {
    this.owner.unschedule(this.next);
    this.written = this.line.length;
    if (this.label) this.label.text = this.line;
  }
}

/** Breaks the lines beforehand: a word that turns out too long must not jump to the next line while it is written. */
function inLines(text: string, { look, node }: Label): string {
  if (look.fit !== 'wrap') return text;
  const height = (part: string) => measureText(part, look, node.width).height;
  return text.split(' ').reduce((lines, word) => {
    const isNextLine = height(word) === height('x') && height(`${lines} ${word}`) > height(lines);
    return `${lines}${isNextLine ? '\n' : ' '}${word}`;
  });
}
