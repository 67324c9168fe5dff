import type { AccountModelComp } from '../../account/AccountModelComp';
import { Facility } from '../../account/attributes';
import { isAdventureLessonDue, startAdventureLesson } from '../../account/lessons';
import { GameEvent } from '../../core/GameEvent';
import { Step } from '../../core/guide/Step';
import { services } from '../../core/services';
import { isResearchLessonDue, startResearchLesson } from '../../manage/recipes/researchLesson';
import { isHuntLessonDue, startHuntLesson } from '../../manage/treasures/huntLesson';
import { isLocked, savedFacility } from '../../restaurant/facilities/saved';
import { GameMgr } from '../../restaurant/game/GameMgr';

/** A lesson that the player has missed, or has left before its end. */
interface Missed {
  isDue(account: AccountModelComp): boolean;
  begin(account: AccountModelComp): void;
}

interface Part {
  /** The steps in which the player may have left. */
  from: Step;
  to: Step;
  /** The step after whose words the street or the main screen points at the way on. */
  at: Step;
  /** There is something left to learn. */
  isDue?(account: AccountModelComp): boolean;
  /** Nothing else may begin meanwhile. */
  isUndisturbed?: boolean;
}

const brokenOff = ({ from, to, at, isDue = () => true, isUndisturbed = false }: Part): Missed => ({
  isDue: (account) => account.guideStep >= from && account.guideStep <= to && isDue(account),
  begin(account) {
    GameMgr.Instance.isGuiding = isUndisturbed;
    account.guideStep = at;
    services.message.dispatchEvent(GameEvent.GuideNext);
  },
});

/** The opening itself is under way. */
const isStreetCovered = () => GameMgr.Instance.shop?.ShopView.cookMaskNode?.active;

/** Those that were begun come first: the next lesson would wipe out the step that they have reached. */
export const missedLessons: readonly Missed[] = [
  brokenOff({
    from: Step.arrival,
    to: Step.firstStall,
    at: Step.cleanStreet,
    isDue: () => isLocked(1) && !isStreetCovered(),
  }),
  brokenOff({ from: Step.thanks, to: Step.firstTask, at: Step.thanks }),
  brokenOff({ from: Step.heartBox, to: Step.heartsTaken, at: Step.heartBox, isUndisturbed: true }),
  brokenOff({ from: Step.heartsNews, to: Step.raiseRecipe, at: Step.heartsNews, isUndisturbed: true }),
  brokenOff({
    from: Step.missingPlate,
    to: Step.raiseCutting,
    at: Step.cuttingTalk,
    isDue: () => savedFacility(Facility.Cutting)?.level === 1,
  }),
  brokenOff({ from: Step.adventure, to: Step.adventure, at: Step.adventure }),
  brokenOff({ from: Step.treasures, to: Step.dig, at: Step.treasures }),
  brokenOff({ from: Step.eventNews, to: Step.eventReward, at: Step.eventNews }),
  brokenOff({
    from: Step.keeperNews,
    to: Step.keeperShift,
    at: Step.keeperNews,
    isDue: ({ map }) => map.saveKeeper.time === 0,
  }),
  brokenOff({
    from: Step.chefNews,
    to: Step.chefChange,
    at: Step.chefNews,
    isDue: ({ usr }) => usr.mainTaskId === 57,
  }),
  { isDue: isAdventureLessonDue, begin: startAdventureLesson },
  { isDue: isResearchLessonDue, begin: startResearchLesson },
  { isDue: isHuntLessonDue, begin: startHuntLesson },
];
