/*
 * Gives each activity its title picture and the line that tells how long it still runs or that it
 * is over.
 */
import { smc } from '../../account/smc';
import { StringUtil } from '../../core/StringUtil';
import { services } from '../../core/services';
import { Activity, timeLeft } from './activities';

/** The pictures of their titles. */
export const titles: Readonly<Record<Activity, string>> = {
  [Activity.GamePass]: 'tongxingzheng1',
  [Activity.TopUp]: 'zi17',
  [Activity.SevenDays]: 'qiri_biaoti',
};

export function endTime(activity: Activity): string {
  const left = timeLeft(smc.account.AccountModel.map, activity);
  // At 0 or below, the text for an ended activity takes the place of the time.
  return left > 0
    ? services.language.getLangByID('product.endTime', StringUtil.formatTime(left))
    : services.language.getLangByID('activity.over');
}
