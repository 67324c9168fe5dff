import type { AccountModelComp } from '../../account/AccountModelComp';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { ChefConfigData } from '../../tables/ChefConfigData';
import { ConsumeConfigData } from '../../tables/ConsumeConfigData';
import { GuestConfigData } from '../../tables/GuestConfigData';
import { ShopKeeperConfigData } from '../../tables/ShopKeeperConfigData';
import { ShopKeeperLevelConfigData } from '../../tables/ShopKeeperLevelConfigData';

const firstSpecialGuest = 900;
/** `maxStars` of the shopkeepers who are hired for gold. */
const forGold = 1;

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
export function keepersWait({ map, gold }: AccountModelComp): boolean {
  const { isKeeperWorking, isKeeperResting } = GameMgr.Instance;
  if (!isKeeperWorking && !isKeeperResting) return true;
  const { saveKeeper } = map;
  const level = ShopKeeperLevelConfigData.getDataById(saveKeeper.level);
  if (level && saveKeeper.gold >= level.exp - saveKeeper.exp) return true;
  return ShopKeeperConfigData.getAllData().some(
    ({ id, maxStars, upConsume }) =>
      maxStars === forGold && !saveKeeper.unlockKeeper.includes(id) && gold >= upConsume,
  );
}
