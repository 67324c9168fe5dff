import type { AccountModelComp } from '../../account/AccountModelComp';
import { neighbours } from '../../account/neighbours';
import type { SaveShopKeeper } from '../../account/save/restaurant';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { now } from '../../engine/services/wallClock';
import { GameMgr } from '../../restaurant/game/GameMgr';
import type { ShopKeeperConfigData } from '../../tables/ShopKeeperConfigData';
import { ShopKeeperLevelConfigData } from '../../tables/ShopKeeperLevelConfigData';
import { TaskKind, TaskType } from '../../tables/TaskKind';

export const highestLevel = 20;
const levelsInRank = 10;

/** How a shopkeeper is got, by `maxStars`; those of the first kind are there from the start. */
export enum Hiring {
  gold = 1,
  store = 2,
}

export const rowOf = ({ level }: SaveShopKeeper): ShopKeeperLevelConfigData =>
  ShopKeeperLevelConfigData.getDataById(level)!;

/** The abacuses that the crew still needs for its next level. */
export const missingExp = (crew: SaveShopKeeper): number => rowOf(crew).exp - crew.exp;

/** Rank and star of a level: 13 is the third star of the second rank. */
export function starsOf(level: number): [rank: number, star: number] {
  const rank = Math.floor((level - 1) / levelsInRank) + 1;
  return [rank, level - levelsInRank * (rank - 1)];
}

/** Spends abacuses on the crew's experience; true when that brought a new level. */
export function train(crew: SaveShopKeeper, abacuses: number): boolean {
  const { exp } = rowOf(crew);
  crew.gold -= abacuses;
  crew.exp += abacuses;
  if (crew.exp < exp) return false;
  crew.level++;
  crew.exp = 0;
  return true;
}

export const keeperAt = ({ workingKeeper }: SaveShopKeeper, slot: number): number | undefined =>
  workingKeeper.find(({ posIndex }) => posIndex === slot)?.kepperId;

export const works = ({ workingKeeper }: SaveShopKeeper, id: number): boolean =>
  workingKeeper.some(({ kepperId }) => kepperId === id);

/** The crew stands idle or can be raised. */
export function crewWaits({ map: { saveKeeper } }: AccountModelComp): boolean {
  const { isKeeperWorking, isKeeperResting } = GameMgr.Instance;
  if (!isKeeperWorking && !isKeeperResting) return true;
  return saveKeeper.level < highestLevel && saveKeeper.gold >= missingExp(saveKeeper);
}

export function canHire({ map, gold }: AccountModelComp, { id, maxStars, upConsume }: ShopKeeperConfigData) {
  return maxStars === Hiring.gold && !map.saveKeeper.unlockKeeper.includes(id) && gold >= upConsume;
}

export function hire(account: AccountModelComp, keeper: ShopKeeperConfigData): boolean {
  if (!canHire(account, keeper)) return false;
  account.gold -= keeper.upConsume;
  account.unlockKeeper(keeper.id);
  return true;
}

/** The crew goes to work: with its skills, and with an eye on what the kitchen lacks. */
export function startShift(account: AccountModelComp): void {
  account.map.saveKeeper.time = now();
  GameMgr.Instance.isKeeperWorking = true;
  account.RefreshRestockData();
  account.refreshSkillList();
  services.message.dispatchEvent(GameEvent.RefreshStallPoorFood);
  neighbours.tasks.addSaveTaskProgress(TaskType.Main, TaskKind.KeeperWorkStarts, 1);
  neighbours.tasks.saveTaskDaTa(TaskKind.KeeperWorkStarts, 1);
  services.message.dispatchEvent(GameEvent.RefreshRedPoint);
}

export function skillText(keeper: ShopKeeperConfigData): string {
  const [first, chance, ...rest] = keeper.skillTypeValue.split('|');
  const values = chance ? [first, 100 * Number(chance), ...rest] : [first];
  return services.language.getLangString(keeper.getSkillDesc(), ...values);
}
