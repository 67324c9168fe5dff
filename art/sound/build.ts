import { mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { renderEffect } from './effects/effect';
import { masterEffects } from './effects/masters';
import { rewardEffects } from './effects/rewards';
import { streetEffects } from './effects/street';
import { encodeMp3 } from './mp3';
import { adventure } from './music/adventure';
import { loopEnd, loopStart, withOverlap } from './music/seam';
import { street } from './music/street';
import type { Track } from './synth/Track';

export interface BuiltSound {
  name: string;
  file: string;
  bytes: number;
  seconds: number;
  /** Music only: the stretch to repeat, in seconds. */
  loopStart?: number;
  loopEnd?: number;
}

export const effects = { ...streetEffects, ...rewardEffects, ...masterEffects };
export const music = { bgm1: street, bgm2: adventure };

const EFFECT_KILOBITS = 96;
export const MUSIC_KILOBITS = 80;

/** Makes every sound of the game and writes it as an MP3 named after its clip. */
export async function buildSounds(outFolder: string): Promise<BuiltSound[]> {
  await mkdir(outFolder, { recursive: true });
  const built: BuiltSound[] = [];
  const write = async (name: string, track: Track, kilobits: number, loop = {}) => {
    const file = `${name}.mp3`;
    const data = encodeMp3(track, kilobits);
    await writeFile(join(outFolder, file), data);
    built.push({ name, file, bytes: data.length, seconds: track.length / track.rate, ...loop });
  };
  for (const [name, compose] of Object.entries(music)) {
    const loop = compose();
    await write(name, withOverlap(loop), MUSIC_KILOBITS, { loopStart, loopEnd: loopEnd(loop) });
  }
  for (const [name, effect] of Object.entries(effects))
    await write(name, renderEffect(effect), EFFECT_KILOBITS);
  return built;
}
