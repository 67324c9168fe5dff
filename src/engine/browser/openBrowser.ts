/*
 * Connects the engine's services to the browser one after the other, the store last, and hands the
 * screen and the store to the caller. From then on the page's visibility drives `appLife`, and a
 * `PageStore` puts aside what its database has not confirmed when the page hides.
 */
import { Screen } from '../render/Screen';
import { listenForTouches } from '../render/touches';
import { appLife } from '../services/appLife';
import { setAudioOutput } from '../services/audio/audioOutput';
import type { KeyValueStore } from '../services/LocalStore';
import { setPlainStore } from '../services/plainStore';
import { setTextInput } from '../services/textInput';
import { connectNativeApp } from './nativeApp';
import { openStore } from './openStore';
import { PageStore } from './PageStore';
import { webAudio } from './webAudio';
import { askInPage } from './webTextInput';

/** Makes the page the platform of the game. `onElsewhere` hears that another page of this browser plays on. */
export async function openBrowser(
  parent: HTMLElement,
  onElsewhere: () => void,
): Promise<{ screen: Screen; store: KeyValueStore }> {
  connectNativeApp();
  const screen = await Screen.open(parent);
  listenForTouches(parent, screen.canvas);
  appLife.provideFrameRate((frames) => screen.setFrameRate(frames));
  appLife.provideRestart(() => location.reload());
  try {
    setAudioOutput(webAudio());
  } catch (error) {
    console.warn('This browser plays no sound', error);
  }
  setTextInput(askInPage);
  // May wait for the page that played before, or for a tap on a failure notice; it never resolves
  // if this page has to leave while it is still queueing.
  const store = await openStore(onElsewhere);
  setPlainStore(store);
  let hidden = false;
  const follow = (hide: boolean) => {
    // `visibilitychange` and `pagehide` can both tell of the same hiding; the second changes
    // nothing.
    if (hide === hidden) return;
    hidden = hide;
    if (!hide) appLife.show();
    else {
      // Goes first, so that whatever is written during this call is among the last words.
      appLife.hide();
      if (store instanceof PageStore) store.sayLastWords();
    }
  };
  document.addEventListener('visibilitychange', () => follow(document.hidden));
  // A phone may drop the page for good after this, without another word.
  window.addEventListener('pagehide', () => follow(true));
  window.addEventListener('pageshow', () => follow(document.hidden));
  return { screen, store };
}
