/*
 * Joins the task manager to the account when the module is first imported, and exports the
 * bundle's prefabs by path, the form in which BundleManager asks for them.
 */
import { joinAccount } from '../account/neighbours';
import type { Prefab } from '../engine/scene/prefab/Prefab';
import { CoinNumPrefab, FlyCoinPrefab } from '../hud/coins/coinPrefabs';
import { MainMenuPrefab } from '../hud/main/MainMenuPrefab';
import { CoinPrefab } from '../restaurant/kitchen/TablewarePrefabs';
import { TaskMgr } from '../tasks/TaskMgr';

joinAccount({ tasks: TaskMgr.Instance });

export const prefabs: Record<string, Prefab> = {
  'prefab/coin': CoinPrefab,
  'prefab/coinNum': CoinNumPrefab,
  'prefab/flyCoin': FlyCoinPrefab,
  'prefab/mainMenu': MainMenuPrefab,
};
