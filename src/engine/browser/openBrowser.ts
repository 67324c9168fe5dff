import { Screen } from '../render/Screen';
import { listenForTouches } from '../render/touches';
import { appLife } from '../services/appLife';
import { setAudioOutput } from '../services/audio/audioOutput';
import type { KeyValueStore } from '../services/LocalStore';
import { memoryStore, setPlainStore } from '../services/plainStore';
import { setTextInput } from '../services/textInput';
import { webAudio } from './webAudio';
import { askInPage } from './webTextInput';

/** Makes the page the platform of the game. */
export async function openBrowser(parent: HTMLElement): Promise<{ screen: Screen; store: KeyValueStore }> {
  const screen = await Screen.open(parent);
  listenForTouches(screen.canvas);
  appLife.provideFrameRate((frames) => screen.setFrameRate(frames));
  setAudioOutput(webAudio());
  setTextInput(askInPage);
  const store = browserStore();
  setPlainStore(store);
  let hidden = false;
  const follow = (hide: boolean) => {
    if (hide === hidden) return;
    hidden = hide;
    if (hide) appLife.hide();
    else appLife.show();
  };
  document.addEventListener('visibilitychange', () => follow(document.hidden));
  // A phone may drop the page for good after this, without another word.
  window.addEventListener('pagehide', () => follow(true));
  window.addEventListener('pageshow', () => follow(document.hidden));
  return { screen, store };
}

/** Some browsers forbid storage altogether: the game then plays, but forgets. */
function browserStore(): KeyValueStore {
  try {
    const { localStorage } = window;
    localStorage.getItem('');
    // Without this the browser may clear the game's progress when the device runs out of room.
    void navigator.storage?.persist?.();
    return localStorage;
  } catch {
    console.warn('This browser allows no storage: progress will not be kept');
    return memoryStore();
  }
}
