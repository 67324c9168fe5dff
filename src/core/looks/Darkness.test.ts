/*
 * Steps the scene tree by hand to check that just one of several open shades is dark. Both tests
 * use the same tree root and the same set of open shades, so each empties the root at its end.
 */
import { expect, it } from 'vitest';
import { Node } from '../../engine/scene/Node';
import { tree } from '../../engine/scene/SceneTree';
import { Darkness } from './Darkness';

it('darkens behind the foremost pop-up alone, and behind the next one when that has left', () => {
  const [lower, upper] = [new Node('lower'), new Node('upper')].map((layer) => tree.root.addChild(layer));
  const open = (layer: Node) => {
    const shade = layer.addChild(new Node()).addChild(new Node('shade'));
    shade.addComponent(Darkness);
    return shade;
  };
  // `late` opens last but in the lower layer: the place in the tree decides, not the order of
  // opening.
  const [first, front, late] = [open(lower), open(upper), open(lower)];
  const dark = () => {
    // Outlasts the fade of 0.16 seconds, so the opacities are read at their end values.
    tree.step(0.3);
    return [first, late, front].map(({ isValid, opacity }) => isValid && opacity > 0);
  };
  expect(dark()).toEqual([false, false, true]);
  lower.setSiblingIndex(-1);
  expect(dark()).toEqual([false, true, false]);
  upper.setSiblingIndex(-1);
  front.parent!.destroy();
  expect(dark()).toEqual([false, true, false]);
  late.parent!.destroy();
  expect(dark()).toEqual([true, false, false]);
  tree.root.destroyAllChildren();
});

it('stays dark when a part of a pop-up hides with its shade, which can come again', () => {
  const shades = [0, 1].map(() => {
    const node = tree.root.addChild(new Node()).addChild(new Node());
    node.addComponent(Darkness);
    return node;
  });
  const seen = () => shades.map(({ active, opacity }) => active && opacity > 0.5);
  tree.step(0.3);
  expect(seen()).toEqual([false, true]);
  shades[1].active = false;
  // Read without a step: the next shade takes over the hidden one's opacity at once.
  expect(seen()).toEqual([true, false]);
  tree.step(0.3);
  shades[1].active = true;
  tree.step(0.3);
  expect(seen()).toEqual([false, true]);
  tree.root.destroyAllChildren();
});
