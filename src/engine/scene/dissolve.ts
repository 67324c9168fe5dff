/** Keeps the picture that is on the display and lets it fade for so many seconds; there is none without a renderer. */
export const display: { keep?: (seconds: number) => void } = {};

/** Lets what changes from here on, in this frame, come softly: what was seen until now melts into it. */
export function dissolve(seconds = 0.2): void {
  display.keep?.(seconds);
}
