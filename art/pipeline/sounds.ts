import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildSounds } from '../sound/build';
import { emptyPart } from './BundlePart';
import { cache, hashOf } from './files';
import { saveStep } from './step';

const folder = join(cache, 'sounds');
const audio = emptyPart();
for (const { name, file, loopStart, loopEnd } of await buildSounds(folder)) {
  const bytes = readFileSync(join(folder, file));
  const hashed = `${name}.${hashOf(bytes)}.mp3`;
  audio.files[hashed] = bytes;
  audio.index.sounds[name] = { file: hashed, loopStart, loopEnd };
}
saveStep(process.argv[2], { audio });
