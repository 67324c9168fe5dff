import { expect, test, vi } from 'vitest';

/** The game as it starts on a device that holds these items, and somebody who plays it. */
async function launch(items: Map<string, string>, now?: number) {
  vi.resetModules();
  const { startGame } = await import('../../test/playGame');
  const { smc } = await import('../../src/core/smc');
  const { appLife } = await import('../../src/engine/services/appLife');
  const { Journey } = await import('./Journey');
  const game = await startGame({ items, seed: 3, now });
  return { game, journey: new Journey(game), account: smc.account.AccountModel, appLife };
}
type Run = Awaited<ReturnType<typeof launch>>;

const belongings = ({ account }: Run) => {
  const { copper, gold, usr, map } = account;
  return [copper, gold, usr.mainTaskId, map.facilites, map.foods, map.menus];
};

test('by taps alone a new player gets far, and neither a pause nor a restart takes anything away', async () => {
  const failure = vi.spyOn(console, 'error');
  const items = new Map<string, string>();
  let run = await launch(items);
  for (const task of [8, 18, 28]) {
    await run.journey.play(40, () => run.account.usr.mainTaskId >= task);
    expect(run.account.usr.mainTaskId, run.journey.milestones.at(-1)?.what).toBeGreaterThanOrEqual(task);
    expect([...run.journey.flaws]).toEqual([]);
    run.appLife.hide();
    const before = belongings(run);
    run = await launch(items, run.game.now);
    expect(belongings(run)).toEqual(before);
  }
  expect(failure).not.toHaveBeenCalled();
}, 180_000);
