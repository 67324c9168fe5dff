type Kind = 'low' | 'band' | 'high';
/** A cutoff in hertz, or how it moves with the seconds. */
export type Sweep = number | ((seconds: number) => number);

/** State-variable filter: stays stable and free of clicks while its cutoff moves. Works in place. */
export function filter(
  signal: Float32Array,
  rate: number,
  kind: Kind,
  cutoff: Sweep,
  q = Math.SQRT1_2,
): Float32Array {
  const damping = 1 / q;
  let first = 0;
  let second = 0;
  let g = 0;
  let scale = 0;
  for (let i = 0; i < signal.length; i++) {
    // A moving cutoff is followed every 16 samples, which is finer than an ear can tell.
    if (i === 0 || (typeof cutoff === 'function' && i % 16 === 0)) {
      const hertz = typeof cutoff === 'function' ? cutoff(i / rate) : cutoff;
      g = Math.tan((Math.PI * Math.min(hertz, rate * 0.45)) / rate);
      scale = 1 / (1 + g * (g + damping));
    }
    const high = (signal[i] - (damping + g) * first - second) * scale;
    const band = g * high + first;
    const low = g * band + second;
    first = g * high + band;
    second = g * band + low;
    signal[i] = kind === 'low' ? low : kind === 'high' ? high : band * damping;
  }
  return signal;
}
