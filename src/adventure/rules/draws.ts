import type { AccountModelComp } from '../../account/AccountModelComp';
import type { AdventureInfo } from '../../account/save/AdventureInfo';
import { GameEvent } from '../../core/GameEvent';
import { StringUtil } from '../../core/StringUtil';
import { services } from '../../core/services';
import { now } from '../../engine/services/wallClock';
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

/** The hammers that so many draws cost; a single one is free once a day. */
export const drawPrice = ({ freeDrawCd }: AdventureInfo, draws: number): number =>
  draws === 1 && freeDrawCd <= 0 ? 0 : draws;

/** Takes the hammers, or the free draw of today. */
export function payDraw(account: AccountModelComp, hammers: number): void {
  if (hammers) account.hammerNum -= hammers;
  else account.map.adventureInfo.freeDrawCd = (StringUtil.getCurDayEndTime() - now()) / 1000;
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
