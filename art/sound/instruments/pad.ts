export interface PadNote {
  frequency: number;
  seconds: number;
  attack?: number;
  release?: number;
  /** Moves the slow beating of the reeds, so that left and right differ. */
  shift?: number;
}

/** A soft mouth organ: three reeds a hair apart, opening and closing slowly. */
export function pad(rate: number, note: PadNote): Float32Array {
  const { frequency, seconds, attack = 0.7, release = 1.1, shift = 0 } = note;
  const result = new Float32Array(Math.round((seconds + release) * rate));
  for (const [reed, cents] of [-6, 1, 7].entries()) {
    const step = (2 * Math.PI * frequency * 2 ** (cents / 1200)) / rate;
    const turnSin = Math.sin(step);
    const turnCos = Math.cos(step);
    let sin = Math.sin(reed * 2.1 + shift);
    let cos = Math.cos(reed * 2.1 + shift);
    for (let i = 0; i < result.length; i++) {
      // Turning a pointer, and taking overtones from its products, is many times cheaper than sines.
      const next = sin * turnCos + cos * turnSin;
      cos = cos * turnCos - sin * turnSin;
      sin = next;
      result[i] += sin * (1 + 0.5 * cos + 0.35 * sin * sin);
    }
  }
  for (let i = 0; i < result.length; i++) {
    const time = i / rate;
    const open = Math.min(1, time / attack, (seconds + release - time) / release);
    result[i] *= (0.33 * (1 - Math.cos(Math.PI * open))) / 2;
  }
  return result;
}
