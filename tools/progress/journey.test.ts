/*
 * Plays whole games by taps through the journey and checks how far it gets. The first test closes
 * and reopens the game at three tasks and compares the saves; the second starts near the end of
 * the task list.
 */
import { expect, test, vi } from 'vitest';
import { differences } from './differences';
import { launch, type Run } from './launch';

/**
 * The detour through JSON makes a copy that later play can't change.
 */
const savedGame = ({ account }: Run): unknown => JSON.parse(JSON.stringify(account.map));

test('by taps alone a new player gets far, and neither a pause nor a restart takes anything away', async () => {
  const failure = vi.spyOn(console, 'error');
  // Handed to each launch, so that the next run finds what the last one stored.
  const items = new Map<string, string>();
  let run = await launch({ items });
  for (const task of [8, 18, 26]) {
    await run.journey.play(40, () => run.account.usr.mainTaskId >= task);
    expect(run.account.usr.mainTaskId, run.journey.diary.milestones.at(-1)?.text).toBeGreaterThanOrEqual(
      task,
    );
    expect([...run.journey.diary.flaws, ...run.journey.diary.gaps]).toEqual([]);
    run.appLife.hide();
    const before = savedGame(run);
    run = await launch({ items, now: run.game.now });
    expect(differences(before, savedGame(run))).toEqual([]);
  }
  expect(failure).not.toHaveBeenCalled();
}, 180_000);

test('whoever is strong enough can do the last tasks, and reaches the last level of the shop', async () => {
  const first = 140;
  const next = 154;
  const last = 162;
  const { journey, account } = await launch({}, ({ lateGame }) => {
    const map = lateGame();
    // Holds the 14 tasks from 140 to 153, those before the one at hand.
    const shoplevelTaskList = Array.from({ length: next - first }, (_, i) => first + i);
    const progress = { shopLevel: 6, mainTaskId: next, levelStartTaskId: first, shoplevelTaskList };
    Object.assign(map.user, { guideStep: 520 }, progress);
    return map;
  });
  await journey.play(90, () => account.usr.mainTaskId > last);
  await journey.play(3);
  // Exactly 163, even after the extra play: the count must not run past the last task.
  expect(account.usr.mainTaskId, journey.diary.milestones.at(-1)?.text).toBe(last + 1);
  expect(account.shopLevel).toBe(7);
  expect([...journey.diary.flaws]).toEqual([]);
}, 180_000);
