/*
 * Plays rhythms of taps on buttons that appear, vanish or move under the finger, and counts which
 * of them are pressed. Buttons stand in the middle of their parent unless moved, which is also
 * where a tap falls by default, so the one added last covers those before it. A running rhythm
 * belongs to what it began on, and something new in that place has to wait for a pause; ways out,
 * eager and single buttons follow limits of their own. The tree and its clock are shared, so a
 * second passes before each case.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { Node } from '../Node';
import { tree } from '../SceneTree';
import { Button } from './Button';
import { FirstMoment } from './FirstMoment';
import { ScrollView } from './ScrollView';

beforeEach(() => {
  tree.root.destroyAllChildren();
  tree.step(1);
});

function button(parent = tree.root, marks: Partial<Button> = {}) {
  // The count lives on the returned object, so read it there after the taps; taking it out early
  // would keep the 0. Marks are spread last, and an onClick among them replaces the counting one.
  const made = { node: parent.addChild(new Node()), taps: 0 };
  made.node.setSize(50, 50);
  Object.assign(made.node.addComponent(Button), { onClick: () => made.taps++, ...marks });
  return made;
}

function openBoard(): Node {
  const board = new Node();
  board.setSize(tree.root.width, tree.root.height);
  board.addComponent(FirstMoment);
  return tree.root.addChild(board);
}

/** So many taps, one every `beat` seconds. */
function drum(beat: number, count: number, x = 0): void {
  for (let i = 0; i < count; i++) {
    tree.touches.down(1, x, 0);
    tree.step(0.06);
    tree.touches.up(1, x, 0);
    // The rest of the beat passes in ten frames after the finger is up, so drum returns a full
    // beat after its last tap began. The beat has to be longer than the 0.06 s of the press.
    for (let frame = 0; frame < 10; frame++) tree.step((beat - 0.06) / 10);
  }
}

it.each([0.15, 0.3, 0.45, 0.6])('who taps every %f s in one place presses only what he began on', (beat) => {
  const pot = button();
  drum(beat, 4);
  const board = openBoard();
  const advert = button(board);
  // Twenty taps last from 3 to 12 s, so time alone does not open the advert to this rhythm; only
  // the pause of 0.7 s below does.
  drum(beat, 20);
  expect([pot.taps, advert.taps]).toEqual([4, 0]);
  tree.step(0.7);
  drum(beat, 1);
  expect(advert.taps, 'after a look').toBe(1);
  board.destroy();
  drum(beat, 1);
  expect(pot.taps, 'below what the last tap was meant for').toBe(4);
});

it.each([0.15, 0.3, 0.45, 0.6])('who taps every %f s is out of a board when he has seen it', (beat) => {
  button();
  drum(beat, 4);
  const opened = tree.time;
  let left = 0;
  const cross = button(openBoard(), {
    onClick: () => {
      // The cross does not close anything here and may be pressed again, so only the first time is
      // kept.
      left ||= tree.time - opened;
    },
  });
  cross.node.isWayOut = true;
  // Enough taps to fill the 2 s within which the way out has to work, for example 14 at a beat of
  // 0.15.
  drum(beat, Math.ceil(2 / beat));
  expect(left).toBeGreaterThan(0.4);
  expect(left).toBeLessThan(2);
});

it('a double tap leaves one board, who taps on leaves them all', () => {
  const boards = [0, 1, 2].map(() => {
    const cross = button();
    cross.node.isWayOut = true;
    cross.node.getComponent(Button)!.onClick = () => cross.node.destroy();
    return cross.node;
  });
  drum(0.2, 2);
  // The last board lies on top and goes with the first tap; the second tap, 0.2 s later, must not
  // take the one below it.
  expect(boards.map(({ isValid }) => isValid)).toEqual([true, true, false]);
  drum(0.2, 5);
  expect(boards.map(({ isValid }) => isValid)).toEqual([false, false, false]);
});

it('a finger that moves on to another button presses it, however near and soon', () => {
  const [minus, plus] = [button(), button()];
  // Both are 50 wide, so they touch at x = 25, and a change of place alone makes the tap count.
  plus.node.x = 50;
  for (const x of [0, 50, 0, 50]) drum(0.15, 1, x);
  expect([minus.taps, plus.taps]).toEqual([2, 2]);
});

it('an eager button is meant whatever lay there before, a single one once', () => {
  const upgrade = button();
  drum(0.12, 10);
  const dish = button(tree.root, { isEager: true });
  // The dish takes all ten taps though it appeared in the middle of the rhythm, while the single
  // button below takes one of ten until there is another pause.
  drum(0.12, 10);
  dish.node.destroy();
  tree.step(0.7);
  const hire = button(tree.root, { isSingle: true });
  drum(0.3, 10);
  expect([upgrade.taps, dish.taps, hire.taps]).toEqual([10, 10, 1]);
  tree.step(0.7);
  drum(0.3, 1);
  expect(hire.taps).toBe(2);
});

describe('who closes a reward', () => {
  let closed: number;

  function reward(): void {
    const { node } = button(openBoard());
    node.isWayOut = true;
    node.getComponent(Button)!.onClick = () => {
      closed = tree.time;
      node.parent!.destroy();
    };
    // The board has been in view for half a second before the case begins to tap, so its way out
    // can be pressed.
    tree.step(0.5);
  }

  // Each range lets in one tap of the rhythm: at a beat of 0.2 the one 0.8 s after closing, at 0.3
  // the one after 0.9, and at 0.45 and 0.6 the very next. Quick taps are thus held back for longer
  // than slow ones.
  it.each([
    [0.2, 0.65, 0.9],
    [0.3, 0.65, 0.95],
    [0.45, 0.4, 0.5],
    [0.6, 0.4, 0.65],
  ])('and taps on every %f s goes on with what lay below it after %f to %f s', (beat, soonest, latest) => {
    for (const marks of [{}, { isEager: true }]) {
      const times: number[] = [];
      const upgrade = button(tree.root, { ...marks, onClick: () => times.push(tree.time - closed) });
      reward();
      drum(beat, 10);
      expect(times[0]).toBeGreaterThan(soonest);
      expect(times[0]).toBeLessThan(latest);
      expect(times.length, 'and then by every tap').toBeGreaterThan(5);
      upgrade.node.destroy();
      tree.step(1);
    }
  });

  it('by four quick taps does no more', () => {
    const hunt = button();
    reward();
    drum(0.12, 4);
    expect(hunt.taps).toBe(0);
  });

  it('pauses before he spends what is scarce, and spends it once', () => {
    const hire = button(tree.root, { isSingle: true });
    reward();
    drum(0.2, 10);
    expect(hire.taps).toBe(0);
    // Together with the end of the last beat this leaves 0.44 s without a finger, which is enough
    // for one press.
    tree.step(0.3);
    drum(0.2, 10);
    expect(hire.taps).toBe(1);
  });

  it.each([0.2, 0.3, 0.45, 0.6])(
    'and taps on every %f s presses nothing on a board that comes next',
    (beat) => {
      for (const delay of [0.1, 0.5, 1]) {
        const upgrade = button();
        reward();
        // The first tap closes the reward and the others fall within the delay, so the board opens
        // at the end of the beat in which the delay runs out: for 0.5 s at a beat of 0.2, after
        // three taps.
        drum(beat, 1 + Math.floor(delay / beat));
        const board = openBoard();
        const advert = button(board);
        drum(beat, 15);
        expect(advert.taps, `after ${delay} s`).toBe(0);
        board.destroy();
        upgrade.node.destroy();
        tree.step(1);
      }
    },
  );
});

it('a double tap opens a small board and does not leave it by its second tap, which falls beside', () => {
  const beside = button();
  beside.node.isWayOut = true;
  const opener = button();
  const board = new Node();
  board.addComponent(FirstMoment);
  board.x = 200;
  // The second tap falls at x = 0, where the opener is gone and the board at 200 does not reach,
  // so it would hit the way out below.
  opener.node.getComponent(Button)!.onClick = () => {
    opener.node.destroy();
    tree.root.addChild(board);
  };
  drum(0.15, 2);
  expect([board.activeInHierarchy, beside.taps]).toEqual([true, 0]);
  tree.step(0.5);
  drum(0.15, 1);
  expect(beside.taps).toBe(1);
});

it('after a drag, or a while in which the game stood still, the next tap is meant for what lies there', () => {
  const row = button();
  drum(0.1, 1);
  const next = button();
  tree.paused = true;
  // The second passes while the tree is paused and must still count as a pause between the taps.
  tree.step(1);
  tree.paused = false;
  drum(0.1, 1);
  expect([row.taps, next.taps]).toEqual([1, 1]);
  const list = tree.root.addChild(new Node());
  list.setSize(100, 100);
  // The content is given before the component is added, because loading would otherwise take the
  // first child. Loading also moves the content to its start, so the buttons get their world
  // positions only afterwards.
  const view = Object.assign(new ScrollView(), { vertical: true, content: list.addChild(new Node()) });
  view.content.setSize(100, 500);
  list.addComponent(view);
  const [first, second] = [button(view.content), button(view.content)];
  first.node.worldPosition = { x: 0, y: 0 };
  second.node.worldPosition = { x: 0, y: -60 };
  tree.step(1);
  drum(0.1, 1);
  tree.touches.down(1, 0, 0);
  // The first move already exceeds the 12 that begin a drag, so letting go does not press the
  // first button. No time passes until the next tap, so it is the drag that frees the second
  // button, not a pause.
  for (const y of [20, 40, 60]) tree.touches.move(1, 0, y);
  tree.touches.up(1, 0, 60);
  second.node.worldPosition = { x: 0, y: 0 };
  first.node.y += 200;
  drum(0.1, 1);
  expect([first.taps, second.taps]).toEqual([1, 1]);
});

it('a board has its first moment anew when it is shown again', () => {
  const board = openBoard();
  const yes = button(board);
  tree.step(0.45);
  drum(0.1, 1);
  board.active = false;
  // The tap before came after 0.45 s and counted; this one follows at once and must not, so the
  // wait starts again with each showing.
  board.active = true;
  drum(0.1, 1);
  expect(yes.taps).toBe(1);
});
