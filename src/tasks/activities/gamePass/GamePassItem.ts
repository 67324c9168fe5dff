import { takePassRewards } from '../../../account/gamePass';
import { smc } from '../../../account/smc';
import { GameEvent } from '../../../core/GameEvent';
import { services } from '../../../core/services';
import { UIID } from '../../../core/UIID';
import { Component } from '../../../engine/scene/Component';
import type { Node } from '../../../engine/scene/Node';
import type { Label } from '../../../engine/scene/ui/Label';
import type { Sprite } from '../../../engine/scene/ui/Sprite';
import type { GamePassConfigData } from '../../../tables/GamePassConfigData';
import type { PassCell } from './PassCell';

/** One level of the pass, with its stretch of the track. */
export class GamePassItem extends Component {
  lvNum!: Label;
  /** The level's mark once it is reached. */
  reached!: Node;
  bar!: Sprite;
  freeItem!: PassCell;
  readonly payItems: PassCell[] = [];
  btnGet!: Node;
  /** Says why there is nothing to take. */
  state!: Label;
  cfData!: GamePassConfigData;

  setData(row: GamePassConfigData): void {
    this.cfData = row;
    this.lvNum.text = row.level;
    this.freeItem.cell.show(row.freeReward);
    for (const [i, item] of this.payItems.entries()) {
      item.node.active = i < row.specialRewards.length;
      if (item.node.active) item.cell.show(row.specialRewards[i]);
    }
    this.refreshShow();
  }

  refreshShow(): void {
    const { user, payRecord } = smc.account.AccountModel.map;
    const { lv, hasFreeGetId, hasPayGetId } = user.gamePassSave;
    const { id, level } = this.cfData;
    const isReached = lv >= level;
    const isFreeTaken = hasFreeGetId >= id;
    const isPayTaken = hasPayGetId >= id;
    this.reached.active = isReached;
    this.bar.fillRange = lv > level ? 1 : isReached ? 0.5 : 0;
    this.freeItem.show(isFreeTaken, !isReached);
    for (const item of this.payItems) item.show(isPayTaken, !payRecord.gamePass, !isReached);
    this.btnGet.active = isReached && (!isFreeTaken || (payRecord.gamePass && !isPayTaken));
    const state = isReached ? 'activity.tips14' : 'guestEvent.tips13';
    this.state.text = this.btnGet.active ? '' : services.language.getLangByID(state);
  }

  /** Whichever level is tapped: all that waits is claimed. */
  btn_click(): void {
    const pages = takePassRewards(smc.account.AccountModel.map);
    const done = () => services.message.dispatchEvent(GameEvent.RefreshGamePass);
    // All at once: they show one after the other, and none is lost if the game is closed on the way.
    for (const [i, reward] of pages.entries())
      services.gui.open(UIID.CommonRewardGetView, {
        reward,
        callback: i === pages.length - 1 ? done : null,
      });
  }

  btn_maskClick(): void {
    if (!smc.account.AccountModel.map.payRecord.gamePass) services.gui.toast('activity.tips15', true);
  }
}
