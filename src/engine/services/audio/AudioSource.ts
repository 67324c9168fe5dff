import { Component } from '../../scene/Component';
import { type AudioClip, audioOutput, type Playing } from './audioOutput';

/** Seconds between two starts of the same short sound. */
const apart = 0.04;

/** Plays one clip that can be paused, and any number of short sounds over it. */
export class AudioSource extends Component {
  clip: AudioClip | null = null;
  loop = false;
  private _volume = 1;
  private sound: Playing | null = null;
  private readonly shots = new Map<Playing, AudioClip>();

  get volume(): number {
    return this._volume;
  }
  set volume(value: number) {
    this._volume = value;
    if (this.sound) this.sound.volume = value;
  }

  get playing(): boolean {
    return this.sound?.playing ?? false;
  }
  get duration(): number {
    return this.clip?.duration ?? 0;
  }
  get currentTime(): number {
    return this.sound?.time ?? 0;
  }
  set currentTime(seconds: number) {
    if (this.sound) this.sound.time = seconds;
  }

  /** Starts the clip, or goes on where it was paused. */
  play(): void {
    if (!this.clip) return;
    if (this.sound && !this.sound.ended) this.sound.resume();
    else this.sound = audioOutput().play(this.clip, this._volume, this.loop);
  }

  pause(): void {
    this.sound?.pause();
  }

  stop(): void {
    this.sound?.stop();
    this.sound = null;
    for (const shot of this.shots.keys()) shot.stop();
    this.shots.clear();
  }

  /** Plays a clip once, over whatever else sounds. */
  playOneShot(clip: AudioClip, volume = 1, pitch = 1): void {
    for (const [shot, sounds] of this.shots) {
      if (shot.ended) this.shots.delete(shot);
      // Ten of the same sound at once would be heard as one, ten times as loud.
      else if (sounds === clip && shot.time < apart) return;
    }
    this.shots.set(audioOutput().play(clip, volume * this._volume, false, pitch), clip);
  }

  override onDestroy(): void {
    this.stop();
  }
}
