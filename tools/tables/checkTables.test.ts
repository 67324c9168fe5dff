/*
 * Tests the table check twice over: on the real tables, which must pass, and on a temporary copy
 * with planted faults, each of which must be named. The copy is made and spoilt once before the
 * tests, so a single check sees all the faults together. Both the function and the command line
 * around it are tried, the latter in a child process.
 */
import { spawnSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { Cell } from '../../src/tables/JsonUtil';
import { checkTables } from './checkTables';

/**
 * Relative to the working directory, as is the script that run starts, so the tests must be
 * started from the project's root.
 */
const folder = 'assets/config/game';

/** One fault of each sort, and what the check says of it. An undefined cell is left out, an undefined row too. */
const faults: [
  table: string,
  row: number,
  cells: Record<string, Cell | undefined> | undefined,
  problem: string,
][] = [
  ['AdventureEquip', 101, { name: 1 }, 'name: language has no row 1'],
  ['AdventureEquip', 102, { superAttLimit: '100|100' }, 'superAttLimit: not as many items as superAttType'],
  ['AdventurePoint', 3, { pointMonsters: '100050|77' }, 'pointMonsters: AdventureMonsterGroup has no row 77'],
  ['AdventurePoint', 4, { reward: '7-0-5|14-11-1' }, 'reward: AdventureMasters has no row 11'],
  ['AdventurePoint', 6, { idleExp: '70' }, 'idleExp: is not a number'],
  ['AdventurePoint', 7, { idleSilver: undefined }, 'idleSilver: is missing'],
  ['AdventurePoint', 8, { colour: 1 }, 'colour: is no column of this table'],
  ['AdventureLevel', 200, undefined, ''],
  ['Facilities', 12, { attId: 98 }, 'attId: Att list 98 has no level 1'],
  ['Function', 2, { madeType: '9-3-2' }, 'madeType: "9-3-2" has the unknown kind 9'],
  ['Function', 3, { madeType: '6-77-2' }, 'madeType: Guest has no row 77'],
  ['Guest', 1, { loveWares: '1003|9001' }, 'loveWares: Ware has no row 9001'],
  ['Task', 12, { taskJump: 'market' }, 'taskJump: "market" is not kind-a-b'],
  ['Treasure', 1101, { maxStars: 99 }, 'upConsume: Consume list 11001 has no level 15'],
  ['language', 701500, { en: 'Random gear' }, 'en: has other placeholders than chs'],
  ['Ware', 1002, { price: '84|l7' }, 'price: "84|l7" is no list of numbers'],
  ['Ware', 1001, { madeType: 77 }, 'madeType: Facilities has no row 77'],
];

let copy: string;

beforeAll(() => {
  copy = mkdtempSync(join(tmpdir(), 'tables-'));
  cpSync(folder, copy, { recursive: true });
  // The file is read anew for each fault, so several faults in one table, such as those of
  // AdventurePoint, add up instead of replacing each other.
  for (const [name, id, cells] of faults) {
    const file = join(copy, `${name}.json`);
    const table = JSON.parse(readFileSync(file, 'utf8'));
    // JSON.stringify drops undefined properties. That is how idleSilver vanishes from its row, and
    // how the whole row 200 of AdventureLevel vanishes from its table.
    table[id] = cells && { ...table[id], ...cells };
    writeFileSync(file, JSON.stringify(table));
  }
});
afterAll(() => rmSync(copy, { recursive: true }));

const run = (...args: string[]) =>
  spawnSync('npx', ['tsx', 'tools/check-tables.ts', ...args], { encoding: 'utf8' });

test('the design tables hold together', () => {
  // An empty stderr is demanded as well as status 0, so even a mere warning there fails the test.
  expect(run()).toMatchObject({ stderr: '', status: 0 });
}, 120_000);

test('each fault is named by table, row and column', async () => {
  const problems = await checkTables(copy);
  // toContain compares whole lines here, for example "Ware 1001 madeType: Facilities has no row
  // 77". The removed row has no cells and no line of its own; it shows only at its successor, 201,
  // checked below.
  for (const [name, id, cells, problem] of faults)
    if (cells) expect(problems).toContain(`${name} ${id} ${problem}`);
  expect(problems).toContain('AdventureLevel 201 id: follows a gap in the ladder');
  expect(run(copy).status).toBe(1);
}, 120_000);
