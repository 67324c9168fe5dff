import { seededChance } from '../../../src/engine/services/random';
import { filter, type Sweep } from '../synth/filter';
import { whiteNoise } from '../synth/random';

export interface Gust {
  seconds: number;
  colour: Sweep;
  /** How narrow the band is: 0.5 wind, 8 a whistle. */
  q?: number;
  /** Where in the gust it is strongest, 0 to 1. */
  crest?: number;
  seed?: number;
}

/** Moving air: a swing, a broom, a breath of steam. */
export function gust(rate: number, { seconds, colour, q = 1, crest = 0.4, seed = 1 }: Gust): Float32Array {
  const noise = filter(whiteNoise(Math.round(seconds * rate), seed), rate, 'band', colour, q);
  // A second slope above the band: without it, air turns into hiss.
  filter(noise, rate, 'low', typeof colour === 'number' ? colour * 2 : (time) => colour(time) * 2);
  return noise.map((value, i) => {
    const part = i / noise.length;
    const height = part < crest ? part / crest : (1 - part) / (1 - crest);
    return value * height * height * (3 - 2 * height);
  });
}

/** Many tiny bursts at random moments: fat in a wok, bristles on stone, sparks. */
export function crackle(
  rate: number,
  {
    seconds,
    perSecond,
    colour,
    seed = 1,
  }: { seconds: number; perSecond: number; colour: number; seed?: number },
): Float32Array {
  const random = seededChance(seed);
  const result = new Float32Array(Math.round(seconds * rate));
  for (let n = 0; n < seconds * perSecond; n++) {
    const start = Math.floor(random() * result.length);
    const length = Math.round((0.001 + 0.005 * random()) * rate);
    const level = random() ** 3;
    for (let i = 0; i < length && start + i < result.length; i++) {
      result[start + i] += (random() * 2 - 1) * level * (1 - i / length) ** 2;
    }
  }
  return filter(result, rate, 'band', colour, 0.6);
}

/** A bubble that breaks the surface: a short tone that rises. */
export function bubble(rate: number, frequency: number, seconds = 0.09): Float32Array {
  let phase = 0;
  return Float32Array.from({ length: Math.round(seconds * rate) }, (_, i) => {
    const part = i / (seconds * rate);
    phase += (2 * Math.PI * frequency * (1 + 0.7 * part * part)) / rate;
    return Math.sin(phase) * Math.min(1, part * 12) * (1 - part) ** 2;
  });
}
