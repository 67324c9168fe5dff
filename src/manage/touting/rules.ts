import type { SaveLanke } from '../../account/save/restaurant';
import { AttractLevelConfigData } from '../../tables/AttractLevelConfigData';

/** Happy guests have brought enough experience, and a further level exists. */
export function canLevelUp({ level, exp }: SaveLanke): boolean {
  const row = AttractLevelConfigData.getDataById(level);
  return !!row && exp >= row.exp && level < AttractLevelConfigData.getAllData().length;
}
