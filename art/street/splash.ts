/*
 * Builds the five pictures of the loading screen and describes each by bundle, path, size and SVG
 * string. The street is painted from far to near: hills, ground, distant houses, nearer ones, then
 * stall and cats, with dusk tinting the buildings less the closer they stand. Sky, moon, cloud and
 * lantern become pictures of their own; the street therefore paints no background, and the space
 * above its hills stays transparent.
 */
import { clip, line, place, rect, shape } from '../kit/ink';
import type { Picture } from '../kit/Picture';
import { sittingCat } from './cat';
import { house } from './house';
import { glow, lantern } from './lantern';
import { SKY_SIZE, sky } from './sky';
import { wholeStall } from './stall';

/*
 * The loading screen's evening street, in layers that can drift: sky (stretched over the whole screen), cloud,
 * the street itself, and lanterns that hang from its ropes.
 */

const NIGHT = ['#39406f', '#6d5287', '#c56f7d', '#f3a26b', '#ffd596'];
/**
 * The ground's gradient and the fade over it both end in this colour, so the joints vanish towards
 * the bottom edge without a change of tone.
 */
const GROUND_EDGE = '#a96f58';

/** Evening light on what stands far back: less green and blue in the lights, violet in the darks. */
function dusk(content: string, depth: number): string {
  const keep = 1 - depth;
  // Depths that round to the same percent share an id, so different tints need different percents;
  // the street uses 34, 20 and 7.
  const id = `dusk${Math.round(depth * 100)}`;
  // One matrix row: the channel's own factor, nothing from the other channels or alpha, then a
  // constant. At depth 0.34 the red row is about 0.66 0 0 0 0.21, so black gains a red of 0.21 and
  // white drops to 0.87.
  const row = (channel: number, add: number) =>
    [...[0, 1, 2].map((i) => (i === channel ? keep : 0)), 0, add * depth].join(' ');
  return (
    `<filter id="${id}" color-interpolation-filters="sRGB"><feColorMatrix values="${row(0, 0.62)} ${row(1, 0.3)} ${row(2, 0.45)} 0 0 0 1 0"/></filter>` +
    `<g filter="url(#${id})">${content}</g>`
  );
}

function ground(): string {
  const horizon = 748;
  let joints = '';
  let y = horizon;
  const rows: number[] = [];
  // Rows grow by a fifth each time, which makes the ground seem to come nearer: they end at 755,
  // 763.4, 773.5 and so on. The test comes before the step, so the last row ends past 1160, at
  // about 1162.
  for (let step = 7; y < 1160; step *= 1.2) {
    y += step;
    rows.push(y);
    joints += `M0 ${y} H750 `;
  }
  rows.forEach((bottom, i) => {
    const top = rows[i - 1] ?? horizon;
    // Zero at y 640 and 1 at the horizon, so the joints all point at 375 640 and stand 32 apart
    // where the ground begins.
    const spread = (at: number) => (at - 640) / 108;
    for (let k = -14; k <= 14; k++) {
      // Odd rows move sideways by half a stone, as in a brick bond.
      const offset = (k + (i % 2) / 2) * 32;
      const from = offset * spread(top);
      if (Math.abs(from) < 380)
        joints += `M${375 + from} ${top} L${375 + offset * spread(bottom)} ${bottom} `;
    }
  });
  return (
    `<linearGradient id="ground" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#f0b784"/><stop offset=".45" stop-color="#d99a70"/><stop offset="1" stop-color="${GROUND_EDGE}"/></linearGradient>` +
    `<rect y="${horizon}" width="750" height="${1334 - horizon}" fill="url(#ground)"/>` +
    clip(
      `M0 ${horizon} h750 v590 h-750z`,
      `<path d="${joints}" fill="none" stroke="#8f5a4c" stroke-width="2.5" opacity=".35"/>`,
    ) +
    `<linearGradient id="fade" x1="0" y1="0" x2="0" y2="1"><stop offset=".6" stop-color="${GROUND_EDGE}" stop-opacity="0"/><stop offset="1" stop-color="${GROUND_EDGE}"/></linearGradient><rect y="${horizon}" width="750" height="${1334 - horizon}" fill="url(#fade)"/>`
  );
}

/**
 * Both ranges reach down to 780, and the ground drawn after them covers everything from 748, so no
 * gap opens at the horizon.
 */
function hills(): string {
  return (
    '<path d="M0 560 C90 540 140 476 220 480 S330 560 400 552 S520 458 600 466 S690 540 750 530 V780 H0z" fill="#b06f88"/>' +
    '<path d="M0 640 C120 640 190 560 300 572 S430 640 520 628 S660 580 750 610 V780 H0z" fill="#95597c"/>'
  );
}

function gate(): string {
  const red = '#b5483c';
  return (
    rect(-74, -118, 13, 118, 2, red) +
    rect(61, -118, 13, 118, 2, red) +
    rect(-92, -104, 184, 15, 3, red) +
    rect(-26, -112, 52, 29, 4, '#f6d894') +
    line('M-13 -97 h26 M-8 -103 v12 M8 -103 v12', 3, red) +
    shape(
      'M-70 -142 H70 Q82 -122 112 -126 Q106 -112 88 -112 H-88 Q-106 -112 -112 -126 Q-82 -122 -70 -142z',
      '#4f7f86',
    ) +
    line(
      'M-52 -140 L-60 -114 M-26 -140 L-30 -114 M0 -140 V-114 M26 -140 L30 -114 M52 -140 L60 -114',
      2.4,
      '#3b656e',
    )
  );
}

/**
 * Starts and ends 10 outside the 750 wide picture, so the rope's ends stay out of sight; it hangs
 * lowest at 375 668.
 */
const ROPE = 'M-10 566 Q170 668 375 668 Q580 668 760 566';

function street(): string {
  // This house and the next are built once and placed twice each, at another scale and depth, to
  // fill two rows.
  const far = house({ width: 120, storeys: [74, 58], wall: '#e7c59a', roof: '#57688f', bays: ['ww', 'w'] });
  const farther = house({ width: 104, storeys: [86], wall: '#efcf9f', roof: '#4f8a86', bays: ['wo'] });
  const left = house({
    width: 236,
    storeys: [126, 96, 78],
    wall: '#f7e3bd',
    roof: '#5a6f8f',
    bays: ['osw', 'wdw', 'r'],
    ornament: '#3f5272',
  });
  const right = house({
    width: 250,
    storeys: [130, 104],
    wall: '#f4d6a8',
    roof: '#4f8a86',
    bays: ['wso', 'wr'],
    ornament: '#35685f',
  });
  return (
    hills() +
    ground() +
    dusk(place(farther, 252, 762, 0.8) + place(far, 520, 762, 0.82) + place(gate(), 384, 768, 0.78), 0.34) +
    dusk(place(far, 196, 792, 1.05) + place(farther, 578, 792, 1.15), 0.2) +
    place(glow(200, '#ffe09a', 0.95, 'far'), 384, 772, [1, 0.2]) +
    dusk(place(left, 62, 872, 1.08) + place(right, 700, 872, 1.06), 0.07) +
    place(glow(260, '#ffdc90', 0.8, 'near'), 70, 886, [1, 0.2]) +
    place(glow(260, '#ffdc90', 0.8, 'near'), 690, 886, [1, 0.2]) +
    line(ROPE, 3, '#6b3d3c')
  );
}

function foreground(): string {
  // The stall covers the light pool beneath it, the cats sit in front of the stall, and the last
  // glow lies over them all.
  return (
    place(glow(250, '#ffd27a', 0.6, 'pool'), 375, 1064, [1.3, 0.42]) +
    place(wholeStall(2, 2), 375, 952, 1.28) +
    place(sittingCat(), 452, 994, 1.05) +
    place(sittingCat('#8e8794', '#f4ece4'), 214, 1078, 1.15) +
    place(glow(120, '#ffe2a0', 0.45, 'inner'), 375, 910, [1, 0.5])
  );
}

function cloud(): string {
  return '<path d="M8 46 q0 -16 18 -16 q4 -20 30 -18 q12 -14 32 -6 q20 -2 24 14 q26 -2 30 12 q20 0 22 14z" fill="#ffd0a8" opacity=".55"/><path d="M30 46 q6 -12 24 -8 q14 -12 34 -2 q20 -4 28 10z" fill="#fff0d2" opacity=".5"/>';
}

function moon(): string {
  return `<g transform="translate(90 90)">${glow(90, '#fff1c4', 0.5)}<circle r="40" fill="#fff3cf"/><circle cx="-12" cy="-8" r="7" fill="#f3dca6"/><circle cx="13" cy="11" r="10" fill="#f3dca6"/><circle cx="12" cy="-18" r="4" fill="#f3dca6"/></g>`;
}

export function pictures(): Picture[] {
  const resources = (name: string, width: number, height: number, svg: string): Picture => ({
    bundle: 'resources',
    path: `texture/loading/${name}`,
    width,
    height,
    svg,
    group: 'loading',
  });
  return [
    resources('splash', 750, 1334, street() + foreground()),
    resources('sky', SKY_SIZE.width, SKY_SIZE.height, sky(NIGHT)),
    resources('splashMoon', 180, 180, moon()),
    resources('splashCloud', 170, 50, cloud()),
    resources(
      'splashLantern',
      120,
      140,
      place(glow(58, '#ffc766', 0.7), 60, 62) + place(lantern(true), 60, 30),
    ),
  ];
}
