import { Screen } from '../../core/screens/Screen';

/** Offers a small number of skipped adverts to try what it is like without. */
export class FreeAdTimeView extends Screen {
  btn_close(): void {
    this.leave();
  }
}
