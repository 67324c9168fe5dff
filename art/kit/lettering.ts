import { INK, stroke } from './ink';

export interface Lettering {
  size: number;
  fill?: string;
  /** Width and colour of the line around the letters. */
  outline?: number;
  ink?: string;
  align?: 'start' | 'middle' | 'end';
  spacing?: number;
}

/** Bold round letters, centred on x, standing on y. The fonts belong to the project, so every machine draws them alike. */
export function lettering(text: string, x: number, y: number, style: Lettering): string {
  const { size, fill = '#ffffff', outline = 0, ink = INK, align = 'middle', spacing = 0 } = style;
  const safe = text.replace(/&/g, '&amp;').replace(/</g, '&lt;');
  const letters = (attributes: string) =>
    `<text x="${x}" y="${y}" font-family="Baloo 2, Noto Sans SC" font-weight="800" font-size="${size}" letter-spacing="${spacing}" text-anchor="${align}" ${attributes}>${safe}</text>`;
  return (outline ? letters(`fill="${ink}" ${stroke(outline * 2, ink)}`) : '') + letters(`fill="${fill}"`);
}
