/*
 * Draws the larger effects as strings of SVG markup and lists them in one table with the side of
 * the square that holds them. Pieces are joined with +, and what comes later in a string is
 * painted over what came before, so the order of the terms decides what is hidden. Coordinates lie
 * around 0, 0 with y growing downwards, and a drawing has to stay within half its size to either
 * side. The table holds functions, so markup is built when drawn is called. Discs for the ground
 * are either drawn round and flattened by onGround or drawn as flat ellipses from the start.
 */
import { chilli, fish } from '../../food/pieces';
import { oven } from '../../gear/gear';
import * as effects from '../../icons/effects';
import {
  circle,
  cord,
  ellipse,
  enlarge,
  light,
  line,
  mirrored,
  mix,
  palette,
  place,
  shade,
  shape,
} from '../../kit/ink';
import { breaker, groundRing } from './blowSprites';

const { gold, red } = palette;

/** Drawn as a round disc and laid on the ground. */
const onGround = (disc: string) => place(disc, 0, 0, [1, 0.48]);

/**
 * Sets count copies on a circle of radius r, beginning at the right and going clockwise. The extra
 * 90 degrees turn the top of the piece outwards, so a piece has to be drawn with its outer end
 * towards negative y. With a count of 12, the copy at i = 3 has an angle of 90 degrees: it lands
 * at (0, r), straight below, and is turned by 180.
 */
const around = (count: number, r: number, piece: string) =>
  Array.from({ length: count }, (_, i) => {
    // Radians for cos and sin, while place is given its turn in degrees; the two must describe the
    // same step.
    const angle = (i * Math.PI * 2) / count;
    return place(piece, Math.cos(angle) * r, Math.sin(angle) * r, 1, (i * 360) / count + 90);
  }).join('');

/** Chillies in a ring round a fire: it rolls. */
const chilliWheel = () =>
  circle(0, 0, 70, '#d9402f', 4) +
  around(12, 74, shape('M-13 8 Q-4 -22 9 -26 Q4 -10 14 8z', '#ff8a3a', 3)) +
  circle(0, 0, 62, '#ffb02e', 0) +
  around(7, 42, place(enlarge(chilli(), 2.3), 0, 0, 1, 20)) +
  circle(0, 0, 18, '#fff3b8', 3) +
  circle(0, 0, 9, red, 0);

/**
 * The cord and the clapper come first, because the body has to cover their inner ends. The clapper
 * reaches from y 55 to 77 and the rim's curve comes down to about 62 in the middle, so the lower
 * part of the ball stays in view.
 */
const bell = () =>
  cord('M0 -64 V-76', 20, 12, gold) +
  circle(0, 66, 11, shade(gold)) +
  shape('M-22 -62 Q0 -76 22 -62 Q48 -38 46 20 L66 52 Q0 72 -66 52 L-46 20 Q-48 -38 -22 -62z', gold) +
  shape('M16 -60 Q36 -36 32 22 L48 55 Q58 54 65 51 L46 20 Q48 -38 22 -62z', shade(gold), 0) +
  line('M-44 24 Q0 36 44 24', 5, '#c98a2a') +
  line('M-30 -40 Q-36 -20 -35 6', 7, '#fff3c4') +
  place(effects.talisman(), 2, -8, 0.72, 4);

/**
 * The dark half is a single path: a big arc of radius 62 down the right side, then two arcs of
 * radius 31 back up through the centre, one bulging left and one right. The small radius must stay
 * half of the big one for them to meet at 0, 0. The two dots sit at the centres of the small arcs,
 * y -31 and 31, in the colour of the opposite half. The flattening comes last, so that the bars
 * round the rim are squashed along with the disc.
 */
const taiji = () =>
  onGround(
    circle(0, 0, 118, '#f4c04e', 5) +
      circle(0, 0, 104, '#fff4dd', 4) +
      around(8, 88, line('M-14 -6 H14 M-14 1 H-3 M4 1 H14 M-14 8 H14', 4.5, '#5a6f8f')) +
      circle(0, 0, 62, '#fffaf0', 4) +
      shape('M0 -62 A62 62 0 0 1 0 62 A31 31 0 0 1 0 0 A31 31 0 0 0 0 -62z', '#3d4d6b', 0) +
      circle(0, -31, 10, '#3d4d6b', 0) +
      circle(0, 31, 10, '#fffaf0', 0),
  );

/**
 * The strings lie over the lighter board, and the two pale bridges are painted last because they
 * cross the strings.
 */
const zither = () =>
  shape('M-92 -14 Q-102 4 -88 20 L84 20 Q104 6 90 -14z', '#7a4c33') +
  shape('M-86 -10 L86 -10 Q94 0 88 8 L-88 8 Q-94 0 -86 -10z', '#a9633c', 0) +
  line('M-82 -5 H84 M-82 0 H86 M-82 5 H84', 1.8, '#fff4dd') +
  [-58, -30, 0, 30, 58].map((x) => circle(x, 14, 3, gold, 0)).join('') +
  line('M-64 -12 V10 M66 -12 V10', 5, '#e6dcff');

/**
 * The first two strokes share one path: 24 wide below and 14 wide above leaves a darker edge of 5
 * on either side. Change both paths together. The white gleam has its own shorter curve. With the
 * round ends the arc reaches y 90, inside the 95 that its size of 190 allows.
 */
const soundArc = () =>
  `<path d="M-22 -78 Q52 0 -22 78" fill="none" stroke="#7a55c4" stroke-width="24" stroke-linecap="round"/>` +
  `<path d="M-22 -78 Q52 0 -22 78" fill="none" stroke="#c9a6ff" stroke-width="14" stroke-linecap="round"/>` +
  `<path d="M-14 -58 Q36 0 -14 58" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round"/>`;

/**
 * The colours are picked by the index of the radius, so both lists need the same length; a fourth
 * radius would get the stroke "undefined". The six beads use radius 88 to sit on the middle ring.
 */
const soundGround = () =>
  onGround(
    `<circle r="112" fill="#8f6ad8" opacity=".3"/>` +
      [112, 88, 64]
        .map(
          (r, i) =>
            `<circle r="${r}" fill="none" stroke="${['#8f6ad8', '#b993e6', '#e0ccff'][i]}" stroke-width="9"/>`,
        )
        .join('') +
      around(6, 88, ellipse(0, 0, 14, 10, '#6b47b0', 3)),
  );

/** Points to the right. */
const sword = () =>
  cord('M-92 0 H-56', 17, 10, '#6a86c4') +
  line('M-92 2 Q-112 10 -106 30', 6, red) +
  shape('M-50 -12 L76 -10 L106 0 L76 10 L-50 12z', '#cdeef2') +
  shape('M-50 1 H104 L76 8.500 L-50 10.500z', '#9fc9e6', 0) +
  line('M-40 -5 H70', 4, '#ffffff') +
  shape('M-62 -20 Q-48 -24 -44 0 Q-48 24 -62 20 Q-54 0 -62 -20z', gold);

/**
 * Three sickles inside one another, from dark to white. The inner ones are shorter and thinner,
 * which leaves the darker colour as a rim mainly along the outer curve.
 */
const crescent = () =>
  shape('M-66 78 Q-118 -86 92 -84 Q-8 -46 -66 78z', '#6a9bd4', 0) +
  shape('M-64 58 Q-92 -66 78 -80 Q-12 -48 -64 58z', '#cfeaff', 0) +
  shape('M-58 34 Q-72 -48 50 -74 Q-18 -44 -58 34z', '#ffffff', 0);

/**
 * The star is two triangles with their corners at radius 94: 94 * sin 60 is about 82, and half of
 * 94 is 47. Its points lie at 30, 90, 150 degrees and so on, while around starts at 0 and steps by
 * 60, so the blades stand in the gaps. Their tips reach 104 + 18 = 122, close to the limit of 125.
 */
const swordArray = () =>
  onGround(
    `<circle r="112" fill="#7fb4ee" opacity=".35"/>` +
      `<circle r="112" fill="none" stroke="#4f7cc4" stroke-width="9"/><circle r="96" fill="none" stroke="#e8f6ff" stroke-width="5"/>` +
      `<path d="M0 -94 L82 47 L-82 47z M0 94 L82 -47 L-82 -47z" fill="none" stroke="#e8f6ff" stroke-width="7" stroke-linejoin="round"/>` +
      around(6, 104, shape('M-7 12 V-8 L0 -18 L7 -8 V12z', '#cdeef2', 3)),
  );

/**
 * The hind legs go first, to be tucked behind the body; the front feet come after it and lie on
 * top. Paired parts are given for the right side and passed through mirrored. The gleam stays
 * outside it, since the light falls on the left alone.
 */
const frog = () => {
  const green = '#8ccf5e';
  return (
    mirrored(shape('M34 40 Q82 22 76 58 Q74 70 46 68 L30 66z', shade(green))) +
    shape('M0 -40 Q66 -40 66 20 Q66 64 0 64 Q-66 64 -66 20 Q-66 -40 0 -40z', green) +
    ellipse(0, 38, 42, 25, '#f4f7c8', 0) +
    mirrored(
      circle(34, -42, 21, green) + circle(34, -43, 13, '#ffffff', 2.4) + circle(32, -42, 7, '#3b2417', 0),
    ) +
    mirrored(ellipse(46, 2, 9, 6, '#ff9a86', 0)) +
    line('M-34 4 Q0 26 34 4', 4) +
    shape('M-10 16 Q0 20 10 16 L8 28 Q0 34 -8 28z', '#ef6f78', 2.4) +
    mirrored(shape('M14 50 Q30 40 34 56 Q38 70 20 70 Q8 70 14 50z', green)) +
    line('M-50 -6 Q-46 -20 -34 -24', 6, light(green))
  );
};

/**
 * Drawn flat already, so it must not go through onGround as well. The rows hold x, y and scale of
 * a lily pad; as const keeps them triples, where plain arrays would lose their fixed length and
 * the separate type of each place.
 */
const pond = () =>
  ellipse(0, 0, 118, 55, '#4fa3a8', 3.4) +
  ellipse(0, 3, 108, 47, '#7fd0cc', 0) +
  `<ellipse rx="76" ry="32" fill="none" stroke="#d9fbf4" stroke-width="5"/>` +
  (
    [
      [-74, -14, 0.9],
      [66, 22, 1],
      [-34, 36, 0.8],
      [78, -20, 0.7],
    ] as const
  )
    .map(([x, y, scale]) =>
      place(
        shape('M0 0 L24 -8 Q26 12 0 13 Q-27 12 -26 -1 Q-22 -14 8 -13z', '#7fb35a', 2.6) +
          line('M0 0 L-14 4 M0 0 L4 9', 2, '#5f8f42'),
        x,
        y,
        scale,
      ),
    )
    .join('');

/**
 * The fur of the head, the paw and the runner. Lighter and darker parts are derived from it, such
 * as the three tails in foxRun, mixed by 0, 0.14 and 0.28. The puffs of foxGround have colours of
 * their own and don't follow a change here.
 */
const SMOKE = '#8f96f0';

/**
 * The ears are painted before the head, whose outline hides their roots. The teeth follow the
 * mouth because they stand inside it.
 */
const foxHead = () =>
  mirrored(
    shape('M18 -38 Q34 -84 66 -84 Q76 -50 58 -14z', SMOKE) +
      shape('M32 -42 Q44 -68 58 -70 Q62 -48 52 -26z', '#ffd0e6', 0),
  ) +
  shape(
    'M0 -46 Q52 -46 66 -4 Q84 8 80 30 Q62 26 54 34 Q34 58 0 66 Q-34 58 -54 34 Q-62 26 -80 30 Q-84 8 -66 -4 Q-52 -46 0 -46z',
    SMOKE,
  ) +
  mirrored(shape('M4 4 Q44 0 68 24 Q44 28 30 44 Q16 56 2 60z', '#f4efff', 0)) +
  mirrored(
    shape('M18 -10 Q34 -22 48 -12 Q34 -2 18 -10z', '#ffe27a', 2.6) + ellipse(34, -12, 3, 6, '#3b2417', 0),
  ) +
  shape('M-8 12 H8 L0 22z', '#3b2f5a', 2) +
  shape('M-24 32 Q0 24 24 32 Q18 58 0 60 Q-18 58 -24 32z', '#7a2f50', 3) +
  mirrored(shape('M10 30 L20 32 L14 44z', '#ffffff', 0)) +
  shape('M-7 -34 Q0 -44 7 -34 Q2 -24 0 -20 Q-2 -24 -7 -34z', '#c5b6ff', 0);

/**
 * i % 3 is 0 for the first and the last toe, which puts them at y 16 and the two between at 8, in
 * an arch over the pad. This works for four toes; a fifth would break the arch.
 */
const paw = () =>
  shape('M-52 10 Q-60 -36 -30 -62 H30 Q60 -36 52 10 Q58 50 0 54 Q-58 50 -52 10z', SMOKE) +
  [-36, -13, 13, 36].map((x, i) => ellipse(x, i % 3 ? 8 : 16, 9, 12, '#ffd0e6', 2.6)).join('') +
  shape('M0 22 Q26 24 24 40 Q12 50 0 46 Q-12 50 -24 40 Q-26 24 0 22z', '#ffd0e6', 2.6) +
  line('M-40 -24 Q-38 -40 -26 -50', 6, light(SMOKE));

/** A fox of smoke in full run, to the right. */
const foxRun = () =>
  [-24, 4, 30]
    .map((turn, i) =>
      place(
        shape('M0 -10 Q-46 -34 -92 -8 Q-96 12 -70 14 Q-34 18 0 12z', mix(SMOKE, i * 0.14)) +
          shape('M-92 -8 Q-96 12 -70 14 Q-74 0 -92 -8z', '#f4efff', 0),
        -26,
        6,
        1,
        turn,
      ),
    )
    .join('') +
  shape(
    'M-30 20 Q-56 34 -66 52 L-52 56 Q-36 40 -16 34z M30 22 Q56 34 74 34 L76 22 Q54 18 40 8z',
    shade(SMOKE),
  ) +
  shape('M-44 8 Q-34 -22 10 -20 Q36 -20 46 -6 Q44 26 8 28 Q-36 34 -44 8z', SMOKE) +
  shape('M34 -26 L32 -58 L52 -40z M54 -38 L62 -64 L74 -38z', SMOKE) +
  shape('M28 -14 Q32 -42 60 -42 Q78 -40 84 -20 L108 -8 Q98 8 72 8 Q36 10 28 -14z', SMOKE) +
  shape('M44 2 Q70 -8 107 -8 Q96 7 72 7 Q54 8 44 2z', '#f4efff', 0) +
  line('M62 -24 q8 -6 14 2', 4) +
  circle(106, -8, 4.5, '#3b2f5a', 0);

/**
 * The puffs stand on an ellipse of 98 by 42, between the inner ring and the edge of the dark
 * patch, and hide that edge in part.
 */
const foxGround = () =>
  `<ellipse rx="108" ry="50" fill="#4a4fa8" opacity=".4"/>` +
  Array.from({ length: 14 }, (_, i) => {
    // Fourteen steps of a seventh of pi make one full turn, so the 14 above and the 7 here have to
    // change together. An even count also lets the two colours and sizes alternate without two
    // equal neighbours where the circle closes.
    const angle = (i * Math.PI) / 7;
    return place(
      effects.puff(i % 2 ? '#b8b3ee' : '#9a96e6'),
      Math.cos(angle) * 98,
      Math.sin(angle) * 42,
      i % 2 ? 0.5 : 0.62,
    );
  }).join('') +
  `<ellipse rx="66" ry="27" fill="none" stroke="#d9d4ff" stroke-width="5"/>`;

/**
 * The -1 flips the fish from left to right, so it faces the other way from how fish draws it.
 */
const koi = () => place(enlarge(fish('#f58aa0', '#fff1e8'), 1.7), 0, 0, [-1, 1]);

/**
 * Shared by the crown, the geyser, the whirl and the seaWave entry, which keeps them one water.
 */
const WATER = '#7fcfe6';
/**
 * Five jets rise from a common base, the middle one highest at y -82. The paler inner shape stays
 * low, so the jets keep the darker colour.
 */
const crown = () =>
  shape(
    'M-82 40 Q-100 -10 -92 -34 Q-76 -8 -62 -8 Q-62 -46 -42 -66 Q-36 -26 -20 -20 Q-14 -60 4 -82 Q14 -52 20 -20 Q38 -30 46 -62 Q64 -40 62 -8 Q80 -14 94 -36 Q98 -4 82 40 Q0 66 -82 40z',
    WATER,
  ) +
  shape(
    'M-70 36 Q-70 8 -58 12 Q-42 4 -36 0 Q-20 14 0 0 Q22 14 38 2 Q54 14 62 10 Q70 20 70 36 Q0 54 -70 36z',
    '#d9f6fb',
    0,
  );

/**
 * The foam repeats the column's upper edge point for point, from (-58, -74) to (56, -74), and then
 * closes with its own scalloped lower edge. If one outline moves, the other has to follow, or blue
 * shows above the foam.
 */
const geyser = () =>
  shape(
    'M-34 96 Q-24 20 -44 -44 Q-66 -52 -58 -74 Q-40 -92 -22 -80 Q-4 -104 18 -84 Q42 -96 56 -74 Q66 -50 42 -42 Q24 20 36 96 Q0 110 -34 96z',
    WATER,
  ) +
  shape(
    'M-58 -74 Q-40 -92 -22 -80 Q-4 -104 18 -84 Q42 -96 56 -74 Q64 -54 44 -44 Q24 -56 6 -42 Q-20 -56 -40 -44 Q-64 -52 -58 -74z',
    '#f2fcff',
  ) +
  line('M-14 -24 Q-4 30 -14 84 M14 -20 Q8 30 16 70', 7, '#d9f6fb');

/**
 * A single line winds inwards from (-88, 4) to (2, 10). Its turns are wider than they are high, to
 * match the ellipses beneath.
 */
const whirl = () =>
  ellipse(0, 0, 116, 54, '#4fa9cf', 3.4) +
  ellipse(0, 2, 104, 45, WATER, 0) +
  line(
    'M-88 4 Q-70 -34 6 -34 Q78 -30 74 4 Q66 28 2 26 Q-52 22 -46 0 Q-36 -18 4 -16 Q38 -14 32 4 Q20 14 2 10',
    8,
    '#f2fcff',
  );

/**
 * The pink shade is moved to the lower right but stays inside: its far edge is about 8.5 + 15 =
 * 23.5 from the centre, against a radius of 26. The gleam lies opposite.
 */
const pearl = () =>
  circle(0, 0, 26, '#fdf1fb') + circle(6, 6, 15, '#f6d3e8', 0) + ellipse(-9, -10, 7, 5, '#ffffff', 0);

/** What the later heroes call for help, drawn around 0, 0. */
export const spiritSprites = {
  chilliWheel: { size: 210, drawn: chilliWheel },
  hotOven: { size: 150, drawn: () => enlarge(oven({ colour: '#e4604c', trim: '#8a2f26' }), 1.5) },
  bell: { size: 170, drawn: bell },
  taiji: { size: 250, drawn: taiji },
  zither: { size: 210, drawn: zither },
  soundArc: { size: 190, drawn: soundArc },
  soundGround: { size: 250, drawn: soundGround },
  violetRing: { size: 250, drawn: () => groundRing('#8f6ad8', '#eadcff') },
  sword: { size: 230, drawn: sword },
  crescent: { size: 200, drawn: crescent },
  swordArray: { size: 250, drawn: swordArray },
  blueRing: { size: 250, drawn: () => groundRing('#5f97dc', '#eaf7ff') },
  frog: { size: 170, drawn: frog },
  pond: { size: 250, drawn: pond },
  foxHead: { size: 190, drawn: foxHead },
  foxRun: { size: 250, drawn: foxRun },
  paw: { size: 130, drawn: paw },
  foxGround: { size: 270, drawn: foxGround },
  koi: { size: 160, drawn: koi },
  crown: { size: 210, drawn: crown },
  geyser: { size: 220, drawn: geyser },
  whirl: { size: 250, drawn: whirl },
  pearl: { size: 60, drawn: pearl },
  seaWave: { size: 230, drawn: () => breaker(WATER, '#f2fcff') },
} satisfies Record<string, { size: number; drawn: () => string }>;
