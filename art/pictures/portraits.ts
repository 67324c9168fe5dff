/*
 * Makes still pictures of people out of their animated figures: whole cards, round heads and torn
 * shards. pictures() indexes the figures by path, builds each person once with standing(), and
 * hands that same drawing to the framing helpers. The tables of people decide who gets which
 * pictures, and their ids and spine names form the paths on both sides.
 */
import { rarities } from '../icons/rarity';
import type { Figure } from '../kit/Figure';
import { clip, ellipse, mix, place, rect, shape } from '../kit/ink';
import type { Picture } from '../kit/Picture';
import { standing } from '../kit/standing';
import { peopleOf } from '../kit/tables';

function picture(path: string, width: number, height: number, svg: string): Picture {
  return { bundle: 'game', path: `texture/${path}`, width, height, svg };
}

/** The whole person, for cards that bring their own frame. */
const card = (path: string, person: string) => picture(path, 176, 176, place(person, 82, 161, 1.08));

/** The middle of a standing person's head lies this far above the feet. */
const HEAD = 66;

/** The head in a round field. */
function medal(path: string, person: string, field: string): Picture {
  // Two half arcs make a circle of radius 45 around 48,48. The feet land at 53 + 66 * 0.92 =
  // 113.7, below the 96 high picture, so the head's middle sits at 53 and the clip cuts off the
  // body.
  const round = 'M3 48 a45 45 0 1 0 90 0 a45 45 0 1 0 -90 0';
  const inside = rect(0, 0, 96, 96, 0, field, 0) + place(person, 49, 53 + HEAD * 0.92, 0.92);
  return picture(path, 96, 96, clip(round, inside) + ellipse(48, 48, 45, 45, 'none'));
}

/** A piece torn from a cook's picture: collect enough and he comes. */
function shard(path: string, person: string, colour: string): Picture {
  const torn = 'M14 16 L40 8 L56 14 L88 10 L84 40 L92 56 L82 88 L52 82 L36 92 L10 80 L16 54 L6 38z';
  const inside = rect(0, 0, 100, 100, 0, mix(colour, 0.45), 0) + place(person, 50, 54 + HEAD * 0.88, 0.88);
  // The darker shape with the wide line lies underneath, and the outline is drawn once more at the
  // end because the clipped picture covers the inner half of the first line.
  return picture(
    path,
    100,
    100,
    shape(torn, mix(colour, -0.2), 5) + clip(torn, inside) + shape(torn, 'none'),
  );
}

export function pictures(figures: Figure[]): Picture[] {
  // If two figures share a path, the later one wins.
  const byPath = new Map(figures.map((figure) => [figure.path, figure]));
  // Paths without a figure drop out here, so standing() may get fewer figures than were asked for,
  // or none.
  const person = (...paths: string[]) => standing(...paths.flatMap((path) => byPath.get(path) ?? []));
  return [
    ...peopleOf('Guest').flatMap(([id, { type }]) => {
      if (type !== 1) return [];
      const guest = person(`spine/guest/${id}/guest_${id}`);
      return [card(`guestIcon/guest_${id}`, guest), medal(`guestHead/gk_${id}`, guest, '#ffe3b8')];
    }),
    ...peopleOf('Chef').flatMap(([id, { facilitieId, spineName, rank }]) => {
      const folder = `spine/chef/${facilitieId}/${spineName}/${spineName}`;
      // A cook consists of two figures, and the lower one is passed first.
      const chef = person(`${folder}_down`, `${folder}_up`);
      // Ranks count from 1 while the list counts from 0: rank 1 takes rarities[0]. Number() also
      // accepts a rank that is stored as text.
      const colour = rarities[Number(rank) - 1];
      return [
        card(`chefSkinIcon/${id}`, chef),
        medal(`chefSkinHeadIc/${id}`, chef, mix(colour, 0.5)),
        medal(`adventureViewMain/head/${id}`, chef, mix(colour, 0.5)),
        shard(`chefSkinChipIcon/sp_${id}`, chef, colour),
      ];
    }),
    ...peopleOf('AdventureMasters').map(([id, { spineName }]) =>
      card(`masterIc/am_master${id}`, person(`spine/am_master/${spineName}`)),
    ),
    ...peopleOf('Shopkeeper').map(([id, { spineName }]) =>
      card(`keeperIcon/shopkeeper_${id}`, person(`spine/${spineName}/${spineName}`)),
    ),
  ];
}
