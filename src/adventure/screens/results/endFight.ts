import { GameEvent } from '../../../core/GameEvent';
import { services } from '../../../core/services';
import { GameMgr } from '../../../restaurant/game/GameMgr';

/** What was fought for. */
export enum FightKind {
  point = 1,
  timedStage = 2,
}

/** Clears the field for whatever comes next. */
export function endFight(kind: FightKind, isWon: boolean): void {
  const { adventure } = GameMgr.Instance;
  if (kind !== FightKind.point) services.message.dispatchEvent(GameEvent.RemovePvePoint);
  else if (isWon) adventure?.PointPassSuccess();
  else adventure?.PointPassFail();
}
