/*
 * Describes the tabs of the shop and of the adventure, and carries out the choice of one.
 * `openTab` checks the feature, runs the tab's own `open` and reports whether it got that far;
 * `highlight` separately marks the chosen tab. Entering the adventure takes more than a screen: it
 * moves the lesson on, switches the scene's flags and may wait behind a curtain.
 */
import { Feature, isOpenOrSaysWhy } from '../../account/features';
import { passStep } from '../../account/passStep';
import { smc } from '../../account/smc';
import { behindCurtain } from '../../core/curtain/behindCurtain';
import { GameSceneType } from '../../core/enums/GameSceneType';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import type { Opening } from '../../core/screens/ScreenArguments';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { dissolve } from '../../engine/scene/dissolve';
import type { Node } from '../../engine/scene/Node';
import { GameMgr } from '../../restaurant/game/GameMgr';
import type { MainMenu } from './MainMenu';
import { NBarBtnItem } from './NBarBtnItem';

interface Tab {
  /** Always open without one. */
  feature?: Feature;
  open(menu: MainMenu): void;
}

/**
 * The screen and its arguments are fixed when the list is built, and `Opening<S>` makes the
 * arguments fit the screen.
 */
const opens =
  <S extends UIID>(screen: S, ...argument: Opening<S>) =>
  () =>
    services.gui.open(screen, ...argument);

export const shopTabs: readonly Tab[] = [
  {
    feature: Feature.recipes,
    open() {
      // These are the steps saved when a lesson points at `btnMenu`. At other steps the guide is
      // left alone.
      if ([Step.recipeBook, Step.recipe].includes(smc.account.AccountModel.guideStep)) guide.close();
      services.gui.open(UIID.MenuView, 1);
    },
  },
  { feature: Feature.chefs, open: opens(UIID.ChefView, 1) },
  { feature: Feature.adventure, open: enterAdventure },
  { feature: Feature.guests, open: opens(UIID.GuestView, 0) },
  { feature: Feature.market, open: opens(UIID.MarketView, 0) },
];

export const adventureTabs: readonly Tab[] = [
  { feature: Feature.territory, open: opens(UIID.AdventureTerritoryView) },
  { open: opens(UIID.AdventureDrawCardView) },
  // The challenge and the alliance.
  { open: notYet },
  { open: notYet },
  { open() {} },
];

function notYet(): void {
  services.gui.toast('common.tips5', true);
}

/** False, with a word on what is missing, while the tab's feature is closed. */
export function openTab(menu: MainMenu, { feature, open }: Tab): boolean {
  // A tab without a feature skips the check. True means that `open` was called, so a tab that only
  // shows a toast returns it too.
  if (feature && !isOpenOrSaysWhy(feature)) return false;
  open(menu);
  return true;
}

/**
 * Matches by position, so `chosen` must count the nodes in the order given. A node without an
 * `NBarBtnItem` is passed over.
 */
export function highlight(tabs: readonly Node[], chosen: number): void {
  for (const [index, tab] of tabs.entries()) tab.getComponent(NBarBtnItem)?.SetSelect(index === chosen);
}

function enterAdventure(menu: MainMenu): void {
  const game = GameMgr.Instance;
  if (!game.hasAdventure) {
    console.info('There is no adventure yet');
    return;
  }
  if (passStep(Step.adventure, Step.firstFight)) guide.close();
  // Set before the curtain, not inside `enter`, because `enter` compares it to learn whether the
  // scene has changed since.
  menu.sceneType = GameSceneType.SceneAdventure;
  game.isInShopPart = false;
  const enter = () => {
    // A lesson may have called the player back meanwhile.
    if (menu.sceneType !== GameSceneType.SceneAdventure) return;
    dissolve();
    // The promise is not awaited, so the view is opened without waiting for it to settle.
    void game.showAdventure();
    services.gui.open(UIID.AdventureView);
  };
  // The first visit of a run takes a moment to build.
  if (game.isFirstChangeAdv) behindCurtain(enter);
  else enter();
}
