/*
 * Draws the parts the interface is built from: panels, buttons, bars and small marks. Each group
 * returns a list, and pictures() joins them; widget() gives a drawing its path under texture/ui
 * and picks the bundle from its name. Many parts carry a slice, four margins that stay
 * unstretched, so corners, tails and glints have to fit inside them. The shapes use fixed numbers,
 * so size, drawing and slice must be changed together.
 */
import { chest, openChest } from '../icons/street';
import { circle, cord, ellipse, INK, light, line, mix, palette, place, rect, shade, shape } from '../kit/ink';
import type { Picture } from '../kit/Picture';

type Slice = NonNullable<Picture['slice']>;

/** What the loading screen shows; all else waits for the next bundle, to keep the first one small. */
const FIRST = new Set(['paper', 'button_amber', 'button_red', 'bar', 'bar_amber', 'toast']);

function widget(name: string, width: number, height: number, svg: string, slice?: Slice): Picture {
  // The choice goes by the exact name, so a renamed widget moves to 'home' unless FIRST is changed
  // with it.
  return {
    bundle: FIRST.has(name) ? 'resources' : 'home',
    path: `texture/ui/${name}`,
    width,
    height,
    svg,
    slice,
  };
}

/**
 * The keys become parts of names: red gives button_red and round_red. A new entry brings both
 * buttons by itself, but a bar only if bars() names it too.
 */
const accents = {
  red: palette.red,
  jade: palette.jade,
  amber: palette.amber,
  blue: palette.blue,
  grey: palette.grey,
  leaf: '#9ad35a',
};

export function pictures(): Picture[] {
  // The white square is written out because widget() would place it under texture/ui. It has no
  // outline, so it can be stretched and tinted as a plain surface.
  return [
    {
      bundle: 'resources',
      path: 'texture/common/white',
      width: 8,
      height: 8,
      svg: rect(0, 0, 8, 8, 0, '#ffffff', 0),
      slice: [2, 2, 2, 2],
    },
    ...panels(),
    ...buttons(),
    ...bars(),
    ...marks(),
  ];
}

function panels(): Picture[] {
  // A slice counts left, top, right, bottom. The panel keeps 48 on each side, more than the 40
  // that a brass corner reaches, and leaves 32 in the middle to stretch. The bubble keeps 48 on
  // the left because its tail takes the space from 30 to 46.
  return [
    widget('panel', 128, 128, woodenFrame(128, 128) + brassCorners(128, 128), [48, 48, 48, 48]),
    widget('paper', 64, 64, rect(1.5, 1.5, 61, 61, 18, palette.cream), [24, 24, 24, 24]),
    widget('inset', 64, 64, inset('#f3dcb4', '#dfbf8e'), [24, 24, 24, 24]),
    widget('plank', 64, 64, plank(), [24, 24, 24, 24]),
    widget('inset_dark', 64, 64, inset('#8a5b3e', '#6d432d'), [24, 24, 24, 24]),
    widget('stage', 96, 96, stage(), [40, 40, 40, 40]),
    widget(
      'row',
      80,
      80,
      rect(1.5, 1.5, 77, 77, 18, '#e7c695') + rect(3, 3, 74, 69, 16, '#fffaf0', 0),
      [28, 28, 28, 28],
    ),
    widget(
      'toast',
      96,
      64,
      `<rect x="2" y="2" width="92" height="60" rx="30" fill="#4a2c20" opacity=".9"/><rect x="6" y="6" width="84" height="52" rx="26" fill="none" stroke="#f4c04e" stroke-width="2" opacity=".8"/>`,
      [40, 30, 40, 30],
    ),
    widget('ribbon', 300, 92, ribbon(palette.red), [110, 0, 110, 0]),
    widget('ribbon_jade', 300, 92, ribbon(palette.jade), [110, 0, 110, 0]),
    widget('bubble', 96, 84, bubble(), [48, 28, 40, 40]),
    widget('cell', 112, 112, cell('#f1dcb8'), [32, 32, 32, 32]),
    // Lies around whatever is chosen.
    widget('chosen', 112, 112, ring(palette.amber), [36, 36, 36, 36]),
    widget('cell_selected', 112, 112, cell('#ffe79c', palette.amber), [32, 32, 32, 32]),
  ];
}

function woodenFrame(w: number, h: number): string {
  const wood = palette.wood;
  // The light layer starts at 5 and the wood over it at 8, while both end at h - 5. So a bright
  // edge of 3 remains along the top only. The last path is the shadow that the frame throws on the
  // paper.
  return (
    rect(2, 2, w - 4, h - 4, 30, wood, 4) +
    rect(5, 5, w - 10, h - 10, 27, light(wood), 0) +
    rect(5, 8, w - 10, h - 13, 26, wood, 0) +
    rect(13, 13, w - 26, h - 26, 20, palette.cream, 3) +
    `<path d="M17 ${h - 30} V33 Q17 17 33 17 H${w - 33} Q${w - 17} 17 ${w - 17} 33 V38 Q${w - 17} 23 ${w - 33} 23 H33 Q17 23 17 38z" fill="#ecd3a6"/>`
  );
}

function brassCorners(w: number, h: number): string {
  const corner = `<path d="M2 40 V32 Q2 2 32 2 H40 V10 Q40 15 35 15 H30 Q15 15 15 30 V35 Q15 40 10 40z" fill="${palette.gold}" stroke="${INK}" stroke-width="3" stroke-linejoin="round"/><path d="M8 28 Q9 10 26 8" fill="none" stroke="#fff0b8" stroke-width="3" stroke-linecap="round"/>`;
  // One corner is drawn for the top left and mirrored with a scale of -1, then moved back by the
  // full width or height. With w = 128, its x of 2 becomes 126 on the right.
  return [
    [1, 1, 0, 0],
    [-1, 1, w, 0],
    [1, -1, 0, h],
    [-1, -1, w, h],
  ]
    .map(([sx, sy, x, y]) => `<g transform="translate(${x} ${y}) scale(${sx} ${sy})">${corner}</g>`)
    .join('');
}

/** A wooden board that carries buttons. */
function plank(): string {
  const { darkWood } = palette;
  return (
    rect(2, 2, 60, 60, 18, darkWood, 4) +
    `<path d="M10 20 Q10 9 21 9 H43 Q54 9 54 20" fill="none" stroke="${light(darkWood)}" stroke-width="3" stroke-linecap="round" opacity=".6"/>`
  );
}

function inset(fill: string, edge: string): string {
  // The fill starts 4 lower than the edge colour and ends with it at 64. The strip left at the top
  // looks like a shadow, so the field seems sunken.
  return rect(0, 0, 64, 64, 18, edge, 0) + rect(0, 4, 64, 60, 17, fill, 0);
}

/** An evening sky in a golden line: what lies before it is precious. */
function stage(): string {
  const corner = `<path d="M13 36 V25 Q25 25 25 13 H36" fill="none" stroke="${palette.gold}" stroke-width="2.5" stroke-linejoin="round"/>`;
  // Turning around 48,48, the middle of the 96 square, brings the corner's ends from 36 to 60,
  // where the straight lines begin and end. The slice of 40 keeps the corners whole.
  const corners = [0, 90, 180, 270].map((turn) => `<g transform="rotate(${turn} 48 48)">${corner}</g>`);
  return (
    rect(1.5, 1.5, 93, 93, 20, '#573d6b') +
    rect(4, 7, 88, 85, 17, '#704f86', 0) +
    `<path d="M36 13 H60 M36 83 H60 M13 36 V60 M83 36 V60" stroke="${palette.gold}" stroke-width="2.5"/>` +
    corners.join('')
  );
}

function cell(fill: string, edge = '#d9b27a'): string {
  // The edge is a full rounded square under the fill, so it shows as a border of about 7. A chosen
  // cell differs in its two colours only and keeps the same size.
  return rect(2, 2, 108, 108, 24, edge, 4) + rect(9, 9, 94, 94, 17, fill, 0);
}

function ring(colour: string): string {
  // The coloured line of 5 runs in the middle of a line of 10, which leaves a rim of 2.5 on both
  // sides. Nothing is filled, so whatever lies below stays visible. The wide line reaches from 0
  // to 10 and just fits the picture.
  return (
    rect(5, 5, 102, 102, 24, 'none', 10) +
    `<rect x="5" y="5" width="102" height="102" rx="24" fill="none" stroke="${colour}" stroke-width="5"/>`
  );
}

function bubble(): string {
  return shape(
    'M18 2 H78 Q94 2 94 18 V48 Q94 64 78 64 H46 L30 81 L31 64 H18 Q2 64 2 48 V18 Q2 2 18 2z',
    '#fffaf0',
  );
}

function ribbon(colour: string): string {
  const dark = mix(colour, -0.3);
  // The notch at 24,56 gives the tail its swallow shape. Its right end at 72 lies behind the band,
  // which begins at 44.
  const tail = `M60 28 H4 L24 56 L4 86 H72z`;
  // The right tail is the left one mirrored: x becomes 300 - x, so 44 turns into 256, the band's
  // other edge. Tails and folds come first and the band covers them. The slice of 110 keeps both
  // ends whole and stretches only the middle.
  return (
    shape(tail, shade(colour)) +
    `<g transform="translate(300 0) scale(-1 1)">${shape(tail, shade(colour))}${shape('M44 70 L72 86 V64z', dark)}</g>` +
    shape('M44 70 L72 86 V64z', dark) +
    shape('M44 8 Q44 4 48 4 H252 Q256 4 256 8 V70 H44z', colour) +
    `<path d="M52 13 H248 M52 61 H248" stroke="${palette.gold}" stroke-width="3" stroke-linecap="round"/>`
  );
}

function buttons(): Picture[] {
  const list: Picture[] = [];
  for (const [name, colour] of Object.entries(accents)) {
    list.push(
      widget(`button_${name}`, 112, 88, button(112, 88, colour), [42, 36, 42, 44]),
      widget(`round_${name}`, 88, 92, round(colour), undefined),
    );
  }
  // Cream is no accent and uses two slightly different tones here, so its buttons are added by
  // hand. The tabs are one drawing, with the idle one 8 lower and darker.
  list.push(
    widget('button_cream', 112, 88, button(112, 88, '#fbe3b4'), [42, 36, 42, 44]),
    widget('round_cream', 88, 92, round('#fbe9c6')),
    widget('tab_on', 96, 80, tab(palette.cream, 0), [34, 34, 34, 12]),
    widget('tab_off', 96, 80, tab('#dca66b', 8), [34, 34, 34, 12]),
    widget('nav', 84, 84, navigation(84, '#fbe9c6')),
    widget('nav_on', 100, 100, navigation(100, '#ffd36e')),
    widget('close', 72, 76, close()),
    widget('arrow', 56, 64, shape('M40 8 L14 32 L40 56 Q48 60 48 50 V14 Q48 4 40 8z', palette.amber)),
  );
  return list;
}

/** A soft cushion: lip below, glow above, one glint. */
function button(w: number, h: number, colour: string): string {
  // The dark base ends at h - 2 and the face at h - 13, so 11 of the base stays visible as the
  // lip. For a height of 88 that is the strip from 75 to 86. The other tones are mixed from the
  // one colour given.
  return (
    rect(2, 2, w - 4, h - 4, 32, mix(colour, -0.28), 4) +
    rect(4, 4, w - 8, h - 17, 30, colour, 0) +
    `<path d="M4 36 Q4 4 34 4 H${w - 34} Q${w - 4} 4 ${w - 4} 36 Q${w - 6} 10 ${w - 34} 10 H34 Q6 10 4 36z" fill="${mix(colour, 0.45)}"/>` +
    line('M15 30 Q17 19 27 17', 5, mix(colour, 0.7))
  );
}

function round(colour: string): string {
  // The same layers as in button(), but round: the base reaches 47 + 42 = 89 and the face 43 + 38
  // = 81, which leaves a lip of 8 at the bottom and almost none at the top.
  return (
    circle(44, 47, 42, mix(colour, -0.28), 4) +
    ellipse(44, 43, 40, 38, colour, 0) +
    `<path d="M6 36 Q12 6 44 6 Q76 6 82 36 Q74 13 44 12 Q14 13 6 36z" fill="${mix(colour, 0.45)}"/>` +
    line('M17 31 Q20 23 28 19', 5, mix(colour, 0.7))
  );
}

function tab(colour: string, drop: number): string {
  // The outline closes at 84, below the picture's height of 80, so its bottom line is cut off and
  // the tab seems to run into what lies beneath. drop moves the upper edge and the glint but not
  // the foot.
  return (
    shape(
      `M2 84 V${30 + drop} Q2 ${2 + drop} 30 ${2 + drop} H66 Q94 ${2 + drop} 94 ${30 + drop} V84z`,
      colour,
      4,
    ) + line(`M13 ${28 + drop} Q15 ${15 + drop} 27 ${13 + drop}`, 4, mix(colour, 0.6))
  );
}

function navigation(size: number, colour: string): string {
  const r = size / 2;
  // The shade is a crescent between two half ellipses with the same ends. For size 84 they are 38
  // and 31 deep, so it is 7 thick at the bottom and thins out to nothing at the sides.
  return (
    circle(r, r, r - 2, colour, 4) +
    `<path d="M4 ${r} A${r - 4} ${r - 4} 0 0 0 ${size - 4} ${r} A${r - 4} ${r - 11} 0 0 1 4 ${r}z" fill="${shade(colour)}"/>`
  );
}

function close(): string {
  // The cross spans 25 to 47 and 24 to 46, so its middle is 36,35, the middle of the raised face
  // and not of the base.
  return (
    circle(36, 39, 34, mix(palette.red, -0.28), 4) +
    ellipse(36, 35, 32, 30, palette.red, 0) +
    cord('M25 24 L47 46 M47 24 L25 46', 13, 7, '#fff4dd')
  );
}

function bars(): Picture[] {
  // The darker layer is 24 high and the face 19, which leaves a strip of 5 below as the rounded
  // underside.
  const fill = (colour: string) =>
    rect(0, 0, 48, 24, 12, mix(colour, -0.14), 0) +
    rect(0, 0, 48, 19, 9.5, colour, 0) +
    `<rect x="8" y="4" width="32" height="4" rx="2" fill="#fff" opacity=".5"/>`;
  // The trough is 56 by 32 and a filling 48 by 24, so centred it keeps 4 free on each side. The
  // cast lets plain strings look up accents, so each name in the list must be a key there.
  return [
    widget(
      'bar',
      56,
      32,
      rect(1.5, 1.5, 53, 29, 14.5, '#7a4c33') + rect(4, 7, 48, 21, 10.5, '#93603f', 0),
      [18, 15, 18, 15],
    ),
    ...['amber', 'jade', 'red', 'blue'].map((name) =>
      widget(`bar_${name}`, 48, 24, fill(accents[name as keyof typeof accents]), [16, 11, 16, 11]),
    ),
    widget('pill', 64, 44, rect(1.5, 1.5, 61, 41, 20.5, palette.cream), [24, 20, 24, 20]),
  ];
}

function marks(): Picture[] {
  // Both boxes use the same place and scale, so the chest does not jump when it opens. The price
  // tag keeps 36 on the left for its tip and hole but only 24 on the right, and its zeros mean
  // that it is not cut in height.
  return [
    widget('box_closed', 100, 100, place(chest(palette.red), 50, 52, 1.08)),
    widget('box_opened', 100, 100, place(openChest(palette.red), 50, 52, 1.08)),
    widget('red_dot', 32, 32, circle(16, 16, 13, '#ea3f33', 3) + ellipse(12, 11, 4, 3, '#ffb3a6', 0)),
    widget(
      'price',
      112,
      48,
      shape('M22 2 H98 Q110 2 110 14 V34 Q110 46 98 46 H22 L4 28 Q1 24 4 20z', '#ffe3a0') +
        circle(20, 24, 5, '#a9633c', 2),
      [36, 0, 24, 0],
    ),
    widget(
      'stamp',
      96,
      60,
      '<rect x="4" y="4" width="88" height="52" rx="14" fill="#fff4dd" fill-opacity=".86" stroke="#d9483b" stroke-width="5"/><rect x="11" y="11" width="74" height="38" rx="9" fill="none" stroke="#d9483b" stroke-width="2"/>',
      [24, 20, 24, 20],
    ),
    widget(
      'shadow',
      80,
      24,
      `<ellipse cx="40" cy="12" rx="39" ry="11" fill="${palette.shadow}" opacity=".22"/>`,
    ),
  ];
}
