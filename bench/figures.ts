/*
 * Builds the same crowd of moving figures in two ways, on tweens and on bones, so that the two can
 * be compared. `everyFigure` sets up the places and leaves the inside of each figure to the
 * function it is given. Both ways name their pictures through `pictureOf`, so pictures under these
 * names must be registered before the figures can show them.
 */
import { Node } from '../src/engine/scene/Node';
import { tree } from '../src/engine/scene/SceneTree';
import type { SkeletonData } from '../src/engine/scene/skeleton/SkeletonData';
import { tween } from '../src/engine/scene/tween/Tween';
import { Skeleton } from '../src/engine/scene/ui/Skeleton';
import { Sprite } from '../src/engine/scene/ui/Sprite';
import { picture } from '../src/engine/services/pictures';

export const figures = 60;
export const parts = 14;
export const pictureOf = (part: number) => `part${part}`;

/** Where a figure stands. */
export const rest = (figure: number) => ({
  x: (figure % 10) * 70 - 315,
  y: Math.floor(figure / 10) * 180 - 450,
});

/**
 * The figures hang in the running tree at once. The common parent is returned so that a caller can
 * switch off or destroy all of them together.
 */
function everyFigure(make: (node: Node) => void): Node {
  const all = tree.root.addChild(new Node());
  for (let figure = 0; figure < figures; figure++) {
    const node = all.addChild(new Node());
    node.setPosition(rest(figure).x, rest(figure).y);
    make(node);
  }
  return all;
}

/** Each part is a node, which rises and turns by a tween without end. */
export function figuresOnTweens(): Node {
  return everyFigure((figure) => {
    for (let part = 0; part < parts; part++) {
      const node = figure.addChild(new Node());
      node.setSize(32, 32);
      node.x = part * 4;
      node.addComponent(Sprite).frame = picture(pictureOf(part));
      const easing = 'sineInOut';
      // Part 0 takes 0.4 s each way and part 13 takes 0.66 s, so the parts soon move out of step.
      const time = 0.4 + part / 50;
      tween(node)
        .to(time, { y: 10, angle: 23 }, { easing })
        .to(time, { y: 0, angle: 0 }, { easing })
        .repeatForever()
        .start();
    }
  });
}

/** Each part hangs on a bone, which rises and turns by an animation. */
export function figuresOnBones(): Node {
  return everyFigure((figure) => {
    const skeleton = figure.addComponent(Skeleton);
    skeleton.data = dancer;
    skeleton.setAnimation(0, 'dance', true);
  });
}

const names = Array.from({ length: parts }, (_, part) => pictureOf(part));
/**
 * Three keys at 0, 0.5 and 1 s go up to 23 degrees and 10 points and back. The last key equals the
 * first, so the loop closes without a jump.
 */
const moves = {
  rotate: [0, 23, 0].map((v, i) => ({ t: i / 2, v })),
  move: [0, 10, 0].map((y, i) => ({ t: i / 2, v: [0, y] as [number, number] })),
};
/**
 * The first bone has no parent and carries the other 13, so they add its movement to their own.
 * One name serves as bone, slot, attachment and picture, which ties the four tables together.
 */
const dancer: SkeletonData = {
  bones: names.map((name, part) => ({ name, parent: part ? names[0] : undefined, x: part ? 4 * part : 0 })),
  slots: names.map((name) => ({ name, bone: name, attachment: name })),
  skins: { default: Object.fromEntries(names.map((name) => [name, { [name]: { picture: name } }])) },
  animations: { dance: { duration: 1, bones: Object.fromEntries(names.map((name) => [name, moves])) } },
};
