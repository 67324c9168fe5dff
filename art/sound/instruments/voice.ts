import { filter } from '../synth/filter';
import { whiteNoise } from '../synth/random';

export interface Voice {
  seconds: number;
  /** Pitch in hertz over the call, from 0 (start) to 1 (end). */
  pitch: (part: number) => number;
  /** Resonances of the open mouth: frequency and level. */
  mouth: readonly (readonly [frequency: number, level: number])[];
  breath?: number;
  seed?: number;
}

/** A throat and a mouth: pulses and breath through a few resonances. Good for a far crowd and for frogs. */
export function voice(rate: number, { seconds, pitch, mouth, breath = 0.1, seed = 1 }: Voice): Float32Array {
  const source = whiteNoise(Math.round(seconds * rate), seed);
  let phase = 0;
  source.forEach((noise, i) => {
    phase = (phase + pitch(i / source.length) / rate) % 1;
    // The folds open slowly and close at once.
    source[i] = (phase < 0.6 ? Math.sin((Math.PI * phase) / 0.6) * phase : 0) - 0.19 + noise * breath;
  });
  const result = new Float32Array(source.length);
  for (const [frequency, level] of mouth) {
    filter(source.slice(), rate, 'band', frequency, 7).forEach((value, i) => {
      result[i] += value * level;
    });
  }
  // A small throat has no chest below it.
  filter(result, rate, 'high', 240);
  // How loud it gets depends on where the pitch meets the resonances; callers want a level they can mix.
  const loudest = result.reduce((most, value) => Math.max(most, Math.abs(value)), 1e-6);
  return result.map((value, i) => (value / loudest) * Math.sin(Math.PI * (i / result.length) ** 0.6) ** 0.8);
}
