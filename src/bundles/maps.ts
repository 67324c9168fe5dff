/*
 * Importing this module has effects before its table is read: the game and adventure managers join
 * the account, and the game manager receives the functions that build the shop and the adventure
 * field. The exported table then maps paths to the prefabs of both the restaurant and the
 * adventure.
 */
import { joinAccount } from '../account/neighbours';
import { Adventure } from '../adventure/battle/Adventure';
import { AdventurePrefab } from '../adventure/battle/AdventurePrefab';
import { IdleDropItemPrefab } from '../adventure/battle/IdleDropItemPrefab';
import { blowPrefabs } from '../adventure/masters/blowPrefabs';
import { MonsterPrefab } from '../adventure/monsters/MonsterPrefab';
import { AdventureMgr } from '../adventure/rules/AdventureMgr';
import { AdventurePvePrefab } from '../adventure/stages/AdventurePvePrefab';
import type { Prefab } from '../engine/scene/prefab/Prefab';
import { GameMgr } from '../restaurant/game/GameMgr';
import { GuestPrefab } from '../restaurant/guests/GuestPrefab';
import {
  CleanBowlPrefab,
  DirtyBowlPrefab,
  DirtyBowlShowPrefab,
  PreparFoodPrefab,
} from '../restaurant/kitchen/TablewarePrefabs';
import { Shop1, Shop2 } from '../restaurant/scene/layout/ShopPrefab';
import { Shop } from '../restaurant/shop/Shop';
import { StallLeft, StallRight } from '../restaurant/stalls/StallPrefab';

joinAccount({ game: GameMgr.Instance, adventure: AdventureMgr.Instance });
// Both hooks are functions, so a shop or an adventure comes into being when the hook is called and
// not while the bundle is being imported.
GameMgr.Instance.createShop = () => Shop.create();
GameMgr.Instance.createField = () => Adventure.create();

/**
 * The keys of blowPrefabs are spread in last, so a path that also stood above would be replaced by
 * its entry there.
 */
export const prefabs: Record<string, Prefab> = {
  'prefab/guest': GuestPrefab,
  'prefab/shop/Shop_1': Shop1,
  'prefab/shop/Shop_2': Shop2,
  'prefab/shop/Stall_left': StallLeft,
  'prefab/shop/Stall_right': StallRight,
  'prefab/preparFood': PreparFoodPrefab,
  'prefab/dirtyBowl': DirtyBowlPrefab,
  'prefab/dirtyBowlShow': DirtyBowlShowPrefab,
  'prefab/cleanBowl': CleanBowlPrefab,
  'prefab/adventure/adventure': AdventurePrefab,
  'prefab/adventure/adventurePve': AdventurePvePrefab,
  'prefab/adventure/monster': MonsterPrefab,
  'prefab/adventure/idleDropItem': IdleDropItemPrefab,
  ...blowPrefabs,
};
