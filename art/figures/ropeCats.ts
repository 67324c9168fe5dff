/*
 * Builds one skeleton that serves two cats at a rope: the servant drawn from behind and the looter
 * from the front. Each animation names the slots it shows and whether they take their `back` or
 * `front` picture, while both move the same bones. The slot list puts the far paws first and the
 * near paws last, and a slot's bone is its name up to the hyphen, so `paws-far` and `paws-near`
 * both hang on `paws`.
 */
import type { SkeletonData } from '../../src/engine/scene/skeleton/SkeletonData';
import type { Figure } from '../kit/Figure';
import { cord, ellipse, line, mirrored, mix, place, shape } from '../kit/ink';
import { animation, sway, swing } from './kit/motion';

const path = 'spine/territoryCat/territoryCat';
/**
 * Parts are drawn around 0, 0 and must stay within 45 points of it on every side to fit their
 * square picture.
 */
const size = 90;
/** Servants are ginger, looters are grey and masked. */
const servant = { coat: '#f6a94e', belly: '#fff3dc', scarf: '#d9483b' };
const looter = { coat: '#8d97b0', belly: '#e8ebf2', scarf: '#4f5a78' };
type Coat = typeof servant;

/**
 * The left ear alone is written out. Its base reaches down to y -4, which the skull hides because
 * both heads draw it after the ears.
 */
const ears = (coat: string) => mirrored(shape('M-23 -4 L-25 -29 L-7 -19z', coat));
const skull = 'M-25 0 q0 -21 25 -21 q25 0 25 21 q0 18 -25 18 q-25 0 -25 -18z';

function headFront({ coat, belly }: Coat): string {
  // The mask goes over the coat and the pale snout but under the eyes, which would vanish if it
  // came later.
  const mask = `<path d="M-24 -6 q24 -9 48 0 l-1 10 q-9 5 -16 0 q-7 -3 -14 0 q-7 5 -16 0z" fill="#3f4660"/>`;
  return (
    ears(coat) +
    shape(skull, coat) +
    ellipse(0, 8, 11, 7, belly, 0) +
    mask +
    mirrored(ellipse(-10, -1, 4.6, 5, '#ffffff', 0) + ellipse(-9.4, 0, 2.6, 3.4, '#3b2417', 0)) +
    line('M-16 -9 l10 3 M16 -9 l-10 3', 2.6) +
    ellipse(0, 5, 2.6, 2, '#d97d6b', 0) +
    line('M-5 11 h10 M-2 11 v3 M2 11 v3', 2)
  );
}

function headBack({ coat }: Coat): string {
  const dark = mix(coat, -0.22);
  const stripes = `<path d="M0 -19 v13 M-8 -17 v9 M8 -17 v9" stroke="${dark}" stroke-width="4" stroke-linecap="round"/>`;
  return ears(coat) + shape(skull, coat) + stripes;
}

const trunk = (coat: string) => shape('M-19 20 q-6 -34 19 -38 q25 4 19 38 q-19 7 -38 0z', coat);
const feet = (coat: string) => mirrored(ellipse(-11, 21, 9, 6, coat));

function bodyFront({ coat, belly, scarf }: Coat): string {
  return (
    trunk(coat) +
    ellipse(0, 6, 10, 13, belly, 0) +
    feet(coat) +
    shape('M-18 -15 q18 9 36 0 l-2 9 q-16 7 -32 0z', scarf, 2.4)
  );
}

/**
 * Feet come before the trunk here, so the body hides their upper part; `bodyFront` adds them after
 * the trunk to bring them forward.
 */
function bodyBack({ coat, scarf }: Coat): string {
  return feet(coat) + trunk(coat) + shape('M-18 -15 q18 8 36 0 l-2 9 q-16 7 -32 0z', scarf, 2.4);
}

const tail = ({ coat }: Coat) => cord('M0 10 q16 4 15 -12 q-1 -11 8 -14', 13, 7.5, coat);
const paws = ({ coat }: Coat) => mirrored(shape('M-17 13 q-11 -12 6 -22 q12 -3 11 7 q-9 2 -7 14z', coat));

/**
 * These keys are the names the skins ask for through `picture`, so renaming one here means
 * renaming it there too.
 */
const parts: Record<string, string> = {
  tail: tail(servant),
  bodyBack: bodyBack(servant),
  headBack: headBack(servant),
  pawsBack: paws(servant),
  bodyFront: bodyFront(looter),
  headFront: headFront(looter),
  pawsFront: paws(looter),
};

const picture = (name: string) => `${path}/${name}`;

const pull = 0.9;
/**
 * Shared by both cats. The scale pairs trade width for height: 1.05 by 0.93 and 0.97 by 1.05 keep
 * the area within about 2.5 percent of the drawn one. The heads swing the opposite way to the
 * body, which offsets its tilt.
 */
const heave = { rotate: swing(pull, -4, 4), scale: sway(pull, [1.05, 0.93], [0.97, 1.05], { rounds: 2 }) };

/** Both pull with all their weight: "opposite" is seen from behind, "front" looks at the player. */
const data: SkeletonData = {
  bones: [
    { name: 'cat' },
    { name: 'body', parent: 'cat', y: 4 },
    { name: 'tail', parent: 'body', x: 8, y: 12 },
    { name: 'paws', parent: 'body', y: 36 },
    { name: 'head', parent: 'body', y: 52 },
  ],
  slots: ['paws-far', 'body', 'tail', 'head', 'paws-near'].map((name) => ({
    name,
    bone: name.replace(/-.*/, ''),
  })),
  skins: {
    default: {
      'paws-far': { back: { picture: picture('pawsBack'), y: 22 } },
      body: {
        back: { picture: picture('bodyBack'), y: 22 },
        front: { picture: picture('bodyFront'), y: 22 },
      },
      tail: { back: { picture: picture('tail') } },
      head: { back: { picture: picture('headBack') }, front: { picture: picture('headFront') } },
      'paws-near': { front: { picture: picture('pawsFront'), y: -16 } },
    },
  },
  animations: {
    opposite: animation(pull, {
      slots: { 'paws-far': 'back', body: 'back', tail: 'back', head: 'back' },
      bones: { body: heave, tail: { rotate: swing(pull, -14, 16) }, head: { rotate: swing(pull, 4, -4) } },
    }),
    front: animation(pull, {
      slots: { body: 'front', head: 'front', 'paws-near': 'front' },
      bones: {
        body: heave,
        head: { rotate: swing(pull, 5, -5) },
        paws: { move: sway(pull, [0, -2], [0, 3], { rounds: 2 }) },
      },
    }),
  },
};

export function figures(): Figure[] {
  // Moving a part by 45, 45 brings its own 0, 0 to the middle of the picture.
  const pictures = Object.entries(parts).map(([name, svg]) => ({
    bundle: 'game' as const,
    path: picture(name),
    width: size,
    height: size,
    svg: place(svg, size / 2, size / 2),
    group: path,
  }));
  return [{ path, data, pictures }];
}
