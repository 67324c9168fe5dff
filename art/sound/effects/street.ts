import { crackle, gust } from '../instruments/air';
import { pluck } from '../instruments/pluck';
import { struck, woodBlock } from '../instruments/struck';
import { type Effect, RATE } from './effect';

/** A broom over paving stones: three strokes of bristles. */
const sweeping: Effect = {
  seconds: 1.9,
  loudness: -22,
  play(mix) {
    [0, 0.6, 1.2].forEach((at, n) => {
      const away = n % 2 === 0;
      const colour = (seconds: number) => (away ? 1900 + 2600 * seconds : 3200 - 2400 * seconds);
      mix.add(gust(RATE, { seconds: 0.5, colour, q: 0.8, crest: 0.35, seed: n + 1 }), { at, gain: 0.7 });
      mix.add(crackle(RATE, { seconds: 0.42, perSecond: 420, colour: 3600, seed: n + 5 }), {
        at: at + 0.03,
        gain: 0.8,
      });
    });
  },
};

/** A fingertip on a wooden counter, with a breath of a string in it. */
const tap: Effect = {
  seconds: 0.22,
  loudness: -21,
  room: 0.1,
  play(mix) {
    mix.add(struck(RATE, woodBlock(0.85)), { gain: 0.8 });
    mix.add(pluck(RATE, { frequency: 587.3, seconds: 0.18, decay: 0.35, brightness: 0.2 }), { gain: 0.35 });
  },
};

const coin = (pitch: number, decay: number) =>
  struck(RATE, {
    modes: [
      [2130 * pitch, 0.7, decay],
      [3370 * pitch, 1, decay * 0.8],
      [5180 * pitch, 0.55, decay * 0.6],
      [7450 * pitch, 0.3, decay * 0.4],
    ],
    knock: [4200, 0.5, 0.006],
  });

/** A copper coin that drops onto others: a clink and a smaller one. */
const coinLanding: Effect = {
  seconds: 0.4,
  loudness: -23,
  play(mix) {
    mix.add(coin(0.92, 0.3), { gain: 0.8 });
    mix.add(coin(1.07, 0.22), { at: 0.055, gain: 0.5 });
    mix.add(struck(RATE, woodBlock(0.6)), { gain: 0.25 });
  },
};

export const streetEffects = { sound_1: sweeping, sound_2: tap, sound_4: coinLanding };
