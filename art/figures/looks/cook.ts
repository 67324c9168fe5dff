import { robe } from '../kit/clothes';
import { fronts } from '../kit/hair';
import { chefHat } from '../kit/hats';
import type { Look } from '../kit/Look';

/** The cook of the loading pictures, who is also the street's first chef. */
export const cookLook: Look = {
  skin: '#ffe0c2',
  hair: fronts.parted('#3a2a2c'),
  hat: chefHat(),
  clothes: robe({ colour: '#fff3dc', trim: '#e0604a', sleeves: 'narrow' }),
};
