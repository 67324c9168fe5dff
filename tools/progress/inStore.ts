import type { Node } from '../../src/engine/scene/Node';
import type { IsFresh } from './inAdventure';
import { isPriced, shows } from './sight';

/** Seconds between two times that somebody buys the same, who pays at all. */
const pause = 10_800;

/** What money is best spent on: pots, and the card that opens many at a time. */
const isWorthIt = (node: Node): boolean =>
  isPriced(node) && (node.name === 'btnBuyCard' || shows(node.parent!, 'ic_guo2'));

/** The way of a paying player through the store. */
export const inStore = (screen: string, buttons: readonly Node[], isFresh: IsFresh): Node | undefined =>
  screen === 'GiftView'
    ? buttons.find(
        (node) => (isWorthIt(node) || /^(adBtn|baowuBtn|kind8)$/.test(node.name)) && isFresh(node, pause),
      )
    : undefined;
