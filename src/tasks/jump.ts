import { Feature, isOpenOrSaysWhy } from '../account/features';
import { smc } from '../account/smc';
import { GameSceneType } from '../core/enums/GameSceneType';
import { GameEvent } from '../core/GameEvent';
import type { NumberedScreen, Opening } from '../core/screens/ScreenArguments';
import { services } from '../core/services';
import { UIID } from '../core/UIID';
import { mainScreen } from '../hud/main/mainScreen';
import { GameMgr } from '../restaurant/game/GameMgr';
import { Hint } from '../restaurant/scene/Hint';
import { itemNumbers } from '../tables/rewards';
import { pointAtBusyFacility } from './busyFacilities';

type Jump = (p1: number, p2: number) => void;

const inRestaurant =
  (then: Jump): Jump =>
  (p1, p2) =>
    mainScreen.running?.changeScene(GameSceneType.SceneShop, () => then(p1, p2));

/** Tells why not while the adventure is closed: before its lesson there would be no way back from there. */
const inAdventure =
  (then: Jump): Jump =>
  (p1, p2) => {
    if (isOpenOrSaysWhy(Feature.adventure))
      mainScreen.running?.changeScene(GameSceneType.SceneAdventure, () => then(p1, p2), p1);
  };

const open =
  <S extends UIID>(screen: S, ...argument: Opening<S>): Jump =>
  () =>
    services.gui.open(screen, ...argument);

/** Opens a screen at the place that the jump's first number tells. */
const openAt =
  (screen: NumberedScreen): Jump =>
  (p1) =>
    services.gui.open(screen, p1);

/** Where each kind of jump leads, by its number in the tables. */
const jumps: Readonly<Record<number, Jump | undefined>> = {
  1: inRestaurant(pointAtBusyFacility),
  2: inRestaurant((facilityId) =>
    services.message.dispatchEvent(GameEvent.ShowFinger, [Hint.Upgrade, facilityId]),
  ),
  3: inRestaurant(open(UIID.GuestView, 0)),
  4: inRestaurant(openAt(UIID.GuestView)),
  5: inRestaurant((stallType) => services.gui.open(UIID.MenuView, stallType || 1)),
  6: inRestaurant(open(UIID.RestockView)),
  7: inRestaurant(openAt(UIID.MarketView)),
  8: inRestaurant((_, recipeId) => services.gui.open(UIID.MenuInfoView, recipeId)),
  9: inAdventure(goInAdventure),
  10: inRestaurant(pointAtCoins),
  11: inRestaurant(() => services.message.dispatchEvent(GameEvent.ShowFingerMainView)),
  12: inAdventure(open(UIID.AdventureDrawCardView)),
  13: (page, p2) => {
    if (GameMgr.Instance.isShowBusinessStore) inRestaurant(openAt(UIID.GiftView))(page, p2);
  },
  14: inRestaurant(openAt(UIID.DailyTaskView)),
  16: inRestaurant(openAt(UIID.ChefView)),
  17: inRestaurant(open(UIID.HeartBoxView)),
  18: inRestaurant(open(UIID.TreasureView)),
  19: inRestaurant(openAt(UIID.TreasureInfoView)),
  20: inRestaurant(open(UIID.TreasureHuntView, false)),
  21: inRestaurant(open(UIID.WarehouseView, true)),
  22: inRestaurant(openAt(UIID.ShopKeeperView)),
  23: () => services.message.dispatchEvent(GameEvent.ShowAddToolNode),
  24: inRestaurant(open(UIID.LankeView)),
  25: inRestaurant(openAt(UIID.ActivityView)),
};

/** Leads to the place that a jump string of the tables names, as in "8-1-1002". */
export function follow(jumpString: string): void {
  const [kind, p1, p2] = itemNumbers(jumpString);
  jumps[kind]?.(p1, p2);
}

function goInAdventure(place: number): void {
  switch (place) {
    // The pot, and the button that starts a point.
    case 1:
    case 2:
      services.message.dispatchEvent(GameEvent.AdvShowFinger, place);
      break;
    case 3:
      services.gui.open(UIID.AdventureIdleRewardView);
      break;
    case 4:
      services.gui.open(UIID.AdventureBoxUpLevelView);
      break;
    case 5:
      if (isOpenOrSaysWhy(Feature.autoOpenPots)) services.gui.open(UIID.AdventureAutoOpenBoxView);
      break;
  }
}

/** Every table counts for the task. */
function pointAtCoins(): void {
  const stall = smc.account.AccountModel.map.facilites.find(({ coinSaveList }) => coinSaveList.length);
  if (stall) services.message.dispatchEvent(GameEvent.ShowFinger, [Hint.Coins, stall.id]);
  else services.gui.toast('home.tips23', true);
}
