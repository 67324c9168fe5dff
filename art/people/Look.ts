import type { BackHair, FrontHair } from './hair';
import type { Hat } from './hats';

/** What makes one person out of the family of all: portraits and figures are both drawn from it. */
export interface Look {
  hair: string;
  back?: BackHair;
  front?: FrontHair;
  hat?: Hat;
  /** The hat's own colour; the robe's trim when absent. */
  hatColour?: string;
  skin?: string;
  robe: string;
  trim: string;
  beard?: 'moustache' | 'goatee' | 'long';
  glasses?: boolean;
  mood?: Mood;
  /** Someone with fur: the muzzle's colour. */
  muzzle?: string;
}

export type Mood = 'happy' | 'open' | 'cool' | 'sleepy' | 'angry';
