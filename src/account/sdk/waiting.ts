import { services } from '../../core/services';
import { UIID } from '../../core/UIID';

/** Covers the game while it waits for an answer from outside. */
export function showWaiting(): void {
  if (!services.gui.has(UIID.Netinstable)) services.gui.open(UIID.Netinstable);
}

export function hideWaiting(): void {
  services.gui.remove(UIID.Netinstable);
}
