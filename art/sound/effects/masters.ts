/*
 * Describes the sounds of the masters as recipes of short layers. A helper such as swing or
 * strings returns a Blend, a function that renders its instrument and adds it to the mix at a
 * given moment and gain. attack gathers blends into an Effect, whose play runs them one after the
 * other on the same Track. Loading the table therefore renders nothing; the work happens when
 * renderEffect calls play.
 */
import { bubble, crackle, gust } from '../instruments/air';
import { flute } from '../instruments/flute';
import { pluck } from '../instruments/pluck';
import { bell, handDrum, smallGong, struck, woodBlock } from '../instruments/struck';
import { voice } from '../instruments/voice';
import { frequencyOf } from '../music/notation';
import type { Track } from '../synth/Track';
import { type Effect, RATE } from './effect';

// What the masters' sounds are mixed from. Each takes the moment first and its gain last.

type Blend = (mix: Track) => void;

/** A swing through the air, its colour gliding from one frequency to the other. */
const swing =
  (at: number, seconds: number, from: number, to: number, gain: number, q = 1.6): Blend =>
  (mix) => {
    // The glide covers equal ratios in equal times, as the ear hears pitch: from 500 to 1500 in
    // 0.24 seconds it passes 866 halfway, not 1000. Both ends must be above zero.
    const colour = (time: number) => from * (to / from) ** (time / seconds);
    // The seed comes from the starting frequency, so a recipe hands over the same one in every
    // build. Two swings that start at the same frequency share it.
    mix.add(gust(RATE, { seconds, colour, q, crest: 0.55, seed: Math.round(from) }), { at, gain });
  };

/**
 * The pitch goes to the drum unchanged; the recipes use 0.55 for the deepest thump and 2.2 for the
 * highest.
 */
const thump =
  (at: number, pitch: number, gain: number): Blend =>
  (mix) =>
    mix.add(struck(RATE, handDrum(pitch)), { at, gain });

const knock =
  (at: number, pitch: number, gain: number): Blend =>
  (mix) =>
    mix.add(struck(RATE, woodBlock(pitch)), { at, gain });

const gong =
  (at: number, pitch: number, gain: number): Blend =>
  (mix) =>
    mix.add(struck(RATE, smallGong(pitch)), { at, gain });

/**
 * Takes a frequency such as 1568, unlike thump, knock and gong, whose pitch is a small number
 * around 1.
 */
const chime =
  (at: number, frequency: number, decay: number, gain: number): Blend =>
  (mix) =>
    mix.add(struck(RATE, bell(frequency, decay)), { at, gain });

/** A blade that sings: close pairs of high tones that beat against each other. */
const steel =
  (at: number, pitch: number, decay: number, gain: number): Blend =>
  (mix) => {
    // Each further tone is weaker and shorter: with pitch 1 and decay 0.35 the first is [1870, 1,
    // 0.35] and the third [3240, 0.5, 0.233]. The pairs 1870 and 1891, and 4910 and 4957, lie 21
    // and 47 apart, which is how often in a second they beat. The pitch scales these distances
    // too.
    const modes = [1870, 1891, 3240, 4910, 4957, 7020].map(
      (frequency, n) => [frequency * pitch, 1 / (1 + n * 0.5), decay / (1 + n * 0.25)] as const,
    );
    // The knock and the bend are the same for every blade; only the tones follow the pitch.
    mix.add(struck(RATE, { modes, knock: [5200, 0.8, 0.02], bend: [0.03, 0.02] }), { at, gain });
  };

/**
 * The names are separated by exactly one space, as a second one would give an empty name. A step
 * of 0 is enough for a single note.
 */
const strings =
  (at: number, names: string, step: number, gain: number, brightness = 0.6): Blend =>
  (mix) =>
    names.split(' ').forEach((name, n) => {
      // Each note has its own seed, counted from 1 again in every call.
      const tone = pluck(RATE, {
        frequency: frequencyOf(name),
        seconds: 0.9,
        decay: 1.1,
        brightness,
        slide: 60,
        seed: n + 1,
      });
      // Eight notes with a step of 0.035 start between 0 and 0.245 seconds after the first moment.
      // Each sounds for 0.9 seconds, so they overlap like a strum.
      mix.add(tone, { at: at + n * step, gain });
    });

/**
 * The density is also the seed, so it has to be changed to get another pattern of the same kind.
 */
const sparks =
  (at: number, seconds: number, perSecond: number, colour: number, gain: number): Blend =>
  (mix) =>
    mix.add(crackle(RATE, { seconds, perSecond, colour, seed: perSecond }), { at, gain });

/** Bubbles in a row, each a little higher. */
const bubbles =
  (at: number, count: number, frequency: number, gain: number): Blend =>
  (mix) => {
    for (let n = 0; n < count; n++) {
      // A pattern of 0, 0.2 and 0.4 lies on the steady rise. The factors are 1, 1.33, 1.66, 1.39,
      // 1.72, 2.05: the row climbs in threes and drops back a little before each new three.
      const pitch = frequency * (1 + 0.13 * n + 0.2 * ((n * 7) % 3));
      // Every second bubble comes 0.012 late, so the gaps alternate between 0.057 and 0.033
      // seconds and don't tick like a clock.
      mix.add(bubble(RATE, pitch), { at: at + n * 0.045 + 0.012 * (n % 2), gain });
    }
  };

const croak =
  (at: number, seconds: number, pitch: number, gain: number): Blend =>
  (mix) => {
    // The mouth scales with the pitch, so a low croak also sounds like a larger animal: at 0.8 the
    // first entry lies at 384 instead of 480.
    const mouth = [
      [480 * pitch, 1],
      [1150 * pitch, 0.7],
      [2100 * pitch, 0.25],
    ] as const;
    // The pitch climbs with the part of the call: at 0.8 it is 41.6 for part 0 and 72 for part 1.
    const call = voice(RATE, { seconds, pitch: (part) => (52 + 38 * part) * pitch, mouth, breath: 0.05 });
    mix.add(call, { at, gain });
  };

/**
 * Both notes are given by name, the main one first and the one for the flute's from second.
 */
const whistle =
  (at: number, seconds: number, name: string, from: string, gain: number): Blend =>
  (mix) =>
    mix.add(flute(RATE, { frequency: frequencyOf(name), from: frequencyOf(from), seconds }), { at, gain });

/**
 * Serves hits and skills as well as attacks. The length has to leave room for the layers:
 * renderEffect fades the last quarter, so in an effect of 1.2 seconds whatever sounds after 0.9
 * grows weaker.
 */
const attack = (seconds: number, loudness: number, ...blends: Blend[]): Effect => ({
  seconds,
  loudness,
  room: 0.2,
  play: (mix) => {
    for (const blend of blends) blend(mix);
  },
});

// Attacks and hits sound every second for hours: short and soft. The skills may be grand.
const ATTACK = -22;
/**
 * The level is set by master after mixing, so the gains in a recipe balance its layers against
 * each other, and these constants place the whole effect.
 */
const HIT = -21;
/**
 * 5 dB above an attack, which is about 1.8 times its amplitude.
 */
const SKILL = -17;

/** "master" + the master's number + what happens: 1 attack, 2 hit, 3 and above the skills. */
export const masterEffects = {
  // The shopkeepers throw what the kitchen has.
  master1_1: attack(0.3, ATTACK, swing(0, 0.24, 500, 1500, 1), knock(0.02, 1.2, 0.1)),
  master1_2: attack(0.3, HIT, knock(0, 0.7, 0.6), thump(0, 1.7, 0.7)),
  master1_3: attack(
    0.9,
    SKILL,
    thump(0, 0.9, 1),
    gong(0.01, 1.3, 0.18),
    knock(0.09, 0.8, 0.4),
    knock(0.17, 1.1, 0.3),
    knock(0.23, 0.9, 0.2),
  ),
  master1_4: attack(
    1.2,
    SKILL,
    gong(0, 0.9, 0.3),
    swing(0.1, 0.8, 300, 1600, 1.2),
    strings(0.1, 'D4 A4 D5', 0.06, 0.3),
  ),

  // The wandering knight: a light blade.
  master4_1: attack(0.35, ATTACK, swing(0, 0.22, 900, 3200, 1, 2.2), steel(0.08, 1.1, 0.25, 0.05)),
  master4_2: attack(
    0.35,
    HIT,
    swing(0, 0.09, 3600, 1400, 1),
    steel(0.02, 0.9, 0.25, 0.1),
    thump(0.02, 1.9, 0.5),
  ),
  master4_3: attack(
    1.2,
    SKILL,
    swing(0, 0.3, 600, 2600, 1),
    swing(0.2, 0.3, 700, 3000, 1),
    swing(0.4, 0.5, 500, 2400, 1.3),
    steel(0.45, 0.8, 0.7, 0.12),
  ),
  master4_4: attack(
    0.3,
    HIT,
    swing(0, 0.08, 4200, 1800, 1),
    steel(0.01, 1.25, 0.2, 0.1),
    thump(0.01, 2.2, 0.3),
  ),

  // The little priest: paper charms, a hand bell, thunder.
  master5_1: attack(0.4, ATTACK, swing(0, 0.12, 2600, 1500, 0.8, 0.8), chime(0.06, 1568, 0.35, 0.14)),
  master5_2: attack(0.35, HIT, sparks(0, 0.14, 500, 3200, 1), thump(0, 1.6, 0.6), chime(0, 1175, 0.3, 0.08)),
  master5_3: attack(
    1.3,
    SKILL,
    sparks(0, 0.12, 900, 2800, 1.2),
    thump(0.03, 0.62, 1.2),
    swing(0.03, 1.1, 420, 110, 2, 0.7),
    thump(0.2, 0.55, 0.6),
  ),
  master5_4: attack(
    1.2,
    SKILL,
    chime(0, 1175, 0.9, 0.22),
    chime(0.12, 1568, 0.9, 0.2),
    swing(0.1, 0.9, 250, 1100, 1.5),
    thump(0.1, 0.8, 0.5),
  ),

  // The zither player fights with strings.
  master6_1: attack(0.45, ATTACK, strings(0, 'E4 B4', 0.05, 0.5)),
  master6_2: attack(0.35, HIT, strings(0, 'E3', 0, 0.6, 0.9), thump(0, 1.5, 0.5)),
  master6_3: attack(
    1.3,
    SKILL,
    strings(0, 'E3 B3 E4 G4 B4 E5 G5 B5', 0.035, 0.4, 0.75),
    strings(0.4, 'E3 B3 E4', 0.01, 0.5, 0.8),
    thump(0.4, 0.9, 0.6),
  ),
  master6_4: attack(
    1.2,
    SKILL,
    strings(0, 'B5 A5 G5 E5 D5 B4 A4 G4 E4', 0.04, 0.4, 0.7),
    swing(0.1, 0.9, 1500, 350, 1),
  ),

  // The immortal rides on swords.
  master7_1: attack(0.4, ATTACK, swing(0, 0.26, 1300, 4200, 0.8, 3), steel(0.03, 1.4, 0.3, 0.04)),
  master7_2: attack(0.4, HIT, steel(0, 1, 0.35, 0.13), thump(0, 1.8, 0.5)),
  master7_3: attack(
    0.5,
    SKILL - 2,
    swing(0, 0.12, 4500, 1500, 1, 2),
    steel(0.07, 1.15, 0.4, 0.14),
    steel(0.12, 0.95, 0.35, 0.1),
    thump(0.07, 1.2, 0.5),
  ),
  master7_4: attack(
    1.1,
    SKILL,
    swing(0, 0.45, 1500, 6000, 0.9, 4),
    steel(0.16, 0.75, 0.9, 0.16),
    steel(0.2, 1.13, 0.7, 0.08),
  ),
  master7_5: attack(
    1.1,
    SKILL,
    swing(0, 0.7, 500, 2600, 1.2),
    swing(0.08, 0.75, 700, 3400, 1),
    swing(0.16, 0.8, 900, 4200, 0.8),
    thump(0, 0.8, 0.7),
  ),

  // The frog rider.
  master8_1: attack(0.35, ATTACK, croak(0, 0.2, 1.3, 0.6), swing(0.04, 0.2, 700, 1500, 0.4)),
  master8_2: attack(0.3, HIT, bubbles(0, 2, 420, 0.5), thump(0, 1.6, 0.5), swing(0, 0.12, 1400, 500, 0.8)),
  master8_3: attack(
    1.2,
    SKILL,
    croak(0, 0.42, 0.8, 0.8),
    thump(0.3, 0.75, 0.9),
    swing(0.3, 0.7, 2600, 500, 1.6, 0.7),
    bubbles(0.42, 7, 480, 0.25),
  ),
  master8_4: attack(
    1.2,
    SKILL,
    swing(0, 1, 350, 1500, 2, 0.8),
    swing(0.15, 0.85, 1800, 3200, 0.5, 0.7),
    bubbles(0.12, 9, 380, 0.2),
    thump(0, 0.8, 0.4),
  ),

  // The fox made of smoke.
  master9_1: attack(0.4, ATTACK, swing(0, 0.34, 900, 420, 1, 0.8), whistle(0.02, 0.16, 'E6', 'B5', 0.06)),
  master9_2: attack(
    0.4,
    HIT,
    swing(0, 0.28, 1500, 300, 1.4, 0.6),
    thump(0, 1.5, 0.5),
    chime(0.02, 1976, 0.3, 0.04),
  ),
  master9_3: attack(
    1.4,
    SKILL,
    swing(0, 0.8, 300, 1300, 1.6, 1.2),
    swing(0.45, 0.85, 1500, 350, 1.6, 0.8),
    whistle(0.1, 0.45, 'B5', 'E5', 0.14),
    whistle(0.55, 0.5, 'G5', 'B5', 0.12),
    thump(0.5, 0.9, 0.6),
  ),

  // The fish princess: pearls and the tide.
  master10_1: attack(0.4, ATTACK, bubbles(0, 4, 620, 0.5), chime(0.1, 2349, 0.25, 0.06)),
  master10_2: attack(0.35, HIT, bubbles(0, 1, 520, 0.7), chime(0.01, 1760, 0.3, 0.14), thump(0, 1.8, 0.4)),
  master10_3: attack(
    1.3,
    SKILL,
    bubbles(0, 12, 420, 0.3),
    swing(0.05, 0.9, 500, 2600, 1.3, 0.7),
    strings(0.3, 'D5 F#5 A5 D6', 0.06, 0.25, 0.4),
    thump(0.3, 0.85, 0.6),
  ),
  master10_4: attack(
    1.3,
    SKILL,
    swing(0, 1.1, 300, 1400, 2, 0.7),
    swing(0.3, 0.8, 3000, 1600, 0.6, 0.6),
    strings(0.05, 'A4 B4 D5 E5 F#5 A5', 0.07, 0.25, 0.4),
    chime(0.5, 1760, 0.7, 0.07),
  ),
};
