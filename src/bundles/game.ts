import { SaveRecordPrefab } from '../account/cloud/SaveRecordPrefab';
import { Loading2 } from '../core/curtain/Loading2Prefab';
import type { Prefab } from '../engine/scene/prefab/Prefab';
import { GuidePrefab } from '../hud/guide/GuidePrefab';
import { StallUnlockPrefab } from '../manage/upgrades/StallUnlockPrefab';
import { StallUpgradePrefab } from '../manage/upgrades/StallUpgradePrefab';
import { CommonConfirmPrefab } from '../popups/confirm/CommonConfirmPrefab';
import { ItemInfoPrefab } from '../popups/itemCard/ItemInfoPrefab';
import { CommonRewardGetPrefab } from '../popups/reward/CommonRewardGetPrefab';
import { GuestChoosePrefab } from '../restaurant/guests/choice/GuestChoosePrefab';

export const prefabs: Record<string, Prefab> = {
  'prefab/CommonConfirmView': CommonConfirmPrefab,
  'prefab/GuestChooseView': GuestChoosePrefab,
  'prefab/StallUnlockView': StallUnlockPrefab,
  'prefab/StallUpgradeView': StallUpgradePrefab,
  'prefab/CommonRewardGetView': CommonRewardGetPrefab,
  'prefab/GuideView': GuidePrefab,
  'prefab/ItemInfoView': ItemInfoPrefab,
  'prefab/Loading2': Loading2,
  'prefab/SaveRecordVIew': SaveRecordPrefab,
};
