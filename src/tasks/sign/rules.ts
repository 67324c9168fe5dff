import type { SaveSign } from '../../account/save/tasks';
import { GameEvent } from '../../core/GameEvent';
import { StringUtil } from '../../core/StringUtil';
import { services } from '../../core/services';
import { now } from '../../engine/services/wallClock';

/** The player has not signed in today. */
export const signInWaits = ({ signTime }: SaveSign): boolean => signTime < StringUtil.getCurDayInitTime();

/** Days count from 1 on; the adverts' list holds their places, from 0 on. */
export const isToday = (sign: SaveSign, day: number): boolean => day === sign.dayNum && signInWaits(sign);

export const isExtraTaken = ({ adGetDayList }: SaveSign, day: number): boolean =>
  adGetDayList.includes(day - 1);

/** An advert's reward can be had from its day on. */
export const isExtraOpen = (sign: SaveSign, day: number): boolean =>
  (day < sign.dayNum || isToday(sign, day)) && !isExtraTaken(sign, day);

/** Ticks today off; the next day can be claimed tomorrow. */
export function signIn(sign: SaveSign): void {
  sign.dayNum++;
  sign.signTime = now();
  services.message.dispatchEvent(GameEvent.RefershSign);
}
