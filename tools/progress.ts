/**
 * Plays the whole game without a screen, by taps alone, and tells when each task, shop level and adventure point
 * was reached and what ran short: `npx tsx tools/progress.ts [days] [seed]`. A day has two sittings.
 */
import { startGame } from '../test/playGame';
import { Journey } from './progress/Journey';

const [days = 7, seed = 1] = process.argv.slice(2).map(Number);
const sitting = 30;
const pause = 11.5;

console.info = () => {};
const errors = new Map<string, number>();
console.error = (...parts: unknown[]) => {
  const text = parts.map((part) => (part instanceof Error ? part.stack : part)).join(' ');
  errors.set(text, (errors.get(text) ?? 0) + 1);
};

const journey = new Journey(await startGame({ seed }));
let told = 0;
for (let sittings = 0; sittings < 2 * days; sittings++) {
  await journey.play(sitting);
  for (const { minutes, day, what } of journey.milestones.slice(told)) {
    console.log(`day ${String(day).padStart(3)} ${minutes.toFixed(0).padStart(6)} min  ${what}`);
  }
  told = journey.milestones.length;
  await journey.rest(pause);
}
const list = (title: string, entries: Iterable<[string, number]>) => {
  const lines = [...entries]
    .sort(([, a], [, b]) => b - a)
    .map(([what, times]) => `  ${times} times: ${what}`);
  if (lines.length) console.log(`${title}\n${lines.join('\n')}`);
};
list('Ran short', journey.shortages);
list(
  'Texts that nobody should read',
  [...journey.flaws].map((flaw) => [flaw, 1]),
);
list('Errors', errors);
process.exit();
