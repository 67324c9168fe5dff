import type { TextLook } from './Label';
import { measureText, type Size } from './measureText';

/** How a text is made to fit: the same letters smaller, or first broken in two lines. */
export interface Fitted {
  text: string;
  scale: number;
  lineHeight?: number;
}

/** Two lines must spare the reader so much, or the text stays in one. */
const worthIt = 1.12;
const tightLines = 1.06;

/** Fits a text into a room, where a long one is read more easily in two lines than in tiny letters. */
export function shrink(text: string, look: TextLook, room: Size): Fitted {
  const whole = { text, scale: scaleOf(text, look, room) };
  if (whole.scale === 1 || look.rich || look.ticking || text.includes('\n')) return whole;
  const lineHeight = look.size * tightLines;
  let best: Fitted = whole;
  for (let at = text.indexOf(' ', 1); at > 0; at = text.indexOf(' ', at + 1)) {
    const broken = `${text.slice(0, at)}\n${text.slice(at + 1)}`;
    const scale = scaleOf(broken, { ...look, lineHeight }, room);
    const isBetter = best === whole ? scale > whole.scale * worthIt : scale >= best.scale;
    if (isBetter) best = { text: broken, scale, lineHeight };
  }
  return best;
}

function scaleOf(text: string, look: TextLook, room: Size): number {
  const { width, height } = measureText(text, look);
  return Math.min(1, room.width / (width || 1), room.height ? room.height / (height || 1) : 1);
}
