import type { AccountModelComp } from '../../account/AccountModelComp';
import { isBoxFull, isRegular } from '../../manage/guests/rules';
import { canHire, crewWaits } from '../../manage/keepers/rules';
import { ChefConfigData } from '../../tables/ChefConfigData';
import { ConsumeConfigData } from '../../tables/ConsumeConfigData';
import { ShopKeeperConfigData } from '../../tables/ShopKeeperConfigData';

/** A guest's friendship box is full. */
export function guestsWait({ map }: AccountModelComp): boolean {
  return map.guests.some((guest) => isRegular(guest) && isBoxFull(guest));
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
