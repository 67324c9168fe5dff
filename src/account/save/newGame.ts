/*
 * Builds the saved game of a new player from the design tables: start times and name first, then
 * the restaurant, the adventure, the task families and, on the filled map, the black market's
 * offers. The helpers write into the one map that newGame creates and return nothing. readSave
 * takes from the same result whatever an older or damaged document lacks, so a change here reaches
 * existing players too.
 */
import { now } from '../../engine/services/wallClock';
import { ChefConfigData } from '../../tables/ChefConfigData';
import { EventConfigData } from '../../tables/EventConfigData';
import { FacilitiesConfigData } from '../../tables/FacilitiesConfigData';
import { FoodConfigData } from '../../tables/FoodConfigData';
import { GlobalConfigData } from '../../tables/GlobalConfigData';
import { GuestConfigData } from '../../tables/GuestConfigData';
import { LangData } from '../../tables/LangData';
import { MarketConfigData } from '../../tables/MarketConfigData';
import { MenuConfigData } from '../../tables/MenuConfigData';
import { ShopKeeperConfigData } from '../../tables/ShopKeeperConfigData';
import { TerritoryRoleConfigData } from '../../tables/TerritoryRoleConfigData';
import { TreasureConfigData } from '../../tables/TreasureConfigData';
import { rollDayOffers, rollWeekOffers } from '../blackMarket';
import {
  KeeperData,
  SaveChef,
  SaveChefSkin,
  SaveFacilites,
  SaveFood,
  SaveGuest,
  SaveGuestEvent,
  SaveMarkets,
  SaveMenu,
  SaveTreasure,
  StateEnum,
} from './restaurant';
import { SaveUserData } from './SaveUserData';
import { SaveTask } from './tasks';
import { ServantInfo } from './territory';

/**
 * Only the exact text '0' counts as open from the start; any other condition, even an empty one,
 * leaves the row locked.
 */
const isOpen = (condition: string): boolean => condition === '0';
const playerName = 610001;
/**
 * Facilities of this type begin locked even where their row has isUnlock 1.
 */
const stall = 2;
const taskFamilies = [1, 2, 3, 4, 5];
/** The rows below are the chefs' own looks, those from here on the skins to be won. */
const firstWonSkin = 100;

/** The saved game of a player who has just begun. */
export function newGame(): SaveUserData {
  const map = new SaveUserData();
  map.registTime = now();
  map.offlineTime = now();
  map.user.name = new LangData(playerName).getDesc();
  furnishRestaurant(map);
  fillAdventure(map);
  map.saveTask = taskFamilies.map((family) => new SaveTask(family));
  rollDayOffers(map);
  rollWeekOffers(map);
  return map;
}

function furnishRestaurant(map: SaveUserData): void {
  // Locked recipes get a record too, so that unlocking only has to flip a flag. An open limit is
  // not enough: madeType must be 1 as well.
  map.menus = MenuConfigData.getAllData().map(
    ({ id, madeType, openLimit }) => new SaveMenu(id, madeType === 1 && isOpen(openLimit)),
  );
  map.facilites = FacilitiesConfigData.getAllData()
    .filter(({ storeId }) => storeId === 1)
    .map(({ id, type, isUnlock, defaultMenu }) => {
      // A defaultMenu of 0 means no recipe and gives an empty list, not a list with the id 0.
      const state = isUnlock === 1 && type !== stall ? StateEnum.Unlock : StateEnum.Lock;
      return new SaveFacilites(id, type, state, defaultMenu ? [defaultMenu] : []);
    });
  // The map holds amounts by food id. An open food that it does not name still gets a record, with
  // 0 in stock.
  const stock = GlobalConfigData.getDefaultFoodNum();
  map.foods = FoodConfigData.getAllData()
    .filter(({ limit }) => isOpen(limit))
    .map(({ id }) => new SaveFood(id, stock.get(id) ?? 0));
  const markets = MarketConfigData.getAllData();
  map.markets = markets.map(
    ({ id, limit, _discountList }) => new SaveMarkets(id, isOpen(limit), _discountList[0]),
  );
  // The icebox gets the capacity of the first open market in table order, or 0 if no market is
  // open.
  map.user.iceboxContentNum = markets.find(({ limit }) => isOpen(limit))?.capacity ?? 0;
  // A chef's own look has the chef's id, so one number serves as chef, worn skin and first owned
  // skin. Ids from 100 on must stay out, or won skins would turn up as chefs.
  map.chefs = ChefConfigData.getAllData()
    .filter(({ id }) => id < firstWonSkin)
    .map(({ id }) => new SaveChef(id, id, [new SaveChefSkin(id)]));
  map.guests = GuestConfigData.getAllData().map(({ id, limit }) => new SaveGuest(id, isOpen(limit)));
  map.guestEvent = EventConfigData.getAllData().map(({ id }) => new SaveGuestEvent(id));
  map.saveTreasure = TreasureConfigData.getAllData().map(({ id }) => new SaveTreasure(id));
  for (const { id, maxStars } of ShopKeeperConfigData.getAllData()) {
    // A keeper with maxStars 0 is there from the start: owned and already at work at position 1.
    // readSave relies on that entry to fill an empty first place.
    if (maxStars !== 0) continue;
    map.saveKeeper.unlockKeeper.push(id);
    map.saveKeeper.workingKeeper.push(new KeeperData(1, id));
  }
}

function fillAdventure({ adventureInfo }: SaveUserData): void {
  adventureInfo.territoryPower = GlobalConfigData.getTerritoryPowerDefault();
  adventureInfo.rewardRefreshCount = GlobalConfigData.getTerritoryRewardRefreshCount();
  adventureInfo.territorySearchCount = GlobalConfigData.getTerritorySearchCount();
  // Only the first row's servant comes with a new game; an empty table gives an empty list.
  adventureInfo.servants = TerritoryRoleConfigData.getAllData()
    .slice(0, 1)
    .map(({ id }) => new ServantInfo(id));
}
