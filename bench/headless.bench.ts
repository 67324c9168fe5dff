/*
 * Plays the figures without a screen, first on tweens and then on bones, and tells how many
 * seconds of game pass in one real second.
 */
import { Headless } from '../src/engine/headless/Headless';
import type { Node } from '../src/engine/scene/Node';
import { figuresOnBones, figuresOnTweens } from './figures';
import { undisturbed } from './undisturbed';

const stretches = 12;
const seconds = 15;

/** How much faster than real time the moving figures play without a screen, at 60 frames a second. */
export default async function speed(): Promise<string> {
  const game = new Headless();
  const timesFaster = async (make: () => Node) => {
    const scene = make();
    // A first stretch goes untimed, so that start-up costs stay out of the result.
    await game.run(seconds);
    const times: number[] = [];
    for (let i = 0; i < stretches; i++) {
      const start = performance.now();
      await game.run(seconds);
      times.push((performance.now() - start) / 1000);
    }
    // Without this the tweened figures would still play while those on bones are timed.
    scene.destroy();
    // 15 seconds played in 0.05 real ones give 300.
    return Math.round(seconds / undisturbed(times));
  };
  const [tweens, bones] = [await timesFaster(figuresOnTweens), await timesFaster(figuresOnBones)];
  return `The same figures without a screen: by tweens ${tweens}, by bones ${bones} times as fast as real time`;
}
