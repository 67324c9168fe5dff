import { Loading2 } from '../core/curtain/Loading2Prefab';
import type { Prefab } from '../engine/scene/prefab/Prefab';

export const prefabs: Record<string, Prefab> = {
  'prefab/Loading2': Loading2,
};
