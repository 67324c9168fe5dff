/*
 * Composes the pictures for the upgrade, decoration, level and unlock screens out of the drawing
 * functions the street's parts provide. A table pairs each facility's id with its drawing, scale
 * and vertical middle, and pictures() runs through it once for each look. It adds a carpet, a
 * background and a card for the look, and afterwards two further views of each kind of stall.
 * Nothing is cached: each picture calls its drawing function anew.
 */
import { circle, clip, line, mix, place, rect, shape } from '../kit/ink';
import type { Picture } from '../kit/Picture';
import { beltPlate, TRACK, trackStraight } from './belt';
import { carpet, entryScreen, greatLantern } from './furniture';
import { house } from './house';
import { glow, lantern } from './lantern';
import { looks } from './looks';
import { tree } from './scenery';
import { wholeStall } from './stall';
import { stallKinds } from './stallKinds';
import { cuttingStation, foodDesk, washingPlace } from './stations';

/*
 * The street's facilities as the screens show them that sell, upgrade and restyle them:
 * the same drawings as on the street, whole and by themselves.
 */

function beltPiece(look: number): string {
  // The track is drawn as a vertical length and turned by 90 degrees, which sends a point 150
  // further down to 150 further left: from x = 75 to x = -75. The end pieces at ±76 come last and
  // cover the cut ends.
  const plates = [-52, -17, 18, 53].map((x) => place(beltPlate(look), x, 0)).join('');
  const end = (x: number) => rect(x - 5, -31, 10, 62, 4, '#8d97a3', 2.8);
  return place(trackStraight(150), 75, -TRACK / 2, 1, 90) + plates + end(-76) + end(76);
}

/** Each facility's drawing with its scale and the height, in the drawing, of its middle. */
const facilities: [id: number, draw: (look: number) => string, scale: number, middle: number][] = [
  ...stallKinds.map((_, i): [number, (look: number) => string, number, number] => [
    i + 1,
    (look) => wholeStall(i + 1, look),
    0.67,
    -24,
  ]),
  [7, entryScreen, 0.84, -60],
  [8, beltPiece, 1, 0],
  [9, washingPlace, 1.25, 38],
  [10, cuttingStation, 1.25, 38],
  [11, foodDesk, 0.98, -32],
];

function stage(look: number, w: number, h: number): string {
  const floorTop = h * 0.56;
  const floors = ['#ecca95', '#e3bf95', '#d9a58a', '#cfd39a'];
  const skies = ['#f9dcae', '#f3c9a9', '#e9a791', '#d6e6c0'];
  const floor = floors[look - 1]!;
  let joints = '';
  // Joints spread towards the viewer: the step grows before it is added, so at h = 520 the lines
  // fall at about 311, 337, 370, 412 and 465, and the next one, near 534, is past the edge.
  for (let y = floorTop + 20, step = 20; y < h; step *= 1.28, y += step) joints += `M0 ${y} H${w} `;
  // Seven lines fan out from the middle, 64 apart at the back and 110 apart in front. At w = 640
  // the outermost end at x = 650, outside the picture, and all of them begin 8 above the visible
  // floor; the clip below trims both.
  for (let x = -3; x <= 3; x++) joints += `M${w / 2 + x * 64} ${floorTop} L${w / 2 + x * 110} ${h} `;
  const ends = [w * 0.15, w * 0.85];
  // The sceneries are functions so that the one for this look is drawn and the other three cost
  // nothing.
  const sceneries = [
    () =>
      place(
        house({
          width: 230,
          storeys: [104],
          wall: '#f4dfb8',
          roof: '#a98a5c',
          timber: '#9a6b45',
          bays: ['dow'],
        }),
        w / 2,
        floorTop + 8,
      ) + ends.map((x) => place(tree('#a9c26a'), x, floorTop + 14, 1.05)).join(''),
    () =>
      place(
        house({
          width: 330,
          storeys: [106, 72],
          wall: '#f7e3bd',
          roof: '#5a6f8f',
          bays: ['wsow', 'wrw'],
          ornament: '#3f5272',
        }),
        w / 2,
        floorTop + 8,
      ) + ends.map((x) => place(tree(), x, floorTop + 14, 1.05)).join(''),
    () =>
      place(
        house({
          width: 400,
          storeys: [108, 80],
          wall: '#d8574a',
          roof: '#e0a63c',
          timber: '#8f2f2a',
          bays: ['wrowr', 'wrw'],
          ornament: '#b87a25',
        }),
        w / 2,
        floorTop + 8,
      ) + ends.map((x) => place(greatLantern(3), x - 20, floorTop + 24, 1.05)).join(''),
    () =>
      place(
        house({
          width: 250,
          storeys: [104],
          wall: '#eef0cf',
          roof: '#6f9a58',
          timber: '#8ea34b',
          bays: ['wow'],
          ornament: '#55793f',
        }),
        w / 2,
        floorTop + 8,
      ) +
      [0.05, 0.12, 0.2, 0.78, 0.87, 0.95]
        .map((x, i) => place(bambooStalk(), w * x, floorTop + 16 + (i % 3) * 5, 1 + (i % 2) * 0.12))
        .join(''),
  ];
  // The floor is painted after the scenery and starts at floorTop + 8, the line on which the
  // houses stand. Trees, lanterns and bamboo are placed lower than that, so their feet disappear
  // behind the floor's edge. Moving the scenery after the floor would show them standing in front
  // of it.
  return (
    `<rect width="${w}" height="${floorTop + 4}" fill="${skies[look - 1]}"/>` +
    place(glow(w * 0.42, '#fff4cf', 0.8, 'evening'), w / 2, floorTop * 0.6) +
    sceneries[look - 1]!() +
    `<rect y="${floorTop + 8}" width="${w}" height="${h - floorTop - 8}" fill="${floor}"/>` +
    clip(
      `M0 ${floorTop + 8} H${w} V${h} H0z`,
      `<path d="${joints}" fill="none" stroke="${mix(floor, -0.14)}" stroke-width="2.5"/>`,
    ) +
    line(`M0 ${floorTop + 8} H${w}`, 3, mix(floor, -0.3))
  );
}

function bambooStalk(): string {
  // The leaf points to the right; turns of 190 and 215 swing it to the left side of the stalk.
  const leaf = (x: number, y: number, turn: number) =>
    place(shape('M0 0 q12 -12 30 -8 q-8 13 -30 8z', '#7fa84e', 2), x, y, 1, turn);
  return (
    rect(-6, -236, 12, 236, 4, '#9ab455', 2.6) +
    line('M-5 -50 H5 M-5 -100 H5 M-5 -150 H5 M-5 -200 H5', 2.6, '#6f8a38') +
    leaf(4, -120, -14) +
    leaf(-4, -170, 190) +
    leaf(3, -214, -30) +
    leaf(-2, -226, 215)
  );
}

/** A style's card: its stall before its colours. */
function styleCard(look: number): string {
  const { cloth, edge, trim } = looks[look - 1]!;
  const [w, h] = [190, 240];
  // The lanterns come after the stall and hang in front of it; the glow has an id of its own,
  // 'halo', to keep it apart from other gradients in the same picture.
  return (
    rect(2, 2, w - 4, h - 4, 20, edge) +
    rect(10, 10, w - 20, h - 20, 14, mix(cloth, 0.5), 2.4) +
    place(glow(100, '#fff8e0', 0.9, 'halo'), w / 2, 116) +
    place(wholeStall(1, look), w / 2, 124, 0.7) +
    [28, w - 28].map((x) => place(lantern(true), x, 11, 0.5)).join('') +
    [
      [16, 16],
      [w - 16, 16],
      [16, h - 16],
      [w - 16, h - 16],
    ]
      .map(([x, y]) => circle(x!, y!, 4.5, trim, 2))
      .join('')
  );
}

export function pictures(): Picture[] {
  const game = (path: string, width: number, height: number, svg: string): Picture => ({
    bundle: 'game',
    path: `texture/${path}`,
    width,
    height,
    svg,
  });
  // Puts the point (0, middle) of a drawing at the centre of a square. For the entry screen, 90 +
  // 60 * 0.84 = 140.4 is where its foot lands, and its middle at -60 * 0.84 = -50.4 from there
  // comes to 90, half of 180.
  const alone = (path: string, size: number, svg: string, scale: number, middle: number) =>
    game(path, size, size, place(svg, size / 2, size / 2 - middle * scale, scale));
  return [
    ...looks.flatMap((_, i) => {
      const look = i + 1;
      // Stalls are numbered from 1 by their position in stallKinds, and the other facilities hold
      // the fixed ids 7 to 11. A seventh kind of stall would therefore claim the path of the entry
      // screen. Reordering stallKinds changes which stall is drawn under which path.
      return [
        ...facilities.map(([id, draw, scale, middle]) =>
          alone(`StallUpgradeStarView/shengjie_${id}.${look}`, 180, draw(look), scale, middle),
        ),
        game(`StallUpgradeStarView/shengjie_ditan${look}`, 310, 90, place(carpet(look), 155, 45, 0.68)),
        game(`DecorateView/zh_bg${look}`, 640, 520, stage(look, 640, 520)),
        game(`DecorateView/zh_kapai${look}`, 190, 240, styleCard(look)),
      ];
    }),
    ...stallKinds.flatMap((_, i) => [
      alone(`ShopLevelView/kzxq_${i + 1}`, 120, wholeStall(i + 1, 1), 0.45, -24),
      alone(`stallUnlock/jiesuo_${i + 1}`, 260, wholeStall(i + 1, 4), 0.97, -24),
    ]),
  ];
}
