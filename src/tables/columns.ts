import type { Cell, Row, TableJson } from './JsonUtil';

/** A table as the game ships it: each column's name once, not once a row. A missing cell is null. */
export interface TableColumns {
  ids: number[];
  columns: Record<string, (Cell | null)[]>;
}

export function toColumns(table: TableJson): TableColumns {
  const rows = Object.values(table);
  const names = new Set(rows.flatMap((row) => Object.keys(row)));
  const column = (name: string) => rows.map((row) => row[name] ?? null);
  return {
    ids: Object.keys(table).map(Number),
    columns: Object.fromEntries([...names].map((name) => [name, column(name)])),
  };
}

/** All tables are unfolded while the player waits: plain loops take half the time of iterators. */
export function toRows({ ids, columns }: TableColumns): TableJson {
  const names = Object.keys(columns);
  const cells = Object.values(columns);
  const table: Record<string, Row> = {};
  for (let i = 0; i < ids.length; i++) {
    const row: Record<string, Cell> = {};
    for (let j = 0; j < names.length; j++) {
      const cell = cells[j][i];
      if (cell !== null) row[names[j]] = cell;
    }
    table[ids[i]] = row;
  }
  return table;
}
