import type { Point } from '../../engine/scene/Node';
import type { RewardType } from '../enums/CommonEnum';
import type { GuideData } from '../guide/guide';
import type { PromptSettings } from '../layers/PromptWindow';
import type { ScreenCallbacks } from '../layers/ScreenView';
import type { RewardItem } from '../RewardItem';
import type { UIID } from '../UIID';

type Then = (() => void) | null;

/**
 * What each screen is opened with; a screen that isn't listed takes nothing. Folders whose screens take
 * more than `core` knows add their own, as `adventure/screens/ScreenArguments.ts` does.
 */
export interface ScreenArguments {
  [UIID.Window]: PromptSettings;
  [UIID.Loading2]: Then;
  [UIID.GuideView]: GuideData;

  /** `isKept` rewards are saved until they are granted. */
  [UIID.CommonRewardGetView]: { reward: readonly RewardItem[]; callback?: Then; isKept?: boolean };
  [UIID.ItemInfoView]: RewardItem;
  /** What runs short, and how much of it is there. */
  [UIID.AddItemTipsView]: [kind: number, held: number];
  [UIID.AddMoneyView]: RewardType;
  [UIID.BaseConfirmVIew]: { tips: string; confirm?: Then; cancle?: Then };
  [UIID.ChangeNamePopView]: Then;
  [UIID.ChangeHeadPopView]: Then;
  /** Stall id. */
  [UIID.CommonConfirmView]: number;
  /** A `GuestType`. */
  [UIID.GuestChooseView]: number;

  [UIID.StallUnlockView]: number;
  [UIID.StallUpgradeView]: [place: Point, facilityId: number];
  /** Facility id. */
  [UIID.StallUpgradeStarView]: number;
  [UIID.ShopUpgradeView]: Then;
  [UIID.ShopLevelView]: (() => void) | [whenClosed: Then, tab: number];
  [UIID.ShopKeeperView]: number;

  /** Stall id. */
  [UIID.MenuView]: number;
  /** Recipe id. */
  [UIID.MenuInfoView]: number;
  /** Recipe id, or 0 to choose one. */
  [UIID.MenuStudyView]: number;
  [UIID.ChefView]: number;
  /** Guest id, or 0 for the whole book. */
  [UIID.GuestView]: number;
  [UIID.GuestUnlockView]: number;
  /** The story's first line, and which of the guest's stories it is. */
  [UIID.GuestStoryView]: readonly [storyId: number, guestId: number, index: number];
  [UIID.MarketView]: number;
  /** Market id. */
  [UIID.CompoundView]: number;
  /** Whether the expansion of the ice box is what the player came for. */
  [UIID.WarehouseView]: boolean | 'isFull' | undefined;
  [UIID.TreasureInfoView]: number;
  [UIID.TreasureHuntView]: boolean;

  [UIID.DailyTaskView]: number;
  [UIID.ActivityView]: number;
  [UIID.GiftView]: number;
  [UIID.AdventureSuperRefreshView]: () => void;
  [UIID.AdventureView]: number | undefined;
  [UIID.AdventureSuccessView]: number;
  [UIID.AdventureFailView]: number;
}

/** What follows the screen's number when it is opened. */
export type Opening<S extends UIID> = S extends keyof ScreenArguments
  ? undefined extends ScreenArguments[S]
    ? [argument?: ScreenArguments[S], callbacks?: ScreenCallbacks]
    : [argument: ScreenArguments[S], callbacks?: ScreenCallbacks]
  : [argument?: null, callbacks?: ScreenCallbacks];

/** The screens that open at a place that a number tells. */
export type NumberedScreen = {
  [S in keyof ScreenArguments]: number extends ScreenArguments[S] ? S : never;
}[keyof ScreenArguments];
