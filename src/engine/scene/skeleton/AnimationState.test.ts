/*
 * Plays short animations on a fresh arm figure and checks the logged names and the root bone's
 * angle. In each case update moves time and calls the listeners, while the angle changes only in
 * apply. A fade begins only when apply has already shown a pose, so cases that set their
 * animations before it see no blending.
 */
import { describe, expect, it } from 'vitest';
import { AnimationState } from './AnimationState';
import { arm, boxOf } from './fixture';
import { SkeletonPose } from './SkeletonPose';

function makeArm() {
  const pose = new SkeletonPose(arm, boxOf);
  const state = new AnimationState(pose);
  const calls: string[] = [];
  state.onComplete = (name) => calls.push(name);
  // Index 2 is the rotation of bone 0, the root, which is the bone that raise turns.
  return { pose, state, calls, angle: () => pose.local[2] };
}

describe('AnimationState', () => {
  it('completes once at each loop end, however long the step', () => {
    const { state, calls } = makeArm();
    state.setAnimation(0, 'raise', true);
    state.update(0.9);
    expect(calls).toHaveLength(0);
    state.update(3600);
    // The first 0.9 counts too: 3600.9 seconds hold 3600 loop ends and leave 0.9, so the later 0.1
    // reaches one more.
    expect(calls).toHaveLength(3600);
    state.apply();
    state.update(0.1);
    expect(calls).toHaveLength(3601);
  });

  it('holds the last frame of an animation that does not loop', () => {
    const { state, calls, angle } = makeArm();
    state.setAnimation(0, 'raise', false);
    state.update(5);
    state.update(5);
    state.apply();
    expect(calls).toEqual(['raise']);
    expect(angle()).toBe(90);
  });

  it('gives the rest of a step to the animation that follows, queued or set by the listener', () => {
    // With a queue, finish starts raise itself; with the listener, onComplete has already replaced
    // the play and finish leaves it alone.
    for (const queued of [true, false]) {
      const { state, calls, angle } = makeArm();
      state.setAnimation(0, 'swap', true);
      if (queued) state.addAnimation(0, 'raise', false);
      else
        state.onComplete = (name) => {
          calls.push(name);
          if (name === 'swap') state.setAnimation(0, 'raise', false);
        };
      state.update(2.5);
      state.apply();
      expect(state.current(0)).toBe('raise');
      // swap uses 2 of the 2.5 seconds; the other 0.5 is half of raise's linear way from 0 to 90.
      expect(angle()).toBeCloseTo(45);
      state.update(10);
      expect(calls).toEqual(['swap', 'raise']);
    }
  });

  it('sends events in each loop, also those at its start', () => {
    const { state, calls } = makeArm();
    state.onEvent = (event) => calls.push(event);
    state.setAnimation(0, 'raise', true);
    state.update(1.2);
    expect(calls).toEqual(['start', 'half', 'raise', 'start']);
  });

  it('survives an animation without length that is set again at its end', () => {
    const { state, calls } = makeArm();
    state.onComplete = (name) => {
      calls.push(name);
      state.setAnimation(0, 'still', true);
    };
    state.setAnimation(0, 'still', true);
    state.update(0.1);
    state.update(0.1);
    // One completion per update: advance returns as soon as the play that follows has no length.
    expect(calls).toEqual(['still', 'still']);
  });

  it('glides into the next animation without a jump, even when interrupted', () => {
    const { state, angle } = makeArm();
    state.setAnimation(0, 'raise', false);
    state.update(1);
    state.apply();
    for (const next of ['swap', 'raise', 'swap']) {
      const before = angle();
      state.setAnimation(0, next, true);
      state.update(0.001);
      state.apply();
      // After 0.001 seconds the fade stands at about 0.008, so the first change, from 90 towards
      // 0, moves the angle by some 0.75 degrees.
      expect(Math.abs(angle() - before)).toBeLessThan(2);
      state.update(0.05);
      state.apply();
    }
    state.update(0.2);
    state.apply();
    expect(angle()).toBe(0);
  });

  it('runs by its time scale and stops when cleared', () => {
    const { state, calls } = makeArm();
    state.timeScale = 2;
    state.setAnimation(0, 'raise', true);
    state.update(1);
    expect(calls).toHaveLength(2);
    state.clearTracks();
    state.update(5);
    expect(calls).toHaveLength(2);
    expect(state.setAnimation(0, 'unknown', true)).toBe(false);
  });
});
