/*
 * Small tables are put in place of the real ones, then icons and names of rewards are asked for by
 * type. An icon comes from the type and its values alone, while a name also needs the language
 * texts and the rows put in here.
 */
import { beforeAll, beforeEach, expect, it } from 'vitest';
import { DropType } from '../core/enums/DropType';
import { LanguageManager } from '../core/language/LanguageManager';
import { services } from '../core/services';
import { JsonUtil } from '../tables/JsonUtil';
import { GameResPath } from './GameResPath';

/**
 * Texts of reward types stand at 700000 + type * 100, those of equipment kinds at 710000 + kind; 1
 * to 3 are names the rows below point to.
 */
const texts: Record<number, string> = {
  702300: '铁锤',
  701500: '{1}级{0}装备',
  701600: '{1}{0}',
  702100: '{0}{1}',
  710004: '烤炉',
  1: '精良',
  2: '大厨',
  3: '神炉',
};

beforeAll(() => {
  JsonUtil.put(
    'language',
    Object.fromEntries(Object.entries(texts).map(([id, chs]) => [id, { chs, tw: '', en: '' }])),
  );
  JsonUtil.put('AdventureEquipRank', { 5: { name: 1 } });
  JsonUtil.put('AdventureMasters', { 7: { name: 2, skinAtt: '', skinUseAtt: '', attName: '' } });
  JsonUtil.put('AdventureEquip', { 401: { name: 3, superAttType: '', superAttLimit: '' } });
  JsonUtil.put('Ware', {});
});

// With 'zh' the `chs` column is read, the only one filled here.
beforeEach(() => {
  services.language = new LanguageManager();
  services.language.current = 'zh';
});

it.each([
  [DropType.shopGold, [], 'texture/common/item/ic_igold'],
  [DropType.guestSkin, [4, 1], 'texture/masterIc/am_master4'],
  [DropType.assignedEquip, [203], 'texture/equipIcon/equip_203'],
  [DropType.randomEquipByType, [4], 'texture/common/suijizhuangbei4'],
  [DropType.shopKeeper, [1, 3], 'texture/keeperIcon/shopkeeper_3'],
  [DropType.menu, [1001, 1], ''],
  [999, [], ''],
])('the icon of reward type %d with %j is %s', (type, values, path) => {
  expect(GameResPath.getDropIcByType(type, values)).toBe(path);
});

// The count is not always a number of things: 25 is a level, 5 with item 401 a rank, and 4 a kind,
// read from text 710004.
it.each([
  [DropType.hammer, 0, 5, '铁锤'],
  [DropType.guestSkin, 7, 1, '大厨'],
  [DropType.randomEquipByLevel, 5, 25, '25级精良装备'],
  [DropType.assignedEquip, 401, 5, '精良神炉'],
  [DropType.randomEquipByType, 5, 4, '精良烤炉'],
  [DropType.menu, 999, 1, ''],
  [DropType.treasure, 101, 1, ''],
])('reward type %d with item %d and count %d is called "%s"', (type, rewardId, rewardNum, name) => {
  expect(GameResPath.getDropNameByType({ type, rewardId, rewardNum })).toBe(name);
});
