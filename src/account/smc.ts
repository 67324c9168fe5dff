import type { Entity } from '../engine/services/entities/Entity';
import type { Account } from './Account';
import type { Api } from './Api';
import type { TTPlatform } from './hosts/TTPlatform';
import type { WeixinPlatform } from './hosts/WeixinPlatform';

/** The root of the game's entities, as far as the game asks it. */
interface GameRoot extends Entity {
  readonly account: Account;
  readonly api: Api;
  /** What the mini-game host offers; null everywhere else. */
  readonly platform: WeixinPlatform | TTPlatform | null;
}

/** Reaches the game's root entity, and through it the account and the requests to the server. */
export class SingletonModuleComp {
  /** Made by the boot; nothing of the game runs before. */
  initialize: GameRoot = null as unknown as GameRoot;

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

/** What is saved of the hero, the territories and the arena. */
export const adventureInfo = () => account().map.adventureInfo;
