/*
 * Maps paths to the loading screen and the common pop-up layers. Unlike the home and maps tables,
 * these paths start with a group folder, as in common/prefab/notify, and importing joins nothing
 * to the account.
 */
import { Loading } from '../boot/loading/LoadingPrefab';
import { Netinstable } from '../core/layers/NetinstablePrefab';
import { Notify } from '../core/layers/NotifyPrefab';
import { PowerTipsPrefab } from '../core/layers/PowerTipsPrefab';
import { PromptWindow } from '../core/layers/PromptWindowPrefab';
import type { Prefab } from '../engine/scene/prefab/Prefab';

export const prefabs: Record<string, Prefab> = {
  'loading/prefab/loading': Loading,
  'common/prefab/notify': Notify,
  'common/prefab/powerTips': PowerTipsPrefab,
  'common/prefab/window': PromptWindow,
  'common/prefab/netinstable': Netinstable,
};
