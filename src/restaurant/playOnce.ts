import type { Skeleton } from '../engine/scene/ui/Skeleton';

/**
 * Plays the first of these animations that the figure has, once, and then goes on. A figure that has none, or is
 * still loading, takes a second: what it does must not depend on how it looks.
 */
export function playOnce(figure: Skeleton, animations: string | readonly string[], then: () => void): void {
  figure.setCompleteListener(() => {
    figure.setCompleteListener(null);
    then();
  });
  if ([animations].flat().some((name) => figure.setAnimation(0, name, false))) return;
  figure.setCompleteListener(null);
  figure.scheduleOnce(then, 1);
}
