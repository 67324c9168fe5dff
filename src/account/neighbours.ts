import type { TaskConfigData } from '../tables/TaskConfigData';
import type { AdventureInfo, EquipInfo } from './save/AdventureInfo';
import type { Robots } from './save/arena';
import type { ServantInfo, TerritoryInfo } from './save/territory';

/** What the account needs of the game manager. */
export interface GameNeighbour {
  /** How many times faster the street runs. */
  readonly gameSpeed: number;
  readonly isKeeperWorking: boolean;
  /** The kinds of the shopkeepers' skills that are in force. */
  skillList: readonly number[];
  /** Seconds until new restock offers. */
  marketColdTime: number;
  /** A lesson runs. */
  isGuiding: boolean;
  startGame(): void | Promise<void>;
  /** Moves to the second street. */
  upgradeShowNode(): Promise<void>;
  /** The wraps fall off a stall that was bought. */
  openStall(id: number): void;
  /**
   * Makes room for the first lesson of the adventure: shows the restaurant, stops new guests, sends
   * "GusetDestroy", cancels what the stalls cook and scrolls the street to its bottom.
   */
  clearStreetForLesson(): void;
}

/** What the account needs of the task engine. */
export interface TaskNeighbour {
  refreshTaskProgress(): void;
  /** Something that tasks count has happened. */
  saveTaskDaTa(kind: number, n: number): void;
  addSaveTaskProgress(taskType: number, kind: number, n: number): void;
  /** The step of each achievement that is due now. */
  getAchievementTaskData(): readonly TaskConfigData[];
}

/** What the game asks the adventure's rules; null stands for a piece that does not exist. */
export interface AdventureNeighbour {
  /** The lesson of the idle field is over. */
  passIdleGuide: boolean;
  setTotalAttNum(): void;
  /** Works the power out anew; `isShown` tells the player of the change. */
  setTotalPower(isShown: boolean): void;
  getTotalPower(): number;

  getNewEquipByBox(): EquipInfo | null;
  getRandomEquipByLevel(rank: number, level: number): EquipInfo | null;
  getEquip(id: number, rank: number): EquipInfo | null;
  getEquipByTypeAndRank(rank: number, part: number): EquipInfo | null;
  /** Whether the player's settings sell this piece at once. */
  checkEquipIsSeal(equip: EquipInfo): boolean;
  sealEquip(equip: EquipInfo): void;
  useNewEquip(equip: EquipInfo, part: number): void;

  /** Pays the hero for seconds on the road; answers whether there was room for more. */
  gainIdleTime(info: AdventureInfo, seconds: number): boolean;
  /** Whether the adventure's main field waits for the player. */
  getBaseRootRedDot(): boolean;
  /** The hammers that are due; they are taken only when `isTaken`. */
  getTempHammer(isTaken?: boolean): number;

  /** The arena's opponents, or null while they can't be made. */
  initRobots(): Robots | null;
  /** The servants without work. */
  getRelaxServants(): readonly ServantInfo[];
  /** Arm the moment when looters may come to a territory, own or foreign. */
  startCheckTrigger(territory: TerritoryInfo): void;
  startRobotCheckTrigger(territory: TerritoryInfo): void;
}

interface Neighbours {
  game: GameNeighbour;
  tasks: TaskNeighbour;
  adventure: AdventureNeighbour;
}

/** The managers above the account, which it can't import. Until one has joined, its side of the game is quiet. */
export const neighbours: Readonly<Neighbours> = {
  game: {
    gameSpeed: 1,
    isKeeperWorking: false,
    skillList: [],
    marketColdTime: -1,
    isGuiding: false,
    startGame() {},
    async upgradeShowNode() {},
    openStall() {},
    clearStreetForLesson() {},
  },
  tasks: {
    refreshTaskProgress() {},
    saveTaskDaTa() {},
    addSaveTaskProgress() {},
    getAchievementTaskData: () => [],
  },
  adventure: {
    passIdleGuide: false,
    setTotalAttNum() {},
    setTotalPower() {},
    getTotalPower: () => 0,
    getNewEquipByBox: () => null,
    getRandomEquipByLevel: () => null,
    getEquip: () => null,
    getEquipByTypeAndRank: () => null,
    checkEquipIsSeal: () => false,
    sealEquip() {},
    useNewEquip() {},
    gainIdleTime: () => false,
    getBaseRootRedDot: () => false,
    getTempHammer: () => 0,
    initRobots: () => null,
    getRelaxServants: () => [],
    startCheckTrigger() {},
    startRobotCheckTrigger() {},
  },
};

/** Each manager calls this once when it is made: `joinAccount({ game: this })`. */
export function joinAccount(joining: Partial<Neighbours>): void {
  Object.assign(neighbours, joining);
}
