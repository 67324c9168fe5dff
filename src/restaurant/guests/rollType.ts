import { smc } from '../../account/smc';
import { random } from '../../engine/services/random';
import { GlobalConfigData } from '../../tables/GlobalConfigData';
import { GuestType } from './GuestModelComp';

/** Who the next guest is, by its running number. The beggar and the gold boy come a few times a day. */
export function rollType(id: number): GuestType {
  const { mainTaskId, beggarFinishNum, goldBoyFinishNum } = smc.account.AccountModel.usr;
  const comes = ([fromTask, every, chance, , most]: number[], today: number): boolean =>
    mainTaskId >= fromTask && today < most && id % every === 0 && random() <= chance;
  if (comes(GlobalConfigData.getSpecailGuestData(), beggarFinishNum)) return GuestType.Special;
  if (comes(GlobalConfigData.getGoldBoyData(), goldBoyFinishNum)) return GuestType.GoldBoy;
  return GuestType.Normal;
}
