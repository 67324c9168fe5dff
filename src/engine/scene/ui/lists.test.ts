/*
 * Builds small node trees and checks the coordinates that aligning, laying out, scrolling and
 * listing give their nodes. The cases share one global tree, which is emptied and set to a height
 * of 1334 before each of them. They move time on by hand with tree.step and play the finger
 * through tree.touches. A node's x and y stand for its middle, counted from the middle of its
 * parent, with y growing upwards; the expected numbers follow from that.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Node } from '../Node';
import { instantiate } from '../prefab/Prefab';
import { tree } from '../SceneTree';
import { Align } from './Align';
import { Layout } from './Layout';
import { ListView } from './ListView';
import { ScrollView } from './ScrollView';

beforeEach(() => {
  tree.root.destroyAllChildren();
  tree.resize(1334);
});

function box(width: number, height: number, parent = tree.root): Node {
  const node = new Node();
  node.setSize(width, height);
  return parent.addChild(node);
}

const placesOf = (node: Node) => node.children.map((child) => [child.x, child.y]);

describe('Align', () => {
  // The screen is 750 wide and 1334 high here, so its edges lie at ±375 and ±667. Left 10 and top
  // 20 put a node of 100 at -375 + 10 + 50 = -315 and 667 - 20 - 50 = 597. Two opposite edges also
  // set the size: 750 - 50 - 100 = 600, with the middle at -375 + 50 + 300 = -25. Without an edge
  // in a direction the node keeps its place there, as x = 7 shows.
  it.each([
    [{ left: 10, top: 20 }, [-315, 597], [100, 100]],
    [{ right: 0, bottom: 0 }, [325, -617], [100, 100]],
    [{ left: 50, right: 100, bottom: 0, top: 34 }, [-25, -17], [600, 1300]],
    [{ bottom: 0 }, [7, -617], [100, 100]],
  ])('keeps %o', (edges, place, size) => {
    const node = new Node();
    node.setSize(100, 100);
    node.x = 7;
    node.addComponent(Align).edges = edges;
    tree.root.addChild(node);
    expect([node.x, node.y]).toEqual(place);
    expect([node.width, node.height]).toEqual(size);
  });

  it('follows a screen that grows, parents first, and counts a node as large as it looks', () => {
    const layer = new Node();
    layer.addComponent(Align).edges = { top: 0, bottom: 0, left: 0, right: 0 };
    const node = new Node();
    node.setSize(100, 100);
    node.scale = 2;
    node.addComponent(Align).edges = { bottom: 10 };
    layer.addChild(node);
    tree.root.addChild(layer);
    tree.resize(1600);
    // The lower edge is at -800 only if the layer has grown before its child is placed. Scale 2
    // makes half the node's height 100 instead of 50.
    expect(node.y).toBe(-800 + 10 + 100);
  });
});

describe('Layout', () => {
  it('puts a row, a column and a grid where they belong, and leaves out who is hidden', () => {
    const node = new Node();
    const layout = node.addComponent(Layout);
    Object.assign(layout, { gapX: 10, gapY: 20, padding: 5 });
    for (const width of [100, 50, 100]) box(width, 40, node);
    tree.root.addChild(node);
    // The row takes 5 + 100 + 10 + 50 + 10 + 100 + 5 = 280, so the first middle is at -140 + 5 +
    // 50 = -85. The height is a child's 40 with the padding on both sides.
    expect(placesOf(node).map(([x]) => x)).toEqual([-85, 0, 85]);
    expect([node.width, node.height]).toEqual([280, 50]);

    layout.direction = 'column';
    layout.place();
    expect(placesOf(node)).toEqual([
      [0, 60],
      [0, 0],
      [0, -60],
    ]);

    Object.assign(layout, { direction: 'grid', columns: 2 });
    // Nothing calls place() from here on; the next step has to notice the change. Columns are then
    // 100 + 10 apart and rows 40 + 20, which gives ±55 and ±30, and the odd last child stays on
    // the left.
    node.children[1].width = 100;
    tree.step(0.1);
    expect(placesOf(node)).toEqual([
      [-55, 30],
      [55, 30],
      [-55, -30],
    ]);
    node.children[0].active = false;
    tree.step(0.1);
    expect(placesOf(node).slice(1)).toEqual([
      [-55, 0],
      [55, 0],
    ]);
  });

  it('places a child that takes the room of another of its size', () => {
    const node = new Node();
    node.addComponent(Layout);
    const [, first, second] = [0, 1, 2].map(() => box(100, 100, node));
    tree.root.addChild(node);
    second.active = false;
    tree.step(0.1);
    // The number and the sizes of the visible children are the same before and after this swap, so
    // comparing only those would leave the second where it was.
    first.active = false;
    second.active = true;
    tree.step(0.1);
    expect(second.x).toBe(50);
  });

  it('stays as it is while a child pops in or gives way to a finger', () => {
    const node = new Node();
    node.addComponent(Layout);
    box(100, 100, node).scale = 0.01;
    box(100, 100, node);
    tree.root.addChild(node);
    expect(placesOf(node).map(([x]) => x)).toEqual([-50, 50]);
  });
});

describe('ScrollView', () => {
  it('glides on after a flick, not after a rest, and comes back from beyond its end', () => {
    const node = box(100, 100);
    box(100, 1000, node);
    const view = node.addComponent(ScrollView);
    const start = view.content.y;
    // Content that grows after the view has opened keeps its top in place.
    view.content.height = 2000;
    // Growing by 1000 around its middle would lift the top by 500, so the content has to go down
    // by as much.
    tree.step(0.016);
    expect(view.content.y).toBe(start - 500);

    const drag = (way: number, rest: number) => {
      tree.touches.down(1, 0, 0);
      // For a way of 200 the moves are 20 apart, so the second one already exceeds the 12 that
      // turn a tap into a drag.
      for (let y = 0; Math.abs(y) <= Math.abs(way); y += way / 10) {
        tree.touches.move(1, 0, y);
        tree.step(0.016);
      }
      // Thirty frames hold the finger still for 0.48 s, after which nothing of the flick may be
      // left. The 200 frames after letting go, 3.2 s, give the content time to come to rest.
      for (let i = 0; i < rest; i++) tree.step(0.016);
      tree.touches.up(1, 0, way);
      const { y } = view.content;
      for (let i = 0; i < 200; i++) tree.step(0.016);
      return view.content.y - y;
    };
    expect(drag(200, 0)).toBeGreaterThan(50);
    expect(Math.abs(drag(200, 30))).toBeLessThan(1);
    // Pulls the content down far past its start, from where it must return by itself.
    drag(-1500, 0);
    expect(view.content.y).toBe(start - 500);
  });
});

describe('ListView', () => {
  function makeList(values: object = {}): ListView {
    const node = new Node();
    node.setSize(100, 200);
    const list = node.addComponent(ListView);
    const makeCell = () => instantiate(() => ({ type: 'label', props: {}, children: [] }));
    Object.assign(list, { makeCell, cellWidth: 100, cellHeight: 50, ...values });
    list.content = node.addChild(new Node());
    list.content.setSize(100, 200);
    return list;
  }
  /** What shows in the view, by the distance of the cells' middles from its top. */
  const shown = (list: ListView) =>
    Object.fromEntries(
      [...Array(list.numItems).keys()].flatMap((index) => {
        const cell = list.cellAt(index);
        // The top of the view is at 100, half its height, and a cell stands in the view at its own
        // y plus the content's.
        return cell ? [[index, 100 - cell.y - list.content.y]] : [];
      }),
    );

  it('makes cells for what is in view only, and uses them again', () => {
    const list = makeList();
    const rendered = vi.fn();
    list.onRender = rendered;
    tree.root.addChild(list.node);
    list.numItems = 1000;
    expect(shown(list)).toEqual({ 0: 25, 1: 75, 2: 125, 3: 175 });
    list.scrollToIndex(500);
    // Item 500 stands in the middle, at 100, so 498 and 502 are each cut in half by an edge and
    // five cells are needed instead of four.
    expect(shown(list)).toEqual({ 498: 0, 499: 50, 500: 100, 501: 150, 502: 200 });
    expect(rendered.mock.lastCall).toEqual([list.cellAt(502), 502]);
    list.toStart();
    expect(list.content.children.length).toBeLessThanOrEqual(5);
  });

  it('keeps the place in view when items come, and shows the last ones when many go', () => {
    const list = makeList();
    list.numItems = 20;
    tree.root.addChild(list.node);
    list.scrollToIndex(10);
    const before = shown(list);
    list.numItems = 30;
    expect(shown(list)).toEqual(before);
    tree.step(0.1);
    expect(shown(list)).toEqual(before);
    list.numItems = 5;
    // Five items are 250 high in a view of 200, so the content can scroll by 50 at most: the
    // middle of item 1 goes from 75 to 25, and item 0 is just out of view.
    expect(shown(list)).toEqual({ 1: 25, 2: 75, 3: 125, 4: 175 });
    list.numItems = 0;
    expect(shown(list)).toEqual({});
  });

  it('tells which item was tapped, also when the cell showed another one before', () => {
    const list = makeList();
    tree.root.addChild(list.node);
    list.numItems = 100;
    const selected: number[] = [];
    list.onSelect = (index) => selected.push(index);
    list.numItems = 100;
    // The jumps to 50 and back to 3 give cells another item, so a cell that kept the index it was
    // made with would report a wrong one.
    for (const index of [0, 50, 3]) {
      list.scrollToIndex(index);
      const cell = list.cellAt(index)!;
      cell.setSize(100, 50);
      const { x, y } = cell.worldPosition;
      tree.touches.down(1, x, y);
      tree.touches.up(1, x, y);
    }
    expect(selected).toEqual([0, 50, 3]);
  });
});
