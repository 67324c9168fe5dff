import { CommonRewardData } from '../../core/CommonRewardData';
import { DropType } from '../../core/enums/DropType';
import { GameSceneType } from '../../core/enums/GameSceneType';
import { guide } from '../../core/guide/guide';
import { AvatarFaceType, AvatarSpineType, talkData } from '../../core/guide/talkData';
import { services } from '../../core/services';
import { smc } from '../../core/smc';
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
  GameMgr.Instance.isGuiding = false;
};

const pointAt =
  (next: number, target: (menu: MainMenu) => Node): Action =>
  (menu) => {
    uncover(menu);
    goTo(next);
    guide.point(target(menu), button, button);
  };

const say =
  (next: number, text: number): Action =>
  () => {
    goTo(next);
    guide.talk(new talkData(AvatarSpineType.avatar, text, AvatarFaceType.idle));
  };

const pointAtTask: Action = ({ taskNode }) => guide.point(taskNode, taskNode.width, taskNode.height);

/** What the main screen does when a step of a lesson is over, by the saved step. */
export const lessonSteps: Readonly<Record<number, Action | undefined>> = {
  2: (menu) => {
    uncover(menu);
    menu.btnDasao.active = true;
    goTo(3);
    guide.point(menu.btnDasao, button, button);
  },
  10: (menu) => {
    goTo(11);
    pointAtTask(menu);
  },
  101: pointAt(102, ({ btnMenu }) => btnMenu),
  110: (menu) => {
    goTo(201);
    release(menu);
  },
  205: pointAt(206, ({ btnMenu }) => btnMenu),
  208: say(209, 830901),
  209: (menu) => {
    goTo(210);
    release(menu);
  },
  306: release,
  509: (menu) => {
    uncover(menu);
    guide.point(menu.btnAdventure, 156, 156);
  },
  520: release,
  601: (menu) =>
    services.gui.open(UIID.CommonRewardGetView, {
      reward: [new CommonRewardData(DropType.treasureTool, 0, 1)],
      callback: () => pointAt(602, ({ btnTreasure }) => btnTreasure)(menu),
    }),
  609: (menu) => {
    uncover(menu);
    goTo(610);
  },
  701: pointAt(702, ({ btnGuestEvent }) => btnGuestEvent),
  803: release,
  901: (menu) => {
    menu.changeScene(GameSceneType.SceneShop);
    say(902, 900101)(menu);
  },
  902: pointAt(903, ({ btnCEO }) => btnCEO),
  910: say(911, 900801),
  911: release,
  1008: release,
  8801: (menu) => {
    if (menu.sceneType === GameSceneType.SceneShop) pointAtTask(menu);
  },
  8807: release,
};
