import type { AccountModelComp } from '../../account/AccountModelComp';
import { canHire, crewWaits } from '../../manage/keepers/rules';
import { ChefConfigData } from '../../tables/ChefConfigData';
import { ConsumeConfigData } from '../../tables/ConsumeConfigData';
import { GuestConfigData } from '../../tables/GuestConfigData';
import { ShopKeeperConfigData } from '../../tables/ShopKeeperConfigData';

const firstSpecialGuest = 900;

/** A guest's friendship box is full. */
export function guestsWait({ map }: AccountModelComp): boolean {
  return map.guests.some(({ id, level, exp }) => {
    const row = GuestConfigData.getDataById(id);
    return !!row && id < firstSpecialGuest && level < row.maxLevel && exp >= row._expList[level - 1];
  });
}

/** A chef's skin has the chips for its next star. */
export function chefsWait({ map }: AccountModelComp): boolean {
  return map.chefs.some(
    ({ isUnlock, skins }) =>
      isUnlock &&
      skins.some(({ id, startLevel, chips }) => {
        const row = ChefConfigData.getDataById(id);
        const price = row && ConsumeConfigData.getConsumeData(row.upConsume, startLevel + 1);
        return !!price && startLevel < row.maxStars && chips >= Number(price.typeValue);
      }),
  );
}

/** The shopkeepers stand idle, or can be raised or hired. */
export function keepersWait(account: AccountModelComp): boolean {
  return crewWaits(account) || ShopKeeperConfigData.getAllData().some((row) => canHire(account, row));
}
