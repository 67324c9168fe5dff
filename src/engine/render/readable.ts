import { Color } from 'pixi.js';

/** From here on a colour is too pale for a cream board. */
const palest = 0.17;
const weights = [0.2126, 0.7152, 0.0722];

const brightness = (color: string) =>
  new Color(color).toRgbArray().reduce((sum, part, channel) => sum + part ** 2.2 * weights[channel], 0);

/** A coloured word among dark letters stands on a light ground, where a pale one could hardly be read: it is deepened. */
export function readable(color: string, around: string): string {
  const own = brightness(color);
  if (own <= palest || brightness(around) > palest) return color;
  const depth = (palest / own) ** (1 / 2.2);
  return new Color(new Color(color).toRgbArray().map((part) => part * depth)).toHex();
}
