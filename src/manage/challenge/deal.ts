import { GameTool } from '../../core/GameTool';
import type { MergePointConfigData } from '../../tables/MergePointConfigData';
import { slots } from './Baskets';

type Cells = (number | null)[];

/** The goods of a new board, the front layer first: of each kind as many as can be cleared. */
export function deal(
  { round, spaceRound, foodTypeList, layOutList }: MergePointConfigData,
  isFirst: boolean,
): Cells[] {
  const baskets = layOutList.filter((place) => place === 1).length;
  const free = Number(spaceRound);
  return Array.from({ length: round }, (_, layer) => {
    const triples = Array.from(
      { length: baskets - free / slots },
      (_, i) => foodTypeList[i] ?? GameTool.randArray(foodTypeList)!,
    );
    const goods = triples.flatMap((kind) => Array<number>(slots).fill(kind));
    return arrange([...goods, ...Array<null>(free).fill(null)], isFirst && layer === 0);
  });
}

/** Lays out the goods of one layer. The first one that a player ever sees shows two of a kind beside the third. */
export function arrange(cells: Cells, isFirst = false): Cells {
  const baskets = cells.length / slots;
  const goods = cells.filter((kind) => kind !== null);
  const chosen = goods.slice(0, isFirst ? baskets + 1 : baskets);
  const rest: Cells = [...goods.slice(chosen.length), ...Array<null>(cells.length - goods.length).fill(null)];
  return cells.map((_, cell) => {
    if (!isFirst) return takeAny(cell % slots === 1 ? chosen : rest);
    if (cell % slots === 0 || cell === 1) return chosen.shift() ?? null;
    return cell === 2 ? (rest.splice(Math.max(0, rest.indexOf(null)), 1)[0] ?? null) : takeAny(rest);
  });
}

function takeAny(pool: Cells): number | null {
  return pool.length ? pool.splice(GameTool.randInt(0, pool.length - 1), 1)[0] : null;
}
