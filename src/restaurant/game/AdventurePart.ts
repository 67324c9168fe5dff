import type { EquipInfo } from '../../account/save/AdventureInfo';
import type { ServantInfo, TerritoryInfo } from '../../account/save/territory';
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

/** What the game manager needs of the adventure. */
export interface AdventurePart {
  /** The lesson of the idle field is over. */
  passIdleGuide: boolean;
  createField(): AdventureField;
  setTotalAttNum(): void;
  setTotalPower(isShown: boolean): void;
  /** The most seconds of idle income. */
  getIdleSilverLimit(): number;
  getNewEquipByBox(): EquipInfo;
  getEquipByTypeAndRank(rank: number, part: number): EquipInfo | null;
  /** Whether the player's settings sell this piece at once. */
  checkEquipIsSeal(equip: EquipInfo): boolean;
  sealEquip(equip: EquipInfo): void;
  useNewEquip(equip: EquipInfo, part: number): void;
  /** Whether the adventure's main field waits for the player. */
  getBaseRootRedDot(): boolean;
  /** The hammers that are due; they are taken only when `isTaken`. */
  getTempHammer(isTaken?: boolean): number;
  /** The servants without work. */
  getRelaxServants(): readonly ServantInfo[];
  /** Arm the moment when looters may come to a territory, own or foreign. */
  startCheckTrigger(territory: TerritoryInfo): void;
  startRobotCheckTrigger(territory: TerritoryInfo): void;
}
