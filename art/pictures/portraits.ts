import { readFileSync } from 'node:fs';
import { rarities } from '../icons/rarity';
import { clip, ellipse, mix, place, rect, shape } from '../kit/ink';
import type { Picture } from '../kit/Picture';
import { head } from '../people/head';
import type { Look } from '../people/Look';
import { chefs, guests, keepers, masters } from '../people/looks';
import { portrait } from '../people/portrait';

const each = (looks: Record<number, Look>, draw: (look: Look, id: number) => Picture[]) =>
  Object.entries(looks).flatMap(([id, look]) => draw(look, Number(id)));

function picture(path: string, width: number, height: number, svg: string): Picture {
  return { bundle: 'game', path: `texture/${path}`, width, height, svg };
}

/** A bust that stands free, for cards that bring their own frame. */
const bust = (path: string, look: Look) => picture(path, 130, 150, place(portrait(look), 65, 79, 1.1));

/** A head in a round field. */
const medal = (path: string, look: Look, field: string) =>
  picture(
    path,
    96,
    96,
    clip(
      'M3 48 a45 45 0 1 0 90 0 a45 45 0 1 0 -90 0',
      rect(0, 0, 96, 96, 0, field, 0) + place(portrait(look), 48, 56, 0.94),
    ) + ellipse(48, 48, 45, 45, 'none'),
  );

/** A corner torn from a chef's picture: collect enough and he comes. */
function shard(look: Look, colour: string): string {
  const torn = 'M14 16 L40 8 L56 14 L88 10 L84 40 L92 56 L82 88 L52 82 L36 92 L10 80 L16 54 L6 38z';
  return (
    shape(torn, mix(colour, -0.2), 5) +
    clip(torn, rect(0, 0, 100, 100, 0, mix(colour, 0.45), 0) + place(head(look), 50, 56, 0.92)) +
    shape(torn, 'none')
  );
}

export function pictures(): Picture[] {
  const ranks: Record<string, { rank: number }> = JSON.parse(
    readFileSync(new URL('../../assets/config/game/Chef.json', import.meta.url), 'utf8'),
  );
  return [
    ...each(guests, (look, id) => [
      bust(`guestIcon/guest_${id}`, look),
      medal(`guestHead/gk_${id}`, look, mix(look.robe, 0.55)),
    ]),
    ...each(chefs, (look, id) => {
      const colour = rarities[(ranks[id]?.rank ?? 1) - 1];
      return [
        bust(`chefSkinIcon/${id}`, look),
        medal(`chefSkinHeadIc/${id}`, look, mix(colour, 0.5)),
        medal(`adventureViewMain/head/${id}`, look, mix(colour, 0.5)),
        picture(`chefSkinChipIcon/sp_${id}`, 100, 100, shard(look, colour)),
      ];
    }),
    ...each(masters, (look, id) => [bust(`masterIc/am_master${id}`, look)]),
    ...each(keepers, (look, id) => [bust(`keeperIcon/shopkeeper_${id}`, look)]),
  ];
}
