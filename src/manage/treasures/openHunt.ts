import { services } from '../../core/services';
import { UIID } from '../../core/UIID';

/** Behind the curtain, since the scene changes. */
export function openHunt(): void {
  services.gui.open(UIID.Loading2, () => services.gui.open(UIID.TreasureHuntView, false));
}
