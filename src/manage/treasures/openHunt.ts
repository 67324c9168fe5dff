/*
 * Opens the hunt screen from within behindCurtain, which decides when the callback runs.
 */
import { behindCurtain } from '../../core/curtain/behindCurtain';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';

export function openHunt(): void {
  behindCurtain(() => services.gui.open(UIID.TreasureHuntView, false));
}
