/*
 * Binds the shared entry screen to the mine ladder, for both display and fight.
 */
import type { AdventurePve } from './AdventurePve';
import { StageEntry } from './StageEntry';
import { mine } from './stageLines';

export class PvpKuangdongRoot extends StageEntry {
  protected readonly line = mine;

  protected prepare(stage: AdventurePve): void {
    stage.refreshkuangdongModel();
  }
}
