import { appLife } from '../services/appLife';
import type { KeyValueStore } from '../services/LocalStore';
import { memoryStore } from '../services/plainStore';
import { PageStore } from './PageStore';
import { playHere } from './playHere';
import { showFailure } from './showFailure';

/**
 * What the browser keeps for the game, which one page at a time may change; this one hears when its time is over.
 * Some browsers forbid storage altogether: the game then plays, but forgets.
 */
export async function openStore(onElsewhere: () => void): Promise<KeyValueStore> {
  let store: PageStore | undefined;
  let left: Promise<void> | undefined;
  const leave = () => {
    left ??= (async () => {
      appLife.end();
      onElsewhere();
      await store?.close();
    })();
    return left;
  };
  try {
    await playHere(leave);
    store = await openPageStore(leave);
    // Without this the browser may clear the game's progress when the device runs out of room.
    void navigator.storage?.persist?.();
    return store;
  } catch (error) {
    console.warn('This browser allows no storage: progress will not be kept', error);
    return memoryStore();
  }
}

/** With a full disk the progress is there, but the browser can't open it: a new game would look like a loss. */
async function openPageStore(onTakenOver: () => void): Promise<PageStore> {
  for (;;) {
    try {
      return await PageStore.open(`corvanel ${location.pathname}`, onTakenOver);
    } catch (error) {
      if (!(error instanceof DOMException && error.name === 'QuotaExceededError')) throw error;
      await showFailure(
        '存储空间已满，暂时读不到存档。请清理后重试。\nThe device is full, so your game can not be read. Please free some room and try again.',
      );
    }
  }
}
