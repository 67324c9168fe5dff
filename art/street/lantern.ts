/*
 * Draws a hanging paper lantern and a round patch of light as SVG text. The two are separate so
 * that a caller can put the glow behind other things; an unlit lantern changes its paper and trim
 * and leaves out the bright heart.
 */
import { ellipse, line, mix, rect, shade } from '../kit/ink';

/** A paper lantern that hangs from its origin, about 46 wide and 84 high with its tassel. */
export function lantern(lit: boolean, colour = '#e84b35', gold = '#f4c04e'): string {
  const paper = lit ? colour : mix(colour, -0.22);
  const rib = shade(paper);
  const trim = lit ? gold : mix(gold, -0.15);
  const heart = lit
    ? `<ellipse cx="0" cy="31" rx="11" ry="13" fill="#ffc766" opacity=".75"/><ellipse cx="0" cy="33" rx="5.5" ry="8" fill="#fff3c4" opacity=".9"/>`
    : '';
  return (
    line('M0 0 V10', 2.5) +
    line('M0 52 V62', 2.5, trim) +
    line('M-3 62 V78 M0 62 V82 M3 62 V78', 2.4, trim) +
    ellipse(0, 31, 22, 18.5, paper) +
    heart +
    `<path d="M-9 14 q-8 17 0 34 M9 14 q8 17 0 34 M0 13 V49" fill="none" stroke="${rib}" stroke-width="2" opacity=".8"/>` +
    `<path d="M-15 24 q3 -7 8 -9" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" opacity="${lit ? 0.6 : 0.3}"/>` +
    rect(-10, 9, 20, 6.5, 2, trim, 2.2) +
    rect(-10, 47, 20, 6.5, 2, trim, 2.2)
  );
}

/** Soft light around the origin. */
export function glow(radius: number, colour = '#ffc766', strength = 0.55, id = 'glow'): string {
  // An SVG gradient is found by its id across the whole document, so glows that differ in colour
  // or strength need different ids when they end up in one picture; otherwise both circles may be
  // filled from the first definition.
  return (
    `<radialGradient id="${id}"><stop offset="0" stop-color="${colour}" stop-opacity="${strength}"/>` +
    `<stop offset=".45" stop-color="${colour}" stop-opacity="${strength * 0.38}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>` +
    `<circle r="${radius}" fill="url(#${id})"/>`
  );
}
