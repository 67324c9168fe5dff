import { BitmapFontManager, CanvasTextMetrics, TextStyle, type TextStyleOptions } from 'pixi.js';
import type { TextLook } from '../scene/ui/Label';
import type { Size } from '../scene/ui/measureText';
import { markup, tagOf } from './markup';
import { readable } from './readable';

/** Round letters for Latin and digits, the Chinese ones from the second font. A text, since PixiJS writes into a list. */
const fontFamily = '"Baloo 2", "Noto Sans SC", sans-serif';
const fontWeight = '700';

/** Lines of Chinese may break anywhere, but not before these signs, after those, or inside a number or a Latin word. */
const notFirst = /[，。！？；：、）》】」』”’…,.!?;:)%]/;
const notLast = /[（《【「『“‘(]/;
const latin = /[\w.,'/%-]/;
CanvasTextMetrics.canBreakChars = (letter, next) =>
  !notFirst.test(next) && !notLast.test(letter) && !(latin.test(letter) && latin.test(next));

/** Thai puts no blanks between its words, but a line ends only after one. */
const thai = /[\u0e00-\u0e7f]/;
const thaiWords = new Intl.Segmenter('th', { granularity: 'word' });
CanvasTextMetrics.wordWrapSplit = (token) =>
  thai.test(token)
    ? Array.from(thaiWords.segment(token), ({ segment }) => segment)
    : CanvasTextMetrics.graphemeSegmenter(token);

/**
 * All letters are measured and written at this size, and drawn as large as their look wants them: for every further
 * size a browser would prepare the whole font anew, which takes a phone longer than the text itself.
 */
const writtenSize = 100;

/** How much smaller than written this look is. */
export const scaleOf = ({ size }: TextLook) => size / writtenSize;

/** Otherwise each text is cut into its letters to measure it. */
CanvasTextMetrics.experimentalLetterSpacing = true;

const styles = new Map<string, TextStyle>();
const tickingStyles: TextStyle[] = [];
const colorTag = /<color=(#?\w+)>/g;

/** Equal looks share a style, and so equal texts share a picture. */
export function styleOf(look: TextLook, text: string, wrapWidth = 0): TextStyle {
  const colors = look.rich ? [...new Set([...text.matchAll(colorTag)].map(([, color]) => color))].sort() : [];
  const key = JSON.stringify([look, wrapWidth, colors]);
  let style = styles.get(key);
  if (!style) {
    style = new TextStyle(optionsOf(look, wrapWidth, colors));
    styles.set(key, style);
    if (look.ticking) tickingStyles.push(style);
  }
  return style;
}

function optionsOf(look: TextLook, wrapWidth: number, colors: string[]): TextStyleOptions {
  const { size, color, outline, align, ticking, lineHeight = size * 1.25 } = look;
  const scale = scaleOf(look);
  return {
    fontFamily,
    fontWeight,
    fontSize: writtenSize,
    fill: color,
    align,
    lineHeight: lineHeight / scale,
    // Letters of a shared picture have their room there; this would only shift them.
    padding: ticking ? 0 : writtenSize / 4,
    stroke: outline && { color: outline.color, width: (outline.width * 2) / scale, join: 'round' },
    wordWrap: wrapWidth > 0,
    wordWrapWidth: wrapWidth / scale,
    breakWords: true,
    tagStyles: colors.length
      ? Object.fromEntries(
          colors.map((fill) => [tagOf(fill), { fill: outline ? fill : readable(fill, color) }]),
        )
      : undefined,
  };
}

const sizes = new Map<string, Size>();

export function measure(text: string, look: TextLook, wrapWidth = 0): Size {
  askForLetters(text);
  const style = styleOf(look, text, wrapWidth);
  const key = `${style.uid}/${text}`;
  let size = sizes.get(key);
  if (!size) {
    const { width, height } = CanvasTextMetrics.measureText(
      markup(look, text),
      style,
      undefined,
      wrapWidth > 0,
    );
    const scale = scaleOf(look);
    size = { width: width * scale, height: height * scale };
    // Counters make ever new texts.
    if (sizes.size > 2000) sizes.clear();
    sizes.set(key, size);
  }
  return size;
}

const asked = new Set<string>();

/** The fonts come in slices; the browser loads those that hold the letters asked for. */
export function askForLetters(text: string): void {
  let fresh = '';
  for (const letter of text) {
    if (asked.has(letter)) continue;
    asked.add(letter);
    fresh += letter;
  }
  if (!fresh) return;
  document.fonts.load(`${fontWeight} 24px ${fontFamily}`, fresh).then(
    (faces) => faces.length && lettersCame(),
    (error) => {
      console.warn(`The letters "${fresh}" did not load`, error);
      // Without this slice the device's own letters stay; the next text with them asks again.
      for (const letter of fresh) asked.delete(letter);
    },
  );
}

const listeners = new Set<() => void>();
let waiting = false;

/** Calls back when letters arrived that texts on the screen may need. */
export function onLetters(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Slices arrive in bunches; all texts are drawn anew once for each bunch. */
function lettersCame(): void {
  if (waiting) return;
  waiting = true;
  requestAnimationFrame(() => {
    waiting = false;
    writeAnew();
  });
}

/** Forgets every picture of a text and of its letters: those that stood in, or those that went with the graphics. */
export function writeAnew(): void {
  dropBitmapFonts();
  styles.clear();
  sizes.clear();
  CanvasTextMetrics.clearMetrics();
  for (const listener of [...listeners]) listener();
}

function dropBitmapFonts(): void {
  const fonts = new Set(tickingStyles.map((style) => BitmapFontManager.getFont('', style)));
  for (const font of fonts) font.destroy();
  tickingStyles.length = 0;
}
