import { AdType } from '../core/enums/AdType';
import { RewardType } from '../core/enums/CommonEnum';
import { GameEvent } from '../core/GameEvent';
import { services } from '../core/services';
import { now } from '../engine/services/wallClock';
import { AdventureBoxConfigData } from '../tables/AdventureBoxConfigData';
import { neighbours } from './neighbours';
import { pay } from './pay';
import { SdkMgr } from './SdkMgr';
import type { SaveUserData } from './save/SaveUserData';
import { account, adventureInfo } from './smc';

/** The price and the odds of now; time, cut and gold are those of the level that comes. */
export const levelNow = (): AdventureBoxConfigData =>
  AdventureBoxConfigData.getDataById(adventureInfo().boxLevel)!;
export const levelNext = (): AdventureBoxConfigData | null =>
  AdventureBoxConfigData.getDataById(adventureInfo().boxLevel + 1) ?? null;

/** The seconds that one advert saves. */
export const advertCut = ({ upTimes, adValue }: AdventureBoxConfigData): number =>
  Math.floor((upTimes * adValue) / 100);

export function startLevelUp(): void {
  const next = levelNext();
  const { upConsume } = levelNow();
  if (!next || adventureInfo().upTime > 0) return;
  if (account().silver < upConsume) {
    services.gui.toast('addmoney.tips15', true);
    return;
  }
  account().silver -= upConsume;
  Object.assign(adventureInfo(), { upStartTime: now(), upTime: next.upTimes });
  tell();
}

/** The advert may end after the level-up that it was watched for: it shortens no other. */
export function shortenByAdvert(): void {
  const { upStartTime } = adventureInfo();
  const next = levelNext();
  SdkMgr.playRewardVideo(AdType.advBoxUp, () => {
    if (!next || adventureInfo().upTime <= 0 || adventureInfo().upStartTime !== upStartTime) return;
    const cut = advertCut(next);
    if (cut >= adventureInfo().upTime) finishPotLevel(account().map);
    else adventureInfo().upTime -= cut;
    tell();
  });
}

export function finishForGold(): void {
  const next = levelNext();
  if (!next || adventureInfo().upTime <= 0 || !pay(RewardType.Gold, next.speedUpConsume)) return;
  finishPotLevel(account().map);
  tell();
}

/** Its time is over, or was paid for. */
export function finishPotLevel({ adventureInfo }: SaveUserData): void {
  adventureInfo.upTime = 0;
  adventureInfo.boxLevel = Math.min(adventureInfo.boxLevel + 1, AdventureBoxConfigData.getAllData().length);
  adventureInfo.upStartTime = 0;
  neighbours.tasks.refreshTaskProgress();
}

const tell = (): void => services.message.dispatchEvent(GameEvent.RefershAdventureBoxUpLv);
