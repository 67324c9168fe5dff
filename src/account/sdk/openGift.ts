import { CommonRewardData } from '../../core/CommonRewardData';
import { DropType } from '../../core/enums/DropType';
import { GameEvent } from '../../core/GameEvent';
import { StringUtil } from '../../core/StringUtil';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { AdventureMasterConfigData } from '../../tables/AdventureMasterConfigData';
import { ChefConfigData } from '../../tables/ChefConfigData';
import type { GiftConfigData } from '../../tables/GiftConfigData';
import { GlobalConfigData } from '../../tables/GlobalConfigData';
import { itemNumbers, readRewards, rewardOf } from '../../tables/rewards';
import type { AccountModelComp } from '../AccountModelComp';
import { owns } from '../owned';

type Rewards = CommonRewardData[];
type Open = (account: AccountModelComp, gift: GiftConfigData, multiplier: number) => Rewards;

/** The rewards at once of the advert-free pass and the month card are told as type and count. */
const atOnce = ([type, count]: readonly number[]): Rewards => [new CommonRewardData(type, 1, count)];

const oneKind: Open = (_, { rewardList }, multiplier) => {
  const [type, id, count] = rewardList.length > 2 ? rewardList : [rewardList[0], 0, rewardList[1]];
  return [new CommonRewardData(type, id, count * multiplier)];
};

/** A skin that the chef has already comes as shards of it. */
const chefSkin: Open = ({ map }, { rewardList }) => {
  const [type, id] = rewardList;
  const shards = ChefConfigData.getDataById(id)?.repeat ?? 0;
  return [owns(map, type, id) ? new CommonRewardData(DropType.chefShard, id, shards) : rewardOf(rewardList)];
};

const advertFree: Open = ({ map: { payRecord } }) => {
  if (payRecord.adFree) return [];
  payRecord.adFree = true;
  return atOnce(GlobalConfigData.getadReward());
};

const someAdvertsFree: Open = ({ map: { payRecord } }, { reward }) => {
  if (payRecord.adTempUse) return [];
  payRecord.adTempUse = true;
  payRecord.adTempTimes = Number(reward);
  services.gui.remove(UIID.FreeAdTimeView);
  return [];
};

const monthCard: Open = ({ map }) => {
  map.payRecord.monthCard = true;
  map.freeGift.monthCardTime = services.timer.getLocalTime();
  return atOnce(GlobalConfigData.getMonthReward());
};

/** The month card and the advert-free pass together. */
const bothCards: Open = (account, gift, multiplier) => {
  account.map.payRecord.adFree = true;
  const [reward] = monthCard(account, gift, multiplier);
  reward.rewardNum += GlobalConfigData.getadReward()[1];
  return [reward];
};

/** Silk, or a master; for a master whom the player has already there is silk too. */
const silkOrMaster: Open = ({ map }, gift) => {
  const [type, id] = gift.rewardList;
  if (!owns(map, type, id)) return [rewardOf(gift.rewardList)];
  const worth = AdventureMasterConfigData.getDataById(gift.rewardList[1])?.Repeatedly ?? 0;
  return [new CommonRewardData(DropType.silk, 0, worth)];
};

/** A pack that is on offer for a limited time. */
const superGift =
  (screen: UIID): Open =>
  (account, gift) => {
    account.setGiftBuy(gift.id);
    services.gui.remove(screen);
    return superGiftRewards(gift);
  };

export const superGiftRewards = ({ reward }: GiftConfigData): Rewards =>
  StringUtil.stringToArray2(reward).map(packItem);

function packItem(item: string): CommonRewardData {
  const [type, first, second] = itemNumbers(item);
  // Of a shopkeeper there is one, and the id stands last.
  if (type === DropType.shopKeeper) return new CommonRewardData(type, second, 1);
  return second === undefined
    ? new CommonRewardData(type, 0, first)
    : new CommonRewardData(type, first, second);
}

/** The rewards of three days, of which the first comes at once. */
const firstCharge: Open = ({ map: { payRecord } }, { reward }) => {
  payRecord.firstCharge = true;
  if (payRecord.firstChargeRewardGetList.includes(1)) return [];
  payRecord.firstChargeRewardGetList.push(1);
  services.message.dispatchEvent(GameEvent.RefreshNave);
  return readRewards(reward.split(',')[0]);
};

const gamePass: Open = ({ map }) => {
  map.payRecord.gamePass = true;
  return [];
};

const byType: Record<number, Open> = {
  1: oneKind,
  2: oneKind,
  3: chefSkin,
  4: advertFree,
  5: someAdvertsFree,
  6: monthCard,
  7: silkOrMaster,
  8: oneKind,
  9: oneKind,
  10: superGift(UIID.SuperGiftPanel1),
  11: superGift(UIID.SuperGiftPanel2),
  12: firstCharge,
  13: gamePass,
  15: bothCards,
};

/** Puts the rights of a bought gift into force; answers the rewards that the player still has to take. */
export function openGift(account: AccountModelComp, gift: GiftConfigData, multiplier: number): Rewards {
  return byType[gift.giftType]?.(account, gift, multiplier) ?? [];
}

/** Whether restoring this gift would pay for it a second time. */
export function isGiftOwned({ map }: AccountModelComp, gift: GiftConfigData): boolean {
  const {
    giftType,
    rewardList: [type, id],
  } = gift;
  const { adFree, monthCard } = map.payRecord;
  if (giftType === 3 || giftType === 7) return owns(map, type, id);
  if (giftType === 15) return adFree && monthCard;
  return giftType === 6 && monthCard;
}
