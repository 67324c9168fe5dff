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
  let opening: Promise<PageStore> | undefined;
  let left: Promise<void> | undefined;
  const leave = () => {
    left ??= (async () => {
      appLife.end();
      onElsewhere();
      // A store that opens later than the next page's would take the game away from that one.
      const store = await opening?.catch(() => null);
      await store?.close();
    })();
    return left;
  };
  try {
    await playHere(leave);
    // This page rests behind its notice.
    if (left) return new Promise(() => {});
    opening = openPageStore(leave);
    const store = await opening;
    // Without this the browser may clear the game's progress when the device runs out of room.
    void navigator.storage?.persist?.();
    return store;
  } catch (error) {
    console.warn('This browser allows no storage: progress will not be kept', error);
    await showFailure(
      '这个浏览器不允许保存数据（可能是无痕窗口）。关闭或刷新页面后，进度就会丢失。\nThis browser does not let the game save, perhaps because the window is private. Your progress will be gone once you close or reload the page.',
      '继续游戏 · Play anyway',
    );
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
