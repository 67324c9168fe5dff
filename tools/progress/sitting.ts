/** One launch of the game, in a process of its own: nothing but the stored items outlives it. */
import { smc } from '../../src/account/smc';
import { appLife } from '../../src/engine/services/appLife';
import { startGame } from '../../test/playGame';
import { count, type Diary } from './Diary';
import { differences } from './differences';
import { Journey } from './Journey';
import { standing } from './standing';

export interface Sitting {
  diary: Diary;
  minutes: number;
  seed: number;
  pays: boolean;
  tellsTaps: boolean;
}

const { diary, minutes, seed, ...habits } = await new Promise<Sitting>((resolve) =>
  process.once('message', resolve),
);

console.info = () => {};
console.error = (...parts: unknown[]) => {
  count(diary.errors, parts.map((part) => (part instanceof Error ? part.stack : part)).join(' '));
};

/**
 * The seed moves on by one with each launch: seed 7 after 2 launches starts with 9 and leaves
 * launches at 3.
 */
const game = await startGame({
  items: diary.items,
  seed: seed + diary.launches++,
  ...(diary.now && { now: diary.now }),
});
const { map } = smc.account.AccountModel;
// Compares the account as the last launch left it with the one just loaded. The round trip through
// JSON gives both sides the same form, for instance without undefined fields.
if (diary.closed)
  diary.losses.push(...differences(JSON.parse(diary.closed), JSON.parse(JSON.stringify(map))));
const journey = new Journey(game, diary, habits);
await journey.play(minutes);
// Ending comes before the snapshot, so that changes made to the account while ending are in it
// too.
appLife.end();
diary.closed = JSON.stringify(map);
diary.standing = standing();
// The process exits only in the callback, since exiting earlier could cut off the message that
// carries the diary back.
process.send!(diary, () => process.exit());
