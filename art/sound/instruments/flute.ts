import { filter } from '../synth/filter';
import { whiteNoise } from '../synth/random';

export interface FluteNote {
  frequency: number;
  seconds: number;
  /** Frequency that the fingers come from, when the breath does not stop between two notes. */
  from?: number;
  seed?: number;
}

/** A bamboo flute: few overtones that open with the breath, late vibrato, and air around the tone. */
export function flute(rate: number, { frequency, seconds, from, seed = 1 }: FluteNote): Float32Array {
  const release = 0.09;
  const attack = from ? 0.03 : 0.07;
  const result = new Float32Array(Math.round((seconds + release) * rate));
  const air = filter(whiteNoise(result.length, seed), rate, 'band', frequency * 2, 1.6);
  filter(air, rate, 'low', frequency * 3);
  let phase = 0;
  for (let i = 0; i < result.length; i++) {
    const time = i / rate;
    const swell = 0.82 + 0.18 * Math.sin(Math.PI * Math.min(1, time / seconds));
    const breath =
      Math.min(1, time / attack) * Math.min(1, Math.max(0, (seconds + release - time) / release)) * swell;
    const sway = Math.min(1, Math.max(0, time - 0.22) / 0.5) * Math.sin(2 * Math.PI * 4.8 * time);
    const bend = from
      ? (from / frequency) ** Math.max(0, 1 - time / 0.05)
      : 1 - 0.012 * Math.exp(-time / 0.03);
    phase += (2 * Math.PI * frequency * bend * (1 + 0.0045 * sway)) / rate;
    const tone =
      Math.sin(phase) +
      0.34 * breath * Math.sin(2 * phase + 0.4) +
      0.16 * breath * breath * Math.sin(3 * phase + 1.1) +
      0.05 * breath * breath * Math.sin(4 * phase);
    const chiff = from ? 0 : 0.5 * Math.exp(-time / 0.025);
    result[i] = breath * breath * (tone * (1 + 0.09 * sway) + air[i] * (0.07 + chiff));
  }
  return result;
}
