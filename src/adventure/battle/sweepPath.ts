import type { Point } from '../../engine/scene/Node';

/* The wave of the sixth part rolls to the right along one lane and hits all who stand in its way. */

const upper = 260;
const lower = 60;
const inwards = 80;

/** Points a second. */
export const getSkill6Speed = 800;

/** Where it sets off: beside the hero, at the height of its target, but never at the edge of the field. */
export function getSkill6Pos(skin: number, { y }: Point): Point {
  const shift = y >= upper ? -inwards : y <= lower ? inwards : 0;
  return { x: skin <= 3 ? -320 : -220, y: y + shift };
}

/** How far it reaches up and down. */
export function getSkill6Rang(skin: number): number {
  return skin === 4 || skin === 7 ? 100 : 80;
}

/** How far ahead of its start its front begins. */
export function getSkill6CheckLength(skin: number): number {
  return skin === 7 ? 251 : 0;
}
