import { filter } from './filter';
import type { Track } from './Track';

const WINDOW = 0.2;

/** Weighs a signal roughly as the ear does: no rumble, more presence above 1.5 kHz. */
function heard(channel: Float32Array, rate: number): Float32Array {
  const body = filter(channel.slice(), rate, 'high', 60, 0.5);
  const presence = filter(body.slice(), rate, 'high', 1500);
  return body.map((value, i) => value + 0.58 * presence[i]);
}

/** Loudness in dB below full scale: of the loudest fifth of a second, and of the whole without its pauses. */
export function loudness(track: Track): { peak: number; mean: number } {
  const window = Math.max(1, Math.round(WINDOW * track.rate));
  const powers = new Array<number>(Math.ceil(track.length / window)).fill(0);
  for (const channel of track.channels) {
    heard(channel, track.rate).forEach((value, i) => {
      powers[Math.floor(i / window)] += value * value;
    });
  }
  const decibels = (power: number) => 10 * Math.log10(power / window / track.channels.length + 1e-12);
  const loudest = Math.max(...powers);
  const sounding = powers.filter((power) => power > loudest / 100);
  return {
    peak: decibels(loudest),
    mean: decibels(sounding.reduce((sum, power) => sum + power, 0) / sounding.length),
  };
}

/** Leaves quiet samples alone and bends the rest below the ceiling, which an MP3 may overshoot by a third. */
function soften(value: number): number {
  const knee = 0.5;
  const ceiling = 0.68;
  const size = Math.abs(value);
  if (size <= knee) return value;
  return Math.sign(value) * (knee + (ceiling - knee) * Math.tanh((size - knee) / (ceiling - knee)));
}

/** Brings a track to a loudness in dB and keeps its peaks from clipping. */
export function master(track: Track, measure: 'peak' | 'mean', target: number): Track {
  const gain = 10 ** ((target - loudness(track)[measure]) / 20);
  for (const channel of track.channels) {
    for (let i = 0; i < channel.length; i++) channel[i] = soften(channel[i] * gain);
  }
  return track;
}
