import { LocalSetting } from '../../core/enums/LocalSetting';
import { plainItems } from '../../engine/services/plainStore';
import { smc } from '../smc';

/** Who the player is for the server: the signed-in account, before that the device. */
export function playerId(): string {
  return smc.account.AccountModel.map.cloudId || (plainItems.get(LocalSetting.uid) ?? '');
}

export function setDeviceId(id: string): void {
  plainItems.set(LocalSetting.uid, id);
}
