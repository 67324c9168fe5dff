import { GameEvent } from '../core/GameEvent';
import { services } from '../core/services';
import { Entity } from '../engine/services/entities/Entity';

/** The player's account. */
export class Account extends Entity {
  protected override init(): void {
    services.message.on(GameEvent.GameServerConnected, this.onConnected, this);
  }

  connect(): void {
    services.message.dispatchEvent(GameEvent.GameServerConnected);
  }

  private onConnected(): void {
    services.audio.load();
    services.message.dispatchEvent(GameEvent.LoginSuccess);
  }
}
