import type { Container } from 'pixi.js';
import { expect, it } from 'vitest';
import { Node } from '../scene/Node';
import { tree } from '../scene/SceneTree';
import { drawFadings, Fading } from './Fading';

it('shows a node more and more, turns back halfway, and hides it at last', () => {
  const node = new Node();
  node.opacity = 0.5;
  const picture = { alpha: 1, visible: false } as Container;
  const fading = new Fading(node, () => picture);
  const after = (seconds: number) => {
    tree.step(seconds);
    drawFadings();
    return [Number(picture.alpha.toFixed(2)), picture.visible];
  };
  expect(after(0)).toEqual([0, true]);
  expect(after(0.06)).toEqual([0.25, true]);
  node.active = false;
  fading.follow();
  expect(after(0.03)).toEqual([0.13, true]);
  node.active = true;
  fading.follow();
  expect(after(1)).toEqual([0.5, true]);
  node.active = false;
  fading.follow();
  expect(after(1)).toEqual([0, false]);
  expect(fading.isRunning).toBe(false);
});
