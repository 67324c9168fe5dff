import { type AdventureInfo, type EquipInfo, parts } from '../../account/save/AdventureInfo';

const slotOf = (part: number) => `part${part as (typeof parts)[number]}_equip` as const;

/** What the hero wears there; null for an empty part or one that does not exist. */
export const partEquip = (info: AdventureInfo, part: number): EquipInfo | null => info[slotOf(part)] ?? null;

export const wornGear = (info: AdventureInfo): EquipInfo[] =>
  parts.flatMap((part) => partEquip(info, part) ?? []);

export function putOn(info: AdventureInfo, equip: EquipInfo, part: number): void {
  if (parts.some((one) => one === part)) info[slotOf(part)] = equip;
}
