/*
 * Times in Node, without a browser, how long a late game takes to become text, and then to become
 * text and be stored. The device has to start before the storage is used.
 */
import { serializeSave } from '../src/account/save/serializeSave';
import { Device } from '../src/account/testing/device';
import { lateGame } from '../src/account/testing/lateGame';
import { services } from '../src/core/services';

/** Milliseconds of one run, after the first ones have warmed up. */
function timed(run: () => void, runs = 200): string {
  for (let i = 0; i < runs; i++) run();
  const start = performance.now();
  for (let i = 0; i < runs; i++) run();
  return ((performance.now() - start) / runs).toFixed(2);
}

await new Device().start();
const map = lateGame();
const text = serializeSave(map);
console.info(`A late game's document: ${(text.length / 1024).toFixed(0)} KiB`);
console.info(`To text: ${timed(() => serializeSave(map))} ms`);
// Serializing happens inside the timed function, so this figure includes the one before it.
console.info(
  `Written each second: ${timed(() => services.storage.set('login', serializeSave(map)))} ms (at most 2)`,
);
