import { failed } from '../failures';

/** A running tween, as the system sees it. */
export interface Running {
  readonly target: object;
  /** Moves on; true once it has ended. */
  step(dt: number): boolean;
  /** It was taken out before its end. */
  stopped(): void;
}

interface Entry {
  tween: Running;
  place: Place | null;
  ended: boolean;
}

/** The node on which a target depends. */
interface Place {
  readonly activeInHierarchy: boolean;
  readonly isValid: boolean;
}

/** A node's tweens, and those of its components, wait while the node is not active; other targets' run on. */
function placeOf(target: object): Place | null {
  if ('activeInHierarchy' in target) return target as Place;
  const { node } = target as { node?: object };
  return node && 'activeInHierarchy' in node ? (node as Place) : null;
}

/** All tweens that run, under the tree's clock. */
class TweenSystem {
  private running: Entry[] = [];
  private byTarget = new Map<object, Entry[]>();
  private someEnded = false;

  get size(): number {
    return this.running.length;
  }

  add(tween: Running): void {
    const { target } = tween;
    const place = placeOf(target);
    const isOver = 'isValid' in target && !target.isValid;
    if (isOver || (place && !place.isValid)) return;
    const entry = { tween, place, ended: false };
    this.running.push(entry);
    const own = this.byTarget.get(target);
    if (own) own.push(entry);
    else this.byTarget.set(target, [entry]);
  }

  remove(tween: Running): void {
    const entry = this.byTarget.get(tween.target)?.find((one) => one.tween === tween);
    if (entry) this.end(entry);
  }

  stopAll(target: object): void {
    for (const entry of [...(this.byTarget.get(target) ?? [])]) this.end(entry);
  }

  step(dt: number): void {
    const { running } = this;
    // Tweens started during the step wait for the next one.
    const count = running.length;
    for (let i = 0; i < count; i++) {
      const entry = running[i];
      if (entry.ended || (entry.place && !entry.place.activeInHierarchy)) continue;
      try {
        if (entry.tween.step(dt) && !entry.ended) this.end(entry);
      } catch (error) {
        // It would fail again in every frame.
        if (!entry.ended) this.end(entry);
        failed(error);
      }
    }
    if (!this.someEnded) return;
    this.someEnded = false;
    let kept = 0;
    for (const entry of running) if (!entry.ended) running[kept++] = entry;
    running.length = kept;
  }

  private end(entry: Entry): void {
    const { tween } = entry;
    entry.ended = true;
    this.someEnded = true;
    const own = this.byTarget.get(tween.target)!;
    own.splice(own.indexOf(entry), 1);
    if (!own.length) this.byTarget.delete(tween.target);
    tween.stopped();
  }
}

export const tweens = new TweenSystem();
