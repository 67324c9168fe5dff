import { beforeEach, expect, it } from 'vitest';
import { Node } from '../Node';
import { tree } from '../SceneTree';
import { Button } from './Button';
import { FirstMoment } from './FirstMoment';

beforeEach(() => {
  tree.root.destroyAllChildren();
  tree.step(1);
});

function button(parent = tree.root, isSingle = false) {
  const made = { node: parent.addChild(new Node()), taps: 0 };
  made.node.setSize(50, 50);
  Object.assign(made.node.addComponent(Button), { isSingle, onClick: () => made.taps++ });
  return made;
}

function openBoard(): Node {
  const board = new Node();
  board.setSize(tree.root.width, tree.root.height);
  board.addComponent(FirstMoment);
  return tree.root.addChild(board);
}

/** So many taps, one every `beat` seconds. */
function drum(beat: number, count: number): void {
  for (let i = 0; i < count; i++) {
    tree.touches.down(1, 0, 0);
    tree.step(0.06);
    tree.touches.up(1, 0, 0);
    for (let frame = 0; frame < 10; frame++) tree.step((beat - 0.06) / 10);
  }
}

it.each([0.15, 0.3, 0.5, 0.9])(
  'who taps every %f s answers a new board within 1 s, and no sooner than he can see it',
  (beat) => {
    const pot = button();
    drum(beat, 4);
    const opened = tree.time;
    const yes = button(openBoard());
    let answered = 0;
    yes.node.getComponent(Button)!.onClick = () => {
      answered ||= tree.time - opened;
    };
    drum(beat, Math.ceil(1.5 / beat));
    expect(pot.taps).toBe(4);
    expect(answered).toBeGreaterThan(0.4);
    expect(answered).toBeLessThan(1 + beat + 0.06);
  },
);

it('a board opens the way to itself when it is shown again, and to the rest when it goes', () => {
  const below = button();
  const board = openBoard();
  const yes = button(board);
  tree.step(0.45);
  drum(0.1, 1);
  board.active = false;
  board.active = true;
  drum(0.1, 1);
  expect(yes.taps).toBe(1);
  board.destroy();
  drum(0.1, 1);
  expect(below.taps).toBe(1);
});

it('every tap counts, but the second of a double tap on what spends, also when it has just come there', () => {
  const upgrade = button();
  drum(0.12, 10);
  expect(upgrade.taps).toBe(10);
  const star = button();
  drum(0.12, 1);
  expect(star.taps).toBe(1);
  const recall = button(tree.root, true);
  drum(0.15, 1);
  expect(recall.taps).toBe(0);
  tree.step(0.3);
  drum(0.15, 2);
  expect(recall.taps).toBe(1);
  drum(0.15, 20);
  expect(recall.taps, 'who never rests').toBeGreaterThan(5);
});
