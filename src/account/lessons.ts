import { GameEvent } from '../core/GameEvent';
import { Step } from '../core/guide/Step';
import { services } from '../core/services';
import { UIID } from '../core/UIID';
import type { AccountModelComp } from './AccountModelComp';
import { neighbours } from './neighbours';
import { LevelUp } from './save/SaveUser';

/** At this level the first lesson of the adventure begins. */
export const lessonLevel = 3;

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
