import type { ShopkeeperSkill } from '../core/enums/ShopkeeperSkill';
import { numberList } from '../tables/lists';
import { ShopKeeperConfigData } from '../tables/ShopKeeperConfigData';
import { neighbours } from './neighbours';

/** The numbers of a shopkeeper's skill while that skill is in force, else none. */
export function keeperSkillNumbers(skill: ShopkeeperSkill): number[] {
  if (!neighbours.game.skillList.includes(skill)) return [];
  const keeper = ShopKeeperConfigData.getAllData().find(({ skillType }) => skillType === skill);
  return numberList(keeper?.skillTypeValue ?? '');
}

/** The value of a skill that has only one; 0 while it is not in force. */
export const keeperSkill = (skill: ShopkeeperSkill): number => keeperSkillNumbers(skill)[0] ?? 0;
