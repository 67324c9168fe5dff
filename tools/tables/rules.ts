import type { Row, TableJson } from '../../src/tables/JsonUtil';

export type Tables = Readonly<Record<string, TableJson>>;

/** Says what is wrong with a value, or nothing when it is right. */
export type Rule = (value: string, tables: Tables, row: Row) => string | undefined;

function firstOf<T>(items: readonly T[], problem: (item: T, index: number) => string | undefined) {
  for (const [index, item] of items.entries()) {
    const found = problem(item, index);
    if (found) return found;
  }
}

/** The value is the id of a row. */
export const idOf =
  (table: string): Rule =>
  (value, tables) =>
    tables[table]?.[value] ? undefined : `${table} has no row ${value || '(empty)'}`;

/** The value stands in this column of some row. */
export const valueIn =
  (table: string, column: string): Rule =>
  (value, tables) =>
    Object.values(tables[table] ?? {}).some((row) => String(row[column]) === value)
      ? undefined
      : `${table} has no row with the ${column} ${value}`;

export const textId = idOf('language');

/** "0" and the empty text stand for none. */
export const optional =
  (rule: Rule): Rule =>
  (value, tables, row) =>
    value === '0' || value === '' ? undefined : rule(value, tables, row);

export const listOf =
  (separator: string, rule: Rule): Rule =>
  (value, tables, row) =>
    firstOf(value.split(separator), (item) => rule(item, tables, row));

/** The list has as many items as the list of another column. */
export const asLongAs =
  (column: string): Rule =>
  (value, _, row) =>
    value.split('|').length === String(row[column]).split('|').length
      ? undefined
      : `not as many items as ${column}`;

const placeholders = (text: string) => [...new Set(text.match(/\{\d+\}/g))].sort().join();

/** A translation leaves room for the same values as the text it translates. */
export const samePlaceholders: Rule = (value, _, row) =>
  placeholders(value) === placeholders(String(row.chs)) ? undefined : 'has other placeholders than chs';

/** The first number is a kind from 1 to `last`; the kind says what the numbers after it refer to. */
export const kindAndValues =
  (last: number, references: Readonly<Record<number, readonly (Rule | null)[]>>): Rule =>
  (value, tables, row) => {
    const [kind, ...values] = value.split('-').map(Number);
    if (values.length === 0 || [kind, ...values].some(Number.isNaN)) return `"${value}" is not kind-a-b`;
    if (kind < 1 || kind > last) return `"${value}" has the unknown kind ${kind}`;
    return firstOf(references[kind] ?? [], (rule, index) => rule?.(String(values[index]), tables, row));
  };

/** The levels that "Consume" or "Att" has for each of its lists, found once per table. */
const ladders = new WeakMap<TableJson, Set<string>>();

/** Every level from `first` to the one that the row asks for has its row under this list id. */
export const levelsOf =
  (table: 'Consume' | 'Att', first: number, last: (row: Row) => number): Rule =>
  (value, tables, row) => {
    const rows = tables[table] ?? {};
    let levels = ladders.get(rows);
    if (!levels) {
      const [list, level] = table === 'Att' ? ['attId', 'attLevel'] : ['consumeId', 'consumeLevel'];
      levels = new Set(Object.values(rows).map((entry) => `${entry[list]}-${entry[level]}`));
      ladders.set(rows, levels);
    }
    for (let level = first; level <= last(row); level++)
      if (!levels.has(`${value}-${level}`)) return `${table} list ${value} has no level ${level}`;
  };
