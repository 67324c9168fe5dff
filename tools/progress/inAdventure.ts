import type { Node } from '../../src/engine/scene/Node';
import { shown } from '../../test/playGame';
import { textIn } from './sight';

export type IsFresh = (node: Node, seconds: number) => boolean;

/** Seconds until a look at it is worth while again. */
const pauses: Readonly<Record<string, number>> = { btnStart: 5, upLevelBtn: 300, idleBox: 1200, tab1: 900 };

/** What a player who wants a stronger hero does there, most urgent first. */
export function inAdventure(screen: string, buttons: readonly Node[], isFresh: IsFresh): Node | undefined {
  const named = (name: string) => buttons.find((node) => node.name === name);
  const ifFresh = (name: string, pause: number) =>
    buttons.find((node) => node.name === name && isFresh(node, pause));
  if (screen === 'AdventureAutoOpenBoxView') {
    const isOn = (name: string) => {
      const toggle = named(name);
      return !!toggle && !!shown('on', toggle);
    };
    const most = buttons.find((node) => node.name.startsWith('choice') && textIn(node) === '10');
    if (most) return most;
    // The weaker pieces are sold without asking, so that the pots open on while he is elsewhere.
    if (!isOn('condi1Toggle')) return named('condi1Toggle');
    // With the card for it he opens many at a time.
    if (!isOn('condi3Toggle')) return ifFresh('condi3Toggle', 3600) ?? ifFresh('startBtn', 60);
    const count = named('consumeNumResult');
    return count && textIn(count) !== '10' ? count : ifFresh('startBtn', 60);
  }
  if (screen !== 'AdventureView') return undefined;
  const pot = named('btn_openBox');
  const auto = named('autoBtn');
  if (pot && Number(textIn(pot)) > 0 && auto && textIn(auto) === '自动开锅') {
    // Until it opens by itself he does it by hand.
    return isFresh(auto, 60) ? auto : pot;
  }
  return Object.entries(pauses)
    .map(([name, pause]) => ({ node: named(name), pause }))
    .find(({ node, pause }) => node && isFresh(node, pause))?.node;
}
