/*
 * Builds a head from a `Look` as separate strings, so that a body can be slipped in behind the
 * face and the expression changed without redrawing the rest. `head` joins them in the order that
 * the layers need: back hair, face, expression, front. Each part is centred on 0, 0, so no part
 * needs to be moved. A muzzle switches several parts at once, from ears to mouth.
 */
import { circle, ellipse, INK, line, palette, shade, shape } from '../kit/ink';
import { backHair, frontHair } from './hair';
import { hats } from './hats';
import type { Look, Mood } from './Look';

/** A head in layers, from back to front; between `back` and `face` there is room for the body. */
export interface HeadLayers {
  back: string;
  /** The skin with its ears and cheeks. */
  face: string;
  /** Eyes and mouth. */
  expression(mood: Mood): string;
  /** Hair over the forehead, beard, glasses and hat. */
  front: string;
}

/** The head is round 0, 0 and 56 points wide. */
export function headLayers(look: Look): HeadLayers {
  // Defaults apply only to fields that are undefined. `hats` must have an entry for 'none' too, as
  // the chosen entry is always called.
  const { hair, back = 'none', front = 'swept', hat = 'none', skin = palette.skin, trim, muzzle } = look;
  // With a muzzle, the round ears, the front hair and the mouth are left out; a snout takes the
  // mouth's place, and only the eyes still follow the mood.
  const ears = muzzle ? '' : circle(-26, 4, 6, skin, 2.6) + circle(26, 4, 6, skin, 2.6);
  return {
    back: backHair(back, hair, trim),
    face:
      ears +
      shape('M0 -27 Q28 -27 28 1 Q28 26 0 26 Q-28 26 -28 1 Q-28 -27 0 -27z', skin) +
      (muzzle ? ellipse(0, 13, 15, 10, muzzle, 0) : '') +
      ellipse(-18, 13, 5, 3.2, palette.blush, 0) +
      ellipse(18, 13, 5, 3.2, palette.blush, 0),
    expression: (mood) => (muzzle ? snout() : '') + eyes(mood) + (muzzle ? '' : mouth(mood)),
    front:
      (muzzle ? '' : frontHair(front, hair)) +
      beard(look) +
      (look.glasses ? glasses() : '') +
      hats[hat](look.hatColour ?? trim),
  };
}

/** The whole head, without a body. */
export function head(look: Look, mood: Mood = look.mood ?? 'happy'): string {
  const { back, face, expression, front } = headLayers(look);
  return back + face + expression(mood) + front;
}

/**
 * Both glints sit 1.2 to the right of their eye's middle and 2 above it, as if lit from one side.
 * Happy and sleepy eyes are closed arcs without dots: the first bends up, the second down.
 */
function eyes(mood: Mood): string {
  const dots =
    ellipse(-10, 4, 3.6, 5, INK, 0) +
    ellipse(10, 4, 3.6, 5, INK, 0) +
    circle(-8.8, 2, 1.4, '#fff', 0) +
    circle(11.2, 2, 1.4, '#fff', 0);
  switch (mood) {
    case 'happy':
      return line('M-15 6 q4.500 -7 9 0 M6 6 q4.500 -7 9 0', 3);
    case 'open':
      return dots;
    case 'cool':
      return dots + line('M-17 -3 L-6 -1 M17 -3 L6 -1', 3);
    case 'sleepy':
      return line('M-15 4 q4.500 5 9 0 M6 4 q4.500 5 9 0', 3);
    case 'angry':
      return dots + line('M-17 -5 L-5 0 M17 -5 L5 0', 3.5);
  }
}

/**
 * Open, cool and sleepy share the last small smile.
 */
function mouth(mood: Mood): string {
  if (mood === 'happy') return shape('M-6 13 q6 9 12 0z', '#c5443a', 2.2);
  if (mood === 'angry') return line('M-5 17 q5 -5 10 0', 2.6);
  return line('M-4 14 q4 4 8 0', 2.4);
}

function snout(): string {
  return ellipse(0, 10, 4, 3, '#6d3f3c', 0) + line('M0 12 Q-1 17 -6 16 M0 12 Q1 17 6 16', 2.4);
}

function beard({ beard: kind, hair }: Look): string {
  switch (kind) {
    case 'moustache':
      return shape('M0 11 Q-8 8 -14 15 Q-6 17 0 14 Q6 17 14 15 Q8 8 0 11z', hair, 2);
    case 'goatee':
      return line('M-10 12 Q-4 9 0 12 Q4 9 10 12', 3, hair) + shape('M-5 20 Q0 17 5 20 L0 34z', hair, 2.2);
    case 'long':
      // This beard covers y 9 to 44 and is painted over the expression, so it hides the usual
      // mouth and brings its own, which stays the same in every mood.
      return (
        shape('M-20 9 Q-14 12 0 10 Q14 12 20 9 Q20 34 0 44 Q-20 34 -20 9z', hair, 2.6) +
        line('M-6 22 Q-4 32 0 37 M7 21 Q7 28 4 33', 2.2, shade(hair)) +
        shape('M-5 14 q5 6 10 0z', '#c5443a', 2)
      );
    default:
      return '';
  }
}

function glasses(): string {
  const round = (x: number) =>
    `<circle cx="${x}" cy="4" r="8.500" fill="#fff" fill-opacity=".35" stroke="${INK}" stroke-width="2.600"/>`;
  // Lenses of radius 8.5 at 10.5 from the middle leave a gap from -2 to 2, which the bridge fills.
  // They are mostly transparent, so the eyes beneath still show.
  return round(-10.5) + round(10.5) + line('M-2 3 H2', 2.6);
}
