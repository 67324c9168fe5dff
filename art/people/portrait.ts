/*
 * Stacks a person from the back forwards into one SVG string, so a later part covers an earlier
 * one: the head's back layer lies beneath the robe, while face, expression and front come after
 * the collar and neck.
 */
import { ellipse, line, mix, shape } from '../kit/ink';
import { headLayers } from './head';
import type { Look, Mood } from './Look';

/** Head and shoulders; the head is round 0, 0, the shoulders end at y = 62. */
export function portrait(look: Look, mood: Mood = look.mood ?? 'happy'): string {
  const { back, face, expression, front } = headLayers(look);
  const { robe, trim } = look;
  return (
    back +
    shape('M-33 62 Q-34 28 -10 24 H10 Q34 28 33 62z', robe) +
    shape('M12 27 Q30 34 31 62 H16 Q20 42 12 27z', mix(robe, -0.15), 0) +
    line('M-11 25 L1 42 L11 25', 5.5, trim) +
    line('M1 42 V60', 3, mix(robe, -0.3)) +
    ellipse(0, 25, 12, 4, mix(look.skin ?? '#ffe0c2', -0.15), 0) +
    face +
    expression(mood) +
    front
  );
}
