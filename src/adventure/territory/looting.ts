import type { TerritoryInfo } from '../../account/save/territory';
import { GameEvent } from '../../core/GameEvent';
import { GameTool } from '../../core/GameTool';
import { services } from '../../core/services';
import { now } from '../../engine/services/wallClock';
import { randomOpponentFace } from './opponents';
import { rowOf, startRace } from './race';

const waiting = new Map<TerritoryInfo, () => void>();

/** No looters come any more at the moment that was set. */
export function disarm(slot: TerritoryInfo): void {
  const pending = waiting.get(slot);
  if (!pending) return;
  services.timer.unschedule(pending);
  waiting.delete(slot);
}

function arm(slot: TerritoryInfo, delay: number): void {
  const due = () => {
    waiting.delete(slot);
    if (checkLoot(slot))
      services.message.dispatchEvent(slot.isSelf ? GameEvent.TerritoryLoot : GameEvent.TerritoryRobotLoot);
  };
  waiting.set(slot, due);
  services.timer.scheduleOnce(due, delay);
}

/** Each slot rolls once for looters; answers whether they came. */
export function checkLoot(slot: TerritoryInfo): boolean {
  slot.isCheckTrigger = true;
  // Nobody counts the race of a slot that is settled, nor that of an opponent's slot without servants.
  if (slot.isNull || (!slot.isSelf && !slot.owner.length)) return false;
  const { playValue1, robotValue1 } = rowOf(slot);
  if (GameTool.randInt(0, 99) >= (slot.isSelf ? playValue1 : robotValue1)) return false;
  slot.robotInfo = randomOpponentFace();
  slot.isTriggerLoot = true;
  slot.looter = Array(slot.isSelf ? slot.roleNum1 : slot.roleNum2).fill(1);
  startRace(slot);
  return true;
}

/** Sets the moment at which looters may come to an own slot. One that has passed brings none. */
export function startCheckTrigger(slot: TerritoryInfo): void {
  disarm(slot);
  const wait = slot.triggerTime1 - (now() - slot.initTime) / 1000;
  if (wait > 0) arm(slot, wait);
  else slot.isCheckTrigger = true;
}

/** The same for an opponent's slot, where it is a share of the race. */
export function startRobotCheckTrigger(slot: TerritoryInfo): void {
  disarm(slot);
  if (slot.isCheckTrigger) return;
  const whole = Math.floor((slot.baseDis * rowOf(slot).distanceValue) / slot.realEffect);
  const wait = (whole * slot.triggerTime2) / 100 - (whole - slot.needTime);
  if (wait > 0) arm(slot, wait);
  else slot.isCheckTrigger = true;
}
