/*
 * Drives the scene tree's shared touch dispatcher with fingers, a mouse, the wheel and Escape, and
 * checks which nodes, buttons and lists react. The tests build their own areas under the root,
 * which is emptied before each of them. Areas are centred on their position, so one of width 50 at
 * 0 reaches from -25 to 25, and of two children the later one lies on top.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { Node } from '../Node';
import { tree } from '../SceneTree';
import { BlockInput } from '../ui/BlockInput';
import { Button } from '../ui/Button';
import { Cover } from '../ui/Cover';
import { Mask } from '../ui/Mask';
import { ScrollView } from '../ui/ScrollView';

const { touches } = tree;
let heard: string[];

function area(parent: Node, width: number, height = width, x = 0, y = 0): Node {
  const node = new Node();
  node.setSize(width, height);
  node.setPosition(x, y);
  return parent.addChild(node);
}

function listening(node: Node, name: string): Node {
  for (const type of ['touch-start', 'touch-move', 'touch-end', 'touch-cancel'] as const) {
    // `slice(6)` cuts off `touch-`, which leaves entries such as `low start`.
    node.on(type, () => heard.push(`${name} ${type.slice(6)}`));
  }
  return node;
}

function button(parent: Node, size = 50): { node: Node; taps: number[] } {
  const node = area(parent, size);
  const taps: number[] = [];
  node.addComponent(Button).onClick = (event) => taps.push(event.id);
  return { node, taps };
}

function scroller(parent: Node, horizontal: boolean): Node {
  const node = area(parent, 100);
  const view = new ScrollView();
  // 1000 points of content in a window of 100 leave 900 to scroll.
  Object.assign(view, { horizontal, vertical: !horizontal, content: area(node, 1000) });
  node.addComponent(view);
  return node;
}

function tap(x = 0, y = 0): void {
  touches.down(1, x, y);
  touches.up(1, x, y);
}

beforeEach(() => {
  tree.root.destroyAllChildren();
  tree.step(1);
  // Emptied last, so that nothing sent during the cleanup or the frame counts.
  heard = [];
});

it('touches the topmost node that listens, then those above it until one stops the event', () => {
  const top = listening(area(tree.root, 100), 'top');
  const low = listening(area(top, 50), 'low');
  // Lies over `low` but listens to nothing, so the search passes it by and still finds `low`.
  area(top, 50);
  tap();
  expect(heard).toEqual(['low start', 'top start', 'low end', 'top end']);
  heard = [];
  low.on('touch-start', (event) => event.stopPropagation());
  touches.down(1, 0, 0);
  expect(heard).toEqual(['low start']);
  // The cancel is an event of its own that nobody stops, so both nodes hear it; `heard` is emptied
  // only after it.
  touches.cancel(1);
  heard = [];
  // 40 is outside `low`, which ends at 25, but inside `top`, which ends at 50.
  tap(40, 0);
  expect(heard).toEqual(['top start', 'top end']);
});

it('a blocker keeps from what lies below it all that its area covers, while it is on', () => {
  const { taps } = button(tree.root);
  const block = area(tree.root, 20).addComponent(BlockInput);
  tap();
  expect(taps).toHaveLength(0);
  // Beyond the blocker's edge at 10, within the button's at 25: the first of the two clicks.
  tap(20, 0);
  block.enabled = false;
  tap();
  expect(taps).toHaveLength(2);
});

it('ends at a mask, and passes through the hole of a cover', () => {
  const masked = area(tree.root, 20);
  masked.addComponent(Mask);
  const { taps } = button(masked);
  // The button reaches to 25, but the mask cuts it off at 10.
  tap(20, 0);
  expect(taps).toHaveLength(0);
  const cover = area(tree.root, 500).addComponent(Cover);
  cover.node.addComponent(BlockInput);
  tap();
  expect(taps).toHaveLength(0);
  cover.hole = { x: 0, y: 0, width: 10, height: 10, radius: 5 };
  // Inside the hole's square but outside its rounded corner: with radius 5 the hole is a circle,
  // and this point is about 6.4 from its centre.
  tap(4.5, 4.5);
  expect(taps).toHaveLength(0);
  tap();
  expect(taps).toHaveLength(1);
});

it('a button that goes away under the finger neither clicks nor comes back pressed', () => {
  const { node, taps } = button(tree.root);
  touches.down(1, 0, 0);
  // The button shrinks over time, so a frame has to pass before its scale tells that it is
  // pressed.
  tree.step(0.1);
  expect(node.scale).toBeLessThan(1);
  node.active = false;
  // The search skips inactive nodes, even one that a finger holds, so this touch ends as a cancel
  // and not as a click.
  touches.up(1, 0, 0);
  expect(node.scale).toBe(1);
  node.active = true;
  tap();
  // Hidden by its own tap, while it still springs back.
  tree.step(0.01);
  node.active = false;
  expect(node.scale).toBe(1);
  expect(taps).toHaveLength(1);
  node.active = true;
  node.getComponent(Button)!.destroy();
  tap();
  expect(taps).toHaveLength(1);
});

it('a finger whose button was covered since it went down does nothing', () => {
  const { taps } = button(tree.root);
  touches.down(1, 0, 0);
  const cover = area(tree.root, 20);
  cover.addComponent(BlockInput);
  // The finger hasn't moved, but the topmost node is now the cover, which is neither the button
  // nor below it in the tree: `up` turns into a cancel.
  touches.up(1, 0, 0);
  expect(taps).toHaveLength(0);
  cover.active = false;
  tap();
  expect(taps).toHaveLength(1);
});

it('a tap within a list clicks, a drag scrolls and does not', () => {
  const list = scroller(tree.root, false);
  const { content } = list.getComponent(ScrollView)!;
  const { taps } = button(content);
  // Puts the content in the middle, with room to scroll both ways.
  content.y = 0;
  tap();
  expect(taps).toHaveLength(1);
  touches.down(1, 0, 0);
  // Once the list takes the finger, the button hears a cancel and can't click any more. The list
  // still follows the whole way from the start, 30 + 10 = 40.
  touches.move(1, 0, 30);
  touches.move(1, 0, 40);
  touches.up(1, 0, 40);
  expect(taps).toHaveLength(1);
  expect(content.y).toBe(40);
});

it('of two lists, one in the other, the first that takes the drag keeps it, and both work afterwards', () => {
  const outer = scroller(tree.root, false);
  const pages = outer.getComponent(ScrollView)!.content;
  const inner = scroller(pages, true);
  const cells = inner.getComponent(ScrollView)!.content;
  pages.y = 0;
  cells.x = 0;
  const drag = (x: number, y: number) => {
    touches.down(1, 0, 0);
    touches.move(1, x, y);
    // Goes 50 points across the first direction, which would move the other list if it could still
    // take the finger.
    touches.move(1, x + 50 * Math.sign(y), y + 50 * Math.sign(x));
    // Lifting the finger back at the start doesn't pull the list back: only moves scroll.
    touches.up(1, 0, 0);
  };
  drag(20, 0);
  expect([cells.x, pages.y]).toEqual([20, 0]);
  drag(0, 20);
  expect([cells.x, pages.y]).toEqual([20, 20]);
  drag(20, 0);
  expect([cells.x, pages.y]).toEqual([40, 20]);
});

it('a list whose touched cell vanishes, or that closes during a drag, still scrolls afterwards', () => {
  const list = scroller(tree.root, false);
  const { content } = list.getComponent(ScrollView)!;
  const { node } = button(content);
  content.y = 0;
  touches.down(1, 0, 0);
  // The finger keeps the path it went down on, so the list above the vanished button still hears
  // the end of the touch.
  node.destroy();
  touches.up(1, 0, 0);
  // The first round closes the list in the middle of a drag; the second shows that nothing of that
  // drag is left to hinder a new one.
  for (const close of [true, false]) {
    const before = content.y;
    touches.down(1, 0, 0);
    touches.move(1, 0, 20);
    expect(content.y).toBe(before + 20);
    if (close) list.active = false;
    touches.up(1, 0, 20);
    list.active = true;
  }
});

describe('with a mouse', () => {
  // The screen ends at half its width on either side, so this is well outside.
  const beside = tree.root.width;
  /** The dark around a board, which a tap closes, and the board. */
  const popUp = () => {
    // Larger than the screen both ways, which is what lets it be touched from beside the screen.
    const dark = button(tree.root, 2000);
    const board = area(tree.root, 700);
    board.addComponent(BlockInput);
    return { dark, board };
  };

  it('a click beside the screen presses what covers all of it, and nothing at its edge', () => {
    // As wide as the screen but not as high, so it doesn't cover all of it, though it reaches the
    // edge to which the click is moved.
    const atEdge = button(tree.root, tree.root.width);
    tap(beside);
    expect(atEdge.taps).toHaveLength(0);
    const { dark } = popUp();
    // Both places beside the screen count as the same point at its edge, so the button sees no
    // movement.
    touches.down(1, beside, 0);
    // A hand is never quite still.
    touches.move(1, beside + 3, 0);
    touches.up(1, beside + 3, 0);
    expect(dark.taps).toHaveLength(1);
    area(tree.root, 2000).addComponent(BlockInput);
    tap(beside);
    expect(dark.taps).toHaveLength(1);
  });

  it('Escape presses the cross of the foremost board, or the dark around one that has none', () => {
    const first = popUp();
    const cross = button(first.board);
    cross.node.isWayOut = true;
    touches.escape();
    const second = popUp();
    // The cross of the first board now lies under the second one and no longer counts as a way
    // out. Escape then taps beside the screen, where the topmost thing that covers all of it is
    // the second dark.
    touches.escape();
    expect([first.dark, cross, second.dark].map(({ taps }) => taps.length)).toEqual([0, 1, 1]);
  });

  it('a hand shows over buttons that can be pressed, not over the dark or what is covered', () => {
    const { board } = popUp();
    const { node } = button(board);
    // The button ends at 25 and the board at 350: 0 is on the button, 100 on the bare board, 370
    // on the dark, which is a button too but as large as the screen.
    const shows = () => [0, 100, 370].map((x) => touches.invites(x, 0));
    expect(shows()).toEqual([true, false, false]);
    node.getComponent(Button)!.interactable = false;
    expect(shows()).toEqual([false, false, false]);
  });

  it('the wheel moves the list under it to its end, also one that lies on its side', () => {
    for (const horizontal of [false, true]) {
      const list = scroller(tree.root, horizontal);
      button(list.getComponent(ScrollView)!.content, 1000);
      const { content } = list.getComponent(ScrollView)!;
      // Counts the way towards the list's end as positive: content goes up in a vertical list and
      // to the left in a horizontal one.
      const place = () => Math.round(horizontal ? -content.x : content.y);
      const start = place();
      const rolled = (down: number) => {
        // Only the downward turn is given, also for the horizontal list, which has to take it as
        // its own direction.
        touches.wheel(0, 0, 0, down);
        // Two seconds of frames, for the list to come to rest.
        for (let i = 0; i < 120; i++) tree.step(1 / 60);
        return place() - start;
      };
      // Within 0.05 of 1, that is less than 10 points off 200.
      expect(rolled(200) / 200).toBeCloseTo(1, 1);
      expect(rolled(5000)).toBe(900);
      expect(rolled(-9000)).toBe(0);
      list.destroy();
    }
  });
});
