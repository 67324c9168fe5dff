type Listener = () => void;

/** What the platform tells of the app, and what it can be asked for. */
class AppLife {
  private readonly hidden = new Set<Listener>();
  private readonly shown = new Set<Listener>();
  private readonly opened = new Set<Listener>();
  private isOver = false;
  private frameRateSetter: (frames: number) => void = () => {};
  private restarter: () => void = () => {};

  /** A listener that comes after the end is called at once. */
  onHide(listener: Listener): void {
    if (this.isOver) listener();
    else this.hidden.add(listener);
  }
  onShow(listener: Listener): void {
    if (!this.isOver) this.shown.add(listener);
  }

  onOpened(listener: Listener): void {
    this.opened.add(listener);
  }

  /** The game's first screen shows: what the platform showed until then can go. */
  open(): void {
    for (const listener of [...this.opened]) listener();
  }

  /** For the platform: the app went to the background. */
  hide(): void {
    for (const listener of [...this.hidden]) listener();
  }
  /** For the platform: the app came back. */
  show(): void {
    for (const listener of [...this.shown]) listener();
  }
  /** For the platform: the app stays in the background for good. */
  end(): void {
    this.hide();
    this.isOver = true;
    this.hidden.clear();
    this.shown.clear();
  }

  /** Begins again from the launch scene, with nothing in memory. */
  restart(): void {
    this.restarter();
  }
  provideRestart(restarter: () => void): void {
    this.restarter = restarter;
  }

  setFrameRate(frames: number): void {
    this.frameRateSetter(frames);
  }
  provideFrameRate(setter: (frames: number) => void): void {
    this.frameRateSetter = setter;
  }
}

export const appLife = new AppLife();
