/*
 * Checks how a Fading moves alpha and visibility along with the tree's time, on plain objects that
 * stand in for containers. The helper starts with a node at half opacity that has just come. Its
 * turn keeps the order of a real frame: recall before the change, follow after it, and the drawing
 * last.
 */
import type { Container } from 'pixi.js';
import { expect, it } from 'vitest';
import { Node } from '../scene/Node';
import { tree } from '../scene/SceneTree';
import { drawFadings, Fading } from './Fading';

function show() {
  const node = new Node();
  node.opacity = 0.5;
  const guest = { visible: true } as Container;
  const picture = { parent: guest, alpha: 1, visible: false } as Container;
  const fading = new Fading(node, () => picture);
  fading.follow();
  const after = (seconds: number) => {
    tree.step(seconds);
    drawFadings();
    return [Number(picture.alpha.toFixed(2)), picture.visible];
  };
  const turn = (active: boolean) => {
    fading.recall();
    node.active = active;
    // What holds it comes in the same frame.
    guest.visible = true;
    fading.follow();
  };
  return { guest, picture, after, turn };
}

it('shows a node more and more, turns back halfway, and hides it at last', () => {
  const { after, turn } = show();
  expect(after(0)).toEqual([0, true]);
  expect(after(0.06)).toEqual([0.25, true]);
  turn(false);
  // 0.03 of 0.12 seconds takes the share from 0.5 back to 0.25; times the opacity that is 0.125,
  // rounded to 0.13.
  expect(after(0.03)).toEqual([0.13, true]);
  turn(true);
  expect(after(1)).toEqual([0.5, true]);
  turn(false);
  expect(after(1)).toEqual([0, false]);
});

it('hides at once what was hidden with the thing that it lies on', () => {
  const { guest, picture, after, turn } = show();
  after(1);
  guest.visible = false;
  turn(false);
  expect(picture.visible).toBe(false);
  turn(true);
  expect(after(0)).toEqual([0, true]);
});
