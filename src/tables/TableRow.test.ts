/*
 * Checks how rows are built from a table and how JsonUtil loads, caches and releases one, using a
 * small Dish table and a mocked asset service. The first group puts the table in place directly;
 * the second goes through the mock, which answers in the column form that toColumns makes.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { services } from '../core/services';
import { toColumns } from './columns';
import { JsonUtil } from './JsonUtil';
import { number, tableRow, text } from './TableRow';

class TableDish extends tableRow('Dish', { price: number, steps: text }) {}

class DishConfigData extends TableDish {
  /**
   * A row without the column gives undefined here, hence the fallback; splitting the empty text
   * then gives a list of one empty string.
   */
  readonly stepList = (this.steps ?? '').split('|');
}

/**
 * The ids stand out of order on purpose, and row 1001 lacks steps while row 10 has an empty text,
 * so that an absent cell and an empty one can be told apart.
 */
const dishes = { 2001: { price: 7, steps: 'cut|fry' }, 1001: { price: 5 }, 10: { price: 3, steps: '' } };
const loadJson = vi.fn(async () => toColumns(dishes));

beforeEach(() => {
  Object.assign(services, { res: { loadJson, release: vi.fn() } });
});
afterEach(() => {
  // JsonUtil keeps its tables between tests, so without this a later loading test would be
  // answered from the cache and never reach the mock.
  JsonUtil.release('Dish');
  loadJson.mockClear();
});

describe('the rows of a table', () => {
  test('appear once the table is loaded, in the order of their ids', () => {
    // This needs a class whose rows no earlier test has built: rows once built stay in place even
    // when their table is released.
    expect(DishConfigData.getAllData()).toEqual([]);
    JsonUtil.put('Dish', dishes);
    const rows = DishConfigData.getAllData();
    expect(rows.map(({ id }) => id)).toEqual([10, 1001, 2001]);
    // The same table object leads to no second build, so the very same list comes back, not just
    // an equal one.
    expect(DishConfigData.getAllData()).toBe(rows);
  });

  test('are found by number and by text, and give their columns as stored', () => {
    JsonUtil.put('Dish', dishes);
    const dish = DishConfigData.getDataById(2001);
    expect(dish).toMatchObject({ price: 7, steps: 'cut|fry', stepList: ['cut', 'fry'] });
    expect(DishConfigData.getDataById('2001')).toBe(dish);
    expect(DishConfigData.getDataById(1001)!.steps).toBeUndefined();
    // The empty text becomes 0 and "dish" becomes NaN, and no row has either as its id.
    for (const absent of [0, 11, '', 'dish']) expect(DishConfigData.getDataById(absent)).toBeUndefined();
  });

  test('belong to one accessor class each', () => {
    JsonUtil.put('Dish', dishes);
    // Built rows are kept per accessor class, so asking the base class first must not hand its
    // plain rows to DishConfigData.
    expect(TableDish.getDataById(10)).not.toBeInstanceOf(DishConfigData);
    expect(DishConfigData.getDataById(10)).toBeInstanceOf(DishConfigData);
  });
});

describe('loading a table', () => {
  test('asks for the asset once and then answers from the cache', async () => {
    const table = await JsonUtil.loadAsync('Dish');
    // The mock delivers columns in which the missing steps of row 1001 are null; the loaded table
    // must leave that cell out again.
    expect(table).toEqual(dishes);
    expect(await JsonUtil.loadAsync('Dish')).toBe(table);
    const atOnce = vi.fn();
    JsonUtil.load('Dish', atOnce);
    // There is no await before this check: a cached table has to reach the callback within the
    // call itself.
    expect(atOnce).toHaveBeenCalledWith(table);
    expect(loadJson.mock.calls).toEqual([['resources', 'config/game/Dish']]);
  });

  test('reports a failure, keeps nothing and can be tried again', async () => {
    const report = vi.spyOn(console, 'error').mockImplementation(() => {});
    // Only the next call fails; the one after it falls back to the mock's normal answer, which
    // makes the second attempt succeed.
    loadJson.mockRejectedValueOnce(new Error('no such asset'));
    await expect(JsonUtil.loadAsync('Dish')).rejects.toThrow('no such asset');
    expect(report).toHaveBeenCalledWith('no such asset');
    expect(JsonUtil.get('Dish')).toBeUndefined();
    expect(await JsonUtil.loadAsync('Dish')).toEqual(dishes);
    report.mockRestore();
  });
});
