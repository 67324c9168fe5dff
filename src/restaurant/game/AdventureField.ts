import type { AdventurePointConfigData } from '../../tables/AdventurePointConfigData';

/** The battle of the adventure's main field. It goes on while nobody looks. */
export interface AdventureField {
  readonly AdventureModel: {
    /** The result of a point that ended unseen: 1 won, -1 lost, 0 none. */
    tempPointEndShow: number;
    /** The parts whose gear is ready to strike, the next one first. */
    waiteAttackPart: number[];
    base_hp: number;
    /** No point is fought: monsters only wander. */
    isIdleModel: boolean;
    /** The row of the point that is or will be fought. */
    monsterPoint: AdventurePointConfigData;
  };
  refreshModel(): void;
  loadMovePathJSON(): Promise<void>;
  show(): Promise<void>;
  hide(): void;
  run(): void;
  startPoint(): void;
  /** The player has seen the result: the field is idle again. */
  PointPassSuccess(): void;
  PointPassFail(): void;
  /** Monsters come again if none is left. */
  checkIdleReset(): void;
}
