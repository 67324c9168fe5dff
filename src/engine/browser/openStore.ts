import { appLife } from '../services/appLife';
import type { KeyValueStore } from '../services/LocalStore';
import { memoryStore } from '../services/plainStore';
import { PageStore } from './PageStore';
import { playHere } from './playHere';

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
    store = await PageStore.open(`corvanel ${location.pathname}`, leave);
    // Without this the browser may clear the game's progress when the device runs out of room.
    void navigator.storage?.persist?.();
    return store;
  } catch (error) {
    console.warn('This browser allows no storage: progress will not be kept', error);
    return memoryStore();
  }
}
