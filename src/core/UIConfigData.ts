import { LayerType } from './LayerType';
import { UIID } from './UIID';

/** Where a screen opens and which prefab makes it; without a bundle the prefab lies in "resources". */
export interface UIConfig {
  layer: LayerType;
  prefab: string;
  bundle?: string;
  /** Asked for while it is open, it is opened anew on top; any other screen waits until the first has left. */
  isPlace?: boolean;
  /** Comes unasked. Of all news one shows at a time, the next when that one has left. */
  isNews?: boolean;
}

/** Screens of the game bundle whose prefab bears the screen's name. */
function inGame(
  layer: LayerType,
  ids: readonly UIID[],
  kind: Pick<UIConfig, 'isPlace' | 'isNews'> = {},
): Record<number, UIConfig> {
  return Object.fromEntries(
    ids.map((id) => [id, { layer, prefab: `prefab/${UIID[id]}`, bundle: 'game', ...kind }]),
  );
}

/** Screens that the player opens, often one from the other. Two quick taps open one of them. */
const places = [
  UIID.MenuView,
  UIID.MenuInfoView,
  UIID.MenuStudyView,
  UIID.ChefView,
  UIID.MarketView,
  UIID.ShopLevelView,
  UIID.RestockView,
  UIID.GuestView,
  UIID.WarehouseView,
  UIID.GuestEventView,
  UIID.DailyTaskView,
  UIID.GiftView,
  UIID.AdventureDrawCardView,
  UIID.HeartBoxView,
  UIID.TreasureView,
  UIID.TreasureInfoView,
  UIID.TreasureHuntView,
  UIID.ShopKeeperView,
  UIID.ActivityView,
  UIID.LankeView,
  UIID.SignView,
  UIID.CommonConfirmView,
  UIID.StallUpgradeView,
  UIID.StallUpgradeStarView,
  UIID.GMView,
  UIID.GuestStoryView,
  UIID.FirstChargeView,
  UIID.ActivityRootView,
  UIID.AdventureInfoView,
  UIID.ChangeNamePopView,
  UIID.ChangeHeadPopView,
  UIID.FreeAdTimeView,
  UIID.DecorateView,
  UIID.PvpRootView,
  UIID.PvpKuangdongRoot,
  UIID.PvpJuguoRoot,
  UIID.PvpMainView,
];

/** Pop-ups that the player asks for, and that hold nothing which would be lost with them. */
const asked = [
  UIID.AddMoneyView,
  UIID.AdventureBoxUpLevelView,
  UIID.AdventureEquipInfoView,
  UIID.AdventureMasterView,
  UIID.DoubleBenefitView,
  UIID.AdventureServantView,
  UIID.AdventureIdleRewardView,
  UIID.AdventureAddIdleTimeView,
  UIID.AddItemTipsView,
  UIID.AdventureClothChangeView,
  UIID.AdventureAutoCollectView,
  UIID.AdventureTerritoryView,
  UIID.AdventureTerritoryRewardPopView,
  UIID.AdventureTerritorySearchView,
  UIID.AdventureTerritoryOtherView,
  UIID.AdventureTerritoryRecordView,
  UIID.AdventureSuperRefreshView,
  UIID.GuestChooseView,
  UIID.AdventureAutoOpenBoxView,
  UIID.ItemInfoView,
];

/** All screens that can be opened. */
export const UIConfigData: Record<number, UIConfig> = {
  [UIID.Loading]: { layer: LayerType.UI, prefab: 'loading/prefab/loading', bundle: 'resources' },
  [UIID.Window]: { layer: LayerType.Dialog, prefab: 'common/prefab/window' },
  [UIID.Netinstable]: { layer: LayerType.PopUp, prefab: 'common/prefab/netinstable' },
  [UIID.Main]: { layer: LayerType.UI, prefab: 'prefab/mainMenu', bundle: 'home' },
  [UIID.SuperGiftPanel1]: {
    layer: LayerType.UI,
    prefab: 'prefab/superGiftPanel1',
    bundle: 'game',
    isPlace: true,
  },
  [UIID.SuperGiftPanel2]: {
    layer: LayerType.UI,
    prefab: 'prefab/superGiftPanel2',
    bundle: 'game',
    isPlace: true,
  },
  [UIID.SaveRecordView]: { layer: LayerType.PopUp, prefab: 'prefab/SaveRecordVIew', bundle: 'game' },
  ...inGame(LayerType.AdventureUI, [UIID.AdventureView]),
  ...inGame(LayerType.Dialog, [UIID.Loading2]),
  ...inGame(LayerType.UI, places, { isPlace: true }),
  ...inGame(LayerType.UI, [UIID.CompoundView, UIID.EquipGetView, UIID.AdventureSuccessView, UIID.GuideView]),
  ...inGame(LayerType.UI, [UIID.StallUnlockView, UIID.GuestUnlockView], { isNews: true }),
  ...inGame(LayerType.PopUp, asked, { isPlace: true }),
  ...inGame(LayerType.PopUp, [UIID.AdventureFailView, UIID.BaseConfirmVIew]),
  ...inGame(LayerType.PopUp, [UIID.CommonRewardGetView, UIID.ShopUpgradeView], { isNews: true }),
};
