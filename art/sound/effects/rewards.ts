import { crackle, gust } from '../instruments/air';
import { pluck } from '../instruments/pluck';
import { bell, handDrum, smallGong, struck } from '../instruments/struck';
import { voice } from '../instruments/voice';
import { frequencyOf } from '../music/notation';
import type { Track } from '../synth/Track';
import { type Effect, RATE } from './effect';

/** Strings plucked one after the other, each a little stronger. */
function run(
  mix: Track,
  names: string,
  { at = 0, step = 0.07, gain = 0.5, decay = 1.4, brightness = 0.55 } = {},
): void {
  const notes = names.split(' ');
  notes.forEach((name, i) => {
    const tone = pluck(RATE, {
      frequency: frequencyOf(name),
      seconds: decay * 0.8,
      decay,
      brightness,
      seed: i + 1,
    });
    mix.add(tone, { at: at + i * step, gain: gain * (0.6 + (0.4 * (i + 1)) / notes.length) });
  });
}

/** A few people across the street who call out "hey!". */
function cheer(mix: Track, at: number, gain: number): void {
  [215, 262, 305, 341, 180, 392].forEach((hertz, n) => {
    const mouth = [
      [640 + n * 22, 1],
      [1480 + n * 50, 0.5],
      [2600, 0.2],
    ] as const;
    const pitch = (part: number) => hertz * (0.9 + 0.22 * Math.sin(Math.PI * Math.min(1, part * 1.3)));
    const call = voice(RATE, { seconds: 0.42 + 0.05 * (n % 3), pitch, mouth, breath: 0.16, seed: n + 1 });
    mix.add(call, { at: at + 0.023 * ((n * 5) % 7), gain });
  });
}

const levelUp: Effect = {
  seconds: 1.5,
  loudness: -16,
  room: 0.3,
  play(mix) {
    run(mix, 'D5 E5 F#5 A5 B5 D6', { step: 0.06 });
    run(mix, 'D4 A4 F#5 D6', { at: 0.4, step: 0.012, gain: 0.45 });
    mix.add(struck(RATE, bell(2349.3, 0.9)), { at: 0.4, gain: 0.16 });
    mix.add(struck(RATE, handDrum(1.2)), { at: 0.4, gain: 0.35 });
  },
};

/** The new dish: a hiss in the wok, a tune that arrives, and the neighbours are glad. */
const dishSucceeds: Effect = {
  seconds: 2.5,
  loudness: -15,
  room: 0.3,
  play(mix) {
    const steam = (seconds: number) => 5200 - 2600 * seconds;
    mix.add(gust(RATE, { seconds: 0.9, colour: steam, q: 0.6, crest: 0.12 }), { gain: 0.28 });
    mix.add(crackle(RATE, { seconds: 0.9, perSecond: 300, colour: 4200 }), { gain: 0.6 });
    run(mix, 'A4 D5 F#5', { at: 0.45, step: 0.13 });
    run(mix, 'D4 A4 D5 F#5 A5', { at: 0.97, step: 0.014, gain: 0.5, decay: 1.8 });
    mix.add(struck(RATE, smallGong(1.15)), { at: 0.97, gain: 0.16 });
    mix.add(struck(RATE, handDrum()), { at: 0.97, gain: 0.5 });
    cheer(mix, 1.1, 0.07);
  },
};

/** Something is about to come out of the box: a drum that hurries and strings that climb. */
const drawBegins: Effect = {
  seconds: 2,
  loudness: -17,
  room: 0.3,
  play(mix) {
    for (let n = 0; n < 18; n++) {
      const part = n / 18;
      mix.add(struck(RATE, handDrum(1.1 + part * 0.35)), {
        at: 1.35 * part ** 0.72,
        gain: 0.14 + 0.3 * part,
      });
    }
    run(mix, 'A3 B3 D4 E4 F#4 A4 B4 D5 E5 F#5 A5 B5', { at: 0.25, step: 0.092, gain: 0.34 });
    mix.add(struck(RATE, bell(1760, 0.7)), { at: 1.38, gain: 0.2 });
  },
};

/** The lid is off. Heard for a treasure and for a burnt dish alike, so it is curious, neither glad nor sad. */
const reveal: Effect = {
  seconds: 1.3,
  loudness: -17,
  room: 0.3,
  play(mix) {
    mix.add(struck(RATE, smallGong(0.95)), { gain: 0.45 });
    mix.add(struck(RATE, handDrum(0.9)), { gain: 0.4 });
    run(mix, 'B4 A4 E5', { at: 0.14, step: 0.13, gain: 0.4, decay: 0.9, brightness: 0.35 });
  },
};

/** Heard at every basket cleared, often many a minute: short, round and bright. */
const basketCleared: Effect = {
  seconds: 0.7,
  loudness: -18,
  room: 0.2,
  play(mix) {
    run(mix, 'A5 D6 F#6', { step: 0.05, gain: 0.4, decay: 0.6, brightness: 0.4 });
    mix.add(struck(RATE, bell(2960, 0.35)), { at: 0.1, gain: 0.08 });
    mix.add(struck(RATE, handDrum(1.6)), { gain: 0.25 });
  },
};

export const rewardEffects = {
  sound_5: levelUp,
  sound_6: dishSucceeds,
  sound_7: drawBegins,
  sound_8: reveal,
  sound_mergeSuccess: basketCleared,
};
