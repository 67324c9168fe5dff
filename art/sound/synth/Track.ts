export interface Placing {
  /** Seconds from the track's start. */
  at?: number;
  gain?: number;
  /** -1 left to 1 right; a track of one channel ignores it. */
  pan?: number;
}

/** A stretch of sound that others are mixed into. */
export class Track {
  readonly channels: Float32Array[];
  readonly length: number;

  constructor(
    readonly rate: number,
    seconds: number,
    channelCount: 1 | 2,
    /** A looping track carries what rings past its end over to its start, as it will be heard. */
    readonly looping = false,
  ) {
    this.length = Math.round(seconds * rate);
    this.channels = Array.from({ length: channelCount }, () => new Float32Array(this.length));
  }

  add(signal: Float32Array, { at = 0, gain = 1, pan = 0 }: Placing = {}): void {
    const start = Math.round(at * this.rate);
    this.channels.forEach((channel, side) => {
      const angle = ((pan + 1) * Math.PI) / 4;
      const level =
        this.channels.length === 1 ? gain : gain * Math.SQRT2 * (side ? Math.sin(angle) : Math.cos(angle));
      for (let i = 0; i < signal.length; i++) {
        let place = start + i;
        if (this.looping) place = ((place % this.length) + this.length) % this.length;
        else if (place < 0 || place >= this.length) continue;
        channel[place] += signal[i] * level;
      }
    });
  }
}
