/*
 * Checks that a notice's plate follows the size of its label from step to step, and that it stops
 * growing while it still fits the screen.
 */
import { expect, it } from 'vitest';
import { instantiate } from '../../engine/scene/prefab/Prefab';
import { tree } from '../../engine/scene/SceneTree';
import { Notify } from './NotifyPrefab';
import { NotifyView } from './NotifyView';

it('grows with words that become wider while it shows, and breaks them where they would leave the screen', () => {
  const node = tree.root.addChild(instantiate(Notify));
  const view = node.getComponent(NotifyView)!;
  const label = view.lab_content;
  view.toast('敬请期待', false);
  const before = node.width;
  // As when their letters arrive.
  label.look = { size: 40 };
  tree.step(0.1);
  expect(node.width).toBeGreaterThan(before);
  expect(node.width).toBeGreaterThan(label.node.width);
  // Once the label passes 570 it is held there and wraps, so the plate stops at 570 + 100 = 670.
  label.look = { size: 200 };
  tree.step(0.1);
  expect(node.width).toBeLessThan(tree.root.width);
  expect(node.height).toBeGreaterThan(label.node.height);
});
