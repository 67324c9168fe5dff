import { vi } from 'vitest';
import type { SaveUserData } from '../../src/account/save/SaveUserData';
import type { HeadlessOptions } from '../../src/engine/headless/Headless';

/** What saved games are made by; it belongs to one run of the game, as all modules do. */
async function saveMakers() {
  const { newGame } = await import('../../src/account/save/newGame');
  const { SaveChefSkin } = await import('../../src/account/save/restaurant');
  const { midGame, taught } = await import('../../src/account/testing/midGame');
  const { lateGame } = await import('../../src/account/testing/lateGame');
  return { newGame, SaveChefSkin, midGame, taught, lateGame };
}
export type SaveMakers = Awaited<ReturnType<typeof saveMakers>>;

/** Starts the game anew, as after it was closed, and seats somebody who plays it. */
export async function launch(device: HeadlessOptions = {}, saved?: (makers: SaveMakers) => SaveUserData) {
  vi.resetModules();
  const { startGame, shown } = await import('../../test/playGame');
  const { smc } = await import('../../src/account/smc');
  const { appLife } = await import('../../src/engine/services/appLife');
  const { GameMgr } = await import('../../src/restaurant/game/GameMgr');
  const { Journey } = await import('./Journey');
  const { DotFollower } = await import('./DotFollower');
  const makers = await saveMakers();
  const game = await startGame({ seed: 3, ...device }, saved && (() => saved(makers)));
  const { AccountModel: account } = smc.account;
  return {
    game,
    shown,
    account,
    appLife,
    GameMgr,
    journey: new Journey(game),
    follower: new DotFollower(game),
  };
}
export type Run = Awaited<ReturnType<typeof launch>>;
