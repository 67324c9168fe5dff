/*
 * Rolls pieces of gear from the tables and the player's own level. The exported makers differ only
 * in how they settle rank, part, row and level; all of them end in `roll`, which works out the
 * numbers and builds the EquipInfo. Nothing is put on or saved here, so the caller decides what
 * becomes of the piece.
 */
import { EquipInfo } from '../../account/save/AdventureInfo';
import { adventureInfo } from '../../account/smc';
import { GameTool } from '../../core/GameTool';
import { AdventureBoxConfigData } from '../../tables/AdventureBoxConfigData';
import { AdventureEquipConfigData } from '../../tables/AdventureEquipConfigData';
import { AdventureEquipRankConfigData } from '../../tables/AdventureEquipRankConfigData';
import { AdventureLevelConfigData } from '../../tables/AdventureLevelConfigData';
import { GlobalConfigData } from '../../tables/GlobalConfigData';
import { keyValue } from '../../tables/lists';

/** A factor that lies by at most this share beside 1. */
const about = (share: number): number => 1 + GameTool.randFloat(-share, share);

/** What one pot holds. */
export const fromPot = (): EquipInfo => ofPart(potRank(), openPart());

/** Level 0 takes one near the player's own. */
export const ofLevel = (rank: number, level: number): EquipInfo => ofPart(rank, openPart(), level);

export const ofPart = (rank: number, part: number, level = 0): EquipInfo => roll(pieceFor(part), rank, level);

/**
 * Takes the row as it is, without looking at its openLevel, so a piece can be given before it
 * could be found. An unknown id gives null.
 */
export const ofRow = (id: number, rank: number): EquipInfo | null => {
  const row = AdventureEquipConfigData.getDataById(id);
  return row ? roll(row, rank) : null;
};

const openPart = (): number => GameTool.randArray(adventureInfo().hasUnlockPartId) ?? 1;

/** The rarity of what a pot gives, by the chances of the pot's level. */
function potRank(): number {
  // The chances are listed from rank 1 upwards, so the drawn index needs 1 added to become a rank.
  const chances = AdventureBoxConfigData.getDataById(adventureInfo().boxLevel)?.rankRandomArray ?? [];
  return GameTool.randomWeigthList(chances) + 1;
}

function pieceFor(part: number): AdventureEquipConfigData {
  const { level } = adventureInfo();
  const rows = AdventureEquipConfigData.getAllData().filter(
    ({ equipType, openLevel }) => equipType === part && openLevel <= level,
  );
  return rows[GameTool.randomWeigthList(rows.map(({ weight }) => weight))];
}

/**
 * A given level changes only the level that is shown: attack, hit points and extras still come
 * from the row of the player's own level.
 */
function roll(row: AdventureEquipConfigData, rank: number, level = 0): EquipInfo {
  const base = AdventureLevelConfigData.getDataById(adventureInfo().level)!;
  const worth = AdventureEquipRankConfigData.getDataById(rank)!;
  // Rolled before the attack, which is multiplied by it: a slower piece hits harder, while its hit
  // points stay independent of speed.
  const seconds = GameTool.dealNumFix2(row.madeSpeed + GameTool.randFloat(-row.speedRange, row.speedRange));
  const strength = base.att1Value + worth.att1RankValue;
  const attack = Math.floor(strength * seconds * row.speedValue * about(base.att1Range));
  const hp = Math.floor(strength * about(base.att1Range) * GlobalConfigData.getG_hp());
  const weights = GlobalConfigData.getG_SuperAtt();
  // equipPower divides each extra by the same weight that multiplies it here, so kinds of very
  // different size count alike. A kind without a weight gets the value 0.
  const extras = extraKinds(row, worth.att2Number).map((kind) => {
    const amount = base.att2Value * about(base.att2Range) * (weights.get(kind) ?? 0) * worth.att2RankValue;
    return new keyValue(kind, Math.floor(amount));
  });
  const shownLevel = level || adventureInfo().level + levelOffset(base.levelRangeKeyValue);
  // The attack is rounded before it is multiplied, so it always is a multiple.
  return new EquipInfo(
    row.id,
    shownLevel,
    rank,
    attack * GlobalConfigData.getG_attack(),
    hp,
    extras,
    seconds,
  );
}

/** The upper end is never reached, unless both are the same. */
const levelOffset = ({ key: from, value: end }: keyValue): number =>
  GameTool.randInt(from, Math.max(from, end - 1));

/**
 * Draws by weight without putting back, so one entry is never chosen twice. The pairs are a new
 * list, which keeps splice away from the table row. If the row has fewer kinds than count, all of
 * them are returned.
 */
function extraKinds(row: AdventureEquipConfigData, count: number): number[] {
  const left = row.superAttTypeArray.map((kind, i) => ({ kind, weight: row.superAttLimitArray[i] }));
  const chosen: number[] = [];
  while (chosen.length < count && left.length) {
    const index = GameTool.randomWeigthList(left.map(({ weight }) => weight));
    chosen.push(...left.splice(index, 1).map(({ kind }) => kind));
  }
  return chosen;
}
