import { Component } from '../../engine/scene/Component';
import { dissolve } from '../../engine/scene/dissolve';

/** On what hides the rest at once, a whole scene: the picture changes softly. */
export class SoftCut extends Component {
  override onEnable(): void {
    dissolve();
  }
  override onDisable(): void {
    dissolve();
  }
}
