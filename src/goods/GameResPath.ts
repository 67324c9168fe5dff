import { DropType } from '../core/enums/DropType';
import type { RewardItem } from '../core/RewardItem';
import { services } from '../core/services';
import { AdventureEquipConfigData } from '../tables/AdventureEquipConfigData';
import { AdventureEquipRankConfigData } from '../tables/AdventureEquipRankConfigData';
import { AdventureMasterConfigData } from '../tables/AdventureMasterConfigData';
import { ChefConfigData } from '../tables/ChefConfigData';
import { LangData } from '../tables/LangData';
import { MenuConfigData } from '../tables/MenuConfigData';

/** Reward types with a picture of their own, or with a prefix that the item id completes. */
const dropIcons: Readonly<Record<number, string | undefined>> = {
  [DropType.copper]: 'texture/common/item/ic_igold',
  [DropType.gold]: 'texture/common/item/ic_idiamond',
  [DropType.exp]: 'texture/common/item/jinyan',
  [DropType.silver]: 'texture/common/item/ic_yinzi',
  [DropType.cloth]: 'texture/common/item/ic_cubu',
  [DropType.silk]: 'texture/common/item/sichou',
  [DropType.pan]: 'texture/common/item/ic_guo2',
  [DropType.bag]: 'texture/common/item/ic_baoguo',
  [DropType.refershCard]: 'texture/common/item/shuxinjuan',
  [DropType.chefShard]: 'texture/chefSkinChipIcon/sp_',
  [DropType.inspiration]: 'texture/common/item/shishengganxiang',
  [DropType.chefSkin]: 'texture/chefSkinHeadIc/',
  [DropType.randomEquipByLevel]: 'texture/common/wenhao',
  [DropType.marketPower]: 'texture/common/item/ic_tili',
  [DropType.marketToos1]: 'texture/common/item/icon_reward18',
  [DropType.marketToos2]: 'texture/common/item/icon_reward19',
  [DropType.marketToos3]: 'texture/common/item/icon_reward20',
  [DropType.clock]: 'texture/common/item/icon_reward22',
  [DropType.hammer]: 'texture/common/item/chuizi',
  [DropType.energy]: 'texture/common/item/ic_iaixin',
  [DropType.treasureGold]: 'texture/common/item/ic_baoqi',
  [DropType.treasureTool]: 'texture/common/item/ic_xunbao',
  [DropType.expBook]: 'texture/common/item/icon_reward27',
  [DropType.shopGold]: 'texture/common/item/ic_igold',
  [DropType.gamePassExp]: 'texture/common/item/icon_reward30',
  [DropType.denglong]: 'texture/common/item/icon_deng',
  [DropType.shicai]: 'texture/shicaiIcon/goods',
  [DropType.treasure]: 'texture/treasureIconSmall/treasure_',
};

/** Reward types whose name is one fixed text. */
const plainNames: ReadonlySet<DropType> = new Set([
  DropType.copper,
  DropType.gold,
  DropType.exp,
  DropType.silver,
  DropType.cloth,
  DropType.silk,
  DropType.pan,
  DropType.bag,
  DropType.refershCard,
  DropType.inspiration,
  DropType.marketPower,
  DropType.marketToos1,
  DropType.marketToos2,
  DropType.marketToos3,
  DropType.hammer,
]);

/** A row may be missing; a label still wants a text. */
function nameOf(row: { getName(): string } | undefined): string {
  return row?.getName() ?? '';
}

/** Where the pictures of the game bundle lie, and what rewards are called. */
export class GameResPath {
  static getChefSkinHeadIc(skinId: number): string {
    return `texture/chefSkinHeadIc/${skinId}`;
  }

  /** The frame of a reward cell. */
  static getDropRankSpByRank(rank: number): string {
    return `texture/adventureIdleReward/maoxian_guaji_kuang${rank}`;
  }

  /** The background behind an item. */
  static getRankBg(rank: number): string {
    return `texture/ShopKeeperView/maoxian_common_djdi_0${rank}`;
  }

  static getDropRankBarSpByRank(rank: number): string {
    return `texture/adventureSuccessView/maoxian_common_pzwzdi_0${rank}`;
  }

  static getMasterIcById(masterId: number): string {
    return `texture/masterIc/am_master${masterId}`;
  }

  static getHeadIcById(headId: number): string {
    return `texture/userHead/${headId}`;
  }

  static getHeadFrameById(frameId: number): string {
    return `texture/userHeadFrame/${frameId}`;
  }

  static getKeeperIcById(keeperId: number): string {
    return `texture/keeperIcon/shopkeeper_${keeperId}`;
  }

  static getMaterialIcById(foodId: number): string {
    return `texture/shicaiIcon/goods${String(foodId).padStart(2, '0')}`;
  }

  static getConfigPath(table: string): string {
    return `config/game/${table}`;
  }

  static getGuestPath(guestId: number): string {
    return `spine/guest/${guestId}/customer_${guestId}`;
  }

  static getRolePath(roleId: number): string {
    return `spine/role/${roleId}`;
  }

  /**
   * The icon of a reward type; for shards, chef skins, materials and treasures the caller appends the item's id.
   * `values` are as a rule the item's id and count; a shopkeeper's id stands second.
   */
  static getDropIcByType(type: DropType, values: readonly number[] = []): string {
    switch (type) {
      case DropType.guestSkin:
        return GameResPath.getMasterIcById(values[0]);
      case DropType.assignedEquip:
      case DropType.guideEquip:
        return `texture/equipIcon/equip_${values[0]}`;
      case DropType.randomEquipByType:
        return `texture/common/suijizhuangbei${values[0]}`;
      case DropType.shopKeeper:
        return GameResPath.getKeeperIcById(values[1]);
      default:
        return dropIcons[type] ?? '';
    }
  }

  /** What one reward is called in the current language; empty for types that have no name. */
  static getDropNameByType({ type, rewardId, rewardNum }: Omit<RewardItem, 'isDeal'>): string {
    // The texts of the reward types stand a hundred apart.
    const text = new LangData(700000 + type * 100).getDesc();
    const fill = (...values: unknown[]) => services.language.getLangString(text, ...values);
    switch (type) {
      case DropType.chefShard:
        return fill(nameOf(ChefConfigData.getDataById(rewardId)));
      case DropType.menu:
        return nameOf(MenuConfigData.getDataById(rewardId));
      case DropType.chefSkin:
        return nameOf(ChefConfigData.getDataById(rewardId));
      case DropType.guestSkin:
        return nameOf(AdventureMasterConfigData.getDataById(rewardId));
      case DropType.randomEquipByLevel:
        return fill(nameOf(AdventureEquipRankConfigData.getDataById(rewardId)), rewardNum);
      case DropType.assignedEquip:
        return fill(
          nameOf(AdventureEquipConfigData.getDataById(rewardId)),
          nameOf(AdventureEquipRankConfigData.getDataById(rewardNum)),
        );
      case DropType.randomEquipByType:
        return fill(
          nameOf(AdventureEquipRankConfigData.getDataById(rewardId)),
          new LangData(710000 + rewardNum).getDesc(),
        );
      default:
        return plainNames.has(type) ? text : '';
    }
  }
}
