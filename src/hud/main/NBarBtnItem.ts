import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { smc } from '../../core/smc';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { FunctionConfigData } from '../../tables/FunctionConfigData';

const adventure = 12;
const chosen = { color: '#ffff00', size: 30 };
const resting = { color: '#f2c89d', size: 25 };

/** One tab of the navigation: under lock until its feature opens. */
export class NBarBtnItem extends Component {
  Title!: Label;
  lockedNode!: Node;
  /** The `Function` row that opens the tab. */
  funckId = 0;
  private funcCfg: FunctionConfigData | undefined;

  override onLoad(): void {
    this.funcCfg = FunctionConfigData.getDataById(this.funckId);
    this.refreshUI();
    services.message.on(GameEvent.RefreshNave, this.refreshUI, this);
  }
  override onDestroy(): void {
    services.message.targetOff(this);
  }

  refreshUI(): void {
    if (!this.funcCfg) return;
    const isMissing = this.funckId === adventure && !GameMgr.Instance.adventurePart;
    this.lockedNode.active = isMissing || !smc.account.AccountModel.checkUnlockByLimit(this.funcCfg.madeType);
  }

  SetSelect(isChosen: boolean): void {
    this.Title.look = isChosen ? chosen : resting;
  }
}
