/*
 * Finds how much the player holds of a kind by reading the matching field of the saved game. The
 * table keeps one reader per kind, and holdingOf picks the reader and runs it on the save it is
 * given.
 */
import type { SaveUserData } from '../../account/save/SaveUserData';
import { DropType } from '../../core/enums/DropType';

/** Where the saved game counts what the player holds of each kind. */
const held: Partial<Record<DropType, (map: SaveUserData) => number>> = {
  [DropType.copper]: ({ user }) => user.copper,
  [DropType.silver]: ({ user }) => user.silver,
  [DropType.cloth]: ({ adventureInfo }) => adventureInfo.cloth,
  [DropType.silk]: ({ adventureInfo }) => adventureInfo.silk,
  [DropType.pan]: ({ adventureInfo }) => adventureInfo.boxNum,
  [DropType.bag]: ({ user }) => user.bag,
  [DropType.refershCard]: ({ user }) => user.refreshCardNumn,
  [DropType.inspiration]: ({ user }) => user.inspiration,
  [DropType.marketToos1]: ({ user }) => user.refreshToolsNum,
  [DropType.marketToos2]: ({ user }) => user.autoMergeToolNum,
  [DropType.marketToos3]: ({ user }) => user.timePauseToolNum,
  [DropType.clock]: ({ adventureInfo }) => adventureInfo.clock,
  [DropType.hammer]: ({ user }) => user.hammerNum,
  [DropType.energy]: ({ user }) => user.totalHeartNum,
  [DropType.treasureGold]: ({ user }) => user.treasureGold,
  [DropType.treasureTool]: ({ user }) => user.treasureTool,
  // Like several entries above, this one is stored under another name than its kind, so the
  // pairing can't be inferred from the enum.
  [DropType.expBook]: ({ saveKeeper }) => saveKeeper.gold,
};

/**
 * A kind with no reader gives 0, so 0 can mean either nothing held or nothing counted here.
 */
export const holdingOf = (map: SaveUserData, kind: DropType): number => held[kind]?.(map) ?? 0;
