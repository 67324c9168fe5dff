/*
 * Builds small prefabs from JSX and checks how parts and taps find their components. Two tests put
 * the result into the shared tree and tap its middle, so they destroy their nodes afterwards, lest
 * these take part in later taps.
 */
import { expect, it } from 'vitest';
import { Component } from '../Component';
import { display } from '../dissolve';
import { tree } from '../SceneTree';
import type { Label } from '../ui/Label';
import { component, instantiate } from './Prefab';

class Screen extends Component {
  /**
   * It has no value yet, but must exist on the instance: binding looks for the field with `in`.
   */
  title!: Label;
  rows: object[] = [];
  speed = 1;
  taps: unknown[] = [];
  btn_ok(_event: unknown, data?: string): void {
    this.taps.push(data);
  }
}
class Row extends Component {
  title!: Label;
}

it('hands parts to the nearest component above that has the field, and taps to the one that has the method', () => {
  const node = instantiate(() => (
    <node use={component(Screen, { speed: 3 })}>
      <label text="top" bind="title" />
      {['a', 'b'].map((text) => (
        <node use={Row} bind="rows">
          <label text={text} bind="title" click="btn_ok" clickData={text} />
        </node>
      ))}
    </node>
  ));
  const screen = node.getComponent(Screen)!;
  expect(screen.speed).toBe(3);
  expect(screen.title.text).toBe('top');
  expect(screen.rows.map((row) => (row as Row).title.text)).toEqual(['a', 'b']);

  tree.root.addChild(node);
  tree.touches.down(1, 0, 0);
  tree.touches.up(1, 0, 0);
  // Both row labels lie at the middle, and the later one is on top. Row has no btn_ok, so the
  // search goes on up to Screen.
  expect(screen.taps).toEqual(['b']);
  node.destroy();
});

it.each([
  [{ bind: 'nothing' }, 'has a field nothing'],
  [{ click: 'btn_nothing' }, 'answers to btn_nothing'],
])('%o without a counterpart is told when the prefab is built', (props, message) => {
  const prefab = () => (
    <node use={Screen}>
      <label {...props} />
    </node>
  );
  expect(() => instantiate(prefab)).toThrow(message);
});

it('keeps the picture, where taps change things softly, before the tap has moved anything', () => {
  let opened = 0;
  const seen: number[] = [];
  // Notes the count at the moment the picture is kept: 0 proves that this comes before btn_open
  // raises it to 1. The second round, without melts, adds nothing.
  display.keep = () => seen.push(opened);
  class Board extends Component {
    btn_open(): void {
      opened++;
    }
  }
  for (const melts of [true, false]) {
    const board = instantiate(() => (
      <node use={Board} melts={melts}>
        <node>
          <node w={50} h={50} click="btn_open" />
        </node>
      </node>
    ));
    tree.root.addChild(board);
    tree.step(1);
    tree.touches.down(1, 0, 0);
    tree.touches.up(1, 0, 0);
    board.destroy();
  }
  // The hook is shared by the whole module, so it is taken off again.
  display.keep = undefined;
  expect([opened, seen]).toEqual([2, [0]]);
});
