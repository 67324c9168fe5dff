import { GameTool } from '../../core/GameTool';
import type { Point } from '../../engine/scene/Node';
import type { Monster } from '../monsters/Monster';

/** Whom a piece of gear goes for. */
export enum SearchEnemyType {
  nearest = 1,
  maxHp = 2,
  farthest = 3,
  minHp = 4,
}

/** How far the hero reaches. */
const attackRadius = 650;

interface Found {
  monster: Monster;
  distance: number;
}

const order: Readonly<Record<SearchEnemyType, (a: Found, b: Found) => number>> = {
  [SearchEnemyType.nearest]: (a, b) => a.distance - b.distance,
  [SearchEnemyType.farthest]: (a, b) => b.distance - a.distance,
  [SearchEnemyType.maxHp]: (a, b) => hp(b) - hp(a),
  [SearchEnemyType.minHp]: (a, b) => hp(a) - hp(b),
};
const hp = ({ monster }: Found) => monster.MonsterModel.realHp;

/** The monsters within reach of the hero. */
function inReach(monsters: readonly Monster[], hero: Point): Found[] {
  return monsters.flatMap((monster) => {
    const distance = GameTool.getDistance(monster.MonsterView!.node, hero);
    return distance < attackRadius ? { monster, distance } : [];
  });
}

/** Up to `count` monsters, the best by the rule first. With `strikersFirst`, whoever has struck him comes before any rule. */
export function getNearest(
  monsters: readonly Monster[],
  hero: Point,
  count: number,
  rule: SearchEnemyType,
  strikersFirst = false,
): Monster[] {
  const found = inReach(monsters, hero);
  const strikers = strikersFirst ? found.filter(({ monster }) => monster.MonsterModel.hasAttack) : [];
  // Among equals the monster that came first is taken, but among equally weak ones the one that came last.
  if (rule === SearchEnemyType.minHp) found.reverse();
  const best = strikers.length >= count ? strikers : found.sort(order[rule]);
  return best.slice(0, count).map(({ monster }) => monster);
}
