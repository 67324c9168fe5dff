import type { SkeletonData } from '../../../src/engine/scene/skeleton/SkeletonData';
import type { Figure } from '../../kit/Figure';
import type { Picture } from '../../kit/Picture';
import { animation, type Motion, type Moves, type Place, type Shows, type Turn } from './motion';
import { type Drawn, type Sprite, sprites } from './sprites';

/** One picture that takes part in an effect, from one moment to another. */
export interface Actor {
  sprite: Sprite;
  moves: Moves;
  /** Seconds; throughout when absent. */
  from?: number;
  until?: number;
}

export interface Scene {
  time: number;
  /** Back to front. */
  actors: Actor[];
  /** What the game hears, and when: the moment a blow lands. */
  events?: Motion['events'];
}

/** Builds an effect without a body: its scenes share as many bones as the fullest of them needs. */
export function effect(path: string, scenes: Record<string, Scene>): Figure {
  const size = Math.max(...Object.values(scenes).map(({ actors }) => actors.length));
  const names = Array.from({ length: size }, (_, i) => `actor${i}`);
  const used = [
    ...new Set(Object.values(scenes).flatMap(({ actors }) => actors.map(({ sprite }) => sprite))),
  ];
  const attachments = Object.fromEntries(used.map((sprite) => [sprite, attachmentOf(sprite)]));
  const data: SkeletonData = {
    bones: [{ name: 'root' }, ...names.map((name) => ({ name, parent: 'root' }))],
    slots: names.map((name) => ({ name, bone: name })),
    skins: { default: Object.fromEntries(names.map((name) => [name, attachments])) },
    animations: Object.fromEntries(Object.entries(scenes).map(([name, scene]) => [name, play(scene)])),
  };
  return { path, data, pictures: used.map(pictureOf) };
}

function play({ time, actors, events }: Scene) {
  const bones: Record<string, Moves> = {};
  const slots: Record<string, Shows> = {};
  for (const [i, { sprite, moves, from = 0, until = time }] of actors.entries()) {
    bones[`actor${i}`] = moves;
    const shows: [number, string | null][] = [[from, sprite]];
    if (from > 0) shows.unshift([0, null]);
    if (until < time) shows.push([until, null]);
    slots[`actor${i}`] = shows;
  }
  return animation(time, { bones, slots, events });
}

const pathOf = (sprite: Sprite) => `figure/effects/${sprite}`;

function attachmentOf(sprite: Sprite) {
  const { detail = 1 }: Drawn = sprites[sprite];
  return { picture: pathOf(sprite), scaleX: 1 / detail, scaleY: 1 / detail };
}

function pictureOf(sprite: Sprite): Picture {
  const { size, detail = 1, drawn }: Drawn = sprites[sprite];
  const side = size * detail;
  return {
    bundle: 'animations',
    path: pathOf(sprite),
    width: side,
    height: side,
    svg: `<g transform="translate(${side / 2} ${side / 2}) scale(${detail})">${drawn()}</g>`,
    group: 'figure/effects',
  };
}

interface Burst {
  count: number;
  /** How far they fly. */
  reach: number;
  from?: number;
  time?: number;
  size?: number;
  /** Where they start, and how far they sink or rise on their way. */
  x?: number;
  y?: number;
  lift?: number;
  /** Degrees of the first one, counted from the right. */
  turn?: number;
  /** Degrees over which they spread. */
  spread?: number;
}

/** Pictures that fly apart and shrink. */
export function burst(sprite: Sprite, shape: Burst): Actor[] {
  const {
    count,
    reach,
    from = 0,
    time = 0.6,
    size = 1,
    x = 0,
    y = 0,
    lift = 0,
    turn = 0,
    spread = 360,
  } = shape;
  return Array.from({ length: count }, (_, i) => {
    const angle = ((turn + (spread * i) / (spread === 360 ? count : count - 1)) * Math.PI) / 180;
    // Every other one stays behind a little, so that they make no ring.
    const way = reach * (i % 2 ? 0.74 : 1);
    const end = from + time * (i % 2 ? 0.85 : 1);
    const at = (part: number) =>
      [x + Math.cos(angle) * way * part, y + Math.sin(angle) * way * part + lift * part] as const;
    // Apart from the first moment, and small until then: together they would be one lump.
    const move: Place[] = [
      [from, ...at(0.3), 'out'],
      [end, ...at(1)],
    ];
    const scale: Place[] = [
      [from, size * 0.1, size * 0.1, 'out'],
      [from + time * 0.35, size, size, 'in'],
      [end, 0, 0],
    ];
    const rotate: Turn[] = [
      [from, 0, 'out'],
      [end, i % 2 ? 160 : -160],
    ];
    return { sprite, from, until: end, moves: { move, scale, rotate } };
  });
}

interface Glints {
  count: number;
  /** They are scattered over an area as wide as this, half as high, around 0, y. */
  width: number;
  y: number;
  time: number;
  size: number;
}

/** Sparks that light up one after the other, each in a place of its own. */
export function glints({ count, width, y, time, size }: Glints): Actor[] {
  return Array.from({ length: count }, (_, i) => {
    // Neighbours in time are none in place.
    const place = (i * 2) % count;
    const from = (time * i) / (count + 1);
    const until = from + (2 * time) / (count + 1);
    const move: Place[] = [[0, width * (place / (count - 1) - 0.5), y + (width / 4) * (place % 2 ? 1 : -1)]];
    const scale: Place[] = [
      [from, 0, 0, 'out'],
      [(from + until) / 2, size, size, 'in'],
      [until, 0, 0],
    ];
    return { sprite: 'spark', from, until, moves: { move, scale } };
  });
}

interface Pop {
  from?: number;
  until?: number;
  size?: number;
  x?: number;
  y?: number;
  /** Degrees it turns while it shows. */
  spin?: number;
}

/** A picture that springs up, stays and is gone. */
export function pop(
  sprite: Sprite,
  { from = 0, until = from + 0.6, size = 1, x = 0, y = 0, spin = 0 }: Pop,
): Actor {
  const scale: Place[] = [
    [from, size * 0.2, size * 0.2, 'out'],
    [from + 0.14, size * 1.18, size * 1.18],
    [from + 0.24, size, size],
    [Math.max(from + 0.25, until - 0.14), size, size, 'in'],
    [until, 0, 0],
  ];
  const rotate: Turn[] = [
    [from, 0, 'linear'],
    [until, spin],
  ];
  return { sprite, from, until, moves: { move: [[0, x, y]], scale, rotate } };
}

/** A picture that stays where it is. */
export const still = (sprite: Sprite, y: number): Actor => ({ sprite, moves: { move: [[0, 0, y]] } });
