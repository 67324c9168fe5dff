import type { SkeletonData } from './SkeletonData';
import {
  BONE_STRIDE,
  Channel,
  type PictureBox,
  type RigAnimation,
  type RigAttachment,
  SkeletonRig,
  type Timeline,
} from './SkeletonRig';

/** Numbers per bone in `world`: a, b, c, d, x, y, as in (a·px + c·py + x, b·px + d·py + y). */
const MATRIX = 6;
const RADIANS = Math.PI / 180;

/**
 * One figure's bones and pictures at one moment.
 * A frame is: reset, apply each animation, updateWorld, writeQuads. None of them allocates.
 */
export class SkeletonPose {
  readonly rig: SkeletonRig;
  /** The bones beside their parents, BONE_STRIDE numbers each. */
  readonly local: Float32Array;
  /** The bones in figure space, six numbers each. */
  readonly world: Float32Array;
  /** Numbers of the attachment names now shown; -1 shows nothing. */
  private readonly shown: Int32Array;
  private skin: Int32Array;
  /** For each bone the angle it last had, with its cosine and sine: most bones turn seldom. */
  private readonly turns: Float32Array;

  constructor(data: SkeletonData, boxOf: (picture: string) => PictureBox) {
    this.rig = SkeletonRig.of(data, boxOf);
    this.local = this.rig.setup.slice();
    this.world = new Float32Array(this.rig.parents.length * MATRIX);
    this.turns = new Float32Array(this.rig.parents.length * 3).fill(Number.NaN);
    this.shown = this.rig.slotSetup.slice();
    this.skin = this.rig.skins.get('default')!;
    this.updateWorld();
  }

  get slotCount(): number {
    return this.shown.length;
  }

  /** An unknown name leaves the skin as it is and gives false. */
  setSkin(name: string): boolean {
    const skin = this.rig.skins.get(name);
    if (!skin) return false;
    this.skin = skin;
    return true;
  }

  findAnimation(name: string): RigAnimation | undefined {
    return this.rig.animation(name);
  }

  /** The picture that a slot shows now. */
  attachmentOf(slot: number): RigAttachment | undefined {
    const name = this.shown[slot];
    return name < 0 ? undefined : this.rig.attachments[this.skin[name]];
  }

  /** Back to the figure at rest. */
  reset(): void {
    this.local.set(this.rig.setup);
    this.shown.set(this.rig.slotSetup);
  }

  /** Puts the bones and slots that the animation moves where it has them at this time; leaves the others alone. */
  apply(animation: RigAnimation, time: number): void {
    for (const timeline of animation.timelines) this.applyTimeline(timeline, time);
    for (const { slot, times, names } of animation.slots) {
      const key = keyBefore(times, time);
      this.shown[slot] = names[Math.max(key, 0)];
    }
  }

  /** Draws the bones back towards an earlier copy of `local`: 0 is the copy, 1 the pose as it is. */
  blendFrom(earlier: Float32Array, weight: number): void {
    const { local } = this;
    for (let i = 0; i < local.length; i++) {
      let way = local[i] - earlier[i];
      // Rotations take the short way round.
      if (i % BONE_STRIDE === 2) way -= Math.round(way / 360) * 360;
      local[i] = earlier[i] + way * weight;
    }
  }

  updateWorld(): void {
    const { local, world, turns } = this;
    const { parents } = this.rig;
    for (let bone = 0; bone < parents.length; bone++) {
      const from = bone * BONE_STRIDE;
      const to = bone * MATRIX;
      const x = local[from];
      const y = local[from + 1];
      const turn = bone * 3;
      if (turns[turn] !== local[from + 2]) {
        turns[turn] = local[from + 2];
        turns[turn + 1] = Math.cos(local[from + 2] * RADIANS);
        turns[turn + 2] = Math.sin(local[from + 2] * RADIANS);
      }
      const cos = turns[turn + 1];
      const sin = turns[turn + 2];
      const a = cos * local[from + 3];
      const b = sin * local[from + 3];
      const c = -sin * local[from + 4];
      const d = cos * local[from + 4];
      if (parents[bone] < 0) {
        world[to] = a;
        world[to + 1] = b;
        world[to + 2] = c;
        world[to + 3] = d;
        world[to + 4] = x;
        world[to + 5] = y;
        continue;
      }
      const p = parents[bone] * MATRIX;
      const pa = world[p];
      const pb = world[p + 1];
      const pc = world[p + 2];
      const pd = world[p + 3];
      world[to] = pa * a + pc * b;
      world[to + 1] = pb * a + pd * b;
      world[to + 2] = pa * c + pc * d;
      world[to + 3] = pb * c + pd * d;
      world[to + 4] = pa * x + pc * y + world[p + 4];
      world[to + 5] = pb * x + pd * y + world[p + 5];
    }
  }

  /**
   * Writes eight numbers a slot: x and y of the top left, top right, bottom right and bottom left corner of its
   * picture in figure space. A slot that shows nothing gets four equal points.
   */
  writeQuads(out: Float32Array): void {
    const { world, shown, skin } = this;
    const { slotBones, attachments } = this.rig;
    for (let slot = 0, to = 0; slot < shown.length; slot++, to += 8) {
      const attachment = shown[slot] < 0 ? -1 : skin[shown[slot]];
      if (attachment < 0) {
        out.fill(0, to, to + 8);
        continue;
      }
      const { quad } = attachments[attachment];
      const bone = slotBones[slot] * MATRIX;
      const a = world[bone];
      const b = world[bone + 1];
      const c = world[bone + 2];
      const d = world[bone + 3];
      const x = a * quad[0] + c * quad[1] + world[bone + 4];
      const y = b * quad[0] + d * quad[1] + world[bone + 5];
      const rightX = a * quad[2] + c * quad[3];
      const rightY = b * quad[2] + d * quad[3];
      const downX = a * quad[4] + c * quad[5];
      const downY = b * quad[4] + d * quad[5];
      out[to] = x;
      out[to + 1] = y;
      out[to + 2] = x + rightX;
      out[to + 3] = y + rightY;
      out[to + 4] = x + rightX + downX;
      out[to + 5] = y + rightY + downY;
      out[to + 6] = x + downX;
      out[to + 7] = y + downY;
    }
  }

  private applyTimeline({ bone, channel, times, values, eases }: Timeline, time: number): void {
    const { local } = this;
    const { setup } = this.rig;
    const last = times.length - 1;
    const key = keyBefore(times, time);
    let first: number;
    let second: number;
    if (key < 0 || key === last) {
      const at = key < 0 ? 0 : last * 2;
      first = values[at];
      second = values[at + 1];
    } else {
      const way = ease(eases[key], (time - times[key]) / (times[key + 1] - times[key]));
      const at = key * 2;
      first = values[at] + (values[at + 2] - values[at]) * way;
      second = values[at + 1] + (values[at + 3] - values[at + 1]) * way;
    }
    const to = bone * BONE_STRIDE;
    if (channel === Channel.rotate) {
      local[to + 2] = setup[to + 2] + first;
    } else if (channel === Channel.move) {
      local[to] = setup[to] + first;
      local[to + 1] = setup[to + 1] + second;
    } else {
      local[to + 3] = setup[to + 3] * first;
      local[to + 4] = setup[to + 4] * second;
    }
  }
}

/** The last key at or before a time; -1 before the first. */
function keyBefore(times: Float32Array, time: number): number {
  let key = times.length - 1;
  while (key >= 0 && times[key] > time) key--;
  return key;
}

/** In the order of EASES. */
function ease(kind: number, t: number): number {
  switch (kind) {
    case 0:
      return t * t * (3 - 2 * t);
    case 2:
      return 0;
    case 3:
      return t * t;
    case 4:
      return t * (2 - t);
    default:
      return t;
  }
}
