import { seededChance } from '../../../src/engine/services/random';
import { flute } from '../instruments/flute';
import { pad } from '../instruments/pad';
import { pluck } from '../instruments/pluck';
import { type Struck, struck } from '../instruments/struck';
import { filter } from '../synth/filter';
import { master } from '../synth/loudness';
import { reverb } from '../synth/reverb';
import { type Placing, Track } from '../synth/Track';
import { frequencyOf, type Note } from './notation';

/** Half of it is the highest tone kept; the instruments have little above, and the files stay small. */
const RATE = 24000;
const MEAN_LOUDNESS = -19;

export interface Piece {
  bars: number;
  /** Length of the whole loop; a multiple of 0.12 s is a whole number of MP3 frames and of samples at any rate. */
  seconds: number;
  seed: number;
}

/** The players of a piece of music that starts anew without a seam. All times are in beats. */
export class Ensemble {
  readonly beat: number;
  private readonly direct: Track;
  private readonly toRoom: Track;
  private readonly random: () => number;

  constructor(piece: Piece) {
    this.beat = piece.seconds / piece.bars / 4;
    this.direct = new Track(RATE, piece.seconds, 2, true);
    this.toRoom = new Track(RATE, piece.seconds, 2, true);
    this.random = seededChance(piece.seed);
  }

  /** The zither sings a melody, now and then with the octave below, as two fingers do it. */
  zither(notes: Note[], { from = 0, gain = 0.62, pan = 0.12, octaves = true } = {}): void {
    for (const note of notes) {
      const strong = note.at % 2 === 0;
      const voice = {
        seconds: Math.min(3.2, note.beats * this.beat + 1.1),
        decay: 3.4 - note.frequency / 600,
        brightness: 0.62 + (strong ? 0.12 : 0) + this.random() * 0.08,
        slide: note.slide ? 180 : 0,
        vibrato: note.beats >= 1.5 ? 9 : 0,
      };
      const level = gain * (strong ? 1 : 0.82);
      this.play(
        pluck(RATE, { ...voice, frequency: note.frequency }),
        from + note.at,
        { gain: level, pan },
        0.3,
      );
      if (octaves && strong && note.beats >= 1) {
        const low = pluck(RATE, { ...voice, frequency: note.frequency / 2, slide: 0, brightness: 0.35 });
        this.play(low, from + note.at, { gain: level * 0.4, pan: pan - 0.15 }, 0.25);
      }
    }
  }

  /** The flute; a slide means that the breath goes on from the note before. */
  flute(notes: Note[], { from = 0, gain = 0.15, pan = -0.2 } = {}): void {
    notes.forEach((note, i) => {
      const before = notes[i - 1];
      const joined = note.slide && before && Math.abs(before.at + before.beats - note.at) < 0.01;
      const tone = flute(RATE, {
        frequency: note.frequency,
        seconds: note.beats * this.beat - 0.05,
        from: joined ? before.frequency : undefined,
        seed: i + 1,
      });
      this.play(tone, from + note.at, { gain: gain * (0.92 + 0.08 * this.random()), pan }, 0.5);
    });
  }

  /** Plucks through a chord's notes, lowest first: digits choose the note, dots are rests, all of equal length. */
  broken(
    chord: string,
    pattern: string,
    { from = 0, beats = 4, gain = 0.2, pan = -0.3, brightness = 0.3 } = {},
  ): void {
    const strings = chord.split(' ').map(frequencyOf);
    const steps = pattern.replaceAll(' ', '');
    [...steps].forEach((sign, i) => {
      if (sign === '.') return;
      const frequency = strings[Number(sign)];
      const tone = pluck(RATE, { frequency, seconds: 1.7, decay: 2, brightness, seed: i + 2 });
      const accent = i === 0 ? 1 : 0.72 + 0.16 * this.random();
      this.play(
        tone,
        from + (i * beats) / steps.length,
        { gain: gain * accent, pan: pan + 0.07 * Number(sign) },
        0.25,
      );
    });
  }

  /** A hand drawn across the strings. */
  sweep(strings: string, { from = 0, beats = 1, gain = 0.16 } = {}): void {
    const notes = strings.split(' ').map(frequencyOf);
    notes.forEach((frequency, i) => {
      const part = i / notes.length;
      const tone = pluck(RATE, { frequency, seconds: 1.6, decay: 2, brightness: 0.45, seed: i + 9 });
      this.play(
        tone,
        from + beats * part ** 0.9,
        { gain: gain * (0.5 + 0.5 * part), pan: part * 0.8 - 0.4 },
        0.45,
      );
    });
  }

  pads(chord: string, { from = 0, beats = 4, gain = 0.05 } = {}): void {
    for (const frequency of chord.split(' ').map(frequencyOf)) {
      for (const pan of [-0.7, 0.7]) {
        const tone = pad(RATE, { frequency, seconds: beats * this.beat, shift: pan * 2 });
        this.play(tone, from, { gain: gain * Math.min(1, 260 / frequency), pan }, 0.5);
      }
    }
  }

  bass(name: string, { from = 0, beats = 2, gain = 0.4 } = {}): void {
    const seconds = beats * this.beat + 0.15;
    const tone = pluck(RATE, { frequency: frequencyOf(name), seconds, decay: 2.2, brightness: 0.1, seed: 4 });
    this.play(filter(tone, RATE, 'low', 900), from, { gain }, 0.04);
  }

  /** Something struck at each sign of the pattern: "x" loud, "o" soft, "." not at all. */
  beats(what: Struck, pattern: string, { from = 0, beats = 4, gain = 0.2, pan = 0, room = 0.3 } = {}): void {
    const steps = pattern.replaceAll(' ', '');
    const sound = struck(RATE, what);
    [...steps].forEach((sign, i) => {
      if (sign === '.') return;
      const level = gain * (sign === 'x' ? 1 : 0.5) * (0.88 + 0.12 * this.random());
      this.play(sound, from + (i * beats) / steps.length, { gain: level, pan }, room);
    });
  }

  finish(): Track {
    const room = reverb(this.toRoom, { decay: 2.1, damping: 0.35 });
    this.direct.channels.forEach((channel, side) => {
      for (let i = 0; i < channel.length; i++) channel[i] += room.channels[side][i];
    });
    return master(this.direct, 'mean', MEAN_LOUDNESS);
  }

  /** Nobody plays like a clock: each note comes a few milliseconds early or late. */
  private play(sound: Float32Array, at: number, { gain = 1, pan = 0 }: Placing, room: number): void {
    const seconds = at * this.beat + (this.random() - 0.5) * 0.012;
    this.direct.add(sound, { at: seconds, gain, pan });
    this.toRoom.add(sound, { at: seconds, gain: gain * room, pan });
  }
}
