import { services } from '../services';
import { UIID } from '../UIID';

/** Changes the scene once nobody sees it, at the latest when something takes the curtain away. */
export function behindCurtain(change: () => void): void {
  let isDone = false;
  const once = () => {
    if (!isDone) change();
    isDone = true;
  };
  services.gui.open(UIID.Loading2, once, { onRemoved: once });
}
