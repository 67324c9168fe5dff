import type { DropType } from '../core/enums/DropType';
import { Landing } from '../core/looks/Landing';
import { Component } from '../engine/scene/Component';
import { Label } from '../engine/scene/ui/Label';
import { smc } from './smc';
import type { CurrencyName } from './Wallet';

/** Keeps the label on its node at one of the player's numbers: `use={component(BoundLabel, { path: 'Account.silk' })}`. */
export class BoundLabel extends Component {
  path: `Account.${CurrencyName}` = 'Account.copper';
  /** What is counted, if that can be won while the label is seen. */
  kind: DropType | null = null;

  override onEnable(): void {
    this.write();
  }

  override update(): void {
    if (!this.kind || !Landing.isAwaited(this.kind)) this.write();
  }

  private write(): void {
    const name = this.path.slice('Account.'.length) as CurrencyName;
    this.getComponent(Label)!.text = smc.account.AccountModel[name];
  }
}
