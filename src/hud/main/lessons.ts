/*
 * Holds a table from the saved guide step to what the main screen does next, such as lifting the
 * mask, saving a further step, pointing at a button, talking or ending the lesson. The helpers
 * `pointAt` and `say` build such actions with the next step fixed in advance. A step without an
 * entry gives undefined, which the caller must allow for.
 */
import { smc } from '../../account/smc';
import { CommonRewardData } from '../../core/CommonRewardData';
import { DropType } from '../../core/enums/DropType';
import { GameSceneType } from '../../core/enums/GameSceneType';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { AvatarFaceType, AvatarSpineType, talkData } from '../../core/guide/talkData';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Node } from '../../engine/scene/Node';
import { GameMgr } from '../../restaurant/game/GameMgr';
import type { MainMenu } from './MainMenu';

type Action = (menu: MainMenu) => void;

const button = 105;

const goTo = (step: number): void => {
  smc.account.AccountModel.guideStep = step;
};

const uncover: Action = ({ guideMask }) => {
  guideMask.active = false;
};

const release: Action = (menu) => {
  uncover(menu);
  GameMgr.Instance.endLesson();
};

/**
 * The target is a function because the table is built without a menu at hand; the button is looked
 * up when the step runs. Under `researchNews`, for instance, the saved step becomes `recipeBook`
 * and the guide points at `btnMenu`.
 */
const pointAt =
  (next: number, target: (menu: MainMenu) => Node): Action =>
  (menu) => {
    uncover(menu);
    goTo(next);
    guide.point(target(menu), button, button);
  };

/**
 * Unlike `pointAt`, this leaves the mask as it is.
 */
const say =
  (next: number, text: number): Action =>
  () => {
    goTo(next);
    guide.talk(new talkData(AvatarSpineType.avatar, text, AvatarFaceType.idle));
  };

const pointAtTreasures = pointAt(Step.treasures, ({ btnTreasure }) => btnTreasure);

/**
 * Takes the node's own size instead of the fixed one. It neither lifts the mask nor saves a step,
 * so an entry that needs these does them itself.
 */
const pointAtTask: Action = ({ taskNode }) => guide.point(taskNode, taskNode.width, taskNode.height);

/** What the main screen does when a step of a lesson is over, by the saved step. */
export const lessonSteps: Readonly<Record<number, Action | undefined>> = {
  [Step.firstWords]: (menu) => {
    uncover(menu);
    menu.btnDasao.active = true;
    goTo(Step.sweep);
    guide.point(menu.btnDasao, button, button);
  },
  [Step.thanks]: (menu) => {
    goTo(Step.firstTask);
    pointAtTask(menu);
  },
  [Step.researchNews]: pointAt(Step.recipeBook, ({ btnMenu }) => btnMenu),
  // The step is saved first, so `endLesson` runs with the save already moved on.
  [Step.researched]: (menu) => {
    goTo(Step.researchOver);
    release(menu);
  },
  [Step.heartsNews]: pointAt(Step.recipe, ({ btnMenu }) => btnMenu),
  [Step.recipeRaised]: say(Step.recipePraise, 830901),
  [Step.recipePraise]: (menu) => {
    goTo(Step.recipeOver);
    release(menu);
  },
  [Step.cuttingOver]: release,
  // Saves no step: `enterAdventure` calls `passStep` with this one when the tab is opened.
  [Step.adventure]: (menu) => {
    uncover(menu);
    guide.point(menu.btnAdventure, 132, 132);
  },
  [Step.adventureOver]: release,
  [Step.huntNews]: (menu) =>
    services.gui.open(UIID.CommonRewardGetView, {
      reward: [new CommonRewardData(DropType.treasureTool, 0, 1)],
      // Until this runs the saved step stays `huntNews`, since `pointAtTreasures` is what sets
      // `treasures`. The entry for `treasures` runs the same action, so the pointing can be
      // repeated from there.
      callback: () => pointAtTreasures(menu),
      // A player who leaves now hears all this again, and gets it then.
      isKept: true,
    }),
  [Step.treasures]: pointAtTreasures,
  [Step.huntTalk]: (menu) => {
    uncover(menu);
    goTo(Step.huntOver);
  },
  [Step.eventNews]: pointAt(Step.events, ({ btnGuestEvent }) => btnGuestEvent),
  [Step.washingOver]: release,
  [Step.keeperNews]: (menu) => {
    menu.changeScene(GameSceneType.SceneShop);
    say(Step.keeperTalk, 900101)(menu);
  },
  [Step.keeperTalk]: pointAt(Step.keepers, ({ btnCEO }) => btnCEO),
  [Step.keeperPraise]: say(Step.keepersOver, 900801),
  [Step.keepersOver]: release,
  [Step.challengeOver]: release,
  // In another scene this does nothing and leaves the step alone, so the entry still applies
  // later.
  [Step.chefNews]: (menu) => {
    if (menu.sceneType === GameSceneType.SceneShop) pointAtTask(menu);
  },
  [Step.chefsOver]: release,
};
