import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { appLife } from '../../engine/services/appLife';
import { HttpError, HttpEvent } from '../../engine/services/HttpRequest';
import { SaveOrder } from '../save/offers';
import { readSave } from '../save/readSave';
import type { SaveUserData } from '../save/SaveUserData';
import { serializeSave } from '../save/serializeSave';
import { hideWaiting, showWaiting } from '../sdk/waiting';
import { smc } from '../smc';

const digest = (text: string): string => bytesToHex(sha256(utf8ToBytes(text)));

/** The texts that tell the player why the cloud did not do what was asked. */
const reasons: Record<HttpEvent, string> = {
  [HttpEvent.NO_NETWORK]: 'common.net_fail',
  [HttpEvent.TIMEOUT]: 'common.net_timeout',
  [HttpEvent.UNKNOWN_ERROR]: 'common.net_busy',
  [HttpEvent.REFUSED]: 'common.login_expired',
};

/** Says how it went, and covers the game meanwhile. `work` answers the text's key. */
async function withWord(work: () => Promise<string | null>): Promise<void> {
  showWaiting();
  let word: string | null;
  try {
    word = await work();
  } catch (error) {
    console.error('The cloud could not be used', error);
    word = error instanceof HttpError ? reasons[error.event] : 'common.net_busy';
  }
  hideWaiting();
  if (word) services.gui.toast(word, true);
}

/** Ties the saved game to the account that the host signed in. */
export function bindAccount(identity: string): Promise<void> {
  return withWord(async () => {
    const { uid, time } = await services.http.post('identification', { identity });
    if (!uid) return 'common.login_fail';
    const { map } = smc.account.AccountModel;
    map.cloudId = String(uid);
    map.uploadTime = Number(time) || 0;
    services.message.dispatchEvent(GameEvent.RefreshOtherLoadingShow, map.uploadTime);
    return null;
  });
}

export function uploadSave(): Promise<void> {
  return withWord(async () => {
    const { map } = smc.account.AccountModel;
    const archive = serializeSave(map);
    const form = { uid: map.cloudId, archive, digest: digest(archive) };
    const { time } = await services.http.post('userArchive', form);
    map.uploadTime = Number(time) || 0;
    services.message.dispatchEvent(GameEvent.RefreshOtherLoadingShow, map.uploadTime);
    return 'setting.upSuccess';
  });
}

/** Takes the cloud's copy in place of this game, once it has proved whole, and begins again with it. */
export function downloadSave(): Promise<void> {
  return withWord(async () => {
    const account = smc.account.AccountModel;
    const answer = await services.http.post('getArchive', { uid: account.map.cloudId });
    if (!answer.archive) return 'setting.noArchive';
    const map = checked(String(answer.archive), answer.digest);
    if (!map) return 'setting.badArchive';
    const own = account.map;
    map.cloudId = own.cloudId;
    map.uploadTime = Number(answer.time) || 0;
    carryPurchases(own, map);
    account.map = map;
    if (!smc.api.saveGame(map)) {
      account.map = own;
      return 'common.storage_full';
    }
    appLife.restart();
    return 'setting.downSuccess';
  });
}

function checked(archive: string, expected: unknown): SaveUserData | null {
  if (digest(archive) !== expected) return null;
  const read = readSave(archive);
  return read?.spoiled.length ? null : (read?.map ?? null);
}

/** What was paid here and is not finished goes on there, from the payment: its rights stayed behind. */
function carryPurchases(from: SaveUserData, to: SaveUserData): void {
  for (const order of from.openOrders) {
    const isThere = to.openOrders.some(({ receipt }) => receipt && receipt === order.receipt);
    if (isThere || to.deliveredOrders.includes(order.orderId)) continue;
    const { receipt, productId, multiplier } = order;
    to.openOrders.push(receipt ? Object.assign(new SaveOrder(productId, multiplier), { receipt }) : order);
  }
}
