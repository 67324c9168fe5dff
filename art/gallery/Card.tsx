/*
 * Fills one gallery card with a picture or an animated figure, large on the left and half that
 * size on the right. show() can be called repeatedly on one card: it overwrites frames, figures,
 * scale and height, while the skin counter runs on. Figures get their data and animation first,
 * then fitting() measures the first of them, and its answer places both layers alike. dress()
 * works on whatever show() put there last.
 */
import { Component } from '../../src/engine/scene/Component';
import type { Element } from '../../src/engine/scene/prefab/Prefab';
import type { Label } from '../../src/engine/scene/ui/Label';
import type { Skeleton } from '../../src/engine/scene/ui/Skeleton';
import type { Sprite } from '../../src/engine/scene/ui/Sprite';
import { picture } from '../../src/engine/services/pictures';
import { skeleton } from '../../src/engine/services/skeletons';
import type { Exhibit } from './exhibits';

/** Where people's feet are. */
const FLOOR = -55;

/** Shows an exhibit large, and beside it as small as a phone does. */
export class Card extends Component {
  /**
   * In each of these lists the first entry is the large one; show() halves the size of those after
   * it.
   */
  pictures: Sprite[] = [];
  figures: Skeleton[] = [];
  /** Cooks and workers come in two layers, with the counter between them. */
  lowerFigures: Skeleton[] = [];
  label!: Label;
  private skin = 0;

  show({ kind, path, bundle, animation = '' }: Exhibit): void {
    this.label.text = `${path.slice(path.lastIndexOf('/', path.lastIndexOf('/') - 1) + 1)} ${animation}`;
    const frame =
      kind === 'sound' ? picture('texture/icon/sound') : kind === 'picture' ? picture(path, bundle) : null;
    for (const [i, sprite] of this.pictures.entries()) {
      sprite.frame = frame;
      // Pictures are only shrunk, never enlarged: 280 by 180 gives 0.5 here and 0.25 for the small
      // copy. Without a frame the divisor 1 leaves the scale at 1.
      const room = Math.min(1, 140 / (frame?.width ?? 1), 180 / (frame?.height ?? 1));
      sprite.node.scaleX = sprite.node.scaleY = i ? room / 2 : room;
    }
    const figure = kind === 'figure' ? path : '';
    for (const one of this.figures) play(one, figure, animation);
    const lower = figure.endsWith('_up') ? figure.replace(/_up$/, '_down') : '';
    // The lower layer tries the same name, then the name with a 2, then 'idle', and keeps the
    // first that is accepted.
    for (const one of this.lowerFigures) play(one, lower, animation, `${animation}2`, 'idle');
    const { scale, y } = figure ? fitting(this.figures[0], animation) : { scale: 1, y: 0 };
    for (const figures of [this.figures, this.lowerFigures])
      for (const [i, { node }] of figures.entries()) {
        node.scaleX = node.scaleY = i ? scale / 2 : scale;
        node.y = FLOOR + (i ? y / 2 : y);
      }
  }

  /** Puts the figure into its next skin. */
  dress(): void {
    const skins = Object.keys(this.figures[0].data?.skins ?? { default: {} });
    // Three skins come round as 1, 2, 0. Without skeleton data the fallback above still counts one
    // skin, so the divisor is not zero.
    this.skin = (this.skin + 1) % skins.length;
    for (const figure of this.figures) figure.setSkin(skins[this.skin]);
  }
}

function play(figure: Skeleton, path: string, ...animations: string[]): void {
  figure.data = skeleton(path);
  animations.find((name) => figure.setAnimation(0, name, true));
}

/** People stand on the card's floor; doors, chests and bursts are made smaller and lifted until they fit. */
function fitting({ pose }: Skeleton, animation: string): { scale: number; y: number } {
  const motion = pose?.findAnimation(animation);
  if (!pose || !motion) return { scale: 1, y: 0 };
  const corners = new Float32Array(pose.slotCount * 8);
  // These starting values keep both divisors of the scale above zero, even if every corner lies at
  // 0, 0.
  let [wide, low, high] = [1, 0, 1];
  for (const part of [0, 0.25, 0.5, 0.75]) {
    pose.reset();
    pose.apply(motion, motion.duration * part);
    pose.updateWorld();
    pose.writeQuads(corners);
    for (let i = 0; i < corners.length; i += 2) {
      wide = Math.max(wide, Math.abs(corners[i]));
      low = Math.min(low, corners[i + 1]);
      high = Math.max(high, corners[i + 1]);
    }
  }
  // The width is measured from the middle, so 84 is half the room. With wide 120, low -100 and
  // high 120 the scale is min(1.2, 0.7, 0.75) = 0.7, and the lift (100 - 25) * 0.7 = 52.5; up to
  // 25 points below the origin cause no lift.
  const scale = Math.min(1.2, 84 / wide, 165 / (high - low));
  return { scale, y: Math.max(0, -low - 25) * scale };
}

export function CardPrefab(): Element {
  return (
    <node w={240} h={230} use={Card}>
      <sprite picture="texture/ui/row" w={240} h={224} />
      <sprite x={-42} y={16} bind="pictures" />
      <sprite x={74} y={16} bind="pictures" />
      <skeleton x={-42} bind="lowerFigures" />
      <skeleton x={-42} bind="figures" />
      <skeleton x={78} bind="lowerFigures" />
      <skeleton x={78} bind="figures" />
      <label y={-94} w={220} h={24} size={16} fit="shrink" bind="label" />
    </node>
  );
}
