import { Component } from '../engine/scene/Component';
import { Label } from '../engine/scene/ui/Label';
import { smc } from './smc';
import type { CurrencyName } from './Wallet';

/** Keeps the label on its node at one of the player's numbers: `use={component(BoundLabel, { path: 'Account.silk' })}`. */
export class BoundLabel extends Component {
  path: `Account.${CurrencyName}` = 'Account.copper';

  override onEnable(): void {
    this.update();
  }

  override update(): void {
    const name = this.path.slice('Account.'.length) as CurrencyName;
    this.getComponent(Label)!.text = smc.account.AccountModel[name];
  }
}
