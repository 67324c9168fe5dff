import { seededChance } from '../../../src/engine/services/random';

export interface Pluck {
  frequency: number;
  seconds: number;
  /** Seconds until the string has fallen by 60 dB. */
  decay?: number;
  /** 0 a soft thumb to 1 a hard plectrum. */
  brightness?: number;
  /** Cents below the note where the left hand starts to press the string. */
  slide?: number;
  /** Cents of vibrato on the ringing note. */
  vibrato?: number;
  seed?: number;
}

/** The string's shape at the moment it is let go: one period, with the overtones that a pluck near the bridge has. */
function firstPeriod(period: number, brightness: number, seed: number): Float32Array {
  const random = seededChance(seed);
  const wave = new Float32Array(Math.round(period));
  const steepness = 1.9 - brightness;
  for (let overtone = 1; overtone < period / 2.2 && overtone < 60; overtone++) {
    const level = Math.sin(Math.PI * overtone * (0.13 + random() * 0.02)) / overtone ** steepness;
    const phase = (random() - 0.5) * 0.6;
    for (let i = 0; i < wave.length; i++) {
      wave[i] += level * Math.sin((2 * Math.PI * overtone * i) / period + phase);
    }
  }
  return wave;
}

/** A plucked string: a travelling wave in a delay line that loses treble at every turn. */
export function pluck(rate: number, options: Pluck): Float32Array {
  const { frequency, seconds, decay = 2.5, brightness = 0.5, slide = 0, vibrato = 0, seed = 1 } = options;
  const period = rate / frequency;
  // High strings turn over more often: with the same loss at each turn they would fall silent at once.
  const damping = (0.36 - 0.26 * brightness) * Math.min(1, 330 / frequency);
  const loss = 10 ** (-3 / (frequency * decay));
  const excitation = firstPeriod(period, brightness, seed);
  const size = Math.ceil(period * 1.2) + 8;
  const string = new Float32Array(size);
  const result = new Float32Array(Math.round(seconds * rate));
  const fade = Math.min(result.length, Math.round(0.06 * rate));
  let earlier = 0;
  let delay = period - damping;
  for (let i = 0; i < result.length; i++) {
    if ((slide || vibrato) && i % 16 === 0) {
      const time = i / rate;
      const press = -slide * Math.max(0, 1 - Math.max(0, time - 0.03) / 0.09);
      const sway = vibrato * Math.min(1, time / 0.5) * Math.sin(2 * Math.PI * 5.2 * time);
      delay = period * 2 ** (-(press + sway) / 1200) - damping;
    }
    // Four-point interpolation: two points would dull high notes and not low ones.
    const back = i - delay + size;
    const whole = Math.floor(back);
    const part = back - whole;
    const a = string[(whole - 1) % size];
    const b = string[whole % size];
    const c = string[(whole + 1) % size];
    const d = string[(whole + 2) % size];
    const wave = b + 0.5 * part * (c - a + part * (2 * a - 5 * b + 4 * c - d + part * (3 * (b - c) + d - a)));
    const value =
      loss * ((1 - damping) * wave + damping * earlier) + (i < excitation.length ? excitation[i] : 0);
    earlier = wave;
    string[i % size] = value;
    result[i] = value * Math.min(1, i / (0.0012 * rate)) * Math.min(1, (result.length - i) / fade);
  }
  return result;
}
