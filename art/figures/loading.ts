import type { Figure } from '../kit/Figure';
import { robe } from './kit/clothes';
import { trades } from './kit/cooking';
import { fronts } from './kit/hair';
import { chefHat } from './kit/hats';
import type { Look } from './kit/Look';
import { person, type Sheet } from './kit/person';
import { walk } from './kit/walking';
import { guestLooks } from './looks/guests';

/** Those who pass the time before the game is there: few and small. */
const sheet: Sheet = { name: 'loading', bundle: 'resources', detail: 1 };

const cook: Look = {
  skin: '#ffe0c2',
  hair: fronts.parted('#3a2a2c'),
  hat: chefHat(),
  clothes: robe({ colour: '#fff3dc', trim: '#e0604a', sleeves: 'narrow' }),
};

export function figures(): Figure[] {
  const [stirFry] = trades;
  return [
    person('spine/loading/sunny', guestLooks[1]!, sheet, { walk: walk({ speed: 60 }) }),
    person('spine/loading/lutist', guestLooks[4]!, sheet, {
      walk: walk({ speed: 60, stride: 11, bounce: 4 }),
    }),
    person('spine/loading/cook', cook, sheet, stirFry!.cooking, { tools: stirFry!.tools }),
  ];
}
