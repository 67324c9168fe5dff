import type { EquipInfo } from '../../account/save/AdventureInfo';
import type { TerritoryInfo, TerritoryRobot } from '../../account/save/territory';
import type { UIID } from '../../core/UIID';
import type { Point } from '../../engine/scene/Node';

/** What the adventure's screens are opened with, where that is more than a number. */
declare module '../../core/screens/ScreenArguments' {
  interface ScreenArguments {
    /** A slot and the opponent who owns it; null for the player's own. */
    [UIID.AdventureTerritoryRewardPopView]: [slot: TerritoryInfo, robot: TerritoryRobot | null];
    [UIID.AdventureTerritoryOtherView]: TerritoryRobot;
    [UIID.EquipGetView]: EquipInfo;
    [UIID.AdventureEquipInfoView]: [place: Point, equip: EquipInfo, part: number];
  }
}
