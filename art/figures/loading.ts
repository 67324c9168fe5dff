import type { Figure } from '../kit/Figure';
import { trades } from './kit/cooking';
import { person, type Sheet } from './kit/person';
import { walk } from './kit/walking';
import { cookLook } from './looks/cook';
import { guestLooks } from './looks/guests';

/** Those who pass the time before the game is there: few, but seen from near. */
const sheet: Sheet = { name: 'loading', bundle: 'resources', detail: 1.3 };

export function figures(): Figure[] {
  const { cooking, tools } = trades[0]!;
  return [
    person('spine/loading/sunny', guestLooks[1]!, sheet, { walk: walk({ speed: 60 }) }),
    person('spine/loading/lutist', guestLooks[4]!, sheet, {
      walk: walk({ speed: 60, stride: 11, bounce: 4 }),
    }),
    person('spine/loading/cook', cookLook, sheet, cooking, { tools }),
  ];
}
