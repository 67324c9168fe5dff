/** Drawn in the figure's own space: it stands on (0, 0), y counts down, and it looks to the left. */
export type Drawn = string;

export interface Clothes {
  body: Drawn;
  /** The arm on the left with its sleeve, without the hand; the right one mirrors it. */
  sleeve: Drawn;
  /** The foot under the middle of the body. */
  foot: Drawn;
}

/** What makes one person differ from another. */
export interface Look {
  skin: string;
  clothes: Clothes;
  /** Hair and everything else on the head that moves with it, over the skin. */
  hair: Drawn;
  /** Hair or ornaments behind the head; swings a little. */
  behind?: Drawn;
  hat?: Drawn;
  /** Worn on the back, behind everything: a cape, a basket, an umbrella. */
  back?: Drawn;
  /** Carried in the hand on the right; drawn around the hand. */
  thing?: Drawn;
  /** What the eyes are when nothing moves them. */
  eyes?: 'open' | 'girl';
  cheeks?: string;
  /** Animals have theirs on top. */
  ears?: false;
  /** A beard or paint on the face, over the skin and under the eyes. */
  face?: Drawn;
}
