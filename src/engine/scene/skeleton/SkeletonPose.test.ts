/*
 * Checks the corners and pictures that a pose gives, by running a whole frame for one animation
 * and time and rounding the quad to hundredths.
 */
import { describe, expect, it } from 'vitest';
import { arm, boxOf } from './fixture';
import { SkeletonPose } from './SkeletonPose';

function quadAt(pose: SkeletonPose, animation: string, time: number): number[] {
  pose.reset();
  pose.apply(pose.findAnimation(animation)!, time);
  pose.updateWorld();
  const out = new Float32Array(8);
  pose.writeQuads(out);
  // Adding 0 turns -0 into 0, which toEqual would tell apart.
  return Array.from(out, (n) => Math.round(n * 100) / 100 + 0);
}

describe('SkeletonPose', () => {
  const pose = new SkeletonPose(arm, boxOf);

  it('places the corners clockwise from the top left, through parent bones', () => {
    expect(quadAt(pose, 'raise', 0)).toEqual([100, 10, 120, 10, 120, 0, 100, 0]);
    // A quarter turn about (10, 0): the picture's top now looks to the left.
    expect(quadAt(pose, 'raise', 1)).toEqual([0, 90, 0, 110, 10, 110, 10, 90]);
  });

  it('places only the visible part of a trimmed picture', () => {
    // Rigs are shared per data object, so without the clone this pose would get the rig already
    // built with the other boxOf.
    const trimmed = new SkeletonPose(structuredClone(arm), () => ({ width: 4, height: 2, x: 8, y: -4 }));
    // The visible centre lies at x 110 + 8 and y 5 - 4, so x runs from 116 to 120 and y from 0 to
    // 2.
    expect(quadAt(trimmed, 'raise', 0)).toEqual([116, 2, 120, 2, 120, 0, 116, 0]);
  });

  it('shows what the animation and the skin say, and four equal points for nothing', () => {
    const shown = (time: number) => {
      quadAt(pose, 'swap', time);
      return pose.attachmentOf(0)?.picture;
    };
    expect([shown(0), shown(1)]).toEqual(['cup', undefined]);
    expect(new Set(quadAt(pose, 'swap', 1.5)).size).toBe(1);
    pose.reset();
    expect([pose.setSkin('gold'), pose.setSkin('none')]).toEqual([true, false]);
    expect(pose.attachmentOf(0)?.picture).toBe('goldBowl');
    // gold has no cup of its own, so the default one shows.
    expect(shown(0)).toBe('cup');
  });
});
