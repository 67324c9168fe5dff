/*
 * Binds the shared entry screen to the giantPot ladder, for both display and fight.
 */
import type { AdventurePve } from './AdventurePve';
import { StageEntry } from './StageEntry';
import { giantPot } from './stageLines';

export class PvpJuguoRoot extends StageEntry {
  protected readonly line = giantPot;

  protected prepare(stage: AdventurePve): void {
    stage.refreshjuguoModel();
  }
}
