import { GameTool } from '../../core/GameTool';
import type { RewardItem } from '../../core/RewardItem';
import { now } from '../../engine/services/wallClock';
import { TerritoryRewardConfigData } from '../../tables/TerritoryRewardConfigData';

export class RobotBaseInfo {
  constructor(
    /** The row that names the opponent. */
    public id = 0,
    /** The chef whose head stands for the opponent. */
    public chefId = 0,
  ) {}
}

export class ServantInfo {
  constructor(
    public id = 0,
    public isWork = false,
  ) {}
}

/** From the first number up to one below the second. */
const below = ([first, end]: readonly number[]): number => GameTool.randInt(first, end - 1);

/** A reward that servants and looters pull at. */
export class TerritoryInfo {
  baseDis = 0;
  /** How far the reward is from the servants' end. */
  dis = 0;
  /** Seconds until looters may come to an own slot. */
  triggerTime1 = 0;
  /** The same for an opponent's slot, in percent of the race. */
  triggerTime2 = 0;
  roleNum1 = 0;
  roleNum2 = 0;
  isTriggerLoot = false;
  isCheckTrigger = false;
  looter: number[] = [];
  owner: number[] = [];
  /** Seconds left of the race; -1 while none runs. */
  needTime = -1;
  isSelfWin = true;
  realEffect = 0;
  isNull = false;
  robotInfo: RobotBaseInfo | null = null;
  /** By the clock of the device, since it is compared after a restart too. */
  initTime = 0;
  onlySelfGet = false;

  /** Rolls a slot of a reward; without one the record is blank. */
  constructor(
    public id = 0,
    public isSelf = false,
  ) {
    const row = TerritoryRewardConfigData.getDataById(id);
    if (!row) return;
    const spread = Math.floor((row.distance * row.distanceRandom) / 100);
    this.dis = 200 + row.distance + below([-spread, spread]);
    this.baseDis = this.dis;
    this.triggerTime1 = 60 * below(row.timeLimitArray1);
    this.triggerTime2 = below(row.timeLimitArray2);
    this.roleNum1 = below(row.roleLimitArray1);
    this.roleNum2 = below(row.roleLimitArray2);
    this.initTime = now();
  }
}

export class TerritoryRobot {
  constructor(
    public baseInfo = new RobotBaseInfo(),
    public territoryInfos: TerritoryInfo[] = [],
  ) {}
}

export class TerritoryRecordInfo {
  constructor(
    /** The player's side won. */
    public isSelf = true,
    public robot: TerritoryRobot | null = null,
    public time = 0,
    public reward: RewardItem | null = null,
  ) {}
}
