import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { root } from '../pipeline/files';

export type Row = Record<string, string | number>;

/** The design tables that tell who is drawn: the drawings are made anew when one of them changes. */
export const peopleTables = ['Guest', 'Chef', 'AdventureMasters', 'Shopkeeper'] as const;

export const tableFile = (table: string) => join(root, `assets/config/game/${table}.json`);

export function rowsOf(table: string): [id: string, row: Row][] {
  return Object.entries(JSON.parse(readFileSync(tableFile(table), 'utf8')));
}

export const peopleOf = (table: (typeof peopleTables)[number]) => rowsOf(table);
