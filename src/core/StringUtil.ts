import { random } from '../engine/services/random';
import { now } from '../engine/services/wallClock';
import { services } from './services';

const thousandUnits = ['', 'K', 'M', 'G'];
const tenThousandUnits = ['', '万', '亿', '万亿'];

/** Numbers above the last unit stay in it, with more digits in front. */
function shortForm(n: number, base: number, units: readonly string[], decimals: number): string {
  if (!(n >= base)) return String(n);
  const unit = Math.min(Math.floor(Math.log(n) / Math.log(base)), units.length - 1);
  return (n / base ** unit).toFixed(decimals) + units[unit];
}

function twoDigits(n: number): string {
  return String(n).padStart(2, '0');
}

function split(text: string, separator: string): string[] {
  return text === '' ? [] : text.split(separator);
}

function displayWidth(text: string, lastNarrow: number): number {
  let width = 0;
  for (let i = 0; i < text.length; i++) width += text.charCodeAt(i) > lastNarrow ? 2 : 1;
  return width;
}

/** Display texts for numbers and times, the borders of the local day, and the lists in table columns. */
export class StringUtil {
  /** 1500 gives "1.50K". */
  static numberToThousand(n: number, decimals = 2): string {
    return shortForm(n, 1000, thousandUnits, decimals);
  }

  static numberToTenThousand(n: number, decimals = 2): string {
    return shortForm(n, 10000, tenThousandUnits, decimals);
  }

  /** The digits grouped as the device's language does. */
  static numberTotPermil(n: number): string {
    return n.toLocaleString();
  }

  /** 0.256 gives "26%". */
  static numberToPercent(fraction: number): string {
    return `${Math.round(fraction * 100)}%`;
  }

  /** 7 gives "7.00%". */
  static numberToPercentFix(percentage: number): string {
    return `${percentage.toFixed(2)}%`;
  }

  /** 0.256 gives "25.60%". */
  static numberToPercentNoRound(fraction: number): string {
    return `${(fraction * 100).toFixed(2)}%`;
  }

  /** 1250 gives "12.50%". */
  static numberToPercent100(hundredths: number): string {
    return `${(hundredths / 100).toFixed(2)}%`;
  }

  /** "mm:ss", with the hours in front when there are any; they may pass 24. */
  static formatTime(seconds: number): string {
    const hours = Math.floor(seconds / 3600);
    const minutes = Math.floor((seconds - hours * 3600) / 60);
    const parts = [minutes, Math.floor(seconds % 60)];
    if (hours > 0) parts.unshift(hours);
    return parts.map(twoDigits).join(':');
  }

  /** A part of the whole in hundredths of a percent, rounded down: 1 of 3 gives "33.33%". */
  static share(part: number, whole: number): string {
    return `${Math.floor((part * 10_000) / whole) / 100}%`;
  }

  /** "mm:ss" for countdowns that stay below an hour; hours are dropped. */
  static minutesAndSeconds(seconds: number): string {
    return [Math.floor(seconds / 60) % 60, Math.floor(seconds % 60)].map(twoDigits).join(':');
  }

  /** "hh:mm:ss"; the hours may be more than a day has. */
  static hoursMinutesAndSeconds(seconds: number): string {
    return [seconds / 3600, (seconds / 60) % 60, seconds % 60]
      .map((part) => twoDigits(Math.floor(part)))
      .join(':');
  }

  /** A duration in words of the current language, by its two or three largest units. */
  static formatTimeWithSec(seconds: number, dayMode = false): string {
    const total = Math.round(seconds);
    const days = Math.floor(total / 86400);
    const hours = Math.floor((total % 86400) / 3600);
    const [d, h, m, s] = [days, hours, Math.floor((total % 3600) / 60), total % 60].map(twoDigits);
    if (dayMode) {
      return days > 0
        ? services.language.getLangByID('common.timeD', d, h)
        : services.language.getLangByID('common.timeH', h, m);
    }
    return hours > 0
      ? services.language.getLangByID('common.timeHM', h, m, s)
      : services.language.getLangByID('common.time', m, s);
  }

  /** Seconds since the epoch as "2024-05-01 08:30:00" in local time. */
  static timestampToTime(seconds: number): string {
    return StringUtil.format(new Date(seconds * 1000), 'yyyy-MM-dd hh:mm:ss');
  }

  /** Fills the first run of y, M, d, h, m, s, q (quarter) and S (milliseconds) in the pattern. */
  static format(date: Date, pattern: string): string {
    const fields: [RegExp, number][] = [
      [/M+/, date.getMonth() + 1],
      [/d+/, date.getDate()],
      [/h+/, date.getHours()],
      [/m+/, date.getMinutes()],
      [/s+/, date.getSeconds()],
      [/q+/, Math.floor((date.getMonth() + 3) / 3)],
      [/S/, date.getMilliseconds()],
    ];
    return fields.reduce(
      (text, [run, value]) =>
        text.replace(run, (found) => (found.length > 1 ? twoDigits(value) : String(value))),
      pattern.replace(/y+/, (found) => String(date.getFullYear()).slice(-found.length)),
    );
  }

  /** The midnight that began today, in milliseconds. */
  static getCurDayInitTime(): number {
    return StringUtil.getCurDataInitTimeByNum(now());
  }

  /** The midnight that began the day of the given moment. */
  static getCurDataInitTimeByNum(time: number): number {
    return new Date(time).setHours(0, 0, 0, 0);
  }

  /** The game's day closes 59 milliseconds into the last second. */
  static getCurDayEndTime(): number {
    return new Date(now()).setHours(23, 59, 59, 59);
  }

  static isSameDay(a: number, b: number): boolean {
    return new Date(a).toDateString() === new Date(b).toDateString();
  }

  /** Splits at ",". */
  static stringToArray1(text: string): string[] {
    return split(text, ',');
  }

  /** Splits at "|", which parts the items of a list column. */
  static stringToArray2(text: string): string[] {
    return split(text, '|');
  }

  /** Splits at ":". */
  static stringToArray3(text: string): string[] {
    return split(text, ':');
  }

  /** Splits at ";". */
  static stringToArray4(text: string): string[] {
    return split(text, ';');
  }

  /** Splits at "*". */
  static stringToArray5(text: string): string[] {
    return split(text, '*');
  }

  /** Splits at "-", which parts the fields of one item. */
  static stringToArray6(text: string): string[] {
    return split(text, '-');
  }

  /** Cuts a text to a display width; a wide character at the end may pass it by one. */
  static sub(text: string, width: number, ellipsis = false): string {
    if (displayWidth(text, 255) <= width) return text;
    for (let k = Math.floor(width / 2); k < text.length; k++) {
      const prefix = text.slice(0, k);
      if (displayWidth(prefix, 255) >= width) return ellipsis ? `${prefix}...` : prefix;
    }
    return text;
  }

  /** Latin letters take one column, Chinese characters two. */
  static stringLen(text: string): number {
    return displayWidth(text, 128);
  }

  static guid(): string {
    return 'xxxxxxxx-xxxx-xxxx-xxxx-xxxxxxxxxxxx'.replace(/x/g, () => Math.floor(random() * 16).toString(16));
  }
}
