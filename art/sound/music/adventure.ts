/*
 * Composes a looping piece of 40 bars as five sections of eight, with chords, melodies and drum
 * patterns written as text. Chord names pick a bass note and four strings from a table, and a
 * local helper turns each section's chord list into lute, pads and bass. Melodies and drums are
 * laid over that at the same beat offsets. The players share one seeded random source, so
 * reordering the calls shifts the timing and accents of what follows.
 */
import { handDrum, smallGong, woodBlock } from '../instruments/struck';
import type { Track } from '../synth/Track';
import { Ensemble } from './Ensemble';
import { melody } from './notation';

/** Chord: bass note and the strings above. */
const CHORDS = {
  Em: ['E2', 'E3 B3 E4 G4'],
  D: ['D3', 'D3 A3 D4 A4'],
  C: ['C3', 'C3 G3 E4 G4'],
  G: ['G2', 'G3 D4 G4 B4'],
  Am: ['A2', 'A3 E4 G4 A4'],
  Bm: ['B2', 'B3 D4 A4 B4'],
} as const;
type Chord = keyof typeof CHORDS;

/**
 * Each melody fills eight bars of four beats, the length of a section; a bar that does not add up
 * throws as soon as the module loads.
 */
const SETTING_OUT = melody(`
  E5/1 G5/.5 A5/.5 ~B5/1.5 A5/.5 | A5/.5 G5/.5 E5/1 ~D5/2 | E5/1 G5/1 A5/.5 G5/.5 E5/1 | D5/1 E5/.5 G5/.5 ~A5/2 |
  B5/1.5 A5/.5 G5/1 E5/1 | D5/1 G5/1 B5/1 A5/.5 G5/.5 | ~A5/1 G5/.5 E5/.5 G5/1 D5/1 | ~E5/3 -/1`);
const ON_THE_ROAD = melody(`
  B5/1 ~A5/.5 ~G5/.5 A5/1 ~B5/1 | D6/1.5 ~B5/.5 ~A5/2 | G5/1 ~A5/.5 ~G5/.5 E5/1 ~G5/1 | A5/3 -/1 |
  B5/1 ~D6/1 ~B5/.5 ~A5/.5 G5/1 | B5/1.5 ~A5/.5 ~G5/1 D5/1 | E5/.5 ~G5/.5 A5/1 ~G5/.5 ~E5/.5 D5/1 | E5/3 -/1`);
const HILLTOP = melody(`
  B5/2 ~D6/1 ~B5/1 | A5/3 ~G5/.5 ~A5/.5 | E5/2 ~G5/1 ~A5/1 | B5/3 -/1 |
  G5/1 ~A5/1 B5/1 ~D6/1 | B5/2 ~A5/1 ~G5/1 | A5/1.5 ~G5/.5 E5/1 ~G5/1 | A5/3 -/1`);
const CAMP = melody(`
  -/4 | -/2 E5/1 G5/1 | ~A5/2 G5/1 E5/1 | ~D5/3 -/1 | -/4 | -/2 B4/1 D5/1 | ~E5/2 D5/1 B4/1 | ~A4/2 B4/1 D5/1`);
const DISTANT_CALL = melody(`
  E4/3 ~G4/1 | ~A4/4 | -/4 | -/4 | B4/3 ~A4/1 | ~G4/4 | -/4 | -/4`);

const ROAD: Chord[] = ['Em', 'D', 'C', 'D', 'Em', 'G', 'C', 'Em'];
const HEIGHTS: Chord[] = ['G', 'D', 'C', 'Em', 'C', 'G', 'Am', 'D'];
const FIRE: Chord[] = ['Em', 'Em', 'C', 'G', 'Em', 'G', 'Am', 'Bm'];

const SECTION = 32;

/** Out of the town gate: a brisk walk over a running lute, a view from the hill, a rest, and on again. */
export function adventure(): Track {
  // 86.4 s over 40 bars of 4 beats makes a beat 0.54 s. Five sections of 32 beats fill the 160
  // exactly, so adding one means raising both bars and seconds.
  const band = new Ensemble({ bars: 40, seconds: 86.4, seed: 23 });

  const accompany = (start: number, chords: Chord[], patterns: string[], { lute = 0.17, pads = 0.04 } = {}) =>
    chords.forEach((name, bar) => {
      const [root, strings] = CHORDS[name];
      const from = start + bar * 4;
      // Digits index the chord's four strings, so only 0 to 3 are valid; eight signs over four
      // beats are half a beat each.
      band.broken(strings, patterns[bar % patterns.length], {
        from,
        gain: lute,
        brightness: 0.42,
        pan: -0.35,
      });
      band.pads(strings, { from, gain: pads });
      band.bass(root, { from, beats: 1.5, gain: 0.38 });
      band.bass(root, { from: from + 1.5, beats: 1, gain: 0.23 });
      band.bass(root, { from: from + 3, beats: 1, gain: 0.36 });
    });

  const march = (start: number, bars: number, gain: number) => {
    for (let bar = 0; bar < bars; bar++) {
      const from = start + bar * 4;
      // The busier drum bar closes each group of eight, so the four-bar march in the first section
      // never reaches it.
      const last = bar % 8 === 7;
      band.beats(handDrum(0.85), last ? 'x..x ..x. x.x. xoxo' : 'x... ..x. x... ..o.', { from, gain });
      band.beats(woodBlock(1.1), '..o. ..oo ..o. ..o.', { from, gain: gain * 0.24, pan: 0.45 });
    }
  };

  accompany(0, ROAD, ['0213 2313', '0212 3212']);
  band.zither(SETTING_OUT);
  march(4 * 4, 4, 0.2);

  accompany(SECTION, ROAD, ['0213 2313', '0231 2321'], { pads: 0.05 });
  band.flute(ON_THE_ROAD, { from: SECTION, gain: 0.14 });
  march(SECTION, 8, 0.24);

  accompany(SECTION * 2, HEIGHTS, ['0123 2123', '0123 2321'], { pads: 0.07 });
  band.flute(HILLTOP, { from: SECTION * 2, gain: 0.14 });
  // Starts at beat 63.1 and plucks its last string near 63.9, just ahead of the downbeat at 64.
  band.sweep('D4 E4 G4 A4 B4 D5 E5 G5 A5 B5', { from: SECTION * 2 - 0.9, beats: 0.9 });
  march(SECTION * 2, 8, 0.2);

  accompany(SECTION * 3, FIRE, ['0.1. 2.1.', '0.2. 3.2.'], { lute: 0.15, pads: 0.07 });
  band.flute(DISTANT_CALL, { from: SECTION * 3, gain: 0.1 });
  band.zither(CAMP, { from: SECTION * 3, gain: 0.5, octaves: false });
  band.beats(smallGong(0.5), 'x', { from: SECTION * 3, gain: 0.05, room: 0.8 });

  accompany(SECTION * 4, ROAD, ['0213 2313', '0212 3212'], { pads: 0.05 });
  band.zither(SETTING_OUT, { from: SECTION * 4, gain: 0.58 });
  band.flute(DISTANT_CALL, { from: SECTION * 4, gain: 0.07 });
  march(SECTION * 4, 8, 0.24);

  // Must come last and only once: it mixes the reverb into the dry track before setting the
  // loudness.
  return band.finish();
}
