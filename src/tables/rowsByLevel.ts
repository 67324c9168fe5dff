/** Finds the row of a set and a level at once; where a pair stands twice, the first row counts. */
export function rowsByLevel<T>(rowsNow: () => readonly T[], keyOf: (row: T) => readonly [number, number]) {
  let rows: readonly T[] = [];
  let index = new Map<number, Map<number, T>>();

  return (set: number | string, level: number | string): T | undefined => {
    if (rows !== rowsNow()) {
      rows = rowsNow();
      index = new Map();
      for (const row of rows) {
        const [rowSet, rowLevel] = keyOf(row);
        const levels = index.get(rowSet) ?? new Map<number, T>();
        index.set(rowSet, levels);
        if (!levels.has(rowLevel)) levels.set(rowLevel, row);
      }
    }
    return index.get(Number(set))?.get(Number(level));
  };
}
