/*
 * Checks the parsed columns and lookups of the adventure tables against real rows, so a change in
 * the table data can fail these tests as well as a change in the code. The tables are loaded once
 * for all tests, while the language service is set anew before each, because some names and
 * descriptions depend on it.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { services } from '../core/services';
import { AdventureDrawConfigData } from './AdventureDrawConfigData';
import { AdventureLevelConfigData } from './AdventureLevelConfigData';
import { AdventureMasterConfigData } from './AdventureMasterConfigData';
import { AdventureMonsterAttConfigData } from './AdventureMonsterAttConfigData';
import { AdventureMonsterConfigData } from './AdventureMonsterConfigData';
import { AdventureMonsterGroupData } from './AdventureMonsterGroupData';
import { AdventurePointConfigData } from './AdventurePointConfigData';
import { AdventureRotConfigData } from './AdventureRotConfigData';
import { RobotUserNameConfigData } from './RobotUserNameConfigData';
import { loadTables } from './testing';

// The listed names get the prefix Adventure; the last two tables are loaded under their own names.
beforeAll(() =>
  loadTables(
    ...['Draw', 'Level', 'Masters', 'Monster', 'MonsterAtt', 'MonsterGroup', 'Point', 'Rot'].map(
      (name) => `Adventure${name}`,
    ),
    'UserName',
    'language',
  ),
);

beforeEach(() => {
  // A new object each time keeps the switch to 'en' in the last test from reaching another one.
  services.language = {
    current: 'zh',
    // Fills in the first '{0}' alone, which is enough for the bonus texts checked here.
    getLangString: (text: string, value: unknown) => text.replace('{0}', String(value)),
  } as typeof services.language;
});

test('a point keeps its groups, rewards and bonus ready to use', () => {
  const point = AdventurePointConfigData.getDataById(10)!;
  expect(point.monsters).toEqual([100051, 200051, 300051]);
  expect(point.passReward).toEqual(['7-0-10', '4-0-86', '28-0-1']);
  expect(point.idleRewarRatedArray).toEqual([100, 10, 20]);
  // Row 10 has '0' in its bonus column, so there is no pair; row 10001 has one.
  expect(point.pointMasterBuff).toBeUndefined();
  expect(AdventurePointConfigData.getDataById(10001)!.pointMasterBuff).toEqual({ key: 39, value: 500 });
  // An unknown id gives undefined instead of throwing.
  expect(AdventurePointConfigData.getDataById(10000)).toBeUndefined();
});

test('a monster takes its strength from its kind and its level', () => {
  const monster = AdventureMonsterConfigData.getDataById(1101)!;
  const level = AdventureMonsterAttConfigData.getDataByAttIdAndLv(monster.attId, 2)!;
  // Health is the level's `att2` times the monster's own factor, rounded down to compare whole
  // numbers.
  expect(Math.floor(level.getAttNumByType(2) * monster.hpCorrectNum)).toBe(1447);
  expect(monster.damageCorrectNum).toBe(1.2);
  expect(monster.secondeAttCorect).toEqual([
    { key: 11, value: 2 },
    { key: 14, value: 2 },
  ]);
  // Monster 1 has no second correction, which must give an empty list and not a broken pair.
  expect(AdventureMonsterConfigData.getDataById(1)!.secondeAttCorect).toEqual([]);
  // Set 1 has no level 401, and the lookup does not fall back to a lower one.
  expect(AdventureMonsterAttConfigData.getDataByAttIdAndLv(1, 401)).toBeUndefined();
  expect(AdventureMonsterGroupData.getDataById(200050)!.monsters).toEqual([2, 4, 9, 10]);
});

test('an attribute that monsters lack counts as nothing and is reported', () => {
  // Silences the expected error and counts it at the same time.
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  // Attribute columns exist for 1, 2 and 11 to 16, so 17 is missing.
  expect(AdventureMonsterAttConfigData.getDataById(5)!.getAttNumByType(17)).toBe(0);
  expect(report).toHaveBeenCalledOnce();
  report.mockRestore();
});

test('a master tells its bonuses', () => {
  const master = AdventureMasterConfigData.getDataById(4)!;
  expect(master.attArray).toEqual([
    { key: 39, value: 3000 },
    { key: 12, value: 800 },
  ]);
  // Index 5 is the sixth name in the text.
  expect(master.aniNames[5]).toBe('rectangle1');
  expect(master.getUseSkillDesc()).toBe('炖盅武器的推走概率+15.00%');
  // A second master with another attribute shows that the wording follows the pair's key.
  expect(AdventureMasterConfigData.getDataById(9)!.getUseSkillDesc()).toBe('减伤+15.00%');
});

test('levels, hammers and opponents', () => {
  expect(AdventureLevelConfigData.getDataById(11)!.levelRangeKeyValue).toEqual({ key: -1, value: 1 });
  expect(AdventureDrawConfigData.getLastId()).toBe(16);
  // The comparison includes the order, so rows must come back as they stand in the table, ids 1 to
  // 50.
  expect(AdventureRotConfigData.getRotsByRank(1).map(({ id }) => id)).toEqual(
    Array.from({ length: 50 }, (_, index) => index + 1),
  );
  // No row has rank 7.
  expect(AdventureRotConfigData.getRotsByRank(7)).toEqual([]);
  // Bonus values may have decimals and must not be rounded to whole numbers.
  expect(AdventureRotConfigData.getDataById(1)!.buffs[6]).toEqual({ key: 133, value: 1.0739 });
});

test('opponents write their names in the traditional script for all but simplified Chinese', () => {
  const name = RobotUserNameConfigData.getDataById(2)!;
  expect(name.getDesc()).toBe(name.ch);
  services.language.current = 'en';
  // The same row object answers differently now, since getDesc reads the language at each call.
  expect(name.getDesc()).toBe(name.tw);
  // Without a difference between the two spellings, the checks above would prove nothing.
  expect(name.tw).not.toBe(name.ch);
});
