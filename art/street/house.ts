/*
 * Builds a house as SVG text, one storey after another from the ground up, with y running towards
 * negative values. A storey adds its wall, the openings named by its word of letters, posts, a
 * base beam and a roof, so an upper storey is painted over the roof below it. The openings draw
 * around x = 0 with their foot at y = 0, and house() moves them to their bay.
 */
import { clip, INK, light, line, mix, place, rect, shade, shape, stroke } from '../kit/ink';
import { roof } from './roof';

export interface HouseOptions {
  width: number;
  /** Heights of the storeys, the lowest first. */
  storeys: number[];
  wall: string;
  roof: string;
  timber?: string;
  /** One letter a bay, a word a storey, the lowest first: w lit window, d dark window, o door, r round window, s shop hatch, space wall. */
  bays: string[];
  ornament?: string;
}

const LIT = '#ffd47c';

/** A house of timber and plaster that stands on its origin. */
export function house({
  width,
  storeys,
  wall,
  roof: tiles,
  timber = '#8a5536',
  bays,
  ornament,
}: HouseOptions): string {
  let drawing = '';
  let y = 0;
  storeys.forEach((height, storey) => {
    const w = width - storey * 26;
    const plan = bays[storey] ?? '';
    // Bays share the storey's width equally. With a width of 230 and 'dow', a bay is 76.7 wide and
    // its opening min(58.7, 62) = 58.7. A bay must be wider than 18, or the opening has no width
    // left. A storey without a word divides by zero, but the loop below then has no letters, so
    // the Infinity is not drawn.
    const bay = w / plan.length;
    drawing += rect(-w / 2, y - height, w, height, 2, wall);
    drawing += `<rect x="${-w / 2 + 1.5}" y="${y - height}" width="${w - 3}" height="18" fill="${INK}" opacity=".2"/>`;
    drawing += `<path d="M${w / 2 - 9} ${y - height + 2} V${y - 2} h7.5 V${y - height + 2}z" fill="${INK}" opacity=".1"/>`;
    [...plan].forEach((kind, i) => {
      drawing += place(opening(kind, Math.min(bay - 18, 62), height, timber), -w / 2 + bay * (i + 0.5), y);
      // Posts stand between bays, so the first bay adds none; the two corner posts follow after
      // the loop, set 3 inwards.
      if (i) drawing += post(-w / 2 + bay * i, y, height, timber);
    });
    drawing += post(-w / 2 + 3, y, height, timber) + post(w / 2 - 3, y, height, timber);
    // This beam comes after the openings because it hides the foot of a door, which ends 6 above
    // the ground.
    drawing += rect(-w / 2 - 3, y - 11, w + 6, 11, 3, storey ? timber : '#b9a48c', 2.6);
    y -= height;
    const last = storey === storeys.length - 1;
    const eaves = w + 52;
    drawing += place(
      roof({
        ridge: last ? w * 0.62 : w - 18,
        eaves,
        height: last ? 58 : 26,
        colour: tiles,
        lift: last ? 17 : 9,
        ornament,
      }),
      0,
      y + 4,
    );
    // The next storey starts 16 higher to leave part of this roof visible: storeys of 106 and 72
    // have their feet at y = 0 and y = -122.
    if (!last) y -= 16;
  });
  return drawing;
}

function post(x: number, y: number, height: number, timber: string): string {
  return (
    rect(x - 4, y - height, 8, height, 1, timber, 2.4) +
    line(`M${x - 1.5} ${y - height + 20} V${y - 16}`, 1.6, light(timber))
  );
}

function opening(kind: string, w: number, height: number, timber: string): string {
  // The limit of height - 44 keeps a window 27 below the storey's top and 17 above its foot in low
  // storeys: a height of 72 gives h = 28. From 102 upwards the 58 applies.
  const h = Math.min(height - 44, 58);
  const top = -height + 27;
  switch (kind) {
    case 'w':
    case 'd':
      return windowPane(w, h, top, kind === 'w', timber);
    case 'r': {
      const r = Math.min(w, h) / 2;
      // The lattice bars end just inside the circle: the level ones lie 0.7 r from the centre and
      // reach 0.7 r sideways, and 0.49 + 0.49 is less than 1.
      return `<circle cx="0" cy="${top + r}" r="${r}" fill="${LIT}" ${stroke(5, timber)}/><path d="M${-r * 0.7} ${top + r * 0.3} h${r * 1.4} M${-r * 0.7} ${top + r * 1.7} h${r * 1.4} M${-r * 0.4} ${top + r * 0.2} v${r * 1.6} M${r * 0.4} ${top + r * 0.2} v${r * 1.6}" ${stroke(2.2, timber)}/><circle cx="0" cy="${top + r}" r="${r + 3}" fill="none" ${stroke(2.4)}/>`;
    }
    case 'o': {
      const d = height - 34;
      return (
        rect(-w / 2, -d - 6, w, d, 3, '#6d4029') +
        `<rect x="${-w / 2 + 4}" y="${-d - 2}" width="${w - 8}" height="${d - 8}" fill="${LIT}"/>` +
        curtain(w - 4, -d - 4, 26)
      );
    }
    case 's': {
      return (
        rect(-w / 2, top, w, h + 4, 3, '#8a5536') +
        `<rect x="${-w / 2 + 4}" y="${top + 4}" width="${w - 8}" height="${h - 4}" fill="${LIT}"/>` +
        shelf(w - 8, top + h - 2) +
        curtain(w, top, 16, '#4f9a8b')
      );
    }
    default:
      return '';
  }
}

function windowPane(w: number, h: number, top: number, lit: boolean, timber: string): string {
  const glass = lit ? LIT : '#7d5a52';
  const bars = `M0 ${top + 4} v${h - 8} M${-w / 2 + 4} ${top + h * 0.36} h${w - 8} M${-w / 4} ${top + 4} v${h * 0.36 - 4} M${w / 4} ${top + 4} v${h * 0.36 - 4}`;
  // The light is an ellipse centred on the lower edge, so half of it would spill below the pane
  // without the clip. The frame is stroked again afterwards because glass, light and bars have
  // painted over its inner edge.
  return (
    rect(-w / 2, top, w, h, 4, glass) +
    (lit
      ? clip(
          `M${-w / 2} ${top} h${w} v${h} h${-w}z`,
          `<ellipse cx="0" cy="${top + h}" rx="${w * 0.5}" ry="${h * 0.6}" fill="#fff0b8" opacity=".75"/>`,
        )
      : '') +
    line(bars, 2.6, lit ? shade(timber) : mix(timber, -0.35)) +
    `<rect x="${-w / 2}" y="${top}" width="${w}" height="${h}" rx="4" fill="none" ${stroke()}/>` +
    rect(-w / 2 - 4, top + h - 2, w + 8, 7, 3, timber, 2.4)
  );
}

function curtain(w: number, top: number, length: number, colour = '#c9493a'): string {
  const part = w / 3;
  return [0, 1, 2]
    .map((i) =>
      shape(
        `M${-w / 2 + i * part} ${top} h${part} v${length} q${-part / 2} 5 ${-part} 0z`,
        i === 1 ? mix(colour, 0.14) : colour,
        2.2,
      ),
    )
    .join('');
}

function shelf(w: number, y: number): string {
  const jars = ['#6da08a', '#e2b04f', '#c8645a'];
  // Jars start (w - 10) / 3 apart and are (w - 22) / 3 wide, which leaves a gap of 4 at any width;
  // w has to exceed 22.
  return jars
    .map((colour, i) => rect(-w / 2 + 5 + (i * (w - 10)) / 3, y - 15, (w - 22) / 3, 15, 3, colour, 2))
    .join('');
}
