/*
 * Opens the contest whose row was tapped, then leaves the list.
 */
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';

/**
 * Indexed by the row's place in PvpRootPrefab, so "1" opens PvpJuguoRoot.
 */
const contests = [UIID.PvpKuangdongRoot, UIID.PvpJuguoRoot, UIID.PvpMainView] as const;

/** The contests of the adventure. */
export class PvpRootView extends Screen {
  onListSelected(_: unknown, index: string): void {
    services.gui.open(contests[Number(index)]);
    this.leave();
  }
}
