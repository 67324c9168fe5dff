/*
 * Turns the table of cooks into drawable figures, two for a cook, and adds one speaking figure at
 * the end. The facility id picks a trade, which supplies cooking motions and tools, while the
 * cook's own id picks the look. Both go to `person` with the shared sheet.
 */
import type { Figure } from '../kit/Figure';
import { peopleOf } from '../kit/tables';
import { doze, trades, triumph, triumphTools } from './kit/cooking';
import { anger, cry, expectation, fear, shock } from './kit/feelings';
import { idle } from './kit/gestures';
import { person, type Sheet } from './kit/person';
import { chefLooks } from './looks/chefs';

const sheet: Sheet = { name: 'chefs', bundle: 'animations', detail: 1.5 };

/** Each cook in two layers: body behind the counter, arms and tools in front of it. */
export function figures(): Figure[] {
  const cooks = peopleOf('Chef').flatMap(([id, { facilitieId, spineName }]) => {
    // Facility ids count from 1 and the array from 0, so id 1 takes `trades[0]`; an id without a
    // trade throws here.
    const { cooking, tools } = trades[Number(facilitieId) - 1]!;
    const look = chefLooks[Number(id)]!;
    // The trade's motions are spread last, so they win over a shared motion of the same name.
    const motions = { idle, sleep: doze, ...cooking };
    const path = `spine/chef/${facilitieId}/${spineName}/${spineName}`;
    return [
      person(`${path}_down`, look, sheet, motions, { layer: 'behind' }),
      person(
        `${path}_up`,
        look,
        sheet,
        { ...motions, Win: triumph },
        { layer: 'front', tools: { ...tools, ...withTriumph(tools) } },
      ),
    ];
  });
  const speaker = { idle, fear, shock, anger, expectation, cry };
  return [...cooks, person('spine/role/chef/chef', chefLooks[1]!, sheet, speaker)];
}

/** Every trade can show the triumph's dish beside its own tools. */
function withTriumph(tools: (typeof trades)[number]['tools']) {
  return {
    food: { ...tools.food, ...triumphTools.food },
    fire: { ...tools.fire, ...triumphTools.fire },
  };
}
