/*
 * Sets up battles for tests: gear builds equipment, openField starts a game whose save already
 * wears it, and place puts a sturdy monster into a battle.
 */
import { EquipInfo } from '../../account/save/AdventureInfo';
import type { SaveUserData } from '../../account/save/SaveUserData';
import type { Headless } from '../../engine/headless/Headless';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { pathData } from '../../restaurant/shop/pathData';
import { openStreet } from '../../restaurant/testing/openStreet';
import { AdventureMonsterGroupData } from '../../tables/AdventureMonsterGroupData';
import { keyValue } from '../../tables/lists';
import type { Adventure } from '../battle/Adventure';
import type { Battle } from '../battle/Battle';
import type { Monster } from '../monsters/Monster';
import { laneMonster } from '../monsters/newMonster';

/** The first piece of gear for a part. */
export function gear(part: number, attack: number, hp: number, extras: [number, number][] = []): EquipInfo {
  const extra = extras.map(([kind, value]) => new keyValue(kind, value));
  // The id holds the part in its hundreds: part 3 becomes 301, and openField reads the 3 back from
  // it to fill part3_equip.
  return new EquipInfo(part * 100 + 1, 1, 1, attack, hp, extra, 1);
}

/** The main field, behind a street with one stall. */
export async function openField(
  worn: EquipInfo[],
  change?: (map: SaveUserData) => void,
): Promise<{ game: Headless; field: Adventure }> {
  const game = await openStreet([1], (map) => {
    const info = map.adventureInfo as unknown as Record<string, EquipInfo>;
    for (const piece of worn) info[`part${Math.floor(piece.id / 100)}_equip`] = piece;
    // Comes after the gear, so a caller may still change what is worn.
    change?.(map);
  });
  return { game, field: GameMgr.Instance.adventure as Adventure };
}

/** Puts a monster of the first point's kind at a place from which it strikes, however harmlessly. */
export function place(battle: Battle, x: number, y: number): Monster {
  const monster = laneMonster(battle, AdventureMonsterGroupData.getDataById(100_000)!);
  const { model, view } = battle;
  const { cfg } = monster.MonsterModel;
  // The path is just as long as the monster's reach, from x down to x − attDistance.
  const movePath = [x, x - cfg.attDistance].map((end) => new pathData({ x: end, y }));
  // Both health values get the same number, so the monster starts unhurt.
  Object.assign(monster.MonsterModel, { movePath, realHp: sturdy, base_hp: sturdy, base_attack: 0 });
  model.monstersArray.push(monster);
  model.monstersEnableArray.push(monster);
  monster.load(view.monsterRoot);
  return monster;
}

/**
 * The constant may stand below place, which reads it only when called, after the module has been
 * evaluated.
 */
const sturdy = 1e6;
