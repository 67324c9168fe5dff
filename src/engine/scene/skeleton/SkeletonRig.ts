import type { AnimationData, AttachmentData, BoneTimelines, Key, SkeletonData } from './SkeletonData';

/** Where a picture's visible part lies: its size, and its centre seen from the centre of the whole picture (y up). */
export interface PictureBox {
  width: number;
  height: number;
  x?: number;
  y?: number;
}

/** A picture ready to be placed: top left corner, then the edges to its right and downwards, in the bone's space. */
export interface RigAttachment {
  picture: string;
  quad: Float32Array;
}

export const Channel = { rotate: 0, move: 1, scale: 2 } as const;

/** One bone's rotation, move or scale over time. Keys lie in flat arrays, two values each. */
export interface Timeline {
  bone: number;
  channel: number;
  times: Float32Array;
  values: Float32Array;
  eases: Uint8Array;
}

interface SlotTimeline {
  slot: number;
  times: Float32Array;
  /** Numbers of attachment names; -1 shows nothing. */
  names: Int32Array;
}

export interface RigAnimation {
  name: string;
  duration: number;
  timelines: Timeline[];
  slots: SlotTimeline[];
  events: { t: number; name: string }[];
}

/** Numbers of the eases, in the order of Timeline.eases. */
const EASES = ['smooth', 'linear', 'step', 'in', 'out'] as const;

/** Numbers per bone in a pose: x, y, rotation in degrees, scale x, scale y. */
export const BONE_STRIDE = 5;

/** SkeletonData turned into flat arrays, once for all figures that share it. */
export class SkeletonRig {
  private static readonly rigs = new WeakMap<SkeletonData, SkeletonRig>();

  static of(data: SkeletonData, boxOf: (picture: string) => PictureBox): SkeletonRig {
    let rig = SkeletonRig.rigs.get(data);
    if (!rig) {
      rig = new SkeletonRig(data, boxOf);
      SkeletonRig.rigs.set(data, rig);
    }
    return rig;
  }

  readonly boneIndex = new Map<string, number>();
  readonly parents: Int16Array;
  /** The bones at rest. */
  readonly setup: Float32Array;
  readonly slotIndex = new Map<string, number>();
  readonly slotBones: Int16Array;
  /** Numbers of the attachment names shown when no animation says otherwise. */
  readonly slotSetup: Int32Array;
  readonly attachments: RigAttachment[] = [];
  /** For each skin, the attachment behind each attachment name; -1 where there is none. */
  readonly skins = new Map<string, Int32Array>();
  private readonly animations = new Map<string, RigAnimation>();
  private readonly nameNumbers = new Map<string, number>();

  private constructor(
    private readonly data: SkeletonData,
    boxOf: (picture: string) => PictureBox,
  ) {
    this.parents = new Int16Array(data.bones.length);
    this.setup = new Float32Array(data.bones.length * BONE_STRIDE);
    data.bones.forEach((bone, i) => {
      this.parents[i] = bone.parent === undefined ? -1 : numberOf(this.boneIndex, bone.parent, 'bone');
      this.boneIndex.set(bone.name, i);
      const { x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1 } = bone;
      this.setup.set([x, y, rotation, scaleX, scaleY], i * BONE_STRIDE);
    });
    this.slotBones = Int16Array.from(data.slots, (slot) => numberOf(this.boneIndex, slot.bone, 'bone'));
    data.slots.forEach((slot, i) => {
      this.slotIndex.set(slot.name, i);
    });
    this.compileSkins(data, boxOf);
    this.slotSetup = Int32Array.from(data.slots, (slot, i) =>
      this.attachmentName(i, slot.attachment ?? null),
    );
  }

  /** Made ready when first asked for: most figures show few of theirs. */
  animation(name: string): RigAnimation | undefined {
    const data = this.data.animations[name];
    let animation = this.animations.get(name);
    if (!animation && data) {
      animation = this.compileAnimation(name, data);
      this.animations.set(name, animation);
    }
    return animation;
  }

  /** The number of an attachment name in a slot, the same in all skins; -1 for no such name. */
  attachmentName(slot: number, name: string | null): number {
    return name === null ? -1 : (this.nameNumbers.get(`${slot}/${name}`) ?? -1);
  }

  private compileSkins(data: SkeletonData, boxOf: (picture: string) => PictureBox): void {
    for (const skin of Object.values(data.skins))
      for (const [slot, attachments] of Object.entries(skin))
        for (const name of Object.keys(attachments)) {
          const key = `${numberOf(this.slotIndex, slot, 'slot')}/${name}`;
          if (!this.nameNumbers.has(key)) this.nameNumbers.set(key, this.nameNumbers.size);
        }
    const fallback = new Int32Array(this.nameNumbers.size).fill(-1);
    this.skins.set('default', fallback);
    this.fillSkin(fallback, data.skins.default ?? {}, boxOf);
    for (const [name, skin] of Object.entries(data.skins)) {
      if (name === 'default') continue;
      const own = fallback.slice();
      this.skins.set(name, own);
      this.fillSkin(own, skin, boxOf);
    }
  }

  private fillSkin(
    target: Int32Array,
    skin: SkeletonData['skins'][string],
    boxOf: (picture: string) => PictureBox,
  ): void {
    for (const [slot, attachments] of Object.entries(skin))
      for (const [name, attachment] of Object.entries(attachments)) {
        target[this.attachmentName(this.slotIndex.get(slot)!, name)] = this.attachments.length;
        this.attachments.push(placePicture(attachment, boxOf(attachment.picture)));
      }
  }

  private compileAnimation(name: string, data: AnimationData): RigAnimation {
    const timelines: Timeline[] = [];
    for (const [bone, channels] of Object.entries(data.bones ?? {})) {
      const index = numberOf(this.boneIndex, bone, 'bone');
      for (const channel of ['rotate', 'move', 'scale'] as const)
        if (channels[channel]?.length) timelines.push(compileTimeline(index, channel, channels[channel]));
    }
    const slots = Object.entries(data.slots ?? {}).map(([slot, keys]) => {
      const index = numberOf(this.slotIndex, slot, 'slot');
      return {
        slot: index,
        times: Float32Array.from(keys, (key) => key.t),
        names: Int32Array.from(keys, (key) => this.attachmentName(index, key.name)),
      };
    });
    const events = [...(data.events ?? [])].sort((a, b) => a.t - b.t);
    return { name, duration: data.duration, timelines, slots, events };
  }
}

function numberOf(index: Map<string, number>, name: string, kind: string): number {
  const number = index.get(name);
  if (number === undefined) throw new Error(`The skeleton has no ${kind} "${name}" at this place`);
  return number;
}

function compileTimeline(
  bone: number,
  channel: keyof BoneTimelines,
  keys: readonly (Key<number> | Key<[number, number]>)[],
): Timeline {
  return {
    bone,
    channel: Channel[channel],
    times: Float32Array.from(keys, (key) => key.t),
    values: Float32Array.from(keys.flatMap((key) => (typeof key.v === 'number' ? [key.v, 0] : key.v))),
    eases: Uint8Array.from(keys, (key) => EASES.indexOf(key.ease ?? 'smooth')),
  };
}

function placePicture(attachment: AttachmentData, box: PictureBox): RigAttachment {
  const { x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1 } = attachment;
  const angle = (rotation * Math.PI) / 180;
  const cos = Math.cos(angle);
  const sin = Math.sin(angle);
  const left = ((box.x ?? 0) - box.width / 2) * scaleX;
  const top = ((box.y ?? 0) + box.height / 2) * scaleY;
  const width = box.width * scaleX;
  const height = box.height * scaleY;
  const quad = Float32Array.of(
    x + cos * left - sin * top,
    y + sin * left + cos * top,
    cos * width,
    sin * width,
    sin * height,
    -cos * height,
  );
  return { picture: attachment.picture, quad };
}
