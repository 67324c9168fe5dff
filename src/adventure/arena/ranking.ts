/*
 * Makes the opponents of the player's tier from the tables and ranks them together with the
 * player. initRobots only returns them; rankTier reads them from the account, so they have to be
 * stored there first. Until then the ranking holds the player alone.
 */
import { type PvPRobot, RobotPvpBaseInfo, Robots } from '../../account/save/arena';
import { smc } from '../../account/smc';
import { GameTool } from '../../core/GameTool';
import { AdventureMasterConfigData } from '../../tables/AdventureMasterConfigData';
import { AdventureRotConfigData } from '../../tables/AdventureRotConfigData';
import { ofPart } from '../rules/rollGear';

/**
 * With the player this makes a ranking of 50 places at most.
 */
const opponents = 49;
const names = 90;
const frames = 2;

export interface PvpRankInfo {
  /** The opponent's `cfId`; 0 is the player. */
  robotId: number;
  isSelf: boolean;
  grade: number;
}

export function getRandomPvpRobotBase(): RobotPvpBaseInfo {
  const masters = AdventureMasterConfigData.getAllData();
  const master = masters[GameTool.randInt(0, masters.length - 1)];
  return new RobotPvpBaseInfo(GameTool.randInt(1, names), master.id, GameTool.randInt(1, frames));
}

/** The opponents of the player's tier, made once in a game's life. */
export function initRobots(): Robots {
  const { rankType } = smc.account.AccountModel.map.adventureInfo.pvpInfo;
  return new Robots(AdventureRotConfigData.getRotsByRank(rankType).slice(0, opponents).map(robotOf));
}

function robotOf(row: AdventureRotConfigData): PvPRobot {
  // The column's position gives the part: equip3 has index 2 and becomes gear for part 3. A rank
  // of 0 leaves that part null.
  const [euqip1, euqip2, euqip3, euqip4, euqip5, euqip6] = [
    row.equip1,
    row.equip2,
    row.equip3,
    row.equip4,
    row.equip5,
    row.equip6,
  ].map((rank, i) => (rank ? ofPart(rank, i + 1) : null));
  // `master` comes from the row, while the one inside userInfo is drawn at random, so the two can
  // differ; the ranking screen shows the one from userInfo.
  return {
    cfId: row.id,
    rankLv: row.typeValue,
    master: row.masterId,
    chefStarLv: row.chefStarts,
    shopLv: row.shopLevel,
    advBuff: row.buffs,
    grade: row.fraction,
    userInfo: getRandomPvpRobotBase(),
    euqip1,
    euqip2,
    euqip3,
    euqip4,
    euqip5,
    euqip6,
  };
}

/** All of the tier with the player, the best first; at an equal grade the player stands behind. */
export function rankTier(): PvpRankInfo[] {
  const { robots, map } = smc.account.AccountModel;
  const ranks = (robots?.robots ?? []).map(({ cfId, grade }) => ({ robotId: cfId, isSelf: false, grade }));
  // Added last on purpose, since the sort is stable: with opponents at 120 and 100, a player at
  // 100 comes third.
  ranks.push({ robotId: 0, isSelf: true, grade: map.adventureInfo.pvpInfo.selfGrade });
  return ranks.sort((a, b) => b.grade - a.grade);
}
