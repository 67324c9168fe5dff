import { Mp3Encoder } from '@breezystack/lamejs';
import type { Track } from './synth/Track';

const toInteger = (samples: Float32Array) => Int16Array.from(samples, (value) => Math.round(value * 32767));

/** MP3: every browser of the last ten years plays it, and Node can write it without native code. */
export function encodeMp3(track: Track, kilobits: number): Uint8Array {
  const encoder = new Mp3Encoder(track.channels.length, track.rate, kilobits);
  const [left, right] = track.channels.map(toInteger);
  // The encoder hands out signed bytes, whatever its types say.
  const parts = [encoder.encodeBuffer(left, right), encoder.flush()].map((part) => Uint8Array.from(part));
  return Buffer.concat(parts);
}
