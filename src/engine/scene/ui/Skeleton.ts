import { pictureBox, skeleton } from '../../services/skeletons';
import { Component, type Drawable } from '../Component';
import { Change } from '../changes';
import { AnimationState } from '../skeleton/AnimationState';
import type { SkeletonData } from '../skeleton/SkeletonData';
import { SkeletonPose } from '../skeleton/SkeletonPose';

/** Seconds that a pose stands at least: figures move on in every frame, but half as many poses look as smooth. */
const shortestPose = 1 / 40;

/** Shows a figure of pictures on bones and plays its animations. */
export class Skeleton extends Component implements Drawable {
  readonly drawn = 'skeleton';
  pose: SkeletonPose | null = null;
  paused = false;
  private state: AnimationState | null = null;
  private complete: ((animation: string) => void) | null = null;
  private event: ((event: string, animation: string) => void) | null = null;
  private _timeScale = 1;
  private _color = '#ffffff';
  private _data: SkeletonData | null = null;
  private sincePose = 0;

  get data(): SkeletonData | null {
    return this._data;
  }
  /** Another figure begins at rest, with its default skin. */
  set data(data: SkeletonData | null) {
    if (data === this._data) return;
    this._data = data;
    this.pose = data && new SkeletonPose(data, pictureBox);
    this.state = this.pose && new AnimationState(this.pose);
    this.timeScale = this._timeScale;
    this.setCompleteListener(this.complete);
    this.setEventListener(this.event);
    this.node.mark(Change.component);
  }

  /** Shows the figure of this path, of a bundle that is loaded. */
  set figure(path: string) {
    const data = skeleton(path);
    if (!data) console.error(`There is no figure ${path}`);
    this.data = data;
  }

  get timeScale(): number {
    return this._timeScale;
  }
  set timeScale(value: number) {
    this._timeScale = value;
    if (this.state) this.state.timeScale = value;
  }

  get color(): string {
    return this._color;
  }
  set color(value: string) {
    if (value === this._color) return;
    this._color = value;
    this.node.mark(Change.content);
  }

  /** The animation that the track plays, or undefined. */
  current(track = 0): string | undefined {
    return this.state?.current(track);
  }

  /** False when the figure lacks this animation. */
  setAnimation(track: number, name: string, loop: boolean): boolean {
    return this.changed(this.state?.setAnimation(track, name, loop));
  }

  /** Plays the animation after the one that runs. */
  addAnimation(track: number, name: string, loop: boolean): boolean {
    return this.changed(this.state?.addAnimation(track, name, loop));
  }

  clearTrack(track: number): void {
    this.state?.clearTrack(track);
  }
  clearTracks(): void {
    this.state?.clearTracks();
  }

  setSkin(name: string): boolean {
    return this.changed(this.pose?.setSkin(name));
  }

  /** Called at the end of each round of an animation, with its name. */
  setCompleteListener(listener: ((animation: string) => void) | null): void {
    this.complete = listener;
    if (this.state) this.state.onComplete = listener ?? undefined;
  }

  setEventListener(listener: ((event: string, animation: string) => void) | null): void {
    this.event = listener;
    if (this.state) this.state.onEvent = listener ?? undefined;
  }

  override update(dt: number): void {
    const { state, pose } = this;
    if (!state || !pose || this.paused) return;
    state.update(dt);
    // Where nothing is drawn nobody sees the bones.
    if (!this.node.view) return;
    this.sincePose += dt;
    if (this.sincePose < shortestPose) return;
    this.sincePose = 0;
    this.takePose();
    this.node.mark(Change.pose);
  }

  /** Puts the bones where the animations have them now. */
  takePose(): void {
    this.state?.apply();
  }

  private changed(done: boolean | undefined): boolean {
    if (done) this.node.mark(Change.content);
    return done ?? false;
  }
}
