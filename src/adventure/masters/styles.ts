/*
 * Keeps one table of moves for each fighting style and picks the table by the number of the hero's
 * skin. Each table is an ordered list of six moves, built once when the module loads by the
 * helpers from moves, so whoever asks for a style shares the same objects and must not change
 * them. The moves carry no keys: only its place in the list tells one from another, so swapping
 * two lines swaps the moves. A skin without a table gets AdventureMaster1.
 */
import type { Style } from './Master';
import { area, bladeWaves, boilOver, bomb, drop, meteor, shot, strike, sweep } from './moves';

/** Throws what the kitchen has; the pot boils over along the lane. */
const AdventureMaster1: Style = {
  isHasty: true,
  moves: [
    shot('bullet'),
    shot('bullet1_2', { turns: true }),
    bomb('bullet1_3', 'ellipticFx', 'master1_3'),
    shot('bullet1_4', { turns: true }),
    shot('bullet1_5', { turns: true }),
    boilOver('type6_1FxStart', 'type6Fx', 'master1_4'),
  ],
};

/**
 * One sound, master4_3, serves both the third move and the last, so a new sound under that name is
 * heard in both.
 */
const AdventureMaster4: Style = {
  moves: [
    shot('bullet4'),
    shot('bullet4_2'),
    area('type3_4', { share: 3, noise: 'master4_3', again: 'restarts' }),
    strike('bullet4_4', { isShared: true }),
    shot('bullet4_5'),
    sweep('type6_4Fx', 'master4_3'),
  ],
};

/**
 * hitLook names master5_3 too, as the sound of those hit by this hero's wide blows; renaming it
 * here leaves that other use as it was.
 */
const AdventureMaster5: Style = {
  moves: [
    shot('bullet5', { turns: true }),
    shot('bullet5_2', { turns: true }),
    meteor('type3_5', 'type3_5Bottom', 'master5_3'),
    drop('bullet5_4'),
    shot('bullet5_5', { turns: true }),
    sweep('type6_5Fx', 'master5_4'),
  ],
};

const AdventureMaster6: Style = {
  moves: [
    shot('bullet6', { turns: true }),
    shot('bullet6_2', { turns: true }),
    area('type3_6', { ground: 'type3_6Bottom', share: 4, noise: 'master6_3', again: 'restarts' }),
    drop('bullet6_4'),
    shot('bullet6_5', { turns: true }),
    sweep('type6_6Fx', 'master6_4'),
  ],
};

/** Throws nothing: his blades are where the monsters are. */
const AdventureMaster7: Style = {
  moves: [
    strike('bullet7', { x: -50, y: -20, hitsLast: true }),
    strike('bullet7_2', { x: -50, y: -20, hitsLast: true }),
    area('type3_7', {
      ground: 'type3_7Bottom',
      share: 4,
      noise: 'master7_3',
      noiseAt: 'attack',
      again: 'moves',
    }),
    strike('bullet7_4', { x: -50, y: -20, hitsLast: true }),
    strike('bullet7_5', { x: -50, y: -20, hitsLast: true }),
    bladeWaves('type6_7Fx1', 'type6_7Fx2', ['master7_4', 'master7_5']),
  ],
};

/**
 * The only table that ties both the ground picture and the noise of its third move to 'show'.
 */
const AdventureMaster8: Style = {
  moves: [
    shot('bullet8', { turns: true }),
    shot('bullet8_2', { turns: true }),
    area('type3_8', {
      ground: 'type3_8Bottom',
      groundAt: 'show',
      y: -50,
      noise: 'master8_3',
      noiseAt: 'show',
      again: 'moves',
    }),
    drop('bullet8_4'),
    shot('bullet8_5', { turns: true }),
    sweep('type6_8Fx', 'master8_4'),
  ],
};

const AdventureMaster9: Style = {
  moves: [
    shot('bullet9', { turns: true }),
    shot('bullet9_2'),
    area('type3_9Top', { ground: 'type3_9Bottom', y: -50, noise: 'master9_3', again: 'restarts' }),
    shot('bullet9_4'),
    strike('bullet9_5', { x: -50, y: 150 }),
    // Has no sound of his own for it.
    sweep('type6_9Fx', 'master8_4'),
  ],
};

/**
 * The only table whose third move says 'joins' when it comes again; the others say 'restarts' or
 * 'moves', or have no such option.
 */
const AdventureMaster10: Style = {
  moves: [
    shot('bullet10', { turns: true }),
    shot('bullet10_2', { turns: true }),
    area('bullet10_3_Top', {
      ground: 'bullet10_3_Bottom',
      groundAt: 'attack',
      noise: 'master10_3',
      again: 'joins',
    }),
    strike('bullet10_4', { x: -50, y: 150, share: 3 }),
    strike('bullet10_5', { x: -50, y: -50 }),
    sweep('bullet10_6', 'master10_4'),
  ],
};

/**
 * The value type admits undefined, so a reader has to deal with a number that has no entry, as
 * styleOf does.
 */
const styles: Readonly<Record<number, Style | undefined>> = {
  4: AdventureMaster4,
  5: AdventureMaster5,
  6: AdventureMaster6,
  7: AdventureMaster7,
  8: AdventureMaster8,
  9: AdventureMaster9,
  10: AdventureMaster10,
};

/**
 * Skin 7 finds its own table, while 3 or 11 finds undefined and falls back to AdventureMaster1.
 */
export const styleOf = (skin: number): Style => styles[skin] ?? AdventureMaster1;
