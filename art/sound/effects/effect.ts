import { master } from '../synth/loudness';
import { reverb } from '../synth/reverb';
import { Track } from '../synth/Track';

export const RATE = 44100;

export interface Effect {
  seconds: number;
  /** Loudness in dB of its loudest moment: what is heard at every touch stays below what is earned. */
  loudness: number;
  /** How much of the room is heard. */
  room?: number;
  play(mix: Track): void;
}

export function renderEffect({ seconds, loudness, room = 0.15, play }: Effect): Track {
  const mix = new Track(RATE, seconds, 1);
  play(mix);
  const echo = reverb(mix, { decay: Math.min(1.2, seconds), damping: 0.3, size: 0.7 });
  const [sound] = mix.channels;
  const fade = sound.length * 0.25;
  for (let i = 0; i < sound.length; i++) {
    const end = Math.min(1, (sound.length - i) / fade);
    sound[i] = (sound[i] + echo.channels[0][i] * room) * end * end;
  }
  return master(mix, 'peak', loudness);
}
