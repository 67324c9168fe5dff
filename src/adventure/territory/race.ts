import type { ServantInfo, TerritoryInfo } from '../../account/save/territory';
import { adventureInfo } from '../../account/smc';
import { TerritoryRewardConfigData } from '../../tables/TerritoryRewardConfigData';
import { staminaEffect } from './stamina';

const looterAdvantage = 1.05;
const fullPower = 100;

export const rowOf = ({ id }: TerritoryInfo) => TerritoryRewardConfigData.getDataById(id)!;

/** The end of the track where the looters win; the servants' end is 0. */
export const looterEnd = (slot: TerritoryInfo): number => 300 + 2 * rowOf(slot).distance;

/** Where the reward is in a race that has begun, `since` seconds after the last full one. */
export function racePlace(slot: TerritoryInfo, since = 0): number {
  const left = (Math.max(0, slot.needTime - since) * slot.realEffect) / rowOf(slot).distanceValue;
  return slot.isSelfWin ? left : looterEnd(slot) - left;
}

/** Where the reward is, whether or not anybody pulls at it. */
export const placeOf = (slot: TerritoryInfo): number => (slot.needTime < 0 ? slot.dis : racePlace(slot));

/** Brings the reward's stored place up to date while a race runs. */
export function refreshDis(slot: TerritoryInfo): void {
  if (slot.needTime > 0) slot.dis = racePlace(slot);
}

/** Works the race out for those who pull now, from where the reward is. */
export function startRace(slot: TerritoryInfo): void {
  const { distanceValue } = rowOf(slot);
  const place = placeOf(slot);
  const servants = slot.owner.length * staminaEffect(adventureInfo().territoryPower);
  const looters = slot.looter.length * staminaEffect(fullPower) * looterAdvantage;
  slot.isSelfWin = servants > looters;
  slot.realEffect = Math.abs(servants - looters);
  const way = slot.isSelfWin ? place : looterEnd(slot) - place;
  slot.needTime = slot.realEffect ? Math.floor((way * distanceValue) / slot.realEffect) : -1;
}

/** Whole seconds that so many servants are told to need; nobody knows of the looters to come. */
export function expectedTime(slot: TerritoryInfo, servants: number): number {
  const here = slot.owner.length;
  if (slot.needTime > 0) {
    const share = here && servants > here ? here / servants : 1;
    return Math.floor(slot.needTime * share);
  }
  const pull = servants * staminaEffect(adventureInfo().territoryPower);
  return Math.floor((slot.dis * rowOf(slot).distanceValue) / pull);
}

export const relaxedServants = (): ServantInfo[] => adventureInfo().servants.filter(({ isWork }) => !isWork);

export function freeServants(slot: TerritoryInfo): void {
  for (const servant of adventureInfo().servants) if (slot.owner.includes(servant.id)) servant.isWork = false;
  slot.owner = [];
}
