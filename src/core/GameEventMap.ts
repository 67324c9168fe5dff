import type { Node, Point } from '../engine/scene/Node';
import type { GameEvent } from './GameEvent';
import type { RewardItem } from './RewardItem';

/** What travels with an event, for those that carry something. */
interface Payloads {
  /** When the saved game was last uploaded, in milliseconds; 0 for never. */
  [GameEvent.RefreshOtherLoadingShow]: number;

  /** By how much the hearts were to change, before the box's limit cut it. */
  [GameEvent.RefreshHeartNum]: number;
  [GameEvent.ShopLevelUp]: number;
  /** Seconds until the next power point. */
  [GameEvent.RefreshPowerTime]: number;
  /** A text in the current language. */
  [GameEvent.ShowMainToast]: string;
  /** True for the restaurant's top bar, false for the adventure's. */
  [GameEvent.MainMenuSwitchTop]: boolean;
  /** Tab index. */
  [GameEvent.GiftNavClick]: number;

  [GameEvent.GuestFoodAdd]: [stallId: number, guestEntityId: number, recipeId: number];
  [GameEvent.GuestWaiteOver]: [stallId: number];
  /** The dirty bowl that arrives. */
  [GameEvent.WashCheck]: Node;
  /** True stops the conveyor. */
  [GameEvent.PauseLine]: boolean;
  [GameEvent.TransportSpeedUp]: boolean;
  [GameEvent.AdminSupervise]: boolean;
  [GameEvent.CoinFly]: [piles: readonly { mult: number; num: number }[], stallId: number];
  /** Facility id. */
  [GameEvent.StallLevelUpgrade]: number;
  /** Facility id. */
  [GameEvent.StallStarUpgreade]: number;
  /** Stall id. */
  [GameEvent.ChangeStallChefSkin]: number;
  /** Decoration id. */
  [GameEvent.ChangeShopDecorate]: number;
  /** Decoration id. */
  [GameEvent.DecorateRefresh]: number;

  /** True shows the main screen's mask. */
  [GameEvent.RefreshGuideMask]: boolean;
  /** Which kind of avatar cleans. */
  [GameEvent.ShowClean]: number;
  /** Kind 1 points at a speed-up, 3 at the coins on the table, 4 at a level-up or unlock. */
  [GameEvent.ShowFinger]: [kind: number, facilityId: number];
  /** 1 points at the pot, 2 at the start button. */
  [GameEvent.AdvShowFinger]: number;

  /** Day index. */
  [GameEvent.RefreshDayTask]: number;

  /** Facility id of the stall whose kind of food is chosen. */
  [GameEvent.MenuTypeNavClick]: number;
  /** Number of the restaurant's tab, from 1. */
  [GameEvent.MenuStallNavClick]: number;
  /** Recipe id. */
  [GameEvent.MenuUpgrade]: number;
  /** Recipe id. */
  [GameEvent.RefreshStudyMenuItem]: number;
  /** Ids of the chosen materials. */
  [GameEvent.RefershMagerialBg]: readonly number[];
  /** Chef skin id. */
  [GameEvent.OnChefItemClick]: number;
  /** Chef skin id. */
  [GameEvent.ChefUpgrade]: number;
  /** Guest id. */
  [GameEvent.RefreshGuestExp]: number;

  /** Where the basket stands that scored. */
  [GameEvent.CompondGetScore]: Point;
  /** Material id. */
  [GameEvent.RefreshInventoryFoodNum]: number;
  /** Tab index. */
  [GameEvent.WareNavClick]: number;

  /** Working position. */
  [GameEvent.SwitchKeeperClick]: number;
  /** Shopkeeper id. */
  [GameEvent.SwitchItemClick]: number;
  /** Working position. */
  [GameEvent.SwitchKeeper]: number;
  /** Working position. */
  [GameEvent.KeeperItemClick]: number;
  /** Shopkeeper id. */
  [GameEvent.chooseItemClick]: number;
  /** Shopkeeper id. */
  [GameEvent.KeeperUnlock]: number;

  /** Treasure id; none when a reward unlocked the treasure. */
  [GameEvent.TreasureUpgrade]: number | undefined;

  /** Equipment slot, 1 to 6. */
  [GameEvent.RefreshAdventureEquipPartCd]: number;
  [GameEvent.AdventureFlyCoin]: [reward: RewardItem, worldPosition: Point];
  [GameEvent.RefreshAdventurePower]: [before: number, change: number, after: number];
  /** The best piece that came out of the pots. */
  [GameEvent.AutoOpenBox]: { maxRank: number; equipId: number };
  /** How many times faster the timed stage runs. */
  [GameEvent.ChangePveSpeed]: number;
}

/** From each event to its payload; `undefined` for those that are sent alone. */
export type GameEventMap = { [E in GameEvent]: E extends keyof Payloads ? Payloads[E] : undefined };
