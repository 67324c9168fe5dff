/*
 * Runs the automatic opening of pots in rounds. A round takes its pots off the account, draws the
 * equipment, seals what checkEquipIsSeal picks out and puts the rest into tempEquips. A kept piece
 * sets adv_autoBoxPause, which stops the chain; otherwise the timer is set to call
 * game.startOpenBox after the pause.
 */
import { neighbours } from '../../account/neighbours';
import type { AdventureInfo } from '../../account/save/AdventureInfo';
import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { TaskKind } from '../../tables/TaskKind';
import type { GameMgr } from './GameMgr';

const pause = 3.8;

/** One round of the automatic opening: pieces that the player wants to see end it, else the next one follows. */
export function openPots(game: GameMgr): void {
  services.timer.unschedule(game.startOpenBox);
  const { adventure } = neighbours;
  if (game.adv_autoBoxPause || !game.adv_isAutoOpenBox) return;
  const account = smc.account.AccountModel;
  const info = account.map.adventureInfo;
  const { consumeEnable, consumeNums } = info.autoOpenBoxSetting;
  const count = consumeEnable ? consumeNums : 1;
  // A round is all or nothing: with consumeNums at 5 and 4 pots left, none is opened and the
  // automatic opening switches itself off.
  if (account.boxNum < count) {
    game.adv_isAutoOpenBox = false;
    services.message.dispatchEvent(GameEvent.refreshAutoOpenBoxShow);
    return;
  }
  account.boxNum -= count;
  countPots(info, count);

  const best = { maxRank: 1, equipId: 1 };
  for (let i = 0; i < count; i++) {
    const equip = adventure.getNewEquipByBox();
    if (!equip) continue;
    // Ranked before the seal check, so a sealed piece can be the best too. Of equal ranks the
    // later wins: 2, 3, 3 reports the third piece.
    if (equip.rank >= best.maxRank) Object.assign(best, { maxRank: equip.rank, equipId: equip.id });
    if (adventure.checkEquipIsSeal(equip)) {
      adventure.sealEquip(equip);
      continue;
    }
    info.tempEquips.push(equip);
    game.adv_autoBoxPause = true;
  }
  services.message.dispatchEvent(GameEvent.AutoOpenBox, best);
  if (game.adv_autoBoxPause) services.message.dispatchEvent(GameEvent.RefreshAdvRedPoint);
  else services.timer.scheduleOnce(game.startOpenBox, pause);
}

/** Opened pots bring hammers, and count for tasks. */
export function countPots(info: AdventureInfo, count: number): void {
  info.openBoxTimes += count;
  services.message.dispatchEvent(GameEvent.RefreshAdvDrawRedPoint);
  neighbours.tasks.saveTaskDaTa(TaskKind.OpenPots, count);
}
