import type { TerritoryRobot } from '../../account/save/territory';
import { Screen } from '../../core/screens/Screen';
import type { TugOfWar } from './TugOfWar';

/** The rewards of an opponent, which the player's servants may pull away. */
export class AdventureTerritoryOtherView extends Screen {
  lanes!: TugOfWar;
  private robot!: TerritoryRobot;

  onAdded(robot: TerritoryRobot): void {
    this.robot = robot;
  }

  override start(): void {
    this.lanes.show(this.robot.territoryInfos, this.robot);
  }

  protected override leave(): void {
    this.lanes.clear();
    super.leave();
  }
}
