import type { Prefab } from '../engine/scene/prefab/Prefab';
import { MainMenuPrefab } from '../hud/main/MainMenuPrefab';

export const prefabs: Record<string, Prefab> = {
  'prefab/mainMenu': MainMenuPrefab,
};
