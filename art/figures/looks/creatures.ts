/*
 * Makes two creatures from the same Look parts as the people. The pet gets clothes put together by
 * hand, with body, sleeve and foot all in its coat colour, while the imp wears an ordinary robe.
 * The pet's ear is drawn once for the right side and placed twice, with a horizontal scale of -1
 * and 1, so one edit changes both.
 */
import { circle, ellipse, INK, line, mix, place, shape } from '../../kit/ink';
import { dressed, foot, robe } from '../kit/clothes';
import { fronts } from '../kit/hair';
import { spellbound } from '../kit/hats';
import type { Clothes, Look } from '../kit/Look';

/**
 * Skin, body, sleeve, foot, outer ears and tail all take this colour, and the stripes are mixed
 * from it, so a new coat needs only this line.
 */
const coat = '#f6b25e';
/**
 * Shared by the belly patch, the area around the nose and the curl on the tail, which keeps the
 * pale parts alike.
 */
const belly = '#fff3dc';

/** Fur instead of clothes: paws, a pale belly, a collar with a bell. */
const fur: Clothes = {
  body: dressed(
    coat,
    ellipse(-4, -14, 13, 16, belly, 0) +
      line('M24 -24 l-7 1 M25 -16 l-7 0', 3.4, mix(coat, -0.2)) +
      line('M-13 -36 Q0 -29 13 -36', 5.6, '#d9483b') +
      circle(-3, -31, 4.6, '#f4c04e', 2.2),
  ),
  sleeve: shape(
    'M-10 -38 Q-20 -33 -25.500 -19 Q-26 -11 -20 -10.500 Q-15 -11 -14.500 -16 Q-13 -24 -7 -30z',
    coat,
    2.8,
  ),
  foot: foot(coat),
};

/** XiuXiu, the little beast that brings money: a cat's face, a jade horn, a cloud for a tail. */
export const petLook: Look = {
  skin: coat,
  ears: false,
  hair:
    line('M-7 -91 v8 M0 -92 v9.500 M7 -91 v8', 3.6, mix(coat, -0.22)) +
    line('M26 -66 h-6 M27 -59 h-6 M-27 -66 h5', 3.4, mix(coat, -0.22)),
  face:
    ellipse(-3.5, -50, 12, 8, belly, 0) +
    ellipse(-3.5, -55, 3.2, 2.2, '#d97d6b', 0) +
    line('M-22 -51 l-9 -2 M-22 -47 l-8 2 M15 -51 l9 -2 M15 -47 l8 2', 1.8),
  behind:
    [-1, 1]
      .map((side) =>
        place(
          shape('M8 -88 L25 -109 Q33 -96 29 -76z', coat) +
            shape('M16 -90 L24 -100 Q27 -92 26 -84z', '#ffb6a4', 0),
          0,
          0,
          [side, 1],
        ),
      )
      .join('') +
    shape('M-6 -90 Q-5 -106 3 -113 Q8 -104 7 -90z', '#7cc8b4', 2.6) +
    line('M-3 -97 h8', 1.8, '#4f9a8b'),
  back:
    shape('M14 -12 Q30 -8 34 -22 Q22 -30 32 -40 Q40 -50 50 -40 Q60 -32 52 -20 Q44 0 16 -4z', coat, 2.8) +
    line('M42 -38 q6 3 4 10', 2.6, belly),
  clothes: fur,
};

/** The hopping imps that come for the pet. */
export const impLook: Look = {
  skin: '#c5dcd6',
  cheeks: '#a99be0',
  hair: fronts.drawnUp('#3a3f4c'),
  hat: spellbound(),
  face: shape('M-9 -46 l2.600 4.600 l2 -5z M3 -46.500 l-2 4.600 l-2.400 -4.600z', '#fff', 1.6),
  clothes: robe({
    colour: '#6f5a96',
    trim: '#f4c04e',
    sash: '#4a3d6b',
    pattern:
      circle(-2, -26, 6, '#fff0b8', 1.8) +
      `<path d="M-4.500 -26 h5 M-2 -28.500 v5" stroke="${INK}" stroke-width="1.6"/>`,
  }),
};
