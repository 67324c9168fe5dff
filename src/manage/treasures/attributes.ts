/*
 * Looks up what a treasure gives at a star level and puts it into words. attributeAt reads the
 * number pair from the attribute table, and its kind and value then go to attributeNameOf and
 * valueText.
 */
import { attributeName as heroAttributeName } from '../../adventure/rules/texts';
import { FightAttEnum } from '../../core/enums/FightAttEnum';
import { AttConfigData } from '../../tables/AttConfigData';
import { attributeValueText } from '../../tables/attributeValueText';
import type { TreasureConfigData } from '../../tables/TreasureConfigData';
import { attributeName } from '../upgrades/attributeText';

/**
 * Compared directly with the type column of the treasure table, so the numbers must agree with it.
 */
export enum TreasureType {
  Business = 1,
  Adventure = 2,
}

interface Attribute {
  kind: number;
  value: number;
}

/** What a treasure does at a star level. */
export function attributeAt({ starAttId }: TreasureConfigData, level: number): Attribute | null {
  const row = AttConfigData.getAttData(starAttId, level);
  return row ? { kind: Number(row.attType), value: Number(row.typeValue) } : null;
}

/** Restaurant and hero count their attributes by the same numbers, each in its own way. */
export function attributeNameOf(treasure: TreasureConfigData): string {
  // The name is taken from level 1 whatever the player has, so it also works for treasures not yet
  // found. Without a row the kind falls back to 0.
  const kind = attributeAt(treasure, 1)?.kind ?? 0;
  return treasure.type === TreasureType.Adventure ? heroAttributeName(kind) : attributeName(kind);
}

/**
 * Values count hundredths of a percent, so 250 becomes '2.5%'; idle time has its own wording.
 */
export const valueText = (kind: number, value: number): string =>
  kind === FightAttEnum.idleTimeAdd ? attributeValueText(kind, value) : `${value / 100}%`;
