/**
 * A figure made of pictures on bones, as the art build writes it.
 * Units are design points, y up, angles in degrees counter-clockwise, times in seconds.
 */
export interface SkeletonData {
  /** Parents stand before their children; the first one is the root. */
  bones: BoneData[];
  /** In drawing order, back to front. */
  slots: SlotData[];
  /** Skin, then slot, then attachment name. What a skin lacks is taken from the skin "default". */
  skins: Record<string, Record<string, Record<string, AttachmentData>>>;
  animations: Record<string, AnimationData>;
}

export interface BoneData {
  name: string;
  parent?: string;
  x?: number;
  y?: number;
  rotation?: number;
  scaleX?: number;
  scaleY?: number;
}

export interface SlotData {
  name: string;
  bone: string;
  /** The attachment shown when no animation says otherwise; none when absent. */
  attachment?: string;
}

/** A picture, placed with its centre at x, y of the slot's bone. All pictures of one figure lie on one atlas page. */
export interface AttachmentData {
  picture: string;
  x?: number;
  y?: number;
  rotation?: number;
  scaleX?: number;
  scaleY?: number;
}

export interface AnimationData {
  duration: number;
  bones?: Record<string, BoneTimelines>;
  slots?: Record<string, AttachmentKey[]>;
  events?: { t: number; name: string }[];
}

/** Keys are relative to the bone's own place: rotate and move add to it, scale multiplies it. */
export interface BoneTimelines {
  rotate?: Key<number>[];
  move?: Key<[number, number]>[];
  scale?: Key<[number, number]>[];
}

export interface Key<V> {
  t: number;
  v: V;
  /** The way to the next key; "smooth" when absent. */
  ease?: 'linear' | 'step' | 'smooth' | 'in' | 'out';
}

export interface AttachmentKey {
  t: number;
  /** null shows nothing. */
  name: string | null;
}
