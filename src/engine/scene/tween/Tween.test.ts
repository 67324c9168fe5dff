/*
 * Steps the scene tree by hand and checks what tweens have done to their targets, in which order
 * their callbacks ran, and that none is left running. Most tests move a plain object; the last
 * group uses a node and its component, whose tweens depend on the node's state. Times are given in
 * seconds, so the expected values follow from adding up the frames.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { Component } from '../Component';
import { Node } from '../Node';
import { tree } from '../SceneTree';
import { stopTweens, tween } from './Tween';
import { tweens } from './TweenSystem';

let thing: { x: number; y: number };
let calls: string[];
const say = (text: string) => () => void calls.push(text);

beforeEach(() => {
  thing = { x: 0, y: 0 };
  calls = [];
});

// Tweens live in a system that all tests share, and they are found by their target: this has to
// happen before `thing` is replaced.
afterEach(() => stopTweens(thing));

describe('steps', () => {
  it('follow one another, and take over what a long frame leaves', () => {
    tween(thing).to(1, { x: 10 }).call(say('there')).delay(1).by(1, { x: 5 }).call(say('end')).start();
    // The second frame ends at 1.25, so 0.25 of it goes into the delay. The third ends at 2.25,
    // 0.25 after the delay: 10 + 0.25 * 5 = 11.25.
    const places = [0.5, 0.75, 1, 1].map((dt) => {
      tree.step(dt);
      return thing.x;
    });
    expect(places).toEqual([5, 10, 11.25, 15]);
    expect(calls).toEqual(['there', 'end']);
    expect(tweens.size).toBe(0);
  });

  it('start from the values at their begin, and end exactly at their goals', () => {
    const seen: number[] = [];
    tween(thing)
      .delay(1)
      .to(0.3, { x: 1 / 3 }, { easing: 'backOut', onUpdate: (_, progress) => seen.push(progress) })
      .start();
    // Set during the delay: the move reads its starting value only when its own turn comes, so it
    // goes from 100.
    thing.x = 100;
    for (let i = 0; i < 200; i++) tree.step(0.01);
    expect(thing.x).toBe(1 / 3);
    // `backOut` shoots past the goal, and the progress handed out is not cut off at 1.
    expect(Math.max(...seen)).toBeGreaterThan(1);
    expect(seen.at(-1)).toBe(1);
  });

  it.each([
    [1, 0.4, 0, ['a', 'b']],
    [1, 1, 10, ['a', 'b', 'end']],
  ])('run side by side and end with the longest, after %d + %d seconds', (first, second, x, expected) => {
    tween(thing)
      .parallel(
        tween(thing).to(0.5, { x: 1 }).call(say('a')),
        tween(thing).to(1, { y: 4 }).call(say('b')).delay(0.5),
      )
      .call(say('end'))
      .set({ x: 10 })
      .start();
    // The first branch ends after 0.5 seconds, the second after 1 + 0.5 = 1.5. A total of 1.4 is
    // still too short for what follows, 2 is enough.
    tree.step(first);
    expect(thing).toEqual({ x: 1, y: 4 });
    tree.step(second);
    expect(calls).toEqual(expected);
    // A 0 in the table means that `set` was not reached, so x is still the 1 of the first branch.
    expect(thing.x).toBe(x || 1);
  });

  it('repeat as often as asked, those after the repeat once', () => {
    // `repeat` wraps only the steps before it, so `end` is not part of a round. Each round adds 1
    // to where the last one ended.
    tween(thing).by(1, { x: 1 }).call(say('round')).repeat(3).call(say('end')).start();
    tree.step(2.5);
    expect(thing.x).toBe(2.5);
    tree.step(10);
    expect(thing.x).toBe(3);
    expect(calls).toEqual(['round', 'round', 'round', 'end']);
  });

  it('that take no time do not hang a repetition without end', () => {
    const endless = tween(thing).call(say('x')).repeatForever().start();
    for (let i = 0; i < 3; i++) tree.step(0.1);
    // One round for each frame: an endless repetition gives up the rest of the frame after a round
    // that took no time.
    expect(calls).toHaveLength(3);
    endless.stop();
  });
});

describe('control', () => {
  it('a changed time scale counts from then on, a pause costs no time', () => {
    const way = tween(thing).to(10, { x: 10 }).start();
    tree.step(1);
    // Only time still to come is scaled: 1 + 1 * 3 = 4, and after the pause 4 + 3 = 7.
    way.timeScale = 3;
    tree.step(1);
    expect(thing.x).toBe(4);
    way.pause();
    tree.step(5);
    way.resume();
    tree.step(1);
    expect(thing.x).toBe(7);
    way.stop();
  });

  it.each([
    ['stops the tween', () => stopTweens(thing), ['a'], 1],
    ['starts it anew', (way: () => void) => calls.length < 2 && way(), ['a', 'a', 'b'], 9],
  ])('a callback that %s has the last word', (_, act, expected, x) => {
    const way = tween(thing)
      .to(1, { x: 1 })
      .call(say('a'))
      .call(() => act(() => way.start()))
      .call(say('b'))
      .set({ x: 9 });
    way.start();
    // The callback runs with 0.5 seconds of the frame left over. Neither a stop nor a restart may
    // let the old run go on to `b` with them.
    tree.step(1.5);
    tree.step(1.5);
    expect(calls).toEqual(expected);
    expect(thing.x).toBe(x);
    expect(tweens.size).toBe(0);
  });

  it('stops all that runs side by side when one part stops it', () => {
    tween(thing)
      .parallel(
        tween(thing).call(() => stopTweens(thing)),
        tween(thing).to(1, { x: 1 }),
      )
      .start();
    // Long enough for the second branch to reach 1 if it still ran after the first had stopped the
    // tween.
    tree.step(1);
    expect(thing.x).toBe(0);
  });

  it('one that fails ends, is reported, and leaves the others alone', () => {
    tween(thing)
      .call(() => {
        throw new Error('broken');
      })
      .start();
    tween(thing).to(1, { x: 1 }).start();
    expect(() => tree.step(1)).toThrow('broken');
    expect(thing.x).toBe(1);
    // Would throw again if the failed tween were still running.
    tree.step(1);
  });
});

describe('of a node', () => {
  class Meter extends Component {
    level = 0;
  }

  it('wait while it is away and end with it, those of its components too', () => {
    const node = tree.root.addChild(new Node());
    const meter = node.addComponent(Meter);
    const late = vi.fn();
    tween(node).to(1, { x: 10 }).call(late).start();
    tween(meter).to(1, { level: 10 }).call(late).start();
    node.active = false;
    // Time that passes while the node is inactive is lost to both tweens, so 0.5 seconds later
    // they are only halfway.
    tree.step(0.5);
    expect([node.x, meter.level]).toEqual([0, 0]);
    node.active = true;
    tree.step(0.5);
    expect([node.x, meter.level]).toEqual([5, 5]);
    node.destroy();
    // A tween started on a node already destroyed must not stay behind either.
    tween(node).to(1, { x: 0 }).start();
    tree.step(5);
    expect(late).not.toHaveBeenCalled();
    expect(tweens.size).toBe(0);
  });
});
