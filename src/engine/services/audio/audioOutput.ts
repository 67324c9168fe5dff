import { tree } from '../../scene/SceneTree';

export interface AudioClip {
  name: string;
  url: string;
  /** Seconds; 0 while unknown. */
  duration: number;
  /** The part that repeats, in seconds, when the clip loops. */
  loopStart?: number;
  loopEnd?: number;
}

/** One sound that was started. */
export interface Playing {
  volume: number;
  time: number;
  readonly playing: boolean;
  readonly ended: boolean;
  pause(): void;
  resume(): void;
  stop(): void;
}

export interface AudioOutput {
  /** Gets the clip ready to sound without delay. */
  load(clip: AudioClip): Promise<void>;
  /** A pitch of 2 is an octave higher, and twice as fast. */
  play(clip: AudioClip, volume: number, loop: boolean, pitch?: number): Playing;
}

/** A sound that nobody hears but that takes its time. */
class Silence implements Playing {
  private started = tree.time;
  private at = 0;
  private state: 'on' | 'paused' | 'stopped' = 'on';

  constructor(
    private readonly clip: AudioClip,
    public volume: number,
    private readonly loop: boolean,
  ) {}

  get time(): number {
    const time = this.at + (this.state === 'on' ? tree.time - this.started : 0);
    return this.loop && this.clip.duration ? time % this.clip.duration : time;
  }
  set time(seconds: number) {
    this.at = seconds;
    this.started = tree.time;
  }
  get ended(): boolean {
    return this.state === 'stopped' || (!this.loop && this.time >= this.clip.duration);
  }
  get playing(): boolean {
    return this.state === 'on' && !this.ended;
  }
  pause(): void {
    this.at = this.time;
    if (this.state === 'on') this.state = 'paused';
  }
  resume(): void {
    if (this.state !== 'paused') return;
    this.started = tree.time;
    this.state = 'on';
  }
  stop(): void {
    this.state = 'stopped';
  }
}

let output: AudioOutput = {
  load: async () => {},
  play: (clip, volume, loop) => new Silence(clip, volume, loop),
};

export function setAudioOutput(by: AudioOutput): void {
  output = by;
}

export function audioOutput(): AudioOutput {
  return output;
}
