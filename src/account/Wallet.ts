import { GameEvent } from '../core/GameEvent';
import type { GameEventMap } from '../core/GameEventMap';
import { services } from '../core/services';
import type { AdventureInfo } from './save/AdventureInfo';
import type { SaveUser } from './save/SaveUser';
import { SaveUserData } from './save/SaveUserData';

/** The events that are sent without a payload. */
type PlainEvent = { [E in GameEvent]: GameEventMap[E] extends undefined ? E : never }[GameEvent];

interface Currency {
  /** Where the saved game keeps it. */
  read(map: SaveUserData): number;
  write(map: SaveUserData, value: number): void;
  events: readonly PlainEvent[];
}

type NumbersOf<T> = { [K in keyof T]: T[K] extends number ? K : never }[keyof T];

function ofPlayer(field: NumbersOf<SaveUser>, ...events: PlainEvent[]): Currency {
  return {
    read: ({ user }) => user[field],
    write: ({ user }, value) => (user[field] = value),
    events,
  };
}

function ofAdventure(field: NumbersOf<AdventureInfo>, ...events: PlainEvent[]): Currency {
  return {
    read: ({ adventureInfo }) => adventureInfo[field],
    write: ({ adventureInfo }, value) => (adventureInfo[field] = value as never),
    events,
  };
}

/** Of these there are whole pieces only. */
function whole(currency: Currency): Currency {
  return { ...currency, write: (map, value) => currency.write(map, Math.floor(value)) };
}

const { AdventureTerritoryRedDot, CompondItemRefersh, CopperChange, GoldChange } = GameEvent;

const currencies = {
  copper: whole(ofPlayer('copper', CopperChange)),
  gold: whole(ofPlayer('gold', GoldChange, CopperChange, AdventureTerritoryRedDot)),
  silver: whole(ofPlayer('silver', GameEvent.SilverChange, AdventureTerritoryRedDot)),
  silk: ofAdventure('silk'),
  power: ofPlayer('power', GameEvent.PowerChange),
  inspiration: ofPlayer('inspiration', GameEvent.InspirationChange),
  bag: ofPlayer('bag', GameEvent.RefreshBag),
  refreshCardNumn: ofPlayer('refreshCardNumn', GameEvent.RefreshCard),
  /** The energy that hearts become. */
  totalHeart: ofPlayer('totalHeartNum', GoldChange, GameEvent.RefreshRedPoint),
  treasureGold: ofPlayer('treasureGold', GameEvent.TreasureGoldChange),
  treasureTool: ofPlayer('treasureTool', GameEvent.TreasureToolChange),
  /** The tools of the procurement challenge. */
  refershToolNum: ofPlayer('refreshToolsNum', CompondItemRefersh),
  autoMergeToolNum: ofPlayer('autoMergeToolNum', CompondItemRefersh),
  timePauseToolNum: ofPlayer('timePauseToolNum', CompondItemRefersh),
  hammerNum: whole(ofPlayer('hammerNum')),
  /** The pots of the adventure. */
  boxNum: whole(ofAdventure('boxNum')),
  ticket_kuangdong: ofAdventure('ticket_kuangdong'),
  ticket_juguo: ofAdventure('ticket_juguo'),
};

export type CurrencyName = keyof typeof currencies;

/** Maps over the table itself, so that an editor leads from `account.copper` to its row there, and back. */
type Currencies = { [name in keyof typeof currencies]: number };

class SavedGameHolder {
  /** The saved game; all parts of the game read and write it directly. */
  map = new SaveUserData();

  get usr(): SaveUser {
    return this.map.user;
  }
}

for (const [name, { read, write, events }] of Object.entries(currencies)) {
  Object.defineProperty(SavedGameHolder.prototype, name, {
    get(this: SavedGameHolder) {
      return read(this.map);
    },
    set(this: SavedGameHolder, value: number) {
      // A sum that went wrong must not cost the player what is there.
      if (!Number.isFinite(value)) {
        console.error(`${name} can't become ${value}`);
        return;
      }
      write(this.map, value);
      for (const event of events) services.message.dispatchEvent(event);
    },
  });
}

/** What the player owns in numbers: each currency is a property that saves itself and tells of its change. */
export const Wallet = SavedGameHolder as new () => SavedGameHolder & Currencies;
