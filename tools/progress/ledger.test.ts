import { expect, test } from 'vitest';
import { launch } from './launch';

/** Longer than the game waits until it saves. */
const calm = 1.1;

test('the player gets and pays what he is shown, also when the game is killed at any moment', async () => {
  const items = new Map<string, string>();
  let run = await launch({ items }, ({ midGame }) => midGame());
  for (let kill = 0; kill < 16; kill++) {
    const { game, journey, shown } = run;
    const { ledger } = journey;
    const isSudden = kill % 2 === 0;
    let steps = 4 + ((kill * 7) % 23);
    const recent: unknown[] = [];
    await journey.play(5, () => {
      recent.push(ledger.total());
      return steps-- < 0 && (isSudden || !!shown('CommonRewardGetView'));
    });
    await game.run(isSudden ? kill / 16 : calm);
    expect([...journey.diary.gaps]).toEqual([]);
    run = await launch({ items, now: game.now, seed: kill });
    await run.game.run(0.5);
    // The last second may be lost as a whole, but nothing of what has waited longer.
    const possible = isSudden ? [...recent.slice(-3), ledger.total()] : [ledger.total()];
    expect(possible).toContainEqual(run.journey.ledger.total());
  }
}, 180_000);
