import type { AccountModelComp } from '../../account/AccountModelComp';
import type { SaveUserData } from '../../account/save/SaveUserData';
import type { CommonRewardData } from '../../core/CommonRewardData';
import { AdventurePointConfigData } from '../../tables/AdventurePointConfigData';
import { itemNumbers, rewardOf } from '../../tables/rewards';

type Adventure = SaveUserData['adventureInfo'];

/** A ladder of stages against the clock. */
export interface StageLine {
  /** Where the saved game keeps the next stage; its number follows `before`. */
  readonly pointId: keyof Pick<Adventure, 'pve_kuangdongPointId' | 'pve_juguoPointId'>;
  readonly before: number;
  /** Each buys the rewards of the last stage won once more. */
  readonly ticket: 'ticket_kuangdong' | 'ticket_juguo';
  readonly title: string;
}

export const mine: StageLine = {
  pointId: 'pve_kuangdongPointId',
  before: 10_000,
  ticket: 'ticket_kuangdong',
  title: 'pvp.root1',
};

export const giantPot: StageLine = {
  pointId: 'pve_juguoPointId',
  before: 20_000,
  ticket: 'ticket_juguo',
  title: 'pvp.root2',
};

/** What a won stage pays. */
export const rewardsOf = (stage: AdventurePointConfigData): CommonRewardData[] =>
  stage.passReward.map((item) => rewardOf(itemNumbers(item)));

/** Pays the last stage won once more, for a ticket. */
export function useTicket(account: AccountModelComp, { ticket, pointId }: StageLine): CommonRewardData[] {
  const won = AdventurePointConfigData.getDataById(account.map.adventureInfo[pointId] - 1);
  if (!won || account[ticket] <= 0) return [];
  account[ticket]--;
  return rewardsOf(won);
}
