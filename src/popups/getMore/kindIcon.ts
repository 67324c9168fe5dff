import { DropType } from '../../core/enums/DropType';
import { GameResPath } from '../../goods/GameResPath';

/** The picture of a kind as a whole, with its bundle. Chefs have only pictures of their own: a hat stands for all. */
export function kindIcon(kind: DropType): [path: string, bundle: string] {
  if (kind === DropType.chefShard || kind === DropType.chefSkin) return ['texture/icon/chef', 'home'];
  return [GameResPath.getDropIcByType(kind), 'game'];
}
