/** A running tween, as the system sees it. */
export interface Running {
  readonly target: object;
  /** Moves on; true once it has ended. */
  step(dt: number): boolean;
}

/** A node's tweens wait while the node is not active; other targets' run on. */
function waits(target: object): boolean {
  return 'activeInHierarchy' in target && !target.activeInHierarchy;
}

/** All tweens that run, under the tree's clock. */
class TweenSystem {
  private running: (Running | null)[] = [];
  private byTarget = new Map<object, Set<Running>>();

  get size(): number {
    return this.running.length;
  }

  add(tween: Running): void {
    let own = this.byTarget.get(tween.target);
    if (!own) {
      own = new Set();
      this.byTarget.set(tween.target, own);
    }
    if (own.has(tween)) return;
    own.add(tween);
    this.running.push(tween);
  }

  remove(tween: Running): void {
    const own = this.byTarget.get(tween.target);
    if (!own?.delete(tween)) return;
    if (!own.size) this.byTarget.delete(tween.target);
    // The place stays until the end of the step, since a step may be under way.
    this.running[this.running.indexOf(tween)] = null;
  }

  stopAll(target: object): void {
    for (const tween of [...(this.byTarget.get(target) ?? [])]) this.remove(tween);
  }

  step(dt: number): void {
    const { running } = this;
    const count = running.length;
    for (let i = 0; i < count; i++) {
      const tween = running[i];
      if (!tween || waits(tween.target)) continue;
      if (tween.step(dt) && running[i] === tween) this.remove(tween);
    }
    let kept = 0;
    for (const tween of running) if (tween) running[kept++] = tween;
    running.length = kept;
  }
}

export const tweens = new TweenSystem();
