/** Seconds for which the last picture shall fade over what follows; the renderer takes them. */
export const wanted = { seconds: 0 };

/** Lets a change of the whole scene, in this frame, come softly: what was seen until now melts into it. */
export function dissolve(seconds = 0.2): void {
  wanted.seconds = seconds;
}
