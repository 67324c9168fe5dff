import type { Account } from '../account/Account';
import type { Api } from '../account/Api';
import type { Initialize } from './boot/Initialize';

/** Reaches the game's root entity, and through it the account and the requests to the server. */
export class SingletonModuleComp {
  /** Made by the boot; nothing of the game runs before. */
  initialize: Initialize = null as unknown as Initialize;

  get account(): Account {
    return this.initialize.account;
  }
  get api(): Api {
    return this.initialize.api;
  }
}

export const smc = new SingletonModuleComp();

/** The player's account: the saved game and its rules. */
export const account = () => smc.account.AccountModel;
