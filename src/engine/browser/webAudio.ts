import { askOnce } from '../services/askOnce';
import type { AudioClip, AudioOutput, Playing } from '../services/audio/audioOutput';
import { fetchFile } from '../services/fetchFile';

/** Plays through the browser. Nothing sounds before the player's first touch: browsers want it so. */
export function webAudio(): AudioOutput {
  if (!window.AudioContext) throw new Error('There is no AudioContext');
  // Made with the first clip: a device may take long to open its sound, and the first sight need not wait for it.
  let opened: AudioContext | undefined;
  const context = () => {
    opened ??= new AudioContext();
    return opened;
  };
  const buffers = new WeakMap<AudioClip, AudioBuffer>();
  const loads = new WeakMap<AudioClip, Promise<void>>();
  const read = async (clip: AudioClip) => {
    // Before the file has come: the player's next touch wakes only what is there.
    const decoder = context();
    const answer = await fetchFile(clip.url);
    const buffer = await decoder.decodeAudioData(await answer.arrayBuffer());
    clip.duration = buffer.duration;
    buffers.set(clip, buffer);
  };
  const wake = () => {
    // A phone call leaves it in a state of its own.
    if (opened && opened.state !== 'running' && !document.hidden) void opened.resume();
  };
  for (const type of ['pointerdown', 'pointerup', 'keydown']) window.addEventListener(type, wake, true);
  return {
    // Coins land in a shower: all of them wait for the one sound that is on its way.
    load: (clip) => askOnce(loads, clip, () => read(clip)),
    play: (clip, volume, loop, pitch = 1) =>
      new Sound(context(), buffers.get(clip)!, clip, volume, loop, pitch),
  };
}

class Sound implements Playing {
  private source: AudioBufferSourceNode | null = null;
  private readonly gain: GainNode;
  private startedAt = 0;
  private at = 0;
  ended = false;

  constructor(
    private readonly context: AudioContext,
    private readonly buffer: AudioBuffer,
    private readonly clip: AudioClip,
    volume: number,
    private readonly loop: boolean,
    private readonly pitch: number,
  ) {
    this.gain = context.createGain();
    this.gain.gain.value = volume;
    this.gain.connect(context.destination);
    this.resume();
  }

  get playing(): boolean {
    return !!this.source;
  }

  get volume(): number {
    return this.gain.gain.value;
  }
  set volume(volume: number) {
    this.gain.gain.setTargetAtTime(volume, this.context.currentTime, 0.05);
  }

  get time(): number {
    const time = this.at + (this.source ? (this.context.currentTime - this.startedAt) * this.pitch : 0);
    if (!this.loop) return Math.min(time, this.buffer.duration);
    const { loopStart = 0, loopEnd = this.buffer.duration } = this.clip;
    return time < loopEnd ? time : loopStart + ((time - loopStart) % (loopEnd - loopStart));
  }
  set time(seconds: number) {
    const wasPlaying = this.playing;
    this.pause();
    this.at = seconds;
    if (wasPlaying) this.resume();
  }

  resume(): void {
    if (this.source || this.ended) return;
    const source = this.context.createBufferSource();
    source.buffer = this.buffer;
    source.playbackRate.value = this.pitch;
    source.loop = this.loop;
    if (this.loop && this.clip.loopEnd) {
      source.loopStart = this.clip.loopStart ?? 0;
      source.loopEnd = this.clip.loopEnd;
    }
    source.connect(this.gain);
    source.onended = () => {
      if (this.source === source) this.stop();
    };
    source.start(0, this.at);
    this.startedAt = this.context.currentTime;
    this.source = source;
  }

  pause(): void {
    this.at = this.time;
    this.silence();
  }

  stop(): void {
    this.silence();
    this.ended = true;
    this.gain.disconnect();
  }

  private silence(): void {
    const source = this.source;
    this.source = null;
    source?.stop();
    source?.disconnect();
  }
}
