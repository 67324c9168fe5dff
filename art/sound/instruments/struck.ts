import { filter } from '../synth/filter';
import { whiteNoise } from '../synth/random';

export interface Struck {
  /** What the body rings with: frequency in hertz, level, seconds until it has fallen by 60 dB. */
  modes: readonly (readonly [frequency: number, level: number, decay: number])[];
  /** The knock of the stick: its colour in hertz, level and seconds. */
  knock?: readonly [frequency: number, level: number, decay: number];
  /** How much higher (or lower) the pitch starts, as a share, and how fast it settles in seconds. */
  bend?: readonly [share: number, seconds: number];
  seed?: number;
}

/** Anything hit with a stick or falling on a stone: a sum of dying resonances and the noise of the blow. */
export function struck(rate: number, { modes, knock, bend = [0, 1], seed = 1 }: Struck): Float32Array {
  const longest = Math.max(...modes.map((mode) => mode[2]), knock?.[2] ?? 0);
  const result = new Float32Array(Math.round(longest * rate));
  modes.forEach(([frequency, level, decay], n) => {
    if (frequency > rate * 0.45) return;
    let phase = n * 0.7;
    const fall = 10 ** (-3 / (decay * rate));
    let height = level;
    for (let i = 0; i < decay * rate && i < result.length; i++) {
      const tilt = bend[0] ? bend[0] * Math.exp(-i / rate / bend[1]) : 0;
      phase += (2 * Math.PI * frequency * (1 + tilt)) / rate;
      result[i] += Math.sin(phase) * height;
      height *= fall;
    }
  });
  if (knock) {
    const noise = filter(whiteNoise(Math.round(knock[2] * rate), seed), rate, 'band', knock[0], 0.8);
    noise.forEach((value, i) => {
      result[i] += value * knock[1] * 10 ** ((-3 * i) / noise.length);
    });
  }
  const attack = 0.0006 * rate;
  const fade = 0.01 * rate;
  return result.map((value, i) => value * Math.min(1, i / attack, (result.length - i) / fade));
}

export const woodBlock = (pitch = 1): Struck => ({
  modes: [
    [620 * pitch, 1, 0.11],
    [1490 * pitch, 0.35, 0.06],
    [2310 * pitch, 0.15, 0.04],
  ],
  knock: [2400, 0.35, 0.012],
});

/** A smaller drum is higher and rings for a shorter time. */
export const handDrum = (pitch = 1): Struck => ({
  modes: [
    [98 * pitch, 1, 0.5 / pitch ** 1.5],
    [156 * pitch, 0.5, 0.28 / pitch ** 1.5],
    [211 * pitch, 0.3, 0.2 / pitch ** 1.5],
    [330 * pitch, 0.14, 0.12 / pitch ** 1.5],
  ],
  knock: [700, 0.6, 0.05],
  bend: [0.35, 0.03],
});

/** The small gong of the street opera, whose pitch rises after the blow. */
export const smallGong = (pitch = 1): Struck => ({
  modes: [
    [510 * pitch, 1, 1.3],
    [765 * pitch, 0.5, 1],
    [1180 * pitch, 0.45, 0.8],
    [1634 * pitch, 0.3, 0.6],
    [2290 * pitch, 0.2, 0.4],
    [3110 * pitch, 0.12, 0.3],
  ],
  knock: [1800, 0.3, 0.05],
  bend: [-0.08, 0.09],
});

export const bell = (frequency: number, decay = 1.4): Struck => ({
  modes: [
    [frequency, 1, decay],
    [frequency * 2.01, 0.4, decay * 0.7],
    [frequency * 2.76, 0.28, decay * 0.5],
    [frequency * 5.4, 0.14, decay * 0.25],
    [frequency * 8.93, 0.06, decay * 0.12],
  ],
});
