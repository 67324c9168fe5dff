import { copperWorth } from '../../account/copperWorth';
import { smc } from '../../account/smc';
import { CommonRewardData } from '../../core/CommonRewardData';
import { DropType } from '../../core/enums/DropType';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { GlobalConfigData } from '../../tables/GlobalConfigData';

/** What the gold boy gives at the shop's present level. */
export function goldBoyCopper(): number {
  return GlobalConfigData.getGoldBoyData()[3] * copperWorth(smc.account.AccountModel.map);
}

/** The player has watched the advert, and gets the copper even if the boy has gone meanwhile. */
export function takeGoldBoyCopper(): void {
  smc.account.AccountModel.usr.goldBoyFinishNum++;
  const reward = [new CommonRewardData(DropType.copper, 0, goldBoyCopper())];
  services.gui.open(UIID.CommonRewardGetView, { reward, callback: null });
}
