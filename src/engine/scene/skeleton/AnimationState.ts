import type { SkeletonPose } from './SkeletonPose';
import type { RigAnimation } from './SkeletonRig';

interface Play {
  animation: RigAnimation;
  loop: boolean;
  time: number;
  nextEvent: number;
  ended: boolean;
}

interface Track {
  play: Play | undefined;
  queue: Play[];
}

/** Seconds in which a figure glides from one animation into the next. */
const FADE = 0.12;

/** Plays animations on a pose. Higher tracks lie over lower ones. */
export class AnimationState {
  timeScale = 1;
  /** Called with the animation's name at each loop's end, and at the end of one that does not loop. */
  onComplete: ((animation: string) => void) | undefined;
  onEvent: ((event: string, animation: string) => void) | undefined;

  private readonly tracks: Track[] = [];
  private readonly fadeFrom: Float32Array;
  private fade = 1;
  private posed = false;

  constructor(private readonly pose: SkeletonPose) {
    this.fadeFrom = pose.local.slice();
  }

  /** Starts an animation at once; false when the figure has none of this name. */
  setAnimation(track: number, name: string, loop: boolean): boolean {
    const animation = this.pose.findAnimation(name);
    if (!animation) return false;
    const target = this.trackAt(track);
    target.queue.length = 0;
    this.start(target, playOf(animation, loop));
    return true;
  }

  /** Plays an animation after what the track plays now: at the end of its running loop. */
  addAnimation(track: number, name: string, loop: boolean): boolean {
    const animation = this.pose.findAnimation(name);
    if (!animation) return false;
    const target = this.trackAt(track);
    if (target.play && !target.play.ended) target.queue.push(playOf(animation, loop));
    else this.start(target, playOf(animation, loop));
    return true;
  }

  clearTrack(track: number): void {
    const target = this.tracks[track];
    if (!target?.play) return;
    target.queue.length = 0;
    this.start(target, undefined);
  }

  clearTracks(): void {
    for (let i = 0; i < this.tracks.length; i++) this.clearTrack(i);
  }

  /** The name of what a track plays; a finished animation that holds its last frame counts. */
  current(track: number): string | undefined {
    return this.tracks[track]?.play?.animation.name;
  }

  update(dt: number): void {
    const step = dt * this.timeScale;
    if (this.posed) this.fade = Math.min(1, this.fade + dt / FADE);
    for (let i = 0; i < this.tracks.length; i++) this.advance(this.tracks[i], step);
  }

  /** Puts the pose where the tracks have it. Figures out of sight can go without. */
  apply(): void {
    const { pose } = this;
    pose.reset();
    for (let i = 0; i < this.tracks.length; i++) {
      const play = this.tracks[i].play;
      if (play) pose.apply(play.animation, play.time);
    }
    if (this.fade < 1) pose.blendFrom(this.fadeFrom, this.fade);
    pose.updateWorld();
    this.posed = true;
  }

  private trackAt(index: number): Track {
    while (this.tracks.length <= index) this.tracks.push({ play: undefined, queue: [] });
    return this.tracks[index];
  }

  private start(track: Track, play: Play | undefined): void {
    track.play = play;
    if (!this.posed) return;
    // The pose last seen, itself perhaps half way through a fade: so nothing ever jumps.
    this.fadeFrom.set(this.pose.local);
    this.fade = 0;
  }

  /** Walks through every loop's end and queued animation that lies within the step; listeners may change the track. */
  private advance(track: Track, step: number): void {
    let left = step;
    let play = track.play;
    while (play && !play.ended) {
      const { duration } = play.animation;
      const rest = duration - play.time;
      const finishes = left >= rest;
      play.time = finishes ? duration : play.time + left;
      if (!this.sendEvents(track, play)) return;
      if (!finishes) return;
      left -= rest;
      this.finish(track, play);
      play = track.play;
      // One without length would otherwise end for ever within this step.
      if (play && play.animation.duration <= 0) return;
    }
  }

  /** False when a listener replaced the animation, which then starts with the next step. */
  private sendEvents(track: Track, play: Play): boolean {
    const { events, name } = play.animation;
    while (play.nextEvent < events.length && events[play.nextEvent].t <= play.time) {
      const event = events[play.nextEvent++];
      this.onEvent?.(event.name, name);
      if (track.play !== play) return false;
    }
    return true;
  }

  private finish(track: Track, play: Play): void {
    if (play.loop) {
      play.time = 0;
      play.nextEvent = 0;
    } else {
      play.ended = true;
    }
    this.onComplete?.(play.animation.name);
    if (track.play === play && track.queue.length > 0) this.start(track, track.queue.shift());
  }
}

function playOf(animation: RigAnimation, loop: boolean): Play {
  return { animation, loop, time: 0, nextEvent: 0, ended: false };
}
