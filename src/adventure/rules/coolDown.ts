import type { EquipInfo } from '../../account/save/AdventureInfo';
import { FightAttEnum } from '../../core/enums/FightAttEnum';
import { AdventureMgr } from './AdventureMgr';

/** Seconds until a piece, worn in this part, can strike again. */
export function coolDown(part: number, { creatSpeed }: EquipInfo): number {
  const faster = AdventureMgr.Instance.getChefAttByEnum(FightAttEnum.creatSpeedAdd_part1 + part - 1);
  return creatSpeed / (1 + faster / 10_000);
}
