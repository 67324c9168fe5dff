/** What a blow of the hero may do besides hurting; the gear of each part has a skill of its own. */
export enum HitType {
  Plain = 1,
  /** The cleaver's: may slow down. */
  Slowing = 3,
  /** The oven's: may stun. */
  Stunning = 4,
  /** The oil pan's best: kills at once. */
  Killing = 5,
  /** The stew pot's: may push back. */
  Pushing = 6,
}
