/*
 * Builds the sounds, names each file by its content and saves them, with their loop times, under
 * the manifest path given as argument.
 */
import { buildSounds } from '../sound/build';
import { emptyPart } from './BundlePart';
import { hashOf } from './files';
import { saveStep } from './step';

const audio = emptyPart();
for (const { name, mp3, loopStart, loopEnd } of buildSounds()) {
  const file = `${name}.${hashOf(mp3)}.mp3`;
  audio.files[file] = mp3;
  audio.index.sounds[name] = { file, loopStart, loopEnd };
}
saveStep(process.argv[2], { audio });
