import { randomWeight } from '../../account/randomWeight';
import { RobotBaseInfo, TerritoryInfo, TerritoryRobot } from '../../account/save/territory';
import { GameTool } from '../../core/GameTool';
import { ChefConfigData } from '../../tables/ChefConfigData';
import { TerritoryRewardConfigData } from '../../tables/TerritoryRewardConfigData';

const names = 90;
const territories = 6;
const superLevel = 3;
const searched = 5;

/** A slot with a reward picked by weight. */
export function rollSlot(isSelf: boolean, lowestLevel = 0): TerritoryInfo {
  const rows = TerritoryRewardConfigData.getAllData().filter(({ rewardLevel }) => rewardLevel >= lowestLevel);
  return new TerritoryInfo(rows[randomWeight(rows.map(({ weight }) => weight))].id, isSelf);
}

/** A reward of a high level that no looter comes for. */
export function rollSuperSlot(isSelf: boolean): TerritoryInfo {
  const slot = rollSlot(isSelf, superLevel);
  slot.onlySelfGet = true;
  return slot;
}

export function rollSlots(isSelf: boolean): TerritoryInfo[] {
  return Array.from({ length: territories }, () => rollSlot(isSelf));
}

export function randomOpponentFace(): RobotBaseInfo {
  const chefs = ChefConfigData.getAllData();
  return new RobotBaseInfo(GameTool.randInt(1, names), chefs[GameTool.randInt(0, chefs.length - 1)].id);
}

export function randomOpponent(face = randomOpponentFace()): TerritoryRobot {
  return new TerritoryRobot(face, rollSlots(false));
}

/** Those whom a search finds. */
export const newOpponents = (): TerritoryRobot[] => Array.from({ length: searched }, () => randomOpponent());

/** Whether an opponent has a reward left that servants could pull at. */
export const hasRewards = ({ territoryInfos }: TerritoryRobot): boolean =>
  territoryInfos.some(({ isNull }) => !isNull);
