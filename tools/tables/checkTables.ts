/*
 * Checks a folder of JSON tables against the columns that the row classes declare and against the
 * reference rules, and gathers the problems as lines of text. All tables are loaded before the
 * first row is checked, because a rule may look into other tables. The generators hand their
 * findings upwards as pairs of column and problem, and checkTables puts table and row in front. An
 * empty result means that nothing was found, while a file that is not valid JSON throws.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import type { Cell, Row, TableJson } from '../../src/tables/JsonUtil';
import { ladders, optionalColumns, references, words } from './references';
import type { Tables } from './rules';

/**
 * Resolved from this module's own address, so the classes are found from any working directory.
 */
const classFolder = fileURLToPath(new URL('../../src/tables', import.meta.url));

/**
 * The value beside each column is a sample: only its type is compared with the cells.
 */
type Columns = Readonly<Record<string, Cell>>;

/** The columns that the game's row classes declare, by table name. */
async function declaredColumns(): Promise<Map<string, Columns>> {
  const columns = new Map<string, Columns>();
  // Test files are left out because importing one would run it.
  const files = readdirSync(classFolder).filter((file) => file.endsWith('.ts') && !file.includes('.test.'));
  for (const file of files) {
    const module: Record<string, unknown> = await import(pathToFileURL(join(classFolder, file)).href);
    for (const { TableName, columns: declared } of Object.values(module) as {
      TableName?: string;
      columns?: Columns;
    }[])
      if (TableName && declared) columns.set(TableName, declared);
  }
  return columns;
}

function readTables(folder: string): Tables {
  const files = readdirSync(folder).filter((file) => file.endsWith('.json'));
  return Object.fromEntries(
    files.map((file) => [basename(file, '.json'), JSON.parse(readFileSync(join(folder, file), 'utf8'))]),
  );
}

/** One number, or several with a separator between any two. */
const numbers = /^(-?\d+(\.\d+)?([|,-](?=[\d-]))?)*$/;

/**
 * A declared column yields one problem at most: missing, else of the wrong type, else not numeric.
 * With a text column, "84|l7" gets as far as the last check and fails there, while the empty text
 * passes.
 */
function* columnProblems(
  name: string,
  row: Row,
  columns: Columns,
): Generator<[column: string, problem: string]> {
  for (const [column, kind] of Object.entries(columns)) {
    if (!(column in row)) {
      if (!optionalColumns[name]?.includes(column)) yield [column, 'is missing'];
    } else if (typeof row[column] !== typeof kind) yield [column, `is not a ${typeof kind}`];
    else if (!words[name]?.includes(column) && !numbers.test(String(row[column])))
      yield [column, `"${row[column]}" is no list of numbers`];
  }
  for (const column of Object.keys(row))
    if (!(column in columns)) yield [column, 'is no column of this table'];
}

function* rowProblems(name: string, id: string, table: TableJson, columns: Columns, tables: Tables) {
  const row = table[id];
  yield* columnProblems(name, row, columns);
  for (const [column, rule] of Object.entries(references[name] ?? {})) {
    // Cells are passed on as text, so 1001 and "1001" meet the same rule. An absent column is
    // skipped, as there is no value to look up.
    const problem = column in row && rule(String(row[column]), tables, row);
    if (problem) yield [column, problem];
  }
  // Ids that leave 1 when divided by 10000 start a run and need no predecessor. Without row 200,
  // only 201 is reported; 202 still has 201 before it.
  if (ladders.includes(name) && Number(id) % 10000 !== 1 && !table[Number(id) - 1])
    yield ['id', 'follows a gap in the ladder'];
}

/** All that is broken in a folder of design tables, one line each: table, row, column and what is wrong. */
export async function checkTables(folder: string): Promise<string[]> {
  const tables = readTables(folder);
  const declared = await declaredColumns();
  const problems: string[] = [];
  for (const [name, columns] of declared) {
    const table = tables[name];
    if (!table) problems.push(`${name}: the table is missing`);
    else
      for (const id of Object.keys(table))
        for (const [column, problem] of rowProblems(name, id, table, columns, tables))
          problems.push(`${name} ${id} ${column}: ${problem}`);
  }
  // The other direction: a file in the folder that no class declares.
  for (const name of Object.keys(tables))
    if (!declared.has(name)) problems.push(`${name}: no row class reads this table`);
  return problems;
}
