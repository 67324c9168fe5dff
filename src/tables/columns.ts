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

export function toRows({ ids, columns }: TableColumns): TableJson {
  const cells = Object.entries(columns);
  const table: Record<string, Row> = {};
  for (const [i, id] of ids.entries()) {
    const row: Record<string, Cell> = {};
    for (const [name, column] of cells) {
      const cell = column[i];
      if (cell !== null) row[name] = cell;
    }
    table[id] = row;
  }
  return table;
}
