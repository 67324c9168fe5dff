import { behindCurtain } from '../core/curtain/behindCurtain';
import { GameEvent } from '../core/GameEvent';
import { Step } from '../core/guide/Step';
import { services } from '../core/services';
import { UIID } from '../core/UIID';
import { AdventureLevelConfigData } from '../tables/AdventureLevelConfigData';
import { GamePassConfigData } from '../tables/GamePassConfigData';
import { readRewards } from '../tables/rewards';
import { ShopLevelConfigData } from '../tables/ShopLevelConfigData';
import type { AccountModelComp } from './AccountModelComp';
import { neighbours } from './neighbours';
import { SdkMgr } from './SdkMgr';
import { LevelUp } from './save/SaveUser';

const secondStreetLevel = 5;
/** At this level the first lesson of the adventure begins. */
export const lessonLevel = 3;
/** Experience for each level of the pass. */
export const gamePassStep = 100;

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

/** Lessons that begin anew when the street or the market next gives cause for them. */
const repeatable = [
  { flag: 'isWashGuideFinish', from: Step.stoppedBelt, to: Step.hurryWashing },
  { flag: 'isMergeGuideFinish', from: Step.challengeWelcome, to: Step.challengeDrag },
] as const;

/** A player who left a lesson before it gave anything takes it again. */
export function forgetBrokenLesson({ usr, map }: AccountModelComp): void {
  const { guideStep: step } = usr;
  for (const { flag, from, to } of repeatable) if (step >= from && step <= to) usr[flag] = false;
  const isAdventure = step >= Step.ghosts && step <= Step.adventure;
  if (!isAdventure || map.adventureInfo.part1_equip) return;
  usr.isAdventGuideFinish = false;
  usr.guideStep = Step.ghosts - 1;
}

export function isAdventureLessonDue({ usr }: AccountModelComp): boolean {
  const isTime = usr.shopLevel >= lessonLevel && usr.levelUp === LevelUp.Over && !usr.isAdventGuideFinish;
  // Without an adventure to lead to, the lesson would never end.
  return isTime && services.gui.canOpen(UIID.AdventureView);
}

export function startAdventureLesson(account: AccountModelComp): void {
  neighbours.game.isGuiding = true;
  account.usr.isAdventGuideFinish = true;
  neighbours.game.clearStreetForLesson();
  account.guideStep = Step.ghosts;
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
