/*
 * Sets up the player's account in two steps: the model is added at the start, the network part
 * only when the connection event arrives. connect sends that event itself, so init must have
 * registered the listener first.
 */
import { GameEvent } from '../core/GameEvent';
import { services } from '../core/services';
import { Entity } from '../engine/services/entities/Entity';
import { AccountModelComp } from './AccountModelComp';
import { AccountNetDataComp } from './AccountNetDataComp';

/** The player's account. */
export class Account extends Entity {
  AccountModel!: AccountModelComp;

  protected override init(): void {
    this.add(AccountModelComp);
    services.message.on(GameEvent.GameServerConnected, this.onConnected, this);
  }

  connect(): void {
    services.message.dispatchEvent(GameEvent.GameServerConnected);
  }

  private onConnected(): void {
    this.add(AccountNetDataComp);
  }
}
