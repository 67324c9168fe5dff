/*
 * Checks that packing and unpacking figures loses nothing, even when the packed form passes
 * through JSON in between.
 */
import { expect, it } from 'vitest';
import { arm } from './fixture';
import { packSkeletons, unpackSkeleton } from './sharedAnimations';

it('keeps an animation of several figures once, and gives each figure its own again', () => {
  const slow = { ...arm, animations: { ...arm.animations, raise: { duration: 3 } } };
  const { animations, packed } = packSkeletons({ arm, twin: structuredClone(arm), slow });
  // `twin` repeats the animations of `arm` and adds none; `slow` differs in `raise` alone and adds
  // one.
  expect(animations).toHaveLength(Object.keys(arm.animations).length + 1);
  const travelled = JSON.parse(JSON.stringify({ animations, packed }));
  const unpacked = (path: string) => unpackSkeleton(travelled.packed[path], travelled.animations);
  expect([unpacked('arm'), unpacked('twin'), unpacked('slow')]).toEqual([arm, arm, slow]);
});
