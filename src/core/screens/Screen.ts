import { AudioType } from '../enums/AudioType';
import { services } from '../services';
import { Hearing } from './Hearing';

/** The component on the root node of a screen. */
export abstract class Screen extends Hearing {
  /** What the cross and a tap beside the board do. */
  close(): void {
    services.audio.playEffect(AudioType.Sound_3);
    this.leave();
  }

  /** Closes without a sound of its own. An advert may end when the screen has gone already. */
  protected leave(): void {
    if (this.isValid) services.gui.removeByNode(this.node, true);
  }
}
