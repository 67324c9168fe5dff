/**
 * Plays the whole game without a screen, by taps alone, and tells when each task, shop level and adventure point
 * was reached, how long the wait for it was and what ran short: `npx tsx tools/progress.ts [days] [seed]`.
 * A day has four sittings; in each the game is closed at a random moment and launched anew.
 * `--save FILE` keeps the way so far after each sitting, `--from FILE` goes on from there.
 * The player pays no money, but with `--pay`; `--taps` tells each of his taps.
 */
import { fork } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import { deserialize, serialize } from 'node:v8';
import { build } from 'vite';
import { seededChance } from '../src/engine/services/random';
import { Diary, type Milestone } from './progress/Diary';
import type { Sitting } from './progress/sitting';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    save: { type: 'string' },
    from: { type: 'string' },
    pay: { type: 'boolean', default: false },
    taps: { type: 'boolean', default: false },
  },
});
const [days = 7, seed = 1] = positionals.map(Number);
const sittings = 4;
const sitting = 15;
const pause = 3.75 * 3_600_000;
const night = 8 * 3_600_000;

let diary: Diary = Object.assign(new Diary(), values.from && deserialize(readFileSync(values.from)));
const chance = seededChance(seed + diary.launches);

/** In one file, the game is there in a moment. Lies where it finds the built art. */
const root = fileURLToPath(new URL('..', import.meta.url));
await build({
  root,
  configFile: false,
  logLevel: 'warn',
  build: {
    ssr: 'tools/progress/sitting.ts',
    outDir: '.cache',
    emptyOutDir: false,
    copyPublicDir: false,
    rolldownOptions: { output: { codeSplitting: false } },
  },
  ssr: { noExternal: true },
});

function launch(minutes: number): Promise<Diary> {
  const game = fork(`${root}.cache/sitting.js`, { execArgv: [], serialization: 'advanced' });
  return new Promise((resolve, reject) => {
    game.once('message', resolve);
    game.once('exit', (code) => reject(new Error(`The game ended with ${code}`)));
    game.send({ diary, minutes, seed, pays: values.pay, tellsTaps: values.taps } satisfies Sitting);
  });
}

const lasting = ({ minutes, days }: Milestone['wait']): string =>
  `${minutes.toFixed(0).padStart(5)} min ${days.toFixed(1).padStart(5)} days`;
const line = ({ kind, number, text, minutes, days, wait }: Milestone): string =>
  `${lasting({ minutes, days })}  after ${lasting(wait)}  ${kind} ${number}${text && `: ${text}`}`;

let told = diary.milestones.length;
for (let i = 1; i <= sittings * days; i++) {
  const first = sitting * chance();
  diary = await launch(first);
  diary = await launch(sitting - first);
  // The next one may find another day's offers and tasks.
  diary.closed = '';
  diary.now += i % sittings ? pause : pause + night;
  for (const milestone of diary.milestones.slice(told)) console.log(line(milestone));
  console.log(
    `${lasting({ minutes: diary.minutes, days: (diary.now - diary.begun) / 86_400_000 })}  ${diary.standing}`,
  );
  told = diary.milestones.length;
  if (values.save) writeFileSync(values.save, serialize(diary));
}

function list(title: string, lines: readonly string[]): void {
  if (lines.length) console.log([title, ...lines].join('\n  '));
}
const byCount = (counts: Map<string, number>): string[] =>
  [...counts].sort(([, a], [, b]) => b - a).map(([what, times]) => `${times} times: ${what}`);

list(
  'The longest waits, and what came then',
  diary.milestones
    .toSorted((a, b) => b.wait.minutes - a.wait.minutes)
    .slice(0, 15)
    .map(line),
);
list('Ran short', byCount(diary.shortages));
list('Changed by closing the game', diary.losses);
list('Paid otherwise than shown', [...diary.gaps]);
list('Texts that nobody should read', [...diary.flaws]);
list('Errors', byCount(diary.errors));
