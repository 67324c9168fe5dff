/*
 * Builds the table of prefabs for thrown things and effects from three lists of keys. The list a
 * key stands in decides whether it becomes a still picture, a turning one or a skeleton, and the
 * key also names its picture or figure.
 */
import { BundleName } from '../../core/BundleName';
import { Turning } from '../../core/looks/Turning';
import type { Prefab } from '../../engine/scene/prefab/Prefab';
import { component } from '../../engine/scene/prefab/Prefab';

/**
 * Only names known to the bundle compile; whether a picture or figure of that name exists is not
 * checked here.
 */
type Key = keyof typeof BundleName.maps.prefab;

/** Thrown things that look where they fly, or fall straight down. */
const straight: readonly Key[] = [
  'bullet1_2',
  'bullet1_4',
  'bullet1_5',
  'bullet5',
  'bullet5_2',
  'bullet5_4',
  'bullet5_5',
  'bullet6',
  'bullet6_2',
  'bullet6_4',
  'bullet6_5',
  'bullet8',
  'bullet8_2',
  'bullet8_4',
  'bullet8_5',
  'bullet9',
  'bullet10',
  'bullet10_2',
  'monsterBullet2',
  'monsterBullet3',
  'monsterBullet6',
  'monsterBullet7',
];
/** Thrown things that whirl. */
const whirling: readonly Key[] = [
  'bullet',
  'bullet1_3',
  'bullet4',
  'bullet4_2',
  'bullet4_5',
  'bullet9_2',
  'bullet9_4',
];
/** Degrees a second. */
const whirl = 620;

/**
 * Whatever `Effect` plays belongs here, because it takes the `Skeleton` from the root node and
 * uses it unchecked.
 */
const moving: readonly Key[] = [
  'ellipticFx',
  'type6_1FxStart',
  'type6Fx',
  'type3_4',
  'bullet4_4',
  'type6_4Fx',
  'type3_5',
  'type3_5Bottom',
  'type6_5Fx',
  'type3_6',
  'type3_6Bottom',
  'type6_6Fx',
  'bullet7',
  'bullet7_2',
  'type3_7',
  'type3_7Bottom',
  'bullet7_4',
  'bullet7_5',
  'type6_7Fx1',
  'type6_7Fx2',
  'type3_8',
  'type3_8Bottom',
  'type6_8Fx',
  'type3_9Top',
  'type3_9Bottom',
  'bullet9_5',
  'type6_9Fx',
  'bullet10_3_Top',
  'bullet10_3_Bottom',
  'bullet10_4',
  'bullet10_5',
  'bullet10_6',
];

/**
 * Files each prefab under its bundle path, not its key. Were a key in two lists, the one spread
 * later would win.
 */
const all = (keys: readonly Key[], prefab: (key: Key) => Prefab) =>
  Object.fromEntries(keys.map((key) => [BundleName.maps.prefab[key], prefab(key)]));

/** All that flies over the battle field or bursts on it, by path. */
export const blowPrefabs: Record<string, Prefab> = {
  ...all(straight, (key) => () => <sprite name={key} picture={`texture/battle/${key}`} />),
  ...all(whirling, (key) => () => (
    <sprite name={key} picture={`texture/battle/${key}`} use={component(Turning, { speed: whirl })} />
  )),
  ...all(moving, (key) => () => <skeleton name={key} figure={`spine/blow/${key}`} />),
};
