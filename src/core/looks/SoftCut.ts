import { Component } from '../../engine/scene/Component';
import { dissolve } from '../../engine/scene/dissolve';

/** On a screen that hides all others: the picture changes softly when it comes and when it leaves. */
export class SoftCut extends Component {
  override onEnable(): void {
    dissolve();
  }
  override onDisable(): void {
    dissolve();
  }
}
