/*
 * Compares the art that is asked for with the art that the bundles hold. Wanted paths come from
 * two sides: the rows of the design tables, turned into paths by one function per table, and the
 * string literals in the source code. Table paths are complete and must match exactly, while a
 * path from code may be just the start of a longer one.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { BundleIndex } from '../src/engine/services/BundleIndex';
import { type Row, rowsOf } from './kit/tables';
import { filesBelow, root } from './pipeline/files';

/** The pictures and figures that each row of a design table is shown with. */
const byRow: Record<string, (row: Row, id: string) => string[]> = {
  Ware: (_, id) => [`texture/foodIcon/food_${id}`, `texture/ware_small/food_${id}s`],
  // Pads the id to two digits: 7 gives goods07, 12 stays goods12.
  Food: (_, id) => [`texture/shicaiIcon/goods${id.padStart(2, '0')}`],
  WareSummary: ({ icon }) => [`texture/MenuView/shu${icon}`],
  ChefSummary: ({ icon }) => [`texture/ChefView/level${icon}`],
  Event: ({ pngRes }) => [`texture/GuestEventView/${pngRes}`],
  Decoration: (_, id) => [`texture/DecorateView/zh_kapai${id}`],
  AdventureEquip: (_, id) => [`texture/equipIcon/equip_${id}`],
  Treasure: (_, id) => [`texture/treasureIcon/treasure_${id}`, `texture/treasureIconSmall/treasure_${id}`],
  Chef: ({ facilitieId, spineName }, id) => [
    `texture/chefSkinIcon/${id}`,
    `texture/chefSkinHeadIc/${id}`,
    `texture/adventureViewMain/head/${id}`,
    `texture/chefSkinChipIcon/sp_${id}`,
    `spine/chef/${facilitieId}/${spineName}/${spineName}_up`,
    `spine/chef/${facilitieId}/${spineName}/${spineName}_down`,
  ],
  // Guests of another type ask for nothing here.
  Guest: ({ type }, id) =>
    type === 1
      ? [`texture/guestIcon/guest_${id}`, `texture/guestHead/gk_${id}`, `spine/guest/${id}/guest_${id}`]
      : [],
  Shopkeeper: ({ spineName }, id) => [
    `texture/keeperIcon/shopkeeper_${id}`,
    `spine/${spineName}/${spineName}`,
  ],
  AdventureMasters: ({ spineName }, id) => [
    `texture/masterIc/am_master${id}`,
    `spine/am_master/${spineName}`,
  ],
  AdventureMonster: ({ monsterModel }) => [`spine/guest/${monsterModel}/guest_${monsterModel}`],
  Market: (_, id) => [`spine/am_marketRole${id}/am_marketRole${id}`],
};

/** Names every picture and figure that a table or the code asks for and no bundle has. */
export function missingArt(indexes: BundleIndex[]): string[] {
  const drawn = indexes.flatMap(({ frames, data }) => [...Object.keys(frames), ...Object.keys(data)]);
  const known = new Set(drawn);
  // Two rows or two source files may ask for the same path, so the list is freed of duplicates
  // before it is sorted.
  const missing = [
    ...pathsOfTables().filter((path) => !known.has(path)),
    ...pathsOfCode().filter((path) => !known.has(path) && !drawn.some((other) => begins(other, path))),
  ];
  return [...new Set(missing)].sort();
}

/** The code may add an id to a path's fixed start; then at least one picture must go on from there. */
function begins(path: string, start: string): boolean {
  // After a slash or underscore anything may follow; otherwise a digit must. So "icon/level" is
  // met by "icon/level3" but not by "icon/levels".
  return path.startsWith(start) && (/[/_]$/.test(start) || /^\d/.test(path.slice(start.length)));
}

function pathsOfTables(): string[] {
  return Object.entries(byRow).flatMap(([table, pathsOf]) =>
    rowsOf(table).flatMap(([id, row]) => pathsOf(row, id)),
  );
}

function pathsOfCode(): string[] {
  // Reads the code as text. A match stops at a quote, blank or dollar sign, so
  // `texture/MenuView/shu${icon}` yields texture/MenuView/shu. A path with a placeholder right
  // after "texture/" is not found, and files with "test" anywhere in their path are passed over.
  return filesBelow(join(root, 'src'))
    .filter((file) => /\.tsx?$/.test(file) && !/test/i.test(file))
    .flatMap((file) => [...readFileSync(file, 'utf8').matchAll(/['"`]((?:texture|spine)\/\w[^'"`$\s]*)/g)])
    .map(([, path]) => path);
}
