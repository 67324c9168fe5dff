import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { GlobalConfigData } from '../../tables/GlobalConfigData';
import { numberList } from '../../tables/lists';
import { GameMgr } from '../game/GameMgr';

/** Hurries the belt for a moment; further taps meanwhile change nothing. */
export function hurryBelt(): void {
  if (GameMgr.Instance.speedMult !== 1) return;
  const [addSpeedInterval, addSpeedMult] = numberList(GlobalConfigData.getDataById(11)!.value);
  setPace(addSpeedMult);
  // Not on the street's clock: the belt of the next street must not stay hurried.
  services.timer.scheduleOnce(() => setPace(1), addSpeedInterval);
}

function setPace(speedMult: number): void {
  GameMgr.Instance.speedMult = speedMult;
  services.message.dispatchEvent(GameEvent.TransportSpeedUp, speedMult !== 1);
}
