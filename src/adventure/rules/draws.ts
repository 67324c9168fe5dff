import type { AccountModelComp } from '../../account/AccountModelComp';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { AdventureDrawConfigData } from '../../tables/AdventureDrawConfigData';
import { ChefConfigData } from '../../tables/ChefConfigData';

const promisedSkin = 101;

/** The chef who stands behind the door; the first one of a game is the same for everybody. */
export function drawSkin(account: AccountModelComp): ChefConfigData {
  if (account.usr.isFirstDrawChef) {
    account.usr.isFirstDrawChef = false;
    return ChefConfigData.getDataById(promisedSkin)!;
  }
  const open = ChefConfigData.getAllData().filter(({ getLimit }) => account.checkUnlockByLimit(getLimit));
  return open[account.RandomWeight(open.map(({ getRandom }) => getRandom))];
}

/** How many hammers the opened pots are worth. Only `isTaken` uses the pots up. */
export function earnedHammers({ map: { adventureInfo: info } }: AccountModelComp, isTaken: boolean): number {
  const last = AdventureDrawConfigData.getLastId();
  let { openBoxTimes: left, drawId: row } = info;
  let hammers = 0;
  for (let price = priceOf(row); left >= price; price = priceOf(row)) {
    left -= price;
    hammers++;
    row = Math.min(row + 1, last);
  }
  if (isTaken) {
    Object.assign(info, { openBoxTimes: left, drawId: row });
    services.message.dispatchEvent(GameEvent.RefreshAdvDrawRedPoint);
  }
  return hammers;
}

const priceOf = (row: number): number =>
  AdventureDrawConfigData.getDataById(row)?.upConsume ?? Number.POSITIVE_INFINITY;
