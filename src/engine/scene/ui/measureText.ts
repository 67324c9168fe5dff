import type { TextLook } from './Label';

export interface Size {
  width: number;
  height: number;
}

type Measure = (text: string, look: TextLook, wrapWidth?: number) => Size;

/** Without a screen, letters are as wide as a typical font makes them. */
const estimate: Measure = (text, look, wrapWidth = Infinity) => {
  const plain = look.rich ? text.replace(/<[^>]*>/g, '') : text;
  let width = 0;
  let lines = 0;
  for (const line of plain.split('\n')) {
    let length = 0;
    for (const letter of line) length += (letter > '⺀' ? 1 : 0.56) * look.size;
    lines += Math.max(1, Math.ceil(length / wrapWidth));
    width = Math.max(width, Math.min(length, wrapWidth));
  }
  return { width, height: lines * (look.lineHeight ?? look.size * 1.25) };
};

let measure = estimate;
let fetchLetters = (_text: string): void => {};

export function setTextMeasure(by: Measure, fetching: typeof fetchLetters): void {
  measure = by;
  fetchLetters = fetching;
}

/** Brings the letters of texts that are going to be shown; without it each comes with the first text that has it. */
export function prepareLetters(text: string): void {
  fetchLetters(text);
}

export function measureText(text: string, look: TextLook, wrapWidth?: number): Size {
  return measure(text, look, wrapWidth);
}
