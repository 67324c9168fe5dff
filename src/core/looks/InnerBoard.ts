import { dissolve } from '../../engine/scene/dissolve';
import { FirstMoment } from '../../engine/scene/ui/FirstMoment';

/** On a board that a screen lays over itself: the picture changes softly, and the board has its first moment. */
export class InnerBoard extends FirstMoment {
  override onEnable(): void {
    super.onEnable();
    dissolve();
  }
  override onDisable(): void {
    super.onDisable();
    dissolve();
  }
}
