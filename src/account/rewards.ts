/*
 * Turns a reward into changes of the account and its saved game. The function grant looks the kind
 * up in a table of small functions, runs the one it finds with the reward's id and amount, and
 * then announces that the red points need a refresh. Currencies are added through the account's
 * own properties, while other things are written straight into the map, in several cases with an
 * event sent from here. Things that can be owned once check for a repeat before they change
 * anything.
 */
import { DropType } from '../core/enums/DropType';
import { GameEvent } from '../core/GameEvent';
import type { RewardItem } from '../core/RewardItem';
import { services } from '../core/services';
import { AdventureMasterConfigData } from '../tables/AdventureMasterConfigData';
import { ChefConfigData } from '../tables/ChefConfigData';
import { byId } from '../tables/lists';
import { TreasureConfigData } from '../tables/TreasureConfigData';
import type { AccountModelComp } from './AccountModelComp';
import { copperWorth } from './copperWorth';
import { neighbours } from './neighbours';
import { isUnique } from './owned';
import type { EquipInfo } from './save/AdventureInfo';
import { SaveChefSkin } from './save/restaurant';
import { restock } from './stock';
import type { CurrencyName } from './Wallet';

/**
 * What id and n mean depends on the kind: n may be an amount, a factor, a level or a slot, and
 * many kinds ignore one of the two.
 */
type Grant = (account: AccountModelComp, id: number, n: number) => void;

/**
 * Must stand above the table, which calls it while being built. The account's property may have
 * another name than the saved field: refershToolNum ends up in refreshToolsNum of the user.
 */
const add =
  (currency: CurrencyName): Grant =>
  (account, _, n) => {
    account[currency] += n;
  };

/**
 * One reward gives at most one piece, because n goes to the roll and is no count. The piece is not
 * put on, it joins those that wait; a roll of null adds nothing.
 */
const holdEquipment =
  (roll: (id: number, n: number) => EquipInfo | null): Grant =>
  ({ map }, id, n) => {
    const piece = roll(id, n);
    if (piece) map.adventureInfo.tempEquips.push(piece);
  };

/** What each kind of reward does. A kind that stands nowhere here gives nothing by itself. */
const grants: Partial<Record<DropType, Grant>> = {
  [DropType.copper]: add('copper'),
  [DropType.gold]: add('gold'),
  [DropType.exp]: (account, _, n) => account.addAdventureExp(n),
  [DropType.silver]: add('silver'),
  [DropType.cloth]: ({ map }, _, n) => {
    map.adventureInfo.cloth += n;
  },
  [DropType.silk]: add('silk'),
  [DropType.pan]: add('boxNum'),
  [DropType.bag]: add('bag'),
  [DropType.refershCard]: add('refreshCardNumn'),
  // Shards count only for a skin that one of the chefs has already, so the skin has to be granted
  // before them.
  [DropType.chefShard]: ({ map }, id, n) => {
    const skins = map.chefs.flatMap((chef) => chef.skins);
    const skin = byId(skins, id);
    if (skin) skin.chips += n;
    services.message.dispatchEvent(GameEvent.RefreshChefItem);
  },
  [DropType.inspiration]: add('inspiration'),
  [DropType.menu]: (account, id) => {
    const recipe = account.getSaveMenuInfoById(id);
    if (recipe) recipe.isUnlock = true;
  },
  [DropType.chefSkin]: giveChefSkin,
  [DropType.guestSkin]: giveMaster,
  [DropType.randomEquipByLevel]: holdEquipment((rank, level) =>
    neighbours.adventure.getRandomEquipByLevel(rank, level),
  ),
  [DropType.assignedEquip]: holdEquipment((id, rank) => neighbours.adventure.getEquip(id, rank)),
  [DropType.marketPower]: add('power'),
  [DropType.marketToos1]: add('refershToolNum'),
  [DropType.marketToos2]: add('autoMergeToolNum'),
  [DropType.marketToos3]: add('timePauseToolNum'),
  [DropType.randomEquipByType]: holdEquipment((rank, slot) =>
    neighbours.adventure.getEquipByTypeAndRank(rank, slot),
  ),
  [DropType.clock]: ({ map }, _, n) => {
    map.adventureInfo.clock += n;
  },
  [DropType.hammer]: add('hammerNum'),
  [DropType.energy]: add('totalHeart'),
  [DropType.treasureGold]: add('treasureGold'),
  [DropType.treasureTool]: add('treasureTool'),
  [DropType.expBook]: ({ map }, _, n) => {
    map.saveKeeper.gold += n;
    services.message.dispatchEvent(GameEvent.keeperGoldChange);
  },
  // Here n multiplies the worth worked out from the current map, so the same reward can bring
  // different sums as the game goes on.
  [DropType.shopGold]: (account, _, n) => {
    account.copper += n * copperWorth(account.map);
  },
  [DropType.shopKeeper]: (account, id) => account.unlockKeeper(id),
  [DropType.gamePassExp]: (account, _, n) => account.addGamePassExp(n),
  [DropType.denglong]: ({ map }) => {
    map.payRecord.isDenglongGet = true;
    services.message.dispatchEvent(GameEvent.DenglongUnlock);
  },
  [DropType.shicai]: restock,
  [DropType.treasure]: giveTreasure,
};

/**
 * The skin's row names the chef it belongs to. Without a matching chef, or with the skin owned
 * already, nothing changes and no event is sent from here. The skin is pushed first, so that
 * listeners and the task progress find it.
 */
function giveChefSkin({ map }: AccountModelComp, id: number): void {
  const chef = map.chefs.find((one) => one.id === ChefConfigData.getDataById(id)?.facilitieId);
  if (!chef || chef.skins.some((skin) => skin.id === id)) return;
  chef.skins.push(new SaveChefSkin(id));
  services.message.dispatchEvent(GameEvent.ChefUpgrade, chef.id);
  services.message.dispatchEvent(GameEvent.RefreshChefItem);
  neighbours.tasks.refreshTaskProgress();
}

/** A master whom the player has already is worth silk. */
function giveMaster(account: AccountModelComp, id: number): void {
  // This is the saved list itself, so the push below changes the saved game. A repeat without a
  // table row is worth 0.
  const { skins } = account.map.adventureInfo;
  if (skins.includes(id)) account.silk += AdventureMasterConfigData.getDataById(id)?.Repeatedly ?? 0;
  else skins.push(id);
}

function giveTreasure(account: AccountModelComp, id: number): void {
  const treasure = byId(account.map.saveTreasure, id);
  if (!treasure) return;
  // Tested before the flag is set, or the first copy would pay out as a repeat. Treasure 1102
  // unlocks at first, and its second copy brings 10 treasure gold.
  if (treasure.isUnlock) {
    account.treasureGold += TreasureConfigData.getDataById(id)?.repeat ?? 0;
    return;
  }
  treasure.isUnlock = true;
  // Comes after the flag, so that the bonuses are worked out with the new treasure unlocked.
  account.refreshTreasureAttData();
  services.message.dispatchEvent(GameEvent.TreasureUpgrade);
}

/**
 * A kind without an entry changes nothing, yet the red points are still refreshed. That event goes
 * last, when the new state is in place.
 */
export function grant(account: AccountModelComp, { type, rewardId, rewardNum }: RewardItem): void {
  grants[type]?.(account, rewardId, rewardNum);
  if (isUnique(type)) neighbours.adventure.setTotalAttNum();
  services.message.dispatchEvent(GameEvent.RefreshRedPoint);
}
