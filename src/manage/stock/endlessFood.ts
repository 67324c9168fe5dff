import type { SaveUser } from '../../account/save/SaveUser';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { GlobalConfigData } from '../../tables/GlobalConfigData';

const minutesRow = 12;

/** How many adverts a day let the kitchen cook without materials. */
export const endlessFoodUses = 10;

export const endlessFoodLeft = ({ unlimitUseNum }: SaveUser): number => endlessFoodUses - unlimitUseNum;

/** Minutes an advert. */
export const endlessFoodMinutes = (): number => Number(GlobalConfigData.getDataById(minutesRow)!.value);

/** After an advert; the time comes on top of what is left. */
export function cookWithoutFood(user: SaveUser): void {
  user.unlimitFoodTime += 60 * endlessFoodMinutes();
  user.unlimitUseNum++;
  services.message.dispatchEvent(GameEvent.RefreshStallPoorFood);
}
