import { vi } from 'vitest';
import type { SaveUserData } from '../src/account/save/SaveUserData';
import type { Headless } from '../src/engine/headless/Headless';

/** A fresh start of the game on a device that holds these items, or a new game that was changed so. */
export async function start(items = new Map<string, string>(), change?: (map: SaveUserData) => void) {
  vi.resetModules();
  const { startGame, shown } = await import('./playGame');
  const { smc } = await import('../src/account/smc');
  const { services } = await import('../src/core/services');
  const { GameMgr } = await import('../src/restaurant/game/GameMgr');
  const { newGame } = await import('../src/account/save/newGame');
  const changed = () => {
    const map = newGame();
    change?.(map);
    return map;
  };
  const game = await startGame({ items }, change && changed);
  const account = smc.account.AccountModel;
  return {
    game,
    account,
    services,
    shown,
    /** The street of now: at a later level another takes its place. */
    get street() {
      return GameMgr.Instance.shop.ShopView;
    },
  };
}
export type Run = Awaited<ReturnType<typeof start>>;

/** Does what a new player does: reads on, taps what is pointed at, says yes, and else looks after the first stall. */
export async function playOn({ game, account, shown, street }: Run): Promise<void> {
  const tap = (name: string) => game.tap(shown(name)!);
  if (shown('talkNode')) return tap('talkNode');
  if (shown('cookBtn')) return tap('cookBtn');
  if (shown('ring')) return tap('ring');
  if (shown('btnVideo')) return tap('btnVideo');
  if (shown('btnGet')) return tap('btnGet');
  if (shown('beside')) return besideBoard(game);
  if (account.map.facilites[0].state === 0) return game.tap(street.lockedNode1);
  await game.tap(street.getStallParent(1).find('table')!);
  await tap('taskNode');
}

export const besideBoard = (game: Headless) => game.tapAt(0, 640);

export async function playUntil(run: Run, isReached: () => boolean, seconds = 90): Promise<void> {
  for (let waited = 0; !isReached(); waited++) {
    if (waited > seconds) throw new Error(`Still at step ${run.account.guideStep}`);
    await playOn(run);
    await run.game.run(0.8);
  }
}

/** Reads on, takes what is won, taps what is pointed at, and else looks for a fight. */
const inAdventure = ['talkNode', 'useBtn', 'btn_AdGet', 'ring', 'btnStart'];

export async function playAdventure(run: Run, isReached: () => boolean): Promise<void> {
  const { game, shown, account } = run;
  for (let waited = 0; !isReached(); waited++) {
    if (waited > 200) throw new Error(`Still at step ${account.guideStep}`);
    const wish = inAdventure.find((name) => shown(name));
    if (shown('beside')) await besideBoard(game);
    else if (wish) await game.tap(shown(wish)!);
    else if (!shown('AdventureView')) await game.tap(shown('tab2')!);
    await game.run(0.8);
  }
}
