/*
 * Fixes the exact texts and values that StringUtil gives for numbers, durations, dates, split
 * columns, display widths and identifiers. Clock, time zone, random source and language manager
 * are replaced where a result depends on them, and the first three are put back after each test.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { setRandomSource } from '../engine/services/random';
import { setWallClock } from '../engine/services/wallClock';
import type { LanguageManager } from './language/LanguageManager';
import { StringUtil } from './StringUtil';
import { services } from './services';

afterEach(() => {
  setRandomSource();
  setWallClock();
  vi.unstubAllEnvs();
});

describe('number texts', () => {
  // The unit is chosen before rounding, so 999,999 stays in thousands and reads 1000.00K. G is the
  // largest unit, and a negative number is not shortened.
  it.each([
    [999, '999'],
    [12.5, '12.5'],
    [-5000, '-5000'],
    [1000, '1.00K'],
    [999_999, '1000.00K'],
    [1e6, '1.00M'],
    [1e9, '1.00G'],
    [2.5e12, '2500.00G'],
  ])('shortens %d to %s', (n, text) => {
    expect(StringUtil.numberToThousand(n)).toBe(text);
  });

  it('counts in ten thousands the Chinese way', () => {
    expect([9999, 10000, 1.5e8, 2e12, 2e16].map((n) => StringUtil.numberToTenThousand(n))).toEqual([
      '9999',
      '1.00万',
      '1.50亿',
      '2.00万亿',
      '20000.00万亿',
    ]);
  });

  // The first two take a fraction, where 0.256 means 25.6 percent; the third takes percent as it
  // is, and the last hundredths of a percent, so 1250 is 12.50%.
  it('reads each percent form in its own unit', () => {
    expect(StringUtil.numberToPercent(0.256)).toBe('26%');
    expect(StringUtil.numberToPercentNoRound(0.256)).toBe('25.60%');
    expect(StringUtil.numberToPercentFix(1.125)).toBe('1.13%');
    expect(StringUtil.numberToPercent100(1250)).toBe('12.50%');
  });
});

describe('durations', () => {
  // Part seconds are cut off, hours appear from 3600 on, and they run past 24 instead of turning
  // into days.
  it.each([
    [0, '00:00'],
    [59.9, '00:59'],
    [3600, '01:00:00'],
    [86_399, '23:59:59'],
    [360_000, '100:00:00'],
  ])('%d seconds are %s', (seconds, text) => {
    expect(StringUtil.formatTime(seconds)).toBe(text);
  });

  // Here part seconds round up: 59.5 counts as 60 and gives 01 00, where formatTime would cut.
  it.each([
    [3725, false, 'common.timeHM 01 02 05'],
    [59.5, false, 'common.time 01 00'],
    [86_400, false, 'common.time 00 00'],
    [86_400, true, 'common.timeD 01 00'],
    [3600, true, 'common.timeH 01 00'],
  ])('%d seconds in words, by days: %s', (seconds, dayMode, text) => {
    // The stub joins the key and its arguments, so the expected text shows which phrase was chosen
    // and what was filled in.
    services.language = {
      getLangByID: (key: string, ...args: unknown[]) => [key, ...args].join(' '),
    } as LanguageManager;
    expect(StringUtil.formatTimeWithSec(seconds, dayMode)).toBe(text);
  });
});

describe('local dates', () => {
  beforeEach(() => {
    // Eight hours ahead of UTC, which is why moment 0 reads 08:00:00.
    vi.stubEnv('TZ', 'Asia/Shanghai');
  });

  it('writes a moment in local time', () => {
    expect(StringUtil.timestampToTime(0)).toBe('1970-01-01 08:00:00');
  });

  it('fills the first run of each pattern letter', () => {
    // Month index 4 is May, hence quarter 2. A single S takes the milliseconds and leaves the
    // other S standing; the last d stays because dd was filled first.
    expect(StringUtil.format(new Date(2024, 4, 7, 9, 3, 5, 42), 'yy/M/dd h:mm:s q SS d')).toBe(
      '24/5/07 9:03:5 2 42S d',
    );
  });

  it('knows the borders of the current day', () => {
    setWallClock(() => new Date(2024, 4, 7, 15, 30).getTime());
    const midnight = new Date(2024, 4, 7).getTime();
    expect(StringUtil.getCurDayInitTime()).toBe(midnight);
    expect(StringUtil.getCurDayEndTime()).toBe(midnight + 86_399_059);
    // 86,399,999 is the last millisecond of a 24-hour day, and one millisecond before midnight
    // belongs to the day before.
    expect(StringUtil.isSameDay(midnight, midnight + 86_399_999)).toBe(true);
    expect(StringUtil.isSameDay(midnight - 1, midnight)).toBe(false);
  });
});

it('splits list columns and keeps empty pieces', () => {
  // A plain split of an empty text would give one empty piece; callers get an empty list instead.
  expect(StringUtil.stringToArray2('')).toEqual([]);
  expect(StringUtil.stringToArray2('7|')).toEqual(['7', '']);
  expect(StringUtil.stringToArray2('-20|-10|0')).toEqual(['-20', '-10', '0']);
  expect(StringUtil.stringToArray6('1-0-100')).toEqual(['1', '0', '100']);
  // Taken off the class and called bare, so these methods must work without this.
  const { stringToArray1, stringToArray3, stringToArray4, stringToArray5 } = StringUtil;
  expect(
    [stringToArray1, stringToArray3, stringToArray4, stringToArray5].map((cut) => cut('a,b:c;d*e')),
  ).toEqual([
    ['a', 'b:c;d*e'],
    ['a,b', 'c;d*e'],
    ['a,b:c', 'd*e'],
    ['a,b:c;d', 'e'],
  ]);
});

it('cuts a text by its display width', () => {
  expect(StringUtil.sub('ab包子铺', 8)).toBe('ab包子铺');
  // A Chinese character counts as two. With a limit of 5, ab and the first one make 4, and the
  // next is still kept although it brings the width to 6.
  expect(StringUtil.sub('ab包子铺', 5)).toBe('ab包子');
  expect(StringUtil.sub('ab包子铺', 5, true)).toBe('ab包子...');
  expect(StringUtil.stringLen('ab包子')).toBe(6);
});

it('makes an identifier from 32 draws', () => {
  let draw = 0;
  // Draw number n is n/16, which becomes hex digit n, so the digits run from 0 to f twice. No
  // position is reserved for a fixed digit, and the hyphens use no draw.
  setRandomSource(() => (draw++ % 16) / 16);
  expect(StringUtil.guid()).toBe('01234567-89ab-cdef-0123-456789abcdef');
});
