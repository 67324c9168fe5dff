import { GameEvent } from '../core/GameEvent';
import { services } from '../core/services';
import { UIID } from '../core/UIID';
import { AdventureLevelConfigData } from '../tables/AdventureLevelConfigData';
import { GamePassConfigData } from '../tables/GamePassConfigData';
import { ShopLevelConfigData } from '../tables/ShopLevelConfigData';
import type { AccountModelComp } from './AccountModelComp';
import { neighbours } from './neighbours';
import { SdkMgr } from './SdkMgr';

const secondStreetLevel = 5;
const lessonLevel = 3;
const firstLessonStep = 501;
const gamePassStep = 100;

/** The level-up pop-up comes first; what the level brings waits until the player has closed it. */
export function setShopLevel(account: AccountModelComp, level: number): void {
  account.usr.shopLevel = level;
  services.message.dispatchEvent(GameEvent.ShopLevelUp, level);
  neighbours.tasks.refreshTaskProgress();
  services.gui.open(UIID.ShopUpgradeView, () => {
    if (level === secondStreetLevel) moveToSecondStreet(account);
    else payLevel(account, level);
  });
}

function moveToSecondStreet(account: AccountModelComp): void {
  services.gui.open(UIID.Loading2, () => {});
  neighbours.game.upgradeShowNode();
  account.unlockSupterGift();
}

function payLevel(account: AccountModelComp, level: number): void {
  const reward = ShopLevelConfigData.getDataById(level)?.upReward;
  const afterwards = () => {
    const isLessonDue = level === lessonLevel && !account.usr.isAdventGuideFinish;
    // Without an adventure to lead to, the lesson would never end.
    if (isLessonDue && services.gui.canOpen(UIID.AdventureView)) startAdventureLesson(account);
    account.unlockSupterGift();
  };
  if (reward) account.GetCommonReward(reward, afterwards);
  else afterwards();
}

function startAdventureLesson(account: AccountModelComp): void {
  neighbours.game.isGuiding = true;
  account.usr.isAdventGuideFinish = true;
  neighbours.game.clearStreetForLesson();
  account.guideStep = firstLessonStep;
  services.message.dispatchEvent(GameEvent.GuideNext);
  services.message.dispatchEvent(GameEvent.RefreshGuideMask, true);
}

export function gainAdventureExp(account: AccountModelComp, n: number): void {
  const { adventureInfo } = account.map;
  adventureInfo.boxExp += n;
  const needed = AdventureLevelConfigData.getDataById(adventureInfo.level)?.exp ?? Number.POSITIVE_INFINITY;
  if (adventureInfo.level < AdventureLevelConfigData.getAllData().length && adventureInfo.boxExp >= needed) {
    adventureInfo.level++;
    adventureInfo.boxExp = 0;
    SdkMgr.TrackAdventureLevel(adventureInfo.level);
    neighbours.tasks.refreshTaskProgress();
    services.message.dispatchEvent(GameEvent.AdventureUpLevelTips);
    account.unlockAdvenSuperGift();
  }
  services.message.dispatchEvent(GameEvent.RefreshAdvLv);
}

export function gainGamePassExp({ usr: { gamePassSave } }: AccountModelComp, n: number): void {
  // The last row is the extra box, not a level.
  const last = GamePassConfigData.getAllData().at(-2)?.level ?? 0;
  gamePassSave.exp += n;
  while (gamePassSave.exp >= gamePassStep && gamePassSave.lv < last) {
    gamePassSave.lv++;
    gamePassSave.exp -= gamePassStep;
  }
}
