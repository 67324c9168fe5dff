import { AttConfigData } from '../tables/AttConfigData';
import { TreasureConfigData } from '../tables/TreasureConfigData';
import type { AccountModelComp } from './AccountModelComp';

/** Which bonus of the restaurant each kind of attribute is. */
const bonuses = {
  3: 'cookingTimeReduce',
  5: 'treasureTfSpeedAdd',
  12: 'treasureShopAdd',
  13: 'cutfoodTimeReduce',
  14: 'washTimeReduce',
  15: 'heartAdd',
  16: 'copperDouble',
  17: 'waitTimeAdd',
} as const;

const restaurant = 1;

/** The treasures of the adventure use the same numbers for attributes of the hero: they are left out. */
export function refreshTreasureBonuses(account: AccountModelComp): void {
  for (const { id, isUnlock, level } of account.map.saveTreasure) {
    const row = TreasureConfigData.getDataById(id);
    if (!isUnlock || row?.type !== restaurant) continue;
    const att = AttConfigData.getAttData(row.starAttId, level);
    const bonus = att && bonuses[Number(att.attType) as keyof typeof bonuses];
    if (bonus) account[bonus] = Number(att.typeValue);
  }
}
