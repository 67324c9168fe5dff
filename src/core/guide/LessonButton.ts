import { Button } from '../../engine/scene/ui/Button';
import { services } from '../services';
import { UIID } from '../UIID';

/** Lies on what only a lesson has the player tap: at other times it is no button, and doesn't look like one. */
export class LessonButton extends Button {
  override isPressable(): boolean {
    return super.isPressable() && services.gui.has(UIID.GuideView);
  }
}
