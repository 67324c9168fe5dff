/*
 * Makes monsters out of table rows and the level of the battle's current point. newMonster fills
 * in what both sorts share, then laneMonster adds the means to fight while idleMonster only marks
 * the wanderer. Neither puts it on the field; that is left to load, which needs the finished
 * model.
 */
import { smc } from '../../account/smc';
import { AdventureMonsterAttConfigData } from '../../tables/AdventureMonsterAttConfigData';
import { AdventureMonsterConfigData } from '../../tables/AdventureMonsterConfigData';
import type { AdventureMonsterGroupData } from '../../tables/AdventureMonsterGroupData';
import type { Battle } from '../battle/Battle';
import { Monster } from './Monster';

const bossType = 2;
/** Points a second of a monster whose table speed is 1. */
const laneSpeed = 50;
const idleSpeed = 25;

function newMonster(battle: Battle, id: number, speed: number): Monster {
  const monster = Monster.create();
  monster.battle = battle;
  const model = monster.MonsterModel;
  const cfg = AdventureMonsterConfigData.getDataById(id)!;
  const attCfg = AdventureMonsterAttConfigData.getDataByAttIdAndLv(
    cfg.attId,
    battle.model.monsterPoint.pointLevel,
  )!;
  // Rounded down: an att2 of 105 with a correction of 1.5 gives 157.
  const hp = Math.floor(attCfg.att2 * cfg.hpCorrectNum);
  Object.assign(model, { cfg, attCfg, base_hp: hp, realHp: hp });
  model.moveSpeed = speed * cfg.move;
  model.size = cfg.size;
  model.isBoss = cfg.type === bossType;
  return monster;
}

/** One that walks a lane to the hero and strikes him. */
export function laneMonster(
  battle: Battle,
  { monsters, monsterRandWeight }: AdventureMonsterGroupData,
): Monster {
  // The weighted draw gives an index, so both lists of the group must keep the same order.
  const id = monsters[smc.account.AccountModel.RandomWeight(monsterRandWeight)];
  const monster = newMonster(battle, id, laneSpeed);
  const model = monster.MonsterModel;
  model.base_attack = Math.floor(model.attCfg.att1 * model.cfg.damageCorrectNum);
  model.attackSpeed = model.cfg.attCd;
  model.initSecondAtt();
  return monster;
}

/** One that wanders about, with neither weapon nor shield. */
export function idleMonster(battle: Battle, id: number): Monster {
  // Its base_attack stays 0 and its list of second attributes empty, so it never parries.
  const monster = newMonster(battle, id, idleSpeed);
  monster.MonsterModel.isIdleMonster = true;
  return monster;
}
