/*
 * Decides from the saved game whether a condition from the tables is met, puts such a condition
 * into words, and opens whatever has become due. Testing and wording both split the text with read
 * and then look its kind up in one table, so a new kind needs a single entry there. openWhatIsDue
 * changes the save in place and only ever opens things. What is open already is passed over, so it
 * can be called again at will.
 */
import { GameEvent } from '../core/GameEvent';
import { StringUtil } from '../core/StringUtil';
import { services } from '../core/services';
import { UIID } from '../core/UIID';
import { now } from '../engine/services/wallClock';
import { EventConfigData } from '../tables/EventConfigData';
import { FacilitiesConfigData } from '../tables/FacilitiesConfigData';
import { GuestConfigData } from '../tables/GuestConfigData';
import { LangData } from '../tables/LangData';
import { byId } from '../tables/lists';
import { MarketConfigData } from '../tables/MarketConfigData';
import { MenuConfigData } from '../tables/MenuConfigData';
import type { AccountModelComp } from './AccountModelComp';
import { conditionOf, featureOfPart } from './features';
import { neighbours } from './neighbours';
import { parts } from './save/AdventureInfo';
import { StateEnum } from './save/restaurant';
import type { SaveUserData } from './save/SaveUserData';

interface Condition {
  /**
   * Kinds 1, 7 and 8 compare a single number and leave `b` unused.
   */
  holds(map: SaveUserData, a: number, b: number): boolean;
  /** What its text tells of. */
  words(a: number, b: number): (string | number)[];
}

/** The kinds of condition by their number in the tables, as in "2-7-10": facility 7 at level 10. */
const conditions: Partial<Record<number, Condition>> = {
  1: { holds: ({ user }, a) => user.shopLevel >= a, words: (a) => [a] },
  2: {
    holds: ({ facilites }, a, b) => {
      const facility = byId(facilites, a);
      // A locked facility fails whatever its level, even when the condition asks for level 0.
      return !!facility && facility.state !== StateEnum.Lock && facility.level >= b;
    },
    words: (a, b) => [FacilitiesConfigData.nameOf(a), b],
  },
  3: {
    // A facility that is not in the save counts as -1, so it fails even where 0 stars are asked
    // for. Recipes and markets are handled alike.
    holds: ({ facilites }, a, b) => (byId(facilites, a)?.starLv ?? -1) >= b,
    words: (a, b) => [FacilitiesConfigData.nameOf(a), b],
  },
  4: {
    holds: ({ menus }, a, b) => (byId(menus, a)?.level ?? -1) >= b,
    words: (a, b) => [MenuConfigData.getDataById(a)?.getName() ?? '', b],
  },
  5: {
    holds: ({ markets }, a, b) => (byId(markets, a)?.marketLevel ?? -1) >= b,
    words: (a, b) => [MarketConfigData.getDataById(a)?.getName() ?? '', b],
  },
  6: {
    holds: ({ guests }, a, b) => {
      const guest = byId(guests, a);
      return !!guest?.isUnlock && guest.level >= b;
    },
    words: (a, b) => [GuestConfigData.getDataById(a)?.getName() ?? '', b],
  },
  7: { holds: ({ user }, a) => user.mainTaskId >= a, words: (a) => [a] },
  8: { holds: ({ adventureInfo }, a) => adventureInfo.level >= a, words: (a) => [a] },
};

/** Null for "0" and the like, which are always open. */
function read(condition: string): { kind: number; a: number; b: number } | null {
  // The length decides, not the digit, so an empty text also counts as no condition.
  if (condition.length <= 1) return null;
  const [kind, a, b] = StringUtil.stringToArray6(condition).map(Number);
  return { kind, a, b };
}

export function isUnlocked(map: SaveUserData, condition: string): boolean {
  const asked = read(condition);
  // A kind without an entry in the table counts as open. A plain false from `holds` stays false,
  // because `??` replaces only null and undefined.
  return asked ? (conditions[asked.kind]?.holds(map, asked.a, asked.b) ?? true) : true;
}

export function conditionText(condition: string): string {
  const asked = read(condition);
  const kind = asked && conditions[asked.kind];
  // No condition and an unknown kind both end here, in line with isUnlocked, which treats them as
  // open.
  if (!kind) return '';
  return services.language.getLangString(
    new LangData(2000 + asked.kind).getDesc(),
    ...kind.words(asked.a, asked.b),
  );
}

/** Opens what has become due, and tells the player of new guests. */
export function openWhatIsDue(account: AccountModelComp): void {
  const { map } = account;
  // An entry without a row in the tables has an undefined condition and stays closed, whereas "0"
  // opens at once.
  const due = (condition: string | undefined) => condition !== undefined && isUnlocked(map, condition);
  for (const guest of map.guests) {
    if (guest.isUnlock || !due(GuestConfigData.getDataById(guest.id)?.limit)) continue;
    // Set before the tasks are refreshed and the pop-up opens, so that both already find the guest
    // open.
    guest.isUnlock = true;
    neighbours.tasks.refreshTaskProgress();
    services.gui.open(UIID.GuestUnlockView, guest.id);
  }
  for (const market of map.markets) {
    const row = MarketConfigData.getDataById(market.id);
    if (market.isUnlock || !row || !due(row.limit)) continue;
    market.isUnlock = true;
    // Overwrites the capacity instead of adding to it: if two markets open in one call, the later
    // one in the list decides.
    map.user.iceboxContentNum = row.capacity;
    neighbours.tasks.refreshTaskProgress();
  }
  const { hasUnlockPartId } = map.adventureInfo;
  for (const part of parts) {
    if (hasUnlockPartId.includes(part)) continue;
    if (due(conditionOf(featureOfPart(part)))) hasUnlockPartId.push(part);
  }
  for (const event of map.guestEvent) {
    if (event.isUnlock || !due(EventConfigData.getDataById(event.id)?.limit)) continue;
    event.isUnlock = true;
    // Stamped once, since later calls pass over an open event.
    event.openTime = now();
    services.message.dispatchEvent(GameEvent.GuestEventUnlock);
  }
  // Both events go out on every call, even when nothing was opened.
  services.message.dispatchEvent(GameEvent.RefreshNave);
  services.message.dispatchEvent(GameEvent.MainTaskFinish);
}
