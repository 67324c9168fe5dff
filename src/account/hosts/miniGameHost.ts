/** What both mini-game hosts offer under their own names, as far as the game uses it. */
export interface RewardedAdvert {
  load(): Promise<unknown>;
  show(): Promise<unknown>;
  onClose(listener: (result?: { isEnded: boolean }) => void): void;
  offClose(listener: (result?: { isEnded: boolean }) => void): void;
}

/** The host's own object, which is there before the game runs. */
export function hostObject<T>(name: 'wx' | 'tt'): T {
  return (globalThis as unknown as Record<string, T>)[name];
}
