import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { Component } from '../../engine/scene/Component';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { MainMenu } from '../main/MainMenu';

/** Longer than any scene that a lesson plays without a word. */
const patience = 20;

/**
 * A lesson takes the main screen's buttons away while it runs. When it has got stuck, for want of copper or a
 * screen that was left, the player gets them back.
 */
export class LessonRescue extends Component {
  private silence = 0;

  override update(dt: number): void {
    const { guideMask } = this.getComponent(MainMenu)!;
    const isHeld = guideMask.active || GameMgr.Instance.isGuiding;
    this.silence = isHeld && !services.gui.has(UIID.GuideView) ? this.silence + dt : 0;
    if (this.silence < patience) return;
    guideMask.active = false;
    GameMgr.Instance.endLesson();
  }
}
