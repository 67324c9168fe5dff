import { palette } from '../kit/ink';
import type { Picture } from '../kit/Picture';

export function pictures(): Picture[] {
  return [ring()];
}

/** Around what a lesson points at. */
function ring(): Picture {
  return {
    bundle: 'home',
    path: 'texture/guide/ring',
    width: 80,
    height: 80,
    slice: [34, 34, 34, 34],
    svg:
      `<rect x="6" y="6" width="68" height="68" rx="26" fill="none" stroke="${palette.ink}" stroke-width="11"/>` +
      `<rect x="6" y="6" width="68" height="68" rx="26" fill="none" stroke="${palette.gold}" stroke-width="6"/>`,
  };
}
