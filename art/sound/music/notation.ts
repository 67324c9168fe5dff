const STEPS: Record<string, number> = { C: -9, D: -7, E: -5, F: -4, G: -2, A: 0, B: 2 };

/** Frequency of a note by name: "A4" is 440 Hz, "F#5" a sharp. */
export function frequencyOf(name: string): number {
  const match = /^([A-G])(#?)(\d)$/.exec(name);
  if (!match) throw new Error(`Not a note: ${name}`);
  const semitones = STEPS[match[1]] + (match[2] ? 1 : 0) + (Number(match[3]) - 4) * 12;
  return 440 * 2 ** (semitones / 12);
}

export interface Note {
  frequency: number;
  /** Beats from the start of the melody. */
  at: number;
  beats: number;
  /** Written with a leading "~": slid into from the note before, or from below. */
  slide: boolean;
}

/**
 * Reads a melody: notes as "name/beats", rests as "-/beats", bars between "|".
 * Every bar must be full, so that a slip of the pen is not heard as a stumble.
 */
export function melody(text: string, beatsInBar = 4): Note[] {
  const notes: Note[] = [];
  text.split('|').forEach((bar, index) => {
    let at = index * beatsInBar;
    for (const word of bar.trim().split(/\s+/)) {
      const [, slide, name, length] = /^(~?)([^/]+)\/([\d.]+)$/.exec(word) ?? [];
      const beats = Number(length);
      if (!beats) throw new Error(`Not a note with a length: "${word}" in bar ${index + 1}`);
      if (name !== '-') notes.push({ frequency: frequencyOf(name), at, beats, slide: slide === '~' });
      at += beats;
    }
    if (Math.abs(at - (index + 1) * beatsInBar) > 1e-6)
      throw new Error(`Bar ${index + 1} is not full: ${bar}`);
  });
  return notes;
}
