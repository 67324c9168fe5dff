import { Track } from './Track';

/** Delay lengths in seconds; no two share a rhythm, so the tail has no pitch of its own. */
const LINES = [0.0297, 0.0371, 0.0411, 0.0437, 0.0533, 0.0617, 0.0683, 0.0797];

export interface Room {
  /** Seconds until the tail has fallen by 60 dB. */
  decay: number;
  /** Share of treble that each reflection loses, 0 to 1. */
  damping: number;
  size?: number;
}

/** The echo of a room, without the direct sound: a network of eight delay lines that feed each other. */
export function reverb(source: Track, { decay, damping, size = 1 }: Room): Track {
  const { rate, length, looping } = source;
  const channelCount = source.channels.length as 1 | 2;
  const result = new Track(rate, length / rate, channelCount, looping);
  const lines = LINES.map((seconds) => new Float32Array(Math.round(seconds * size * rate)));
  const gains = lines.map((line) => 10 ** ((-3 * line.length) / rate / decay));
  const heads = new Int32Array(lines.length);
  const muffled = new Float32Array(lines.length);
  // In a loop the room already rings from the last bars when the first one sounds.
  const warmUp = looping ? Math.min(length, Math.round(decay * 1.5 * rate)) : 0;
  for (let i = -warmUp; i < length; i++) {
    const place = i < 0 ? i + length : i;
    let sum = 0;
    for (let n = 0; n < lines.length; n++) {
      muffled[n] += (lines[n][heads[n]] * gains[n] - muffled[n]) * (1 - damping);
      sum += muffled[n];
    }
    for (let n = 0; n < lines.length; n++) {
      const side = n % channelCount;
      lines[n][heads[n]] = source.channels[side][place] + muffled[n] - sum / 4;
      heads[n] = (heads[n] + 1) % lines[n].length;
      if (i >= 0) result.channels[side][i] += muffled[n] * (n & 2 ? -0.35 : 0.35);
    }
  }
  return result;
}
