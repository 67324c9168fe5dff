/*
 * Plays a scripted lesson on a prepared street purely by taps, from the task reward to the start
 * of the first shift. The helpers wait for a node by name before touching it, so the order of
 * names is the order the lesson must offer them. The end is read from the guide step, the guiding
 * and working flags and the finished task.
 */
import { expect, it } from 'vitest';
import { account } from '../src/account/smc';
import { services } from '../src/core/services';
import { GameMgr } from '../src/restaurant/game/GameMgr';
import { openStreet } from '../src/restaurant/testing/openStreet';
import { shown } from './playGame';

it('the lesson of the shopkeepers leads from the street to their first shift and its task', async () => {
  const game = await openStreet([1, 2, 3], ({ user }) => {
    Object.assign(user, { mainTaskId: 53, shopLevel: 3, levelStartTaskId: 50 });
  });
  const tap = async (name: string) => {
    await game.until(() => shown(name), name);
    await game.run(0.5);
    await game.tap(shown(name)!);
  };
  const readOn = async () => {
    await game.until(() => shown('talkNode'), 'somebody who speaks');
    while (shown('talkNode')) await tap('talkNode');
  };
  for (const name of ['taskNode', 'CommonRewardGetView']) await tap(name);
  await readOn();
  // The player looks at something else in between.
  services.message.dispatchEvent('app-entered');
  // Waiting for the ring first proves that the lesson survived the 'app-entered' event and points
  // somewhere before each tap.
  for (const name of ['btnCEO', 'skillNode', 'attNode', 'keeper2', 'btnStart', 'btn_close']) {
    await game.until(() => shown('ring'), `the hole over ${name}`);
    await tap(name);
  }
  await readOn();
  await game.run(0.5);
  expect([account().guideStep, GameMgr.Instance.isGuiding, GameMgr.Instance.isKeeperWorking]).toEqual([
    911,
    false,
    true,
  ]);
  expect(shown('doneMark')).not.toBeNull();
});
