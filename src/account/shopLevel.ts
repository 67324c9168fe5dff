import { behindCurtain } from '../core/curtain/behindCurtain';
import { GameEvent } from '../core/GameEvent';
import { services } from '../core/services';
import { UIID } from '../core/UIID';
import { readRewards } from '../tables/rewards';
import { ShopLevelConfigData } from '../tables/ShopLevelConfigData';
import type { AccountModelComp } from './AccountModelComp';
import { isAdventureLessonDue, lessonLevel, startAdventureLesson } from './lessons';
import { neighbours } from './neighbours';
import { SdkMgr } from './SdkMgr';
import { LevelUp } from './save/SaveUser';

const secondStreetLevel = 5;

export function setShopLevel(account: AccountModelComp, level: number): void {
  account.usr.shopLevel = level;
  account.usr.levelUp = LevelUp.Announced;
  services.message.dispatchEvent(GameEvent.ShopLevelUp, level);
  neighbours.tasks.refreshTaskProgress();
  announceLevel(account);
}

/** The next level, once the tasks of this one are done; false when some are left. */
export function finishLevel(account: AccountModelComp): boolean {
  const { usr } = account;
  const needed = ShopLevelConfigData.getDataById(usr.shopLevel)?.isUnlock ?? 0;
  if (!needed || usr.shoplevelTaskList.length < needed) return false;
  // First of all: whoever hears of the new level counts the tasks again.
  usr.shoplevelTaskList = [];
  usr.isManageRewardGet = false;
  account.shopLevel++;
  usr.levelStartTaskId = usr.mainTaskId;
  return true;
}

/** The last task of a level raises the shop. */
export function taskClaimed(account: AccountModelComp): void {
  if (finishLevel(account)) SdkMgr.TrackShopLevel();
}

/** Goes on with a level-up during which the game was closed, or just before which. */
export function resumeLevelUp(account: AccountModelComp): void {
  const { levelUp } = account.usr;
  if (levelUp === LevelUp.Over) taskClaimed(account);
  if (levelUp === LevelUp.Announced) announceLevel(account);
  if (levelUp === LevelUp.Rewarded) payLevel(account);
}

/** What the level brings waits until the player has closed its pop-up. */
function announceLevel(account: AccountModelComp): void {
  services.gui.open(UIID.ShopUpgradeView, () => {
    account.usr.levelUp = LevelUp.Rewarded;
    if (account.shopLevel === secondStreetLevel)
      behindCurtain(() => moveToSecondStreet(account).catch(console.error));
    else payLevel(account);
  });
}

/** The reward comes once the player has seen the new street. */
async function moveToSecondStreet(account: AccountModelComp): Promise<void> {
  try {
    await neighbours.game.upgradeShowNode();
  } finally {
    services.timer.scheduleOnce(() => payLevel(account), 1.5);
  }
}

function payLevel(account: AccountModelComp): void {
  const { usr } = account;
  const reward = readRewards(ShopLevelConfigData.getDataById(usr.shopLevel)?.upReward ?? '');
  const callback = () => {
    usr.levelUp = LevelUp.Over;
    if (usr.shopLevel === lessonLevel && isAdventureLessonDue(account)) startAdventureLesson(account);
    account.unlockSupterGift();
  };
  services.gui.open(UIID.CommonRewardGetView, { reward, callback, isKept: true });
}
