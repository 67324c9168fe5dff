/*
 * Gathers the prefabs of the game bundle in one table, from the path by which each is asked for to
 * the prefab itself. The chunk list imports this module dynamically under the name game, so the
 * screens named here come with that import instead of with the start of the program, unless
 * something loaded earlier imports them too. The imports are static, so all these modules have
 * been evaluated before the table is built. A new screen of this bundle needs both an import and
 * an entry, since an import alone gives it no path.
 */
import { SaveRecordPrefab } from '../account/cloud/SaveRecordPrefab';
import { PvpMainPrefab } from '../adventure/arena/PvpMainPrefab';
import { numberPrefabs } from '../adventure/battle/numberPrefabs';
import { AdventureClothChangePrefab } from '../adventure/screens/draws/AdventureClothChangePrefab';
import { AdventureDrawCardPrefab } from '../adventure/screens/draws/AdventureDrawCardPrefab';
import { AdventureEquipInfoPrefab } from '../adventure/screens/gear/AdventureEquipInfoPrefab';
import { EquipGetPrefab } from '../adventure/screens/gear/EquipGetPrefab';
import { AdventureInfoPrefab } from '../adventure/screens/hero/AdventureInfoPrefab';
import { AdventureMasterPrefab } from '../adventure/screens/hero/AdventureMasterPrefab';
import { AdventureViewPrefab } from '../adventure/screens/home/AdventureViewPrefab';
import { AdventureAddIdleTimePrefab } from '../adventure/screens/idle/AdventureAddIdleTimePrefab';
import { AdventureAutoCollectPrefab } from '../adventure/screens/idle/AdventureAutoCollectPrefab';
import { AdventureIdleRewardPrefab } from '../adventure/screens/idle/AdventureIdleRewardPrefab';
import { AdventureAutoOpenBoxPrefab } from '../adventure/screens/pot/AdventureAutoOpenBoxPrefab';
import { AdventureBoxUpLevelPrefab } from '../adventure/screens/pot/AdventureBoxUpLevelPrefab';
import { AdventureFailPrefab } from '../adventure/screens/results/AdventureFailPrefab';
import { AdventureSuccessPrefab } from '../adventure/screens/results/AdventureSuccessPrefab';
import { PvpRootPrefab } from '../adventure/stages/PvpRootPrefab';
import { PvpJuguoPrefab, PvpKuangdongPrefab } from '../adventure/stages/StageEntryPrefab';
import { AdventureServantPrefab } from '../adventure/territory/AdventureServantPrefab';
import { AdventureSuperRefreshPrefab } from '../adventure/territory/AdventureSuperRefreshPrefab';
import { AdventureTerritoryOtherPrefab } from '../adventure/territory/AdventureTerritoryOtherPrefab';
import { AdventureTerritoryPrefab } from '../adventure/territory/AdventureTerritoryPrefab';
import { AdventureTerritoryRecordPrefab } from '../adventure/territory/AdventureTerritoryRecordPrefab';
import { AdventureTerritoryRewardPopPrefab } from '../adventure/territory/AdventureTerritoryRewardPopPrefab';
import { AdventureTerritorySearchPrefab } from '../adventure/territory/AdventureTerritorySearchPrefab';
import { TerritoryCatPrefab } from '../adventure/territory/looks';
import { Loading2 } from '../core/curtain/Loading2Prefab';
import type { Prefab } from '../engine/scene/prefab/Prefab';
import { GuidePrefab } from '../hud/guide/GuidePrefab';
import { boardPrefab } from '../manage/challenge/BoardPrefab';
import { CompoundPrefab } from '../manage/challenge/CompoundPrefab';
import { ChefPrefab } from '../manage/chefs/ChefPrefab';
import { DecoratePrefab } from '../manage/decoration/DecoratePrefab';
import { GuestEventPrefab } from '../manage/guests/GuestEventPrefab';
import { GuestPrefab } from '../manage/guests/GuestPrefab';
import { GuestStoryPrefab } from '../manage/guests/GuestStoryPrefab';
import { GuestUnlockPrefab } from '../manage/guests/GuestUnlockPrefab';
import { HeartBoxPrefab } from '../manage/hearts/HeartBoxPrefab';
import { ShopKeeperPrefab } from '../manage/keepers/ShopKeeperPrefab';
import { MarketPrefab } from '../manage/market/MarketPrefab';
import { MenuInfoPrefab } from '../manage/recipes/MenuInfoPrefab';
import { MenuPrefab } from '../manage/recipes/MenuPrefab';
import { MenuStudyPrefab } from '../manage/recipes/MenuStudyPrefab';
import { ShopLevelPrefab } from '../manage/shopLevel/ShopLevelPrefab';
import { ShopUpgradePrefab } from '../manage/shopLevel/ShopUpgradePrefab';
import { RestockPrefab } from '../manage/stock/RestockPrefab';
import { LankePrefab } from '../manage/touting/LankePrefab';
import { TreasureHuntPrefab } from '../manage/treasures/TreasureHuntPrefab';
import { TreasureInfoPrefab } from '../manage/treasures/TreasureInfoPrefab';
import { TreasurePrefab } from '../manage/treasures/TreasurePrefab';
import { StallUnlockPrefab } from '../manage/upgrades/StallUnlockPrefab';
import { StallUpgradePrefab } from '../manage/upgrades/StallUpgradePrefab';
import { StallUpgradeStarPrefab } from '../manage/upgrades/StallUpgradeStarPrefab';
import { WarehousePrefab } from '../manage/warehouse/WarehousePrefab';
import { BaseConfirmPrefab } from '../popups/confirm/BaseConfirmPrefab';
import { CommonConfirmPrefab } from '../popups/confirm/CommonConfirmPrefab';
import { GMPrefab } from '../popups/debug/GMPrefab';
import { AddItemPrefab } from '../popups/getMore/AddItemPrefab';
import { ItemInfoPrefab } from '../popups/itemCard/ItemInfoPrefab';
import { ChangeHeadPrefab } from '../popups/profile/ChangeHeadPrefab';
import { ChangeNamePrefab } from '../popups/profile/ChangeNamePrefab';
import { CommonRewardGetPrefab } from '../popups/reward/CommonRewardGetPrefab';
import { GuestChoosePrefab } from '../restaurant/guests/choice/GuestChoosePrefab';
import { FreeAdTimePrefab } from '../store/cards/FreeAdTimePrefab';
import { FirstChargePrefab } from '../store/firstCharge/FirstChargePrefab';
import { DoubleBenefitPrefab } from '../store/luckyCat/DoubleBenefitPrefab';
import { GiftPrefab } from '../store/page/GiftPrefab';
import { SuperGiftPrefab1, SuperGiftPrefab2 } from '../store/superGifts/SuperGiftPrefab';
import { AddMoneyPrefab } from '../store/topUp/AddMoneyPrefab';
import { ActivityPrefab } from '../tasks/activities/ActivityPrefab';
import { ActivityRootPrefab } from '../tasks/activities/hub/ActivityRootPrefab';
import { DailyTaskPrefab } from '../tasks/screens/DailyTaskPrefab';
import { SignPrefab } from '../tasks/sign/SignPrefab';

/**
 * The keys are plain strings and must match the requested path exactly, capitals included, as in
 * prefab/BaseConfirmVIew and prefab/SaveRecordVIew. The type admits any string as a key, so the
 * compiler does not report a misspelt path; the lookup gives undefined. The number prefabs are
 * spread first with prefab/ put before their own keys, so an entry below with the same path would
 * silently replace one of them. The three boards are made here by calling boardPrefab once each,
 * with their number and colour, while the other entries refer to prefabs that their modules
 * export.
 */
export const prefabs: Record<string, Prefab> = {
  ...Object.fromEntries(Object.entries(numberPrefabs).map(([key, prefab]) => [`prefab/${key}`, prefab])),
  'prefab/AdventureServantView': AdventureServantPrefab,
  'prefab/AdventureSuperRefreshView': AdventureSuperRefreshPrefab,
  'prefab/AdventureTerritoryOtherView': AdventureTerritoryOtherPrefab,
  'prefab/AdventureTerritoryRecordView': AdventureTerritoryRecordPrefab,
  'prefab/AdventureTerritoryRewardPopView': AdventureTerritoryRewardPopPrefab,
  'prefab/AdventureTerritorySearchView': AdventureTerritorySearchPrefab,
  'prefab/AdventureTerritoryView': AdventureTerritoryPrefab,
  'prefab/PvpMainView': PvpMainPrefab,
  'prefab/territoryCat': TerritoryCatPrefab,
  'prefab/PvpRootView': PvpRootPrefab,
  'prefab/PvpKuangdongRoot': PvpKuangdongPrefab,
  'prefab/PvpJuguoRoot': PvpJuguoPrefab,
  'prefab/AddItemTipsView': AddItemPrefab,
  'prefab/AddMoneyView': AddMoneyPrefab,
  'prefab/AdventureFailView': AdventureFailPrefab,
  'prefab/AdventureSuccessView': AdventureSuccessPrefab,
  'prefab/AdventureIdleRewardView': AdventureIdleRewardPrefab,
  'prefab/AdventureAddIdleTimeView': AdventureAddIdleTimePrefab,
  'prefab/AdventureAutoCollectView': AdventureAutoCollectPrefab,
  'prefab/AdventureBoxUpLevelView': AdventureBoxUpLevelPrefab,
  'prefab/AdventureDrawCardView': AdventureDrawCardPrefab,
  'prefab/AdventureEquipInfoView': AdventureEquipInfoPrefab,
  'prefab/AdventureAutoOpenBoxView': AdventureAutoOpenBoxPrefab,
  'prefab/AdventureClothChangeView': AdventureClothChangePrefab,
  'prefab/AdventureInfoView': AdventureInfoPrefab,
  'prefab/AdventureMasterView': AdventureMasterPrefab,
  'prefab/AdventureView': AdventureViewPrefab,
  'prefab/BaseConfirmVIew': BaseConfirmPrefab,
  'prefab/ChangeHeadPopView': ChangeHeadPrefab,
  'prefab/ChangeNamePopView': ChangeNamePrefab,
  'prefab/DoubleBenefitView': DoubleBenefitPrefab,
  'prefab/FirstChargeView': FirstChargePrefab,
  'prefab/FreeAdTimeView': FreeAdTimePrefab,
  'prefab/GiftView': GiftPrefab,
  'prefab/ActivityView': ActivityPrefab,
  'prefab/ActivityRootView': ActivityRootPrefab,
  'prefab/SignView': SignPrefab,
  'prefab/DailyTaskView': DailyTaskPrefab,
  'prefab/EquipGetView': EquipGetPrefab,
  'prefab/GMView': GMPrefab,
  'prefab/CommonConfirmView': CommonConfirmPrefab,
  'prefab/GuestChooseView': GuestChoosePrefab,
  'prefab/DecorateView': DecoratePrefab,
  'prefab/ShopKeeperView': ShopKeeperPrefab,
  'prefab/ShopLevelView': ShopLevelPrefab,
  'prefab/ShopUpgradeView': ShopUpgradePrefab,
  'prefab/GuestStoryView': GuestStoryPrefab,
  'prefab/ChefView': ChefPrefab,
  'prefab/GuestEventView': GuestEventPrefab,
  'prefab/GuestView': GuestPrefab,
  'prefab/GuestUnlockView': GuestUnlockPrefab,
  'prefab/MenuInfoView': MenuInfoPrefab,
  'prefab/MenuStudyView': MenuStudyPrefab,
  'prefab/MenuView': MenuPrefab,
  'prefab/StallUnlockView': StallUnlockPrefab,
  'prefab/StallUpgradeStarView': StallUpgradeStarPrefab,
  'prefab/StallUpgradeView': StallUpgradePrefab,
  'prefab/CommonRewardGetView': CommonRewardGetPrefab,
  'prefab/GuideView': GuidePrefab,
  'prefab/ItemInfoView': ItemInfoPrefab,
  'prefab/HeartBoxView': HeartBoxPrefab,
  'prefab/LankeView': LankePrefab,
  'prefab/superGiftPanel1': SuperGiftPrefab1,
  'prefab/superGiftPanel2': SuperGiftPrefab2,
  'prefab/Loading2': Loading2,
  'prefab/CompoundView': CompoundPrefab,
  'prefab/CompoundGame/game1': boardPrefab(1, '#b57f55'),
  'prefab/CompoundGame/game2': boardPrefab(2, '#7f9a95'),
  'prefab/CompoundGame/game3': boardPrefab(3, '#a4605a'),
  'prefab/MarketView': MarketPrefab,
  'prefab/RestockView': RestockPrefab,
  'prefab/WarehouseView': WarehousePrefab,
  'prefab/SaveRecordVIew': SaveRecordPrefab,
  'prefab/TreasureHuntView': TreasureHuntPrefab,
  'prefab/TreasureInfoView': TreasureInfoPrefab,
  'prefab/TreasureView': TreasurePrefab,
};
