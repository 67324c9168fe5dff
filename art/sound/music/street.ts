/*
 * Writes out one piece of music as data and plays it into a single Ensemble, from which finish()
 * draws the track. Time is counted in beats from the start: four sections of 32 beats, each with
 * its own chords, tune and accompaniment. The helpers accompany and percussion turn a bar number
 * into a beat and add to the same band, so each section must pass its own start.
 */
import { bell, handDrum, woodBlock } from '../instruments/struck';
import type { Track } from '../synth/Track';
import { Ensemble } from './Ensemble';
import { melody } from './notation';

/** Chord: bass note, its fifth (or a neighbour) and the strings above. */
const CHORDS = {
  G: ['G2', 'D3', 'G3 D4 F#4 B4'],
  A: ['A2', 'E3', 'A3 E4 F#4 B4'],
  Fm: ['F#2', 'C#3', 'F#3 C#4 E4 A4'],
  Bm: ['B2', 'F#2', 'B3 D4 F#4 A4'],
  D: ['D3', 'A2', 'D3 A3 E4 F#4'],
  Em: ['E2', 'B2', 'E3 B3 D4 G4'],
} as const;
type Chord = keyof typeof CHORDS;

const THEME = melody(`
  F#5/1.5 E5/.5 D5/1 B4/1 | ~E5/1.5 D5/.5 B4/1 A4/1 | A4/1 B4/.5 D5/.5 E5/1 F#5/1 | ~D5/3 -/1 |
  B5/1.5 A5/.5 F#5/1 E5/1 | ~F#5/1.5 E5/.5 D5/.5 E5/.5 B4/1 | A4/1 D5/1 E5/.5 F#5/.5 E5/1 | ~D5/3 -/1`);
const ANSWER = melody(`
  F#5/1 A5/.5 ~F#5/.5 E5/1 D5/1 | E5/1.5 ~F#5/.5 ~E5/1 B4/1 | A4/.5 B4/.5 D5/1 F#5/1 ~A5/1 | B5/3 -/1 |
  D6/1 ~B5/.5 ~A5/.5 B5/1 A5/.5 ~F#5/.5 | A5/1.5 ~F#5/.5 ~E5/2 | E5/.5 ~F#5/.5 E5/.5 ~D5/.5 B4/1 ~E5/1 | D5/3 -/1`);
const LANTERNS = melody(`
  B4/2 D5/1 ~F#5/1 | E5/3 ~F#5/1 | D5/2 ~B4/1 D5/1 | A4/3 -/1 |
  B4/1 ~D5/1 E5/1 ~F#5/1 | A5/2 ~F#5/1 ~E5/1 | B5/2 ~A5/1 ~F#5/1 | E5/3 -/1`);
/**
 * The last two half beats, D5 and E5, are a pickup: they lead into the F#5 that opens THEME when
 * the music starts over.
 */
const FAREWELL = melody(`
  F#5/1.5 E5/.5 D5/1 B4/1 | ~E5/1.5 D5/.5 B4/1 A4/1 | D5/.5 E5/.5 F#5/1 A5/1 B5/1 | ~F#5/3 -/1 |
  B5/1 A5/.5 B5/.5 D6/1 B5/1 | ~A5/1.5 F#5/.5 E5/1 D5/1 | B4/1 D5/.5 E5/.5 F#5/1 E5/1 | ~D5/2 -/1 D5/.5 E5/.5`);
/** What the flute breathes between the zither's phrases when the theme returns. */
const ECHO = melody(`
  -/4 | -/4 | -/4 | -/1 A5/1 ~B5/.5 ~A5/.5 ~F#5/1 | -/4 | -/4 | -/4 | -/1 A4/1 ~B4/1 ~A4/1`);

const EVENING: Chord[] = ['G', 'A', 'Fm', 'Bm', 'G', 'A', 'D', 'D'];
const WALK: Chord[] = ['G', 'A', 'Fm', 'Bm', 'G', 'A', 'Em', 'D'];
const NIGHT: Chord[] = ['Bm', 'Fm', 'G', 'D', 'Em', 'Fm', 'G', 'A'];

/**
 * In beats: eight bars of four. The chord lists hold eight names for the same reason.
 */
const SECTION = 32;

/** The street in the evening: a zither tune, answered by a flute, a quiet middle under the lanterns, and home. */
export function street(): Track {
  const band = new Ensemble({ bars: 32, seconds: 91.2, seed: 7 });

  // Patterns take turns by bar, and the two bass notes share the bar as 2.5 + 1.5 beats. With
  // start 32, bar 3 begins at beat 44, uses the second of two patterns and has its fifth at 46.5.
  const accompany = (start: number, chords: Chord[], patterns: string[], pads: number) =>
    chords.forEach((name, bar) => {
      const [root, fifth, strings] = CHORDS[name];
      const from = start + bar * 4;
      band.broken(strings, patterns[bar % patterns.length], { from });
      band.pads(strings, { from, gain: pads });
      band.bass(root, { from, beats: 2.5 });
      band.bass(fifth, { from: from + 2.5, beats: 1.5, gain: 0.27 });
    });

  const percussion = (start: number, bars: number, drum: string, block: string) => {
    for (let bar = 0; bar < bars; bar++) {
      const from = start + bar * 4;
      band.beats(handDrum(), drum, { from, gain: 0.2 });
      if (bar % 4 !== 3) band.beats(woodBlock(0.9), block, { from, gain: 0.05, pan: 0.4 });
      else band.beats(woodBlock(0.9), '.. .. .o xo', { from, gain: 0.05, pan: 0.4 });
    }
  };

  accompany(0, EVENING, ['0.2. 3.2.', '0.1. 2.3.'], 0.035);
  band.zither(THEME);
  // Enters at beat 16, halfway through the theme, and stops where the answer begins.
  percussion(4 * 4, 4, 'x... o...', '..o. ..o.');

  accompany(SECTION, WALK, ['0213 2313', '0123 2121'], 0.045);
  band.flute(ANSWER, { from: SECTION });
  percussion(SECTION, 8, 'x..o ..o.', '..o. ..x.');

  accompany(SECTION * 2, NIGHT, ['0.1. 2.3.', '0.12 3...'], 0.07);
  band.flute(LANTERNS, { from: SECTION * 2, gain: 0.13 });
  // Here bar counts pairs of bars: the bells fall on beats 67, 75, 83 and 91, the last beat of
  // every other bar.
  for (const [bar, note] of [1174.7, 880, 987.8, 1174.7].entries()) {
    band.beats(bell(note), 'x', { from: SECTION * 2 + 3 + bar * 8, gain: 0.035, pan: 0.5, room: 0.8 });
  }
  // Runs from beat 94.8 to 95.9, just ahead of the farewell at 96.
  band.sweep('A3 B3 D4 E4 F#4 A4 B4 D5 E5 F#5 A5 B5', { from: SECTION * 3 - 1.2, beats: 1.1 });

  accompany(SECTION * 3, EVENING, ['0213 2313', '0.12 3.21'], 0.05);
  band.zither(FAREWELL, { from: SECTION * 3 });
  band.flute(ECHO, { from: SECTION * 3, gain: 0.09 });
  // Seven bars, not eight: the drums stop at beat 124 and leave the last bar to the pickup.
  percussion(SECTION * 3, 7, 'x..o ..o.', '..o. ..x.');

  return band.finish();
}
