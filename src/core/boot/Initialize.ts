/*
 * Hangs the Api and then the Account below itself as children, and only then adds the two boot
 * components, so both fields are set before either component is there.
 */
import { Account } from '../../account/Account';
import { Api } from '../../account/Api';
import { Entity } from '../../engine/services/entities/Entity';
import { InitPlatformComp, InitResComp } from './markers';

/** The root of the game's entities. */
export class Initialize extends Entity {
  api!: Api;
  account!: Account;

  protected override init(): void {
    this.api = Api.create();
    this.addChild(this.api);
    this.account = Account.create();
    this.addChild(this.account);
    this.add(InitResComp);
    this.add(InitPlatformComp);
  }
}
