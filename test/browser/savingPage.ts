import { openStore } from '../../src/engine/browser/openStore';
import type { PageStore } from '../../src/engine/browser/PageStore';
import { appLife } from '../../src/engine/services/appLife';
import { LocalStore } from '../../src/engine/services/LocalStore';

/** The least of a game that saves: a number, in place of months of play. */
export async function play(): Promise<void> {
  const device = await openStore(() => {
    Object.assign(window, { isElsewhere: true });
  });
  const store = new LocalStore(device);
  store.init('key', 'vector');
  const game = {
    copper: Number(store.get('copper')),
    save: () => store.set('copper', game.copper),
    hide() {
      appLife.hide();
      (device as PageStore).sayLastWords();
    },
  };
  appLife.onHide(() => void game.save());
  Object.assign(window, { game });
}
