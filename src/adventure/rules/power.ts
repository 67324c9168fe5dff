import type { EquipInfo } from '../../account/save/AdventureInfo';
import { GlobalConfigData } from '../../tables/GlobalConfigData';

/** One number for how much a piece is worth in battle. */
export function equipPower({ baseAtt1, baseAtt2, secondAttList, creatSpeed }: EquipInfo): number {
  const weights = GlobalConfigData.getG_SuperAtt();
  const extra = secondAttList.reduce((sum, { key, value }) => {
    const weight = weights.get(key);
    return weight ? sum + value / weight : sum;
  }, 0);
  return Math.floor(((2.5 * baseAtt1 + baseAtt2) * (1 + 0.0005 * extra)) / creatSpeed);
}
