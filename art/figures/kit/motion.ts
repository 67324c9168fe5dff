import type {
  AnimationData,
  AttachmentKey,
  BoneTimelines,
  Key,
} from '../../../src/engine/scene/skeleton/SkeletonData';

type Ease = Key<number>['ease'];
type Point = [number, number];
/** A moment in seconds, the value then, and how it goes on to the next. */
export type Turn = [number, number, Ease?];
export type Place = [number, number, number, Ease?];

/** Moments as above; in a text they are parted by commas: "0 0, 0.4 -84 out, 0.6 0". */
export interface Moves {
  rotate?: Turn[] | string;
  move?: Place[] | string;
  scale?: Place[] | string;
}

/** What a slot shows: one picture throughout, or changes at given moments. */
export type Shows = string | [number, string | null][];

export interface Motion {
  bones: Record<string, Moves>;
  slots?: Record<string, Shows>;
  events?: [number, string][];
}

export function animation(duration: number, { bones, slots = {}, events }: Motion): AnimationData {
  const data: AnimationData = { duration: round(duration) };
  data.bones = mapValues(bones, (moves) => {
    const timelines: BoneTimelines = {};
    if (moves.rotate)
      timelines.rotate = rows<Turn>(moves.rotate).map(([t, v, ease]) => key(t, round(v), ease));
    for (const channel of ['move', 'scale'] as const)
      if (moves[channel])
        timelines[channel] = rows<Place>(moves[channel]).map(([t, x, y, ease]) =>
          key<Point>(t, [round(x), round(y)], ease),
        );
    return timelines;
  });
  data.slots = mapValues(slots, (shows): AttachmentKey[] =>
    typeof shows === 'string' ? [{ t: 0, name: shows }] : shows.map(([t, name]) => ({ t, name })),
  );
  if (events) data.events = events.map(([t, name]) => ({ t, name }));
  return data;
}

function rows<R>(moments: R[] | string): R[] {
  if (typeof moments !== 'string') return moments;
  return moments.split(',').map(
    (moment) =>
      moment
        .trim()
        .split(' ')
        .map((part) => (/[a-z]/.test(part) ? part : Number(part))) as R,
  );
}

function key<V>(t: number, v: V, ease: Ease): Key<V> {
  return ease ? { t: round(t), v, ease } : { t: round(t), v };
}

const round = (value: number) => Math.round(value * 1000) / 1000;

export function mapValues<A, B>(record: Record<string, A>, change: (value: A) => B): Record<string, B> {
  return Object.fromEntries(Object.entries(record).map(([name, value]) => [name, change(value)]));
}

/** How often a swing goes to and fro within its time, and how much of one round it lags behind. */
interface Rhythm {
  rounds?: number;
  lag?: number;
}

/** To and fro between two angles for ever: the end meets the start, also when it lags. */
export function swing(duration: number, from: number, to: number, rhythm?: Rhythm): Turn[] {
  return toAndFro(duration, rhythm).map(([t, way, ease]) => [t, from + (to - from) * way, ease]);
}

/** The same for places and sizes. */
export function sway(duration: number, from: Point, to: Point, rhythm?: Rhythm): Place[] {
  return toAndFro(duration, rhythm).map(([t, way, ease]) => [
    t,
    from[0] + (to[0] - from[0]) * way,
    from[1] + (to[1] - from[1]) * way,
    ease,
  ]);
}

function toAndFro(duration: number, { rounds = 1, lag = 0 }: Rhythm = {}): Turn[] {
  const period = duration / rounds;
  const phase = (1 - (lag % 1)) % 1;
  if (phase === 0) return Array.from({ length: rounds * 2 + 1 }, (_, i) => [(i * period) / 2, i % 2]);
  // The loop cuts one swing in two: it starts amid the second part and ends with the first.
  const rising = phase < 0.5;
  const way = smooth((phase % 0.5) * 2);
  const start = rising ? way : 1 - way;
  const firstEnd = (0.5 - (phase % 0.5)) * period;
  const ends: Turn[] = Array.from({ length: rounds * 2 }, (_, i) => [
    firstEnd + (i * period) / 2,
    (i % 2 === 0) === rising ? 1 : 0,
    i === rounds * 2 - 1 ? 'in' : undefined,
  ]);
  return [[0, start, 'out'], ...ends, [duration, start]];
}

const smooth = (t: number) => t * t * (3 - 2 * t);

/** Rattles until a time. */
export function shake(until: number, strength: number): Turn[] {
  const turns = Array.from(
    { length: Math.floor(until / 0.08) },
    (_, i): Turn => [i * 0.08, i % 2 ? strength : i && -strength],
  );
  return [...turns, [until, 0]];
}
