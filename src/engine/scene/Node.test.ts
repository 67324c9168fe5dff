/*
 * Tests the life of nodes and components through the order of their hooks. Noted components write
 * each hook into a shared list, a test changes the tree or steps it by a frame, and heard returns
 * the list as one text and empties it. Since all tests work on the same scene tree, its root is
 * cleared after each. The last test leaves the hooks and checks the conversion of places.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { Component } from './Component';
import { Node } from './Node';
import { tree } from './SceneTree';

let calls: string[] = [];

/** Notes its hooks, and does what a test wants within one of them. */
class Noted extends Component {
  constructor(
    private readonly name = '',
    private readonly within: Record<string, (self: Noted) => void> = {},
  ) {
    super();
  }
  private note(hook: string): void {
    calls.push(`${this.name}.${hook}`);
    this.within[hook]?.(this);
  }
  /**
   * The hooks are fields of each instance, so every Noted counts as having a start and an update
   * and is entered for both when it begins to run.
   */
  override onLoad = () => this.note('load');
  override onEnable = () => this.note('enable');
  override start = () => this.note('start');
  override update = () => this.note('update');
  override onDisable = () => this.note('disable');
  override onDestroy = () => this.note('destroy');
}

/**
 * The component is added before the node joins its parent, so its hooks are first heard when the
 * branch enters the tree.
 */
function nodeWith(name: string, within?: Record<string, (self: Noted) => void>, parent?: Node): Node {
  const node = new Node(name);
  node.addComponent(new Noted(name, within));
  parent?.addChild(node);
  return node;
}

/** What was called since the last look. */
function heard(): string {
  const text = calls.join(' ');
  calls = [];
  return text;
}

afterEach(() => {
  tree.root.destroyAllChildren();
  vi.restoreAllMocks();
  // Emptied last, because destroying the nodes above notes hooks too.
  calls = [];
});

it('loads a whole branch before it is switched on, and starts all before the first update', () => {
  const top = nodeWith('top');
  nodeWith('low', {}, top);
  expect(heard()).toBe('');
  tree.root.addChild(top);
  expect(heard()).toBe('top.load low.load top.enable low.enable');
  tree.step(0.1);
  expect(heard()).toBe('top.start low.start top.update low.update');

  // Switching off goes from the top down, while destroying below ends the children first. Load and
  // start don't come again when the branch wakes.
  top.active = false;
  tree.step(0.1);
  expect(heard()).toBe('top.disable low.disable');
  top.active = true;
  tree.step(0.1);
  expect(heard()).toBe('top.enable low.enable top.update low.update');

  top.destroy();
  // A second destroy must add nothing to the list.
  top.destroy();
  expect(heard()).toBe('low.disable low.destroy top.disable top.destroy');
  tree.step(0.1);
  expect(heard()).toBe('');
});

it('keeps what moves from one place to another awake, and leaves alone what never woke', () => {
  const [left, right] = [new Node(), new Node()];
  tree.root.addChild(left);
  tree.root.addChild(right);
  const child = nodeWith('child', {}, left);
  heard();
  // The child goes straight from one active parent to another, so it is neither disabled nor
  // enabled on the way.
  right.addChild(child);
  expect(heard()).toBe('');
  expect(left.children).toEqual([]);

  const asleep = new Node();
  asleep.active = false;
  nodeWith('inner', {}, asleep);
  tree.root.addChild(asleep);
  // What was never loaded gets no onDestroy either.
  asleep.destroy();
  expect(heard()).toBe('');
  // The child now sits below right, so taking right in would close a circle.
  expect(() => child.addChild(right)).toThrow('below itself');
});

// Switched off while loading, a is never enabled and b not even loaded. Switched off in onEnable,
// a is disabled again, and b, loaded before that, is never enabled.
it.each([
  ['switches its node off while it loads', 'load', 'a.load'],
  ['switches its node off as it is switched on', 'enable', 'a.load b.load a.enable a.disable'],
])('a component %s', (_, hook, expected) => {
  const node = nodeWith('a', { [hook]: (self) => (self.node.active = false) });
  nodeWith('b', {}, node);
  tree.root.addChild(node);
  tree.step(0.1);
  expect(heard()).toBe(expected);
});

// Ending a in its start takes it out of the updates of the same frame. The two updates of c are
// one for each step.
it('a component that ends itself or its node in a frame gets no further hook, and the others get theirs', () => {
  nodeWith('a', { start: (self) => self.node.destroy() }, tree.root);
  nodeWith('b', { update: (self) => self.destroy() }, tree.root);
  nodeWith('c', {}, tree.root);
  heard();
  tree.step(0.1);
  tree.step(0.1);
  expect(heard()).toBe(
    'a.start a.disable a.destroy b.start c.start b.update b.disable b.destroy c.update c.update',
  );
});

it('updates once a frame even if it switches itself off and on, and starts what it made before that is seen', () => {
  const again = (self: Noted) => {
    // This takes the component out of the updating set and puts it back at the end, where a walk
    // over the set would meet it a second time.
    self.enabled = false;
    self.enabled = true;
    if (!self.node.children.length) nodeWith('made', {}, self.node);
  };
  nodeWith('a', { update: again }, tree.root);
  heard();
  tree.step(0.1);
  // The new node starts within the same step, but its first update waits for the next one.
  expect(heard()).toBe('a.start a.update a.disable a.enable made.load made.enable made.start');
});

it('a failure holds up neither the frame nor the end of other nodes, and is thrown after them', () => {
  const fail = () => {
    throw new Error('broken');
  };
  const top = nodeWith('top', {}, tree.root);
  nodeWith('a', { update: fail, destroy: fail }, top);
  nodeWith('b', {}, top)
    .getComponent(Noted)!
    .scheduleOnce(() => calls.push('timer'));
  heard();
  // The error comes out only after b's update and the timer have run.
  expect(() => tree.step(0.1)).toThrow('broken');
  expect(heard()).toBe('top.start a.start b.start top.update a.update b.update timer');
  top.destroy();
  expect(heard()).toContain('b.destroy top.disable top.destroy');
  // The failure in onDestroy did not come out of destroy itself; the next step throws it, and the
  // one after that is quiet again.
  expect(() => tree.step(0.1)).toThrow('broken');
  tree.step(0.1);
});

it('a component that was taken off can not come back to life', () => {
  const node = nodeWith('a', {}, tree.root);
  const component = node.getComponent(Noted)!;
  component.destroy();
  heard();
  // Turning it off and on would wake a living component; an ended one ignores this, and new timers
  // as well.
  component.enabled = false;
  component.enabled = true;
  component.schedule(() => calls.push('timer'));
  tree.step(1);
  expect(heard()).toBe('');
  expect([component.isValid, node.isValid]).toEqual([false, true]);
});

it('converts places through turned and scaled parents, there and back', () => {
  const parent = tree.root.addChild(new Node());
  parent.setPosition(100, 0);
  parent.angle = 90;
  parent.scale = 2;
  const child = parent.addChild(new Node());
  child.setPosition(10, 0);
  // The point is (10, 5) in the parent, (20, 10) after scaling, (-10, 20) after the quarter turn,
  // and (90, 20) with the parent's 100 added.
  const world = child.toWorld(0, 5);
  expect([world.x, world.y].map(Math.round)).toEqual([90, 20]);
  const local = child.toLocal(world.x, world.y);
  // Adding 0 turns a rounded -0 into 0, since toEqual tells the two apart.
  expect([local.x, local.y].map((n) => Math.round(n * 1e6) / 1e6 + 0)).toEqual([0, 5]);
  // Backwards: less the parent's place it is (0, 40), turned back (40, 0), and halved (20, 0).
  child.worldPosition = { x: 100, y: 40 };
  expect([child.x, child.y].map(Math.round)).toEqual([20, 0]);
});
