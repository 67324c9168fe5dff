import type { DropType } from './enums/DropType';

/** One reward as screens, events and the account pass it on. */
export interface RewardItem {
  type: DropType;
  /** Which recipe, skin, material and so on; 0 where the type says it all. */
  rewardId: number;
  /** The count; for equipment its rank, level or slot, as the type says. */
  rewardNum: number;
  /** Whether the reward pop-up grants it on closing, or only shows it. */
  isDeal: boolean;
}
