import { Track } from '../synth/Track';

/** Seconds of the loop that are written a second time after its end. */
const OVERLAP = 0.24;

/** Where the music player jumps to, and from where, in seconds of the file. */
export const loopStart = OVERLAP / 2;
export const loopEnd = (loop: Track) => loopStart + loop.length / loop.rate;

/**
 * The loop and a little of its beginning again. The player jumps back from inside that repetition, where both
 * sides of the jump are the same music: the silence that MP3 puts at a file's ends, which is not the same in
 * every browser, is never heard.
 */
export function withOverlap(loop: Track): Track {
  const result = new Track(loop.rate, loop.length / loop.rate + OVERLAP, 2);
  result.channels.forEach((channel, side) => {
    channel.set(loop.channels[side]);
    channel.set(loop.channels[side].subarray(0, channel.length - loop.length), loop.length);
    // The file starts out of silence, while the loop's start carries the ringing of its end.
    const fade = Math.round(0.01 * loop.rate);
    for (let i = 0; i < fade; i++) channel[i] *= i / fade;
  });
  return result;
}
