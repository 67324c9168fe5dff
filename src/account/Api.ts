import { nextTick } from '../core/nextTick';
import { services } from '../core/services';
import { UIID } from '../core/UIID';
import { appLife } from '../engine/services/appLife';
import { Entity } from '../engine/services/entities/Entity';
import { API_CMD } from './API_CMD';
import { newGame } from './save/newGame';
import { readSave } from './save/readSave';
import type { SaveUserData } from './save/SaveUserData';
import { untakenRewards } from './untakenRewards';

/** Reads and writes the saved game. */
export class Api extends Entity {
  private isCleared = false;
  private isRefused = false;

  /** Delivers the saved game at the next tick. */
  async reqLogin(): Promise<SaveUserData> {
    await nextTick();
    const map = this.reqLocalLogin();
    if (services.storage.isLost(API_CMD.login)) await agreeToBeginAnew();
    return map;
  }

  /** The newest document that can be read; what can't is kept aside. Without any the game begins anew. */
  reqLocalLogin(): SaveUserData {
    for (;;) {
      const text = services.storage.get(API_CMD.login);
      if (!text) return this.initUser();
      const read = readSave(text);
      if (read) {
        if (read.spoiled.length) keepOriginal(text, read.spoiled);
        return read.map;
      }
      console.error('The saved game can not be read and is kept aside');
      services.storage.keepAside(API_CMD.login);
    }
  }

  initUser(): SaveUserData {
    return newGame();
  }

  /** False when the device did not take it; the player hears of it once. */
  saveGame(map: SaveUserData): boolean {
    if (this.isCleared) return true;
    map.untakenRewards = untakenRewards();
    const isSaved = services.storage.set(API_CMD.login, map);
    if (!isSaved && !this.isRefused) services.gui.toast('common.storage_full', true);
    this.isRefused = !isSaved;
    return isSaved;
  }

  /** The next start begins a new game; until then nothing may bring this one back. */
  clearGame(): void {
    services.storage.set(API_CMD.login, '');
    this.isCleared = true;
  }
}

/** Years of play may be gone: the player hears it, and another start may still find them. */
function agreeToBeginAnew(): Promise<void> {
  return new Promise((resolve) => {
    services.gui.open(UIID.BaseConfirmVIew, {
      tips: services.language.getLangByID('common.save_lost'),
      confirm: resolve,
      cancle: () => appLife.restart(),
    });
  });
}

/** Parts of it were replaced: the document stays for whoever can make something of them. */
function keepOriginal(text: string, spoiled: readonly string[]): void {
  console.error(`Parts of the saved game can not be read: ${spoiled.slice(0, 20).join(', ')}`);
  services.storage.set(`${API_CMD.login}.original`, text);
}
