type Listener<P> = (event: string, payload: P) => void;

interface Entry {
  listener: Listener<never>;
  target: object | undefined;
  once: boolean;
  removed: boolean;
}

/** Named events with typed payloads; listeners hear them in the order in which they subscribed. */
export class EventBus<Events extends object> {
  private readonly entries = new Map<string, Entry[]>();

  on<E extends keyof Events & string>(event: E, listener: Listener<Events[E]>, target?: object): void {
    this.add(event, listener, target, false);
  }

  once<E extends keyof Events & string>(event: E, listener: Listener<Events[E]>, target?: object): void {
    this.add(event, listener, target, true);
  }

  off<E extends keyof Events & string>(event: E, listener: Listener<Events[E]>, target?: object): void {
    this.remove(event, (entry) => entry.listener === listener && entry.target === target);
  }

  /** Ends everything that a target listens to. */
  targetOff(target: object): void {
    for (const event of this.entries.keys()) this.remove(event, (entry) => entry.target === target);
  }

  /** One listener's failure is reported and does not keep the event from the others. */
  dispatchEvent<E extends keyof Events & string>(
    event: E,
    ...payload: Events[E] extends undefined ? [] : undefined extends Events[E] ? [Events[E]?] : [Events[E]]
  ): void {
    for (const entry of [...(this.entries.get(event) ?? [])]) {
      if (entry.removed) continue;
      if (entry.once) this.remove(event, (one) => one === entry);
      try {
        entry.listener.call(entry.target, event, payload[0] as never);
      } catch (error) {
        console.error(`A listener of ${event} failed`, error);
      }
    }
  }

  /** How many listeners there are: of one event, or of all. */
  count(event?: keyof Events & string): number {
    if (event) return this.entries.get(event)?.length ?? 0;
    return [...this.entries.values()].reduce((sum, list) => sum + list.length, 0);
  }

  private add<P>(event: string, listener: Listener<P>, target: object | undefined, once: boolean): void {
    const list = this.entries.get(event);
    // Subscribing twice would call twice: the first subscription stays.
    if (list?.some((entry) => entry.listener === listener && entry.target === target)) return;
    const entry = { listener, target, once, removed: false };
    if (list) list.push(entry);
    else this.entries.set(event, [entry]);
  }

  private remove(event: string, which: (entry: Entry) => boolean): void {
    const list = this.entries.get(event);
    if (!list) return;
    for (const entry of list) if (which(entry)) entry.removed = true;
    const kept = list.filter((entry) => !entry.removed);
    if (kept.length) this.entries.set(event, kept);
    else this.entries.delete(event);
  }
}
