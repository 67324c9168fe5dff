/*
 * Runs Bezier in a real scene tree and moves time on by hand with tree.step. The setup lays four
 * markers out as an arch, and the tests compare the bird's world positions, or the lines drawn,
 * with values worked out from the cubic formula.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Node } from '../engine/scene/Node';
import { tree } from '../engine/scene/SceneTree';
import { Graphics } from '../engine/scene/ui/Graphics';
import { setRandomSource } from '../engine/services/random';
import { Bezier } from './Bezier';

let curve: Bezier;
let bird: Node;

function at(parent: Node, x: number, y: number, name = ''): Node {
  const node = parent.addChild(new Node(name));
  node.setPosition(x, y);
  return node;
}

// Bezier looks up its markers and Graphics once, in onLoad, so both are in place before the node
// joins the tree. The bird's parent stands at (10, 20), which makes a missing conversion into the
// parent's frame show up.
beforeEach(() => {
  const node = new Node();
  at(node, 0, 0, 'p1');
  at(node, 0, 100, 'c1');
  at(node, 100, 100, 'c2');
  at(node, 100, 0, 'p2');
  curve = node.addComponent(Bezier);
  node.addComponent(Graphics);
  tree.root.addChild(node);
  bird = at(at(tree.root, 10, 20), 0, 0);
});
afterEach(() => {
  tree.root.destroyAllChildren();
  setRandomSource();
});

/** The bird's places on the screen at the begin, at half time and at the end. */
function fly(): number[][] {
  // Adding 0 turns -0 into 0, which toEqual tells apart.
  const place = () => [bird.worldPosition.x, bird.worldPosition.y].map((n) => Math.round(n * 10) / 10 + 0);
  curve.startMove(bird, 2);
  return [0, 1, 1].map((seconds) => {
    if (seconds) tree.step(seconds);
    return place();
  });
}

it('flies from marker to marker, the same way each time, and calls back with the node', () => {
  const way = [
    [0, 0],
    [50, 75],
    [100, 0],
  ];
  // At half time y is 3/8 * 100 + 3/8 * 100 = 75. The second flight begins with the bird at the
  // far end and must still match.
  expect(fly()).toEqual(way);
  expect(fly()).toEqual(way);
  const owner = { landed: vi.fn() };
  curve.startMove(bird, 1, owner.landed, owner);
  tree.step(1);
  expect(owner.landed).toHaveBeenCalledExactlyOnceWith(bird);
  expect(owner.landed.mock.contexts).toEqual([owner]);
});

it('bends at random between its way and the mirror image of it', () => {
  curve.random = true;
  // The draw is the share of the way to the mirror image: 0 leaves the controls at y 100, 0.5 puts
  // them on the line, 0.999 takes them to about -99.8.
  for (const [luck, height] of [
    [0, 75],
    [0.5, 0],
    [0.999, -74.9],
  ]) {
    setRandomSource(() => luck);
    expect(fly()[1]).toEqual([50, height]);
  }
});

it('follows its trackers when asked, and draws itself while it has all markers', () => {
  curve.p2Tracker = at(tree.root, 300, -50);
  curve.updateTracker();
  expect(fly()[2]).toEqual([300, -50]);
  const graphics = curve.getComponent(Graphics)!;
  expect(graphics.lines).toEqual([]);
  curve.debug = true;
  tree.step(0.1);
  // A second frame proves that draw clears the old path instead of adding to it.
  tree.step(0.1);
  expect(graphics.lines).toEqual([
    { kind: 'move', to: [0, 0] },
    { kind: 'curve', to: [0, 100, 100, 100, 300, -50] },
  ]);
  // With a marker gone, draw still clears before it gives up, and startMove returns before it
  // touches the bird.
  curve.node.getChildByName('c1')!.destroy();
  tree.step(0.1);
  expect(graphics.lines).toEqual([]);
  bird.setPosition(7, 7);
  curve.startMove(bird, 1);
  expect(bird.x).toBe(7);
});
