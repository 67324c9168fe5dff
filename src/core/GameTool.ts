import type { Point } from '../engine/scene/Node';
import { random } from '../engine/services/random';

function isIndex(list: readonly unknown[], index: number): boolean {
  return index >= 0 && index < list.length;
}

/** The entry in whose stretch of the summed weights a place lies; never one without any weight. */
export function entryAt(weights: readonly number[], place: number): number {
  let sum = 0;
  const picked = weights.findIndex((weight) => {
    if (weight <= 0) return false;
    sum += weight;
    return sum >= place;
  });
  return Math.max(picked, 0);
}

/** Chance, distances and small edits of lists. */
export class GameTool {
  /** A whole number between both ends, each included. */
  static randInt(min: number, max: number): number {
    const low = Math.ceil(min);
    const high = Math.floor(max);
    return low >= high ? high : Math.floor(random() * (high - low + 1)) + low;
  }

  static randFloat(min: number, max: number): number {
    return min >= max ? max : random() * (max - min) + min;
  }

  static randArray<T>(list: readonly T[]): T | null {
    return list.length === 0 ? null : list[GameTool.randInt(0, list.length - 1)];
  }

  /** The index of one entry, each as likely as its weight. */
  static randomWeigthList(weights: readonly number[]): number {
    const whole = weights.reduce((total, weight) => total + weight, 0);
    return entryAt(weights, GameTool.randFloat(0, whole));
  }

  static getDistance(a: Point, b: Point): number {
    return Math.hypot(a.x - b.x, a.y - b.y);
  }

  static inRange(min: number, max: number, value: number, inclusive = true): boolean {
    return inclusive ? min <= value && value <= max : min < value && value < max;
  }

  static arrayHas<T>(list: readonly T[], item: T): boolean {
    return list.indexOf(item) >= 0;
  }

  static arraySwap<T>(list: T[], i: number, j: number): void {
    if (isIndex(list, i) && isIndex(list, j)) [list[i], list[j]] = [list[j], list[i]];
  }

  /** Takes an element out and puts it back so that it ends at the index `to`. */
  static arrayMove<T>(list: T[], from: number, to: number): void {
    if (isIndex(list, from) && isIndex(list, to)) list.splice(to, 0, ...list.splice(from, 1));
  }

  /** False when the item was there already and may not be twice. */
  static arrayAdd<T>(list: T[], item: T, allowDuplicates = false): boolean {
    if (!allowDuplicates && GameTool.arrayHas(list, item)) return false;
    list.push(item);
    return true;
  }

  static arrayDelete<T>(list: T[], item: T): boolean {
    const index = list.indexOf(item);
    if (index < 0) return false;
    list.splice(index, 1);
    return true;
  }

  /** Rounds to two decimals. */
  static dealNumFix2(x: number): number {
    return Math.round(x * 100) / 100;
  }
}
