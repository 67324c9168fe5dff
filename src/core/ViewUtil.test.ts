/*
 * Runs ViewUtil on a small tree of real nodes that is built anew for each test, with stubs in
 * `services` for loading, toasts and texts. The tree repeats names on purpose and marks the two
 * goals by their x, so a result shows which of the namesakes a search chose. Pictures arrive
 * through promises, so those tests wait on a timer before they look at the sprites.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Node } from '../engine/scene/Node';
import { tree } from '../engine/scene/SceneTree';
import { Button } from '../engine/scene/ui/Button';
import { Label, RichText } from '../engine/scene/ui/Label';
import { Sprite } from '../engine/scene/ui/Sprite';
import type { ResourceLoader } from '../engine/services/ResourceLoader';
import type { LanguageManager } from './language/LanguageManager';
import type { LayerManager } from './layers/LayerManager';
import { services } from './services';
import { ViewUtil } from './ViewUtil';

/** top > (far > goal, near > (near > goal)), by names. */
let top: Node;

function add(parent: Node, name: string): Node {
  return parent.addChild(new Node(name));
}

// A missing node is reported on the console, so both levels are silenced; the spy on error also
// lets the path test read the message.
beforeEach(() => {
  for (const level of ['error', 'info'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  top = new Node('top');
  add(add(top, 'far'), 'goal').x = 1;
  const near = add(top, 'near');
  add(add(near, 'near'), 'goal').x = 2;
});
afterEach(() => vi.restoreAllMocks());

// From top, "goal" is the one under far, two levels down, as the other lies three down.
// "near/goal" first settles on the outer near and so reaches the goal with x 2. "near/far" fails
// because far is a sibling of near, not below it.
it.each([
  ['goal', 1],
  ['near/goal', 2],
  ['top', 0],
  ['top/near/goal', 2],
  ['near/far', null],
  ['', null],
])('finds %o below the nearest of each name on the way', (path, x) => {
  expect(ViewUtil.findChildByName(path, top)?.x ?? null).toBe(x);
  if (x === null)
    expect(console.error).toHaveBeenCalledWith(`findChildByName : child is not found = ${path}`);
});

// A Map keeps a key where it was first inserted, so goal stays ahead of near although the later
// goal, with x 2, replaces its value. "no name" is absent because of its blank.
it('lists nodes by name, parents first', () => {
  add(top, 'no name');
  const names = (nodes: Node[]) => nodes.map(({ name, x }) => name + x);
  expect(names(ViewUtil.findNodes(/^(near|goal)/, top))).toEqual(['goal1', 'near0', 'near0', 'goal2']);
  expect([...ViewUtil.nodeTreeInfoLite(top).keys()]).toEqual(['far', 'goal', 'near']);
  expect(ViewUtil.nodeTreeInfoLite(top).get('goal')!.x).toBe(2);
});

it('fills labels and buttons, and leaves alone what is not there', () => {
  const goal = top.find('goal')!;
  const label = goal.addComponent(Label);
  ViewUtil.setLabelStringByName('far/goal', top, 12, { color: '#ff0000' });
  expect([label.text, label.color]).toEqual(['12', '#ff0000']);
  const rich = top.find('near')!.addComponent(RichText);
  ViewUtil.setLabelStringByName('near', top, 'x');
  expect(rich.text).toBe('x');

  // This node has a label and a button but no sprite. Without both button and sprite
  // setButtonEnabled changes nothing, so the button stays usable.
  const button = goal.addComponent(Button);
  ViewUtil.setButtonEnabled(goal, false);
  expect(button.interactable).toBe(true);
  const buy = add(top, 'buy');
  buy.addComponent(Sprite);
  buy.addComponent(Button);
  ViewUtil.setButtonEnabledByName('buy', top, false);
  expect([buy.getComponent(Button)!.interactable, buy.getComponent(Sprite)!.grayscale]).toEqual([
    false,
    true,
  ]);
  // The label object outlives its node here, so its text can show that the late call stopped at
  // the validity check.
  goal.destroy();
  ViewUtil.setLabelString(goal, 'late');
  ViewUtil.setLabelStringByName('nowhere', top, 'late');
  expect(label.text).toBe('12');
});

it('says once that a picture is missing, and never touches a node that is gone', async () => {
  const toast = vi.fn();
  const frame = { width: 1, height: 1 };
  const load = vi.fn(async (_bundle: string, path: string) => {
    // The message matters: ViewUtil shows the toast only for an error whose message is exactly
    // "404".
    if (path.includes('missing')) throw new Error('404');
    return frame;
  });
  services.res = { load } as unknown as ResourceLoader;
  services.gui = { toast } as unknown as LayerManager;
  services.language = { getLangByID: (key: string) => key } as LanguageManager;
  const [kept, gone] = [add(top, 'kept'), add(top, 'gone')];
  const sprites = [kept, gone].map((node) => node.addComponent(Sprite));
  for (const node of [kept, gone]) ViewUtil.setSingleSpriteFrame(node, 'texture/bowl', 'game');
  // Destroyed after the request but before the promise settles, so the check for a valid node
  // inside the callback is what keeps this sprite's frame null.
  gone.destroy();
  ViewUtil.setSingleSpriteFrame(kept, 'texture/missing', 'game');
  await new Promise((resolve) => setTimeout(resolve));
  expect(sprites.map((sprite) => sprite.frame)).toEqual([frame, null]);
  expect(toast.mock.calls).toEqual([['loadingTips.netLoadError']]);
});

it('shows the picture that was asked for last, though an earlier one comes later', async () => {
  const frames = { late: { width: 1, height: 1 }, early: { width: 2, height: 2 } };
  const load = async (_bundle: string, path: keyof typeof frames) => {
    // The first request takes 5 ms and the second settles at once. By the time the first arrives,
    // the node has recorded the higher order number of the second, and the older frame is dropped.
    if (path === 'late') await new Promise((resolve) => setTimeout(resolve, 5));
    return frames[path];
  };
  services.res = { load } as unknown as ResourceLoader;
  const cell = add(top, 'cell');
  const sprite = cell.addComponent(Sprite);
  for (const path of ['late', 'early']) ViewUtil.setSingleSpriteFrame(cell, path, 'game');
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(sprite.frame).toBe(frames.early);
});

// The stub knows one prefab. For any other path the direct lookup gives null, which is passed on,
// while the load rejects, which createPrefabNodeAsync catches and turns into null.
it('makes nodes of prefabs, at once when they are loaded', async () => {
  const prefab = () => ({ type: 'node', props: { name: 'made' }, children: [] });
  services.res = {
    prefab: (path: string) => (path === 'prefab/made' ? prefab : null),
    load: async (_: string, path: string) => {
      if (path !== 'prefab/made') throw new Error('404');
      return prefab;
    },
  } as unknown as ResourceLoader;
  expect(ViewUtil.createPrefabNode('prefab/made')?.name).toBe('made');
  expect(ViewUtil.createPrefabNode('prefab/none')).toBeNull();
  expect((await ViewUtil.createPrefabNodeAsync('prefab/made'))?.name).toBe('made');
  expect(await ViewUtil.createPrefabNodeAsync('prefab/none')).toBeNull();
});

// The longer side decides for an icon: 100 / 80 gives 1.25, while 60 / 80 would shrink it and is
// raised to 1. For 300 x 200 within 150 x 150 the smaller ratio, 0.5, wins and gives 150 x 100.
it('scales within and beyond the design', () => {
  const icon = add(top, 'icon');
  icon.setSize(50, 80);
  ViewUtil.setIconScaled(icon, 100);
  expect(icon.scale).toBe(1.25);
  ViewUtil.setIconScaled(icon, 60);
  expect(icon.scale).toBe(1);
  expect(ViewUtil.uniformScale(300, 200, 150, 150)).toEqual([150, 100]);
  ViewUtil.setNodeScaled(icon, 2);
  expect(icon.scale).toBe(2);
  // At one and a half times the design height a scale of 2 becomes 3.
  tree.resize(1334 * 1.5);
  ViewUtil.setNodeScaled(icon, 2);
  expect(icon.scale).toBe(3);
  // The tree is shared by the tests of this file, so its height is put back.
  tree.resize(1334);
});
