/**
 * Plays the restaurant's design tables without a screen and prints how long an active player takes from one
 * shop level to the next, and where copper, materials or hearts run dry: `npx tsx tools/progress.ts [seed]`.
 * Tasks of the adventure count as done on the way, so the later levels take at least what stands here.
 */
import { seededChance, setRandomSource } from '../src/engine/services/random';
import { loadTables } from '../src/tables/testing';
import { play } from './progress/play';
import { tables } from './progress/tables';

loadTables(...tables);
setRandomSource(seededChance(Number(process.argv[2] ?? 1)));

const percent = (share: number) => `${Math.round(share * 100)}%`.padStart(5);

console.log(
  'level   minutes  copper/min  lost  short  recipes  energy  inspiration  room  slowest tasks (minutes)',
);
for (const stage of play()) {
  const { served, lost, earned, short, busy } = stage.diary;
  const slowest = stage.tasks.sort((a, b) => b.minutes - a.minutes).slice(0, 4);
  console.log(
    `${stage.level} to ${stage.level + 1}`.padEnd(6),
    stage.minutes.toFixed(0).padStart(8),
    (earned / stage.minutes).toFixed(0).padStart(11),
    percent(lost / (served + lost)),
    percent(short / busy).padStart(6),
    String(stage.recipes).padStart(8),
    String(stage.energy).padStart(7),
    String(stage.inspiration).padStart(12),
    String(stage.room).padStart(5),
    '',
    slowest.map(({ id, goal, minutes }) => `${id}: ${goal} (${minutes.toFixed(0)})`).join(', '),
  );
}
