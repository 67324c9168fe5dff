/*
 * Renders the music and the effects of the game and encodes them as MP3. A piece of music is
 * composed as a loop, gets its overlap before encoding and carries the times to repeat between; an
 * effect is rendered from its description and has no such times.
 */
import { renderEffect } from './effects/effect';
import { masterEffects } from './effects/masters';
import { rewardEffects } from './effects/rewards';
import { streetEffects } from './effects/street';
import { encodeMp3 } from './mp3';
import { adventure } from './music/adventure';
import { loopEnd, loopStart, withOverlap } from './music/seam';
import { street } from './music/street';

export interface BuiltSound {
  name: string;
  mp3: Uint8Array;
  /** Music only: the stretch to repeat, in seconds. */
  loopStart?: number;
  loopEnd?: number;
}

/**
 * A name found in two of these groups keeps only the later effect, without any warning.
 */
export const effects = { ...streetEffects, ...rewardEffects, ...masterEffects };
export const music = { bgm1: street, bgm2: adventure };

const EFFECT_KILOBITS = 96;
export const MUSIC_KILOBITS = 80;

/** Makes every sound of the game. */
export function buildSounds(): BuiltSound[] {
  return [
    ...Object.entries(music).map(([name, compose]) => {
      const loop = compose();
      return { name, mp3: encodeMp3(withOverlap(loop), MUSIC_KILOBITS), loopStart, loopEnd: loopEnd(loop) };
    }),
    ...Object.entries(effects).map(([name, effect]) => ({
      name,
      mp3: encodeMp3(renderEffect(effect), EFFECT_KILOBITS),
    })),
  ];
}
