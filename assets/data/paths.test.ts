/*
 * Checks the route tables that lie beside it as JSON. One set of tests runs for each of the two
 * shop streets, with the number of stalls, of stalls on the left and of layers as its measure; a
 * last test looks at the monsters' lanes.
 */
import { readFileSync } from 'node:fs';
import { describe, expect, it } from 'vitest';

interface RouteNode {
  isCheckPos: boolean;
  checkId: number;
  sortIndex: number;
  pos: { x: number; y: number; z: number };
}
interface ShopPaths {
  rootPath: RouteNode[];
  foodPath: RouteNode[];
  queuePath: { stallId: number; pos: RouteNode['pos'] }[];
}

const read = (name: string) => JSON.parse(readFileSync(`${import.meta.dirname}/${name}.json`, 'utf8'));

// `left` is the highest stall number on the left side, and `layers` the bound that a guest node's
// sortIndex must stay under.
describe.each([
  { name: 'shop1Path', stalls: 4, left: 2, layers: 5 },
  { name: 'shop2Path', stalls: 6, left: 3, layers: 7 },
])('$name', ({ name, stalls, left, layers }) => {
  const paths: ShopPaths = read(name);
  const ids = Array.from({ length: stalls }, (_, i) => i + 1);

  it('leads guests and plates past every stall once, in the order of the stalls', () => {
    for (const route of [paths.rootPath, paths.foodPath]) {
      // Comparing the whole list catches a stall that is missing, doubled or out of turn.
      expect(route.filter((node) => node.isCheckPos).map((node) => node.checkId)).toEqual(ids);
      // `>` binds before `===`: a node is a check position exactly when its checkId is above 0.
      expect(route.every((node) => node.isCheckPos === node.checkId > 0)).toBe(true);
    }
    expect(paths.rootPath.every((node) => node.sortIndex < layers)).toBe(true);
  });

  it('gives each stall three places on its own side, the head nearest the middle', () => {
    expect(paths.queuePath.map((place) => place.stallId)).toEqual(ids.flatMap((id) => [id, id, id]));
    for (const id of ids) {
      // Multiplying by the side makes distances positive on both: x -120 on the left becomes 120.
      // A place on the wrong side turns negative and fails.
      const side = id <= left ? -1 : 1;
      const distances = paths.queuePath
        .filter((place) => place.stallId === id)
        .map((place) => place.pos.x * side);
      expect(distances.every((distance) => distance > 0)).toBe(true);
      // `sort` works in place, so it gets a copy; sorting the list itself would make the
      // comparison hold for any order. Equal distances pass.
      expect(distances).toEqual([...distances].sort((a, b) => a - b));
    }
  });

  it('begins and ends where both streets do, so that a grown street fits its surroundings', () => {
    // Both streets are held to the same four points, so moving an end in one table means moving it
    // in the other and here.
    const ends = [paths.rootPath, paths.foodPath].map((route) => [route[0]?.pos, route.at(-1)?.pos]);
    expect(ends).toEqual([
      [
        { x: -415.459, y: -177.921, z: 0 },
        { x: 452.232, y: -143.81, z: 0 },
      ],
      [
        { x: -224.386, y: -299.182, z: 0 },
        { x: 200.156, y: -297.075, z: 0 },
      ],
    ]);
  });
});

it('lets monsters come in by three lanes from the right and wander in a box', () => {
  // Here rootPath is a list of paths, not one path as in the shops' tables.
  const { rootPath }: { rootPath: RouteNode[][] } = read('monsterPath');
  expect(rootPath.map((path) => path.length)).toEqual([2, 2, 2, 4]);
  for (const [from, to] of rootPath.slice(0, 3)) expect(from!.pos.x).toBeGreaterThan(to!.pos.x);
});
