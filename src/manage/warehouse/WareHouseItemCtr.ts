/*
 * Fills one cell of the warehouse with a picture, a name, a count and a red dot. The two setters,
 * one for items and one for skins, write the same parts, so a cell can be filled again with either
 * kind.
 */
import { ownedSkin } from '../../account/chefSkins';
import { smc } from '../../account/smc';
import { DropType } from '../../core/enums/DropType';
import { StringUtil } from '../../core/StringUtil';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { RewardCell } from '../../goods/Cell';
import { GameResPath } from '../../goods/GameResPath';
import type { ChefConfigData } from '../../tables/ChefConfigData';
import { byId } from '../../tables/lists';
import type { RewardRankConfigData } from '../../tables/RewardRankConfigData';
import { canRaiseStar } from '../chefs/rules';
import { holdingOf } from './holdings';

/** An item, or the shards of a chef's skin. */
export class WareHouseItemCtr extends Component {
  cell!: RewardCell;
  itemName!: Label;
  redPoint!: Node;

  SetItemData(row: RewardRankConfigData): void {
    // The row's id doubles as the kind of drop, for the picture as well as for the count.
    const kind: DropType = row.id;
    this.redPoint.active = false;
    this.cell.showPicture(GameResPath.getDropIcByType(kind), row.rankArray[0]);
    this.itemName.text = row.getName();
    this.cell.numLabel.text = StringUtil.numberToThousand(holdingOf(smc.account.AccountModel.map, kind));
  }

  SetSkinData(row: ChefConfigData): void {
    // Shown with a number of 0 for the picture and the name; the shards held are written over it
    // below.
    const { name } = this.cell.show({ type: DropType.chefShard, rewardId: row.id, rewardNum: 0 });
    const { map } = smc.account.AccountModel;
    const skin = ownedSkin(map, row);
    this.itemName.text = name;
    this.cell.numLabel.text = skin?.chips ?? 0;
    // The dot needs a skin that is owned, its chef unlocked and a star that can be raised. Testing
    // the skin first keeps canRaiseStar from being called without one.
    this.redPoint.active = !!skin && !!byId(map.chefs, row.facilitieId)?.isUnlock && canRaiseStar(skin);
  }
}
