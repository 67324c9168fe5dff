/*
 * Starts a lesson once a reward screen has closed, if the current main task is the one listed, the
 * lesson's flag is unset and its screen can open.
 */
import type { AccountModelComp } from '../../account/AccountModelComp';
import { GameEvent } from '../../core/GameEvent';
import { Step } from '../../core/guide/Step';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';

/** Lessons that begin once the reward of the main task before them has been taken. */
const lessons = [
  { mainTask: 57, finished: 'isChefGuideFinish', firstStep: Step.chefNews, screen: UIID.ChefView },
  { mainTask: 54, finished: 'isCEOGuideFinish', firstStep: Step.keeperNews, screen: UIID.ShopKeeperView },
] as const;

export function startLessonAfterReward(account: AccountModelComp): void {
  const { usr } = account;
  for (const { mainTask, finished, firstStep, screen } of lessons) {
    if (usr.mainTaskId !== mainTask || usr[finished] || !services.gui.canOpen(screen)) continue;
    // Set as the lesson starts, so the next reward does not start it again.
    usr[finished] = true;
    // The step has to be in place before GuideNext is sent.
    account.guideStep = firstStep;
    services.message.dispatchEvent(GameEvent.GuideNext);
  }
}
