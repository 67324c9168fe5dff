/*
 * Describes the arena's data: the player's own standing, which AdventureInfo keeps in the saved
 * game, and the opponents with their equipment.
 */
import type { keyValue } from '../../tables/lists';
import type { EquipInfo } from './AdventureInfo';

/**
 * A rank is saved as its number, so renumbering would change the meaning of existing saves.
 */
export enum PvpRankType {
  qingtong = 1,
  baiyin = 2,
  huangjin = 3,
  bojin = 4,
  zuanshi = 5,
  wangzhe = 6,
}

export class PvpInfo {
  selfGrade = 1000;
  initTime = 0;
  rankType = PvpRankType.qingtong;
  ticket = 5;
}

export class RobotPvpBaseInfo {
  constructor(
    public id = 0,
    public masterId = 0,
    public headFrameId = 0,
  ) {}
}

/** A generated opponent of the arena. */
export interface PvPRobot {
  cfId: number;
  rankLv: number;
  master: number;
  chefStarLv: number;
  shopLv: number;
  advBuff: readonly keyValue[];
  grade: number;
  userInfo: RobotPvpBaseInfo;
  /**
   * Six slots, as many as the hero has parts; null means no piece.
   */
  euqip1: EquipInfo | null;
  euqip2: EquipInfo | null;
  euqip3: EquipInfo | null;
  euqip4: EquipInfo | null;
  euqip5: EquipInfo | null;
  euqip6: EquipInfo | null;
}

export class Robots {
  constructor(public robots: PvPRobot[] = []) {}
}
