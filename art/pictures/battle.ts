/*
 * Draws everything that flies or flashes in battle, and the particles shared by other screens. The
 * heroes' shots come from crossing two tables, attack styles and gear, so a new entry in either
 * adds a whole row of pictures. The signs in the style table are drawn once, when the module
 * loads; the gear is drawn anew for each style because its colours differ. Battle pictures carry a
 * group and go to the maps bundle, while the particles go to the home bundle without one.
 */
import { fish as fishPiece } from '../food/pieces';
import { knife, oven, pan, spatula, steamerBasket, stewPot } from '../gear/gear';
import * as effects from '../icons/effects';
import { heart } from '../icons/money';
import { sword } from '../icons/signs';
import { cord, enlarge, mix, palette, place } from '../kit/ink';
import type { Picture } from '../kit/Picture';

const { wood, gold, red } = palette;
const GROUP = 'battle';

/** What the heroes throw first: their own sign, by the number of their attack style. */
const thrown: Record<string, { colour: string; sign: string }> = {
  bullet: { colour: '#f0b32e', sign: spatula({ colour: '#dfe6ec', trim: red }) },
  bullet4: { colour: '#e4604c', sign: knife({ colour: '#dfe6ec', trim: red, form: 3 }) },
  bullet5: { colour: '#f4c04e', sign: effects.talisman() },
  bullet6: { colour: '#a583cf', sign: effects.note('#b993e6') },
  bullet7: { colour: '#6a9bd4', sign: place(sword(), 0, 0, 1.05) },
  bullet8: { colour: '#7fb85a', sign: effects.bubble() },
  bullet9: { colour: '#6a6fd0', sign: effects.flame('#6f7ae6') },
  bullet10: { colour: '#ef8fa8', sign: enlarge(fishPiece('#f58aa0', '#fff1e8'), 0.95) },
};

/** Gear flies in its hero's colours: steamer 2, knife 3, oven 4, pan 5, pot 6. */
const flying = { 2: steamerBasket, 3: knife, 4: oven, 5: pan, 6: stewPot };

export function pictures(): Picture[] {
  // Drawings must be centred on 0, 0, because the shift by half the size is added here.
  const picture = (path: string, size: number, svg: string): Picture => ({
    bundle: 'maps',
    path: `texture/battle/${path}`,
    width: size,
    height: size,
    svg: place(svg, size / 2, size / 2),
    group: GROUP,
  });
  // Each style gives its sign at 72 and five pieces of gear at 96, so eight styles make 48
  // pictures. The first style is called bullet for its sign but bullet1 for its gear, giving
  // bullet and bullet1_2, while the fourth gives bullet4 and bullet4_2. Glow, body and trim of the
  // gear all derive from the style's one colour.
  const shots = Object.entries(thrown).flatMap(([name, { colour, sign }]) => [
    picture(name, 72, place(sign, 0, 0, 0.68)),
    ...Object.entries(flying).map(([part, draw]) =>
      picture(
        `${name === 'bullet' ? 'bullet1' : name}_${part}`,
        96,
        effects.glow(48, mix(colour, 0.3)) + place(draw({ colour, trim: mix(colour, -0.35) }), 0, 0, 0.82),
      ),
    ),
  ]);
  // Scales follow the picture sizes: the critical hit is 1.3 times as large on 130 units as the
  // hit on 100. The shockwave's wide faint ring reaches 70 + 6 = 76, inside its half size of 80.
  return [
    ...shots,
    picture('monsterBullet2', 56, place(cord('M-30 24 L28 -26 M-20 32 L36 -18', 9, 4, wood), 0, 0, 0.68)),
    picture('monsterBullet3', 56, place(effects.flame('#e2402f'), 0, 0, 0.62)),
    picture('monsterBullet6', 56, place(effects.bubble('#b7e28a'), 0, 0, 0.7)),
    picture('monsterBullet7', 56, place(effects.ice(), 0, 0, 0.62, 90)),
    picture('hit', 100, effects.burst('#f7803a', '#ffe08a')),
    picture('criticalHit', 130, place(effects.burst(red, '#ffc53a'), 0, 0, 1.3)),
    picture('slash', 120, place(effects.slash(gold), 0, 0, 1.2)),
    picture('slashBlue', 120, place(effects.slash('#8fc4f0'), 0, 0, 1.2)),
    picture('flame', 100, effects.flame()),
    picture('blueFlame', 100, effects.flame('#6f7ae6')),
    picture('ice', 100, effects.ice()),
    picture('bubble', 80, effects.bubble()),
    picture('note', 72, effects.note('#b993e6')),
    picture('talisman', 88, effects.talisman()),
    picture('sword', 100, sword()),
    picture('dizzy', 96, effects.dizzy()),
    picture('heal', 56, place(heart('#7fcf85'), 0, 0, 0.6)),
    picture(
      'shockwave',
      160,
      `<circle r="70" fill="none" stroke="#fff" stroke-width="12" opacity=".45"/><circle r="70" fill="none" stroke="#fff" stroke-width="5"/>`,
    ),
    ...general(),
  ];
}

/** Particles for every screen; white ones are tinted where they are used. */
function general(): Picture[] {
  const particle = (name: string, size: number, svg: string): Picture => ({
    bundle: 'home',
    path: `texture/effect/${name}`,
    width: size,
    height: size,
    svg: place(svg, size / 2, size / 2),
  });
  // The radii are tied to the sizes: the glow's 64 is exactly half of 128, while rays and sparkle
  // stay 2 and 1 units short of their edges. Enlarging one without its size would let the
  // picture's edge cut it.
  return [
    particle('glow', 128, effects.glow(64)),
    particle('rays', 320, effects.rays(158)),
    particle('sparkle', 40, effects.sparkle(19)),
    particle('puff', 88, effects.puff()),
  ];
}
