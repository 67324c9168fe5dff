/*
 * Steps the scene by a fixed 1/30 second as fast as the processor allows and divides the time
 * played by the time it took. The warm-up plays the same way, but its result is dropped.
 */
import { tree } from '../src/engine/scene/SceneTree';
import { startGame } from '../test/playGame';
import { busyGame } from './busyStreet';

const warmUp = 300;
const measured = 600;
const framesPerSecond = 30;

/** How much faster than real time the full street of six stalls plays without a screen. */
export default async function simulation(): Promise<string> {
  const game = await startGame({}, busyGame);
  const play = async (seconds: number) => {
    const start = performance.now();
    for (let frame = 0; frame < seconds * framesPerSecond; frame++) {
      // The game's clock counts milliseconds and the tree takes seconds; both must advance by the
      // same amount.
      game.now += 1000 / framesPerSecond;
      tree.step(1 / framesPerSecond);
      // Once per played second, waiting promises and timers get their turn.
      if (frame % framesPerSecond === 0) await new Promise((resolve) => setImmediate(resolve));
    }
    return (seconds * 1000) / (performance.now() - start);
  };
  await play(warmUp);
  return `The full street without a screen: ${Math.round(await play(measured))} times real time`;
}
