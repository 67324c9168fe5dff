/*
 * Checks parsed rows against known cells of the design tables, which are loaded once before all
 * tests. Getters that depend on the player's progress read a saved game through
 * `readSavedGameFrom`, so a test puts its own in place before asking, and a new game is set again
 * afterwards. The expected values are the tables' own numbers, so an edit of the design data can
 * fail a test while the code is unchanged.
 */
import { afterEach, beforeAll, describe, expect, test } from 'vitest';
import { services } from '../core/services';
import { AttConfigData } from './AttConfigData';
import { ChefConfigData } from './ChefConfigData';
import { ConsumeConfigData } from './ConsumeConfigData';
import { FacilitiesConfigData } from './FacilitiesConfigData';
import { FoodConfigData } from './FoodConfigData';
import { GlobalConfigData } from './GlobalConfigData';
import { GuestConfigData } from './GuestConfigData';
import { LangData } from './LangData';
import { MarketConfigData } from './MarketConfigData';
import { MenuConfigData } from './MenuConfigData';
import { MergePointConfigData } from './MergePointConfigData';
import { ShopLevelConfigData } from './ShopLevelConfigData';
import { readSavedGameFrom } from './savedGame';
import { loadTables } from './testing';

const newGame = { menus: [], chefs: [], saveSign: { isFirstRound: true } };

beforeAll(() =>
  loadTables(
    ...[
      'Att',
      'Chef',
      'Consume',
      'Facilities',
      'Food',
      'Global',
      'Guest',
      'language',
      'Market',
      'MergePoint',
    ],
    ...['ShopLevel', 'Ware'],
  ),
);
afterEach(() => readSavedGameFrom(() => newGame));

describe('the global numbers', () => {
  // A threshold counts as soon as it is reached: 39 still gives -20, 40 gives -10. A share below
  // every threshold would get the index -1 + 1 = 0, so the list of effects needs one entry more
  // than the list of thresholds.
  test.each([
    [0, -20],
    [39, -20],
    [40, -10],
    [60, 0],
    [89, 15],
    [90, 25],
    [100, 25],
  ])('a share of %i good reviews changes prices by %i percent', (share, bonus) => {
    expect(GlobalConfigData.getEvaBuff(share)).toBe(bonus);
  });

  test('lists come out parsed', () => {
    expect([...GlobalConfigData.getDefaultFoodNum()]).toEqual([
      [7, 25],
      [6, 15],
      [2, 15],
    ]);
    // Kinds are counted up from 11 by position, so the seventh weight, 5, belongs to kind 11 + 6 =
    // 17.
    expect([...GlobalConfigData.getG_SuperAtt()].map(String)).toEqual([
      ...['11,0.3', '12,1', '13,1', '14,0.3', '15,1', '16,1', '17,5'],
    ]);
    // Both getters read the same row: the advert-free pass takes its first item, the month card
    // its second.
    expect([GlobalConfigData.getadReward(), GlobalConfigData.getMonthReward()]).toEqual([
      [2, 688],
      [2, 188],
    ]);
    expect(GlobalConfigData.getDoubleBenefitTime()).toBe(360_000);
  });

  test('the sign-in rewards change after the first round', () => {
    expect(GlobalConfigData.getNormalSignData()[0]).toBe('1-0-100');
    // The saved game is asked on each call, so the same getter now reads row 47 instead of row 15.
    readSavedGameFrom(() => ({ ...newGame, saveSign: { isFirstRound: false } }));
    expect(GlobalConfigData.getNormalSignData()[0]).toBe('11-0-1');
    expect(GlobalConfigData.getSignShowData()).toEqual(['7-0-38', '27-0-100']);
  });
});

describe('recipes', () => {
  test('list columns come out as numbers', () => {
    const recipe = MenuConfigData.getDataById(1003)!;
    expect(recipe).toMatchObject({ baseUPConsume: 11, levelUpConsume: 22, _rankValue: [0.6, 1, 1.2, 3] });
    // This holds only while no material is named twice: the map would merge the two, the list
    // would keep both.
    expect(recipe.makeConsumeIdList).toEqual([...recipe.materialConsumeMap.keys()]);
    expect(FoodConfigData.getShop1FoodData().map(({ id }) => id)).toEqual([
      1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11,
    ]);
  });

  test('a random one is known and of the stall, else the first in the book', () => {
    readSavedGameFrom(() => ({
      ...newGame,
      menus: [
        { id: 1003, isUnlock: true },
        { id: 2004, isUnlock: false },
        { id: 3009, isUnlock: true },
      ],
    }));
    // Each stall has at most one unlocked recipe here, which makes the random choice certain.
    // Recipe 2004 is locked, so stall 2 has no candidate and gets the first row, 1001.
    expect([1, 2, 3].map((stall) => MenuConfigData.getRanMenuByStallId(stall)!.id)).toEqual([
      1003, 1001, 3009,
    ]);
    expect(MenuConfigData.getRanMenuByType(1, [2, 3])!.id).toBe(3009);
    // The choice by kind has no such fallback: without a candidate it gives undefined.
    expect(MenuConfigData.getRanMenuByType(1, [2])).toBeUndefined();
  });
});

describe('facilities', () => {
  test('stars, steps and prices come out parsed', () => {
    expect(FacilitiesConfigData.getDataById(3)).toMatchObject({
      menus: [3001, 3002, 3003, 3004, 3005, 3006],
      _maxlv: 3,
      _rankValue: [50, 100, 200],
      _rankLevel: [10, 10, 20],
      _rankGold: [1, 2, 5],
    });
    expect(FacilitiesConfigData.getDataById(1)!.getUnlockConsume()).toBe('0');
    expect(FacilitiesConfigData.getAllDecorateNeedData().map(({ id }) => id)).toEqual([
      ...[1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11],
    ]);
  });

  test('prices and attributes are found by their set and level', () => {
    // List and level may be given as numbers or as texts; level 201 is past the end of this list
    // and finds nothing.
    expect(ConsumeConfigData.getConsumeData(2001, 1)).toMatchObject({ type: '1', typeValue: '8' });
    expect(ConsumeConfigData.getConsumeData('2001', '200')!.typeValue).toBe('21235');
    expect(ConsumeConfigData.getConsumeData(2001, 201)).toBeUndefined();
    expect(AttConfigData.getAttData(201, 0)!.typeValue).toBe('');
    expect(AttConfigData.getAttData(99, 1)).toMatchObject({ attType: '4|13|14', typeValue: '5|3500|3500' });
  });

  test('each level of a facility costs more than the one before', () => {
    for (const list of [2001, 2002, 2003, 2004, 2005, 2006])
      for (let level = 2; level <= 200; level++) {
        const [before, now] = [level - 1, level].map(
          (l) => ConsumeConfigData.getConsumeData(list, l)!.typeValue,
        );
        // Prices are stored as texts, so they are converted before comparing; the message names
        // the list and level that failed.
        expect(Number(now), `list ${list}, level ${level}`).toBeGreaterThan(Number(before));
      }
  });
});

test('shop levels, markets and guests have their lists parsed', () => {
  expect(ShopLevelConfigData.getDataById(2)).toMatchObject({
    eatTimeMin: 1,
    eatTimeMax: 1,
    rewardList: ['2-0-5', '9-0-10'],
    unlockFunc: [2, 9, 26],
    attLevel: ['12-0-500', '4-0-7'],
  });
  expect(MarketConfigData.getDataById(1)).toMatchObject({
    _fieldType: [1, 2, 3, 3, 3, 3],
    _scoreList: [4, 6, 9, 14],
    _discountList: [100, 95, 90, 80],
  });
  expect(MergePointConfigData.getDataById(1)!.layOutList).toEqual([1, 0, 1, 1, 1, 0, 1, 0, 1]);
  expect(GuestConfigData.getDataById(1)).toMatchObject({
    _loveWares: [1003, 1005, 3003, 4006, 5004, 6017],
    _storyIdList: [2011010, 2012010, 2013010],
    _storyOpenList: [3, 6, 9],
  });
  // The parsed list is [0] here, not empty, so its length does not tell whether a guest has
  // favourites.
  expect(GuestConfigData.getDataById(999)!._loveWares).toEqual([0]);
});

// A skin that is not owned and one with 0 stars both give level 1 and no next level. With 3 stars
// the level is 3 and the next 4, while 10 stars have nothing above them.
test.each([
  { stars: undefined, now: 1, next: undefined },
  { stars: 0, now: 1, next: undefined },
  { stars: 3, now: 3, next: 4 },
  { stars: 10, now: 10, next: undefined },
])('the adventure skill of a chef skin with $stars stars', ({ stars, now, next }) => {
  const skins = stars === undefined ? [] : [{ id: 101, startLevel: stars }];
  readSavedGameFrom(() => ({ ...newGame, chefs: [{ id: 1, skins }] }));
  const skin = ChefConfigData.getDataById(101)!;
  expect(skin.getSkillNum()).toMatchObject({ attId: 3101, attLevel: now });
  expect(skin.getNextSkillNum()?.attLevel).toBe(next);
});

test('a text follows the language of the moment', () => {
  // Built once and read under four languages: the column is chosen inside `getDesc`, not when the
  // row is made.
  const stall = new LangData(100005);
  const read = (language: string, row = stall) => {
    Object.assign(services, { language: { current: language } });
    return row.getDesc();
  };
  expect(['zh', 'tw', 'en', 'th'].map((language) => read(language))).toEqual([
    ...['咔嚓酥脆油锅摊', '咔嚓酥脆油鍋攤', 'Deep-fry', 'Deep-fry'],
  ]);
  // Only a language without a column falls back to English; a text absent from an existing column
  // comes out empty.
  expect(read('tw', new LangData(100105))).toBe('');
  expect(read('zh', new LangData(120101))).toBe('');
});
