import type { CommonRewardData } from '../../core/CommonRewardData';
import type { keyValue } from '../../tables/lists';
import { PvpInfo } from './arena';
import type { ServantInfo, TerritoryInfo, TerritoryRecordInfo, TerritoryRobot } from './territory';

/** What the hero can wear, one piece of each. */
export const parts = [1, 2, 3, 4, 5, 6] as const;

export class EquipInfo {
  constructor(
    public id = 0,
    public level = 0,
    public rank = 0,
    /** Attack. */
    public baseAtt1 = 0,
    /** Hit points. */
    public baseAtt2 = 0,
    public secondAttList: keyValue[] = [],
    /** Seconds between two attacks. */
    public creatSpeed = 0,
    public sellPrice = 0,
  ) {}
}

/** Which equipment the automatic pot opening keeps. */
export class AutoOpenBoxSetting {
  constructor(
    public miniRank = 0,
    public condi1 = false,
    public consumeEnable = false,
    public attTypeArray: number[] = [],
    public consumeNums = 1,
    public attTypeEnable = false,
  ) {}
}

export class AdventureInfo {
  level = 1;
  boxExp = 0;
  /** The pots' level, the seconds left of its rise, and when that began. */
  boxLevel = 1;
  upTime = 0;
  upStartTime = 0;
  /** Pots not opened yet. */
  boxNum = 0;
  /** Pots opened towards the next hammer. */
  openBoxTimes = 0;
  autoOpenBoxSetting = new AutoOpenBoxSetting(1, false, false, [0, 0], 1, false);

  hasUnlockPartId = [1];
  part1_equip: EquipInfo | null = null;
  part2_equip: EquipInfo | null = null;
  part3_equip: EquipInfo | null = null;
  part4_equip: EquipInfo | null = null;
  part5_equip: EquipInfo | null = null;
  part6_equip: EquipInfo | null = null;
  /** Rolled pieces that wait for the player's choice. */
  tempEquips: EquipInfo[] = [];

  pointId = 1;
  /** The point's last monster has fallen, but the player has not taken the reward. */
  isPointWon = false;
  pve_kuangdongPointId = 10001;
  pve_juguoPointId = 20001;
  ticket_kuangdong = 5;
  ticket_juguo = 5;

  curUseSkin = 1;
  skins = [1];
  drawId = 1;
  freeDrawCd = 0;
  cloth = 0;
  silk = 0;
  clock = 0;

  idleTime = 0;
  idleAddNum = 0;
  idleBaseReward: CommonRewardData[] = [];
  idleReward: CommonRewardData[] = [];
  autoCollectTimes = 0;
  autoCollectCds = 0;

  territoryPower = 0;
  rewardRefreshCount = 0;
  territorySearchCount = 0;
  selfTerritory: TerritoryInfo[] = [];
  servants: ServantInfo[] = [];
  robots: TerritoryRobot[] = [];
  beLootRobots: TerritoryRobot[] = [];
  recordInfos: TerritoryRecordInfo[] = [];

  pvpInfo = new PvpInfo();
}
